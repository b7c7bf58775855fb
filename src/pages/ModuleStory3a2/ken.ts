/** Ken looks up after Pelko; at last he looks at the table. His glasses lie over the lids. */
import { gaze } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { Glasses_Lookup, Glasses_Lookup_Frames, Look_Up_Blink } from '../../cast/lunch/astonished.ts';
import { Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm, Glasses_Kid_Plain, kid2Glasses } from '../../cast/lunch/ken.ts';
import { Glasses_Kid_Head } from '../../cast/lunch/kenWorried.ts';
import { Shad } from '../../cast/lunch/shadows.ts';
import { pupil } from '../../cast/lunch/wanderingEyes.ts';
import type { Cue } from '../../stage/index.ts';
import { legs, step } from './steps.ts';

/**
 * Two sets of head, pupils and glasses follow each other, and the ranges meet without a gap at 89
 * and 90. From 141 neither set is on, and Glasses_Kid_Head alone is left to show the whole face,
 * glasses included. The lids close on 87 to 89, the last frames of the waiting head, and again on
 * 133 to 135, while he is still looking up.
 */
const start = 115, waits = '0-89', up = '90-140';
/**
 * On frame 115 the head changes its pin along with its place and turn. It does not jump away:
 * 570.6 - 124.2 and 569.6 - 123.2 both give 446.4, and 443.9 - 184.7 and 352.9 - 93.7 both give
 * 259.2, so it stands just where it stood on 90. Change pin and place together, or it will slip.
 * The glasses too return to their place of frame 90, while the pupils stop short of theirs, so he
 * keeps looking up. The steps that follow start from these values, and all four cues need them to
 * stay together.
 */
export const kenWatches: readonly Cue[] = [
  { part: Shad, x: 558.6, y: 628.4, pin: [78.3, 14.3], scale: [0.8672, 1], still: true, moves: step(start, { x: 608 }, { x: 667.3 }, { x: 726.6 }) },
  ...legs(ken.shortFarLeg, ken.shortNearLeg, 541.4, 580.35, start),
  { part: Glasses_Kid_Back_Arm, x: 524.95, y: 492.6, pin: [29.2, 43.2], turn: 24.4642, still: true, moves: step(start,
    { x: 577.2, y: 496.5, turn: 17.271 }, { x: 639.95, y: 501.1, turn: 8.5375 }, { x: 702.4, y: 505.65, turn: 0 }) },
  { part: ken.body, x: 570.15, y: 510.55, pin: [26.8, 44.5], scale: 1.2596, still: true, moves: step(start, { x: 619.55 }, { x: 678.85 }, { x: 738.15 }) },
  { part: Glasses_Kid_Arms_Top, x: 612.85, y: 471.75, pin: [141.9, 0], turn: 28.2407, still: true, moves: step(start,
    { x: 660.65, y: 466.8, turn: 19.818 }, { x: 718.1, y: 460.7, turn: 9.7964 }, { x: 775.35, y: 454.7, turn: 0 }) },

  { part: Glasses_Kid_Plain, on: waits, x: 579.6, y: 353.25, pin: [112.3, 95.1], still: true },
  { part: Glasses_Lookup, on: up, x: 570.6, y: 443.9, pin: [124.2, 184.7], moves: {
    '90-109': { x: 570.4, y: 444.4, turn: -12.9934, ease: 'in' },
    115: { x: 569.6, y: 352.9, pin: [123.2, 93.7], turn: 0 },
    ...step(start, { x: 616.05, y: 353.2 }, { x: 671.85, y: 353.55 }, { x: 727.6, y: 353.9 }),
  } },
  { part: Glasses_Kid_Head, on: '141-256', x: 736.5, y: 461.15, pin: [121.8, 200.4], turn: 4.2678, moves: { '141-148': { x: 737.5, y: 464.1, turn: 0, ease: 'out' } } },

  { part: pupil, on: waits, x: 468.25, y: 336.95, still: true },
  { ...gaze({ x: 602.4, y: 313.15, scale: [0.9769, 1.2116], skew: [-1.1921, 0.3329] }), on: up, moves: {
    '90-109': { x: 560.65, y: 306.2, ease: 'in' },
    115: { x: 582.2, y: 309.75 },
    ...step(start, { x: 626.05, y: 313.45 }, { x: 680.15, y: 319.55 }, { x: 734.2, y: 321.75 }),
  } },
  { part: pupil, on: waits, x: 544.65, y: 351.45, pin: [9.8, 14.5], still: true },
  { ...gaze({ x: 560.7, y: 311, scale: [0.9768, 1.2116], skew: [5.251, -176.2749] }), on: up, moves: {
    '90-109': { x: 517.4, y: 322.75, ease: 'in' },
    115: { x: 537.2, y: 309 },
    ...step(start, { x: 581.15, y: 312.7 }, { x: 635.2, y: 318.85 }, { x: 689.2, y: 321 }),
  } },
  { part: Look_Up_Blink, on: '87-89', x: 521.1, y: 351.65, pin: [68.6, 31.7], still: true },
  { part: Look_Up_Blink, on: '133-135', x: 727.1, y: 337.65, pin: [68.6, 31.7], still: true },
  { part: kid2Glasses, on: waits, x: 526.15, y: 348.8, still: true },
  { part: Glasses_Lookup_Frames, on: up, x: 572.2, y: 341.25, pin: [75.4, 38.1], moves: {
    '90-109': { x: 548.85, y: 344, turn: -12.9934, ease: 'in' },
    115: { x: 572.2, y: 341.25, turn: 0 },
    ...step(start, { x: 618.1, y: 343 }, { x: 673.15, y: 345.15 }, { x: 728.2, y: 347.25 }),
  } },
];
