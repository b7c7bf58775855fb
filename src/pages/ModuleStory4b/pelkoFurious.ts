/** Pelko hops with rage: up, down, and steam shoots out of both sides of his orange head. */
import { heroPupil, mouth } from '../../cast/pelko/index.ts';
import { steam } from '../../cast/things/steam.ts';
import { type Clip, clip, type Cue, drawing, flipBook, type Move, type Pair } from '../../stage/index.ts';
import { Alien_angry_arm_back, Alien_angry_arm_front, Alien_angry_body, angryEye1, angryMouth1, PelkoAngryFcae } from './pelko.ts';

/**
 * A little smaller than angryMouth1, 84 by 38.5 against 85 by 41. Alien_angry_mouth swaps the two,
 * and the difference in size is part of the trembling.
 */
export const angryMouth2 = drawing([-1, -1, 86.1, 41.1], () => mouth('snarling', 42, 19.5, 84, 38.5));

// His pupils and his mouth tremble: every second frame they are a little different.
export const alien_angry_eyes = clip({ frames: 4, space: [-8.3, -6.4, 90.8, 45.5], rows: flipBook(4, {
  0: [{ part: angryEye1, x: 42.1, y: 11.1, pin: [42.1, 11.1] }],
  2: [
    { part: heroPupil, x: 7.95, y: 13.6, pin: [13.7, 20.9], scale: [0.7734, 0.8059], skew: [8.0976, -169.0341] },
    { part: heroPupil, x: 60.8, y: 11.5, pin: [13.8, 21.2], scale: [0.7746, 0.8075], skew: [7.8574, -166.5923] },
  ],
}) });
/**
 * The second mouth is pinned by its own middle and lands at 43.7, 22, which is 1.1 to the right of
 * the first one and 1.2 below it. The poses start at frames 0 and 2, so they share the four frames
 * evenly.
 */
export const Alien_angry_mouth = clip({ frames: 4, space: [-0.7, -0.7, 87.2, 43.1], rows: flipBook(4, {
  0: [{ part: angryMouth1, x: 42.6, y: 20.8, pin: [42.6, 20.8] }],
  2: [{ part: angryMouth2, x: 43.7, y: 22, pin: [42, 19.5] }],
}) });
/**
 * The head sits on its own pin, so the mouth and eyes are placed in the head's coordinates. They
 * follow it in the list because they must be painted over it. Sixty frames hold fifteen whole
 * rounds of the four-frame trembling.
 */
export const alien_angry_face = clip({ frames: 60, space: [0, 0, 191.3, 187.7], rows: [
  { part: PelkoAngryFcae, x: 95.6, y: 93.9, pin: [95.6, 93.9] },
  { part: Alien_angry_mouth, x: 124.15, y: 129, pin: [42.6, 20.8] },
  { part: alien_angry_eyes, x: 148.9, y: 68.65, pin: [42.1, 11.1] },
] });

/**
 * The order matters: hopping takes the poses by position, and since they share one type, two
 * swapped poses would still compile. He starts crouched, and both the crouch and the upright pose
 * come back after the landing. The second crouch puts the first pin back, because the poses in
 * between may have changed it: the back arm goes from 2.3, 2.9 to 2.3, 2.8 and then 2.4, 2.9.
 * After frame 29 the settled pose stays.
 */
type Keys = readonly [crouched: Move, inTheAir: Move, upright: Move, settled: Move];
/** What hops along: he crouches, shoots up, lands, gives at the knees and comes to rest. */
const hopping = (part: Clip, pin: Pair, [crouched, inTheAir, upright, settled]: Keys): Cue => ({ part, pin, ...crouched, moves: {
  '0-4': { ...inTheAir, ease: 'out' }, '4-9': { ...upright, ease: 'in' },
  '9-13': { ...crouched, pin, ease: 'out' }, '13-18': { ...upright, ease: 'in' }, '18-29': { ...settled, ease: 0.97 },
} });

/**
 * Four parts go through hopping, so they share its beats and stay together, though not by the same
 * height: the body rises from 399.8 to 338.65, about 61, and the head from 244.2 to 165.75, about
 * 78. The steam does not hop. It starts at frame 9, when he has landed, since before that it would
 * hang in the air apart from his head, and it runs to the last frame, 173. Its rows stand before
 * the head, which covers the roots of the clouds, and the front arm covers the rest.
 */
export const Pelko5 = clip({ frames: 174, space: [-33.7, -96, 323.6, 517.6], rows: [
  hopping(Alien_angry_arm_back, [2.3, 2.9], [
    { x: 181.45, y: 206.1, scale: [1.0177, 0.9717], skew: [-21.6911, -21.6911] },
    { x: 190.45, y: 129, pin: [2.3, 2.8], scale: [1.046, 1.0136], skew: [16.4087, 36.1108] },
    { x: 190.45, y: 197.9, pin: [2.4, 2.9], scale: 1, skew: [0, 0] },
    { x: 188.1, y: 199.9, pin: [2.2, 2.9], scale: [1.0041, 0.9926], skew: [-16.7691, -16.7691] },
  ]),
  hopping(Alien_angry_body, [171, 424.3], [
    { x: 151.9, y: 399.8, scale: [1.0176, 0.9717], skew: [0, 0] },
    { x: 152.1, y: 338.65, scale: [0.9848, 1.0164], skew: [0, 4.3124] },
    { x: 151.4, y: 399.15, scale: 1, skew: [0, 0] },
    { x: 151.55, y: 399.3, scale: [1.0044, 0.9929] },
  ]),
  { part: steam, on: '9-173', x: 22.25, y: 115.6, pin: [1.4, 53.4], scale: [0.7313, 1.3161], skew: [76.969, -101.8729] },
  { part: steam, on: '9-173', x: 204.3, y: 171.1, pin: [1.4, 53.3], scale: [0.7313, 1.3291], skew: [-90.098, 91.0581] },
  hopping(alien_angry_face, [110.8, 169.7], [
    { x: 126.95, y: 244.2, scale: [1.0176, 0.9717] },
    { x: 125.5, y: 165.75, scale: [0.982, 1.0164] },
    { x: 128.1, y: 236.35, scale: 1 },
    { x: 127.85, y: 238.35, scale: [1.0044, 0.9929] },
  ]),
  hopping(Alien_angry_arm_front, [81.9, 23.1], [
    { x: 74.7, y: 246.7, scale: [1.0176, 0.9717], skew: [20.722, 20.722] },
    { x: 77.7, y: 173.45, pin: [82, 23.1], scale: [1.0069, 1.0099], skew: [-25.2068, -36.2281] },
    { x: 75.5, y: 241.55, pin: [81.9, 23.1], scale: 1, skew: [0, 0] },
    { x: 75.3, y: 242.9, scale: [1.0041, 0.9926], skew: [19.7859, 19.7859] },
  ]),
] });
