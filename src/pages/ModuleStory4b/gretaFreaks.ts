/** Greta jerks back from the furious Pelko: her hair flies, her lids twitch, her mouth quivers. */
import { childEar, childFace, farEye, gaze, inEar, lashes, onFace, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { laces, shoe } from '../../cast/children/legs.ts';
import { closed } from '../../cast/eyes.ts';
import { fit, limb, oval, put, shape } from '../../cast/kit.ts';
import { turned } from '../../cast/things/turned.ts';
import { type Box, type Clip, clip, type Cue, drawing, flipBook, inPlace, type Move, type Pair } from '../../stage/index.ts';
import { Alien_Eyeball } from './eye.ts';
import { hair_flopping_together_mc } from './flyingHair.ts';
import { girl_leaning_shadow } from './gretaReaches.ts';

// ---- her face

const near = { x: 113.25, y: 111.25, scale: 0.9383, turn: 12.0096, pin: [35, 36.9] } as const;
/**
 * Both eye placements are used twice, for the open eyes in the head and for the lids in
 * girl_blink3, so that tilt and pin agree.
 */
const far = { x: 39, y: 92, scale: [0.64, 0.94], skew: [11.5, -168.5], pin: [33.9, 37.6] } as const;

/**
 * The outline runs along the top from left to right, as far as x 304, and comes back along the
 * ragged lower edge.
 */
const fringe = onFace(() => [greta.fair, shape([
  [-6, 120], [6, 40], [66, -3], [154, -12], [226, -3], [280, 34], [304, 88, 3], [286, 66], [258, 42, 0], [236, 56], [190, 66],
  [134, 78], [100, 104], [80, 138], [56, 158, 2], [22, 170], [-2, 160],
])]);
/**
 * Brows, lashes and a small mark lower down, all in the face's own coordinates. One set of lashes
 * serves both eyes: the minus on the first 1.6 flips it for the left one.
 */
const features = onFace(
  () => [greta.gold, limb([[192, 44, 6], [166, 50, 11], [140, 72, 4]]) + limb([[268, 44, 6], [284, 50, 10], [298, 66, 4]])],
  () => [greta.gold, put(lashes(), 136, 100, 0, -1.6) + put(lashes(), 308, 100, 0, 1.6)],
  () => ['#D0B27F', limb([[232, 180, 3], [240, 187, 6], [248, 180, 3]])],
);
/**
 * Only the fringe belongs to this drawing. The rest of her hair is a row of its own in
 * girl_freaked_out_head, so it can flop while the face stays still.
 */
export const freakedHeadSp = drawing([0, 0, 256.4, 233], () => {
  const face = { x: 128.5, y: 117.65, scale: 0.6867, skew: [16.2081, -163.7919], pin: [155.3, 132.7] } as const;
  // The order matters: the features come last, so brows and lashes lie over the eyes.
  return [
    { part: childFace, ...face },
    { part: fringe, ...face },
    { part: childEar, x: 196.25, y: 148.6, scale: [0.6867, 0.6903], skew: [10.376, 16.2081], pin: [17.8, 25.4] },
    { part: Alien_Eyeball, ...near },
    gaze({ x: 82.5, y: 90, scale: [0.9788, 1.2142], skew: [12.9877, 14.5146] }),
    { part: farEye, ...far },
    gaze({ x: 57.25, y: 82.4, scale: [0.8731, 1.2141], skew: [21.8308, -159.6945] }),
    inEar(196.25, 150.6),
    { part: features, ...face },
  ];
});
/**
 * The lids are a little larger than the eyes, 0.96 against 0.9383 for the near one, so no rim
 * shows. Their places differ from the head's because this clip has its own origin: its row shifts
 * it by 21.05, 104.7, which brings the near lid from 92.2, 51.1 to 113.25, 155.8, exactly where
 * the head puts that eye.
 */
export const girl_blink3 = drawing([0, 0, 117.6, 80], () => [
  ...closed(roundEye, '#E2C394', { ...near, x: 92.2, y: 51.1, scale: 0.96 }), ...closed(farEye, '#E2C394', { ...far, x: 17.95, y: 31.85, scale: [0.68, 0.97] }),
]);

// Her lower lids: they push up into her eyes.
export const eye1 = drawing([0, 0, 26.5, 40.4], () => [[greta.skin, fit(shape([[0, 0, 2], [13, 7], [26, 7, 2], [25, 28], [14, 40], [4, 24]]), 0, 0, 26.5, 40.4)]]);
/**
 * The wide lid is for the near eye; the narrow one above is for the far eye.
 */
export const eye2 = drawing([0, 0, 88.7, 24.4], () => [[greta.skin, fit(shape([[0, 0, 1], [28, 5], [58, 7], [88, 3, 2], [76, 18], [50, 24], [24, 15]]), 0, 0, 88.7, 24.4)]]);
/**
 * Half the width and height of each lid. The twitching rows use the same numbers as pins, so their
 * x and y are the lid's middle.
 */
export const Eyetwitch1 = inPlace(eye1, 13.2, 20.2), eyeTwitch2 = inPlace(eye2, 44.4, 12.2);

/**
 * The quiver moves only some points. The middle of the upper lip and the teeth rise together, so
 * the teeth stay 3.4 below the edge: at 3 the lip is at -19 and the teeth at -15.6. Along the
 * lower edge neighbouring points go opposite ways, which makes it wavy.
 */
const scream = (box: Box, quiver: number): Clip => drawing(box, () => turned([
  ['#4A4536', shape([[-37, 10, 5], [-25, -12], [0, -16 - quiver], [25, -12], [37, 10, 5], [22, 19], [8, 13 + quiver], [-8, 18 - quiver], [-23, 18]])],
  ['#DC809F', shape([[-18, 11], [-2, 2], [16, 10], [6, 12 + quiver], [-8, 15 - quiver]])],
  ['#FFFFFF', shape([[-21, -9, 2], [0, -12.6 - quiver], [21, -9, 2], [22, -3, 3], [0, -6 - quiver], [-22, -3, 3]])],
], box, 9));
/**
 * At rest, stretched and drawn together; a negative quiver lowers the upper lip.
 */
export const mouth1 = scream([0, 0, 73.6, 36.4], 0), mouth2 = scream([0, 0, 72, 36.2], 3), mouth3 = scream([0, 0, 73.6, 36.3], -2.4);
/**
 * A new mouth at frames 0, 2 and 4. The second is narrower, 72 against 73.6, and is set so that
 * its right edge stays put: 37.65 - 36 + 72 = 73.65.
 */
export const girl_freaked_out_mouth = clip({ frames: 6, space: [0, 0, 73.6, 36.4], rows: flipBook(6, {
  0: [{ part: mouth1, x: 36.8, y: 18.2, pin: [36.8, 18.2] }], 2: [{ part: mouth2, x: 37.65, y: 18.15, pin: [36, 18.1] }], 4: [{ part: mouth3, x: 36.8, y: 18.25, pin: [36.8, 18.2] }],
}) });

/** At rest at x, y; every other time it jumps to u, v. */
const twitching = (part: Clip, pin: Pair, [x, y]: Pair, [u, v]: Pair): Cue[] => [
  { part, pin, x, y, on: ['0-1', '4-5', '8-9', '12-13', 16] },
  { part, pin, x: u, y: v, on: ['2-3', '6-7', '10-11', '14-15'] },
];
/**
 * The hair is the first row and so lies behind the head; the blink is last and covers the
 * twitching lids. The two frame lists in twitching share out frames 0 to 16 with no gap or
 * overlap, so each lid is there exactly once. On the jump the near lid goes up by 6 and the far
 * one by 5.4.
 */
export const girl_freaked_out_head = clip({ frames: 17, space: [0, -15.7, 343.5, 293.2], rows: [
  { part: hair_flopping_together_mc, x: 195.85, y: 96, pin: [194.9, 97.3] },
  { part: freakedHeadSp, x: 128.2, y: 161.05, pin: [128.2, 116.5] },
  ...twitching(eyeTwitch2, [44.4, 12.2], [101, 182.8], [101.2, 176.8]),
  ...twitching(Eyetwitch1, [13.2, 20.2], [33.55, 166.75], [34.9, 161.35]),
  { part: girl_freaked_out_mouth, x: 98.35, y: 208.3, pin: [36.8, 18.2] },
  { part: girl_blink3, on: '2-4', x: 79.85, y: 144.7, pin: [58.8, 40] },
] });

// ---- her arms fly up, her knees give

export const armfront = drawing([0, 0, 106.9, 110.7], () => greta.arm([[10, 10, 16], [44, 58, 14], [78, 82, 11.6]], 'open', 1));
export const armback = drawing([0, 0, 99.1, 60.5], () => greta.arm([[90, 38, 16], [56, 46, 14], [30, 26, 11.6]], 'open', 1));
/**
 * Kid2 pins the front arm at about [7.5, 5.2], near its first joint [10, 10], so it flies up from
 * the shoulder.
 */
export const girl_freaked_out_arm_front = inPlace(armfront, 53.5, 55.4), girl_freaked_out_arm_back = inPlace(armback, 103.5, 28.7);
/**
 * The -1 mirrors across, so a point at x lands at 65.6 - x, with 65.6 the width given to the leg
 * below. Shoe and laces both go through here and therefore stay together.
 */
const onLeg = (outline: string) => put(outline, 65.6, -17.2, 0, -1, 1); // her shoes are drawn with the toe to the right
/**
 * The sock is painted over the shoe and the laces over the sock. The sock is given in the leg's
 * coordinates and is not mirrored, so it does not follow if onLeg is changed.
 */
export const legback = drawing([0, 0, 65.8, 88.3], () => [
  [greta.skin, shape([[8, 0, 1], [34, 0, 1], [47, 24], [60, 58, 4], [34, 58, 4], [21, 26]])],
  ['#E4A2A0', onLeg(shoe())],
  ['#FFFFFF', oval(28, 32, 36, 21, 0.55)],
  ['#805958', onLeg(laces())],
]);
export const girl_freaked_out_front_leg = inPlace(legback, 32.8, 44.1, [0, 0, 65.6, 88.3]);
export const body = drawing([-0.5, -0.1, 116.2, 134.1], () => [{ part: greta.body, x: 57.05, y: 67, scale: 1.1804, skew: [16.2056, -163.7944], pin: [37.1, 48] }]);
/**
 * The middle of the body, counted from a box that starts below zero: -0.5 + 116.2 / 2 = 57.6.
 */
export const girl_freaked_out_body = inPlace(body, 57.6, 66.9);
export const girl_freaked_out_back_leg = drawing([0, 0, 93, 109.2], () => [
  { part: greta.farLeg, x: 46.25, y: 54.55, scale: [1.0392, 1.0671], skew: [13.1246, 180], pin: [31.8, 52.5] },
]);

/**
 * Kid2 and Kid2b share it, and it has no moves: the shadow keeps its place while she straightens
 * up.
 */
const shadowUnderHer: Cue = { part: girl_leaning_shadow, x: 76, y: 423.1, scale: [1.371, 1.0939], pin: [78.3, 14.3] };
/** All of her, from back to front: how each part is bent over the table, bolt upright, then at rest. */
const figure: readonly (readonly [bent: Cue, upright: Move, rest: Move])[] = [
  [{ part: girl_freaked_out_back_leg, x: 74.5, y: 335.15, pin: [72.5, 23.6], scale: [0.9923, 1.0116], skew: [-10.5752, -5.5797] },
    { x: 72.5, scale: 1, skew: [0, 0] }, { x: 72.35, y: 335.1, scale: [0.9995, 1.0005], turn: -0.3015 }],
  [{ part: girl_freaked_out_front_leg, x: 108.85, y: 347.5, pin: [18.8, 0.1], scale: [1, 1.0218], skew: [11.8526, 0] },
    { x: 107.9, y: 351.5, scale: 1, skew: [0, 0] }, { x: 107.95, y: 351.25 }],
  [{ part: girl_freaked_out_head, x: 91.8, y: 262.9, pin: [104.4, 255.8], turn: -27.0077 },
    { x: 108.95, y: 255.8, pin: [104.5, 255.8], turn: 0 }, { x: 107.85, y: 256.15, scale: 0.9999, turn: -1.7727 }],
  [{ part: girl_freaked_out_arm_back, x: 82.2, y: 269.25, pin: [90.4, 38.6], scale: [1.0019, 1.0294], skew: [-61.0992, -46.9347] },
    { x: 98.3, y: 260.1, pin: [90.5, 38.7], scale: 1, turn: 13.2241, skew: [0, 0] }, { x: 97.3, y: 260.6, pin: [90.5, 38.6], scale: [1, 1.0017], turn: 0, skew: [-2.8037, -2.02] }],
  [{ part: girl_freaked_out_body, x: 88.85, y: 305.9, pin: [57.6, 66.9], turn: -11.4968 }, { x: 97.4, y: 297.3, turn: 0 }, { x: 96.9, y: 297.85, scale: 0.9999, turn: -0.5543 }],
  [{ part: girl_freaked_out_arm_front, x: 109.25, y: 271.6, pin: [7.5, 5.2], scale: [1.0015, 0.9988], skew: [31.8417, 30.5962] },
    { x: 124.25, y: 267.85, pin: [7.5, 5.4], scale: 1, turn: -2.4513, skew: [0, 0] }, { x: 123.2, y: 268.05, pin: [7.4, 5.2], scale: [0.9999, 0.9998], turn: 1.8113 }],
];
/**
 * Each part starts bent, is upright at frame 4 and at rest from 11 on. A move lists only what
 * changes, so the rest pose is incomplete by itself. That is why Kid2b lays bent, upright and rest
 * over one another: without the upright step the back leg, for one, would keep its bent skew of
 * -10.5752.
 */
export const Kid2 = clip({ frames: 150, space: [-62.6, -87.6, 410.6, 527.3], rows: [
  shadowUnderHer,
  ...figure.map(([bent, upright, rest]): Cue => ({ ...bent, moves: { '0-4': { ...upright, ease: 'in' }, '4-11': { ...rest, ease: 'out' } } })),
] });
/** The same at rest: only her head goes on. */
export const Kid2b = clip({ space: [-31.3, -22.6, 376, 462.1], rows: [shadowUnderHer, ...figure.map(([bent, upright, rest]): Cue => ({ ...bent, ...upright, ...rest }))] });
