/** Greta blows the saxophone, her head thrown back: nobody sways as far as she does. */
import { blush, childEar, childFace } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { fingers } from '../../cast/hands.ts';
import { limb, put } from '../../cast/kit.ts';
import { saxophone } from '../../cast/things/saxophone.ts';
import { clip, drawing } from '../../stage/index.ts';
import { playingHand } from './playingHand.ts';
import { sway } from './swaying.ts';

/**
 * One cheek lies in the head, the other in girl02Body; size, tilt and paleness are kept here so
 * that the two match.
 */
const cheek = { part: blush, scale: 0.6655, turn: -18.248, alpha: 0.5898 } as const;

export const girl02_head = drawing([0, 0, 210.3, 184.8], () => {
  // Layers drawn to the measure of the face spread this one place and so stay in register; ears,
  // lips and cheek are placed in head units instead. The lips get their own turn of -15 to follow
  // the -14.9975 here.
  const face = { x: 101.45, y: 93.1, scale: [0.5525, 0.5526], turn: -14.9975, pin: [154.7, 132.1] } as const;
  return [
    { part: greta.locks.up, ...face },
    { part: childFace, ...face, tint: greta.rosy },
    { part: greta.fringe.up, ...face },
    { part: childEar, x: 18.25, y: 126.35, scale: [0.5525, 0.5526], skew: [-14.9975, 164.9997], pin: [16.3, 25.2] },
    { part: childEar, x: 191.8, y: 79.45, scale: [0.5525, 0.5526], turn: -14.9975, pin: [18.4, 26.2] },
    { part: greta.strands, ...face },
    { part: greta.look('up', 'merry', 'smile', greta.skin), ...face },
    ['#6E6454', put(limb([[-25, -8, 2], [-18, 1, 4.4], [0, 6, 4.8], [18, 1, 4.4], [25, -8, 2]]), 113, 115, -15)], // shut round the mouthpiece
    { ...cheek, x: 67.95, y: 128.6, pin: [12.1, 9.3] },
  ];
});
/**
 * The head is laid in without a place of its own, so its coordinates hold for the body too. The
 * torso is painted after it and covers it where they overlap.
 */
export const girl02Body = drawing([9.7, 16.9, 200.6, 220.6], () => [
  { part: girl02_head },
  { part: greta.body, x: 118.75, y: 197.65, scale: [0.8338, 0.8333], pin: [37.8, 48.4] },
  { ...cheek, x: 154.7, y: 109.65, pin: [12.1, 9.2] },
]);
export const Girl02Feet = drawing([0, 0, 106.5, 78.9], () => [
  { part: greta.farLeg, x: 83.75, y: 38.25, scale: [0.7338, 0.7337], pin: [33.1, 52.1] },
  { part: greta.nearLeg, x: 35.55, y: 39.9, scale: [0.7338, 0.7529], skew: [12.9513, 180], pin: [25.9, 52] },
]);

/** One hand holds the saxophone low down, the other plays its keys. */
export const girl02_right_arm = drawing([0, 0, 56.9, 66], () =>
  [[greta.skin, limb([[8, 7, 13], [9, 36, 12.6], [20, 53, 12.4], [33, 46.4, 18], [38, 43.4, 21]]) + fingers(39.4, 42.6, -24, 0.88)]]);
export const girl02_left_arm = drawing([0, 0, 53.9, 39], () => [[greta.skin, limb([[8, 8, 13], [28, 31, 12.6], [48, 14, 10.4]])]]);
/**
 * At -160 the fingers point left and a little up; the sway in Kid4 adds between -9.9964 and
 * 31.4946 degrees to that.
 */
export const girl02_left_hand = playingHand([0, 0, 24.8, 34.7], -160, greta.skin, '#CCB588');

/**
 * The length must stay 30: keepTime picks its players by 2 * 15 frames, and a clip of another
 * length would no longer be moved on when it falls behind the song. Rows are painted in order, so
 * girl02_left_arm runs behind body and saxophone, while its hand, the last row, lies over both. No
 * loud mouth is laid over her, since the head has her lips closed.
 */
export const Kid4 = clip({ frames: 30, space: [-101.2, -81.2, 295.5, 295.2], rows: [
  { part: Girl02Feet, still: true, x: 43.3, y: 171.1, pin: [53.2, 39.4] },
  { part: girl02_left_arm, still: true, pin: [10.4, 9], ...sway([44.9, 97.9, -24.9947], [54.5, 97.55, 1.0204], [65.9, 97.15, 31.496], [55.5, 97.55, 3.2512]) },
  { part: girl02Body, still: true, pin: [123, 231.1], ...sway([52.2, 153.95, -9.9964], [52.1, 155.75, 2.057], [52.25, 157.95, 16.4959], [52.2, 155.85, 3.0638]) },
  { part: saxophone, still: true, pin: [6.5, 2.5], ...sway([20.3, 42.45, -17.9782], [44.95, 43.15, 1.0431], [73.6, 44, 23.5115], [46.95, 43.2, 2.7538]) },
  { part: girl02_right_arm, still: true, pin: [7.9, 4.5], ...sway([21.35, 96.95, -24.9947], [34.6, 95.15, 1.0204], [50.05, 93.2, 31.496], [35.7, 95, 3.2512]) },
  { part: girl02_left_hand, still: true, pin: [12.3, 17.3], ...sway([83.2, 82, -9.9964], [87.65, 97.65, 9.0428], [92.7, 115.7, 31.4946], [88.05, 98.9, 10.5681]) },
] });
