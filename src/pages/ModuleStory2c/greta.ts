/** Greta on the podium: angry, her hands on her hips, her face dark. */
import { childEar, childFace, gaze, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { lids } from '../../cast/children/looks.ts';
import { block, put, shape } from '../../cast/kit.ts';
import { drawing } from '../../stage/index.ts';
import { foot, shade } from './standing.ts';

/**
 * Body, legs and shoes in one drawing, so that Kid2Angry can place them with a single row. Scales
 * multiply down the nest: greta.body is 0.9588 here and the whole is 0.9588 again there, which
 * leaves it at about 0.919 of its own size.
 */
export const Girl01_Body_Front_angry = drawing([-31.4, -5.2, 117.5, 152.5], () => {
  const leather = { shoe: '#EBAAA8', laces: '#7D5959' };
  // Legs go down first, shoes over them and the body last. The feet mirror about x 27.3: 47.8 and
  // 6.8 add up to 54.6, and so do 60.06 and -5.46.
  return [
    ['#F6D892', block(0, 80, 15, 118, 3) + block(40, 80, 55, 118, 3)],
    ...foot([47.8, 109.39], [60.06, 129], 1, 0.82, leather),
    ...foot([6.8, 108.69], [-5.46, 128.3], -1, 0.82, leather),
    { part: greta.body, x: 28.05, y: 41.45, scale: 0.9588, pin: [37.4, 48.1] },
  ];
});

export const Kid2Angry = drawing([-92.5, -29.4, 225, 307.3], () => {
  // Locks, face, fringe, strands and look all spread this place, which keeps the head in register.
  // Only the look overrides it, to sit 13 lower.
  const face = { x: 21.3, y: 55, scale: 0.6358, pin: [156.2, 132.8] } as const;
  const left = { x: -8.15, y: 71.4, scale: [0.8639, 0.8185], skew: [-4.4295, -3.9733], pin: [34.7, 37.1] } as const;
  const right = { ...left, x: 54.3 };
  const lid = lids('#DDB27E')('cross');
  // Drawn for one side. The flipped copy turns x into 42.6 - x, where 42.6 is twice face.x, so -58
  // lands on 100.6. If the face moves sideways, that number must follow.
  const lock = shape([[-58, 4], [-84, 34], [-93, 62], [-90, 88], [-80, 110], [-91, 136, 2], [-66, 130], [-56, 108], [-66, 76], [-62, 40]]);
  return [
    shade(19.9408, 248.95),
    { part: Girl01_Body_Front_angry, x: 19.4, y: 159.95, scale: 0.9588, pin: [26.8, 45.6] },
    ...greta.arm([[2, 128, 13], [-40, 148, 12], [-21, 172, 10]], 'resting', 1),
    ...greta.arm([[39, 128, 13], [81, 148, 12], [62, 172, 10]], 'resting', -1),
    { part: greta.locks.front, ...face },
    { part: childFace, ...face, tint: ['#C28462', 0.44] },
    { part: roundEye, ...right },
    gaze({ x: 53.15, y: 74.35, scale: [0.4959, 0.7334], skew: [-2.64, -0.9256], pin: [19.4, 15.2] }),
    { part: childEar, x: -83.6, y: 67.7, scale: 0.6358, skew: [0, 180], pin: [17.7, 25.6] },
    { part: childEar, x: 123.45, y: 66.55, scale: 0.6358, pin: [17.6, 25.4] },
    ['#FFF079', lock], ['#FFEF81', put(lock, 42.6, 0, 0, -1)], // over her ears, which stay pale
    { part: greta.fringe.front, ...face },
    { part: greta.strands, ...face },
    { part: roundEye, ...left },
    gaze({ x: -9.3, y: 74.35, scale: [0.4959, 0.7334], skew: [-2.64, -0.9256], pin: [19.4, 15.2] }),
    { part: lid, ...left, skew: [0, 180], x: -14 },
    { part: lid, ...right },
    { part: greta.look('front', 'cross'), ...face, y: 68, tint: ['#5E3D0C', 0.42] }, // her brows must be seen on the dark face
  ];
});
