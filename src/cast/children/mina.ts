/**
 * Mina: a smooth brown cap of hair with two bunches, a white top and a green skirt; in the yard a green cap with a flap.
 * From back to front:
 *
 *     { part: mina.bunchesBehind.turned, ...face }, { part: mina.flap, … }, { part: childFace, ...face }, { part: mina.hair.turned, ...face },
 *     { part: mina.ribbons.turned, ...face }, { part: mina.eye, … }, { part: mina.look('turned', 'sad'), ...face }, { part: mina.cap, … },
 */
import { drawing, type Pair } from '../../stage/index.ts';
import { arms } from '../hands.ts';
import { at, fit, mirror, oval, put, shape } from '../kit.ts';
import { fairSkin, lashes, onFace } from './face.ts';
import { heads } from './heads.ts';
import { leg } from './legs.ts';
import { lids, looks } from './looks.ts';

export const skin = fairSkin, brown = '#443A31', ribbon = '#FA7E85', lash = 'rgba(114,103,92,0.741)';

// Her bunches, for either side; the near one of a turned head hangs before the face.
const bunch = () => shape([[0, 40], [6, 16], [28, 2], [54, 6], [70, 28], [68, 56], [48, 74], [20, 70]]);
export const bunches = (...places: readonly Pair[]) => places.map(([x, y]) => at(bunch(), x, y, 0, x < 156 ? -1.44 : 1.44)).join('');

export const hair = {
  front: onFace(() => [brown, shape([
    [-8, 112], [4, 46], [66, 0], [156, -11], [246, 0], [308, 46], [320, 112], [306, 148, 4], [294, 108], [262, 62], [208, 32], [180, 14, 0],
    [142, 42], [84, 62], [36, 90], [18, 148, 4], [2, 140],
  ])]),
  turned: onFace(() => [brown, shape([
    [-8, 108], [12, 40], [74, -2], [154, -11], [222, -4], [260, 15], [286, 47, 3], [268, 49], [230, 38], [172, 40], [118, 60], [88, 98], [78, 140],
    [54, 176], [60, 212, 4], [18, 202], [-4, 158],
  ]) + bunches([21, 204])]),
  side: onFace(() => [brown, shape([
    [297, 58, 3], [276, 60], [232, 46], [174, 48], [134, 70], [116, 108], [110, 142], [106, 174], [84, 196], [56, 214, 4], [18, 204], [-4, 160],
    [-8, 108], [12, 40], [74, -2], [154, -11], [226, -2], [272, 24],
  ]) + bunches([33, 204])]),
  up: onFace(() => [brown, shape([
    [-8, 112], [4, 46], [66, 0], [156, -11], [246, 0], [308, 46], [320, 112], [306, 148, 4], [296, 104], [268, 50], [210, 20], [180, 9, 0],
    [142, 22], [84, 38], [32, 74], [16, 148, 4], [2, 140],
  ])]),
};
const beside = onFace(() => [brown, bunches([-6, 202], [318, 202])]);
/** What hangs behind her face. */
export const bunchesBehind = { front: beside, up: beside, turned: onFace(() => [brown, bunches([268, 206])]) };
/** What ties them. */
export const tie = (x: number, y: number, turn: number) => at(oval(0, 0, 32, 19, 0.4), x, y, turn);
const ties = onFace(() => [ribbon, tie(4, 172, -40) + tie(308, 172, 40)]);
export const ribbons = { front: ties, up: ties, turned: onFace(() => [ribbon, tie(28, 166, -30)]), side: onFace(() => [ribbon, tie(56, 165, -30)]) };
/** The back of her head, with its parting. */
export const hairBehind = onFace(() => [brown, shape(mirror([
  [156, -6, 0], [166, -11], [236, -4], [296, 38], [320, 104], [310, 170], [262, 226], [156, 240],
], 156)) + bunches([-6, 202], [318, 202])], () => [ribbon, tie(8, 172, -40) + tie(304, 172, 40)]);

const pen = { brow: 'rgba(68,58,49,0.75)', skin, shut: brown, nose: ['#D0B27F', [[-8, -3, 3], [0, 4, 6], [8, -3, 3]]] } as const;
export const look = looks({ ...pen, lashes: lash });
/** The same without lashes, where a page says where each eye goes: they are laid with the eye then, and grow from its rim. */
export const bareLook = looks(pen);
export const eyeLashes = drawing([76, 18, 22, 26], () => [[lash, put(lashes(), 76, 26, 0, 1.25)]]);
export const farLashes = drawing([50, 20, 22, 26], () => [[lash, put(lashes(), 49, 28, 0, 1.1)]]);
export const lid = lids(skin);

/** Her eyes are wide almonds, longer toward the temple. */
export const almond = (x: number, y: number, w: number, h: number) =>
  fit(shape([[9, 40], [22, 18], [46, 10], [70, 21], [78, 37, 9], [64, 54], [42, 59], [20, 54]]), x, y, w, h);
const rim = 'rgba(104,102,95,0.298)'; // it looks out above
export const eye = drawing([8.3, 9.6, 69.9, 49.4], () => [[rim, almond(8.3, 9.6, 69.9, 46)], ['#FFFFFF', almond(9, 13, 66.5, 46)]]);
export const farEye = drawing([14.7, 20.8, 37.9, 38.2], () => [[rim, oval(14.7, 20.8, 37.9, 34)], ['#FFFFFF', oval(15.5, 23, 36, 36)]]);

export const head = heads({ hair, behind: bunchesBehind, before: ribbons, look, lid, eyes: [eye, farEye] });

export const arm = arms('#F7D79B', '#CCB588');
const leather = { shoe: '#A29685', laces: '#766D61' };
export const farLeg = leg([-0.9, 0, 65, 105.1], skin, leather);
export const nearLeg = leg([-2.3, 0, 63.4, 105.1], skin, leather, '#CCB588');
/** The far one as it hangs from the swing. */
export const hangingLeg = leg([-0.9, -0.3, 65, 105.4], skin, leather);
/** Turned three-quarters to the right. */
export const body = drawing([0, 0, 88, 98.2], () => [
  [skin, shape([[34, 0, 3], [58, 0, 3], [60, 16], [46, 22], [32, 16]])],
  ['#FFFFFF', shape([[26, 16], [46, 21], [64, 14], [74, 26], [78, 62, 4], [12, 64, 4], [16, 26]])],
  ['#83C241', fit(shape([[12, 56, 5], [44, 60], [77, 54, 5], [88, 88, 9], [46, 98], [0, 90, 9]]), 0, 54, 88, 44.2)],
]);
/** A green cap, its peak to the right; the flap hangs at the back, behind her head. */
export const cap = drawing([0, -1.2, 97.1, 48.4], () => [
  ['#85C04A', fit(shape([[0, 37, 4], [5, 16], [26, 1], [60, -1], [87, 10], [97, 33, 4], [48, 46]]), 0, -1.2, 97.1, 47)],
  ['#A3D06B', fit(shape([[42, 42, 0], [58, 30], [84, 27], [97, 42, 3], [78, 44], [58, 47.2, 2]]), 42, 26, 55.1, 21.2)],
]);
export const flap = drawing([0, 0, 49.4, 58.3], () => [
  ['#5FA20A', fit(shape([[30, 0, 6], [49, 6, 3], [49, 40], [40, 58, 5], [10, 58, 8], [0, 46, 6], [6, 20]]), 0, 0, 49.4, 58.3)],
]);
