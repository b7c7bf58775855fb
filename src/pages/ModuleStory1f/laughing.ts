/** Now they laugh: the heads that the others wear when it is Pelko's turn. */
import { blush, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as omar from '../../cast/children/omar.ts';
import { drawing, type Place } from '../../stage/index.ts';
import { Girl01_Hat } from './girls.ts';

/**
 * The place is spread last, so a caller can override size, pin or alpha, though the calls here
 * give only x, y and turn. The alpha of about 0.59 lets the skin show through. It is not
 * greta.rosy, which is a tint for the whole face.
 */
const rosy = (place: Partial<Place>) => ({ part: blush, scale: 0.7283, pin: [12, 9.2], alpha: 0.5898, ...place } as const);

/**
 * The hat goes first and so lies behind locks and face. The fringe falls between the two eyes in
 * the order: it can cover the one at 78.55 but not the one at 131.85, which is painted later. Both
 * gazes have the same scale and skew, so she looks one way with both eyes.
 */
export const girlheadHappy = drawing([1.7, 5.2, 210.4, 165.7], () => {
  // The tilt of 3.5255 is repeated in both ears, and almost exactly in the hat. Change it here
  // alone and they no longer sit straight on her head.
  const face = { x: 105.05, y: 107.55, pin: [155.5, 133.2], scale: 0.4573, skew: [3.5255, -176.4745] } as const;
  return [
    { part: Girl01_Hat, x: 107.15, y: 75.9, pin: [83.6, 54.9], scale: 1.2225, skew: [3.5285, -176.4715] },
    { part: greta.locks.front, ...face },
    { part: childFace, ...face, tint: greta.rosy },
    { part: roundEye, x: 78.55, y: 103.85, pin: [35.1, 35.1], scale: 0.6247, skew: [7.7232, -172.2768] },
    gaze({ x: 102.35, y: 98.4, scale: [0.6919, 0.8583], skew: [6.8183, -174.7119] }),
    { part: greta.fringe.front, ...face },
    { part: childEar, x: 179.8, y: 121.05, pin: [18.1, 23.9], scale: 0.4573, turn: 3.5255 },
    { part: childEar, x: 30.95, y: 110.65, pin: [17.8, 24.8], scale: 0.4573, skew: [3.5255, -176.4745] },
    { part: roundEye, x: 131.85, y: 108.5, pin: [35.8, 37.1], scale: 0.6247, turn: -0.6829 },
    { part: greta.strands, ...face },
    { part: greta.look('front', 'laughing'), ...face },
    gaze({ x: 149, y: 101.15, scale: [0.6919, 0.8583], skew: [6.8183, -174.7119] }),
    rosy({ x: 65.95, y: 131.4, turn: 15.7604 }),
    rosy({ x: 141.25, y: 136.6, turn: 15.7604 }),
  ];
});

/**
 * From the side there is one eye, one gaze, one ear and one rosy cheek. Face and ear both need
 * omar.tint, or the ear would differ from the skin beside it. The cap comes as several rows,
 * spread in after curls and ear so that it lies over them.
 */
export const boy01HeadHappy = drawing([0, 0, 160.6, 159.6], () => {
  // A plain turn, with no 180 between two skews, so this head is tilted but not mirrored.
  const face = { x: 81, y: 90.55, pin: [156.8, 132.2], scale: 0.471, turn: -6.2412 } as const;
  return [
    { part: childFace, ...face, tint: omar.tint },
    { part: omar.curls.side, ...face },
    { part: roundEye, x: 120.65, y: 82.8, pin: [35.5, 35.9], scale: 0.6438, skew: [-2.0428, 177.9572] },
    { part: omar.look('side', 'laughing'), ...face },
    { part: childEar, x: 57.3, y: 100.9, pin: [18.3, 25.9], scale: [0.471, 0.4734], skew: [-5.636, 168.5051], tint: omar.tint },
    inEar(58.55, 105.15),
    ...omar.sideCap({ x: 69.05, y: 35.5, pin: [54.5, 27.5], scale: 1.2596, turn: 0.7108 }),
    gaze({ x: 147.95, y: 74.9, scale: [0.6896, 0.8556], skew: [6.8178, -174.7125] }),
    rosy({ x: 94.3, y: 118.05, turn: 15.7604 }),
  ];
});

/**
 * Hair, look and glasses must name the same view, here turned, to fit one face. The far eye is
 * narrowed to 0.5719 across against 0.6455 in height, and its gaze is narrowed too, because that
 * side is turned away. The glasses come after both eyes, so they lie in front.
 */
export const boy02HeadHappy = drawing([-8.9, -3.6, 159.7, 167.8], () => {
  // Face, hair, look and glasses follow this place; the eyes, the ear and the cap keep their own
  // numbers.
  const face = { x: 71.75, y: 97.25, pin: [159.8, 134], scale: 0.4722, turn: -4.9981 } as const;
  return [
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    { part: childEar, x: 27, y: 109.1, pin: [16.3, 25.8], scale: [0.4722, 0.4748], skew: [0.8269, 175.0019], tint: ken.tint },
    { part: roundEye, x: 80.3, y: 91.8, pin: [36.5, 35.7], scale: 0.6453, skew: [-0.7994, 179.2006] },
    gaze({ x: 100.4, y: 82.2, scale: [0.6646, 0.8244], skew: [-1.785, 176.7079] }),
    { part: farEye, x: 130.75, y: 86.8, pin: [34.1, 34.4], scale: [0.5719, 0.6455], turn: -3.9814 },
    gaze({ x: 125.1, y: 79.85, scale: [0.5928, 0.8245], skew: [-1.6607, -0.1371] }),
    inEar(27.25, 112.65),
    { part: ken.look('turned', 'laughing'), ...face },
    { part: ken.cap, x: 58.4, y: 27.9, pin: [43.9, 21.2], scale: 1.2627, skew: [-4.9964, 175.0036] },
    { part: ken.glasses.turned, ...face },
    rosy({ x: 65.1, y: 121.15, turn: 10.3119 }),
  ];
});
