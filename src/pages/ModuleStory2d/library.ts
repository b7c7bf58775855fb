/** How Pelko shares the rocket, and what it is made of. */
import { clip, mounted, picture } from '../../stage/index.ts';
import { Page0 } from './crew.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export {
  body as Girl02_Body_34, cap as Girl02_Hat, eye as Girl02_Eyeball, farEye as Girl02_Eyeball34, farLeg as Girl02_Leg, flap as Girl02_HatFlap, nearLeg as Girl02_Leg_Front,
} from '../../cast/children/mina.ts';
export { body as Boy01_Body_Front, cap as Boy01_Hat, farLeg as Boy01_Leg, nearLeg as Boy01_Leg_Front } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  longFeeler as Alien_Feeler02, shortFeeler as Alien_Feeler01, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { toyRocket as Rocket } from '../../cast/things/rocket.ts';
export * from './crew.ts';
export * from './friends.ts';
export * from './pelko.ts';

export const ModuleStory2dBg = picture('ModuleStory2dBg.jpg', 1024, 768);
/**
 * The sandpit is a clip of its own and no row of ModuleStory2d, so whoever shows the scene has to
 * put this behind it.
 */
export const Background = mounted(ModuleStory2dBg);

/**
 * Place and pin are the same point, so Page0 is not shifted: 538.7 - 538.7 = 0, and its
 * coordinates are also those of the scene. Change one of the pair without the other and everything
 * moves, tap areas included. The scene has no script here; anim, inside Page0, stops itself and
 * calls for the reading.
 */
export const ModuleStory2d = clip({ rows: [{ part: Page0, x: 538.7, y: 402.1, pin: [538.7, 402.1] }] });
