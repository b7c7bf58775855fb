/** Miss Rosa asks what friends do with something nice, Greta at her hand. When all have grapes she steps back. */
import { atHand, farArm, ownBowl, raisedArm } from '../../cast/children/atHand.ts';
import { childEar, childFace, farEye, gaze, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { oval, rectangle } from '../../cast/kit.ts';
import { handInHand, sideways } from '../../cast/rosa.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

/**
 * sharing.ts lays this drawing in two rows at one place, frames 0-38 without a name and 39-675
 * with one, so a change here shows in both. Her shadow goes in as an argument, where the other
 * drawings list it as a row. On frame 676 Teacher2 takes her place with a different space and pin,
 * so the two need separate placements.
 */
export const Teacher1 = handInHand([0, 107, 224, 688.7], shadow(75.85, 747.6, 140.6, 47.9));
/** Still sideways, so that no wide window cuts her in half; her hands lie behind her back. */
export const Teacher2 = drawing([-18.8, 0, 224.7, 792.7], () => [shadow(-34, 742.9, 136, 47.9), ...sideways(9, 109.5, 12)]);

/**
 * Rows are painted in order, so the shadow comes first and lies under her. Two skew angles about
 * 180 degrees apart mirror a part: the face has -14.9991 and 165.0038, a mirrored face leaning by
 * 15 degrees, and the second ear repeats the pair. Ears, eyes, pupils and cheeks have numbers of
 * their own, so a new place for the face needs new ones for them too. The laughing pose below
 * passes no eyes or pupils.
 */
export const GirlTeacher1 = drawing([-114.6, -52.2, 291.3, 413.2], () => [
  shadow(-44.1, 332.3, 156.5, 28.6),
  ...atHand('calm', 'talking', {
    x: -4.4, y: -3.85,
    legs: [{ x: 20.9, y: 293.4, scale: [1.0164, 1.0163], pin: [32.6, 52.6] }, { x: 46.15, y: 300.45, scale: [1.0164, 1.0163], pin: [25.7, 52] }],
    dress: { x: 46.2, y: 224.8, scale: [1.155, 1.1543], pin: [37.4, 48.4] },
    face: { x: 27.85, y: 75.1, scale: [0.7654, 0.7655], skew: [-14.9991, 165.0038], pin: [154.8, 130.8] },
    ears: [{ x: 151.2, y: 58.15, scale: [0.7654, 0.7655], turn: -14.9991, pin: [16.5, 25.1] }, { x: -89.55, y: 122.15, scale: [0.7654, 0.7655], skew: [-14.9991, 165.0038], pin: [18.2, 26.6] }],
    eyes: [{ x: -18.55, y: 86.25, scale: [1.0458, 1.0457], skew: [-10.7864, 169.1972], pin: [38.5, 38.1] }, { x: 68.9, y: 63.2, scale: 1.046, turn: -19.2081, pin: [36, 36.5] }],
    pupils: [{ x: 10.15, y: 49.6, scale: [1.0911, 1.3534], skew: [-17.2685, 161.2149] }, { x: 49.2, y: 39.65, scale: [1.0909, 1.3535], skew: [-16.4317, -14.9125] }],
    cheeks: [[83.6, 117.2], [-15.4, 140.1]],
  }),
]);
/** We share! */
export const GirlTeacher2 = drawing([-112.4, -48.1, 290.9, 413.3], () => [
  shadow(-43.7, 336.5, 156.5, 28.6),
  ...atHand('merry', 'laughing', {
    x: -2.4,
    legs: [{ x: 22.85, y: 297.2, scale: 1.0145, pin: [32.9, 52.2] }, { x: 48, y: 304.45, scale: 1.0145, pin: [25.8, 52.1] }],
    dress: { x: 47.95, y: 228.5, scale: [1.1528, 1.1522], pin: [37.3, 48.2] },
    face: { x: 30.3, y: 80, scale: [0.7639, 0.7641], skew: [-14.9989, 165.0022], pin: [154.5, 132.2] },
    ears: [{ x: 152.65, y: 62.45, scale: [0.7639, 0.7641], turn: -14.9989, pin: [16.1, 24.7] }, { x: -87.25, y: 126.35, scale: [0.7639, 0.7641], skew: [-14.9989, 165.0022], pin: [17.9, 26] }],
    cheeks: [[87.1, 122.8], [-11.9, 145.8]],
  }),
  ['#F8D5A5', oval(-44, 97.8, 5, 5)], // a lash would show beside Ken's cheek
]);
/** She turns to Pelko. */
export const GirlTeacher3 = drawing([-78.4, -25.4, 242.9, 390.4], () => {
  // One place serves five rows: locks, far lock, face, fringe and look. They shift together when
  // it changes, but the eyes, pupils and ear carry their own numbers and must be moved by hand.
  // The skew is a plain mirroring, 0.0025 against -179.9975, with no lean. Without "as const" the
  // skew and pin would widen from pairs to number arrays of unknown length.
  const face = { x: 42.8, y: 77.05, scale: 0.7127, skew: [0.0025, -179.9975], pin: [155.8, 132.4] } as const;
  return [
    { part: farArm, x: -16.6, y: -5.9 },
    { part: greta.locks.turned, ...face }, { part: greta.farLock, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: roundEye, x: 26.05, y: 75.2, scale: 0.9739, turn: -4.1961, pin: [35.1, 36.8] },
    gaze({ x: -12, y: 59, scale: [1.0158, 1.2601], skew: [-3.2183, -1.6906] }),
    { part: farEye, x: -46, y: 75.7, scale: [0.977, 0.95], skew: [0, 180], pin: [33.9, 37.6] },
    gaze({ x: -43.85, y: 58.65, scale: [0.9061, 1.26], skew: [5.6239, -175.9005] }),
    { part: greta.look('turned', 'calm'), ...face },
    shadow(-48.4, 336.3, 156.5, 28.6),
    { part: greta.farLeg, x: 17.5, y: 296.15, scale: 1.0786, skew: [0, 180], pin: [31.6, 52.5] },
    { part: greta.nearLeg, x: 42.15, y: 303, scale: 1.0786, skew: [0, 180], pin: [29.3, 52.6] },
    { part: greta.body, x: 46.05, y: 222.7, scale: 1.2251, skew: [0, 180], pin: [37.4, 48.1] },
    { part: ownBowl, x: -15.8, y: -6.5 },
    { part: childEar, x: 128.7, y: 87.8, scale: [0.5809, 0.5839], skew: [-5.8286, 0.003], pin: [17.7, 25.7], inside: rectangle([124, 70, 10, 36]) }, // behind her arm
    { part: raisedArm, x: -7.1, y: -8.8 },
  ];
});
