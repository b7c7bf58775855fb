/** The friends from behind: the question is still being asked, and nobody's face may give the answer away. */
import { childEar, childFace } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { block, fit, limb, mirror, oval, put, shape } from '../../cast/kit.ts';
import { type Clip, clip, type Cue, drawing, type Paint, type Pair, type Tint } from '../../stage/index.ts';
import { shade } from './standing.ts';

/** A head from behind, in a face's own size; the hair is laid over ears and nape. */
const head = (hair: Clip, nape: string, ears?: Tint, scale: Pair = [1, 1]): Cue[] => [
  { part: childEar, x: 14.2, y: 153.4, skew: [0, 180], pin: [17.6, 25.5], ...(ears && { tint: ears }) },
  { part: childEar, x: 337.45, y: 154.9, pin: [17.6, 25.5], ...(ears && { tint: ears }) },
  { part: childFace, x: 175.85, y: 140.3, pin: [156.2, 132.8], tint: [nape, 1] },
  { part: hair, x: 175.85, y: 140.3, pin: [156.2, 131.3], scale },
];
export const Boy01_Back = drawing([0, 0, 351.7, 269.9], () => head(omar.curlsBehind, '#B69C66', ['#B79B6D', 1]));
export const Glassdes_Boy01_Backcopy = drawing([0, -2.3, 351.7, 272.2], () => head(ken.hairBehind, '#E8CD8F', ['#E8CD8F', 1]));
/** Her bunches are drawn in, to stay above her shoulders; smooth hair covers the rest, and a parting lies between them. */
export const Girl_Back = drawing([0, 0, 351.7, 269.9], () => [
  ...head(mina.hairBehind, mina.brown, undefined, [0.82, 1]),
  [mina.brown, shape(mirror([[175.8, 3, 0], [198, -4], [254, 4], [306, 46], [332, 112], [326, 176], [284, 234], [175.8, 262]], 175.8))],
  [mina.ribbon, mina.tie(50, 186, -40) + mina.tie(301.6, 186, 40)],
  ['#C9A77C', limb([[175.8, 8, 1], [174.4, 118, 3.4], [175.8, 258, 3.8]])],
]);

/** A pair of shoes from behind, 48 wide, each with its sole and its heel cap. */
const heels = (leather: string): Paint[] => {
  const pair = (outline: string) => outline + put(outline, 46.4, 0, 0, -1);
  return [
    [leather, pair(shape([[3, 0, 4], [19, 0, 4], [22, 19.5, 3], [-0.8, 19.5, 3]]))],
    ['#766D61', pair(limb([[0.6, 14.8, 1.2], [11, 15.4, 1.5], [20.6, 14.8, 1.2]]) + limb([[4.4, 13.6, 0.8], [11, 6.4, 1.2], [17.2, 13.6, 0.8]]))],
  ];
};
export const girl01_shoes_reversed = drawing([-0.8, 0, 48, 19.5], () => heels('#A29685'));

/** Two legs that end in white socks, about x = 0; the socks are at y = 0. */
const legs = (skin: string, size: number): Paint[] => {
  const pair = (outline: string) => put(outline, 0, 0, 0, size) + put(outline, 0, 0, 0, -size);
  return [[skin, pair(block(4, -26, 18, 3, 2))], ['#FFFFFF', pair(oval(1, -7, 20, 12, 0.55))]];
};
const moved = (paints: readonly Paint[], x: number, y: number, size = 1) => paints.map(([fill, outline]): Paint => [fill, put(outline, x, y, 0, size)]);

/** A boy from behind, small, up to his neck; his hands are in front of him. The middle of his head is at (x, y). */
const boy = (x: number, y: number, { arm, skin, shirt, shorts }: Record<'arm' | 'skin' | 'shirt' | 'shorts', string>): Clip => drawing([x - 26, y + 44, 52, 94], () => {
  const pair = (outline: string) => put(outline, x, y) + put(outline, x, y, 0, -1);
  return [
    [arm, pair(limb([[13, 54, 8], [23, 68, 7.6], [14, 82, 7]]))],
    ...moved(legs(skin, 0.64), x, y + 121),
    ...moved(heels('#A19683'), x - 22, y + 120.5, 0.95),
    [shirt, pair(shape([[12, 48, 4], [21, 54], [25, 66, 3], [16, 69, 3]]))],
    [skin, put(oval(-7, 45, 14, 12, 0.4), x, y)],
    [shirt, put(fit(shape(mirror([[0, 3], [13, 0], [20, 8], [23, 36], [25, 66, 4], [0, 69]], 0)), -17.5, 49, 35, 46), x, y)],
    [shorts, put(fit(shape([[2, 0, 0], [52, 0, 0], [54, 20, 4], [30, 21, 4], [27, 14, 2], [24, 21, 4], [0, 20, 4]]), -17.7, 92, 35.4, 14), x, y)],
  ];
});
export const omarsBack = boy(-34.15, 117.4, { arm: '#B79B6D', skin: '#B79B6D', shirt: '#FFE02F', shorts: '#96CBDC' });
const kensBack = boy(21.15, 93.85, { arm: '#DFC781', skin: '#E7CE86', shirt: '#E2706E', shorts: '#A29584' });
export const Boy02_back_turned = clip({ frames: 3, space: [-49.6, 20.8, 429.9, 210.7], rows: [
  { part: kensBack, on: 0 },
  { part: Glassdes_Boy01_Backcopy, on: 0, x: 21.15, y: 93.85, scale: 0.403, pin: [175.8, 134.8] },
] });

export const Kid3Back = drawing([-21.5, -4, 222.1, 322.8], () => [
  shade(88.64, 289.85),
  { part: Boy02_back_turned, frame: 0, x: 153.35, y: 98.35, scale: 1.567, turn: 0.0374, pin: [61.9, 104] },
]);

const girlsArms = (x: number, y: number): Paint => {
  const arm = limb([[19, 0, 13], [36, 26, 12], [20, 48, 11]]);
  return ['#F7D79B', put(arm, x, y) + put(arm, x, y, 0, -1)];
};
const gretaBehind = drawing([-102.9, -285.3, 202, 310.1], () => [
  shade(1.0908, -4.1),
  girlsArms(-2, -112),
  ...moved(legs('#F8D6A2', 1), -2, -27),
  ...moved(heels('#EEAAA9'), -38.5, -27, 1.57),
  ['#F8D6A2', oval(-11, -136, 18, 20, 0.4)],
  ['#96CBDC', fit(shape(mirror([[0, 0], [14, 2], [24, 9], [29, 35], [37, 75, 8], [0, 85]], 0)), -36, -124, 67.5, 77)],
  { part: childEar, x: -94.7, y: -197.25, scale: 0.5741, skew: [0, 180], pin: [17.5, 25.6] },
  { part: childEar, x: 90.9, y: -196.35, scale: 0.5741, pin: [17.6, 25.5] },
  // as full as it is from the front; her ears are under it
  [greta.fair, shape(mirror([
    [-1.9, -285.3], [42, -281], [78, -260], [97, -222], [101, -192], [96, -156], [89, -138], [98, -118, 2], [76, -121], [60, -130], [42, -121], [20, -124, 0], [-1.9, -120],
  ], -1.9))],
  ['#EBD75F', limb([[46, -186, 1], [41, -156, 3.4], [42, -126, 1]]) + limb([[-50, -180, 1], [-44, -152, 3.4], [-45, -126, 1]])],
]);
export const Kid2Back = { ...gretaBehind, frames: 2 };

export const Girl02_Body_Reversecopy = drawing([0, -0.5, 73.4, 96.7], () => [
  [mina.skin, oval(26, -0.5, 21.4, 18, 0.4)],
  ['#FFFFFF', fit(shape(mirror([[37, 5], [50, 0, 3], [60, 8], [62, 54, 3], [37, 56]], 37)), 10, 6, 53.4, 57)],
  ['#75AE30', fit(shape(mirror([[37, 2], [60, 0, 4], [73, 36, 8], [37, 41]], 37)), 0, 56, 73.4, 40.2)],
]);
export const Kid4Back = drawing([0, 0, 226.3, 330.8], () => [
  shade(110.3408, 301.9),
  girlsArms(109.6, 184),
  ...moved(legs('#F8D6A2', 1), 109.6, 281),
  { part: girl01_shoes_reversed, x: 109.05, y: 298.8, scale: 1.5931, pin: [23.1, 9.8] },
  { part: Girl02_Body_Reversecopy, x: 109.6, y: 216.75, scale: 0.8985, pin: [37.4, 48.1] },
  { part: Girl_Back, x: 113.15, y: 86.75, scale: 0.6437, pin: [175.8, 134.8] },
]);
