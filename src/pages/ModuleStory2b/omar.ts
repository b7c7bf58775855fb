/** Omar in the sandpit looks down at the rocket, then wants it back. */
import { omarsHead } from '../../cast/children/capped.ts';
import { blush, farEye, roundEye } from '../../cast/children/face.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { oval } from '../../cast/kit.ts';
import { type Clip, clip, drawing } from '../../stage/index.ts';

/**
 * Draws Omar's head in three moods and lays a short blink over two of them. lookingDown keeps
 * face, cap, ear and eyes in place and takes just the look, so the calm and the startled head can
 * replace each other without a jump; the wanting head has its own places. Both pupils of
 * lookingDown share the size and tilt given here and differ in position alone. The lids are fitted
 * to the eyes of one head and must move with them.
 */
const down = { scale: [0.9193, 1.1693], skew: [-2.1187, 2.1699] } as const;
/** He looks down to the left. */
const lookingDown = (look: Clip): Clip => drawing([0, 0, 251.5, 256.3], () => omarsHead({
  look,
  face: { x: 124.3, y: 147.65, pin: [156.4, 133.3], scale: [0.7103, 0.7102], skew: [9.4407, -170.5555] },
  features: { x: 122, y: 155, pin: [156.4, 133.3], scale: [0.7103, 0.66], skew: [9.4407, -170.5555] }, // the brows look out under the cap
  cap: { x: 142.9, y: 64.5, pin: [54.5, 28.2], scale: 1.8956, skew: [6.2592, -173.7408] },
  ear: { x: 194.5, y: 171.95, pin: [17.6, 25.2], scale: [0.7103, 0.7139], skew: [3.6112, 9.4445] },
  inside: [191.25, 169.7],
  eyes: [
    { x: 101.95, y: 142.25, pin: [35.5, 35.7], scale: [0.7989, 0.9692], skew: [4.316, 6.3731] },
    { x: 30.45, y: 133.6, pin: [36, 36.9], scale: [0.7623, 0.8824], skew: [2.7613, -170.5614] },
  ],
  pupils: [{ x: 69.5, y: 137.5, ...down }, { x: 19.5, y: 130.5, ...down }],
}));
export const boyWaitFace = lookingDown(omar.look('turned', 'calm', 'talking'));
export const Boy_surprised = lookingDown(omar.look('turned', 'startled', 'gaping'));

/**
 * The features lie lower and flatter than the face. Leaving out the tilt, a point 100 above the
 * pin comes to 145.55 - 71 = 74.5 on the face, but to 155 - 66 = 89 in the features. Both use the
 * same pin, and a change to one pin has to be made to the other.
 */
export const BoyWantsHead = drawing([0, 0, 246.9, 249.2], () => [
  ...omarsHead({
    look: omar.look('turned', 'wanting'),
    face: { x: 120.35, y: 145.55, pin: [156.6, 133.3], scale: 0.7103, skew: [6.4662, -173.5338] },
    features: { x: 118.5, y: 155, pin: [156.6, 133.3], scale: [0.7103, 0.66], skew: [6.4662, -173.5338] },
    cap: { x: 139.6, y: 61.15, pin: [54.6, 28.2], scale: 1.8956, skew: [4.3442, -175.6558] },
    ear: { x: 191.9, y: 166.1, pin: [17.7, 25.4], scale: [0.7103, 0.714], skew: [0.6306, 6.4662] },
    inside: [188.45, 163.95],
    eyes: [
      { x: 104.6, y: 141.2, pin: [35.8, 36.1], scale: 0.9707, turn: 2.2668 },
      { x: 28.15, y: 132.6, pin: [35.6, 36.6], scale: [0.8251, 0.9772], skew: [3.9862, -169.3351] },
    ],
    pupils: [
      { x: 68.25, y: 130.15, scale: [1.0123, 1.2559], skew: [3.2416, 4.7711] },
      { x: 40.75, y: 127.75, scale: [0.903, 1.2559], skew: [12.0868, -169.4426] },
    ],
  }),
  { part: blush, x: 128.25, y: 196.95, pin: [11.8, 9.2], scale: 0.9624, turn: 22.2039, alpha: 0.5898 },
]);

// Skin beside the near lid: there the shadow of his pupil would look out.
export const boyBlink1 = drawing([0, 0, 112.2, 70.6], () => [
  [omar.skin, oval(47.5, 19, 42, 47)],
  ...closed(farEye, '#A1885D', { x: 17.75, y: 28.55, pin: [36, 36.9], scale: [0.785, 0.9088], skew: [2.761, -170.5622] }),
  ...closed(roundEye, '#A1885D', { x: 88.75, y: 36.6, pin: [35.5, 35.6], scale: [0.8172, 0.9913], skew: [4.3158, 6.3734] }),
]);
/**
 * The skin goes first so that the lids lie over it; its centre at x 51 falls between the eyes at
 * 20.1 and 97.15.
 */
export const BoyBlink2 = drawing([0, 0, 124.8, 73.3], () => [
  [omar.skin, oval(51, 24, 42, 47)],
  ...closed(farEye, '#A28865', { x: 20.1, y: 31.55, pin: [35.6, 36.5], scale: [0.8471, 1.0033], skew: [3.9864, -169.335] }),
  ...closed(roundEye, '#A28865', { x: 97.15, y: 40.35, pin: [35.8, 36.1], scale: 1.0144, turn: 2.2665 }),
]);
/**
 * The lids are shifted by 69.05 - 56.1 = 12.95 and 140.5 - 35.3 = 105.2, so the near one goes from
 * 88.75, 36.6 to 101.7, 141.8, onto the eye at 101.95, 142.25.
 */
export const Boy_Normal = clip({ frames: 108, space: [0, 0, 251.5, 256.3], rows: [
  { part: boyWaitFace },
  { part: boyBlink1, on: '58-61', x: 69.05, y: 140.5, pin: [56.1, 35.3] },
] });
/**
 * This head needs BoyBlink2: its near eye has scale 0.9707, and the near lid of boyBlink1, at
 * 0.8172 across, would leave the rim showing. The lid here has 1.0144.
 */
export const BoyWants = clip({ frames: 103, space: [0, 0, 246.9, 249.2], rows: [
  { part: BoyWantsHead },
  { part: BoyBlink2, on: '58-61', x: 71, y: 137.5, pin: [62.4, 36.6] },
] });
