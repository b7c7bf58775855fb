/** Pelko's mouth at lunch. He laughs at the grapes; his tongue shoots out, pulls them in, the lips close, he chews. */
import { type Box, clip, drawing, type Pair } from '../../stage/index.ts';
import { limb } from '../kit.ts';
import { lips, mouth, tongue, tongueEdge, tongueOut } from '../pelko/index.ts';
import { grapes } from '../things/grapes.ts';

/**
 * One scale for the grapes on frames 59, 60 and 61, so that they keep their size on the way in.
 * `as const` keeps it a pair instead of a list of any length.
 */
const small = [0.7943, 0.7108] as const;

/** Kept on one of its frames. On the first one his tongue is out, and the pose has it. */
export const pelko_mouth = clip({ frames: 70, space: [-104.6, -65.2, 210.2, 149], rows: [
  { on: 4, part: drawing([-6, -9, 74, 46], () => mouth('laughing', 30, 15, 66, 42).filter(([fill]) => fill !== tongue && fill !== tongueEdge)) },

  { on: 59, part: drawing([-6, -8, 84, 58], () => mouth('laughing', 34, 20, 76, 52)) },
  ...grapes({ on: 59, scale: small, skew: [-22.6986, 157.2812] },
    [-67.35, -40.25, 9.9, 13.2], [-55.3, -36.4, 11.6, 11.8], [-70.35, -55.75, 10.3, 13.7], [-60.05, -51.4, 13.1, 10.5]),
  { on: 59, part: drawing([-56, -44, 104, 92], () => tongueOut([36, 36, 18], [12, 26, 14], [-16, 1, 11], [-46, -33, 13])) },

  { on: 60, part: drawing([-3, -5, 76, 52], () => mouth('laughing', 34, 20, 70, 46)) },
  ...grapes({ on: 60, scale: small, skew: [22.2993, -157.7195] },
    [-28.7, -9.05, 9.9, 13.2], [-23, 2.15, 11.6, 11.8], [-20, -22.15, 10.5, 13.7], [-15.75, -11.75, 13.1, 10.6]),
  { on: 60, part: drawing([-16, -8, 64, 54], () => tongueOut([36, 34, 18], [14, 26, 13], [-8, 2, 12])) },

  { on: 61, part: drawing([0, 0, 60, 32], () => mouth('laughing', 31, 17, 60, 36)) },
  ...grapes({ on: 61, scale: small, skew: [-52.7011, 127.2809] }, [42.85, 23.7, 11.6, 11.7], [20.8, 20.65, 10.3, 13.7], [28.75, 20.95, 13, 10.6]),

  { on: 62, part: drawing([8, -8, 44, 30], () => [...mouth('smiling', 30, 10, 30, 11), [lips, limb([[10, -4, 1.4], [5, 6, 3], [9, 18, 1.4]]) + limb([[50, -4, 1.4], [55, 6, 3], [51, 18, 1.4]])]]) },
] });

/**
 * Holds the clip on one frame, so only the rows whose `on` is that number are seen: a row moved to
 * another frame needs its number changed below, too. Pin and width factor are the same for all
 * four mouths; place, height and lean are given for each.
 */
const eating = (frame: number, box: Box, x: number, y: number, height: number, skew: Pair) =>
  drawing(box, () => [{ part: pelko_mouth, frame, x, y, pin: [30.4, 14.8], scale: [1.1794, height], skew }]);
/**
 * The tongue is out at its longest and needs the widest box: its last joint at x -46 comes to
 * about 149.1 + (-46 - 30.4) * 1.1794 = 59, before the lean is counted.
 */
export const EatMouth1 = eating(59, [2.2, 30.1, 202.2, 114.4], 149.1, 102.5, 1.1469, [-7.2211, -8.9979]);
/**
 * The tongue now ends at x -8 instead of -46, so the box is narrower and the mouth's place in it
 * lies further left.
 */
export const EatMouth2 = eating(60, [1, 10.6, 151.7, 101.3], 99.4, 69.45, 1.1469, [-3.7247, -5.5015]);
/**
 * No tongue hangs out any more, and three grapes are left of the four.
 */
export const eatMouth3 = eating(61, [0.3, 1.5, 71.5, 33.8], 33.4, 13.05, 1.147, [0.4718, -1.3056]);
/**
 * The lips are closed and the grapes gone; this frame has a single row.
 */
export const eatMouth4 = eating(62, [-0.5, -1.2, 50, 33.9], 30.5, 22.55, 1.147, [5.2134, 3.4359]);
