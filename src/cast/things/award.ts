/** The award for a good helper: a card with a star, as Miss Rosa holds it out by its corner, and as Pelko holds it up. */
import { drawing, type Paint } from '../../stage/index.ts';
import { fingers } from '../hands.ts';
import { at, fit, limb, type Point, shape } from '../kit.ts';
import { crease, green } from '../pelko/colours.ts';

const pale = '#D4DBC4';
const tips: readonly Point[] = [
  [30, 0.1, 2.5], [39.1, 21.7, 1], [62.6, 20.8, 2.5], [44.9, 36.2, 1], [53.1, 58.5, 2.5], [32.9, 46.1, 1], [14.4, 61, 2.5], [19.6, 37.9, 1], [0.1, 24.8, 2.5], [23.5, 22.6, 1],
];
export const awardStar = drawing([0, 0, 62.6, 60.9], () => [
  ['#FDE056', fit(shape(tips), 0, 0, 62.6, 60.9)],
  [{ line: [31.35, 10.05, 33.25, 38.55], stops: [[0.102, '#FFFFFF'], [1, 'rgba(255,255,255,0)']] }, fit(shape(tips), 8.5, 7.7, 47.6, 46.3)],
]);

/** The star round that one, which is its glint. It is larger than the card has room for, and leans with it. */
function golden(x: number, y: number, turn: number, slope: number): Paint[] {
  const star = (radius: number) => shape(Array.from({ length: 10 }, (_, i): Point => {
    const angle = ((turn + i * 36) * Math.PI) / 180, out = i % 2 ? radius * 0.64 : radius, across = out * Math.sin(angle);
    return [x + across, y - out * Math.cos(angle) + slope * across, i % 2 ? 0 : radius * 0.23];
  }));
  return [['#EFAE00', star(42)], ['#FFD61F', star(36)]];
}

/** Lines of praise that nobody has to read, under the star. */
const praise = (x: number, y: number, turn: number, size: number) => [[13, 74], [26, 48]].map(([down, length]) => {
  const a = (turn * Math.PI) / 180, far = (down! - 13) * size;
  return at(limb([[0, 0, 4.4], [length! * size, 0, 4.4]]), x - far * Math.sin(a), y + far * Math.cos(a), turn);
}).join('');

export const awardByCorner = drawing([0, 0, 167.2, 189.9], () => [
  [pale, fit(shape([[86.6, 0, 5], [167.2, 87.8, 5], [83.6, 189.9, 5], [46, 158], [0, 107.7, 5], [35.8, 67.8]]), 0, 0, 167.2, 189.9)],
  ['#FFFFFF', shape([[87.4, 9.3, 3], [158.7, 88.9, 3], [82.3, 181.6, 3], [50, 152], [8.8, 108, 3], [50.4, 61]])],
  ...golden(66.5, 81.4, -47, 0),
  { part: awardStar, x: 66.5, y: 81.4, pin: [31.5, 30.3], scale: [0.5538, 0.6739], skew: [-45.0651, -49.8195] },
  [pale, praise(101.4, 112.3, -49, 0.86)],
]);
/** His fingers lie on both its edges, whichever hand is behind it. */
export const awardHeldUp = drawing([0, 0, 139.7, 173.3], () => [
  [pale, fit(shape([[0, 39.5, 5], [54.5, 27.3], [139.7, 0, 5], [134.4, 136.8, 5], [0.8, 173.3, 5], [1.4, 108]]), 0, 0, 139.7, 173.3)],
  ['#FFFFFF', shape([[6.7, 46, 3], [70, 30.6], [134.3, 9.2, 3], [128.1, 132.1, 3], [6.4, 164.9, 3], [8, 106]])],
  ...golden(66.5, 63, 0, -0.255),
  { part: awardStar, x: 66.55, y: 61.65, pin: [31.2, 30.6], scale: [0.5793, 0.7704], skew: [0, -14.31] },
  [pale, praise(71, 114, -14.5, 1.1)],
  [green, fingers(-3, 94, -8, 0.86) + fingers(142, 78, 172, 0.86)],
  [crease, limb([[-2, 89.6, 0.8], [9, 88.4, 1.7]]) + limb([[-1, 97, 0.8], [10, 95.8, 1.7]]) + limb([[141, 74, 0.8], [130, 75.6, 1.7]]) + limb([[142, 81.4, 0.8], [131, 83, 1.7]])],
]);
