/** The classroom, and what it is made of. */
import { guide } from '../../cast/things/guide.ts';
import { mounted, picture } from '../../stage/index.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { eye as Girl02_Eyeball } from '../../cast/children/mina.ts';
export { body as Boy01_Body_Front } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, halfBubble as Alien_Bubble_Half,
  heroPupil as Alien_Pupil_Colored, higherHalfBubble as Alien_BubbleHalf, leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, rightLeg as Alien_Leg03,
  shortFeeler as Alien_Feeler01, suit as Alien_Body,
} from '../../cast/pelko/index.ts';
export { paintedShip as Pelko_Ship_New } from '../../cast/places/ship.ts';
export { arrowRight as Arrow_right, centredArrow as ArrowContent, nudgingArrow as Arrow } from '../../cast/things/pointers.ts';
export * from './book.ts';
export * from './children/greta.ts';
export * from './children/ken.ts';
export * from './children/mina.ts';
export * from './children/omar.ts';
export * from './classroom.ts';
export * from './pelko.ts';

/**
 * classroom.ts shows the room by this file name alone, so a rename has to be made there too.
 */
export const indoorBG = picture('indoorBG.jpg', 1024, 768); // loads with the page, so that the room is there at once
/**
 * The same picture in the form of a part, ready to be placed in the rows of a clip.
 */
export const Background = mounted(indoorBG);
/**
 * A square of 30.1. The landing page has a guide of the same name with a box of 188.6 by 295.2, so
 * the two libraries cannot stand in for each other, and a scale made for one guide does not suit
 * the other.
 */
export const HitAreaClip = guide([0, 0, 30.1, 30.1]);
