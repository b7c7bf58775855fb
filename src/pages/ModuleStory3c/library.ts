/** Grapes for everybody! Who and what is there. */
import { guide } from '../../cast/things/guide.ts';
import { arrowStraightRight, dartingArrow, jumpingArrow, levelArrow } from '../../cast/things/pointers.ts';
import { sparkles } from '../../cast/things/sparkles.ts';
import { mounted, picture } from '../../stage/index.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { body as Boy02_Body_Front, farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { body as Boy01_Body_Front, farLeg as Boy01_Leg, nearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02, stridingLeg as Alien_Leg05,
} from '../../cast/pelko/index.ts';
export { emptyBowl as Bowl_empty, filledBowl as Bowl_Full, grape as Grape_1, grapeInHeap as Grape } from '../../cast/things/grapes.ts';
export { sparkling as Sparkles } from '../../cast/things/sparkles.ts';
export { lunchTable as Table } from '../../cast/things/tables.ts';
export { Kids2, Kids3, Kids4, Kids5, boysSurprised } from './boys.ts';
export * from './bubbles.ts';
export * from './greta.ts';
export { AsBlink1, boy02Figure2, Glasses1, glasses2 } from './ken.ts';
export { boy01Figure1, boy01Lids, boy01SurpriseLids } from './omar.ts';
export * from './pelko.ts';
export * from './rosa.ts';
export * from './sharing.ts';

/**
 * The names are given by position: a sparkle put in at the front of the list would shift all ten,
 * and a list that is too short would leave the last names undefined.
 */
export const [sparkle1, sparkle2, sparkle3, sparkle4, sparkle5, sparkle6, sparkle7, sparkle8, sparkle9, sparkle10] = sparkles;

/**
 * The bare picture and the mounted one are both to be had, each under its own name; the mounted
 * one is made from the other, so the size is written only once.
 */
export const ModuleStory3cBg = picture('ModuleStory3cBg.jpg', 1024, 768);
export const Background = mounted(ModuleStory3cBg);
/**
 * Both hit areas are guides that start at their own upper left corner. They differ in size only,
 * the second being narrower and about a hundred taller.
 */
export const HitAreaClip = guide([0, 0, 286.2, 465.3]);
export const HitAreaClip2 = guide([0, 0, 278.6, 567.3]);
/**
 * Three steps to one arrow: the picture, the picture mounted, and the mounted picture made to
 * jump. The order matters, as each is built from the one before it.
 */
export const arrowLeft2 = picture('arrowLeft2.png', 92, 101);
export const ArrowContent = mounted(arrowLeft2);
export const Arrow = jumpingArrow(ArrowContent);
/**
 * These come ready-made from the pointers, and two of them only get another name here.
 */
export { arrowStraightRight, dartingArrow as Arrow2, levelArrow as ArrowContent2 };
