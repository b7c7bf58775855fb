/** Omar on the podium: scared, with his hands at his chin, or proud, with his hands on his hips. */
import { childEar, childFace, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { arm } from '../../cast/hands.ts';
import { at, block, fit, limb, mirror, oval, type Point, put, shape } from '../../cast/kit.ts';
import { star } from '../../cast/star.ts';
import { clip, drawing, type Paint, type Tint } from '../../stage/index.ts';
import { Boy01_Back, omarsBack } from './behind.ts';
import { foot, shade } from './standing.ts';

/**
 * Used by both the scared and the proud drawing.
 */
const leather = { shoe: '#A19683', laces: '#766D61' };

/**
 * mirror completes a half outline about x 37, so [65, 86.6] also gives [9, 86.6], and fit then
 * stretches the whole into its box. The legs start at 98 but the blue shape reaches down to about
 * 108.8, so it has to come after them to hide their tops.
 */
export const Boy01_Body_Front = drawing([7.6, 0.9, 58.9, 117.2], () => [
  ['#F5FCF1', fit(shape(mirror([[37, 8], [49, 0, 3], [54, 8], [37, 18]], 37)), 20, 6, 34, 18)],
  ['#FFE02F', fit(shape(mirror([[37, 20], [49, 14], [57, 20], [62, 50], [65, 86.6, 1], [37, 87]], 37)), 8.5, 14, 57, 72)],
  [omar.skin, oval(25.6, 0.9, 23, 21, 0.4) + block(19, 98, 34, 118, 3) + block(40, 98, 55, 118, 3)],
  ['#99CADE', fit(shape([[9, 85, 0], [65, 85, 0], [66.5, 107, 4], [40, 109, 4], [37, 101, 2], [34, 109, 4], [7.6, 107, 4]]), 7.6, 84.8, 58.9, 24)],
]);

export const Kid1Scared = drawing([-2.6, 2, 225, 321.9], () => {
  const skin: Tint = ['#B79B6D', 1]; // that of his arms
  // Face and curls share this place although they are far apart in the list. Eyes, ears, brows and
  // mouth have places of their own and must be moved along with it.
  const face = { x: 111.25, y: 86.9, scale: 0.6358, pin: [156.2, 132.8] } as const;
  const brow = limb([[-17, 9, 2.6], [-1, -2, 6.4], [16, -9, 3.6]]); // up at the nose
  // Skin and lines come back as separate paths, so both arms can be filled in one go and their
  // lines drawn afterwards. The arm goes down from 182 to the elbow at 206 and back up to 183,
  // which brings the fist to the chin.
  const left = arm([[90, 182, 13], [84, 206, 12], [101, 183, 10.6]], 'grip', -1);
  const right = arm([[138, 183, 13], [145, 207, 12], [127, 184, 10.6]], 'grip', 1);
  // sets the fists off from his chin
  const edge = arm([[98, 190, 10.6], [101, 183, 10.6]], 'grip', -1).skin + arm([[130, 191, 10.6], [127, 184, 10.6]], 'grip', 1).skin;
  // The other sleeve is the same path with x turned into 228 - x and y lowered by 1: the outer
  // edge at 66 lands on 162.
  const sleeve = shape([[96, 166, 4], [80, 169], [66, 190], [65.6, 199, 3], [80, 203.4], [96, 200, 3]]);
  // The arms are painted after face and mouth, so the fists lie in front of the chin, and the
  // sleeves after the arms, to cover their upper ends. The brow is slanted, so the second one is
  // flipped; otherwise both would lean the same way.
  return [
    shade(108.5908, 294.95),
    { part: Boy01_Body_Front, x: 113.75, y: 197.5, scale: [0.9588, 0.9597], skew: [-2.4714, 0], pin: [37.4, 48.1] },
    { part: childFace, ...face, tint: skin },
    { part: roundEye, x: 144.25, y: 94, scale: [0.7683, 0.7266], skew: [-4.4381, -3.9664], pin: [34.8, 37.1] },
    gaze({ x: 160.55, y: 93.95, scale: [0.8016, 0.94], skew: [-2.6442, -0.9239], pin: [19.4, 15.1] }),
    { part: childEar, x: 6.35, y: 99.6, scale: 0.6358, skew: [0, 180], pin: [17.7, 25.6], tint: skin },
    { part: childEar, x: 213.4, y: 98.45, scale: 0.6358, pin: [17.6, 25.4], tint: skin },
    { part: roundEye, x: 78.85, y: 94.6, scale: [0.7874, 0.7267], skew: [4.5485, -176.1297], pin: [34.8, 36.8] },
    gaze({ x: 108.75, y: 81.2, scale: [0.8216, 0.9399], skew: [0.9878, 179.4317] }),
    ['#333333', at(brow, 84.6, 57) + at(brow, 144.5, 57, 0, -1)],
    { part: mouth('trembling'), x: 112.8, y: 136, scale: 0.8 },
    ['#A08355', edge, 3],
    ['#B79B6D', left.skin + right.skin],
    ['#726648', left.lines + right.lines],
    ['#F2D900', sleeve + put(sleeve, 228, 1, 0, -1)],
    { part: omar.curls.front, ...face },
    ['rgba(51,51,51,0.498)', at(limb([[-6, -2, 1.8], [-3, 2.4, 3.2], [0, 0.8, 2.4], [3, 2.4, 3.2], [6, -2, 1.8]]), 113.8, 117.55)],
    ...foot([103.95, 265.62], [91.22, 284.58], -1, 0.78, leather),
    ...foot([126.73, 269.88], [116.68, 290.25], -1, 0.78, leather), // ready to run
  ];
});

/** First prize, with its middle on (x, y). */
const rosette = (x: number, y: number): Paint[] => {
  // One tail of the ribbon. It starts at -1 rather than 0, so that it and its flipped copy overlap
  // by 2 and leave no slit between them.
  const ribbon = shape([[-1, 0, 0], [8, 0, 0], [12, 16, 0], [7.5, 13, 0], [3, 17, 0]]);
  const frill = shape(Array.from({ length: 20 }, (_, i): Point => {
    // Twenty steps of 18 degrees make a full round, and the radius alternates to give ten points.
    // Step 0 lies at x + 9.8, step 5, a quarter round, at y + 8.2. An odd number of steps would
    // put two outer points side by side.
    const angle = (i * Math.PI) / 10, out = i % 2 ? 8.2 : 9.8;
    return [x + out * Math.cos(angle), y + out * Math.sin(angle)];
  }));
  // The tails hang from y + 6, inside the smallest radius of the frill, 8.2, so the frill hides
  // where they begin. The star's outer radius, 4.8, fits in the white disc of radius 6.
  return [
    ['#C9504C', put(ribbon, x, y + 6) + put(ribbon, x, y + 6, 0, -1)], ['#E2706E', frill],
    ['#FFFFFF', oval(x - 6, y - 6, 12, 12)], ['#EFAE00', star(x, y + 0.3, 4.8, 2.7, 1)],
  ];
};
/**
 * Drawn in the coordinates of Boy01_Back_Turned, which adds the head. One arm comes before the
 * body and one after everything else. The yellow shape goes over the body, and the rosette over
 * that.
 */
const standsProud = drawing([-8, 112, 117, 96], () => [
  ...omar.arm([[64, 122, 8], [84, 130, 7.8], [95, 139, 7.6], [74, 153, 6.6]], 'resting', 1),
  [omar.skin, block(39, 170, 48, 190, 2) + block(56, 170, 65, 190, 2)],
  { part: omar.body, x: 52, y: 142.25, scale: [0.76, 0.69], pin: [26.8, 41.4] },
  ['#FFE02F', shape([[48, 124], [64, 119], [74, 125], [79.5, 138], [76, 152], [70, 163.6, 3], [44, 163, 0]])], // his chest is out
  ...rosette(62, 138),
  ...foot([42, 187], [35, 197], -1, 0.46, leather),
  ...foot([62, 187], [69, 197], 1, 0.46, leather),
  ...omar.arm([[36, 125, 8], [15, 133, 7.8], [4, 143, 7.6], [25, 157, 6.6]], 'resting', -1),
]);
/**
 * Carries the frame as well as the place, so each row that spreads it shows on frame 2 only.
 * Frames count from 0. At the 1.7 of Kid2Proud, 0.374 becomes 0.6358, the very size of the face in
 * Kid1Scared.
 */
const face = { on: 2, x: 40.35, y: 68.95, scale: 0.374, turn: -11.9472, pin: [156, 132.6] } as const;
/** Seen from behind; on the last frame he has turned round, and is proud. */
export const Boy01_Back_Turned = clip({ frames: 3, space: [-104.9, 8.4, 221.1, 246.7], rows: [
  { part: omarsBack, on: 0 },
  { part: Boy01_Back, on: 0, x: -34.15, y: 117.4, scale: 0.403, pin: [175.8, 134.8] },
  { part: standsProud, on: 2 },
  { part: childFace, ...face, tint: omar.tint },
  { part: omar.curls.turned, ...face },
  { part: childEar, on: 2, x: 3.9, y: 83.4, scale: [0.374, 0.3759], skew: [-6.1142, 168.0528], pin: [17.7, 25.5], tint: omar.tint },
  { part: omar.look('turned', 'merry', 'smirk'), ...face, x: 38.8, y: 71.6 },
  { part: drawing([0, 80, 10, 13], () => [inEar(5.25, 86.3)]), on: 2 },
] });

/**
 * Holds the clip on frame 0, his back. The back stands at -34.15 in the clip and lands on 176.45 +
 * (-34.15 - 68.5) * 1.7, about 1.9, close over the shade at 1.09.
 */
export const Kid1Back = drawing([-118.5, -315, 240.9, 345], () => [
  shade(1.0908, 1.05),
  { part: Boy01_Back_Turned, frame: 0, x: 176.45, y: -247.6, scale: 1.7, pin: [68.5, 102.8] },
]);
/**
 * The same clip held on its last frame. The shade is drawn here and not in the clip, so it has to
 * be moved by hand whenever the clip's place changes.
 */
export const Kid2Proud = drawing([15.3, 33.6, 198.4, 341.6], () => [
  shade(136.0408, 346.25),
  { part: Boy01_Back_Turned, frame: 2, x: 162, y: 178.05, scale: 1.7, pin: [68.3, 102.6] },
]);
