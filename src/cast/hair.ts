/** The children's hair, in the face's own units (312 × 262): lay it with the face's own placement. It overlaps the skull by 8 units all round. */
import type { Pair } from '../stage/index.ts';
import { fit, limb, type Point, put, shape } from './kit.ts';

/** Hair (or anything else in the face's units) laid on a face that is placed like this. */
export const worn = (outline: string, face: { x: number; y: number; pin: Pair; scale: number; turn?: number }) =>
  put(put(outline, -face.pin[0], -face.pin[1]), face.x, face.y, face.turn, face.scale);

// Boy01's scallops, from the left ear over the top to the right one.
const scallops: Point[] = [
  [8, 142, 5], [-6, 112], [-2, 66], [18, 36, 3], [44, 14], [70, 8, 3], [100, -9], [130, -9, 3], [160, -17], [190, -9, 3], [220, -8], [246, 8, 3],
  [274, 15], [296, 38, 3], [315, 68], [318, 112],
];
export const curls = () => shape([
  ...scallops, [304, 142, 5], [296, 112], [292, 82, 0], [272, 84], [262, 58, 0], [236, 64], [222, 42, 0],
  [196, 52], [178, 34, 0], [156, 48], [134, 34, 0], [116, 52], [90, 42, 0], [76, 64], [50, 58, 0], [40, 84], [20, 82, 0], [16, 112],
]);
/** Boy02's parting and cowlick. */
export const sweep = () => shape([
  [8, 146, 5], [-8, 104], [2, 50], [58, 2], [140, -12], [198, -17], [222, -30, 0], [230, -10], [290, 30], [319, 92], [304, 146, 5], [296, 104],
  [272, 58], [240, 24, 0], [216, 42], [170, 52], [120, 46], [84, 34, 0], [66, 58], [36, 80], [18, 112],
]);
/** Girl02's smooth cap, her head turned to the right. */
export const bob = () => shape([
  [-8, 108], [12, 40], [74, -2], [154, -11], [226, -2], [272, 24], [297, 58, 3], [276, 60], [232, 46], [172, 46], [116, 64], [86, 100], [78, 140],
  [54, 176], [60, 212, 4], [18, 202], [-4, 158],
]);
/** Girl01's parting; her locks hang beside it. */
export const crown = () => shape([
  [-6, 130], [-4, 84], [20, 34], [78, -4], [156, -11], [236, -2], [294, 36], [318, 92], [314, 140], [299, 122], [272, 68], [236, 26, 0], [206, 52],
  [146, 70], [84, 72], [40, 92], [13, 134],
]);
/** A long lock beside the face, hanging behind it or in front. */
export function lock(side: 'left' | 'right', where: 'behind' | 'before'): string {
  const x = (u: number) => (side === 'left' ? u : 312 - u);
  return where === 'behind'
    ? limb([[x(70), 40, 60], [x(26), 120, 66], [x(30), 200, 60], [x(-18), 266, 4]])
    : limb([[x(44), 44, 14], [x(22), 88, 17], [x(5), 136, 20], [x(0), 180, 15], [x(10), 218, 2]]);
}
/** One of Girl02's bunches, for either side. */
export const puff = () => shape([[0, 40], [6, 16], [28, 2], [54, 6], [70, 28], [68, 56], [48, 74], [20, 70]]);

// Heads turned three-quarters to the right: the back of the head on the left, the hair runs behind the ear.
export const curls34 = () => shape([
  [70, 204, 4], [30, 192], [4, 154], [-7, 106], [0, 62], [20, 32, 3], [46, 12], [72, 6, 3], [102, -10], [132, -10, 3], [162, -17], [192, -9, 3],
  [222, -8], [248, 8, 3], [274, 18], [292, 42, 3], [303, 66, 3], [288, 70], [276, 52, 0], [252, 64], [234, 42, 0], [208, 56], [188, 36, 0], [164, 54],
  [146, 38, 0], [122, 62], [112, 52, 0], [96, 84], [96, 128, 4], [78, 134], [62, 160],
]);
export const sweep34 = () => shape([
  [70, 206, 4], [28, 192], [2, 150], [-8, 104], [2, 50], [58, 2], [130, -12], [186, -17], [210, -30, 0], [218, -11], [276, 22], [299, 80, 3],
  [281, 56], [254, 25, 0], [228, 38], [182, 44], [136, 33], [114, 22, 0], [99, 66], [98, 130, 4], [80, 136], [62, 162],
]);

// The girls' heads seen from the side, looking to the right: one ear, the hair tucked behind it.
export const bobSide = () => shape([
  [297, 58, 3], [276, 60], [232, 46], [174, 48], [134, 70], [116, 108], [110, 142], [106, 174], [84, 196], [56, 214, 4], [18, 204], [-4, 160],
  [-8, 108], [12, 40], [74, -2], [154, -11], [226, -2], [272, 24],
]);
export const crownSide = () => shape([
  [301, 96, 3], [303, 54], [272, 14], [222, -8], [154, -14], [74, -4], [12, 38], [-10, 104], [-6, 180], [26, 240], [70, 250], [102, 222], [110, 182],
  [106, 142], [118, 106], [144, 80], [184, 56], [218, 42], [238, 18, 0], [260, 38], [284, 64],
]);
/** Girl01's long locks down her back; lay them behind her face. */
export const locksSide = () =>
  limb([[54, 190, 60], [71, 240, 58], [66, 290, 40], [78, 338, 3]]) + limb([[34, 140, 70], [20, 210, 76], [12, 270, 52], [-22, 326, 3]]);

/** Boy01's scallops from behind, down to the nape, about a face that lies at (0, 0). */
export const curlsBehind = () => fit(shape([
  ...scallops, [304, 152, 3], [298, 186], [276, 196, 0], [262, 222], [232, 214, 0], [212, 236], [184, 222, 0],
  [156, 240], [128, 222, 0], [100, 236], [80, 214, 0], [50, 222], [36, 196, 0], [14, 186],
]), -8, -9, 328, 243);
