/** Pelko starts back as his tower falls. He stands there, blinks, shuts his eyes and gathers himself: something is coming. */
import { limb, oval, put, shape } from '../../cast/kit.ts';
import { blink as lids, green, mouth, sleeve } from '../../cast/pelko/index.ts';
import { clip, type Cue, drawing } from '../../stage/index.ts';
import { Alien_arm_back_surprised, Alien_arm_front_surprised, Alien_surprised_overall_body, mouthSurprise } from './pelko.ts';

/**
 * The same shade as the folds of the surprised arms, held separately; keep the two alike, as both
 * kinds of arm appear in one scene.
 */
const fold = '#64A231';

/**
 * A mouth of its own, so that it can come on at the frame on which the gasping one leaves.
 */
export const mouthFrown = drawing([-1, -1, 53.7, 18.4], () => mouth('drooping', 25.8, 9, 50, 15, 0, 1.4));
// His arms, drawn in: the elbows stand out like handles, the fists meet under his chin.
export const arm_front_antic = drawing([0, 0, 148.3, 74.3], () => [
  [green, limb([[108, 18, 25], [133, 38, 25], [126, 58, 24], [76, 61, 23], [16, 43, 22], [-6, 33, 19]])],
  [fold, limb([[119, 56, 1], [127, 50, 3], [128, 41, 1]])], // the crook of his arm
  [sleeve, shape([[84, 16], [98, 0], [122, 4], [141, 24, 5], [122, 45, 5], [104, 36], [88, 32]])],
]);
/**
 * Separate from the arm because the fist turns on its own, by 45 degrees, while the arm hardly
 * moves.
 */
export const anticHand = drawing([0, 0, 47.6, 52.1], () => {
  const fist = shape([[10, 8], [26, 0.6], [42, 7], [47.4, 24], [42, 42], [26, 51.6], [9, 45], [0.6, 27]]);
  // Three short strokes, each 14 long, thin at the ends and thicker in the middle: the first runs
  // from 17, 14 over 24, 15 to 31, 14. The exclamation marks are for the type checker, which
  // cannot tell that each pair holds two numbers.
  const knuckles = [[17, 14], [13, 25], [17, 36]].map(([x, y]) => limb([[x!, y!, 1], [x! + 7, y! + 1, 3], [x! + 14, y!, 1]])).join('');
  // The same outline twice, the green one smaller and shifted: the top edge goes from 0.6 to about
  // 4 and the right edge from 47.4 to 44, so a dark rim is left on those two sides.
  return [[fold, fist], [green, put(fist, -1.5, 3.4, 0, 0.96)], [fold, knuckles]]; // its edge sets it off from his chin
});
/**
 * The sleeve is painted over the skin, so it hides where the arm begins.
 */
export const arm_back_antic = drawing([0, 0, 81.1, 67.6], () => [
  [green, limb([[62, 20, 24], [26, 26, 24], [13, 42, 23], [30, 55, 22], [72, 56, 20]])],
  [sleeve, shape([[44, 8, 5], [66, 0, 6], [80, 8], [80, 28], [52, 35, 5], [42, 24]])],
]);
/**
 * A function, so the lids are built when the drawing below asks for its rows. It uses the same box
 * as that drawing, so the rows can be taken over without a shift.
 */
const shutEyes = () => lids([-3.2, -2.9, 119.7, 82.8], [
  { x: 31.4, y: 29.8, pin: [34.9, 36.7], scale: [0.7664, 0.8799], skew: [23.2912, 23.9097] },
  { x: 86.25, y: 46.65, pin: [34.1, 37], scale: [0.8504, 0.9309], skew: [16.3275, 14.3744] },
], '#78B149');
/** His own green beneath hides the shade that his pupils throw beside his eyes. */
export const blink = drawing([-3.2, -2.9, 119.7, 82.8], () => [[green, oval(-3, 20, 46, 50) + oval(52, 32, 50, 50)], ...shutEyes().rows()]);

/**
 * Arms and mouth change on these ranges, and they must meet: an overlap would give him four arms,
 * a gap none. Together they fill frames 0 to 70, all 71 of the clip.
 */
const startled: Cue['on'] = '0-54', gathering: Cue['on'] = '55-70';

/**
 * He leans away by frame 5, swings past his pose by 12 and settles by 18; from 55 he sinks to
 * 0.9512 of his height. The arms swing opposite ways, about 18.7 and -18.4 degrees. Mouth and lids
 * are not fixed to the body, so their numbers repeat its motion: change the body's moves and
 * theirs must follow. The lids jump to a new place on 30, after frames on which they were hidden.
 * Back arms come before the body and front arms after it, which keeps them on the right side of
 * him.
 */
export const Pelko2 = clip({ frames: 71, space: [33.4, -28.5, 425.5, 463.1], rows: [
  { part: arm_back_antic, on: gathering, x: 215.5, y: 231, pin: [65.5, 11.8], scale: [1, 1.0019], skew: [20.0464, 16.5137],
    moves: { '55-70': { x: 215.45, y: 231.05, pin: [65.4, 11.8], scale: 1, turn: -8.7221, skew: [0, 0], ease: 'out' } } },
  { part: Alien_arm_back_surprised, on: startled, x: 271.6, y: 248.2, pin: [228.4, 158.5], moves: {
    '0-5': { y: 248.15, pin: [228.5, 158.5], turn: -3.6911, ease: 'out' },
    '5-12': { y: 248.3, pin: [228.5, 158.6], turn: 18.697, ease: 'in' },
    '12-18': { y: 248.15, pin: [228.4, 158.5], turn: 11.701, ease: 'out' },
  } },
  { part: Alien_surprised_overall_body, x: 275.65, y: 416.05, pin: [267.6, 405.8], turn: -5.6904, moves: {
    '0-5': { x: 275.6, pin: [267.6, 405.7], turn: -7.4232, ease: 'out' },
    '5-12': { x: 275.65, y: 416, pin: [267.6, 405.8], turn: -2.7384, ease: 'in' },
    '12-18': { y: 416.05, turn: -5.6904, ease: 'out' },
    '55-70': { y: 417.4, scale: [0.9995, 0.9512], turn: 0, skew: [-5.9833, -5.4119], ease: 'out' },
  } },
  { part: mouthSurprise, on: startled, x: 255.95, y: 212.85, pin: [21.6, 8.5], moves: {
    '0-5': { x: 249.85, y: 213.55, turn: -1.7331, ease: 'out' },
    '5-12': { x: 266.3, y: 212.1, pin: [21.5, 8.5], turn: 2.952, ease: 'in' },
    '12-18': { x: 255.95, y: 212.85, pin: [21.6, 8.5], turn: 0, ease: 'out' },
  } },
  { part: mouthFrown, on: gathering, x: 250.9, y: 217.6, pin: [25.8, 8.2], moves: { '55-70': { x: 251.55, y: 225.55, ease: 'out' } } },
  { part: Alien_arm_front_surprised, on: startled, x: 322, y: 255.25, pin: [241.1, 79.8], moves: {
    '0-5': { x: 321.95, turn: 2.4714, ease: 'out' },
    '5-12': { x: 322.05, y: 255.2, pin: [241.2, 79.8], turn: -18.4045, ease: 'in' },
    '12-18': { x: 322, y: 255.25, pin: [241.1, 79.8], turn: -10.7108, ease: 'out' },
  } },
  { part: anticHand, on: gathering, x: 210.7, y: 272, pin: [23.8, 26], moves: { '55-70': { x: 226.5, y: 270.85, turn: -45, ease: 'out' } } },
  { part: arm_front_antic, on: gathering, x: 347.65, y: 251.5, pin: [104.6, 9.7], moves: { '55-70': { x: 347.7, scale: [1.0022, 0.9991], skew: [8.501, 5.5426], ease: 'out' } } },
  { part: blink, on: ['0-6', '30-32', '35-37', gathering], x: 263.9, y: 166.7, pin: [56.9, 38.5], turn: -4.1994, moves: {
    '0-5': { x: 256.5, y: 167.15, pin: [57, 38.5], turn: -5.933, ease: 'out' }, 6: { x: 257.5, y: 167.05 },
    30: { x: 266.45, y: 166.4 }, '55-70': { y: 180.05, scale: [0.9995, 0.9512], turn: 0, skew: [-6.2385, -5.6424], ease: 'out' },
  } },
] });
