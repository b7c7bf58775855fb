/** The model is mended, and what it is made of. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { type Actor, clip, mounted, picture } from '../../stage/index.ts';
import { Page0 } from './gathering.ts';
import { Page1 } from './proud.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34,
} from '../../cast/children/face.ts';
export { body as Boy02_Body_Front, farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, stridingLeg as Alien_Leg05, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { longArmRight as planet4Cache, shortArmRight as planet3Cache, sunOnStand as planet5 } from '../../cast/things/planetModel.ts';
export {
  greenPlanet as Tween1, hangingBlue as planetNode3Cache, hangingGreen as planetNode2Cache, hangingPurple as planetNode1Cache, hangingSage as blackPlanet,
  mintPlanet as Black_Planet,
} from '../../cast/things/planets.ts';
export * from './gathering.ts';
export * from './model.ts';
export * from './proud.ts';

export const HitAreaClip = guide([0, 0, 170.2, 180.8]);
/**
 * The name is that of the file in the pictures folder without its .ts ending.
 */
export const ModuleStory4fBg = picture('ModuleStory4fBg.jpg', 1024, 768);
export const Background = mounted(ModuleStory4fBg);

/**
 * Runs on each page as its frame comes up. The book is stopped first, or it would play on to the
 * other page while this one is being read. HA_Next is handed over as a function and not called
 * here.
 */
const read = (book: Actor) => {
  book.stop();
  PG_ReadOrHighlight(HA_Next);
};
/**
 * One frame for each page. In both rows x and y equal the pin, so a page isn't shifted: 509.2 -
 * 509.2 is 0, and page coordinates are book coordinates. A further page needs a higher frame
 * count, a row and a script that stops on it.
 */
export const ModuleStory4f = clip({
  frames: 2,
  rows: [
    { part: Page0, on: 0, x: 509.2, y: 378.1, pin: [509.2, 378.1] },
    { part: Page1, on: 1, x: 521.1, y: 500.1, pin: [521.1, 500.1] },
  ],
  scripts: { 0: read, 1: read },
});
