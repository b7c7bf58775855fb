/**
 * Greta: fair hair with a side parting and flicked ends, a blue dress and pink shoes; in the yard a pink sun hat. Her hair hangs
 * behind her face and falls over it. Here she speaks; mirrored, she looks to the left:
 *
 *     const face = { x: 122, y: 94, scale: 0.7, skew: [0, 180], pin: [156, 132] } as const;
 *     { part: greta.locks.turned, ...face }, { part: childFace, ...face }, { part: greta.fringe.turned, ...face },
 *     { part: greta.look('turned', 'calm', 'talking'), ...face },
 *
 * From the front, thin strands come last; the sun hat lies behind everything.
 */
import { drawing, type Row, type Tint } from '../../stage/index.ts';
import { arms } from '../hands.ts';
import { fit, limb, mirror, oval, shape } from '../kit.ts';
import { fairSkin, onFace } from './face.ts';
import { heads } from './heads.ts';
import { leg } from './legs.ts';
import { lids, looks } from './looks.ts';

export const skin = fairSkin, fair = '#FFF079', gold = '#CCB054';
/** Her face out of doors. */
export const rosy: Tint = ['#FDCCCD', 0.06];

/** What falls over her forehead. */
export const fringe = {
  front: onFace(() => [fair, shape([
    [-6, 130], [-4, 84], [20, 34], [78, -4], [156, -11], [236, -2], [294, 36], [318, 92], [314, 140], [299, 122], [272, 68], [236, 26, 0], [206, 52],
    [146, 70], [84, 72], [40, 92], [13, 134],
  ])]),
  turned: onFace(() => [fair, shape([
    [-10, 112], [6, 40], [66, -3], [154, -12], [226, -3], [280, 34], [306, 96, 3], [290, 78], [258, 42, 0], [236, 56], [190, 68], [134, 82],
    [102, 116], [90, 162], [94, 212], [118, 256, 2], [76, 252], [54, 244, 3], [30, 270], [-30, 284, 2], [-2, 236], [-10, 176],
  ])]),
  side: onFace(() => [fair, shape([
    [301, 96, 3], [303, 54], [272, 14], [222, -8], [154, -14], [74, -4], [12, 38], [-10, 104], [-6, 180], [26, 240], [70, 250], [102, 222], [110, 182],
    [106, 142], [118, 106], [144, 80], [184, 56], [218, 42], [238, 18, 0], [260, 38], [284, 64],
  ])]),
  up: onFace(() => [fair, shape([
    [-6, 130], [-4, 84], [20, 34], [78, -4], [156, -11], [236, -2], [294, 36], [318, 92], [314, 140], [300, 108], [278, 56], [238, 24, 0], [204, 40],
    [146, 48], [84, 52], [38, 80], [12, 130],
  ])]),
};
const pairOf = (lock: (x: (u: number) => number) => string) => (): Row => [fair, lock((u) => u) + lock((u) => 312 - u)];
const hanging = onFace(pairOf((x) => limb([[x(70), 40, 60], [x(26), 120, 66], [x(30), 200, 60], [x(-18), 266, 4]])));
/** The long locks behind her face. */
export const locks = {
  front: hanging, up: hanging,
  turned: onFace(() => [fair, limb([[272, 70, 40], [296, 130, 36], [294, 200, 30], [322, 262, 3]])]),
  side: onFace(() => [fair, limb([[54, 190, 60], [71, 240, 58], [66, 290, 40], [78, 338, 3]]) + limb([[34, 140, 70], [20, 210, 76], [12, 270, 52], [-22, 326, 3]])]),
};
/** The lock beyond her face, where somebody else's face is behind it. */
export const farLock = onFace(() => [fair, limb([[256, 36, 40], [302, 92, 36], [313, 150, 34], [303, 206, 32], [322, 262, 3]])]);
/** The thin strands before her ears. */
export const strands = onFace(pairOf((x) => limb([[x(44), 44, 14], [x(22), 88, 17], [x(5), 136, 20], [x(0), 180, 15], [x(10), 218, 2]])));
/** The back of her head. */
export const hairBehind = onFace(() => [fair, shape(mirror([
  [156, -12], [232, -4], [292, 38], [319, 104], [314, 172], [322, 228], [352, 274, 2], [300, 272], [246, 262], [204, 274, 0], [156, 266],
], 156))]);

const pen = { brow: gold, skin, shut: '#A98A21', nose: ['#D0B27F', [[-8, -3, 3], [0, 4, 6], [8, -3, 3]]] } as const;
export const look = looks({ ...pen, lashes: gold });
/** The same without lashes, for where she is small. */
export const bareLook = looks(pen);
export const lid = lids(skin);
export const head = heads({ hair: fringe, behind: locks, before: { front: strands }, look, lid });

export const arm = arms('#F7D79B', '#CCB588');
export const leather = { shoe: '#EEAAA9', laces: '#7F5959' };
export const farLeg = leg([-0.9, 0, 65, 105.1], skin, leather);
export const nearLeg = leg([-1.4, 24.7, 63.5, 80.4], '#F6D59C', leather, '#CCB588');
export const body = drawing([-1, -0.5, 75.4, 96.7], () => [
  [skin, fit(shape([[26, 0, 3], [48, 0, 3], [50, 12], [37, 18], [24, 12]]), 24, -0.5, 25.4, 17)],
  ['#FFFFFF', shape(mirror([[37, 14], [48, 5, 3], [60, 13], [50, 24, 4], [37, 20]], 36.7))],
  ['#96CBDC', fit(shape(mirror([[36.7, 20, 0], [50, 13], [61, 20], [66, 46], [74, 86, 8], [36.7, 96]], 36.7)), -1, 11.4, 75.4, 84.8)],
  ['#83B4C4', 'M20 58C19 68 17 78 14 87M54 60C55 70 57 79 60 86', 1],
]);
/** A sun hat: the wide brim is an oval before the crown. */
export const sunHat = (brim: number) => drawing([0, 0, 168, brim], () => [
  ['#F6C0AD', shape([[30, 56], [36, 20], [84, 0], [132, 20], [138, 56], [84, 70]])],
  ['#F69C85', oval(0, 17, 168, brim - 17)],
]);
