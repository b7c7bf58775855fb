/** The opening of chapter 1, and what it is made of. */
import { clip, mounted, picture } from '../../stage/index.ts';

export {
  bubble as Alien_Bubble, cockpitBlink as PelkoBlink, collar as AlienCollar, face as Alien_Face01, halfBubble as Alien_Bubble_Half, inCockpit as Pelko_Ship,
  largeBarePupil as AlienPupil_Black, largeEye as Alien_Eyeball, largePupil as Alien_Pupil_Colored, longFeeler as Alien_Feeler02,
  running as Pelko_Bounce_run, runningShadow as runShadow, shortFeeler as Alien_Feeler01, thrownUpArm as Alien_Run_Arm, trailingLeg as Alien_Jump_Back_Leg,
} from '../../cast/pelko/index.ts';
export { Open01, Open02, Open03, Open04, Open05, Open06, Open07, Open08 } from '../../cast/places/dome.ts';
export { openDoor as Door_Open, school as School } from '../../cast/places/school.ts';
export { openShip as Pelko_Ship_Base, shipShadow as ShipShadow, shutShip as Pelko_Ship_New } from '../../cast/places/ship.ts';
export * from './dome.ts';
export * from './door.ts';
export { spaceship, spaceshipAnim } from './landing.ts';
export * from './opening.ts';
export * from './pointer.ts';

/**
 * The file name is also what opening.ts passes to showBackground for the landing, so a new name
 * has to be changed in both places.
 */
export const bgSky = picture('bgSky.jpg', 1024, 768);
export const Background = mounted(bgSky);
/**
 * Goes with the title card: the first frame of ModuleStory1a asks for this picture by the same
 * file name.
 */
export const ModuleStory1aBg = picture('ModuleStory1aBg.jpg', 1024, 768);
export const ModuleStory1aBg_1 = mounted(ModuleStory1aBg);
/**
 * Pin and position are both 512, 384, so the picture's own middle falls on the middle of the space
 * and its corner on 0, 0. Change one without the other and the picture slides off.
 */
export const title = clip({ space: [0, 0, 1024, 768], rows: [{ part: ModuleStory1aBg_1, x: 512, y: 384, pin: [512, 384] }] });
