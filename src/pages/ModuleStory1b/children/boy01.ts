/** Boy01 sits in front with crossed legs; we see him from behind. */
import { Boy01_Body_Front, boy01Skin, Kid_Ear, Kid_Face_Front } from '../../../cast/children.ts';
import { curlsBehind } from '../../../cast/hair.ts';
import { oval, put, shape } from '../../../cast/kit.ts';
import { arm } from '../../../cast/limbs.ts';
import { drawing } from '../../../stage/index.ts';

/**
 * The order makes the view from behind: ears, then the head, then the curls over the face. omar.ts
 * exports this name and kid4 as well, so one library cannot pass on both files with a star.
 */
export const Boy01_Back = drawing([0, 0, 351.7, 269.9], () => [
  { part: Kid_Ear, x: 14.2, y: 153.4, skew: [0, 180], pin: [17.6, 25.5], tint: boy01Skin },
  { part: Kid_Ear, x: 337.45, y: 154.9, pin: [17.6, 25.5], tint: boy01Skin },
  { part: Kid_Face_Front, x: 175.85, y: 140.3, pin: [156.2, 132.8], tint: boy01Skin },
  ['#333333', put(curlsBehind(), 19.65, 9)],
]);

export const kid4 = drawing([0, 0, 222.4, 246.9], () => {
  // Mirrors an outline about the middle of the body: x becomes 212.8 - x, so the shoulder at 61.2
  // comes out at 151.6.
  const opposite = (outline: string) => put(outline, 212.8, 0, 0, -1);
  // Reaches to 108, a little past the middle at 106.4, so that the two thighs overlap and leave no
  // slit.
  const thigh = shape([[108, 202], [66, 198], [28, 206], [9, 222], [18, 240, 9], [62, 238], [108, 236]]);
  const left = arm([[61.2, 178.3, 13.4], [50, 190, 12], [37, 204, 10]], 0).skin;
  const sleeve = shape([[80, 156], [66, 160], [53, 172, 4], [68, 186, 4], [80, 180]]);
  return [
    ['#8F746D', thigh + opposite(thigh), 0.5],
    ['rgba(0,0,0,0.067)', oval(0, 220, 214, 26)],
    ['#A68753', thigh], ['#A68753', opposite(thigh)],
    ['#F3D703', sleeve + opposite(sleeve)],
    { part: Boy01_Body_Front, x: 106.35, y: 166.3, scale: [1.2339, 1.0849], pin: [26.7, 45.8] },
    { part: Boy01_Back, x: 104.1, y: 80, scale: 0.592, pin: [175.8, 135.1] },
    ['#B79B6D', left], ['#B79B6D', opposite(left)],
  ];
});
