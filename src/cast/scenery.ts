/** The school yard by day. Depth comes from value and softness, never from detail. */
import { hole, oval, type Point, shape } from './kit.ts';
import type { Sheet, Stop } from './sheet.ts';

/** Land below a soft skyline that runs out level at both ends. */
export const land = (...top: Point[]) => {
  const [from, to] = [top[0]!, top.at(-1)!];
  return shape([[from[0] - 1000, from[1], 0], ...top, [to[0] + 1000, to[1], 0], [to[0] + 1000, 800, 0], [from[0] - 1000, 800, 0]]);
};

/** Deep enough above for white letters, pale at the horizon; the sun stands low at the right. */
export function daySky({ draw, down, glow, everywhere }: Sheet): void {
  const deep: Stop[] = [[0, '#2E7CB6'], [0.15, '#3382BB'], [0.28, '#3E8DC4']];
  const pale: Stop[] = [[0.42, '#5DA7D3'], [0.58, '#86C3E0'], [0.8, '#B6DEEA'], [1, '#DCF0EE']];
  draw(down(0, 470, ...deep, ...pale), everywhere);
  glow(860, 410, 340, '#FFF4CF', 0.9, everywhere);
}

/** Two rows of hills, one value apart, bluish with distance. */
export function farHills({ draw, down }: Sheet): void {
  draw(down(330, 480, [0, '#BFDDE0'], [1, '#D3E8DC']), land([100, 372], [280, 348], [470, 384], [700, 340], [900, 366]));
  const near = land([60, 420], [150, 392], [250, 414], [360, 398], [470, 424], [600, 404], [720, 418], [840, 390], [960, 414]);
  draw(down(370, 480, [0, '#A9D0C6'], [1, '#C6E2CD']), near);
}

export function lawn({ draw, down }: Sheet): void {
  draw(down(440, 540, [0, '#B5D9A6'], [1, '#CBE3B0']), land([140, 474], [400, 466], [700, 470], [900, 462]));
}

/** The bright ground on which everybody stands: the hero is green, so it is not. */
export function sand({ draw, down, glow }: Sheet): void {
  const ground = land([120, 524], [380, 508], [660, 514], [900, 504]);
  draw(down(500, 768, [0, '#EFE3C8'], [0.5, '#E7D7B8'], [1, '#D9C5A2']), ground);
  glow(800, 560, 520, '#FFF7E0', 0.75, ground);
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

/** A bush by its left foot, 148 wide and 96 high at size 1. */
export function bush({ place, draw }: Sheet, x: number, y: number, size: number): void {
  place(x, y, size, () => {
    draw(shadow, oval(-50, -14, 216, 26), 0.15);
    draw('#8FC48D', shape([[0, 0, 12], [-2, -60], [46, -96], [80, -68], [90, -62, 0], [118, -66], [148, -38], [142, -2, 12]]));
    draw('#7DB384', shape([[0, 0, 12], [-2, -40, 3], [46, -26], [100, -10], [144, -20, 4], [142, -2, 12]]));
  });
}

/** A game painted on the ground, faint, in the ground's own perspective. `near` is how far off it begins: about 1; at 0.7 it is larger and lower. */
export function hopscotch({ draw }: Sheet, left: number, near: number): void {
  const floor = (u: number, depth: number): Point => [512 + (u * 540) / depth, 428 + 200 / depth, 0];
  const frame = (u: number, d: number, w: number, h: number) => shape([floor(u, d), floor(u + w, d), floor(u + w, d + h), floor(u, d + h)]);
  draw('#FFFFFF', ([[0, 0], [0, 1], [-0.5, 2], [0.5, 2], [0, 3], [-0.5, 4], [0.5, 4], [0, 5]] as const).map(([i, j]) => {
    const u = left + i * 0.159, d = near + j * 0.146;
    return frame(u, d, 0.17, 0.16) + hole(frame(u + 0.011, d + 0.014, 0.148, 0.132));
  }).join(''), 0.5);
}
