/**
 * The swing. It takes 40 frames to and fro, but Mina nods and kicks in 39: so no two swings are quite alike, and only after
 * 39 of them she is in step again.
 */
import * as mina from '../../cast/children/mina.ts';
import { block, fit, limb, oval, shape } from '../../cast/kit.ts';
import { shadeOnSand, shadow } from '../../cast/things/shadows.ts';
import { type Clip, clip, type Cue, drawing, type Fill, mounted, type Move, picture } from '../../stage/index.ts';
import { girlHead, swingBody1, swingHand } from './mina.ts';

/**
 * The sizes are those of the sheets on which the two pictures are drawn, 104 by 457 and 495 by
 * 485.
 */
export const Bitmap2 = picture('Bitmap2.png', 104, 457), Bitmap3 = picture('Bitmap3.png', 495, 485);
/**
 * In the swing below the frame comes first and its front leg last, so that Mina passes between
 * them.
 */
export const swingFG = mounted(Bitmap2), swingBG2 = mounted(Bitmap3);

/**
 * At its ends the limb is 30 across plus its thickness of 3.4, nearly the 33.5 of the box, so fit
 * hardly stretches it. The near rope is fitted into the same box.
 */
export const Swing_Rope = drawing([0, 0, 33.5, 322.8], () => [['#FFFFFF', fit(limb([[0, 0, 3.4], [16, 160, 3.4], [30, 320, 3.4]]), 0, 0, 33.5, 322.8)]]);
/**
 * swinging takes a Clip, so the drawing is mounted before it goes there.
 */
export const swingRopeBG = mounted(Swing_Rope);
/**
 * White with no opacity, so that the fade in the near rope changes only how much is seen, never
 * the colour.
 */
const clear = 'rgba(255,255,255,0)';
/** Where it would cross her laughing face, it is left out: she has her head before it. She nods, so it fades out where her hat begins. */
export const SwingRope_FG = drawing([0, 0, 33.5, 322.8], () => [
  [{ line: [0, 0, 0, 322.8], stops: [[0.298, '#FFFFFF'], [0.336, clear], [0.5, clear], [0.6, '#FFFFFF']] }, fit(limb([[0, 0, 3.4], [5.6, 56, 3.4], [11, 111, 3.4]]) + limb([[27.1, 277, 3.4], [28.5, 298, 3.4], [30, 320, 3.4]]), 0, 0, 33.5, 322.8)],
]);

/**
 * Drawn round its own middle: half of 114.7 to the left and half of 23.1 above.
 */
export const Tween9 = drawing([-57.3, -11.5, 114.7, 23.1], () => [[shadeOnSand, oval(-57.3, -11.5, 114.7, 23.1)]]);
/**
 * Scaled by 0.8276, the width of 114.7 becomes 94.9, and 47.45 is half of that, so the shadow just
 * fills its box.
 */
export const girlShadow2 = drawing([0, 0, 94.9, 19.2], () => [{ part: Tween9, x: 47.45, y: 9.55, scale: 0.8276 }]);
export const SwingShadow = mounted(girlShadow2);

/** Both lower legs, from the knees down. */
export const swinglegs = drawing([0.2, 0, 46.5, 60.1], () => [
  [mina.skin, oval(13.8, -2.6, 14.6, 14)],
  { part: mina.hangingLeg, x: 29.65, y: 29, pin: [33.2, 52.9], scale: [0.5422, 0.5423], turn: -0.4466 },
  [mina.skin, oval(3.4, -1, 14.8, 14)],
  { part: mina.nearLeg, x: 19.3, y: 31.65, pin: [32.9, 53], scale: [0.5422, 0.5423], turn: -0.4466 },
]);
export const swingHead = mounted(girlHead);

/**
 * Body, rope and hand keep still in here; only head and legs move, out by frame 19 and back to
 * their first values at 38. The head turns about a pin near its lower edge, the legs about one at
 * the knees. The hand comes after the rope, so the fingers close over it. With 39 frames against
 * the swing's 40, both start together again after 1560; equal lengths would tie every nod to the
 * same point of the swing.
 */
export const swingRopeFG = clip({ frames: 39, space: [-69.3, 0, 194.4, 363.6], rows: [
  { part: swingBody1, x: 41.1, y: 318.25, pin: [59.5, 79.1], scale: [1.0646, 0.887], skew: [-4.413, -0.4582] },
  { part: swingHead, x: 24.95, y: 253.1, pin: [85.9, 149.4], scale: 0.9999, turn: 7.9943, moves: {
    '0-19': { x: 24.9, y: 253.15, pin: [85.9, 149.5], scale: 1, turn: -5.2208, ease: 'in' },
    '19-38': { x: 24.95, y: 253.1, pin: [85.9, 149.4], scale: 0.9999, turn: 7.9943, ease: 'in' },
  } },
  { part: SwingRope_FG },
  { part: swinglegs, x: 61.95, y: 301.6, pin: [7.8, 6.5], turn: 23.481, moves: {
    '0-19': { x: 63.3, y: 311.7, turn: -38.0814, ease: 'out' },
    '19-38': { x: 61.95, y: 301.6, turn: 23.481, ease: 'out' },
  } },
  { part: swingHand, x: 27.75, y: 292.9, pin: [11, 11.8] },
] });

/** What goes to and fro with the swing: at the left end, lowest, at the right end, lowest again, and back. */
const swinging = (part: Clip, [left, lowest, right, again, back]: readonly [Move, Move, Move, Move, Move]): Cue => ({ part, ...left, moves: {
  '0-9': { ...lowest, ease: 'in' }, '9-19': { ...right, ease: 'out' }, '19-29': { ...again, ease: 'in' }, '29-39': { ...back, ease: 'out' },
} });

/**
 * Each key names only what changes, so what was changed has to be set back: the shadow's last key
 * says scale 1 again, and the far rope clears its skew when it goes over to turn, and its turn
 * before it goes back to skew. The ropes are pinned near their upper ends and hang from there. The
 * first and last keys agree or nearly so, which hides the start of a new round.
 */
export const Swing = clip({ frames: 40, space: [-246, -242.3, 495, 485.3], rows: [
  { part: swingBG2, x: 1.5, y: 0.5, pin: [247.5, 242.5] },
  swinging(SwingShadow, [
    { x: -111.6, y: 144.45, pin: [47.5, 9.6] }, { x: -14.45, y: 162.45, scale: 1.0998 }, { x: 93.45, y: 182.45, scale: 1.2108 },
    { x: -9.15, y: 163.35, pin: [47.5, 9.5], scale: 1.1053 }, { x: -111.6, y: 144.45, pin: [47.5, 9.6], scale: 1 },
  ]),
  swinging(swingRopeBG, [
    { x: 10.35, y: -229.2, pin: [2.8, 4.4], scale: [0.9881, 0.9567], skew: [25.8654, 22.1892] },
    { y: -228.9, pin: [2.7, 4.3], scale: [1, 0.8964], turn: 1.2261, skew: [0, 0] },
    { x: 10.4, pin: [2.8, 4.3], scale: [1, 0.8572], turn: -18.9587 },
    { x: 10.35, pin: [2.7, 4.3], scale: [1, 0.8964], turn: 0 },
    { x: 10.3, y: -229.3, pin: [2.7, 4.4], scale: [0.9881, 0.9532], skew: [25.3738, 21.6969] },
  ]),
  swinging(swingRopeFG, [
    { x: -28, y: -228.5, pin: [2.7, 2.3], scale: [0.9851, 0.9278], skew: [26.8078, 22.7827] },
    { skew: [1.358, -2.6652] },
    { x: -28.05, y: -228.6, pin: [2.7, 2.2], skew: [-18.9275, -22.9517] },
    { y: -228.55, skew: [0.8133, -3.2108] },
    { x: -28, y: -228.5, pin: [2.7, 2.3], skew: [26.8078, 22.7827] },
  ]),
  { part: swingFG, x: -136, y: -7.5, pin: [52, 228.5] },
] });

// The frame as it was before it became a picture.
const steel = (x: number, width: number): Fill => ({ line: [x, 0, x + width, 0], stops: [[0, '#AFAFAF'], [0.4, '#D4D4D4'], [0.7, '#CFCFCF'], [1, '#FFFFFF']] });
/**
 * steel takes the left edge and the width of the piece it fills, in the drawing's own coordinates:
 * the cap begins at 78 and is 26 wide, so its shine runs from 78 to 104.
 */
export const swingFrameFG = drawing([0, 0, 104.2, 456.6], () => [
  [steel(0, 104.2), shape([[78, 0, 8], [104.2, 0, 8], [28, 456.6, 8], [0, 456.6, 8]])],
  [steel(78, 26), oval(78, 0, 26, 26)],
]);
/**
 * The shadow lies at the bottom. Crossbar and back leg share one fill, whose shine runs over the
 * whole width; the front leg has its own, from 340 to 340 + 154.7 = 494.7.
 */
export const swingBG = drawing([0, 0, 494.7, 484.6], () => [
  shadow(0, 460, 160, 24.6),
  [{ line: [0, 0, 494.7, 0], stops: [[0, '#AFAFAF'], [1, '#FFFFFF']] }, block(140, 0, 360, 22, 8) + limb([[352, 12, 16], [246, 352, 14]])],
  [steel(340, 154.7), shape([[340, 0, 8], [364, 0, 8], [494.7, 400, 8], [470, 400, 8]])],
]);
