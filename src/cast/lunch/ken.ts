/** Ken waits at the lunch table, his bowl in both hands. When he blinks, the lids close behind his glasses. */
import { clip, drawing } from '../../stage/index.ts';
import { cheek, childFace, farEye, roundEye } from '../children/face.ts';
import * as ken from '../children/ken.ts';
import { closed } from '../eyes.ts';
import { fingers } from '../hands.ts';
import { limb, oval } from '../kit.ts';
import { childsBowl } from '../things/bowl.ts';
import { Shad } from './shadows.ts';
import { pupil } from './wanderingEyes.ts';

/**
 * The origin is in the middle of the head, with the box running from -112.1 to 112.4. Neither
 * pupils nor glasses are drawn here; the drawings that use the head add them later.
 */
export const kid2Head1 = drawing([-112.1, -95.1, 224.5, 190.2], () => {
  const face = { x: -0.7, y: 2.65, scale: 0.7129, skew: [0, 180], pin: [156.2, 132.7] } as const;
  return [
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    cheek(10.5, 51.45),
    { part: roundEye, x: -16.9, y: -2.6, scale: 0.9742, turn: -4.2002, pin: [35.3, 36.6] },
    { part: farEye, x: -92.9, y: -2.6, scale: [0.8631, 0.8688], skew: [-1.0235, 178.9769], pin: [35.2, 36.6] },
    { part: ken.look('turned', 'calm'), ...face },
  ];
});
/**
 * Moves the head from its middle origin to a top left one: 108.6 + 3.7 = 112.3 across and 183.2 -
 * 88.1 = 95.1 down.
 */
export const Glasses_Kid_Plain = drawing([0, 0, 224.7, 190.2], () => [{ part: kid2Head1, x: 108.6, y: 183.2, pin: [-3.7, 88.1] }]);
export const kid2Glasses = drawing([-71.8, -37.9, 143.7, 75.9], () => {
  // Each lens is given by its middle and its size. The far one reaches from -41.32 - 30.5 = -71.8,
  // the left edge of the box, and is narrower than the near one, 61 against 75.
  const far = ken.lens(-41.32, 0.17, 61, 75, -1), near = ken.lens(34.37, -0.13, 75, 75, 1);
  return [[ken.wire, limb([[-11, 2, 4], [-6, -1, 4], [-2, 2, 4]])], near.rim, near.glare, far.rim, far.glare];
});
export const Glasses_Boy_Glasses = drawing([0, 0, 143.7, 75.9], () => [{ part: kid2Glasses, x: 71.8, y: 37.9 }]);

/**
 * The bowl is tilted by -23.2 here, but Glasses_Boy turns the whole drawing by 28.2, which leaves
 * it about 5 degrees off level. Change one angle and the other must follow.
 */
export const Glasses_Kid_Arms_Top = drawing([0, 0, 131.8, 127.2], () => [
  // the other hand comes round the far end: its palm behind the bowl, the fingers before it
  [ken.skin, oval(-6, 90, 24, 25)],
  { part: childsBowl, x: 49, y: 79, pin: [42, 5], scale: 1.24, turn: -23.2 },
  [ken.skin, fingers(0, 104, 14)],
  ...ken.arm([[118, 10, 15], [126, 62, 14], [112, 98, 13], [92, 97, 11.4]], 'grip', 1),
]);
export const Glasses_Kid_Back_Arm = drawing([0, 0, 58.5, 86.5], () => ken.arm([[48, 8, 15], [34, 44, 13], [12, 66, 11.4]], 'flat', 1));

/**
 * The first pupil has no pin, so its corner is what is placed: 78.8 + 14.5 = 93.3 puts its middle
 * level with the other one. The glasses are left out on purpose, since the lids must come between
 * them and the eyes.
 */
export const Glasses_Boy = drawing([-19.7, 0, 262.6, 384.7], () => [
  { part: Shad, x: 109.5, y: 370.25, scale: [0.8672, 1], pin: [78.3, 14.3] },
  { part: ken.shortFarLeg, x: 92.3, y: 322.2, scale: 1.0638, skew: [0, 180], pin: [33.4, 52.3] },
  { part: ken.shortNearLeg, x: 113.05, y: 327.25, scale: 1.0638, skew: [0, 180], pin: [33.1, 52.1] },
  { part: Glasses_Kid_Back_Arm, x: 75.85, y: 234.45, turn: 24.4642, pin: [29.2, 43.2] },
  { part: ken.body, x: 121.05, y: 252.4, scale: 1.2596, pin: [26.8, 44.5] },
  { part: Glasses_Kid_Arms_Top, x: 163.75, y: 213.6, turn: 28.2407, pin: [141.9, 0] },
  { part: Glasses_Kid_Plain, x: 130.5, y: 95.1, pin: [112.3, 95.1] },
  { part: pupil, x: 19.15, y: 78.8 },
  { part: pupil, x: 95.55, y: 93.3, pin: [9.8, 14.5] },
]);
/**
 * The lids are a plain colour and take no tint, while his face is tinted. A change to the tint in
 * ken.ts of the children needs a new colour here too.
 */
export const Glasses_Boy_Eyelid = drawing([0.6, 2.2, 121.6, 59.4], () => [
  ...closed(roundEye, '#D2BA81', { x: 95.35, y: 29.7, scale: [0.9954, 1.0206], turn: -4.2002, pin: [35.2, 36.6] }),
  ...closed(farEye, '#D2BA81', { x: 20.65, y: 29.65, scale: [0.9153, 0.9149], skew: [-1.0235, 178.9769], pin: [35.2, 36.6] }),
]);
/**
 * The order keeps the glasses in front of the closing lids. His round is 90 frames, Greta's 100
 * and Omar's 80, so the three do not keep blinking in step.
 */
export const Glasses_Boy_Blink = clip({ frames: 90, space: [-19.7, 0, 262.6, 384.7], rows: [
  { part: Glasses_Boy, x: 121.4, y: 191.2, pin: [121.4, 191.2] },
  { part: Glasses_Boy_Eyelid, on: '75-78', x: 79.85, y: 95.2, pin: [62.1, 31.9] },
  { part: Glasses_Boy_Glasses, x: 77.05, y: 90.65, pin: [71.8, 37.9] },
] });
