/** The big tree, and what is there. */
import { mounted, picture } from '../../stage/index.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black } from '../../cast/children/face.ts';
export {
  body as Girl02_Body_34, cap as Girl02_Hat, eye as Girl02_Eyeball, farEye as Girl02_Eyeball34, farLeg as Girl02_Leg, flap as Girl02_HatFlap, nearLeg as Girl02_Leg_Front,
} from '../../cast/children/mina.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  leaningSuit as Alien_Body04, longFeeler as Alien_Feeler02, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01,
} from '../../cast/pelko/index.ts';
export { arrow as Arrow, arrowLeft, arrowSprite } from '../../cast/things/pointers.ts';
export * from './bubbles.ts';
export * from './mina.ts';
export * from './pelko.ts';
export * from './pelkoTalks.ts';
export * from './talk.ts';
export * from './tree.ts';

/**
 * The name is that of pictures/ModuleStory1eBg.jpg.ts without its last ending, just as treeBig.png
 * is named in tree.ts. Keep the two in step when a picture is renamed.
 */
export const ModuleStory1eBg = picture('ModuleStory1eBg.jpg', 1024, 768);
/**
 * Wraps the very picture above and so follows any change to it. It has to stay below that line,
 * because a const cannot be read before it is set.
 */
export const Background = mounted(ModuleStory1eBg);
