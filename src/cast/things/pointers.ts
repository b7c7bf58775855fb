/** Arrows that bob beside something: some to and fro on a slant, others rising or drawing back. Each page has the picture it needs. */
import { type Clip, clip, mounted, picture } from '../../stage/index.ts';

export const arrowLeft = picture('arrowLeft.png', 92, 101);
export const arrow = mounted(arrowLeft);
export const arrowSprite = clip({
  frames: 24,
  space: [0, -22, 114, 123],
  rows: [{ part: arrow, x: 46, y: 50.5, pin: [46, 50.5], moves: {
    '0-5': { x: 56, y: 40.5, ease: 'in' }, '5-11': { x: 68, y: 28.5, ease: 'out' },
    '11-17': { x: 57, y: 39.5, ease: 'in' }, '17-23': { x: 46, y: 50.5, ease: 'out' },
  } }],
});

export const arrowRight = picture('Arrow_right.png', 98, 98);
export const centredArrow = mounted(arrowRight, -46.5, -46.55);
export const nudgingArrow = clip({
  frames: 20,
  space: [-46.5, -94.3, 108, 108],
  rows: [{ part: centredArrow, x: 33.2, y: -18.6, pin: [33.2, 29.2], moves: {
    '0-4': { x: 37.65, y: -14.15, ease: 'in' }, '4-9': { x: 43.2, y: -8.6, ease: 'out' },
    '9-14': { x: 38.2, y: -13.6, ease: 'in' }, '14-19': { x: 33.2, y: -18.6, ease: 'out' },
  } }],
});

/** It stands on its tip and jumps. */
export const jumpingArrow = (look: Clip): Clip => clip({
  frames: 40,
  space: [-62, -156.8, 135.7, 169],
  rows: [{ part: look, x: 0, y: 0.6, pin: [4.5, 89.5], turn: -40.9592, moves: { '0-18': { y: -31.9, ease: 'out' }, '18-39': { y: 0.6, ease: 'in' } } }],
});

export const arrowStraightRight = picture('arrowStraightRight.png', 98, 108);
export const levelArrow = mounted(arrowStraightRight, -90.3, -54.25);
export const backingArrow = clip({
  frames: 40,
  space: [-110.3, -54.2, 118, 108],
  rows: [{ part: levelArrow, x: 0, y: 0, moves: { '0-18': { x: -20, ease: 'out' }, '18-39': { x: 0, ease: 'in' } } }],
});
