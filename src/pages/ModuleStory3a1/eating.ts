/** Munch, munch, munch! Pelko sits at the table and stuffs himself: both hands, his head and his tongue go round and round. */
import { green, leg, mouth, seatedSuit, tongueOut } from '../../cast/pelko/index.ts';
import { grape, heapedBowl } from '../../cast/things/grapes.ts';
import { type Box, clip, type Cue, drawing, pages, type Pair } from '../../stage/index.ts';
import * as arms from './eatingArms.ts';
import { PelkoEatHead } from './pelko.ts';

/**
 * The first pair is the skew, not a place: it is shared by every grape of one call. The pairs
 * after it are places, so the call on frame 59 has five pairs but draws four grapes.
 */
const grapes = (skew: Pair, ...places: readonly Pair[]): Cue[] =>
  places.map(([x, y]): Cue => ({ part: grape, x, y, pin: [11.7, 12], scale: [0.7943, 0.7108], skew }));

/** Kept on one of its frames: he laughs at the grapes; his tongue shoots out, pulls them in, the lips close, he chews. */
export const pelko_mouth = clip({ frames: 70, space: [-104.6, -65.2, 210.2, 149], rows: [
  { on: 4, part: drawing([-6, -9, 74, 46], () => mouth('laughing', 30, 15, 66, 42)) },
  { on: 59, part: drawing([-94, -62, 172, 113], () => [
    ...mouth('laughing', 34, 20, 76, 52),
    ...grapes([-22.6986, 157.2812], [-67.35, -40.25], [-55.3, -36.4], [-70.35, -55.75], [-60.05, -51.4]),
    ...tongueOut([34, 34, 22], [4, 16, 20], [-26, -18, 18], [-56, -42, 20]),
  ]) },
  { on: 60, part: drawing([-40, -32, 110, 80], () => [
    ...mouth('laughing', 34, 20, 70, 46),
    ...grapes([22.2993, -157.7195], [-28.7, -9.05], [-23, 2.15], [-20, -22.15], [-15.75, -11.75]),
    ...tongueOut([34, 32, 22], [12, 24, 20], [-14, 0, 18]),
  ]) },
  { on: 61, part: drawing([0, 0, 60, 32], () => [
    ...mouth('laughing', 31, 17, 60, 36),
    ...grapes([-52.7011, 127.2809], [42.85, 23.7], [20.8, 20.65], [28.75, 20.95]),
  ]) },
  { on: 62, part: drawing([8, -8, 44, 30], () => mouth('smiling', 30, 8, 42, 16)) },
] });
/**
 * Holds pelko_mouth still on one frame. The number has to be one that a row of that clip is on for
 * (4, 59, 60, 61 or 62), since on any other frame the clip has no row to show. The box must hold
 * the mouth after it has been scaled and skewed.
 */
const eating = (frame: number, box: Box, x: number, y: number, skew: Pair) =>
  drawing(box, () => [{ part: pelko_mouth, frame, x, y, pin: [30.4, 14.8], scale: [1.1794, 1.1469], skew }]);
/**
 * Each box is cut to its own pose, from 202.2 wide with the tongue far out to 50 with the lips
 * closed. That is why the mouth has a different x and y inside each of the four drawings.
 */
export const EatMouth1 = eating(59, [2.2, 30.1, 202.2, 114.4], 149.1, 102.5, [-7.2211, -8.9979]);
export const EatMouth2 = eating(60, [1, 10.6, 151.7, 101.3], 99.4, 69.45, [-3.7247, -5.5015]);
/**
 * The tongue is gone here, and three grapes lie inside the open mouth.
 */
export const eatMouth3 = eating(61, [0.3, 1.5, 71.5, 33.8], 33.4, 13.05, [0.4718, -1.3056]);
export const eatMouth4 = eating(62, [-0.5, -1.2, 50, 33.9], 30.5, 22.55, [5.2134, 3.4359]);

/** What sits behind the loop, and does not move. */
export const PelkoEatBody = drawing([0, 0, 199.3, 211], () => [
  [green, leg([[128, 130, 46], [126, 160, 42], [130, 184, 40]], 62)],
  [green, leg([[66, 126, 46], [58, 158, 42], [54, 180, 40]], -54)],
  { part: seatedSuit, x: 91.1, y: 49.2, pin: [100.8, 55.9], scale: [0.7746, 0.8809], skew: [15.4889, 7.3787] },
]);

/**
 * These places make up for the different boxes, so that the mouth stays on the face. Adding the x
 * inside each drawing gives 149.1 - 2.85 = 146.25, then 149.75, 155.05 and 161.45: a small drift,
 * not a jump. Change a box's inner place and its partner here together.
 */
const mouths = {
  tongueOut: { part: EatMouth1, x: -2.85, y: 134.95 }, tongueIn: { part: EatMouth2, x: 50.35, y: 166.8 },
  full: { part: eatMouth3, x: 121.65, y: 220.5 }, chewing: { part: eatMouth4, x: 130.95, y: 208.1 },
};
/** The head and the bowl meet twice: slowly at first, then they fly apart again. */
const swing = (from: number, to: number) => ({
  0: { turn: from }, '0-6': { turn: to, ease: 'in' }, 7: { turn: from + (to - from) / 4 }, 8: { turn: from }, '8-15': { turn: to, ease: 'in' },
} as const);

/**
 * Rows listed later lie in front, so the far arm comes first, then head, bowl, mouth, fingers and
 * near arm. Each arm pose lasts two frames, eight poses in 16. The four mouths fill only eight
 * frames and so run twice, in step with the two swings. The head turns by about +12 degrees while
 * the bowl turns by about -12; at frame 7 the head is a quarter of the way from its start, at
 * -7.49. The empty lists at 2 and 12 take the fingers away until the next listed frame.
 */
export const eatingLoopGraphic = clip({ frames: 16, space: [-133.4, 13.8, 515.9, 417.4], rows: [
  ...pages(16, {
    0: [{ part: arms.backArm1, x: -66.7, y: 147.75 }], 2: [{ part: arms.BackArm2, x: -65.55, y: 119.95 }],
    4: [{ part: arms.BackArm3, x: -36, y: 86.55 }], 6: [{ part: arms.BackArm4, x: 36.9, y: 81.8 }],
    8: [{ part: arms.backarm5, x: 36.9, y: 81.8 }], 10: [{ part: arms.backArm6, x: 8.05, y: 92 }],
    12: [{ part: arms.backArm7, x: -50.35, y: 119.95 }], 14: [{ part: arms.BackArm8, x: -70.3, y: 165 }],
  }),
  { part: PelkoEatHead, x: 199.5, y: 314.05, pin: [152.1, 295], moves: swing(-10.4795, 1.4785) },
  { part: heapedBowl, x: -12.9, y: 294.05, pin: [145.5, 76.4], moves: swing(50.9988, 39.0502) },
  ...pages(16, {
    0: [mouths.tongueOut], 2: [mouths.tongueIn], 4: [mouths.full], 6: [mouths.chewing],
    8: [mouths.tongueOut], 10: [mouths.tongueIn], 12: [mouths.full], 14: [mouths.chewing],
  }),
  ...pages(16, {
    0: [{ part: arms.fingers1, x: -56.3, y: 139.5 }], 2: [], 6: [{ part: arms.fingers2, x: 36.9, y: 81.8 }], 8: [{ part: arms.Fingers3, x: 61.3, y: 85.8 }],
    10: [{ part: arms.fingers4, x: 129.85, y: 223.7 }], 12: [], 14: [{ part: arms.fingers5, x: -68.45, y: 146.65 }],
  }),
  ...pages(16, {
    0: [{ part: arms.ArmFront1, x: -73.3, y: 207 }], 2: [{ part: arms.Armfront2, x: 24.15, y: 221.7 }],
    4: [{ part: arms.Armfront3, x: 49.3, y: 254.7 }], 6: [{ part: arms.Armfront4, x: 60.3, y: 261.75 }],
    8: [{ part: arms.ArmFront5, x: 14.2, y: 295.9 }], 10: [{ part: arms.armfront6, x: 2.4, y: 308.85 }],
    12: [{ part: arms.armfront7, x: -48.75, y: 294.7 }], 14: [{ part: arms.armfront8, x: -79.15, y: 205.15 }],
  }),
] });
