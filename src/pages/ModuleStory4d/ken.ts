/** Ken minds his planets. One of them is still in his hand: he lifts it, swings it, and shows Pelko what a fine ball it is. */
import { arm, red, toTheLeft } from '../../cast/children/atModel.ts';
import { childEar, farEye, inEar, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { closed } from '../../cast/eyes.ts';
import { type Joint, limb, oval, shape } from '../../cast/kit.ts';
import { clip, drawing, type Row } from '../../stage/index.ts';

/** An arm whose hand moves by itself. The sleeve begins at its hem. */
export const bareArm = (line: readonly Joint[], sleeve: readonly Joint[]): Row[] => [[ken.skin, limb(line)], [red, limb(sleeve, true)]];
/** From the shirt down. */
export const standing = (x: number, y: number): Row[] => [
  { part: ken.farLeg, x: x + 28, y: y + 125.4, pin: [33.3, 52.5], scale: 0.9111, skew: [0, 180] },
  { part: ken.nearLeg, x: x + 47.05, y: y + 129.85, pin: [33.3, 52.6], scale: 0.9111, skew: [0, 180] },
  { part: ken.body, x: x + 54.55, y: y + 64.7, pin: [26.8, 46.4], scale: 1.0981 },
];

/**
 * Drawn without glasses or ear, since the lids of boyBlink have to come between the eyes and the
 * lenses. Skews that differ by about 180 degrees mirror a part, which is how the face and the far
 * eye are turned over. The far eye is also narrower, 0.7396 against 0.8348, because he looks
 * aside.
 */
export const BoyHead = drawing([-3.7, 0, 196.3, 163], () => toTheLeft({
  face: { x: 95.7, y: 83.7, pin: [156.2, 132.7], scale: 0.6109, skew: [0, 180] }, look: ken.look('turned', 'calm'),
  near: { x: 81.85, y: 79.2, pin: [35.4, 36.6], scale: 0.8348, turn: -4.2002 },
  far: { x: 16.8, y: 79.25, pin: [35.1, 36.6], scale: [0.7396, 0.8348], skew: [-1.0233, 178.9775] },
  pupils: [
    { x: 50.65, y: 76.75, scale: [0.8707, 1.0801], skew: [-3.2218, -1.6972] },
    { x: 26.05, y: 76.55, scale: [0.7767, 1.0801], skew: [5.6201, -175.9046] },
  ],
}));
/**
 * Holds only the strip round the eyes, so its numbers are those of BoyHead moved up by 55.05: the
 * near eye at 79.2 there is at 24.15 here. The skin ovals hide the open eyes first, then the
 * closed ones go on top, a little larger at 0.88 so that nothing shows round them.
 */
export const boyBlink = drawing([0, 0, 105.6, 52.5], () => [
  [ken.skin, oval(50.5, 0, 43.5, 52.5, 0.8) + oval(0, 0, 24, 52.5)], // over the shade of his pupils
  ...closed(roundEye, ken.skin, { x: 81.85, y: 24.15, pin: [35.4, 36.6], scale: 0.88, turn: -4.2002 }),
  ...closed(farEye, ken.skin, { x: 16.8, y: 24.2, pin: [35.1, 36.6], scale: [0.78, 0.88], skew: [-1.0233, 178.9775] }),
]);
/**
 * The ear belongs to this layer because the wire has to run over the head and still end under the
 * ear. The rims come last and cover the ends of the small bridge between them.
 */
export const boyGlasses = drawing([0, 0, 173.2, 65], () => {
  // The far lens is narrower, 53.6 against 65.7, to match the far eye. Both centres follow the
  // eyes of BoyHead, so moving an eye means moving its lens.
  const near = ken.lens(91, 32.3, 65.7, 65.8, 1), far = ken.lens(26.1, 32.6, 53.6, 65.9, 1);
  return [
    [ken.wire, limb([[122, 31, 5], [160, 40, 5]]) + limb([[51, 34, 4], [56, 31, 4.6], [61, 34, 4]])],
    { part: childEar, x: 163.2, y: 47, pin: [17.7, 25.4], scale: [0.6109, 0.6141], skew: [-5.8331, 0], tint: ken.tint },
    inEar(164, 51),
    near.rim, near.glare, far.rim, far.glare,
  ];
});
/**
 * Head, lids, glasses, from back to front; the lids show for three frames, 50 to 52. The pins line
 * the layers up: the head starts at 4.75 - 96.3 = -91.55 and the lids at -38.75 - 52.8 = -91.55 as
 * well, so a lid lands exactly on its eye.
 */
export const Boyheadblinking_Kid1 = clip({ frames: 137, space: [-101, -81.4, 202.1, 162.9], rows: [
  { part: BoyHead, x: 4.75, y: 0.05, pin: [96.3, 81.5] },
  { part: boyBlink, on: '50-52', x: -38.75, y: -0.2, pin: [52.8, 26.2] },
  { part: boyGlasses, x: -14.45, y: -1.4, pin: [86.6, 32.5] },
] });

/**
 * Only the hanging arm is part of the body; the one with the ball moves and is a row of its own in
 * Kid1.
 */
export const boyBody1 = drawing([0, 0, 113.9, 177.7], () => [...standing(0, 0), ...arm([[78, 27, 13.4], [89, 72, 12.6], [97, 106, 12]], 'relaxed', -1)]);
/**
 * Kid1 pins it at 41, 11.5, close to the first joint, so it turns at the shoulder. The wrist then
 * lies at 109.2 - 41 - 41 = 27.2 across, where the hand is pinned at 28.4. Nothing links the two,
 * so a change to the last joint has to be carried over to the hand's places.
 */
export const armholdball_Kid1 = drawing([-46.9, -18.7, 93.9, 37.5], () =>
  bareArm([[40, 10, 12.6], [0, 9, 12.4], [-41, -12.5, 11]], [[17, 10.6, 18], [41, 10.5, 16]]));
/**
 * The order makes the grip: palm, then the white ball over it, then the fingers over the ball,
 * then their creases.
 */
export const handholdball_Kid1 = drawing([-24.5, -23.1, 49.1, 46.2], () => [
  [ken.skin, shape([[23, 18], [14, 22], [2, 19], [-10, 21], [-16, 14], [-8, -4], [4, -18], [12, -22], [18, -16], [17, -4], [23, 8]])],
  ['#FFFFFF', oval(-19, -15.5, 31.9, 31.9)],
  [ken.skin, limb([[18, 10, 9], [8, 6, 7.4], [1, 1, 6.6]]) + limb([[-8, 18, 8], [-11, 12, 7]])],
  ['#CCB588', limb([[10, 10.6, 0.8], [16, 13, 1.8], [21, 12.4, 0.8]])],
]);
/** His arm turns at the shoulder, his hand the other way at the wrist. */
export const Kid1 = clip({ frames: 89, space: [-16.8, -35.3, 239.7, 324.9], rows: [
  { part: armholdball_Kid1, x: 109.2, y: 137.3, pin: [41, 11.5], moves: {
    '17-27': { y: 137.35, pin: [41, 11.6], turn: 6.2441, ease: 'out' },
    '27-37': { x: 109.85, y: 136.4, turn: -14.9983, ease: 0.99 },
    57: { y: 136.3, pin: [41, 11.5] },
    '57-81': { x: 109.2, y: 137.3, turn: 0, ease: 'out' },
  } },
  { part: handholdball_Kid1, x: 28.4, y: 113.65, pin: [17.5, 16], moves: {
    '17-27': { x: 31.7, y: 104.95, pin: [17.7, 16], turn: -8.754, ease: 'out' },
    '27-37': { x: 25.75, y: 134.4, pin: [17.6, 16], turn: 15.0002, ease: 0.99 },
    57: { x: 25.55, y: 134.45, pin: [17.4, 16.1] },
    '57-81': { x: 28.4, y: 113.65, pin: [17.5, 16], turn: 0, ease: 'out' },
  } },
  { part: boyBody1, x: 128.5, y: 200.8, pin: [57, 88.9] },
  { part: Boyheadblinking_Kid1, x: 121.8, y: 127.65, pin: [0, 81.5] },
] });
