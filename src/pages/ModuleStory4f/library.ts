/** The model is mended, and what it is made of. Every planet and every wire is listed twice. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { longArmLeft, longArmRight, shortArmLeft, shortArmRight } from '../../cast/things/planetModel.ts';
import { hangingBlue, hangingGreen, hangingPurple, hangingSage } from '../../cast/things/planets.ts';
import { type Actor, clip, drawing, mounted, picture } from '../../stage/index.ts';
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
export {
  longArmLeft as planet1, longArmRight as planet4, planetModel as Model, shortArmLeft as planet2, shortArmRight as planet3, sunOnStand as planet5,
} from '../../cast/things/planetModel.ts';
export {
  greenPlanet as Tween1, hangingBlue as planetNode3, hangingGreen as PlanetNode2, hangingPurple as planetNode1, hangingSage as planetNode4, mintPlanet as Black_Planet,
} from '../../cast/things/planets.ts';
export * from './gathering.ts';
export * from './proud.ts';

export const planetNode1Cache = { ...hangingPurple }, planetNode2Cache = { ...hangingGreen }, planetNode3Cache = { ...hangingBlue }, blackPlanet = { ...hangingSage };
export const planet3Cache = { ...shortArmRight }, planet4Cache = { ...longArmRight };
/** These two begin at their left end. */
export const planet1Cache = drawing([-2, -2, 176.1, 63.5], () => [{ part: longArmLeft, x: -76.55 }]);
export const planet2Cache = drawing([-2, -2, 79.3, 161.8], () => [{ part: shortArmLeft, x: -65.4 }]);
export const HitAreaClip = guide([0, 0, 170.2, 180.8]);
export const ModuleStory4fBg = picture('ModuleStory4fBg.jpg', 1024, 768);
export const Background = mounted(ModuleStory4fBg);

const read = (book: Actor) => {
  book.stop();
  PG_ReadOrHighlight(HA_Next);
};
export const ModuleStory4f = clip({
  frames: 2,
  rows: [
    { part: Page0, on: 0, x: 509.2, y: 378.1, pin: [509.2, 378.1] },
    { part: Page1, on: 1, x: 521.1, y: 500.1, pin: [521.1, 500.1] },
  ],
  scripts: { 0: read, 1: read },
});
