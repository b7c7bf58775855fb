/** Omar looks up after Pelko; at last he looks at the table, and frowns. */
import * as omar from '../../cast/children/omar.ts';
import { Boy01_LidsFront, Boy01_Watch_Flight } from '../../cast/lunch/astonished.ts';
import { Boy01_Arms_top, Boy01_Back_Arm, kid3Head1 } from '../../cast/lunch/omar.ts';
import { Boy01_Head } from '../../cast/lunch/omarWorried.ts';
import { Shad } from '../../cast/lunch/shadows.ts';
import { Boy01_Blink, pupil } from '../../cast/lunch/wanderingEyes.ts';
import type { Cue } from '../../stage/index.ts';
import { legs, step } from './steps.ts';

/**
 * The frame at which Omar sets off. step counts on from it by 5, 6 and 6 frames, giving 113-118,
 * 118-124 and 124-130. The moves written out as '94-113' for his head and pupils end on this same
 * number, so the step takes over just where they stop; whoever shifts one must shift the other.
 */
const start = 113;
/**
 * Shadow, legs, body and front arms all end 168 further right, the body going from 438.8 to 606.8.
 * omarTurns in ModuleStory3a3 begins at those end places, so a change here is needed there too.
 * The head is three pictures that follow without a gap: 0-93, 94-140 and 141-256. The blink on
 * 91-93 comes right before the first change, where the pupils jump as well. The pupils are cues of
 * their own, listed after the heads because later rows lie over earlier ones, and they go at 140
 * together with Boy01_Watch_Flight.
 */
export const omarWatches: readonly Cue[] = [
  { part: Shad, x: 422.6, y: 628.4, pin: [78.3, 14.3], scale: [0.8672, 1], still: true, moves: step(start, { x: 472 }, { x: 531.3 }, { x: 590.6 }) },
  ...legs(omar.shortFarLeg, omar.shortNearLeg, 409.9, 580.35, start),
  { part: Boy01_Back_Arm, x: 398.7, y: 493.3, pin: [26.4, 43], turn: 16.7051, still: true, moves: step(start,
    { x: 449.6, y: 489.05, turn: 11.7687 }, { x: 510.7, y: 513.05, turn: 5.7858 }, { x: 571.7, y: 513.2, turn: 0 }) },
  { part: omar.body, x: 438.8, y: 506.4, pin: [26.8, 45.7], scale: 1.2825, skew: [0, 180], still: true, moves: step(start,
    { x: 488.2, y: 496.4 }, { x: 547.45, y: 513.45 }, { x: 606.8, y: 506.4 }) },
  { part: Boy01_Arms_top, x: 476.35, y: 452.6, pin: [141.9, -0.1], turn: 15.963, still: true, moves: step(start,
    { x: 525.8, y: 442.7, turn: 11.2615 }, { x: 585.15, y: 459.8, turn: 5.5341 }, { x: 644.35, y: 452.7, turn: 0 }) },

  { part: kid3Head1, on: '0-93', x: 431.2, y: 350.05, still: true },
  { part: Boy01_Watch_Flight, on: '94-140', x: 432.45, y: 444.95, pin: [136.1, 210], turn: 1.4838, moves: {
    '94-113': { y: 449.95, turn: -11.7226, ease: 'in' },
    ...step(start, { x: 481.95, y: 448.5, turn: -7.7561 }, { x: 541.15, y: 455.7, turn: -3.0016 }, { x: 600.5, y: 445, turn: 1.7515 }),
  } },
  { part: Boy01_Head, on: '141-256', x: 601.95, y: 447.65, pin: [113.7, 188.4], turn: 2.9353, moves: { '141-148': { x: 602, y: 453.45, turn: 0, ease: 'out' } } },
  { part: pupil, on: '0-140', x: 332.35, y: 350.8, pin: [9.8, 14.5], still: true, moves: {
    94: { x: 400.35, y: 331.3 },
    '94-113': { x: 363, y: 347.6, ease: 'in' },
    ...step(start, { x: 409.65, y: 345.45 }, { x: 478.4, y: 346.65 }, { x: 541.05, y: 335.8, turn: -4.7062 }),
  } },
  { part: pupil, on: '0-140', x: 393.4, y: 350.8, pin: [9.8, 14.5], still: true, moves: {
    94: { x: 470.5, y: 316.3 },
    '94-113': { x: 437.5, y: 316.55, ease: 'in' },
    ...step(start, { x: 479.35, y: 319.4 }, { x: 549.85, y: 327.9 }, { x: 613.45, y: 323.8 }),
  } },
  { part: Boy01_Blink, on: '91-93', x: 382.05, y: 351.6, pin: [129.8, 41.4], scale: [1.0047, 1.0606], skew: [-15.2263, 165.025] },
  { part: Boy01_LidsFront, on: '133-135', x: 597.75, y: 335.35, pin: [74, 42.2], still: true },
];
