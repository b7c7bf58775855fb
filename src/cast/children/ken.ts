/**
 * Ken: a parting and a cowlick, round glasses, a red shirt and grey shorts; in the yard a blue cap. Where a page has places of its own
 * for his eyes, his head is laid piece by piece. The lids go between the eyes and the glasses:
 *
 *     { part: childFace, ...face, tint: ken.tint }, { part: ken.hair.turned, ...face },
 *     { part: roundEye, ...near }, gaze({ x: 70, y: 80 }), { part: ken.lid('worried'), ...near },
 *     { part: farEye, ...far }, gaze({ x: 42, y: 81 }), { part: ken.lid('worried', farEye), ...far },
 *     { part: ken.look('turned', 'worried'), ...face }, { part: ken.glasses.turned, ...face },
 */
import { drawing, type Row, type Tint } from '../../stage/index.ts';
import { arms } from '../hands.ts';
import { fit, hole, limb, mirror, oval, shape } from '../kit.ts';
import { onFace } from './face.ts';
import { heads } from './heads.ts';
import { leg } from './legs.ts';
import { lids, looks } from './looks.ts';

export const skin = '#E9CC97', tint: Tint = [skin, 1];
const black = '#333333', light = '#E8CD8F';

/** Turned three-quarters. Where the stage ends behind him, the back of his head is drawn in a little. */
const turned = (drawnIn = 0) => onFace(() => [black, shape([
  [70, 213, 4], [24 + drawnIn, 200], [-4 + drawnIn, 156], [-9 + drawnIn, 104], [2 + drawnIn, 50], [58, 2], [130, -12], [186, -17], [210, -30, 0], [218, -11], [276, 22], [299, 80, 3],
  [281, 56], [254, 25, 0], [228, 38], [182, 44], [136, 33], [114, 22, 0], [99, 66], [98, 130, 4], [80, 136], [62, 162],
])]);
export const hairAtEdge = turned(10);

export const hair = {
  front: onFace(() => [black, shape([
    [8, 146, 5], [-8, 104], [2, 50], [58, 2], [140, -12], [198, -17], [222, -30, 0], [230, -10], [290, 30], [319, 92], [304, 146, 5], [296, 104],
    [272, 58], [240, 24, 0], [216, 42], [170, 52], [120, 46], [84, 34, 0], [66, 58], [36, 80], [18, 112],
  ])]),
  turned: turned(),
  up: onFace(() => [black, shape([
    [8, 146, 5], [-8, 104], [2, 50], [58, 2], [140, -12], [198, -17], [222, -30, 0], [230, -10], [290, 30], [319, 92], [304, 146, 5], [297, 100],
    [278, 56], [244, 27, 0], [216, 35], [170, 38], [120, 34], [82, 22, 0], [62, 44], [34, 70], [16, 108],
  ])]),
  side: onFace(() => [black, shape([
    [112, 220, 4], [62, 216], [18, 186], [-6, 146], [-9, 100], [2, 50], [58, 2], [130, -12], [190, -17], [214, -30, 0], [222, -11], [278, 22], [301, 68, 3],
    [280, 48], [248, 24, 0], [218, 40], [178, 54], [156, 76], [148, 112], [146, 146, 4], [126, 140], [114, 172],
  ])]),
};
/** The back of his head, down to the nape. */
export const hairBehind = onFace(() => [black, shape([
  [-9, 112], [2, 50], [58, 2], [118, -11], [170, -13], [194, -28, 0], [204, -11], [262, 8], [310, 56], [321, 112], [306, 168, 3], [288, 204],
  [234, 230], [190, 230], [156, 244, 3], [122, 230], [78, 230], [24, 204], [6, 168, 3],
])]);

/** The frame of his glasses: temples and bridge. */
export const wire = '#99D0C7';
/** A round lens about (x, y): a cyan rim, brightest at its outer edge (1 = right, -1 = left), and a glare that fades upward. */
export function lens(x: number, y: number, w: number, h: number, outer: 1 | -1): { rim: Row; glare: Row } {
  const disc = (k: number) => oval(x - (w * k) / 2, y - (h * k) / 2, w * k, h * k), edge = (outer * w) / 2;
  return {
    rim: [{ line: [x + edge, y, x - edge, y], stops: [[0.004, '#8EFFFF'], [0.671, 'rgba(86,223,251,0.525)']] }, disc(1) + hole(disc(0.86))],
    glare: [{ line: [x, y + 0.17 * h, x, y - 0.26 * h], stops: [[0.004, 'rgba(142,255,255,0.498)'], [1, 'rgba(89,225,252,0.027)']] }, disc(0.9)],
  };
}
const worn = (wires: () => string, ...lenses: readonly (readonly [x: number, y: number, w: number, outer: 1 | -1])[]) => drawing([0, 0, 312.5, 262.4], () =>
  [[wire, wires()], ...lenses.flatMap(([x, y, w, outer]): Row[] => Object.values(lens(x, y, w, 104, outer)))]);
const onHisSide = () => limb([[56, 142, 7], [130, 126, 7]]) + limb([[231, 128, 7], [238, 124, 7], [245, 128, 7]]);
/** Where a page lays the lenses itself. */
export const emptyFrame = worn(onHisSide);
export const glasses = {
  front: worn(() => limb([[3, 130, 7], [50, 134, 7]]) + limb([[263, 134, 7], [309, 130, 7]]) + limb([[150, 136, 7], [157, 132, 7], [163, 136, 7]]),
    [100, 138, 104, -1], [213, 138, 104, 1]),
  turned: worn(onHisSide, [180, 130, 104, -1], [286, 130, 86, 1]),
  side: worn(() => limb([[108, 138, 7], [204, 122, 7]]) + limb([[288, 124, 7], [304, 120, 7]]), [245, 126, 92, 1]),
  up: worn(() => limb([[3, 132, 7], [48, 112, 7]]) + limb([[265, 112, 7], [309, 132, 7]]) + limb([[149, 106, 7], [157, 102, 7], [164, 106, 7]]),
    [98, 108, 104, -1], [215, 108, 104, 1]),
};

export const look = looks({
  brow: 'rgba(51,51,51,0.298)', skin,
  nose: ['rgba(140,127,93,0.92)', [[-8, -4, 3], [1, 4, 6], [9, -4, 3]]],
});
export const lid = lids(skin);
export const head = heads({ hair, tint, look, lid, glasses });

export const arm = arms(skin, '#C7A871', '#D66560');
const leather = { shoe: '#A29685', laces: '#766D61' };
export const farLeg = leg([-0.9, 0, 65, 105.1], light, leather);
export const nearLeg = leg([-2.3, 0, 63.4, 105.1], light, leather, '#BCA774');
/** Shorter ones, for the lunch table. */
export const shortFarLeg = leg([-0.9, 27.5, 65, 77.6], light, leather);
export const shortNearLeg = leg([-2.3, 21.2, 63.4, 83.9], light, leather, '#BCA774');
export const body = drawing([0, -12.5, 53.6, 105.1], () => [
  ['#E2706E', fit(shape(mirror([[26.8, 4], [40, 2], [47, 10], [51, 38], [53.6, 70, 4], [26.8, 73]], 26.8)), 0, 2, 53.6, 71)],
  ['#A39586', fit(shape([[2, 69.4, 0], [51.6, 69.4, 0], [54, 91, 4], [29.5, 92.6, 4], [26.8, 86, 2], [24, 92.6, 4], [-0.4, 91, 4]]), 0, 69.4, 53.6, 23.2)],
  [light, oval(15.8, -12.5, 22, 16, 0.4)],
  ['#C25E5C', fit(shape(mirror([[26.8, 4], [37, 0, 3], [42, 7], [26.8, 15]], 26.8)), 11, -0.6, 31.6, 15)],
]);
/** A blue cap, its dark peak to the left. */
export const cap = drawing([0, 0, 87.1, 41.3], () => [
  ['#679FC4', fit(shape([[14, 30, 3], [20, 14], [38, 3], [58, 2], [78, 14], [87, 34, 4], [52, 40]]), 13, 2, 74.1, 37)],
  ['#3C6088', oval(48, 0, 11, 5)],
  ['#455A77', fit(shape([[0, 36, 3], [10, 28], [30, 27], [52, 32], [54, 40, 2], [26, 38]]), 0, 26, 54, 15.3)],
]);
