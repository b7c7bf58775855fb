/** Lunchtime: the first page at the table, and the whole cast of this lunch. The libraries of the pages that follow take from here what they show. */
import { eatingLoopGraphic } from '../../cast/lunch/eatingLoop.ts';
import { Pelko2 } from '../../cast/lunch/pelkoFlies.ts';
import { guide } from '../../cast/things/guide.ts';
import { jumpingArrow } from '../../cast/things/pointers.ts';
import { mounted, picture } from '../../stage/index.ts';
import { flight } from '../ModuleStory3a2/flight.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { body as Boy02_Body_Front, shortFarLeg as Boy02_Leg, shortNearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { body as Boy01_Body_Front, shortFarLeg as Boy01_Leg, shortNearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
export * from '../../cast/lunch/astonished.ts';
export * from '../../cast/lunch/bubbles.ts';
export * from '../../cast/lunch/eatingArms.ts';
export * from '../../cast/lunch/greta.ts';
export * from '../../cast/lunch/gretaLeaves.ts';
export * from '../../cast/lunch/ken.ts';
export * from '../../cast/lunch/kenWorried.ts';
export * from '../../cast/lunch/omar.ts';
export * from '../../cast/lunch/omarWorried.ts';
export * from '../../cast/lunch/pelkoEats.ts';
export * from '../../cast/lunch/pelkoFlies.ts';
export * from '../../cast/lunch/pelkoLands.ts';
export * from '../../cast/lunch/pelkoMouths.ts';
export * from '../../cast/lunch/pelkoWithBowl.ts';
export * from '../../cast/lunch/pelkoWithGrapes.ts';
export * from '../../cast/lunch/rosa.ts';
export * from '../../cast/lunch/shadows.ts';
export { Boy01_Blink, Boy01_Eyes, Girl_Eyes, Girl_Eyes_Blink, Glasses_Kid_Blinks, Glasses_Kid_Eyes, pupil } from '../../cast/lunch/wanderingEyes.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, flyingSuit as Alien_Body08,
  hangingLeg as Alien_Leg08, heroPupil as Alien_Pupil_Colored, leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, rightLeg as Alien_Leg03,
  seatedSuit as Alien_Body1, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02, stridingLeg as Alien_Leg05, steadySuit as Alien_Body, visor as Alien_Bubble_hood_up,
} from '../../cast/pelko/index.ts';
export { childsBowl as Kid_Bowl, flyingBowl as Bowl2 } from '../../cast/things/bowl.ts';
export {
  bowlOnTable as Grapes1, grape as Grapecopy, grapeInHeap as Grape, grapesOnFloor as Berry_Spill, heapedBowl as Bowl_Full, lastGrapes as Grapes5, rollingGrape as Berry_Roll,
} from '../../cast/things/grapes.ts';
export { arrowStraightRight, dartingArrow as Arrow3, levelArrow as ArrowContent3 } from '../../cast/things/pointers.ts';
export { lunchTable as table } from '../../cast/things/tables.ts';
export { Anim1, ModuleStory3a1, Page1 } from './lunchtime.ts';

/**
 * The loop is imported by name and exported here because flight() below needs it as well: an
 * `export ... from` line alone would give this module no local name for it. flight() runs while
 * this module loads, so flight.ts and whatever it imports must not import from this library, or
 * they could meet names that are not yet set.
 */
export { eatingLoopGraphic };
/** As the next pages show them. */
export const Anim2 = flight(Pelko2, eatingLoopGraphic);
export { Anim3 } from '../ModuleStory3a3/gretaSpeaks.ts';
export { Anim4 } from '../ModuleStory3a4/gretaGoes.ts';
export { Anim5 } from '../ModuleStory3a5/rosaAsks.ts';

/**
 * The drawing is the one from the chapter's title page: this page's own pictures/Chapter3bg.png.ts
 * only passes it on, so a change to it shows in both places. The size matches the 1024 by 768
 * space its rings of grapes are drawn in.
 */
export const Chapter3bg = picture('Chapter3bg.png', 1024, 768);
export const ModuleStory3a1Bg = picture('ModuleStory3a1Bg.jpg', 1024, 768);
/**
 * What is mounted here is Chapter3bg, the card that opens chapter 3.
 */
export const Ch2Title = mounted(Chapter3bg);
export const Background = mounted(ModuleStory3a1Bg);
/**
 * Both guides start at 0, 0 and differ only in size, 291.9 by 459.5 and 278.6 by 567.3. They carry
 * no place on the page, so whatever uses them has to give one.
 */
export const HitAreaClip = guide([0, 0, 291.9, 459.5]);
export const HitAreaClip2 = guide([0, 0, 278.6, 567.3]);
/**
 * The next three constants build on each other: the picture is mounted, and the mounted picture is
 * made to jump. They are worked out from top to bottom as the module loads, so their order has to
 * stay; using one above its own line would throw.
 */
export const arrowLeft2 = picture('arrowLeft2.png', 92, 101);
export const ArrowContent = mounted(arrowLeft2);
export const Arrow = jumpingArrow(ArrowContent);
