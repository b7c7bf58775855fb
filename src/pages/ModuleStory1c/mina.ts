/** Mina on the seat of the swing: she leans back and laughs. */
import { childEar, childFace, inEar, lashes } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import { fingers } from '../../cast/hands.ts';
import { at, fit, limb, oval, put, shape } from '../../cast/kit.ts';
import { drawing } from '../../stage/index.ts';

export const girlHead = drawing([0, 0, 170, 156.3], () => {
  const face = { x: 94.35, y: 91.25, scale: 0.444, turn: -6.7296, pin: [156.1, 133.2] } as const;
  return [
    { part: mina.bunchesBehind.turned, ...face },
    { part: mina.flap, x: 30.5, y: 89.75, scale: [1.2258, 1.2257], pin: [24.9, 28.9] },
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 49.5, y: 104.05, scale: [0.444, 0.4463], skew: [-0.901, 173.2704], pin: [18.7, 25.5] },
    inEar(50, 108),
    { part: mina.bareLook('turned', 'merry', 'laughing'), ...face, inside: at(oval(0, 0, 136, 118, 0.15), 94.5, 91, -6.7) }, // her far brow ends with her face
    [mina.lash, put(lashes(), 92, 88, -6.7, -0.7)],
    { part: mina.cap, x: 93.8, y: 30.35, scale: [1.2258, 1.2257], pin: [49.9, 23.5] },
  ];
});

/** She sits between the ropes: the near one ends before her hip, the far one behind her knees. */
export const swingBody1 = drawing([0, 0, 108.4, 92.4], () => [
  ...mina.arm([[58, 20, 9.6], [74, 36, 9], [84, 39, 8]], 'grip', 1),
  [{ line: [60, 80, 60, 92.4], stops: [[0.494, '#A66867'], [1, '#F56A5F']] }, shape([[34, 77, 2], [66, 86, 1], [104, 76, 2], [104, 82, 2], [66, 92.4, 2], [34, 83, 2]])],
  ['#FA6863', shape([[34, 77, 3], [74, 67, 3], [105, 76, 3], [66, 87, 3]])],
  [mina.skin, shape([[42, 0, 3], [56, 0, 3], [57, 14], [49, 18], [41, 14]])],
  ['#FFFFFF', shape([[32, 13], [49, 17], [64, 12], [69, 24], [73, 50, 4], [38, 54, 4], [30, 26]])],
  ['#88BD57', shape([[37, 48, 4], [56, 50], [73, 44, 4], [90, 54], [92, 68, 6], [70, 76], [46, 76, 8], [38, 64]])],
  ...mina.arm([[35, 20, 9.6], [24, 42, 9], [40, 52, 8]], 'grip', 1),
]);
/** The fingers of her near hand, before the rope. */
export const swingHand = drawing([0, 0, 21.9, 23.6], () => [
  ['#F7D79B', fit(fingers(0, 0, 0), 0, 0, 21.9, 23.6)],
  ['#CCB588', limb([[6, 8.2, 0.8], [12, 8, 1.6], [18, 8.6, 0.8]]) + limb([[6, 15.4, 0.8], [12, 15.6, 1.6], [18, 15, 0.8]])],
]);
