/** The cast of the lunch table, and its first page. The pages that follow take their figures and things from here. */
import { guide } from '../../cast/things/guide.ts';
import { jumpingArrow } from '../../cast/things/pointers.ts';
import { mounted, picture } from '../../stage/index.ts';
import { flight } from '../ModuleStory3a2/flight.ts';
import { eatingLoopGraphic } from './eatingLoop.ts';
import { Pelko2 } from './pelkoFlies.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { body as Boy02_Body_Front, shortFarLeg as Boy02_Leg, shortNearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';
export { body as Boy01_Body_Front, shortFarLeg as Boy01_Leg, shortNearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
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
export * from './astonished.ts';
export * from './bubbles.ts';
export * from './eatingArms.ts';
export * from './greta.ts';
export * from './gretaLeaves.ts';
export * from './ken.ts';
export * from './kenWorried.ts';
export { Anim1, ModuleStory3a1, Page1 } from './lunchtime.ts';
export * from './omar.ts';
export * from './omarWorried.ts';
export * from './pelkoEats.ts';
export * from './pelkoFlies.ts';
export * from './pelkoLands.ts';
export * from './pelkoMouths.ts';
export * from './pelkoWithBowl.ts';
export * from './pelkoWithGrapes.ts';
export * from './rosa.ts';
export * from './shadows.ts';
export * from './wanderingEyes.ts';

export { eatingLoopGraphic };
/** As the next pages show them. */
export const Anim2 = flight(Pelko2, eatingLoopGraphic);
export { Anim3 } from '../ModuleStory3a3/gretaSpeaks.ts';
export { Anim4 } from '../ModuleStory3a4/gretaGoes.ts';
export { Anim5 } from '../ModuleStory3a5/rosaAsks.ts';

export const Chapter3bg = picture('Chapter3bg.png', 1024, 768);
export const ModuleStory3a1Bg = picture('ModuleStory3a1Bg.jpg', 1024, 768);
export const Ch2Title = mounted(Chapter3bg);
export const Background = mounted(ModuleStory3a1Bg);
export const HitAreaClip = guide([0, 0, 291.9, 459.5]);
export const HitAreaClip2 = guide([0, 0, 278.6, 567.3]);
export const arrowLeft2 = picture('arrowLeft2.png', 92, 101);
export const ArrowContent = mounted(arrowLeft2);
export const Arrow = jumpingArrow(ArrowContent);
