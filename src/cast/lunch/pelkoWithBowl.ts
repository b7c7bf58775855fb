/** Pelko stands in line with his empty bowl. How good the grapes smell! */
import { clip, drawing } from '../../stage/index.ts';
import { closed } from '../eyes.ts';
import { fingers } from '../hands.ts';
import { at, limb, oval } from '../kit.ts';
import {
  arm, badge, collar, crease, green, helmet, leftLeg, longFeeler, looking, mouth, rightLeg, roundEye, shortFeeler, steadySuit,
} from '../pelko/index.ts';
import { bowl } from '../things/bowl.ts';

/** The bowl and the arm that carries it. */
export const pelko_arm_bowl = drawing([-68.6, 0, 172.6, 91], () => {
  // The bowl comes in two halves, so that something could be painted between them. Its box shares
  // the left and top edge of the drawing, -68.6 and 0.
  const { back, front } = bowl([-68.6, 0, 92, 62], 4, 0.5, 0.2);
  // Four joints: the first two also set the sleeve, the last is the wrist. From 84, 16 to 91, 44
  // the angle is atan2(28, 7), about 76 degrees, so the cap turns by -14 and grows by 24 / 11 =
  // 2.18.
  const { skin, lines, sleeve } = arm([[84, 16, 24], [91, 44, 22], [74, 61, 19], [46, 54, 17.5]], 'relaxed', -1);
  // Nothing goes between back and front, so the bowl stays empty. The arm follows both, which puts
  // the hand over the rim, and the sleeve comes last to cover the top of the arm.
  return [...back, ...front, [green, skin], [crease, lines], ['#979D7D', sleeve]];
});

/**
 * His other arm is a bare limb under the bowl, and its fingers are the last row, over the bowl: so
 * the hand seems to hold it from both sides. The bowl's left edge lies at 174.7 - 52 - 68.6 =
 * 54.1, and the fingers at x 60 are just inside it. If the bowl moves, limb and fingers must move
 * with it.
 */
export const Pelko_Bowl = drawing([-8, -7, 326, 442.4], () => [
  ...helmet(
    { x: 155.25, y: 165.65, pin: [164.7, 152.1], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
    { x: 154.9, y: 166.35, pin: [164.5, 152], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
    [157.6227, 118.6015],
  ),
  { part: leftLeg, x: 99.1, y: 381.7, pin: [50, 25.1], scale: [0.73, 0.7352], skew: [-6.7981, 0] },
  { part: rightLeg, x: 188.75, y: 397.3, pin: [49.8, 25.2], scale: [0.73, 0.7373], skew: [8.1039, 180] },
  { part: steadySuit, x: 132.05, y: 286.05, pin: [100.8, 55.6], scale: [0.737, 0.8378], skew: [21.9049, 13.9298] },
  { part: collar, x: 136, y: 261.3, pin: [109.9, 44.2], scale: [0.737, 0.7576], skew: [11.9111, 13.9298] },
  [green, limb([[82, 278, 22], [50, 292, 23], [56, 312, 21]])],
  { part: badge, x: 126.05, y: 307.7, pin: [13.6, 14.7], turn: 30.0611 },
  { part: shortFeeler, x: 134.2, y: 116.85, pin: [24.3, 55.5], scale: [0.7581, 0.7364], skew: [51.1127, 53.0609] },
  { part: longFeeler, x: 211.9, y: 175.7, pin: [11.3, 49.6], scale: [0.7312, 0.7631], skew: [-10.4471, -9.6927] },
  ...looking({ x: 149.15, y: 198.75, pin: [108.7, 111.8], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
    { x: 113.5, y: 163.25, pin: [34.9, 36.6], scale: [0.639, 0.7457], skew: [23.2916, 23.9086] },
    { x: 170.75, y: 177.7, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [15.8801, 13.9276] },
  ], [
    { x: 155.2, y: 177.85, pin: [13.8, 20.9], scale: [0.7452, 0.7918], skew: [6.6219, 6.7054] },
    { x: 101.15, y: 167.55, pin: [13.7, 20.8], scale: [0.6908, 0.7341], skew: [10.4086, 10.4918] },
  ]),
  ...mouth('laughing', 131, 219, 58, 36, 10),
  { part: pelko_arm_bowl, x: 174.7, y: 309.35, pin: [52, 45.5] },
  [green, fingers(60, 301, 6, 1.15)],
]);

/**
 * The lids have the lean of the open eyes but are a little larger, 0.6847 against 0.639 across for
 * the first, so that no white shows at the edge.
 */
export const Pelko_Eyelids = drawing([0.1, 0, 117.3, 74.5], () => [
  [green, at(oval(0, 0, 46, 49), 26, 31, 23) + at(oval(0, 0, 54, 54), 83.5, 44.5)], // skin, over the soft edge of his pupils
  ...closed(roundEye, '#84B447', { x: 31.25, y: 29.5, pin: [35, 36.6], scale: [0.6847, 0.7991], skew: [23.2918, 23.9089] }),
  ...closed(roundEye, '#84B447', { x: 88.4, y: 42.7, pin: [34.1, 37.1], scale: [0.8184, 0.8947], skew: [15.88, 13.9277] }),
]);

/**
 * The pose has no `on` and stays throughout; the lids lie over it for four frames. Their places
 * must agree: the first lid comes to 31.25 + 109.7 - 58.6 = 82.35, its eye to 113.5 + 124.45 -
 * 155.2 = 82.75.
 */
export const Pelko1 = clip({ frames: 118, space: [-38.7, -98.2, 325, 442.4], rows: [
  { part: Pelko_Bowl, x: 124.45, y: 126.5, pin: [155.2, 217.7], still: true },
  { part: Pelko_Eyelids, on: '56-59', x: 109.7, y: 80.15, pin: [58.6, 37.2], still: true },
] });
