/** The opening of chapter 1, and what it is made of. */
import { type Box, unseen } from '../../stage/index.ts';

export { Open01, Open02, Open03, Open04, Open05, Open06, Open07, Open08 } from '../../cast/dome.ts';
export { Alien_Bubble, Alien_Bubble_Half } from '../../cast/helmet.ts';
export { Alien_Face01, Alien_Feeler01, Alien_Feeler02, AlienCollar } from '../../cast/hero.ts';
export { Alien_Eyeball, Alien_Pupil_Colored, AlienPupil_Black } from '../../cast/landingEyes.ts';
export { Door_Open, School } from '../../cast/school.ts';
export { runShadow, ShipShadow } from '../../cast/shadows.ts';
export { Pelko_Ship, Pelko_Ship_Base, Pelko_Ship_New, PelkoBlink } from '../../cast/ship.ts';
export * from './dome.ts';
export * from './door.ts';
export { spaceship, spaceshipAnim } from './landing.ts';
export * from './opening.ts';
export * from './pointer.ts';
export * from './run.ts';

const full: Box = [0, 0, 1024, 768];
export const bgSky = unseen(full);
export const Background = unseen(full);
export const ModuleStory1aBg = unseen(full);
export const ModuleStory1aBg_1 = unseen(full);
export const title = unseen(full);
