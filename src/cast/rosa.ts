/**
 * Miss Rosa, the teacher: a black dress with a coral hem, bare arms, coral shoes. She is so tall that her head is never in the
 * picture. She stands at its right edge, sideways or towards us:
 *
 *     [shadow(76, 743, 140, 48), ...rosa.arm([[146, 108, 42], [124, 250, 36], [72, 336, 32]], 'open', -1), ...rosa.sideways(120, 110)]
 */
import { type Box, type Clip, drawing, type Paint } from '../stage/index.ts';
import { fairSkin } from './children/face.ts';
import { arm as bareArm, fingers, type Hand } from './hands.ts';
import { fit, type Joint, limb, mirror, put, shape } from './kit.ts';

export const skin = '#E9CC97', crease = '#CFB381';
const black = '#333333', pocket = '#444444', lining = '#3C3C3C', coral = '#F28083', leather = '#EE8182', leatherEdge = '#D96C6E';

/** A bare arm: shoulder, elbow, wrist. The shoulder is cut by the edge of the picture. */
export function arm(line: readonly Joint[], hand: Hand, thumb: 1 | -1): [skin: Paint, lines: Paint] {
  const outlines = bareArm(line, hand, thumb, true);
  return [[skin, outlines.skin], [crease, outlines.lines]];
}

/** A leg from the knee, at (x, y), down to the high heel; its toes point to the left. A line along its shin parts it from the one behind. */
function leg(x: number, y: number, shin = false): Paint[] {
  const calf = shape([[2, 0, 2], [46, 0, 2], [47, 84], [49.2, 134], [43.6, 190], [41.6, 222], [44, 256, 3], [12, 259.6, 3], [20, 232], [18, 200], [9, 152], [0, 84]]);
  const foot = shape([
    [25, 237.5, 2], [40, 237.5, 2], [43, 254], [49.5, 280], [45, 292, 6], [18, 301], [-10, 305.4], [-25.3, 302, 4], [-8, 286], [8, 267], [17, 251],
  ]);
  const shoe = shape([
    [43.4, 254.4, 2], [49.4, 278], [47, 300], [43.6, 327.7, 2], [37, 327.7, 2], [29, 300, 4], [10, 307], [-8, 322], [-26, 327.7], [-43.7, 324, 4], [-38, 310],
    [-22, 296, 3], [-4, 304], [16, 296], [32, 278],
  ]);
  const line = limb([[12, 20, 2.4], [10, 84, 2.6], [16, 152, 2.8], [21, 200, 2.8], [20, 240, 2.8], [8, 267, 2.6], [-12, 289, 1]]);
  const seams = limb([[-42, 318, 1], [-36, 307.5, 2], [-23, 297, 1.4]]) + limb([[35, 314, 1], [28.4, 300.6, 2], [10, 306.6, 2], [-9, 321.5, 1]]); // they part it from the shoe behind
  const rows: Paint[] = [[skin, calf], [skin, fit(foot, -25.3, 237.5, 74.8, 67.9)], [leather, fit(shoe, -43.7, 254.4, 93.1, 73.3)], [leatherEdge, seams]];
  if (shin) rows.splice(2, 0, [crease, line]);
  return rows.map(([fill, outline]) => [fill, put(outline, x, y)]);
}

/** Sideways, one foot just behind the other, or a step apart. The edge of the picture cuts her at the chest; her back is whole, for a wide window shows what stands beside the stage. */
export const sideways = (x: number, y: number, step = 0): Paint[] => [
  ...leg(x + 31.8 + step, y + 326.1), ...leg(x + 34.5 - 2 * step, y + 339.1, !step),
  [black, put(shape([
    [36, 0, 0], [87, 0, 0], [86, 60], [79, 140], [82, 210], [91, 290], [94, 350], [93, 400.3, 0], [0, 396, 0], [9, 310], [20, 210], [24.4, 140], [25, 64],
  ]), x, y)],
  [pocket, put(shape([[36, 0, 0], [76, 0, 0], [74, 32], [57, 53.7, 3], [39, 32]]), x, y)],
  [lining, put(shape([[44.8, 0, 0], [69.9, 0, 0], [57, 13.8, 1]]), x, y)],
  [coral, put(shape([[0, 385.3, 0], [50, 391], [93.2, 390, 0], [94.5, 440, 5], [48, 444.8], [-5, 437, 5]]), x, y)],
];

/** Towards us, her feet apart and her hands behind her back. */
export const towardsUs = (x: number, y: number): Paint[] => [
  ...leg(x + 25, y + 439.6), ...leg(x + 120.7, y + 440.4),
  [black, put(fit(shape(mirror([
    [92.4, 0, 0], [124, 0, 4], [158, 14, 10], [152, 70], [160, 116], [154, 214], [166, 330], [184.9, 504, 0], [92.4, 509.7],
  ], 92.4)), 0, 0, 184.9, 509.7), x, y)],
  [skin, put(shape([[67.6, 0, 0], [125.9, 0, 0], [96.8, 30]]), x, y)],
  [lining, put(shape([[40.5, 98.7, 3], [82.4, 98.7, 3], [61, 123, 2]]), x, y)],
  [pocket, put(shape([[36.1, 102.3, 2], [61, 114, 1], [83.6, 102.3, 2], [81, 142], [60, 163.3, 3], [39, 142]]), x, y)],
  [coral, put(shape([[0, 494.7, 0], [92, 500], [182, 494.7, 0], [186.8, 547, 5], [92, 554.2], [-4.9, 547, 5]]), x, y)],
];

/** She holds a child's hand: its fingers lie round hers. */
export const handInHand = (space: Box, ground: Paint): Clip => drawing(space, () => [
  ground,
  ...arm([[146, 107.6, 42], [139, 180, 38], [124, 250, 36], [72, 336, 32]], 'grip', -1),
  ...sideways(119.7, 109.5),
  [fairSkin, fit(fingers(0, 0, 0), 0.1, 338.3, 45.5, 41.4)],
]);
