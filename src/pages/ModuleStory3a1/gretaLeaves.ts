/** There is no grape left for Greta. She turns away and leaves. */
import { childEar, childFace, farEye, gaze, inEar, lashes, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { mouth } from '../../cast/children/mouths.ts';
import { limb, put } from '../../cast/kit.ts';
import { clip, type Cue, drawing, pages } from '../../stage/index.ts';

export const Girl_Sad_Walk_Head = drawing([0, 0, 272, 245.9], () => {
  // Hair, face and fringe share this one placing, so they stay fitted to each other. Ear, eyes,
  // brows and mouth have numbers of their own and do not follow when it changes.
  const face = { x: 135.45, y: 123.6, scale: 0.7352, turn: 15.01, pin: [155.6, 132.3] } as const;
  // Used for both the eye and its lid, so the lid covers the eye exactly. The two skew angles are
  // 180 apart, which mirrors the eye as well as turning it.
  const near = { x: 145, y: 165, scale: 0.9585, skew: [8.1879, -171.8121], pin: [35.1, 36.6] } as const;
  const far = { x: 217, y: 167, scale: [0.84, 0.88], turn: 8, pin: [33.9, 37.6] } as const;
  // The order is the layering: each gaze lies over its eye and under its lid, so the sad lid can
  // cut off the top of the look.
  return [
    { part: greta.locks.turned, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 50.9, y: 141.15, scale: [0.7014, 0.7303], skew: [13.5859, -172.0448], pin: [17.9, 25.8] },
    inEar(51, 143),
    { part: roundEye, ...near },
    gaze({ x: 178.8, y: 158, scale: [0.9997, 1.24], skew: [7.21, -174.3174] }),
    { part: greta.lid('sad'), ...near },
    { part: farEye, ...far },
    gaze({ x: 211, y: 157, scale: [0.8, 1.1], skew: [16.9566, 18.4758] }),
    { part: greta.lid('sad', farEye), ...far },
    [greta.gold, limb([[118, 134, 3], [142, 121, 7], [163, 114, 4]]) + limb([[206, 120, 4], [222, 126, 6.4], [234, 137, 3]])],
    [greta.gold, put(lashes(), 117, 151, 8, -1.1) + put(lashes(), 236, 148, 16, 1)],
    ['#D0B27F', limb([[176, 188, 2], [181.5, 193, 4], [187, 189, 2]])],
    { part: mouth('drooping', 'rgba(0,0,0,0.667)'), x: 168, y: 205, scale: [0.64, 0.56] },
  ];
});
export const Girl_Arm02 = drawing([49.9, 0, 76.7, 129.6], () => greta.arm([[117, 10, 16], [103, 46, 14], [101, 80, 11.6]], 'relaxed', 1));

/**
 * Pin, scale, turn and tint are the same for every step, so a frame gives only the place. Frame 10
 * sets its own turn of -12.7, which must stand after the spread to win.
 */
const front = (x: number, y: number): Cue =>
  ({ part: greta.nearLeg, x, y, scale: [1.058, 1.0732], turn: 1.1536, pin: [23.2, 31.8], tint: ['#000000', 0.05] });
const back = (x: number, y: number, lean: number): Cue => ({ part: greta.farLeg, x, y, scale: 1.065, turn: lean, pin: [25.7, 31.4] });
/**
 * Frames 2 and 7 use the very same upright leg, hence a constant. The order within a frame's list,
 * not the name, decides which leg lies on top: on frames 2, 8, 9 and 10 `front` is listed first
 * and so lies beneath.
 */
const swung = (x: number, y: number) => back(x, y, 22.2), upright = back(-74.15, 3.3, 1.5);
/** Her legs as she walks. They rest on the first step until the page lets them go on. */
export const Girl_Walk = clip({ frames: 11, space: [-150.8, -34.7, 145.7, 138.3], scripts: { 0: (legs) => legs.stop() }, rows: pages(11, {
  0: [swung(-95.4, 17.45), front(-50.05, 18.8)],
  1: [swung(-94.2, 7.3), front(-50.05, 18.8)],
  2: [front(-53.05, 18.8), upright],
  3: [swung(-71.4, 17.45), front(-64, 12.8)],
  4: [swung(-85.45, 16.45), front(-57, 21.8)],
  5: [swung(-95.4, 17.45), front(-57, 21.8)],
  6: [swung(-94.2, 7.3), front(-57, 21.8)],
  7: [upright, front(-67, 21.8)],
  8: [front(-64, 12.8), swung(-71.4, 17.45)],
  9: [front(-59, 12.8), swung(-85.45, 16.45)],
  10: [{ ...front(-64.95, 11.2), turn: -12.7 }, swung(-95.4, 17.45)],
}) });
