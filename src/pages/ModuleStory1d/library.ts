/** The flight into the game, and what it is made of. */
import { mounted, picture } from '../../stage/index.ts';

export { blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34 } from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { cap as Boy02_Hat } from '../../cast/children/ken.ts';
export { body as Boy01_Body_Front, cap as Boy01_Hat, farLeg as Boy01_Leg, nearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, bubble as Alien_Bubble, collar as AlienCollar, flatPupil as Alien_Pupil_Colored, longFeeler as Alien_Feeler02,
  roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, slimSuit as Alien_Body02,
} from '../../cast/pelko/index.ts';
export * from '../../cast/skipping/given.ts';
export { coralStretched as girlLeg2, coralTucked as girlLeg1, gretaSkips as girlJump } from '../../cast/skipping/greta.ts';
export { arrow as Arrow, arrowLeft, arrowSprite } from '../../cast/things/pointers.ts';
export * from './flight.ts';
export * from './greeting.ts';
export * from './pelko.ts';
export * from './silence.ts';

/**
 * As large as ModuleStory1dBg, the other background of this page.
 */
export const oudorBg2 = picture('oudorBg2.jpg', 1024, 768);
/**
 * A name declared here wins over the same name coming in through an export with a star. Two
 * starred modules that bring the same name would clash instead, so a new export in flight,
 * greeting, pelko or silence needs a name that none of the others has, nor the shared skipping
 * parts.
 */
export const Background = mounted(oudorBg2);
