/** Greta claps. */
import { childEar, childFace, gaze, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { closed } from '../../cast/eyes.ts';
import { limb, oval, put } from '../../cast/kit.ts';
import { clip, drawing, flipBook } from '../../stage/index.ts';
import { hands, page } from './clapping.ts';
import { laughing } from './laughing.ts';
import { shade } from './standing.ts';

/**
 * One eye with its pupil. girlBody uses it twice, the second time with skew [0, 180], which flips
 * it left to right so that the two eyes match.
 */
export const girl01_eye_blinkcopy = drawing([1.3, 4.1, 93.2, 89.4], () => [
  { part: roundEye, x: 42.7, y: 45.6, scale: 1.4288, skew: [4.2002, -175.7998], pin: [35.2, 36.5] },
  gaze({ x: 76.9, y: 32.75, scale: [1.4253, 1.7681], skew: [3.2218, -178.3031] }),
]);

/**
 * Has no arms and keeps the eyes open, because outro3 lays the shut lids and the moving arms over
 * it. A change of place or scale here has to be carried over to those rows.
 */
export const girlBody = drawing([0, 0, 272.2, 384.2], () => {
  const face = { x: 137.75, y: 102.1, scale: 0.7689, pin: [156.2, 132.8] } as const;
  const brow = limb([[-19, 3, 3], [0, -7, 7.6], [19, 3, 3]]);
  return [
    shade(140.6, 350.2),
    { part: greta.farLeg, x: 168.65, y: 312.95, scale: 0.9129, pin: [31.5, 52.6] },
    { part: greta.farLeg, x: 112.55, y: 312.65, scale: 0.9129, skew: [0, 180], pin: [31.5, 52.6] },
    { part: greta.body, x: 140.65, y: 235.9, scale: 1.1595, pin: [37.4, 48.1] },
    { part: greta.locks.front, ...face },
    { part: childFace, ...face, tint: greta.rosy },
    { part: greta.fringe.front, ...face },
    { part: childEar, x: 10.9, y: 117.5, scale: 0.7689, skew: [0, 180], pin: [17.6, 25.6] },
    { part: childEar, x: 261.3, y: 116.15, scale: 0.7689, pin: [17.7, 25.4] },
    ['#D0B27F', put(limb([[-6, -2, 2.4], [0, 3, 4.6], [6, -2, 2.4]]), 139.1, 137.2)],
    { part: greta.strands, ...face },
    ...laughing(137.7, 160, 1.1),
    { part: girl01_eye_blinkcopy, x: 101.75, y: 110.4, scale: 0.6853, pin: [50.7, 51] },
    { part: girl01_eye_blinkcopy, x: 173.4, y: 108.5, scale: 0.6853, skew: [0, 180], pin: [50.7, 51.1] },
    [greta.gold, put(brow, 92, 66) + put(brow, 184, 66)],
  ];
});
/**
 * An open eye in girlBody comes to 1.4288 times 0.6853, about 0.979, while these lids are scaled
 * 0.9525 and 0.9684. They are a little too small to hide it alone, so the skin ovals go down
 * first.
 */
export const girlBlink = drawing([7.2, 7.6, 128.9, 62], () => [
  [greta.skin, oval(3, 7, 62, 59) + oval(78.2, 5.1, 62, 59)], // no white is left round the lids
  ...closed(roundEye, '#EAC899', { x: 107.95, y: 35.65, scale: 0.9684, turn: -4.2002, pin: [35.2, 36.5] }, true),
  ...closed(roundEye, '#EAC899', { x: 34.8, y: 37.6, scale: 0.9525, skew: [4.1993, -175.8007], pin: [35.2, 36.5] }, true),
]);

const arms = { arm: greta.arm, line: '#CCB588', shoulder: [22, 10], wrist: 8.6 } as const;
export const girlHands = hands(62.3, 50.6, 14, arms);
export const girlHands2 = hands(60.8, 50.3, 13, arms);
export const girlHands3 = hands(68.7, 54.4, 7.6, arms);
export const girlHands4 = hands(72.6, 54.8, 6, arms);
/**
 * Each page takes the point where the hands land, then the middle of their own drawing. girlHands4
 * is 72.6 by 54.8, so its middle is [36.3, 27.4]; 37.2 - 36.3 gives 0.9 and 30.5 - 27.4 gives 3.1,
 * the left and top of space. New sizes need new middles and a new space.
 */
export const girl01_arms_applauding = clip({ frames: 7, space: [0.9, 3.1, 72.6, 55.9], rows: flipBook(7, {
  0: page(girlHands, [38.45, 30.75], [31.2, 25.2]),
  1: page(girlHands2, [38.35, 31], [30.4, 25.2]),
  3: page(girlHands3, [37.15, 31.75], [34.3, 27.2]),
  4: page(girlHands4, [37.2, 30.5], [36.3, 27.4]),
}) });

/**
 * The pin is the point of a part that lands on x and y. The top of the body is thus -119.5 - 185.2
 * * 0.7657, about -261.3, which is also the top of space. The lids share the body's scale and show
 * on frames 25 to 27 only.
 */
export const outro3 = clip({ frames: 59, space: [-106.1, -261.3, 208.3, 294.2], rows: [
  { part: girlBody, x: -1.95, y: -119.5, scale: 0.7657, pin: [136.1, 185.2], still: true },
  { part: girlBlink, on: '25-27', x: -0.75, y: -177.75, scale: 0.7657, pin: [71.7, 36.9], still: true },
  { part: girl01_arms_applauding, x: -37.2, y: -120.65 },
] });
