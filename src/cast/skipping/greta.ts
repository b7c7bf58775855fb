/** Greta jumps. The first time she kicks her legs to the left, the second time to the right. */
import { type Clip, clip, drawing } from '../../stage/index.ts';
import * as greta from '../children/greta.ts';
import { at, fit, limb, mirror, oval, shape } from '../kit.ts';
import { jumping, legs } from './beat.ts';

export const gretaMerry = drawing([4.5, 7.7, 211.6, 165.2], () => [
  { part: greta.sunHat(89), x: 107.15, y: 75.9, scale: 1.2225, skew: [3.5285, -176.4715], pin: [83.6, 54.9] },
  { part: greta.head('front', 'merry'), x: 105.05, y: 107.55, scale: 0.4573, turn: 3.5255, pin: [155.5, 133.2] },
]);
export const dress = drawing([0.3, 5.7, 55.3, 73.7], () => [
  [greta.skin, oval(20, 5.7, 16, 14)],
  ['#96CBDC', fit(shape(mirror([[28, 16, 0], [40, 12], [50, 22], [51, 44], [55, 72, 6], [28, 79]], 28)), 0.3, 12, 55.3, 67.4)],
  ['#FFFFFF', shape(mirror([[28, 15], [38, 8, 3], [45, 14], [38, 22, 3], [28, 19]], 28))],
  ['#83B4C4', 'M14 48C13 56 12 64 10 71M41 48C42 56 43 64 45 71', 1],
]);
export const armLeft = drawing([0, 0, 103, 38.4], () => greta.arm([[96, 27, 13], [62, 30, 11.6], [30, 19, 10.4]], 'grip', 1));
export const armRight = drawing([0, 0, 84.9, 74.6], () => greta.arm([[6, 6, 13], [33, 31, 11.6], [53, 47, 10.2]], 'grip', -1));

/** A leg from the hip to its shoe; the shin ends inside the sock. */
const leg = (w: number, h: number, shin: string, sock: readonly [x: number, y: number, turn: number]) => (shoe: string, sole: string) => drawing([0, 0, w, h], () => {
  const [x, y, turn] = sock, down = (turn * Math.PI) / 180;
  const below = (dx: number, dy: number) => [x + dx * Math.cos(down) - dy * Math.sin(down), y + dx * Math.sin(down) + dy * Math.cos(down)] as const;
  return [
    ['#F7D79B', shin],
    [shoe, at(shape([[1, 0, 3], [17, 0, 3], [23, 8], [33, 13], [35, 23, 4], [1, 23, 4], [0, 11]]), ...below(8, 12), turn)],
    ['#FFFFFF', at(oval(0, 0, 19, 12, 0.5), x, y, turn)],
    [sole, at(limb([[0, 0, 1.4], [16, 0.6, 2], [32, 0, 1.4]]), ...below(8.4, 19), turn)],
  ];
});
export const tuckedLeg = leg(47.4, 63.2, limb([[34, 7, 14], [24, 24, 13], [14, 38, 12]]), [11.4, 40, 18]);
export const stretchedLeg = leg(38.7, 66.9, limb([[27, 7, 14], [20, 26, 13], [12, 44, 12]]), [11, 44, 4]);
export const coralTucked = tuckedLeg('#F09E7C', '#8F746D'), coralStretched = stretchedLeg('#F09E7C', '#8F746D');

/** Greta as she jumps, with the head and the shoes that she wears. */
export const gretaJumps = (head: Clip, tucked: Clip, stretched: Clip, space: Clip['space']): Clip => {
  const bent = { part: tucked, pin: [33.7, 5.6] } as const, long = { part: stretched, pin: [26.4, -1.6] } as const;
  return clip({ frames: 34, space: space!, rows: [
    ...legs(bent, long, [{ x: 88, y: 235.3 }, { y: 155.3 }, { x: 89.02, y: 237.36, turn: -13.5009, scale: [1, 1.2407] }, { x: 90.6, y: 249.7 }, { y: 163.7 }], { x: 109.8, y: 231.3 }),
    ...legs(long, bent, [{ x: 113.2, y: 247.7 }, { y: 167.7 }, { y: 247.7, turn: -20.4392 }, { x: 115.8, y: 237.3 }, { y: 160.3 }], { x: 84.6, y: 243.7 }),
    jumping(armRight, { pin: [3.5, 1.2] }, [
      { x: 127.39, y: 216.58, turn: 18.2431 }, { x: 127.4, y: 136.5, turn: 0 }, { x: 127.3, y: 216.5, turn: -52.4719 },
      {}, { x: 111.3, y: 128.55, turn: -29.0064 }, { x: 109.53, y: 210.75, turn: -10.7612 },
    ]),
    jumping(armLeft, { pin: [103.5, 26.2] }, [
      { x: 103.5, y: 216.6, turn: -6.5101 }, { y: 136.5, turn: 0 }, { y: 216.45, turn: 20.9926 },
      {}, { x: 103.53, y: 136.45, turn: -11.6985 }, { x: 98.1, y: 207.5, turn: -38.9692 },
    ]),
    jumping(dress, { pin: [31, 63.1] }, [
      { x: 106.35, y: 244, turn: 0 }, { y: 164 }, { x: 111.35, y: 244.07, turn: -13.9788 },
      { x: 113.4, y: 244.05, turn: -31.9546 }, { x: 111.35, y: 164, turn: -32.4361 }, { x: 106.39, y: 243.95, turn: -29.7399 },
    ]),
    jumping(head, { pin: [100.1, 160], turn: -3.9794 }, [
      { x: 111.35, y: 200 }, { x: 117.35, y: 120 }, { x: 111.35, y: 190 }, { x: 102.3, y: 190 }, { x: 96.3, y: 120 }, { x: 101.3, y: 200 },
    ]),
  ] });
};
export const gretaSkips = gretaJumps(gretaMerry, coralTucked, coralStretched, [-9.6, -39.9, 244.6, 361]);
