/** Mina hugs her knees. */
import { childEar, childFace, gaze, inEar, lashes, onFace } from '../../../cast/children/face.ts';
import * as mina from '../../../cast/children/mina.ts';
import { arm } from '../../../cast/hands.ts';
import { at, limb, oval, shape } from '../../../cast/kit.ts';
import { clip, drawing } from '../../../stage/index.ts';

/** Beyond her brow and down behind her nose, so that her face stands out from Ken's. */
const farLock = onFace(() => [mina.brown, limb([[262, 30, 26], [301, 76, 32], [315, 118, 35], [319, 152, 34], [313, 192, 3]])]);

/**
 * The far lock, the face, the hair and the ribbons take the same placement, so they turn together
 * by -5.447. The lock is drawn in the numbers of the face, and comes before it so that only what
 * juts out beyond brow and nose is seen. Ear, eye, gaze, brow and mouth have their own places on
 * the body and do not follow the face.
 */
export const kid2BodySprite = drawing([0, 0, 257.6, 244], () => {
  const face = { x: 99.5, y: 86.95, scale: 0.592, turn: -5.447, pin: [156.2, 132.7] } as const;
  return [
    ['rgba(0,0,0,0.067)', oval(40, 220, 217, 24)],
    [mina.skin, limb([[176, 184, 22], [180, 208, 17], [176, 230, 14]])],
    ['#FFFFFF', shape([[166, 217, 3], [184, 213, 3], [186, 223], [195, 228], [198, 238, 4], [160, 239, 4]])],
    [mina.skin, oval(82, 150, 24, 26)],
    ['#FFFFFF', shape([[76, 168], [92, 171], [110, 166], [118, 184], [120, 216], [70, 216], [68, 190]])],
    ['#75AE30', shape([[67, 207, 4], [114, 203], [140, 177], [168, 159], [188, 167], [198, 204, 4], [158, 239, 5], [70, 239, 10], [58, 224]])],
    ['#F9D79F', arm([[92, 174, 17], [106, 203, 13.4], [136, 206, 12], [163, 196, 10]], 'resting', 1).skin],
    { part: farLock, ...face },
    { part: childFace, ...face },
    [mina.skin, oval(184, 92, 15, 14)],
    { part: mina.hair.side, ...face },
    { part: mina.ribbons.side, ...face },
    { part: childEar, x: 69.85, y: 99.35, scale: [0.5921, 0.5951], skew: [-4.8554, 169.3121], pin: [17.6, 25.4] },
    inEar(70, 99.5),
    [mina.lash, at(lashes(), 126, 70, 0, -1)],
    { part: mina.eye, x: 177.2, y: 85.8, scale: [0.6946, 0.726], skew: [-1.4308, 178.9439], pin: [9.7, 41.1] },
    gaze({ x: 169.05, y: 66.45, scale: [0.7728, 0.9586], skew: [-17.4694, 161.0055], pin: [6, 1.4] }),
    ['rgba(68,58,49,0.667)', at(limb([[0, 8, 2.6], [16, 0, 4.4], [32, 3, 2.6]]), 152, 50)],
    ['rgba(51,51,51,0.694)', limb([[146, 124, 2.4], [157, 131, 4], [170, 125, 2.4]])],
  ];
});

/**
 * The lid is painted twice, first as a faint shadow 2.4 lower and then in skin colour, with the
 * line of lashes last. kid2 shifts the whole by 119.4, 58.55: the lowest point of that line, 35,
 * 39.4, comes to 154.4, 97.95 on her body. Whoever moves her eye has to move this shift as well.
 */
export const kid2Blink = drawing([0, 0, 58.8, 40.6], () => [
  [mina.lash, limb([[14, 32, 2.2], [5, 34, 1.4]]) + limb([[18, 36, 2.2], [10, 40, 1.4]])],
  ['rgba(104,102,95,0.298)', at(mina.almond(0, 0, 50, 38), 34.4, 24, -1.3, -1)],
  ['#EECE98', at(mina.almond(0, 0, 51, 39), 34.4, 21.6, -1.3, -1)],
  ['#F9D79F', at(limb([[0, 2, 1], [6, 0, 2.4], [12, 3, 1]]), 41, 9)],
  [mina.lash, limb([[12, 29, 1.4], [21, 36.6, 3], [35, 39.4, 3.6], [49, 36.6, 3], [57, 29, 1.4]])],
]);

/**
 * The body is there on all 106 frames, its middle pinned to the middle of the space, and the lids
 * cover the open eye on frames 4 to 7 only.
 */
export const kid2 = clip({ frames: 106, space: [0, 0, 257.6, 244], rows: [
  { part: kid2BodySprite, x: 128.8, y: 122, pin: [128.8, 122] },
  { part: kid2Blink, on: '4-7', x: 148.8, y: 78.75, pin: [29.4, 20.2] },
] });
