/**
 * Greta at Miss Rosa's hand, her head tilted back. Each page says where her parts lie; her arms and her bowl lie together, moved by
 * `x` and `y`. Without eyes they are shut.
 */
import { type Cue, drawing, type Pair, type Place, type Row } from '../../stage/index.ts';
import { arm, fingers } from '../hands.ts';
import { limb, shape } from '../kit.ts';
import { bowl } from '../things/bowl.ts';
import { cheek, childEar, childFace, gaze, onFace, roundEye } from './face.ts';
import * as greta from './greta.ts';
import type { Mood } from './looks.ts';
import type { Mouth } from './mouths.ts';

/** The arm that leads down to the bowl, behind her dress. */
export const farArm = drawing([-13.7, 184.3, 68.9, 67.1], () => [[greta.skin, limb([[49, 192, 14], [30, 228, 12], [-8, 245, 12]])]]);
/** Her bowl is empty. */
export const ownBowl = drawing([-62.4, 215.7, 110.7, 51.9], () => {
  const { back, front } = bowl([-61.2, 215.7, 109.5, 51.9]);
  return [...back, ...front, [greta.skin, fingers(-56, 245, 8)]];
});
/** It reaches up past her cheek, over her hair. */
export const raisedArm = drawing([59.9, -17.5, 70.6, 224.5], () =>
  [[greta.skin, arm([[81, 196, 17], [102, 187, 16], [125, 164, 15], [136, 134, 15], [136, 86, 15], [122, 36, 14], [101, 9, 13]], 'grip', 1, true).skin]]);

/** Her hair falls back to both sides: the arm lies on it, not on her face. */
const locks = onFace(() => [greta.fair, limb([[288, 48, 12], [303, 102, 30], [308, 178, 56], [302, 232, 34], [310, 270, 3]])
  + shape([[86, 18], [15, 32], [-25, 108], [-17, 184], [-9, 254, 2], [28, 238], [63, 242], [78, 216], [65, 166], [53, 112], [64, 50]])]);

type Laid = Partial<Place>;
interface Places {
  x?: number; y?: number;
  legs: readonly [far: Laid, near: Laid]; dress: Laid;
  face: Laid & { x: number; y: number }; ears: readonly [right: Laid, left: Laid];
  eyes?: readonly [left: Laid, right: Laid]; pupils?: readonly [left: Laid, right: Laid];
  cheeks: readonly [right: Pair, left: Pair];
}
export function atHand(mood: Mood, mouth: Mouth, { x = 0, y = 0, legs, dress, face, ears, eyes, pupils, cheeks }: Places): Row[] {
  const mirrored = { skew: [0, 180] } as const;
  const eye = (i: 0 | 1): Cue[] => (eyes && pupils ? [{ part: roundEye, ...eyes[i] }, gaze(pupils[i])] : []);
  return [
    { part: farArm, x, y },
    { part: greta.farLeg, ...legs[0], ...mirrored }, { part: greta.nearLeg, ...legs[1], ...mirrored }, { part: greta.body, ...dress, ...mirrored },
    { part: childFace, ...face, tint: greta.rosy },
    ...eye(0),
    { part: greta.fringe.up, ...face },
    { part: childEar, ...ears[0] }, { part: childEar, ...ears[1] },
    ...eye(1),
    cheek(...cheeks[0], [12, 9.2], -4.793), cheek(...cheeks[1]),
    { part: locks, ...face },
    { part: greta.look('up', mood, mouth), ...face, x: face.x - 3, y: face.y + 8 }, // lower than on a head that lies right back
    { part: ownBowl, x, y }, { part: raisedArm, x, y },
  ];
}
