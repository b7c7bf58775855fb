/** Ken's head, turned to Pelko: glad for him at first, then his lids sink behind his glasses. */
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import type { Mood } from '../../cast/children/looks.ts';
import type { Mouth } from '../../cast/children/mouths.ts';
import { closed } from '../../cast/eyes.ts';
import { fit, limb, shape } from '../../cast/kit.ts';
import { type Clip, clip, drawing, type Place } from '../../stage/index.ts';

/**
 * The two partial places are spread last into the pupils' rows, so a caller names only the fields
 * that differ, and an empty object keeps the defaults. Everything else in the head stays put
 * between the two expressions, so they can be swapped without a jump.
 */
const head = (near: Partial<Place>, far: Partial<Place>, mood: Mood, mouth: Mouth): Clip => drawing([0, 0, 218.7, 187.2], () => {
  const face = { x: 109.35, y: 94.6, pin: [156.2, 132.7], scale: 0.669, turn: -3.2597 } as const;
  return [
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    [ken.wire, limb([[50, 98, 4.6], [92, 89, 4.6]]) + limb([[157, 86, 4.6], [163, 82.6, 4.6], [169, 84.6, 4.6]])],
    { part: childEar, x: 46.55, y: 110.2, pin: [17.9, 25.7], scale: [0.669, 0.6725], skew: [2.5736, 176.7403], tint: ken.tint },
    { part: roundEye, x: 124.5, y: 88.45, pin: [35.1, 36.2], scale: 0.9143, skew: [0.9429, -179.0571] },
    gaze({ x: 154.45, y: 71.35, scale: [0.9537, 1.1829], skew: [-0.037, 178.4377], ...near }),
    { part: farEye, x: 195.5, y: 84.9, pin: [35.4, 36.6], scale: [0.8101, 0.9142], turn: -2.2345 },
    gaze({ x: 181.55, y: 69.9, scale: [0.8506, 1.1828], skew: [-8.8786, -7.3547], ...far }),
    inEar(46.5, 111),
    { part: ken.look('turned', mood, mouth), ...face },
    cheek(111.6, 134.8),
  ];
});
export const boyHeadSmile = head({}, {}, 'calm', 'laughing');
/**
 * The near pupil goes from y 71.35 to 78.65, which is 7.3 lower, and the far one from 69.9 to
 * 73.5. The far pupil also gets a new scale and skew, because each field given replaces the
 * default whole.
 */
export const boyFrownHead = head({ x: 154.9, y: 78.65 }, { x: 177.55, y: 73.5, scale: [0.7606, 1.1828], skew: [-2.8787, -1.3553] }, 'calm', 'crooked');

/**
 * These lids are painted over the open eyes, which stay in the picture underneath. They are
 * therefore drawn about 3 percent larger than the near eye and 6 percent larger than the far one.
 */
export const boyBlink = drawing([0, 0, 116.8, 61.9], () => [
  ...closed(roundEye, '#E0C591', { x: 25.9, y: 31.65, pin: [35.1, 36.2], scale: 0.9436, skew: [0.9432, -179.0567] }),
  ...closed(farEye, '#E0C591', { x: 96.85, y: 28.05, pin: [35.4, 36.6], scale: [0.8603, 0.9708], turn: -2.2348 }),
]);
export const halfLids = drawing([0, 0, 123.3, 38.3], () => [
  ['#EACD94', fit(shape([[0, 32, 1], [6, 14], [34, 0], [62, 10], [70, 27, 1], [36, 33]]), 0, 4.9, 70.2, 35)],
  ['#EACD94', fit(shape([[0, 37, 1], [3, 14], [22, 0], [41, 10], [46, 30, 1], [24, 35]]), 78.7, 0.2, 44.6, 37)],
]);

export const Glasses_Kid_Head = clip({ frames: 81, space: [0, 0, 218.7, 187.2], rows: [
  { part: boyHeadSmile, x: 109.4, y: 93.5, pin: [109.4, 93.5] },
  { part: boyBlink, on: '23-25', x: 157.05, y: 87.7, pin: [58.4, 30.9] },
] });
/**
 * The half lids leave exactly frames 82-84 free for the closed eyes. They sink from y 69.9 to
 * 74.05 during 77-81, make way for the blink, and are back at 69.9 by frame 89. Lengthening the
 * blink means shortening the lids' ranges.
 */
export const Glasses_Kid_Half_Blinks = clip({ frames: 109, space: [0, 0, 218.7, 187.2], rows: [
  { part: boyFrownHead, x: 109.4, y: 93.5, pin: [109.4, 93.5] },
  { part: halfLids, on: ['0-81', '85-108'], x: 153.15, y: 76.2, pin: [61.6, 19.2], moves: {
    '0-10': { x: 150.55, y: 69.9, ease: 'out' }, '77-81': { x: 151.65, y: 74.05, ease: 'in' }, '85-89': { x: 150.55, y: 69.9, ease: 'out' },
  } },
  { part: boyBlink, on: '82-84', x: 157.75, y: 87.9, pin: [58.4, 30.9] },
] });

/**
 * The glasses are a drawing of their own because award.ts lays them over either head. When the
 * heads are swapped on frame 71, the same glasses stay and only move up by 3.
 */
export const boyGlasses = drawing([0, 0, 133.5, 74.5], () => {
  const near = ken.lens(35.2261, 39.0966, 70.4, 70.8, -1), far = ken.lens(104.7987, 35.3227, 57.4, 70.6, 1);
  // The far lens is painted first, so the near rim covers it where the two meet. The near glare
  // lies over its own rim, the far one under its rim.
  return [far.glare, far.rim, near.rim, near.glare];
});
