/** The school yard by day. Depth comes from value and softness, never from detail. */
import { hole, oval, type Point, shape } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';
import { floor } from './ground.ts';
import { type Hour, morning } from './hours.ts';

/** Land below a soft skyline that runs out level at both ends. */
export const land = (...top: Point[]) => {
  const [from, to] = [top[0]!, top.at(-1)!];
  return shape([[from[0] - 1000, from[1], 0], ...top, [to[0] + 1000, to[1], 0], [to[0] + 1000, 800, 0], [from[0] - 1000, 800, 0]]);
};

/** Land that goes on to both sides, the same again after a thousand steps. `walked` is how far we have passed it. */
const rolling = (walked: number, ...top: Point[]) =>
  land(...[-1, 0, 1].flatMap((round) => top.map(([x, y]): Point => [x + 1000 * round - (walked % 1000), y])));

/** Deep enough above for white letters, pale at the horizon. */
export function daySky({ draw, down, glow, everywhere }: Sheet, { sky, sun: [x, y, radius, color, strength] }: Hour = morning): void {
  draw(down(0, 470, ...sky), everywhere);
  glow(x, y, radius, color, strength, everywhere);
}

/** Two rows of hills, one value apart, bluish with distance. */
export function farHills({ draw, down }: Sheet, { farHills, hills }: Hour = morning, far = 0, near = 0): void {
  draw(down(330, 480, [0, farHills[0]], [1, farHills[1]]), rolling(far, [100, 372], [280, 348], [470, 384], [700, 340], [900, 366]));
  const before = rolling(near, [60, 420], [150, 392], [250, 414], [360, 398], [470, 424], [600, 404], [720, 418], [840, 390], [960, 414]);
  draw(down(370, 480, [0, hills[0]], [1, hills[1]]), before);
}

export function lawn({ draw, glow }: Sheet, { lawn, sun: [x, , , color, strength] }: Hour = morning, walked = 0): void {
  const green = rolling(walked, [140, 474], [400, 466], [700, 470], [900, 462]);
  draw(lawn, green);
  glow(x, 500, 620, color, strength * 0.4, green);
}

/** The bright ground on which everybody stands: the hero is green, so it is not. */
export function sand({ draw, down, glow }: Sheet, { sand: [far, near], sun: [x, , , color, strength] }: Hour = morning, walked = 0): void {
  const ground = rolling(walked, [120, 524], [380, 508], [660, 514], [900, 504]);
  draw(down(500, 768, [0, far], [1, near]), ground);
  glow(x, 560, 520, color, strength * 0.5, ground);
}

/** A few roofs at the foot of the hills. */
export function village({ draw, tinted }: Sheet, left: number, { air }: Hour): void {
  const house = (x: number, y: number, w: number, h: number) => [shape([[x, y - h, 0], [x + w, y - h, 0], [x + w, y, 0], [x, y, 0]]),
    shape([[x - 3, y - h + 1, 1], [x + w / 2, y - h - w * 0.55, 1], [x + w + 3, y - h + 1, 1]])];
  const houses = [[0, 448, 20, 14], [26, 450, 16, 22], [48, 450, 24, 13], [84, 452, 18, 12]].map(([x, y, w, h]) => house(left + x!, y!, w!, h!));
  tinted([air, 0.5], () => {
    draw('#F3E9D6', houses.map(([wall]) => wall).join(''));
    draw('#D79A84', houses.map(([, roof]) => roof).join(''));
  });
}

const shadow = '#465A32';
const leaves = {
  near: ['#86BD87', '#74AE7E', '#9DCB94', '#A88E73'],
  farther: ['#A6D0A4', '#95C39B', '#B9DCB0', '#B8A48B'],
  far: ['#B0D6AF', '#A1CBA6', '#C1E1B9', '#BFAC94'],
} as const;

/** A tree by the foot of its trunk, 250 wide and 290 high at size 1. */
export function tree({ place, draw }: Sheet, x: number, y: number, size: number, distance: keyof typeof leaves): void {
  const [leaf, dark, light, bark] = leaves[distance];
  place(x, y, size, () => {
    draw(shadow, oval(-150, -13, 230, 27), 0.15);
    draw(bark, shape([[-22, 4, 8], [-10, -34], [-9, -160, 0], [13, -160, 0], [14, -34], [26, 4, 8], [2, 1]]));
    const below: Point[] = [[16, -110, 0], [-10, -90], [-72, -92], [-112, -116], [-124, -152]]; // the edge that the crown shares with its shade
    const above: Point[] = [[-114, -204], [-80, -248], [-32, -282], [24, -288], [76, -262], [114, -214], [126, -156], [96, -108], [38, -94]];
    draw(leaf, shape([...above, ...below]));
    draw(dark, shape([[-121, -180], [-112, -206, 2], [-100, -160], [-62, -130], [-14, -126], ...below]));
    draw(light, shape([[-6, -288.5, 3], [24, -288], [76, -262], [114, -214], [126, -160, 3], [104, -198], [66, -234], [38, -268]]));
  });
}

/** Three slim trees side by side, 260 high at size 1. */
export function poplars({ draw }: Sheet): void {
  draw(shadow, oval(-120, -12, 190, 24), 0.15);
  for (const [x, size] of [[-46, 0.8], [44, 0.7], [0, 1]] as const) {
    const p = (points: Point[]) => shape(points.map(([u, v, ...corner]): Point => [x + u * size, v * size, ...corner]));
    draw(leaves.near[3], p([[-6, 2, 2], [-4, -60, 0], [6, -60, 0], [8, 2, 2]]));
    draw(leaves.near[0], p([[2, -262, 6], [26, -170], [32, -90], [14, -34], [-14, -34], [-30, -90], [-22, -176]]));
    draw(leaves.near[1], p([[-8, -230, 3], [-16, -150], [-16, -84], [6, -32, 3], [-14, -34], [-30, -90], [-22, -176]]));
  }
}

/** A bush by its left foot, 148 wide and 96 high at size 1. */
export function bush({ place, draw }: Sheet, x: number, y: number, size: number): void {
  place(x, y, size, () => {
    draw(shadow, oval(-50, -14, 216, 26), 0.15);
    draw('#8FC48D', shape([[0, 0, 12], [-2, -60], [46, -96], [80, -68], [90, -62, 0], [118, -66], [148, -38], [142, -2, 12]]));
    draw('#7DB384', shape([[0, 0, 12], [-2, -40, 3], [46, -26], [100, -10], [144, -20, 4], [142, -2, 12]]));
  });
}

/** A game painted on the ground, faint. `near` is how far off it begins. */
export function hopscotch({ draw }: Sheet, left: number, near: number): void {
  const frame = (x: number, d: number, w: number, h: number) => shape([floor(x, d), floor(x + w, d), floor(x + w, d + h), floor(x, d + h)]);
  draw('#FFFFFF', ([[0, 0], [0, 1], [-0.5, 2], [0.5, 2], [0, 3], [-0.5, 4], [0.5, 4], [0, 5]] as const).map(([i, j]) => {
    const x = left + i * 0.159, d = near + j * 0.146;
    return frame(x, d, 0.17, 0.16) + hole(frame(x + 0.011, d + 0.014, 0.148, 0.132));
  }).join(''), 0.5);
}
