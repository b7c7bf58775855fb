/** Pelko's tower and Omar's house: who and what is seen there. */
import { mouth } from '../../cast/children/mouths.ts';
import { mouth as line, tongueTip } from '../../cast/pelko/index.ts';
import { moonBlock, smallBlock } from '../../cast/things/blocks.ts';
import { guide } from '../../cast/things/guide.ts';
import { arrowRight } from '../../cast/things/pointers.ts';
import { shipOnPaper } from '../../cast/things/wallPictures.ts';
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Alien_ThumbFinger, alien_arm_back, alien_arm_front } from './building.ts';
import { armBack as armBackOfOmar, armFront as armFrontOfOmar } from './omar.ts';
import { arm_Scared, boy_step_back_leg_back, boy_step_back_leg_front, boyStepBackArmfront2 } from './omarStepsBack.ts';
import { Alien_helmet_surprised } from './pelko.ts';
import { Page0 } from './tower.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34 } from '../../cast/children/face.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, slimFace as Alien_Face09, slimSuit as Alien_Body02,
  stridingLeg as Alien_Leg05,
} from '../../cast/pelko/index.ts';
export {
  appleBlock as Card, fallenTower as BlocksFallen, fourBlocks as BlocksStatic, heartBlock as blockYellowCache, moonBlock as block03, ringBlock as blockBlue,
  smallBlock as Block_Generic, stackedHeart as block_yellow, stackedRing as block_blue, stackedStar as block_04, starBlock as block04, tumblingTower as Blocks,
} from '../../cast/things/blocks.ts';
export { arrowRight as Arrow_right, centredArrow as ArrowContent, nudgingArrow as Arrow } from '../../cast/things/pointers.ts';
export { drawingTable as Table, stepBox as Box } from '../../cast/things/tables.ts';
export { shipOnPaper as decoration } from '../../cast/things/wallPictures.ts';
export * from './building.ts';
export * from './omarPlays.ts';
export * from './omarStepsBack.ts';
export * from './pelko.ts';
export * from './spikyBall.ts';
export * from './startled.ts';
export * from './tower.ts';
export { armBack as boy_playing_arm_back, armFront as boy_playing_arm_front, Boy01_Body_Front, Boy01_Leg, Boy01_Leg_Front, BoyHead, boy_playing_body } from './omar.ts';

// What the figures hold and stretch out, by itself.
const brick = { x: 22.45, y: 21.45, scale: 0.8187, pin: [27.4, 26.2] } as const;
export const block_frgd = drawing([0, 0, 45, 42.9], () => [{ part: smallBlock, ...brick, tint: ['#000000', 0.11] }]);
export const block_bgd = drawing([0, 0, 45, 42.9], () => [{ part: smallBlock, ...brick }]);
export const block03Cache = { ...moonBlock };
export const boyStepBackArmFrontCache = { ...armFrontOfOmar }, armFront = { ...armFrontOfOmar };
export const boyStepBackArmBackCache = { ...armBackOfOmar }, armBack = { ...armBackOfOmar };
export const boyStepBackArmFront2Cache = { ...boyStepBackArmfront2 }, boyArm1 = { ...arm_Scared };
export const boyStepBackLegFrontCache = { ...boy_step_back_leg_front, space: [0, 0, 150.5, 116] } as const;
export const boyStepBackLegBackCache = { ...boy_step_back_leg_back, space: [0, 0, 71.6, 110.9] } as const;
export const boyTongue = drawing([0, 0, 28, 11.2], () => [{ part: mouth('licking', '#6E6454'), x: 14, y: 4, scale: 0.4 }]);
export const pelkoThumbFinger = { ...Alien_ThumbFinger }, pelkoArmFront = { ...alien_arm_front }, pelkoArmBack = { ...alien_arm_back };
export const Alien_glass = { ...Alien_helmet_surprised };
export const Tween1 = drawing([-35.4, -8.8, 70.9, 17.6], () => line('smiling', 0, 0, 66, 14, 12));
export const Tween3 = drawing([-9.9, -8.2, 19.8, 16.5], () => tongueTip(0, 0, 4));

export const ModuleStory4cBg = picture('ModuleStory4cBg.jpg', 1024, 768);
export const Background = drawing([0, 0, 1024, 768], () => [{ part: ModuleStory4cBg }, { part: shipOnPaper, x: 73.45, y: 230.2 }]);
export const HitAreaClip = guide([0, 0, 159.6, 246.7]);
export const ArrowContent2 = mounted(arrowRight, -90.3, -87.25);
export const Arrow2 = clip({ frames: 40, space: [-110.3, -107.2, 118, 118], rows: [
  { part: ArrowContent2, x: 0, y: 0, moves: { '0-18': { x: -20, y: -20, ease: 'out' }, '18-39': { x: 0, y: 0, ease: 'in' } } },
] });

export const ModuleStory4c = clip({ rows: [
  { part: shipOnPaper, x: 142.25, y: 298.1, pin: [68.8, 67.5] },
  { part: Page0, x: 509.2, y: 378.1, pin: [509.2, 378.1] },
] });
