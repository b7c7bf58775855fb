/** How Pelko learns to ask, and what it is made of. */
import { clip, drawing, picture } from '../../stage/index.ts';
import { Page0 } from './question.ts';
import { Page1 } from './turn.ts';

export {
  blush as roseyCheek, childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34, roundEye as Alien_Eyeball,
} from '../../cast/children/face.ts';
export { body as Girl01_Body_Front, farLeg as Girl01_Leg, nearLeg as Girl01_Leg_Front } from '../../cast/children/greta.ts';
export { cap as Boy02_Hat } from '../../cast/children/ken.ts';
export {
  body as Girl02_Body_34, cap as Girl02_Hat, eye as Girl02_Eyeball, farEye as Girl02_Eyeball34, farLeg as Girl02_Leg, flap as Girl02_HatFlap, nearLeg as Girl02_Leg_Front,
} from '../../cast/children/mina.ts';
export { cap as Boy01_Hat } from '../../cast/children/omar.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, foldedArm as Alien_Arm03,
  foldedSleeve as Alien_Sleeve02, hangingLeg as PelkoJump_Leg08, heroPupil as Alien_Pupil_Colored, longFeeler as Alien_Feeler02, openMouth as pelko_mouth,
  rightLeg as Alien_Leg03, shortFeeler as Alien_Feeler01, shortSuit as Alien_Body05, slimSuit as Alien_Body02, turnedFace as Alien_Face03,
} from '../../cast/pelko/index.ts';
export { kensHead as boy02HeadDrawing, omarsHead as boy01HeadDrawing } from '../../cast/skipping/boys.ts';
export * from '../../cast/skipping/given.ts';
export { arrowRight as Arrow_right, centredArrow as ArrowContent, nudgingArrow as Arrow } from '../../cast/things/pointers.ts';
export * from './answers.ts';
export * from './game.ts';
export * from './girls.ts';
export * from './laughing.ts';
export * from './pelko.ts';
export * from './pelkoJumps.ts';
export * from './question.ts';
export * from './turn.ts';
export * from './waiting.ts';

/**
 * Background depends on this width. It puts the picture at x 1024 and flips it, so a point at x
 * lands on 1024 - x: the left edge, 0, goes to 1024 and the right edge to 0. With another width
 * here, the flipped picture would no longer fill the page from edge to edge.
 */
export const ModuleStory1fBg = picture('ModuleStory1fBg.jpg', 1024, 768);
/** The other way round. */
export const Background = drawing([0, 0, 1024, 768], () => [{ part: ModuleStory1fBg, x: 1024, skew: [0, 180] }]);

/**
 * Each frame is a whole page: frame 0 shows Page0 and frame 1 shows Page1, never both. The script
 * on frame 0 stops the book there; without it the clip would run straight on to the second page.
 * Page0 is placed on its own pin and so is not shifted, while Page1 moves by 516.35 - 512.2 = 4.15
 * across and 0.45 down.
 */
export const ModuleStory1f = clip({
  frames: 2,
  labels: { page1: 0, page2: 1 },
  rows: [
    { part: Page0, on: 0, x: 567.4, y: 494.9, pin: [567.4, 494.9] },
    { part: Page1, on: 1, x: 516.35, y: 328.35, pin: [512.2, 327.9] },
  ],
  scripts: { 0: (book) => book.stop() },
});
