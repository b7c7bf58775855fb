/** The classroom, and what it is made of. */
import { picture, unseen } from '../../stage/index.ts';

export { Boy01_Body_Front, Kid_Ear, Kid_Face_Front, roseyCheek } from '../../cast/children.ts';
export { Alien_Eyeball, Alien_Pupil_Black, Alien_Pupil_Colored, AlienPupil_Black, Girl02_Eyeball, Kid_Eyeball34 } from '../../cast/eyes.ts';
export { Alien_Bubble, Alien_Bubble_Half, Alien_BubbleHalf } from '../../cast/helmet.ts';
export {
  Alien_Badge, Alien_Body, Alien_Face01, Alien_Feeler01, Alien_Feeler02, Alien_Leg03, Alien_Leg04, AlienCollar,
} from '../../cast/hero.ts';
export { paintedShip as Pelko_Ship_New } from '../../cast/ship.ts';
export * from './book.ts';
export * from './children/boy01.ts';
export * from './children/boy02.ts';
export * from './children/girl01.ts';
export * from './children/girl02.ts';
export * from './classroom.ts';
export * from './pelko.ts';

export const indoorBG = picture('indoorBG.jpg', 1024, 768); // loads with the page, so that the room is there at once
export const Background = unseen([0, 0, 1024, 768]);
export const HitAreaClip = unseen([0, 0, 30.1, 30.1]);
export const Arrow_right = unseen([0, 0, 98, 98]);
export const ArrowContent = unseen([-46.5, -46.5, 98, 98]);
export const Arrow = unseen([-46.5, -94.3, 108, 108], 20);
