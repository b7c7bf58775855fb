/** Chapter 4 opens: its title card, then the award. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { showBackground } from '../../opening/index.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { Page1 } from './award.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { eye as Girl02_Eyeball } from '../../cast/children/mina.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02,
} from '../../cast/pelko/index.ts';
export { awardByCorner as Award, awardHeldUp as Award02, awardStar as Star } from '../../cast/things/award.ts';
export { arrow as ArrowContent, arrowLeft, bobbingArrow as Arrow } from '../../cast/things/pointers.ts';
export * from './award.ts';
export * from './ken.ts';
export * from './mina.ts';
export * from './pelko.ts';
export * from './pelkoArms.ts';
export * from './rosa.ts';
export * from './seated.ts';

/**
 * The card is part of the book's first frame, while the background behind it is set separately by
 * file name in the script.
 */
export const Chapter4Bg = picture('Chapter4Bg.png', 1024, 768);
export const indoorBG = picture('indoorBG.jpg', 1024, 768);
export const Background = mounted(indoorBG);
/** Round the award. */
export const HitAreaClip = guide([0, 0, 264.6, 245.2]);
/** An empty page. */
export const Ch2Title = clip({ space: [0, 0, 0, 0], rows: [] });
export const Page0 = clip({ space: [0, 0, 0, 0], rows: [{ part: Ch2Title, x: 215.3, y: 89, pin: [215.3, 89] }] });

/**
 * A book of two frames, the title card on 0 and the award on 1. Both scripts stop the book, so it
 * does not run on from one to the other by itself. The award page has its own frames and scripts
 * inside Page1, and its x and y equal its pin, so it is not shifted.
 */
export const ModuleStory4a = clip({
  frames: 2,
  rows: [{ part: Chapter4Bg, on: 0 }, { part: Page1, on: 1, x: 574.1, y: 523.6, pin: [574.1, 523.6] }],
  scripts: {
    0: (book) => {
      showBackground('ModuleStory4aBg.jpg');
      book.stop();
      // HA_Next is passed without being called; calling it here would turn the page at once.
      PG_ReadOrHighlight(HA_Next);
    },
    1: (book) => {
      // The same file is named in indoorBG above, so a renamed picture has to be changed in both
      // places.
      showBackground('indoorBG.jpg');
      book.stop();
    },
  },
});
