/** Ken at his planet model, before it breaks and after: turned to Pelko, at the left, or with his face to us. */
import type { Clip, Cue, Place, Row } from '../../stage/index.ts';
import { arms } from '../hands.ts';
import { limb } from '../kit.ts';
import { childEar, childFace, farEye, gaze, roundEye } from './face.ts';
import * as ken from './ken.ts';

export const red = '#D66560', lidded = '#D5BB8A';
export const arm = arms(ken.skin, '#CCB588', red);

interface Looking { face: Partial<Place>; hair?: Clip; ear?: readonly Row[]; look: Clip; near: Partial<Cue>; far: Partial<Cue>; pupils?: readonly Partial<Place>[] }
/** His head, turned to the left, without its glasses. */
export const toTheLeft = ({ face, hair = ken.hair.turned, ear = [], look, near, far, pupils = [] }: Looking): Row[] => [
  { part: childFace, ...face, tint: ken.tint },
  { part: hair, ...face },
  ...ear,
  { part: roundEye, ...near }, ...pupils.slice(0, 1).map(gaze),
  { part: farEye, ...far }, ...pupils.slice(1).map(gaze),
  { part: look, ...face },
];

/** His face to us, his eyes on what is at the left. The ear there; the glasses lie over his lids. */
export function toUs(x: number, y: number, look: Clip): Row[] {
  const face = { x: x + 170.75, y: y + 96.3, pin: [156.2, 132.7], scale: 0.703 } as const;
  return [
    { part: childEar, x: x + 55.3, y: y + 110.85, pin: [17.7, 25.4], scale: 0.7172, skew: [0, 180], tint: ken.tint },
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.front, ...face },
    { part: roundEye, x: x + 211.85, y: y + 87.65, pin: [35.3, 36.5], scale: 0.9606, turn: -4.2003 },
    gaze({ x: x + 173.7, y: y + 73.6, scale: [1.002, 1.2429], skew: [-3.222, -1.6974] }),
    { part: roundEye, x: x + 129.75, y: y + 88.8, pin: [35.3, 36.5], scale: 0.9606, skew: [4.2003, -175.7997] },
    gaze({ x: x + 133.65, y: y + 72.2, scale: [1.002, 1.2429], skew: [3.222, -178.3026] }),
    { part: look, ...face },
    [ken.wire, limb([[x + 62, y + 90, 5], [x + 95, y + 87, 5]]) + limb([[x + 247, y + 87, 5], [x + 276, y + 90, 5]])],
  ];
}
/** The glasses for that face. */
export function glasses(x: number, y: number): Row[] {
  const left = ken.lens(x + 37, y + 38.1, 73.8, 74.5, -1), right = ken.lens(x + 117.8, y + 37.3, 73.8, 74.5, 1);
  return [left.rim, left.glare, right.rim, right.glare, [ken.wire, limb([[x + 72, y + 42, 4.4], [x + 77.5, y + 38, 5], [x + 83, y + 42, 4.4]])]];
}
/** From the shirt down, with the arm that hangs at the right. */
export const standing = (x: number, y: number): Row[] => [
  { part: ken.farLeg, x: x + 140.5, y: y + 317.3, pin: [33.4, 52.7], scale: 1.0681, skew: [0, 180] },
  { part: ken.nearLeg, x: x + 163.05, y: y + 322.45, pin: [33.2, 52.5], scale: 1.0681, skew: [0, 180] },
  { part: ken.body, x: x + 171.8, y: y + 246.05, pin: [27.1, 46.4], scale: 1.2875 },
  ...arm([[x + 199, y + 205, 15.6], [x + 212, y + 256, 14.8], [x + 221, y + 296, 14]], 'relaxed', -1),
];
