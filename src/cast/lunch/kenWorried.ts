/** Ken worries: to the right, his bowl lowered; then he looks up. The lids close behind his glasses. */
import { type Clip, type Cue, clip, drawing, type Pair, type Row } from '../../stage/index.ts';
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../children/face.ts';
import * as ken from '../children/ken.ts';
import { closed } from '../eyes.ts';
import { limb, rectangle } from '../kit.ts';
import { Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm } from './ken.ts';
import { Shad } from './shadows.ts';

/** They sit on a face that looks to the right. */
export const Glasses_Kid_Concerned_Glasses = drawing([0, 0, 185, 78.1], () => {
  // The far lens is on the right and narrower. The side wire ends at 47, just inside the near
  // lens, whose edge is at 82.4 - 36.7 = 45.7; the bridge spans the gap between the two lenses.
  const near = ken.lens(82.4, 37.1, 73.4, 74, -1), far = ken.lens(155.1, 41, 59.7, 74, 1);
  return [[ken.wire, limb([[5, 37, 4.6], [47, 30, 4.6]]) + limb([[117, 41, 4], [122, 38, 4], [127, 41, 4]])], near.rim, near.glare, far.rim, far.glare];
});

/**
 * The 180 degrees between the angles flip the face to the left, and the remaining 3 degrees tilt
 * it. The tinted face, hair, look and chin patch all take this placing, so the patch falls exactly
 * on the face below.
 */
const face = { x: 119.15, y: 98.5, scale: 0.6996, skew: [-2.9857, 177.0143], pin: [157.1, 132.8] } as const;
/** Once more over the hair at his nape. */
const chin = { ...childFace };
/** His head, to the left. */
const head = (look: Clip, [pupil, farPupil]: readonly [Cue, Cue], ...onHair: readonly Cue[]): Row[] => [
  { part: childFace, ...face, tint: ken.tint },
  { part: ken.hair.turned, ...face }, ...onHair,
  { part: childEar, x: 186.65, y: 107.4, scale: [0.6996, 0.7032], skew: [-8.8201, -2.9857], pin: [17.9, 25.4], tint: ken.tint },
  inEar(186.5, 111.7),
  { part: roundEye, x: 103.1, y: 94.25, scale: 0.956, turn: -7.1867, pin: [35.3, 36.7] }, pupil,
  { part: farEye, x: 28.65, y: 98.65, scale: [0.847, 0.8723], skew: [-4.0102, 175.9907], pin: [36, 37.1] }, farPupil,
  { part: look, ...face },
  cheek(125.95, 134.2),
];
/**
 * Takes the near eye's point first, then the far one's. `as const` keeps the result a pair; as a
 * plain array it would not fit the two pupils that `head` asks for.
 */
const pupils = ([x, y]: Pair, [farX, farY]: Pair) => [
  gaze({ x, y, scale: [0.997, 1.2368], skew: [-6.207, -4.6833] }),
  gaze({ x: farX, y: farY, scale: [0.8894, 1.2367], skew: [2.635, -178.8901] }),
] as const;
/**
 * Without a pin the glasses flip about their own left edge, so x = 185, their full width, brings
 * them back into view. A point then lands at 185 minus its x: the far lens at 185 - 155.1 = 29.9,
 * over the far eye at 28.65.
 */
const glasses = { part: Glasses_Kid_Concerned_Glasses, x: 185, y: 58.2, skew: [0, 180] } as const;
/**
 * Both calm and worried heads use these pupils, so only the mouth and brows of the look differ
 * between them.
 */
const ahead = pupils([69.75, 80.05], [41.75, 81]);
export const Glasses_Kid_Head = drawing([0, 0, 233.6, 194.7], () => [...head(ken.look('turned', 'calm', 'crooked'), ahead), glasses]);
export const Glasses_Kid_Head_Concerned = drawing([0, 0, 233.6, 194.7], () => [...head(ken.look('turned', 'worried'), ahead), glasses]);
/**
 * The pupils sit higher than when he looks ahead, 74.7 against 80.05 for the near one. The patch
 * goes in just after the hair, so it hides the hair within its rectangle and still lies under the
 * ear and eyes. There are no glasses in this drawing.
 */
export const Glasses_Kid_Head_Concerned_Look_Up = drawing([5.6, 0, 228, 194.7], () => head(ken.look('turned', 'worried'), pupils([69.1, 74.7], [37.1, 74.2]),
  { part: chin, ...face, tint: ken.tint, inside: rectangle([150, 128, 80, 70]) })); // or his hair would show under Omar's chin

/** To the right, the bowl lowered. */
const worried = (x: number, y: number): Row[] => [
  { part: Shad, x: 119.5 + x, y: 364.6 + y, scale: [0.8672, 1], pin: [78.3, 14.3] },
  { part: ken.shortFarLeg, x: 133.85 + x, y: 316.55 + y, scale: [0.9804, 1.0638], pin: [33.5, 52.3] },
  { part: ken.shortNearLeg, x: 112.05 + x, y: 321.6 + y, scale: 1.0638, pin: [33.1, 52.1] },
  { part: Glasses_Kid_Back_Arm, x: 146.85 + x, y: 241.35 + y, scale: [0.8665, 1.024], skew: [-12.4283, 180], pin: [29.2, 43.2] },
  { part: ken.body, x: 105.05 + x, y: 246.75 + y, scale: 1.2596, pin: [26.8, 44.5] },
  { part: Glasses_Kid_Arms_Top, x: 60.25 + x, y: 190.9 + y, scale: [0.9797, 1], skew: [0, 177.5792], pin: [141.9, 0] },
];
/**
 * The head is the left-facing one mirrored within its width of 233.6: the ear at 186.65 comes to
 * 46.95 and the near eye at 103.1 to 130.5. The numbers are written out, so a change in `head`
 * does not reach this drawing. The inside of the ear gets a small drawing of its own in order to
 * be flipped.
 */
export const Glasses_Kid_Concerned_Stand = drawing([0, 0, 227.9, 379], () => {
  const face = { x: 114.45, y: 98.5, scale: 0.6996, turn: 2.9857, pin: [157.1, 132.8] } as const;
  return [
    ...worried(0, 0),
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    { part: childEar, x: 46.95, y: 107.4, scale: [0.6996, 0.7032], skew: [8.8201, -177.0143], pin: [17.9, 25.4], tint: ken.tint },
    { part: drawing([0, 0, 6, 14], () => [inEar(3, 7)]), x: 47.1, y: 111.7, skew: [0, 180], pin: [3, 7] },
    { part: roundEye, x: 130.5, y: 94.25, scale: 0.956, skew: [7.1867, -172.8133], pin: [35.3, 36.7] },
    gaze({ x: 163.85, y: 80.05, scale: [0.997, 1.2368], skew: [6.207, -175.3167] }),
    { part: farEye, x: 204.95, y: 98.65, scale: [0.847, 0.8723], turn: 4.0102, pin: [36, 37.1] },
    gaze({ x: 191.85, y: 81, scale: [0.8894, 1.2367], skew: [-2.635, -1.1099] }),
    { part: ken.look('turned', 'worried'), ...face },
    { ...cheek(107.65, 134.2), turn: 0, skew: [18.248, -161.752] },
  ];
});
/**
 * The offsets 20.7 and 23.8 make room for the tilted head. The clips that show this drawing take
 * them off again, since 110 - 130.7 = -20.7 and 177.6 - 201.4 = -23.8, so his body stands where it
 * does in Glasses_Kid_Concerned_Stand.
 */
export const Glasses_Kid_Look_Up = drawing([3.4, 9.2, 248.6, 393.6], () =>
  [...worried(20.7, 23.8), { part: Glasses_Kid_Head_Concerned_Look_Up, x: 133.45, y: 117.2, skew: [-11.2167, 168.7833], pin: [116.9, 97.4] }]);
/**
 * Scales and angles are copied from the eyes of the standing figure. The blink moves the lids by
 * 163.1 - 61.6 = 101.5, which puts the near one at 130.5, right on its eye.
 */
export const Glasses_Kid_Concerned_Eyelids = drawing([0, 0, 123.2, 62.6], () => [
  ...closed(roundEye, '#D4BC82', { x: 29, y: 29.15, scale: 0.956, skew: [7.1867, -172.8133], pin: [35.3, 36.7] }),
  ...closed(farEye, '#D4BC82', { x: 103.45, y: 33.55, scale: [0.847, 0.8723], turn: 4.0102, pin: [36, 37.1] }),
]);
/**
 * Neither the figure nor the lids include glasses; they come last so that they stay in front.
 */
export const Glasses_Kid_Concerned_Blink = clip({ frames: 70, space: [0, 0, 233.6, 379], rows: [
  { part: Glasses_Kid_Concerned_Stand, x: 113.9, y: 189.5, pin: [113.9, 189.5] },
  { part: Glasses_Kid_Concerned_Eyelids, on: '18-20', x: 163.1, y: 96.3, pin: [61.6, 31.2] },
  { part: Glasses_Kid_Concerned_Glasses, x: 141.1, y: 97.3, pin: [92.5, 39.1] },
] });

/**
 * One placing serves both clips below, so he does not jump when one takes the other's place.
 */
const lookingUp = { part: Glasses_Kid_Look_Up, x: 110, y: 177.6, pin: [130.7, 201.4] } as const;
/**
 * Lids and glasses are turned by -11.2167, the same angle as the raised head. They are pinned at
 * their middles, so the turn does not carry them away from the eyes.
 */
export const Glasses_Kid_Concerned_Blink_Up = clip({ frames: 101, space: [-17.3, -14.6, 252.2, 393.6], rows: [
  lookingUp,
  { part: Glasses_Kid_Concerned_Eyelids, on: '84-86', x: 158, y: 83.35, turn: -11.2167, pin: [61.6, 31.3] },
  { part: Glasses_Kid_Concerned_Glasses, x: 136.6, y: 88.55, turn: -11.2167, pin: [92.5, 39.1] },
] });
/** The page lays his eyes and glasses over him. */
export const Glasses_Kid_Concerned_Blink_Up_Broken = clip({ frames: 70, space: [-17.3, -14.6, 248.6, 393.6], rows: [lookingUp] });
