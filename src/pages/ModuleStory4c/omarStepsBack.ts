/** Omar flinches as Pelko puffs up, and steps back with his hands before him. */
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { type Clip, clip, type Cue, drawing, inPlace } from '../../stage/index.ts';
import { armBack, armFront, Boy01_Body_Front, Boy01_Leg, Boy01_Leg_Front } from './omar.ts';
import { Boy_plaing_blink, boyMouthClosed, boySurprisedHead } from './omarPlays.ts';

/**
 * The mouth sits low in its box. Its holder pins it by the top edge, at 15.6, 0, so it hangs down
 * from that point.
 */
export const boy_surprised_mouth_open = drawing([0, 0, 31.3, 19.1], () => [{ part: mouth('gaping'), x: 15.6, y: 12, scale: [0.62, 0.56], turn: -8 }]);

/**
 * A still head with the given cues on top. Pin and place are the same point, so the head is not
 * shifted and the cues can use its coordinates.
 */
const head = (...moving: readonly Cue[]): Clip => clip({ frames: 101, space: [0, 0, 247.6, 217.8], rows: [{ part: boySurprisedHead, x: 123.8, y: 108.9, pin: [123.8, 108.9] }, ...moving] });
/**
 * Both faces spread these lids and add only the frames on which they show, so the eyes shut in the
 * same place before and after the change of clip.
 */
const lids = { part: Boy_plaing_blink, x: 174.55, y: 101.2, pin: [60.1, 28.9], scale: [1, 1.0066], skew: [-8.226, -8.3666] } as const;
const gasp = { part: boy_surprised_mouth_open, x: 181.5, y: 150.8, pin: [15.6, 0] } as const;
/**
 * Closed mouth on 0 to 5, gasp from 6 to 100: the ranges meet without a gap or an overlap, so he
 * has one mouth on each of the 101 frames. The change falls on frame 6, where his body starts to
 * rise from its crouch.
 */
export const boy_step_back_face = head({ ...lids, on: '0-3' }, { part: boyMouthClosed, on: '0-5', x: 169.8, y: 147.65 }, { ...gasp, on: '6-100' });
/**
 * The gasp has no range and stays throughout, and the lids close for three frames of the 101.
 */
export const boy_step_back_face2 = head({ ...lids, on: '9-11' }, gasp);

/**
 * The points run from left to right, and the third number shrinks from 15 to 11.4 on the way. The
 * box has to leave room for the open hand beyond the last point, at 80, 68.
 */
export const boyStepBackArmFront2Cache = drawing([0, 0, 111.1, 102.7], () => omar.arm([[13, 14, 15], [25, 50, 14.6], [46, 74, 14], [80, 68, 11.4]], 'open', -1));
export const boyArm1 = drawing([0, 0, 138.2, 76.3], () => omar.arm([[10, 40, 15], [38, 54, 14.4], [66, 56, 13.6], [104, 32, 11.4]], 'open', -1));

/**
 * The first point is the middle of its 111.1 by 102.7 box. The second lies near the left edge of
 * its box, close to where the first point of that arm is.
 */
export const boyStepBackArmfront2 = inPlace(boyStepBackArmFront2Cache, 55.6, 51.3), arm_Scared = inPlace(boyArm1, 6.1, 47.1);

/**
 * Enlarged by 1.272: the pin's 26.8 becomes 34.1, so the body's left edge lands on 0, and its top
 * about 10.7 down.
 */
export const boy_Stepboy_step_back_body = drawing([0, 0, 68.2, 102.9], () => [{ part: Boy01_Body_Front, x: 34.1, y: 68.75, scale: 1.272, pin: [26.8, 45.6] }]);
export const boyStepBackLegFrontCache = drawing([0, 0, 150.5, 116], () => [{ part: Boy01_Leg_Front, x: 39.75, y: 60.8, scale: [1.0552, 1.0553], pin: [33.5, 52.8] }]);
export const boyStepBackLegBackCache = drawing([0, 0, 71.6, 110.9], () => [{ part: Boy01_Leg, x: 39.2, y: 55.5, scale: [1.0552, 1.0553], pin: [33.4, 52.6] }]);
/**
 * The box starts where the leg's own corner lands: 73.25 - 75.2 is about -1.9, and 52.9 - 58 is
 * -5.1. Change the place or the pin and the box has to change too. The pins in the clips below
 * count in this shifted space.
 */
export const boy_step_back_leg_front = drawing([-1.9, -5.1, 150.4, 116], () => [{ part: boyStepBackLegFrontCache, x: 73.25, y: 52.9, pin: [75.2, 58] }]);
/**
 * Made the same way: 32.8 - 35.8 gives the -3 at which the box starts.
 */
export const boy_step_back_leg_back = drawing([-3, 0, 71.6, 110.9], () => [{ part: boyStepBackLegBackCache, x: 32.8, y: 55.5, pin: [35.8, 55.5] }]);

/**
 * Shallow copies: two new objects with names of their own, while whatever is nested in them is
 * still shared with the arms they come from.
 */
export const boyStepBackArmFrontCache = { ...armFront }, boyStepBackArmBackCache = { ...armBack };
export const boy_step_back_arm_front = inPlace(boyStepBackArmFrontCache, 63.2, 30.9), boy_step_back_arm_back = inPlace(boyStepBackArmBackCache, 73.4, 17.9);

/**
 * He sinks down by frame 4, rises from 6 to 10, steps back until 17, and his head and hands settle
 * by 24. The playing arms go after frame 10 and the raised ones come on 11, so the ranges must
 * keep meeting there. The back foot lifts on the way, from 291.85 to 288.65, and comes down again.
 * What a later move does not name stays as it was. The last values are repeated in the clip below,
 * which takes over from this one: change them in both, or he jumps.
 */
export const Girl3b = clip({ frames: 111, space: [-76.7, -14.8, 359, 433.4], rows: [
  { part: boy_step_back_leg_back, x: 133.4, y: 291.85, pin: [19.8, 22.9], moves: {
    '0-4': { x: 135.2, scale: [1, 1.0002], skew: [1.1189, 0], ease: 'out' },
    '6-10': { x: 133.4, scale: 1, skew: [0, 0], ease: 'out' },
    '10-14': { x: 109, y: 288.65, scale: [1.0022, 0.998], skew: [2.6122, 3.7513], ease: 'out' },
    '14-17': { x: 100.6, y: 291.85, scale: 1, skew: [0, 0] },
  } },
  { part: boy_step_back_leg_front, x: 103.85, y: 286.95, pin: [12.2, 13], moves: {
    '0-4': { x: 105.75, scale: [1, 1.0002], skew: [1.1189, 0], ease: 'out' },
    '6-10': { x: 103.9, y: 286.9, pin: [12.3, 13], scale: [1, 1.017], skew: [29.9795, 19.4867], ease: 'out' },
    '10-17': { x: 69.55, y: 286.85, pin: [12.3, 12.9], scale: [0.9856, 1.0183], skew: [6.1904, 1.3778], ease: 'out' },
  } },
  { part: boy_step_back_arm_back, on: '0-10', x: 140.1, y: 208.15, pin: [8.4, 23.9], moves: {
    '0-4': { x: 141.6, y: 211.65, pin: [8.3, 23.9], scale: [1.0137, 0.965], skew: [-1.4533, -2.3352], ease: 'out' },
    '6-10': { x: 140.1, y: 208.2, pin: [8.4, 23.9], scale: 1, turn: 10.4929, skew: [0, 0], ease: 'out' },
  } },
  { part: arm_Scared, on: '11-110', x: 126.9, y: 211.15, pin: [7.7, 41.3], scale: [0.8498, 1], skew: [-10.2158, -8.5106], moves: {
    '11-17': { x: 97.15, y: 210.35, pin: [7.5, 41.1], scale: [0.882, 1], skew: [-20.1764, -25.4222], ease: 'out' },
    '17-24': { x: 97.2, y: 210.3, scale: [0.8821, 1], skew: [-14.9837, -20.2294], ease: 'out' },
  } },
  { part: boy_Stepboy_step_back_body, x: 123.6, y: 285.1, pin: [36.6, 103], moves: {
    '0-4': { x: 125.1, y: 285.95, scale: [1.013, 0.9669], skew: [2.9852, 0], ease: 'out' },
    '6-10': { x: 123.6, y: 285.1, scale: 1, skew: [0, 0], ease: 'out' },
    '10-17': { x: 90.85, turn: -7.4417, ease: 'out' },
  } },
  { part: boy_step_back_face, x: 127.25, y: 193.8, pin: [133.8, 197.4], moves: {
    '0-4': { x: 130.9, y: 196.7, pin: [133.7, 197.3], scale: [0.9959, 1.0043], skew: [13.512, 12.5016], ease: 'out' },
    6: { x: 129.25, y: 195.6, pin: [133.7, 197.4], scale: [0.9973, 1.002], skew: [7.528, 7.0113] },
    '6-10': { x: 127.25, y: 193.8, pin: [133.8, 197.4], scale: 1, skew: [0, 0] },
    '10-17': { x: 82.45, y: 194, pin: [133.7, 197.3], turn: -9.6344, ease: 'out' },
    '17-24': { y: 194.05, turn: -6.4227, ease: 'out' },
  } },
  { part: boy_step_back_arm_front, on: '0-10', x: 118.05, y: 218.1, pin: [9.2, 9.5], moves: {
    '0-4': { x: 119.2, y: 221.2, pin: [9.2, 9.4], scale: [1.0115, 0.9674], skew: [5.2982, 3.8102], ease: 'out' },
    '6-10': { x: 118, y: 218, scale: 1, turn: 20.4887, skew: [0, 0], ease: 'out' },
  } },
  { part: boyStepBackArmfront2, on: '11-110', x: 96.15, y: 210.85, moves: {
    '11-17': { x: 60.15, ease: 'out' }, '17-24': { x: 57.15, turn: -7.6993, ease: 'out' },
  } },
] });
/** He stays there, and blinks now and then. */
export const Girl3b2 = clip({ space: [-68.6, -11.6, 283.1, 400.9], rows: [
  { part: boy_step_back_leg_back, x: 100.6, y: 291.85, pin: [19.8, 22.9] },
  { part: boy_step_back_leg_front, x: 69.55, y: 286.85, pin: [12.3, 12.9], scale: [0.9856, 1.0183], skew: [6.1904, 1.3778] },
  { part: arm_Scared, x: 97.2, y: 210.3, pin: [7.5, 41.1], scale: [0.8821, 1], skew: [-14.9837, -20.2294] },
  { part: boy_Stepboy_step_back_body, x: 90.85, y: 285.1, pin: [36.6, 103], turn: -7.4417 },
  { part: boy_step_back_face2, x: 82.45, y: 194.05, pin: [133.7, 197.3], turn: -6.4227 },
  { part: boyStepBackArmfront2, x: 57.15, y: 210.85, turn: -7.6993 },
] });
