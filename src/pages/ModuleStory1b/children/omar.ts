/** Omar sits in front with crossed legs; we see him from behind. */
import { childEar, childFace } from '../../../cast/children/face.ts';
import * as omar from '../../../cast/children/omar.ts';
import { arm } from '../../../cast/hands.ts';
import { oval, put, shape } from '../../../cast/kit.ts';
import { drawing } from '../../../stage/index.ts';

/**
 * Curls and face are set on the same point, but the curls are pinned at 131.3 and the face at
 * 132.8, so the hair sits 1.5 lower. It comes last and hides the face.
 */
export const Boy01_Back = drawing([0, 0, 351.7, 269.9], () => [
  { part: childEar, x: 14.2, y: 153.4, skew: [0, 180], pin: [17.6, 25.5], tint: omar.tint },
  { part: childEar, x: 337.45, y: 154.9, pin: [17.6, 25.5], tint: omar.tint },
  { part: childFace, x: 175.85, y: 140.3, pin: [156.2, 132.8], tint: omar.tint },
  { part: omar.curlsBehind, x: 175.85, y: 140.3, pin: [156.2, 131.3] },
]);

export const kid4 = drawing([0, 0, 222.4, 246.9], () => {
  // Turns the left half into the right one: 212.8 - x, so a knee at 7 appears again at 205.8.
  const opposite = (outline: string) => put(outline, 212.8, 0, 0, -1);
  const thigh = shape([[109, 206, 2], [78, 202], [46, 196], [19, 197], [7, 209], [13, 224], [36, 232], [70, 236], [109, 237, 2]]);
  // Ends at 107, just past the middle at 106.4, so both halves overlap under the body.
  const trouser = shape([[107, 196, 0], [84, 197], [66, 202], [55, 215], [59, 229], [79, 237.4], [107, 239.4, 0]]); // what he sits on is round
  const left = arm([[61.2, 178.3, 13.4], [49, 188, 12], [38, 201, 10]], 'relaxed', 1, true).skin;
  const sleeve = shape([[80, 156], [66, 160], [53, 172, 4], [68, 186, 4], [80, 180]]);
  // The trousers come after the thighs and begin at 55, so that skin shows only from there
  // outwards to 7.
  return [
    ['#8F746D', thigh + opposite(thigh), 0.5],
    ['rgba(0,0,0,0.067)', oval(0, 220, 214, 26)],
    ['#A68753', thigh], ['#A68753', opposite(thigh)],
    ['#96CBDC', trouser + opposite(trouser)],
    ['#F3D703', sleeve + opposite(sleeve)],
    { part: omar.body, x: 106.35, y: 166.3, scale: [1.2339, 1.0849], pin: [26.7, 45.8] },
    { part: Boy01_Back, x: 104.1, y: 80, scale: 0.592, pin: [175.8, 135.1] },
    ['#B79B6D', left], ['#B79B6D', opposite(left)],
  ];
});
