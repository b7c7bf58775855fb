/**
 * Omar: black curls, a yellow shirt and light-blue shorts; in the yard a yellow cap. Laid from back to front, this is Omar pointing
 * at something that excites him:
 *
 *     { part: omar.farLeg, x: 136, y: 315, scale: 1.06, pin: [33, 52] },
 *     { part: omar.nearLeg, x: 114, y: 320, scale: 1.06, pin: [33, 52] },
 *     { part: omar.body, x: 104, y: 241, scale: 1.28, pin: [27, 46] },
 *     { part: omar.head('turned', 'excited'), x: 113, y: 95, scale: 0.7, pin: [156, 132] },
 *     ...omar.arm([[124, 206, 16], [160, 232, 14], [200, 214, 12]], 'point', -1), // shoulder, elbow, wrist
 *
 * `npm run models` paints all four children in all their moods.
 */
import { type Clip, type Cue, drawing, type Paint, type Place, type Tint } from '../../stage/index.ts';
import { arms } from '../hands.ts';
import { fit, mirror, oval, type Point, put, shape } from '../kit.ts';
import { onFace } from './face.ts';
import { heads } from './heads.ts';
import { leg } from './legs.ts';
import { lids, looks } from './looks.ts';

export const skin = '#B89A73', tint: Tint = [skin, 1];
const black = '#333333', tanned = '#B79B6D';

// The scallops of his hair, from the left ear over the top to the right one.
const scallops: Point[] = [
  [8, 142, 5], [-6, 112], [-2, 66], [18, 36, 3], [44, 14], [70, 8, 3], [100, -9], [130, -9, 3], [160, -17], [190, -9, 3], [220, -8], [246, 8, 3],
  [274, 15], [296, 38, 3], [315, 68], [318, 112],
];
/** What is seen of them below his cap, when he is turned. */
export const underCap = onFace(() => [black, shape([
  [70, 212, 4], [24, 200], [-4, 158], [-9, 106], [0, 62], [30, 26], [86, 14], [124, 30, 6], [112, 52], [96, 84], [96, 128, 4], [78, 134], [62, 160],
])]);
export const curls = {
  front: onFace(() => [black, shape([
    ...scallops, [304, 142, 5], [296, 112], [292, 82, 0], [272, 84], [262, 58, 0], [236, 64], [222, 42, 0],
    [196, 52], [178, 34, 0], [156, 48], [134, 34, 0], [116, 52], [90, 42, 0], [76, 64], [50, 58, 0], [40, 84], [20, 82, 0], [16, 112],
  ])]),
  turned: onFace(() => [black, shape([
    [70, 212, 4], [24, 200], [-4, 158], [-9, 106], [0, 62], [20, 32, 3], [46, 12], [72, 6, 3], [102, -10], [132, -10, 3], [162, -17], [192, -9, 3],
    [222, -8], [248, 8, 3], [274, 20], [293, 48, 3], [282, 54], [268, 36, 0], [248, 50], [232, 30, 0], [206, 48], [188, 30, 0], [164, 50],
    [146, 36, 0], [122, 62], [112, 52, 0], [96, 84], [96, 128, 4], [78, 134], [62, 160],
  ])]),
  side: onFace(() => [black, shape([
    [112, 222, 4], [66, 216], [22, 186], [-4, 146], [-9, 100], [0, 60], [20, 32, 3], [46, 12], [72, 6, 3], [102, -10], [132, -10, 3], [162, -17],
    [192, -9, 3], [222, -8], [248, 8, 3], [274, 18], [294, 44, 3], [280, 54], [266, 40, 0], [244, 56], [226, 42, 0], [204, 66], [190, 56, 0],
    [172, 84], [160, 80, 0], [148, 112], [146, 144, 4], [126, 140], [114, 170],
  ])]),
  up: onFace(() => [black, shape([
    ...scallops, [304, 142, 5], [298, 108], [294, 70, 0], [274, 66], [262, 36, 0], [238, 42], [222, 22, 0],
    [196, 32], [178, 16, 0], [156, 30], [134, 16, 0], [116, 32], [90, 22, 0], [76, 42], [50, 36, 0], [38, 66], [18, 70, 0], [14, 108],
  ])]),
};
/** The hair before his ear, where somebody else's face hides the ear. */
export const sideburn = onFace(() => [black, shape([[80, 40], [124, 48], [122, 96], [112, 140], [96, 176], [72, 213, 3], [50, 200], [46, 120]])]);
/** The back of his head, down to the nape. */
export const curlsBehind = onFace(() => [black, fit(shape([
  ...scallops, [304, 152, 3], [298, 186], [276, 196, 0], [262, 222], [232, 214, 0], [212, 236], [184, 222, 0],
  [156, 240], [128, 222, 0], [100, 236], [80, 214, 0], [50, 222], [36, 196, 0], [14, 186],
]), -8, -9, 328, 243)]);

export const look = looks({
  brow: black, skin,
  nose: ['rgba(51,51,51,0.498)', [[-11, -3, 2.6], [-5, 4, 5], [0, 1, 3.6], [5, 4, 5], [11, -3, 2.6]]],
});
export const lid = lids(skin);
export const head = heads({ hair: curls, tint, look, lid });

export const arm = arms(tanned, '#73664C', '#F3D700');
const leather = { shoe: '#A29685', laces: '#766D61' };
export const farLeg = leg([-0.9, 0, 65, 105.1], tanned, leather);
/** Its box leaves room beside the shoe. */
export const nearLeg: Clip = { ...leg([-2.3, 0, 63.4, 105.1], tanned, leather, '#766446'), space: [-2.3, 0, 140.7, 105.1] };
/** Shorter ones, for the lunch table. */
export const shortFarLeg = leg([-0.9, 30.9, 65, 74.2], tanned, leather);
export const shortNearLeg = leg([-2.3, 21.5, 63.4, 83.6], tanned, leather, '#766446');
export const body = drawing([0, -8.4, 53.6, 99.8], () => [
  [skin, oval(15.8, -8.4, 22, 20, 0.4)],
  ['#F5FCF1', fit(shape(mirror([[26.8, 8], [38, 0, 3], [42, 8], [26.8, 16]], 26.8)), 11, 0.4, 31.6, 16)],
  ['#FFE02F', fit(shape(mirror([[26.8, 13], [38, 7], [46, 13], [51, 40], [53.6, 72, 4], [26.8, 75]], 26.8)), 0, 7, 53.6, 69)],
  ['#96CBDC', fit(shape([[2, 71, 0], [51.6, 71, 0], [54, 90, 4], [29.5, 91.4, 4], [26.8, 85, 2], [24, 91.4, 4], [-0.4, 90, 4]]), 0, 71, 53.6, 20.4)],
]);
/** A yellow cap, its peak to the right. */
export const cap = drawing([0, 0, 109.4, 56], () => [
  ['#F1D32A', fit(shape([[50, 40], [80, 42], [103, 36], [109.4, 49, 3], [90, 56], [64, 53]]), 46, 35, 63.4, 21)],
  ['#FDDC60', fit(shape([[2, 46, 4], [2, 26], [22, 6], [54, 0], [86, 8], [103, 26], [106, 43, 4], [56, 48]]), 0, 0, 106, 48)],
  ['#FEDD54', shape([[58, 0.4, 0], [86, 8], [102.4, 26], [105.4, 42, 4], [76, 46.6], [70, 24]])],
]);
/** The same on a head that is seen from the side: it comes farther down there, over his forelock. */
export const sideCap = (place: Pick<Place, 'x' | 'y' | 'pin' | 'turn'> & { scale: number }): (Cue | Paint)[] => {
  const { x, y, pin, turn, scale } = place, front = shape([[77, 5, 0], [97, 13.5], [108.3, 24.6], [113, 38.5, 4], [101.6, 44.6], [81.7, 32.4]]);
  return [{ part: cap, ...place }, ['#FEDD54', put(put(front, -pin[0], -pin[1]), x, y, turn, scale)]];
};
