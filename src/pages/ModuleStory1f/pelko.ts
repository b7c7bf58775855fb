/** Pelko stands by and looks on, both hands at his heart: may he skip too? */
import { at, oval } from '../../cast/kit.ts';
import {
  armBehind, badge, collar, foldedArm, foldedSleeve, handBehind, helmet, lips, longFeeler, looking, openMouth, rightLeg, shortFeeler, shortSuit, standingLeg, turnedFace,
} from '../../cast/pelko/index.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

/**
 * This leg is built for a box of its own; waiting.ts calls standingLeg with a different one.
 * Pelko2 pins it at 49.9, 25.2, so a new box calls for a look at that pin too.
 */
export const Alien_Leg02 = standingLeg([0, -42.4, 107.7, 116.4]);

/**
 * The arm behind him is painted first and the folded arm late, with the suit between them and over
 * the legs. armBehind and handBehind are given no place, so they keep their own coordinates and do
 * not follow when the other rows are moved. The eyes and pupils handed to looking are listed in
 * opposite order: the first pupil, at 102.9, lies in the second eye, at 107.05. The mouth comes
 * after the face, which would otherwise cover it.
 */
export const Pelko2 = drawing([6.1, -46.8, 196, 303.9], () => [
  [shadeOnSand, at(oval(0, 0, 117.3, 23.7), 101, 242)],
  { part: armBehind },
  ...helmet(
    { x: 104.15, y: 56.75, pin: [164.2, 152.4], scale: [0.5241, 0.586], skew: [2.8031, 4.9254] },
    { x: 104.35, y: 57.05, pin: [165.4, 151.2], scale: [0.5032, 0.5625], skew: [2.8065, 4.9421] },
    [102.4595, 38.3637],
  ),
  { part: badge, x: 117.5, y: 154.6, pin: [13.2, 14.3], scale: 0.5128, turn: 21.985 },
  { part: Alien_Leg02, x: 74, y: 223.45, pin: [49.9, 25.2], scale: 0.4478 },
  { part: rightLeg, x: 137.2, y: 221.25, pin: [50, 25.2], scale: [0.4568, 0.5128], skew: [0, 180] },
  { part: shortSuit, x: 88.25, y: 146, pin: [100.6, 55.6], scale: [0.4951, 0.5674], skew: [7.1846, 4.0204] },
  { part: badge, x: 119.85, y: 143.25, scale: [0.5753, 0.6773], skew: [-16.5887, 152.9076] },
  { part: handBehind },
  { part: collar, x: 88.85, y: 125.35, pin: [109.4, 44.2], scale: [0.5282, 0.5131], skew: [6.4185, 8.4391] },
  { part: foldedArm, x: 85.5, y: 136.65, pin: [84.8, 85.8], scale: [0.4987, 0.5289], skew: [-11.4425, -17.3804] },
  { part: foldedSleeve, x: 94.75, y: 125.45, pin: [84.1, 85.5], scale: [0.4987, 0.5289], skew: [-11.4425, -17.3804], tint: ['#ABAF93', 0.3] },
  [lips, oval(60, 84, 2, 2)],
  { part: shortFeeler, x: 84.05, y: 18.9, pin: [24.2, 55.6], scale: [0.5134, 0.4987], skew: [23.4057, 25.3541] },
  { part: longFeeler, x: 143.55, y: 57.75, pin: [11, 49.6], scale: [0.4952, 0.5168], skew: [-3.5227, -2.7676] },
  ...looking({ x: 97.35, y: 80.55, pin: [109.2, 111.5], scale: [0.4636, 0.5131], skew: [4.8706, 6.8873] }, [
    { x: 70.35, y: 53.3, pin: [34.7, 36.6], scale: [0.426, 0.4971], skew: [26.4455, 27.0671] },
    { x: 107.05, y: 62.35, pin: [34.2, 37], scale: [0.5286, 0.5778], skew: [19.0364, 17.0782] },
  ], [
    { x: 102.9, y: 61.1, pin: [13.5, 18.2], scale: [0.5645, 0.5376], skew: [9.2565, 9.3386] },
    { x: 67.65, y: 54.05, pin: [13.8, 21.2], scale: [0.4605, 0.4894], skew: [9.0526, 9.1359] },
  ], turnedFace),
  { part: openMouth, frame: 0, x: 78.65, y: 92.65, pin: [30.5, 14.9], turn: 5.9982 },
]);
