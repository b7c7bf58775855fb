/** His legs: a soft column that runs into one big flat foot. */
import { type Box, type Clip, drawing } from '../../stage/index.ts';
import { fit, type Joint, limb, type Point, put, shape } from '../kit.ts';
import { green } from './colours.ts';

/**
 * A leg in any pose: hip, knee and ankle, and how far the toes reach from there, to the right or (below 0) to the left.
 * The sole is level; in the air the foot turns.
 */
export function leg(line: readonly Joint[], toes: number, turn = 0): string {
  const [x, y, w] = line[line.length - 1]!, reach = Math.abs(toes), sole = w * 0.8;
  const instep: Point[] = [[-w * 0.52, -w * 0.2], [0, -w * 0.4], [w * 0.5, -w * 0.14], [reach * 0.76, w * 0.12]];
  const foot = shape([...instep, [reach, w * 0.48], [reach * 0.95, sole, 8], [-w * 0.5, sole, 10], [-w * 0.62, w * 0.3]]);
  return limb(line) + put(foot, x, y, turn, Math.sign(toes), 1);
}

const standing: readonly Point[] = [[30, -20], [56, -27], [80, -16], [85, 18], [99, 62], [92, 88, 12], [-14, 88, 14], [-14, 62], [14, 47], [27, 20]];
/** One he stands on, its toes to the left, in whatever box a pose has for it. */
export const standingLeg = (box: Box, outline = standing, space = box): Clip => drawing(space, () => [[green, fit(shape(outline), ...box)]]);
export const leftLeg = standingLeg([-16.5, -26.9, 116, 115.1]);
/** Its foot is twice as long as the leg is wide. */
export const stridingLeg = standingLeg([-52.4, -17.5, 137.6, 124.9], [
  [29, -10], [54, -17.5], [78, -9], [80, 26], [80, 54], [86, 86], [76, 107, 20], [-36, 107, 16], [-53, 90], [-36, 71], [0, 60], [23, 38], [26, 12],
]);
export const rightLeg = drawing([1, -32.7, 120.1, 110.1], () => [
  [green, 'M74 -7.7L54 20', 50],
  [green, shape([[45, -10, 0], [85, 20, 0], [82, 30], [89, 40], [106, 46], [119, 60], [120.9, 77.4, 14], [0, 77.4, 14], [4, 56], [16, 32], [31, 9]])],
]);

const airborne = (box: Box, line: readonly Joint[], toes: number, turn: number): Clip => drawing(box, () => [[green, fit(leg(line, toes, turn), ...box)]]);
/** In the air: one hangs, one dangles ahead of it, one is bent at the knee. */
export const hangingLeg = airborne([-10, -32.2, 99.4, 131.4], [[54, -8, 52], [50, 24, 48], [60, 58, 42]], -66, -24);
export const danglingLeg = airborne([-18, -58.1, 140, 171.5], [[66, -32, 56], [36, 4, 50], [28, 50, 42]], -62, -20);
export const bentLeg = airborne([24.3, -54.1, 122, 136.9], [[50, -20, 52], [100, -8, 50], [108, 36, 44]], -62, -34);
