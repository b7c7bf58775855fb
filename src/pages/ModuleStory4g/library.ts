/** The goodbye and the end, and what they are made of. */
import { showBackground } from '../../opening/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { type Actor, clip, mounted, picture } from '../../stage/index.ts';
import { Page1 } from './end.ts';
import { Anim1 } from './farewell.ts';
import { shaded } from './shade.ts';
import { sentences } from './words.ts';
import { litWindows, schoolAfternoon } from './yard.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front, farEye as Kid_Eyeball34 } from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { body as Boy02_Body_Front, farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { body as Girl02_Body_34, farLeg as Girl02_Leg, nearLeg as Girl02_Leg_Front } from '../../cast/children/mina.ts';
export { body as Boy01_Body_Front, farLeg as Boy01_Leg, nearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
export {
  bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, halfBubble as Alien_Bubble_Half, inCockpit as Pelko_Ship, largeBarePupil as AlienPupil_Black,
  largeEye as Alien_Eyeball, largePupil as Alien_Pupil_Colored, longFeeler as Alien_Feeler02, runningShadow as pelkoShadowCache, shortFeeler as Alien_Feeler01,
  thrownUpArm as Alien_Run_Arm, trailingLeg as Alien_Jump_Back_Leg,
} from '../../cast/pelko/index.ts';
export { Open01, Open02, Open03, Open04, Open05, Open06, Open07, Open08 } from '../../cast/places/dome.ts';
export { openDoor as door, school as School } from '../../cast/places/school.ts';
export { openShip as Pelko_Ship_Base, shipShadow as ShipShadow, shutShip as pelkoshipCache } from '../../cast/places/ship.ts';
export { arrow as Arrow, arrowLeft, arrowSprite } from '../../cast/things/pointers.ts';
export * from './end.ts';
export * from './farewell.ts';
export * from './friends.ts';
export * from './run.ts';
export * from './yard.ts';

/**
 * The size is that of the drawing `left` in arrows.ts, 92 by 101.
 */
export const arrowLeft2 = picture('arrowLeft2.png', 92, 101);
export const ArrowContent = mounted(arrowLeft2);
export const HitAreaClip = guide([0, 0, 170.2, 180.8]);

/**
 * The tap area is pinned by its middle, (85.1, 90.4), so scaling spreads it evenly about (189,
 * 460.25). 170.2 × 1.8466 makes it about 314 wide, from x 32 to 346, and 180.8 × 1.7084 about 309
 * high, from y 306 to 615.
 */
export const Page0 = clip({ space: [-15.5, 31.9, 1041, 582.7], rows: [
  { part: Anim1 },
  { part: HitAreaClip, x: 189, y: 460.25, pin: [85.1, 90.4], scale: [1.8466, 1.7084] },
  ['#FFFFFF', sentences],
] });

/**
 * Makes the script for one frame: it puts up that frame's background and holds the book there, so
 * that the goodbye stays until something else moves it on to the end.
 */
const before = (file: string) => (book: Actor) => {
  showBackground(file);
  book.stop();
};
/**
 * Frame 0 is the goodbye in the yard, frame 1 the end; rows and scripts must agree on these
 * numbers, or a page gets the other's background. The lit windows are drawn in the school's own
 * coordinates, so their place is the school's less its pin: 752.15 - 208.6 = 543.55 and 406.55 -
 * 166.3 = 240.25. Move one and the other must follow. They are a row of their own, without the
 * tint, so that the shade doesn't dim them.
 */
export const ModuleStory4g = clip({
  frames: 2,
  space: [496.5, 384, 527.5, 521.4],
  rows: [
    { part: schoolAfternoon, on: 0, x: 752.15, y: 406.55, pin: [208.6, 166.3], tint: shaded },
    { part: litWindows, on: 0, x: 543.55, y: 240.25 },
    { part: Page0, on: 0 },
    { part: Page1, on: 1, x: 521.1, y: 500.1, pin: [521.1, 500.1] },
  ],
  scripts: { 0: before('AfternoonBG.jpg'), 1: before('ModuleStory4gBg.jpg') },
});
