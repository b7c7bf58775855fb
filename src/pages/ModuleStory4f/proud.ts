/** The model hangs again. Pelko stands with his hands on his hips, Ken beside him, and both look at what they have made. */
import { arm, glasses, standing, toUs } from '../../cast/children/atModel.ts';
import { cheek, childEar, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { closed } from '../../cast/eyes.ts';
import { fingers } from '../../cast/hands.ts';
import { limb } from '../../cast/kit.ts';
import * as pelko from '../../cast/pelko/index.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing } from '../../stage/index.ts';
import { Model } from './model.ts';
import { together } from './words.ts';

/**
 * Painted from back to front: the left arm goes under the suit, so its shoulder is covered, and
 * the right arm goes over it. Ken's fingers come last of all. His arm belongs to kidproud, which
 * Kids lays behind Pelko, so the hand that comes round the other side has to be painted here.
 */
export const PelkoProud = drawing([-8, -7, 326, 473.2], () => {
  // Each arm runs out to the elbow and back in to the hip, the left one from x 74 out to 28 and in
  // again to 58. Skin, folds and sleeve are taken from the result one by one.
  const left = pelko.arm([[74, 252, 25], [47, 272, 25], [28, 296, 24], [34, 316, 22], [58, 324, 21]], 'resting', 1), right = pelko.arm([[210, 286, 25], [235, 304, 24], [252, 328, 23], [242, 345, 21], [216, 342, 20]], 'resting', 1);
  // In the coordinates of Kids, Ken's arm ends near (177, 193), behind Pelko, and the fingers
  // painted here come out near (22, 187). The heights have to agree for the two to pass as one
  // arm, so neither figure can be shifted alone.
  return [
    shadow(31.55, 418.65, 211.5, 44.5),
    ...pelko.helmet(
      { x: 155.3, y: 165.6, pin: [164.7, 152], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
      { x: 154.95, y: 166.2, pin: [164.5, 151.8], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
      [157.65, 118.65],
    ),
    { part: pelko.badge, x: 154.4, y: 303.9, pin: [13.5, 14.1], scale: 0.7571, turn: 21.9845 },
    { part: pelko.longFeeler, x: 211.95, y: 175.55, pin: [11.4, 49.4], scale: [0.7312, 0.7631], skew: [-10.4471, -9.6927] },
    { part: pelko.stridingLeg, x: 170.35, y: 401.55, pin: [50, 25.1], scale: [0.6262, 0.7892], skew: [5.5067, 180] },
    { part: pelko.leftLeg, x: 95.15, y: 396.9, pin: [50.1, 25.1], scale: [0.73, 0.7352], skew: [-6.7981, 0] },
    [pelko.green, left.skin], [pelko.crease, left.lines], [pelko.sleeve, left.sleeve],
    { part: pelko.suit, x: 131.8, y: 286.15, pin: [100.5, 55.8], scale: [0.737, 0.8378], skew: [21.9049, 13.9298] },
    { part: pelko.collar, x: 127, y: 261.25, pin: [109.6, 44.2], scale: [0.737, 0.7576], skew: [11.9111, 13.9298] },
    { part: pelko.badge, x: 125.85, y: 307.25, pin: [13.2, 14.4], turn: 30.0611 },
    { part: pelko.shortFeeler, x: 122.35, y: 113.65, pin: [24.2, 55.6], scale: [0.7581, 0.7364], skew: [51.1127, 53.0609] },
    ...pelko.looking({ x: 145.45, y: 200.8, pin: [108.7, 111.5], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
      { x: 115.75, y: 160.65, pin: [34.7, 36.7], scale: [0.6892, 0.8044], skew: [23.2919, 23.9093] },
      { x: 169.2, y: 176.4, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [15.8801, 13.9276] },
    ], [
      { x: 156.25, y: 174.85, pin: [13.8, 20.9], scale: [0.7451, 0.7918], skew: [21.1024, 21.1861] },
      { x: 103.4, y: 161.05, pin: [13.8, 21], scale: [0.7451, 0.7918], skew: [20.8951, 20.9785] },
    ]),
    ...pelko.mouth('talking', 126.2, 220.2, -60, 32, 12),
    [pelko.green, right.skin], [pelko.crease, right.lines], [pelko.sleeve, right.sleeve],
    [ken.skin, fingers(52, 262, 8, 1.15)], // Ken's arm reaches all the way round
    ['#C7A871', limb([[51, 257, 1], [68, 260, 2]]) + limb([[50, 266, 1], [66, 269, 2]])],
  ];
});
/**
 * Lids a little larger than the eyes under them: 0.8058 against 0.7805 for one, 0.74 against
 * 0.6892 for the other.
 */
export const PelkoBlink2 = drawing([0.1, 0.1, 115.4, 79.3], () => [
  ...closed(roundEye, '#7CAC54', { x: 86.9, y: 48.1, pin: [34.1, 37.1], scale: [0.8058, 0.8808], skew: [15.8798, 13.9278] }, true),
  ...closed(roundEye, '#7CAC54', { x: 33.65, y: 31.9, pin: [34.8, 36.6], scale: [0.74, 0.8636], skew: [23.2927, 23.9097] }, true),
]);

/**
 * The arm that goes round Pelko is painted first, so that Ken's own body covers its shoulder. The
 * glasses are missing here for the sake of the blink: they are laid on in Kids, after the lids.
 */
export const kidproud = drawing([0, 0, 299.1, 387.9], () => [
  shadow(70.65, 359.35, 156.5, 28.5),
  ...arm([[150, 206, 15.6], [88, 210, 14.8], [36, 190, 14]], 'flat', 1),
  ...standing(0, 0),
  ...toUs(0, 0, ken.look('front', 'proud')),
  { part: childEar, x: 288.95, y: 110.85, pin: [17.7, 25.4], scale: 0.7172, tint: ken.tint },
  cheek(218.8, 127.75, [11.9, 9.2], 20.3965),
]);
/**
 * Starts from the same 0, 0 as the helpers in kidproud, but in a box of its own; Kids puts it on
 * his nose.
 */
export const Glasses2 = drawing([0, 0, 154.7, 75.4], () => glasses(0, 0));
export const kidBlink2 = drawing([0, 0, 139.4, 63.7], () => [
  ...closed(roundEye, '#D0B787', { x: 28.1, y: 31, pin: [35.3, 36.5], scale: 0.973, skew: [4.2, -175.8] }, true),
  ...closed(roundEye, '#D0B787', { x: 110.3, y: 29.45, pin: [35.4, 36.6], scale: 1.0091, turn: -4.2007 }, true),
]);

/**
 * Ken, his lids and his glasses come first, then Pelko and his lids, so Pelko stands in front. The
 * lids must follow their figure: the eye at 169.2 lands on 169.2 - 30.25 = 138.95, and its lid at
 * 86.9 lands on 86.9 + 51.85 = 138.75. The space joins both boxes, from Pelko's left edge at -38.2
 * to Ken's right edge at 439.7.
 */
export const Kids = clip({ frames: 156, space: [-38.2, -82.4, 477.9, 473.2], rows: [
  { part: kidproud, x: 290.15, y: 196.85, pin: [149.5, 193.9] },
  { part: kidBlink2, on: '97-99', x: 311.55, y: 92.3, pin: [69.7, 31.8] },
  { part: Glasses2, x: 311.25, y: 91.1, pin: [77.4, 37.6] },
  { part: PelkoProud, x: 124.95, y: 157.7, pin: [155.2, 233.1] },
  { part: PelkoBlink2, on: '8-11', x: 109.55, y: 92.4, pin: [57.7, 39.6] },
] });
/**
 * The group is shifted by 498.8, so its left edge comes to 460.6 and its right edge to 938.5,
 * which is where the page's space ends too. The model comes after it and would cover it wherever
 * the two met.
 */
export const Page1 = clip({ space: [3.6, 31.9, 934.9, 655.8], rows: [
  { part: Kids, x: 692.6, y: 480.05, pin: [193.8, 183.2] },
  { part: Model, x: 246.25, y: 445.55, pin: [220.7, 188.6] },
  ['#555245', together],
] });
