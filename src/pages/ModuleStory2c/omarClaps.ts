/** Omar claps for the one who has found all the feelings. */
import { childEar, childFace, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { block, limb, put } from '../../cast/kit.ts';
import { clip, drawing, flipBook } from '../../stage/index.ts';
import { hands, page } from './clapping.ts';
import { laughing } from './laughing.ts';
import { foot, shade } from './standing.ts';

/**
 * Also the body that claps in boy1Body. omar.body is laid in without a place, so its own
 * coordinates are those of this drawing, and the pin in boy1Body can be read in either. The feet
 * are last and mirror about x 27.3.
 */
export const Boy01_Body_Front_angry = drawing([-31.4, -8.4, 117.5, 155.7], () => {
  const leather = { shoe: '#A29685', laces: '#766D61' };
  return [
    [omar.skin, block(2, 86, 17, 118, 3) + block(37, 86, 52, 118, 3)],
    { part: omar.body },
    ...foot([47.8, 109.4], [57.5, 130.6], 1, 0.82, leather),
    ...foot([6.8, 108.7], [-2.9, 129.9], -1, 0.82, leather),
  ];
});

/**
 * Serves for both eyes of the head; the second use is flipped, and slightly smaller at 0.852.
 */
export const boy01_eye_blink = drawing([10.4, 10.7, 89.2, 85.5], () => [
  { part: roundEye, x: 50, y: 50.4, scale: 1.3666, skew: [4.2, -175.8], pin: [35.2, 36.5] },
  gaze({ x: 86.7, y: 40.4, scale: [1.4253, 1.7681], skew: [3.2218, -178.3031] }),
]);
/**
 * Laid out at the full size of the face and reduced only by boy1Body, so sizes here look large:
 * the brow spans 50 from end to end but shows as 32.5 at scale 0.65. Face and curls are both
 * shifted by 1 and must keep the same shift.
 */
const head = drawing([-16.5, 0, 347.9, 263.4], () => {
  const brow = limb([[-25, 4, 4], [0, -9, 10], [25, 4, 4]]);
  return [
    { part: childFace, x: 1, tint: omar.tint },
    { part: omar.curls.front, x: 1 },
    { part: childEar, x: 1, y: 156, skew: [0, 180], pin: [17.6, 25.5], tint: omar.tint },
    { part: childEar, x: 315, y: 150, pin: [17.6, 25.5], tint: omar.tint },
    ...laughing(162, 218, 1.5),
    ['rgba(51,51,51,0.498)', put(limb([[-11, -3, 2.6], [-5, 4, 5], [0, 1, 3.6], [5, 4, 5], [11, -3, 2.6]]), 162.8, 182)],
    { part: boy01_eye_blink, x: 108, y: 142.95, scale: 0.8757, pin: [50.7, 51] },
    { part: boy01_eye_blink, x: 219.25, y: 142.95, scale: 0.852, skew: [0, 180], pin: [50.7, 51] },
    inEar(2, 160),
    inEar(314, 153),
    ['#333333', put(brow, 110.9, 79) + put(brow, 218.1, 79)],
  ];
});
/**
 * A copy that differs from head in its frames alone; head itself is left as it was.
 */
export const Boy01_head_applauding = { ...head, frames: 41 };

/**
 * The eyes are open and there are no arms; outro1 adds both the arms and the lids.
 */
export const boy1Body = drawing([-44.8, -66.8, 226.1, 342.4], () => [
  shade(71.3, 244.5),
  { part: Boy01_Body_Front_angry, x: 69.45, y: 147.9, scale: 1.0374, pin: [26.8, 45.6] },
  { part: Boy01_head_applauding, x: 68.4, y: 18.75, scale: 0.65, pin: [157.7, 131.7] },
]);
/**
 * Must cover the open eyes once outro1 has scaled it by 0.9655. The left lid comes to 0.8659 *
 * 0.9655, about 0.836, while the eye, through eye, head and body, is 1.3666 * 0.8757 * 0.65, about
 * 0.778.
 */
export const boy01Blink = drawing([-23.6, -7.9, 126.3, 54.2], () => [
  ...closed(roundEye, '#AD916C', { x: 78.3, y: 17.2, scale: 0.8424, turn: -4.1998, pin: [35.3, 36.5] }, true),
  ...closed(roundEye, '#AD916C', { x: 1.5, y: 17.2, scale: 0.8659, skew: [4.1998, -175.8002], pin: [35.2, 36.5] }, true),
]);

const arms = { arm: omar.arm, line: '#73664C', shoulder: [26, 10], wrist: 10.6 } as const;
export const boy01Hands = hands(81.1, 55.2, 13, arms);
export const boy01Hands2 = hands(84.3, 58.4, 16, arms);
export const boy01Hands3 = hands(76.1, 48.1, 10, arms);
export const boy01Hands4 = hands(70.8, 46.2, 7.5, arms);
/**
 * boy01Hands2 is the largest page and sets the space: 48 - 42.1 gives its left edge, 5.9, and its
 * width is 84.3. If those hands grow, space has to grow too.
 */
export const boy01_applauding_arms = clip({ frames: 6, space: [5.9, -8.5, 84.3, 58.3], rows: flipBook(6, {
  0: page(boy01Hands, [47.6, 19.05], [40.5, 27.6]),
  1: page(boy01Hands2, [48, 20.65], [42.1, 29.2]),
  3: page(boy01Hands3, [48.15, 16.15], [38, 24.1]),
  4: page(boy01Hands4, [47.9, 15.1], [35.4, 23.1]),
}) });

/**
 * The body is not scaled here, so its space is only shifted: -4.3 - 65 - 44.8 gives -114.1, and
 * -147.5 - 89.8 - 66.8 gives -304.1. The lids lie over it on frames 6 to 9.
 */
export const outro1 = clip({ frames: 44, space: [-114.1, -304.1, 226.1, 342.4], rows: [
  { part: boy1Body, x: -4.3, y: -147.5, pin: [65, 89.8], still: true },
  { part: boy01_applauding_arms, x: 0.2, y: -94.15, pin: [46, 24] },
  { part: boy01Blink, on: '6-9', x: 2.7, y: -210.65, scale: 0.9655, pin: [40, 18.3], still: true },
] });
