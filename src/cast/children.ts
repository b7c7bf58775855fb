/** What the four children are built from. The boys' faces and ears are painted flat in their own skin. */
import { drawing, type Paint, type Tint } from '../stage/index.ts';
import { at, fit, limb, mirror, oval, shape } from './kit.ts';

export const skin = '#F8D6A2', boy01Skin: Tint = ['#B89A73', 1], boy02Skin: Tint = ['#E9CC97', 1];

// A wide river pebble, its cheeks full and low.
export const Kid_Face_Front = drawing([0, 0, 312.5, 262.4], () => [
  [skin, fit(shape(mirror([[156, 0], [224, 9], [281, 50], [310, 122], [302, 186], [246, 242], [156, 262]], 156)), 0, 0, 312.5, 262.4)],
]);
export const Kid_Ear = drawing([0, 4.9, 31.8, 42.3], () => [
  ['#F7D79B', fit(shape([[6, 12], [20, 4], [31, 16], [28, 34], [16, 47], [4, 42], [0, 26]]), 0, 4.9, 31.8, 42.3)],
]);
/** The shade inside an ear, seen from the side. */
export const inEar = (x: number, y: number): Paint => ['rgba(0,0,0,0.298)', at(limb([[0, 0, 1.6], [-3, 5, 3], [-0.6, 11, 1.6]]), x, y)];

export const roseyCheek = drawing([-7.3, -5.5, 40.3, 30.2], () => [[
  { ring: [12.85, 9.6, 20.9], stops: [[0, 'rgba(255,67,67,0.302)'], [0.875, 'rgba(255,67,67,0)'], [1, 'rgba(255,67,67,0)']] },
  oval(-7.3, -5.5, 40.3, 30.2),
]]);
export const Boy01_Body_Front = drawing([0, -8.4, 53.6, 99.8], () => [
  [boy01Skin[0], oval(15.8, -8.4, 22, 20, 0.4)],
  ['#F5FCF1', fit(shape(mirror([[26.8, 8], [38, 0, 3], [42, 8], [26.8, 16]], 26.8)), 11, 0.4, 31.6, 16)],
  ['#FFE02F', fit(shape(mirror([[26.8, 13], [38, 7], [46, 13], [51, 40], [53.6, 72, 4], [26.8, 75]], 26.8)), 0, 7, 53.6, 69)],
  ['#96CBDC', fit(shape([[2, 71, 0], [51.6, 71, 0], [54, 90, 4], [29.5, 91.4, 4], [26.8, 85, 2], [24, 91.4, 4], [-0.4, 90, 4]]), 0, 71, 53.6, 20.4)],
]);
