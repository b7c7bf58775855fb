/** Ken claps. His glasses lie over his eyes and over the lids that shut them. */
import { childEar, childFace, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { halo, pupil, closed } from '../../cast/eyes.ts';
import { arms } from '../../cast/hands.ts';
import { at, limb } from '../../cast/kit.ts';
import { clip, drawing, flipBook, type Place } from '../../stage/index.ts';
import { hands, page } from './clapping.ts';
import { laughing } from './laughing.ts';
import { shade } from './standing.ts';

/**
 * The pupil starts at 6.3, 1.4, the same corner as the drawing's space, so the two pairs of
 * numbers belong together.
 */
export const Boy_02_Alien_Pupil_Black_Blink = drawing([6.3, 1.4, 23.1, 27.3], () => pupil(6.3, 1.4, 1));

/**
 * Kept apart from the body so that outro2 can slip the lids in between. The lenses end at 80.6 and
 * begin again at 88.3; the bridge is centred on 84.4, the middle of that gap.
 */
export const Glasses = drawing([0, 0, 169.1, 82.6], () => {
  const left = ken.lens(40.3, 40.7, 80.6, 80.6, -1), right = ken.lens(128.6, 42, 80.6, 80.6, 1);
  return [left.rim, left.glare, right.rim, right.glare, [ken.wire, at(limb([[0, 2, 4.6], [5, 0, 4.6], [10, 2, 4.6]]), 84.4, 44.4)]];
});

/**
 * Holds the open eyes and the side wires, but neither lenses nor arms. With the places in outro2,
 * a lens x plus about 53.6 is an x here: the outer edge of the right lens, 168.9, comes to 222.5,
 * just over the wire that starts at 221.
 */
export const Boy2ApplauseBody = drawing([0, 0, 275.8, 410.8], () => {
  const face = { x: 137.25, y: 106.9, scale: 0.7691, turn: 1.3473, pin: [156.3, 132.7] } as const;
  // Gives each pupil the same halo and leaves only its place to the caller.
  const gaze = (place: Partial<Place>) => ({ part: Boy_02_Alien_Pupil_Black_Blink, shadow: halo, ...place });
  const brow = limb([[-18, 3, 3], [0, -6, 7.6], [18, 3, 3]]);
  return [
    shade(137.8, 375.5),
    { part: ken.farLeg, x: 106.35, y: 332.85, scale: 1.0343, skew: [0, 180], pin: [33.2, 52.6] },
    { part: ken.nearLeg, x: 173.3, y: 334.3, scale: 1.0343, pin: [33.4, 52.6] },
    { part: ken.body, x: 138.35, y: 263.7, scale: 1.2468, pin: [26.8, 46.3] },
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.front, ...face },
    ['rgba(140,127,93,0.706)', at(limb([[0, 0, 2.4], [6, 5, 5], [12, 0, 2.4]]), 139.85, 135)],
    [ken.wire, limb([[221, 109, 5], [258, 106, 5]]) + limb([[20, 99, 5], [56, 104, 5]])],
    { part: roundEye, x: 182.7, y: 107.4, scale: 0.9376, turn: -2.8537, pin: [35.2, 36.4] },
    { part: roundEye, x: 93.05, y: 105, scale: 0.9602, skew: [5.5457, -174.4543], pin: [35.1, 36.6] },
    { part: childEar, x: 264.5, y: 125, scale: 0.7691, turn: 1.3473, pin: [17.6, 25.3], tint: ken.tint },
    ['rgba(51,51,51,0.4)', at(brow, 98, 54) + at(brow, 180, 56)],
    ...laughing(139.6, 164, 1.1),
    gaze({ x: 103.35, y: 111.85, scale: [0.6626, 0.9508], skew: [-2.499, -0.9778], pin: [19.6, 14.9] }),
    gaze({ x: 171.5, y: 113.1, scale: [0.6537, 1.0104], skew: [2.4989, -179.0222], pin: [19.8, 15] }),
    { part: childEar, x: 11.45, y: 118.7, scale: 0.7691, skew: [1.3473, -178.6527], pin: [17.4, 25.7], tint: ken.tint },
  ];
});
/**
 * These are the places of the open eyes in Boy2ApplauseBody, each moved by -57.15 and -68.75, with
 * scale, turn or skew, and pin unchanged: 182.7 becomes 125.55 and 93.05 becomes 35.9. Change an
 * eye there and its lid here has to change with it.
 */
export const Boy2Blink = drawing([7.4, 7.7, 144.7, 61.8], () => [
  ...closed(roundEye, '#D7BD8C', { x: 125.55, y: 38.65, scale: 0.9376, turn: -2.8537, pin: [35.2, 36.4] }, true),
  ...closed(roundEye, '#D7BD8C', { x: 35.9, y: 36.25, scale: 0.9602, skew: [5.5457, -174.4543], pin: [35.1, 36.6] }, true),
]);

/**
 * Shared by the four pairs of hands below, so colours, shoulders and wrists do not jump from page
 * to page.
 */
const own = { arm: arms(ken.skin, '#73664C', '#D66560'), line: '#73664C', shoulder: [26, 10], wrist: 10.8 } as const;
export const boy02Hands = hands(85.9, 58.5, 13, own);
export const boy02Hands2 = hands(89.4, 61.9, 16, own);
export const boy02Hands3 = hands(80.7, 51, 10, own);
export const boy02Hands4 = hands(75, 48.9, 7.5, own);
/**
 * The largest page, boy02Hands2, sets the space by itself: 48.05 - 44.7 is about 3.4, 20.6 - 30.9
 * is -10.3, and 89.4 by 61.9 is its own size. The count given to flipBook has to agree with
 * frames.
 */
export const boy02_applauding_arms = clip({ frames: 6, space: [3.4, -10.3, 89.4, 61.9], rows: flipBook(6, {
  0: page(boy02Hands, [47.65, 18.9], [43, 29.2]),
  1: page(boy02Hands2, [48.05, 20.6], [44.7, 30.9]),
  3: page(boy02Hands3, [48.15, 15.85], [40.3, 25.5]),
  4: page(boy02Hands4, [47.85, 14.7], [37.5, 24.4]),
}) });

/**
 * The rows are a stack, so Glasses must stay last, after the lids. Skew [0, 180] flips the arms
 * about their pin: their left edge, 3.4, lands on 0.7 + 42.6 = 43.3, to the right of the middle.
 */
export const outro2 = clip({ frames: 62, space: [-108.5, -296.9, 217.3, 323.8], rows: [
  { part: Boy2ApplauseBody, x: 0, y: -140.05, scale: 0.7882, pin: [137.8, 199], still: true },
  { part: boy02_applauding_arms, x: 0.7, y: -91.9, skew: [0, 180], pin: [46, 23.9] },
  { part: Boy2Blink, on: '25-28', x: -0.9, y: -213.7, scale: 0.7882, pin: [79.5, 36.8], still: true },
  { part: Glasses, x: 0.25, y: -212.8, scale: 0.7882, pin: [84.5, 41.3], still: true },
] });
