/** Arrows that bob beside what is there to tap. The page that lists one has its picture. */
import { type Box, type Clip, clip, type Cue, mounted, type Move, picture } from '../../stage/index.ts';

export const arrowLeft = picture('arrowLeft.png', 92, 101);
export const arrow = mounted(arrowLeft);
/**
 * The arrow goes 22 to the right and 22 up by frame 11, then returns to where it began. So the
 * space is the picture's 92 by 101 with 22 added each way, and starts at -22 above. A longer way
 * needs more room there.
 */
export const arrowSprite = clip({
  frames: 24,
  space: [0, -22, 114, 123],
  rows: [{ part: arrow, x: 46, y: 50.5, pin: [46, 50.5], moves: {
    '0-5': { x: 56, y: 40.5, ease: 'in' }, '5-11': { x: 68, y: 28.5, ease: 'out' },
    '11-17': { x: 57, y: 39.5, ease: 'in' }, '17-23': { x: 46, y: 50.5, ease: 'out' },
  } }],
});
/** It stands on its tip and bobs. */
export const bobbingArrow = clip({
  frames: 20,
  space: [-62, -104.3, 135.7, 166.5],
  rows: [{ part: arrow, x: 0, y: 50.6, pin: [4.5, 89.5], turn: -40.9592, moves: {
    '0-4': { y: 37.2, scale: 0.9984, turn: -40.883, ease: 'in' }, '4-9': { y: 20.6, scale: 1, turn: -40.9592, ease: 'out' },
    '9-14': { x: -0.05, y: 35.6, pin: [4.4, 89.5], scale: 0.9984, turn: -40.883, ease: 'in' },
    '14-19': { x: 0, y: 50.6, pin: [4.5, 89.5], scale: 1, turn: -40.9592, ease: 'out' },
  } }],
});

export const arrowRight = picture('Arrow_right.png', 98, 98);
export const centredArrow = mounted(arrowRight, -46.5, -46.55);
/**
 * It moves 10 right and 10 down by frame 9 and is back at frame 19, which makes the space 108 each
 * way for a picture of 98. The top, -94.3, comes from the mount's -46.55 and the 47.8 by which y =
 * -18.6 lies above the pin's 29.2.
 */
export const nudgingArrow = clip({
  frames: 20,
  space: [-46.5, -94.3, 108, 108],
  rows: [{ part: centredArrow, x: 33.2, y: -18.6, pin: [33.2, 29.2], moves: {
    '0-4': { x: 37.65, y: -14.15, ease: 'in' }, '4-9': { x: 43.2, y: -8.6, ease: 'out' },
    '9-14': { x: 38.2, y: -13.6, ease: 'in' }, '14-19': { x: 33.2, y: -18.6, ease: 'out' },
  } }],
});

/** Darts ahead and drifts back. */
const darting = (space: Box, arrow: Cue, ahead: Move, back: Move): Clip =>
  clip({ frames: 40, space, rows: [{ ...arrow, moves: { '0-18': { ...ahead, ease: 'out' }, '18-39': { ...back, ease: 'in' } } }] });

/** It stands on its tip and jumps. */
export const jumpingArrow = (part: Clip): Clip =>
  darting([-62, -156.8, 135.7, 169], { part, x: 0, y: 0.6, turn: -40.9592, pin: [4.5, 89.5] }, { y: -31.9 }, { y: 0.6 });

export const arrowStraightRight = picture('arrowStraightRight.png', 98, 108);
export const levelArrow = mounted(arrowStraightRight, -90.3, -54.25);
/**
 * Ahead is to the left here: x falls to -20 by frame 18 and takes until frame 39 to return. The
 * space therefore begins 20 before the mount's -90.3 and is 98 + 20 wide.
 */
export const dartingArrow = darting([-110.3, -54.2, 118, 108], { part: levelArrow, x: 0, y: 0 }, { x: -20 }, { x: 0 });
