/** Greta's hair when she starts back: five locks stand on end and flop to and fro. */
import * as greta from '../../cast/children/greta.ts';
import { fit, type Joint, limb, oval } from '../../cast/kit.ts';
import { type Clip, clip, type Cue, drawing, type Pair } from '../../stage/index.ts';

/** Each lock from its root to its flicked tip; they swing one after the other. */
const locks: readonly (readonly Joint[])[] = [
  [[70, 140, 84], [40, 78, 52], [44, 32, 26], [74, 4, 3]],
  [[92, 126, 90], [92, 54, 58], [124, 12, 28], [162, 4, 3]],
  [[120, 130, 90], [158, 68, 60], [204, 42, 30], [240, 54, 3]],
  [[130, 150, 88], [200, 112, 60], [246, 108, 28], [272, 134, 3]],
  [[126, 164, 76], [190, 162, 52], [224, 176, 24], [240, 202, 3]],
];
/**
 * Draws one state of the hair: a round base with all five locks joined to it in a single outline,
 * fitted to that state's size. It reads flop, so it may only be called once flop has been filled
 * in below.
 */
const flying = ([w, h]: Pair, state: number): Clip => drawing([0, 0, w, h], () => [[greta.fair, fit(
  oval(10, 70, 180, 134) + locks.map((lock, i) => {
    // The nine states make one full wave, so the last leads back into the first. Each lock lags
    // 0.9 behind the one before: in state 0 the first has a swing of 0, the second about -4.7.
    const swing = 6 * Math.sin((state / flop.length) * 2 * Math.PI - i * 0.9);
    // The joint's number multiplies the swing, so the root stays still and the tip goes farthest:
    // a swing of 5 moves the tip 15 down and 9 sideways.
    return limb(lock.map(([x, y, width], joint) => [x + swing * joint * 0.6, y + swing * joint, width]));
  }).join(''), 0, 0, w, h)]]);
/**
 * Each pin is about half the size, so x and y give the middle of the hair in that state.
 */
const flop: readonly (readonly [size: Pair, x: number, y: number, pin: Pair])[] = [
  [[274.1, 204.3], 205.55, 87.8, [137.1, 102.2]], [[275.6, 203.6], 205.8, 88.2, [137.8, 101.8]], [[262.3, 204.3], 199.95, 92.05, [131.1, 102.1]],
  [[271.3, 197.6], 201.05, 90.8, [135.7, 98.8]], [[271.3, 199], 196.15, 92.15, [135.6, 99.5]], [[270.3, 208], 193.8, 91.8, [135.2, 104]],
  [[272.5, 213.9], 190.6, 91.1, [136.2, 106.9]], [[267, 207.9], 201.2, 85.8, [133.5, 103.9]], [[270.8, 208.6], 204.15, 85.25, [135.3, 104.2]],
];
export const flyingHair = flop.map(([size], state) => flying(size, state));
/**
 * One row for each state, shown on the frame of the same number. The 9 must match the length of
 * flop.
 */
export const hair_flopping_together_mc = clip({ frames: 9, space: [54.4, -18.9, 289.2, 217], rows: flop.map(([, x, y, pin], state): Cue =>
  ({ part: flyingHair[state]!, on: state, x, y, pin })) });
