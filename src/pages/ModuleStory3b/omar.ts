/** Omar strums the guitar and sings at the top of his voice. */
import { blush, childEar, childFace, inEar } from '../../cast/children/face.ts';
import * as omar from '../../cast/children/omar.ts';
import { arm } from '../../cast/hands.ts';
import { limb, shape } from '../../cast/kit.ts';
import { guitar } from '../../cast/things/strings.ts';
import { clip, drawing } from '../../stage/index.ts';
import { loud, onTheBeat } from './loud.ts';
import { playingHand } from './playingHand.ts';
import { slide, sway } from './swaying.ts';

/**
 * One sleeve colour for two separate drawings, the strumming arm and the one behind the neck.
 */
const skin = omar.skin, creases = '#756652', sleeve = '#F3D700';

const face = { x: 92.2, y: 82.6, scale: 0.5229, turn: -9.707, pin: [156.1, 133.5] } as const;
/**
 * The head's place on the body, kept apart because the loud mouth needs it too. The turns add up:
 * -9.707 on the head and 3.6614 here leave the face at about -6 degrees.
 */
const onBody = { x: 98.45, y: 150.8, turn: 3.6614, pin: [97.5, 144.9] } as const;

/**
 * The head is turned, so it shows a single ear, with inEar laid over it near the same spot, and a
 * single cheek. The view 'turned' must be the same in the look and in loudMouth, since loud()
 * takes the place of the mouth from the view.
 */
export const boy01_head = drawing([0, 0, 184.2, 162.8], () => [
  { part: childFace, ...face, tint: omar.tint },
  { part: omar.curls.turned, ...face },
  { part: childEar, x: 40.4, y: 100.55, scale: [0.5229, 0.5256], skew: [-3.8787, 170.293], pin: [18.2, 25.2], tint: omar.tint },
  inEar(41, 100),
  { part: blush, x: 107.1, y: 111.65, scale: 0.6655, turn: -18.248, pin: [12.1, 9.3], alpha: 0.5898 },
  { part: omar.look('turned', 'singing', 'round'), ...face },
]);
export const boy01Body = drawing([15.5, 17.4, 163.3, 221.9], () => [
  { part: omar.body, x: 113.8, y: 233.8, scale: 0.9363, turn: -9.2483, pin: [27.2, 89.8] },
  { part: boy01_head, ...onBody },
]);
/**
 * Nested like the head itself: mouth on face, face on head, head on body. Without onBody it would
 * miss the face, as his head does not sit at the body's origin. It grows only in height, by a
 * tenth.
 */
const loudMouth = loud('singing', 'turned', [1, 1.1], face, onBody);
export const Boy01_Leg = drawing([-28.3, 0, 92.4, 112.4], () => [{ part: omar.farLeg }, { part: omar.farLeg, x: -27.45, y: 7.25 }]);

export const GuitarArm = drawing([0, 0, 61.3, 85.5], () => {
  // Four points from shoulder to hand, thinning from 14 to 10.6. The first lies at y 20, inside
  // the sleeve that ends at 23, so arm and sleeve overlap.
  const strumming = arm([[11, 20, 14], [9.6, 31, 13.4], [13, 48, 12.4], [35, 60, 10.6]], 'grip', -1, true);
  return [
    [sleeve, shape([[2, 8], [10, 0], [19, 8], [20, 23, 3], [1, 23, 3]])],
    [skin, strumming.skin],
    [creases, strumming.lines],
  ];
});
/**
 * Two places taken in turn, 5.05 across and 10.45 down from one to the other, without any angle.
 * Each comes twice in 30 frames, so he strums twice while the body sways there and back once.
 */
export const boy01_right_arm = clip({ frames: 30, rows: [
  { part: GuitarArm, pin: [12.2, 37.4], ...sway([7.55, 36.7], [12.6, 47.15], [7.55, 36.7], [12.6, 47.15]) },
] });

/** It runs behind the neck; the hand that belongs to it lies on the strings. */
export const boy01_left_arm = drawing([0, 0, 100.9, 27], () => [
  [skin, limb([[14, 11, 14], [56, 20, 13.4], [94, 8.4, 13]])],
  [sleeve, shape([[2, 10], [10, 0], [26, 3, 3], [23, 22, 3], [8, 20]])],
]);
/**
 * At -90 the fingers point straight up.
 */
export const guitarChordHand = playingHand([0, 0, 22.2, 37.8], -90, skin, creases);
/**
 * It is pinned by the middle of its box, 22.2 by 37.8, and slides down the neck and back. Its 28
 * frames are two fewer than those of Kid1, so the two lengths come out even only after 420.
 */
export const boy01_left_hand = clip({ frames: 28, rows: [
  { part: guitarChordHand, pin: [11.1, 18.9], ...slide([14.25, 13.8], [10.4, 19], [5.9, 25.1], [10.1, 19.45]) },
] });

/**
 * Body and loud mouth must share this sway, or the mouth would leave the face.
 */
const body = { pin: [106.5, 234.2], ...sway([23.2, 154, -2.2658], [23.6, 152.45, 4.5345], [24, 150.65, 12.6893], [23.7, 152.3, 5.0541]) } as const;

/**
 * The left arm comes before the body and the guitar and so runs behind both, while its hand is the
 * last row and lies over the neck. Arm and hand are joined by nothing but their lists of beats:
 * move one and the other has to be moved as well.
 */
export const Kid1 = clip({ frames: 30, space: [-82.7, -85.4, 286, 302.6], rows: [
  { part: Boy01_Leg, still: true, x: 33.8, y: 135.25, scale: 0.7768, pin: [12.7, 16.5] },
  { part: boy01_left_arm, still: true, scale: 0.9992, pin: [9.2, 6.5], ...sway(
    [30.9, 80.7, -5.4618], [39.75, 81.8, 1.2969], [49.95, 83.1, 9.4928], [40.45, 82, 2.0052], [30.4, 80.7, -5.4618]) },
  { part: boy01Body, still: true, ...body },
  { part: loudMouth, ...onTheBeat, ...body },
  { part: guitar, still: true, scale: 0.9995, pin: [105.4, 90.9], ...sway([74.95, 101.9, -7.7128], [80.65, 107.25, -0.7654], [87.3, 113.65, 7.241], [81.1, 107.75, -0.0577]) },
  { part: boy01_right_arm, scale: 0.9999, pin: [7.9, 8.6], ...sway([2.85, 84.8, -11.7729], [11.7, 81.9, -4.7809], [22.1, 78.5, 3.1825], [12.55, 81.55, -4.2623]) },
  { part: boy01_left_hand, scale: 0.9988, pin: [12.5, 27.9], ...sway(
    [123.55, 71, 3.2766], [132.25, 82.8, 10.0504], [142.25, 96.35, 18.2304], [132.9, 83.65, 10.7578]) },
] });
