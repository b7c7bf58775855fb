/** Greta kneels in front of the others, her hand on her knee. */
import { blush, childEar, childFace, gaze, inEar, lashes, roundEye } from '../../../cast/children/face.ts';
import * as greta from '../../../cast/children/greta.ts';
import { closed } from '../../../cast/eyes.ts';
import { arm } from '../../../cast/hands.ts';
import { at, limb, oval, shape } from '../../../cast/kit.ts';
import { clip, drawing } from '../../../stage/index.ts';

/**
 * Locks, face and fringe share one placement, so her head can be moved or turned in one place and
 * the three stay in register. The locks come first and hang behind the face, the fringe comes
 * after it. Eye, gaze, ear, brow and mouth are placed in the numbers of the body instead, and have
 * to be moved by hand if the face moves.
 */
export const kid3Body = drawing([0, 0, 206.2, 280.7], () => {
  const face = { x: 107, y: 86.55, scale: 0.5919, turn: -5.1994, pin: [155.9, 132.6] } as const;
  return [
    ['rgba(0,0,0,0.067)', oval(6, 254, 196, 26)],
    // shins on the floor, the sole of her shoe turned up
    [greta.skin, limb([[168, 254, 20], [110, 262, 18], [56, 260, 14]])],
    ['#EEAAA9', shape([[55, 242, 0], [58, 269, 5], [36, 271], [13, 269, 6], [7, 258], [29, 248.5]])],
    ['#D49895', limb([[8, 257, 3], [29, 249, 4], [54, 242, 3]])],
    ['#FFFFFF', at(oval(0, 0, 13, 21, 0.5), 56, 260)],
    [greta.skin, oval(88, 152, 24, 24)],
    ['#96CBDC', shape([
      [82, 170], [98, 172], [114, 168], [121, 186], [128, 214], [164, 228], [175, 248], [156, 261], [74, 261], [58, 244], [68, 206],
    ])],
    ['#88BBCD', limb([[126, 214, 1.2], [118, 228, 2.4], [100, 238, 1.2]])],
    [greta.skin, arm([[96, 174.5, 17], [105, 204, 13.6], [122, 218, 12], [140, 224, 10]], 'resting', 1).skin],
    { part: greta.locks.side, ...face },
    { part: childFace, ...face },
    [greta.skin, oval(191, 92, 15, 14)],
    { part: greta.fringe.side, ...face },
    [greta.gold, at(limb([[0, 8, 3], [15, 0, 4.6], [32, 3, 3]]), 160, 38) + at(lashes(), 141, 62, 0, -1)],
    { part: roundEye, x: 166.6, y: 71.6, scale: [0.7473, 0.8102], skew: [-0.9226, -174.9161], pin: [35.7, 36.8] },
    gaze({ x: 182.5, y: 59.25, scale: [0.801, 0.9936], skew: [-14.711, 163.7615], pin: [9.3, 6.7] }),
    { part: childEar, x: 77.35, y: 98.85, scale: [0.5919, 0.595], skew: [-4.6072, 169.5556], pin: [17.7, 25.4] },
    inEar(78, 99),
    { part: blush, x: 158.35, y: 116.85, scale: 0.9792, pin: [12, 9.1], alpha: 0.5898 },
    ['rgba(51,51,51,0.694)', shape([[143, 126, 2], [160, 131], [178, 123, 2], [173, 137], [160, 143], [148, 138]])],
    ['#FFFFFF', shape([[147.6, 129, 1], [160, 132.6], [174, 126.6, 1], [171.6, 131.4, 2], [160.6, 136], [149.6, 133.6, 2]])],
  ];
});

/**
 * Pinned at its middle on 170, 73.3, the drawing starts at 145.7, 46.4, so the lid at 20.9, 25.1
 * lands on about 166.6, 71.5, right over the open eye. It is 5 percent larger than that eye,
 * 0.7849 against 0.7473, and so covers it to the rim.
 */
export const kid3Blink = drawing([0, 0, 48.6, 53.8], () => [
  ...closed(roundEye, '#ECCD97', { x: 20.9, y: 25.1, scale: [0.7849, 0.8509], skew: [-0.9227, -174.9162], pin: [35.7, 36.7] }),
]);

/**
 * The body has no range and stays; the lid merely lies over it for four frames. Greta, Ken and
 * Mina have 162, 97 and 106 frames, so their blinks do not keep falling together as the clips
 * repeat.
 */
export const kid3 = clip({ frames: 162, space: [0, 0, 206.2, 280.7], rows: [
  { part: kid3Body, x: 103.1, y: 140.3, pin: [103.1, 140.3] },
  { part: kid3Blink, on: '126-129', x: 170, y: 73.3, pin: [24.3, 26.9] },
] });
