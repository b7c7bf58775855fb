/** Pelko builds his tower, all care: he lifts the top block, sets it down, and the blocks below rock. The tip of his tongue is out. */
import { limb } from '../../cast/kit.ts';
import {
  arm, blink, collar, green, helmet, longFeeler, looking, mouth, shortFeeler, sleeve, slimSuit, stridingLeg, tongueTip,
} from '../../cast/pelko/index.ts';
import { appleBlock, stackedHeart, stackedMoon, stackedRing, stackedStar } from '../../cast/things/blocks.ts';
import { clip, type Cue, drawing, inPlace, type Move } from '../../stage/index.ts';

const fold = '#64A231';

/**
 * The thumb is apart from the back arm so that Pelko1 can paint the ring block between them and he
 * seems to grip it.
 */
export const pelkoThumbFinger = drawing([0, 0, 57, 35.3], () => [
  [green, limb([[44, 4, 19], [34, 20, 17], [24, 36, 14]])],
  [fold, limb([[44, 18, 1], [40, 26, 2.6], [34, 33, 1]])],
]);
/**
 * Four points instead of three give this arm one more bend. It tapers from 25 at the shoulder to
 * 20 at the hand.
 */
export const pelkoArmFront = drawing([0, 0, 248.6, 116.5], () => {
  const near = arm([[226, 78, 25], [168, 98, 25], [104, 78, 23], [62, 44, 20]], 'flat', 1, true);
  // The sleeve goes under the skin here, so the bare arm comes out over it, and the folds lie on
  // top.
  return [[sleeve, near.sleeve], [green, near.skin], [fold, near.lines]];
});
/**
 * Only the skin is taken from arm. In Pelko1 this arm is the first row, behind the body.
 */
export const pelkoArmBack = drawing([0, 0, 241.5, 198.5], () => [
  [green, arm([[222, 160, 25], [168, 112, 25], [122, 62, 23], [88, 44, 21]], 'grip', 1).skin],
]);
export const Alien_ThumbFinger = inPlace(pelkoThumbFinger, 28.4, 17.7), alien_arm_front = inPlace(pelkoArmFront, 124.3, 58.2), alien_arm_back = inPlace(pelkoArmBack, 120.8, 99.2);
/**
 * The lids keep the distances of the eyes in PelkoStandBody to within 0.2: 87.8 - 32.95 = 54.85
 * across, against 170.75 - 115.85 = 54.9. Their scales are a little larger, 0.7251 against 0.6892
 * for the first, so that no eyeball peeps out.
 */
export const PelkoBlink = blink([0.1, 0.1, 116, 79.2], [
  { x: 32.95, y: 31.25, pin: [34.8, 36.7], scale: [0.7251, 0.8462], skew: [23.306, 23.8355] },
  { x: 87.8, y: 48.15, pin: [34.1, 37], scale: [0.7995, 0.8739], skew: [15.8113, 13.8209] },
], '#7EAF56');
export const Alien_glass = drawing([-8, -7, 326, 347], () => helmet(
  { x: 155.35, y: 165.6, pin: [164.8, 152], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
  { x: 154.9, y: 166.45, pin: [164.6, 152.1], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
  [157.6, 118.6],
));
/**
 * Drawn round zero, like Tween3, so PelkoStandBody can place it by x and y without a pin.
 */
export const Tween1 = drawing([-35.4, -8.8, 70.9, 17.6], () => mouth('smiling', 0, 0, 66, 14, 12));
export const Tween3 = drawing([-9.9, -8.2, 19.8, 16.5], () => tongueTip(0, 4.25, 4));
/**
 * The helmet is painted before suit and head and so stays behind them. The tongue comes before the
 * mouth, which is painted over it. Each pupil is left of the middle of its eye, 103.9 against
 * 115.85 and 155.2 against 170.75, so he looks towards the tower on the left.
 */
export const PelkoStandBody = drawing([-8, -7, 326, 462.2], () => [
  { part: stridingLeg, x: 113.3, y: 434.95, pin: [16.8, 107.7], scale: [0.6262, 0.7334], skew: [-18.9529, -13.446] },
  { part: stridingLeg, x: 166.45, y: 445.75, pin: [14.6, 107.9], scale: [0.6262, 0.7334], skew: [-18.9529, -13.446] },
  { part: Alien_glass, x: 155.2, y: 165.6, pin: [155.2, 165.6] },
  { part: slimSuit, x: 128.95, y: 288.5, pin: [100.5, 55.8], scale: [0.737, 0.8378], skew: [21.9049, 13.9298] },
  { part: collar, x: 138.9, y: 262.65, pin: [109.5, 44.2], scale: [0.7371, 0.7576], skew: [8.166, 10.1835] },
  { part: shortFeeler, x: 137.1, y: 121.35, pin: [24.2, 55.6], scale: [0.7581, 0.7364], skew: [51.1127, 53.0609] },
  { part: longFeeler, x: 211.9, y: 175.7, pin: [11.3, 49.6], scale: [0.7312, 0.7631], skew: [-10.4471, -9.6927] },
  ...looking({ x: 146.5, y: 202.8, pin: [108.7, 111.9], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
    { x: 115.85, y: 160.65, pin: [34.8, 36.7], scale: [0.6892, 0.8044], skew: [23.2919, 23.9093] },
    { x: 170.75, y: 177.7, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [15.8801, 13.9276] },
  ], [
    { x: 155.2, y: 177.85, pin: [13.8, 20.9], scale: [0.7452, 0.7918], skew: [6.6219, 6.7054] },
    { x: 103.9, y: 165.55, pin: [13.8, 21.1], scale: [0.7451, 0.7918], skew: [10.4082, 10.4916] },
  ]),
  { part: Tween3, x: 157.95, y: 224.75 },
  { part: Tween1, x: 133.75, y: 225.55 },
]);
/**
 * The pin moves the body by 273.85 - 155.2 = 118.65 and 146.8 - 227.6 = -80.8. The space is the
 * body's box moved in the same way: -8 + 118.65 is about 110.7, and -7 - 80.8 = -87.8. The lids
 * are placed for that shift as well, so body and blink have to be moved together.
 */
export const Alien_body_overall = clip({ frames: 59, space: [110.7, -87.8, 327, 462.2], rows: [
  { part: PelkoStandBody, x: 273.85, y: 146.8, pin: [155.2, 227.6] },
  { part: PelkoBlink, on: '15-18', x: 259.75, y: 88.05, pin: [58, 39.6] },
] });

/** Up, down and home, and once more, perhaps a little otherwise. */
const rocking = (cue: Cue, home: Move, up: Move, down: Move, homeAgain: Move = {}, upAgain = up, downAgain = down): Cue => {
  // Every pose is laid over this resting pose, so whatever a pose leaves out goes back to home and
  // does not linger from the pose before. Home comes last in it and can replace the defaults, as
  // the body does with ease 0. Seven beats bound six moves, and the last beat is the last of 59
  // frames.
  const rest: Move = { scale: 1, turn: 0, skew: [0, 0], ease: 'out', ...home }, beats = [0, 10, 19, 29, 39, 48, 58];
  // The six poses become the keys 0-10, 10-19, 19-29, 29-39, 39-48 and 48-58. The empty pose at
  // the end is home itself, so the loop closes. A caller who wants another second round but the
  // usual return must pass {} for homeAgain, as the thumb does; the arguments go by position.
  return { ...cue, ...home, moves: Object.fromEntries([up, down, homeAgain, upAgain, downAgain, {}].map((pose, i) => [`${beats[i]}-${beats[i + 1]}`, { ...rest, ...pose }])) };
};

/**
 * The list runs from back to front: the near arm covers the lower blocks, the ring lies over both
 * arms, and the thumb over the ring. The sway grows towards the top: on the way up the star tilts
 * by about 1.7 degrees, the apple block by 5.2 and the heart by 10.7. Where home has a turn, as
 * with the body's 4.7483, a skewed pose must say turn 0, or the resting turn would be added to its
 * skew. The ring rises by 14.1 the first time and by about 10 the second.
 */
export const Pelko1 = clip({ frames: 59, space: [-18.3, -81.7, 462.9, 462.1], rows: [
  rocking({ part: alien_arm_back }, { x: 206.05, y: 163.75, pin: [202.1, 122.3], turn: 1.2258 },
    { x: 208.3, y: 161, pin: [202.1, 122.2], scale: [1.0004, 0.9995], turn: 0, skew: [4.3031, 4.6226] }, { x: 202.8, scale: [1.0009, 1], turn: 0, skew: [-1.1795, 1.2247] }),
  rocking({ part: Alien_body_overall }, { x: 240.2, y: 367, pin: [258.8, 359.8], turn: 4.7483, ease: 0 },
    { x: 240.3, y: 367.15, pin: [258.9, 359.9], scale: [1, 1.0002], turn: 0, skew: [3.7212, 4.7483] }, {},
    { x: 240.3, y: 367.2, pin: [258.9, 359.9], scale: [1, 1.0001], turn: 0, skew: [3.9351, 4.7483] },
    {}, { x: 240.3, y: 367.05, pin: [258.9, 359.8], scale: [1, 1.0001], turn: 0, skew: [3.8062, 4.7483] }),
  rocking({ part: stackedStar }, { x: 38.1, y: 306.1, pin: [-3, 70.3], scale: [0.8741, 0.8394], skew: [-33.0002, -35.8944] },
    { x: 38.15, y: 306.2, pin: [-3, 70.4], scale: [0.8727, 0.8381], skew: [-31.346, -34.3258] }, { y: 306.15, pin: [-3, 70.4], scale: [0.874, 0.8394], skew: [-33.4471, -36.341] }),
  rocking({ part: stackedMoon }, { x: 45.4, y: 263.3, pin: [31, 50.3] }, { y: 263.35, scale: 0.9998, turn: -3.804 }, { y: 263.25, pin: [31, 50.2], turn: 0.7073 }),
  rocking({ part: appleBlock }, { x: 47.3, y: 234.3, pin: [2, 62.1], scale: [0.8741, 0.9247], skew: [-33.0009, -35.8944] },
    { x: 47.25, pin: [1.9, 62.1], scale: [0.8728, 0.9234], skew: [-27.815, -30.6082] }, { x: 46, y: 234.25, pin: [1.9, 62], scale: [0.874, 0.9247], skew: [-34.2261, -37.1194] }),
  rocking({ part: stackedHeart, tint: ['#000000', 0.12] }, { x: 46.95, y: 189.4, pin: [-3.5, 64.9], scale: [0.8342, 0.7682], skew: [-40.962, -31.9161] },
    { x: 45.25, y: 186.4, scale: [0.8315, 0.7659], skew: [-51.645, -42.6047] }, { y: 187, skew: [-36.4839, -27.4397] },
    { y: 189.35, pin: [-3.5, 64.8], scale: [0.8345, 0.7679], skew: [-40.9353, -31.9033] }),
  rocking({ part: alien_arm_front }, { x: 288.15, y: 202.9, pin: [243.1, 75.7] },
    { x: 288.8, y: 202, pin: [243.2, 75.7], scale: [1.0014, 1.0039], skew: [-4.7886, 1.073] }, { x: 288.1, y: 202.95, pin: [243.1, 75.8], scale: [1, 1.0012], skew: [1.607, -1.1541] },
    { x: 288.2, turn: 0.0463 }),
  rocking({ part: stackedRing }, { x: 43.9, y: 94.85, pin: [31.6, 22.6], scale: [0.8741, 0.9247], skew: [-33.0009, -35.8944] },
    { x: 48.35, y: 80.75, pin: [31.6, 22.7], scale: [0.8722, 0.9265], skew: [-21.2305, -23.992] }, { x: 33.8, scale: [0.8567, 0.9428], skew: [-34.6607, -36.7381] }, {},
    { x: 50, y: 84.6, pin: [31.7, 22.6], scale: [0.8722, 0.9265], skew: [-31.1045, -33.8652] }, { x: 37.8, scale: [0.8567, 0.9428], skew: [-34.6607, -36.7381] }),
  rocking({ part: Alien_ThumbFinger }, { x: 56.55, y: 80.5, pin: [28.4, 17.7], turn: 1.2258 },
    { x: 63.45, y: 69.55, scale: [1.0009, 0.9991], turn: 0, skew: [9.046, 9.355] }, { x: 49.8, scale: [1.0009, 1], turn: 0, skew: [-1.1795, 1.2247] },
    {}, { x: 63.95, y: 69.25, scale: [1.0009, 0.9991], turn: 0, skew: [7.3123, 7.6222] }),
] });
