/** Ken peeps over the girls. His eyes and glasses lie over him, so that they blink as one. */
import { blush, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../../cast/children/face.ts';
import * as ken from '../../../cast/children/ken.ts';
import { closed } from '../../../cast/eyes.ts';
import { at, limb, oval, shape } from '../../../cast/kit.ts';
import { clip, drawing, type Row } from '../../../stage/index.ts';

/**
 * Drawn without eyes, which kid1 lays on top; alone it shows an empty face. The shared face and
 * ear are coloured with ken.tint, the hand-drawn hands with ken.skin, so a change to his colour
 * concerns both.
 */
export const kid1bodySprite = drawing([0, 0, 186.5, 235.7], () => {
  const face = { x: 93.95, y: 81.2, scale: 0.592, pin: [156.2, 132.7] } as const;
  return [
    ['#E2706E', shape([[66, 170], [90, 162], [115, 166], [131, 200], [131, 235, 4], [72, 235, 4], [62, 204]])],
    ['#E8CD8F', oval(78, 146, 27, 25)],
    ['#C25E5C', shape([[74, 164, 3], [90, 170], [106, 164, 3], [108, 172], [90, 178], [72, 172]])],
    // his hands are folded on his chest
    [ken.skin, limb([[109, 198, 14], [112, 212, 13], [124, 213, 12], [134, 200, 10.4]], true) + at(oval(0, 0, 31, 24, 0.1), 136, 189, -38)],
    ['#D59E39', at(limb([[0, 0, 1.2], [9, 6, 2.4], [18, 6, 1.2]]), 137, 188, 14)],
    ['#DE7272', shape([[108, 176], [97, 186], [95, 204, 4], [122, 204, 4], [120, 186]])],
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    ['rgba(51,51,51,0.298)', at(limb([[0, 6, 3], [15, 0, 5.4], [30, 3, 3]]), 110, 38) + at(limb([[0, 3, 2.6], [7, 0, 4.4], [14, 4, 2.6]]), 157, 36)],
    { part: childEar, x: 37.7, y: 91.8, scale: [0.592, 0.5951], skew: [5.8334, 180], pin: [17.6, 25.6], tint: ken.tint },
    inEar(38, 92),
    { part: blush, x: 99.25, y: 116.4, scale: 0.9792, pin: [12, 9.1], alpha: 0.5898 },
    ['rgba(51,51,51,0.694)', at(limb([[0, 0, 2.4], [12, 6, 4], [25, -2, 2.4]]), 126, 116)],
  ];
});

// the wires behind his eyes, the lenses in front
const glasses = (...eyes: readonly Row[]): Row[] => {
  // He has turned his head a little, so the far lens is narrower: 50.6 by 57 against a round 62.2.
  const left = ken.lens(71, 31.9, 62.2, 62.2, -1), right = ken.lens(132.9, 28.5, 50.6, 57, 1);
  return [
    [ken.wire, limb([[2, 42, 4], [40, 29, 4]])], [ken.wire, limb([[101, 28, 4], [105, 26, 4], [109, 27, 4]])],
    ...eyes,
    left.rim, left.glare, right.glare, right.rim,
  ];
};
/**
 * This placement and the next serve the open eyes as well as the shut ones, so the lids close
 * exactly where the eyes were.
 */
const near = { x: 71.25, y: 30.15, scale: [0.7607, 0.8091], skew: [4.1998, -175.7999], pin: [35.3, 36.4] } as const;
const far = { x: 132, y: 27, scale: [0.7168, 0.7769], turn: -3.1875, pin: [35.1, 36.7] } as const;

/**
 * Each eyeball is followed at once by its gaze, which has to lie on top of it.
 */
export const Kid1glasseseyes = drawing([0, 0, 158.2, 63], () => glasses(
  { part: roundEye, ...near },
  gaze({ x: 97.4, y: 13.15, scale: [0.8439, 1.0468], skew: [-0.4694, 178.0062] }),
  { part: farEye, ...far },
  gaze({ x: 125.45, y: 10.75, scale: [0.7527, 1.0467], skew: [-9.5865, -8.0598] }),
));
/**
 * Goes through the same glasses as the open eyes, so wires, rims and glare stay put while he
 * blinks. The box is 0.4 narrower, but kid1 uses the same pin for both, and nothing jumps.
 */
export const kid1glassesBlink = drawing([0, 0, 157.8, 63], () => glasses(...closed(roundEye, '#DDC390', near), ...closed(farEye, '#DDC390', far)));

/**
 * Here the eyes are exchanged, not covered: 0-66, 67-70 and 71-96 fill the 97 frames without gap
 * or overlap. A gap would leave him without eyes and glasses, an overlap would show both pairs.
 */
export const kid1 = clip({ frames: 97, space: [0, 0, 196.3, 235.7], rows: [
  { part: kid1bodySprite, x: 97.9, y: 117.8, pin: [97.9, 117.8] },
  { part: Kid1glasseseyes, on: ['0-66', '71-96'], x: 117, y: 78, pin: [78.9, 31.4] },
  { part: kid1glassesBlink, on: '67-70', x: 117, y: 78, pin: [78.9, 31.4] },
] });
