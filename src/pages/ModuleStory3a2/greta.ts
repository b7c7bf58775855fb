/** Greta looks up after Pelko, and goes on looking. */
import * as greta from '../../cast/children/greta.ts';
import { GirlLookHead } from '../../cast/lunch/astonished.ts';
import { Girl_Arm, Girl_Top_Hand, Girl_Walk_Blink, kid1Head1 } from '../../cast/lunch/greta.ts';
import { Shad, shadow } from '../../cast/lunch/shadows.ts';
import { pupil } from '../../cast/lunch/wanderingEyes.ts';
import type { Cue } from '../../stage/index.ts';
import { legs, step } from './steps.ts';

/**
 * Greta moves up the line from frame 111, four frames before Ken, whose start is 115. Her raised
 * head and both pupils share the range in `away`; it must begin right after kid1Head1 ends on 87,
 * or she would have two heads or none.
 */
const start = 111, away = '88-256';
/**
 * The pupils are cues of their own, not part of the head, so whenever the head moves they need a
 * matching move: on the first step the head goes 52 to the right and each pupil 50. The shadow is
 * swapped for Shad at 128 with the same place and scale that the last step gave, x 867.35 and
 * scale 0.9183, so the change does not jump. The lids close on 85 to 87, just before the heads
 * change, and on 133 to 135, between the steps and the last turn.
 */
export const gretaWatches: readonly Cue[] = [
  { part: shadow, on: '0-127', x: 699.7, y: 629.4, pin: [78.3, 14.3], scale: [0.9234, 1], still: true, moves: step(start,
    { x: 746.7 }, { x: 820.9, y: 629, scale: [0.9213, 1] }, { x: 867.35, y: 632.45, scale: [0.9183, 1] }) },
  { part: Shad, on: '128-256', x: 867.35, y: 632.45, pin: [78.3, 14.3], scale: [0.9183, 1], still: true },
  ...legs(greta.farLeg, greta.nearLeg, 683.9, 582.35, start),
  { part: Girl_Arm, x: 706.85, y: 490.9, pin: [114.5, 24.9], still: true, moves: step(start,
    { x: 756.25, y: 482.9 }, { x: 815.55, y: 494.9 }, { x: 874.85, y: 490.9 }) },
  { part: greta.body, x: 715.2, y: 513.95, pin: [37.4, 48], scale: 1.2095, skew: [0, 180], still: true, moves: step(start,
    { x: 765.55, y: 505.35 }, { x: 825.95, y: 516.7 }, { x: 886.35, y: 512 }) },

  { part: kid1Head1, on: '0-87', x: 714.25, y: 453.65, pin: [123.1, 182], still: true },
  { part: GirlLookHead, on: away, x: 711.2, y: 464.1, pin: [111.4, 218.2], moves: {
    '88-107': { x: 711.1, turn: -11.7439, ease: 'in' },
    ...step(start, { x: 763.1, y: 460.1 }, { x: 827.1, y: 464.1 }, { x: 873.1 }),
    '141-148': { x: 879.75, y: 464.25, turn: -20.4603, ease: 'out' },
  } },
  { part: pupil, on: away, x: 720.4, y: 352.7, pin: [9.8, 14.5], moves: {
    '88-107': { x: 682.05, y: 355.95, ease: 'in' },
    ...step(start, { x: 732.05 }, { x: 794.05, y: 358.95 }, { x: 839.05 }),
    '141-148': { x: 830.2, y: 367.45, turn: -8.7168, ease: 'out' },
  } },
  { part: pupil, on: away, x: 652.75, y: 328.9, pin: [9.8, 14.5], moves: {
    '88-107': { x: 617.45, y: 340.95, ease: 'in' },
    ...step(start, { x: 667.45 }, { x: 731.45, y: 347.95 }, { x: 776.45 }),
    '141-148': { x: 766.7, y: 367.05, turn: -8.7168, ease: 'out' },
  } },
  { part: Girl_Top_Hand, x: 743.05, y: 480, pin: [146.5, 14], still: true, moves: step(start, { x: 792.45, y: 472 }, { x: 851.75, y: 484 }, { x: 911.05, y: 480 }) },
  { part: Girl_Walk_Blink, on: '85-87', x: 661.3, y: 365.5, pin: [62.5, 31.2], still: true },
  { part: Girl_Walk_Blink, on: '133-135', x: 827.25, y: 360.5, pin: [62.5, 31.2], scale: [1, 1.0975], turn: 7.9866, still: true },
];
