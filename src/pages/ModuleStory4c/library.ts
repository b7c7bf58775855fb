/** Pelko's tower and Omar's house: who and what is seen there. */
import { guide } from '../../cast/things/guide.ts';
import { arrowRight } from '../../cast/things/pointers.ts';
import { shipOnPaper } from '../../cast/things/wallPictures.ts';
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Page0 } from './tower.ts';

export { childEar as Kid_Ear, childFace as Kid_Face_Front, childPupil as Alien_Pupil_Black, farEye as Kid_Eyeball34 } from '../../cast/children/face.ts';
export {
  badge as Alien_Badge, barePupil as AlienPupil_Black, bubble as Alien_Bubble, collar as AlienCollar, face as Alien_Face01, heroPupil as Alien_Pupil_Colored,
  leftLeg as Alien_Leg04, longFeeler as Alien_Feeler02, roundEye as Alien_Eyeball, shortFeeler as Alien_Feeler01, slimFace as Alien_Face09, slimSuit as Alien_Body02,
  stridingLeg as Alien_Leg05,
} from '../../cast/pelko/index.ts';
export {
  appleBlock as Card, dimBlock as block_frgd, fallenTower as BlocksFallen, fourBlocks as BlocksStatic, heartBlock as blockYellowCache, lowBlock as block_bgd,
  moonBlock as block03Cache, ringBlock as blockBlue, smallBlock as Block_Generic, stackedHeart as block_yellow, stackedMoon as block03, stackedRing as block_blue, stackedStar as block_04, starBlock as block04, tumblingTower as Blocks,
} from '../../cast/things/blocks.ts';
export { arrowRight as Arrow_right, centredArrow as ArrowContent, nudgingArrow as Arrow } from '../../cast/things/pointers.ts';
export { drawingTable as Table, stepBox as Box } from '../../cast/things/tables.ts';
export { shipOnPaper as decoration } from '../../cast/things/wallPictures.ts';
export * from './building.ts';
export * from './omar.ts';
export * from './omarPlays.ts';
export * from './omarStepsBack.ts';
export * from './pelko.ts';
export * from './spikyBall.ts';
export * from './startled.ts';
export * from './tower.ts';

export const ModuleStory4cBg = picture('ModuleStory4cBg.jpg', 1024, 768);
/**
 * The picture goes first so that the drawing of the ship lies on it. ModuleStory4c hangs the same
 * ship by a pin, so a change of place here has to be made there too.
 */
export const Background = drawing([0, 0, 1024, 768], () => [{ part: ModuleStory4cBg }, { part: shipOnPaper, x: 73.45, y: 230.2 }]);
export const HitAreaClip = guide([0, 0, 159.6, 246.7]);
/**
 * The offset puts the arrow up and to the left of the zero point, so that whoever places Arrow2
 * gives the point near its lower right end.
 */
export const ArrowContent2 = mounted(arrowRight, -90.3, -87.25);
/**
 * The arrow draws back by 20 both ways until frame 18 and is home again at 39, the last frame, so
 * the loop has no jump. The space already includes that way: -90.3 - 20 = -110.3, and -87.25 - 20
 * is about -107.2. A longer way needs a larger space.
 */
export const Arrow2 = clip({ frames: 40, space: [-110.3, -107.2, 118, 118], rows: [
  { part: ArrowContent2, x: 0, y: 0, moves: { '0-18': { x: -20, y: -20, ease: 'out' }, '18-39': { x: 0, y: 0, ease: 'in' } } },
] });

/**
 * The pin brings the ship to 142.25 - 68.8 = 73.45 and 298.1 - 67.5 = 230.6, within half a unit of
 * its place in Background. Page0 has equal pin and position, so it is not shifted, and it is
 * painted over the ship.
 */
export const ModuleStory4c = clip({ rows: [
  { part: shipOnPaper, x: 142.25, y: 298.1, pin: [68.8, 67.5] },
  { part: Page0, x: 509.2, y: 378.1, pin: [509.2, 378.1] },
] });
