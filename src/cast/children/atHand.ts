/**
 * Greta at Miss Rosa's hand. Her head is tilted back; it may be a little larger:
 *
 *     ...atHand(-4, -4, { part: upturned('merry', 'laughing'), x: 28, y: 75, pin: [34, 84], scale: 1.05 })
 */
import { type Clip, type Cue, drawing, type Place } from '../../stage/index.ts';
import { arm, fingers } from '../hands.ts';
import { limb, shape } from '../kit.ts';
import { bowl } from '../things/bowl.ts';
import { cheek, childEar, childFace, gaze, onFace, roundEye } from './face.ts';
import * as greta from './greta.ts';
import type { Mood } from './looks.ts';
import type { Mouth } from './mouths.ts';

const standing = drawing([-8, 172, 102, 186], () => [
  { part: greta.farLeg, x: 25.3, y: 297.25, scale: 1.0164, skew: [0, 180], pin: [32.6, 52.6] },
  { part: greta.nearLeg, x: 50.55, y: 304.3, scale: 1.0164, skew: [0, 180], pin: [25.7, 52] },
  { part: greta.body, x: 50.6, y: 228.65, scale: 1.155, skew: [0, 180], pin: [37.4, 48.4] },
]);

/** The arm that leads down to the bowl, behind her dress. */
export const farArm = drawing([-13.7, 184.3, 68.9, 67.1], () => [[greta.skin, limb([[47, 192, 15], [22, 226, 13], [-8, 245, 12]])]]);
/** Her bowl is empty. */
export const ownBowl = drawing([-62.4, 215.7, 110.7, 51.9], () => {
  const { back, front } = bowl([-61.2, 215.7, 109.5, 51.9]);
  return [...back, ...front, [greta.skin, fingers(-56, 245, 8)]];
});
/** It reaches up past her cheek, over her hair. */
export const raisedArm = drawing([59.9, -17.5, 70.6, 224.5], () =>
  [[greta.skin, arm([[78, 194, 17], [110, 184, 16], [136, 145, 15], [136, 86, 15], [122, 36, 14], [101, 9, 13]], 'grip', 1).skin]]);

/** Her hair falls back to both sides: the arm lies on it, not on her face. */
const locks = onFace(() => [greta.fair, limb([[288, 48, 12], [303, 102, 30], [308, 178, 56], [302, 232, 34], [310, 270, 3]])
  + shape([[86, 18], [15, 32], [-20, 101], [-14, 184], [-9, 254, 2], [28, 238], [63, 242], [78, 216], [65, 166], [53, 112], [64, 50]])]);

/** Her head, tilted back. Her eyes are on Miss Rosa, unless the mood shuts them; the one at the right can lie elsewhere. */
export const upturned = (mood: Mood, mouth: Mouth, right: Partial<Place> = { x: 73.3, y: 67.05, scale: 1.046 }): Clip => drawing([-102.2, -37.4, 283.3, 240], () => {
  const face = { x: 33.9, y: 84.25, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [154.8, 130.8] } as const;
  return [
    { part: childFace, ...face, tint: greta.rosy },
    cheek(92.2, 107.95, [12, 9.2], -4.793),
    cheek(-14.75, 135.95),
    ...(mood === 'merry' ? [] : [
      { part: roundEye, x: -10.45, y: 94.75, scale: 0.9991, skew: [-10.785, 169.1979], pin: [38.4, 38] } as const,
      gaze({ x: 16.95, y: 59.8, scale: [1.0424, 1.293], skew: [-17.2687, 161.2149] }),
      { part: roundEye, ...right, turn: -19.2081, pin: [36, 36.5] } as const,
      gaze({ x: 54.25, y: 50.35, scale: [1.0422, 1.2931], skew: [-16.4318, -14.9127] }),
    ]),
    { part: greta.fringe.up, ...face },
    { part: childEar, x: -78.25, y: 129.2, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [18.2, 26.7] },
    { part: locks, ...face },
    { part: greta.look('up', mood, mouth), ...face, x: 31, y: 92 }, // lower than on a head that lies right back
    { part: childEar, x: 151.7, y: 67.95, scale: 0.7313, turn: -14.9989, pin: [16.5, 25] },
  ];
});

/** All of her, moved by so much. */
export const atHand = (x: number, y: number, head: Cue): Cue[] =>
  [{ part: farArm, x, y }, { part: standing, x, y }, head, { part: ownBowl, x, y }, { part: raisedArm, x, y }];
