/** Sparkles: stars of four tips, one large, some small, that flicker in five drawings. */
import { type Clip, clip, type Cue, drawing, flipBook, type Pair, type Row } from '../../stage/index.ts';
import { type Point, shape } from '../kit.ts';

/** Its four tips reach `size` from the middle. */
const twinkle = ([x, y]: Pair, size: number) => shape([0, 1, 2, 3].flatMap((quarter): Point[] => {
  const tip = (quarter * Math.PI) / 2, dent = tip + Math.PI / 4, near = 0.33 * size;
  return [[x + size * Math.cos(tip), y + size * Math.sin(tip), 0], [x + near * Math.cos(dent), y + near * Math.sin(dent)]];
}));
/** A golden rim: white is lost on a light wall. */
const shining = (outline: (rim: number) => string): readonly Row[] => [['#FFC933', outline(5)], ['#FFFFFF', outline(0)]];
const sparkle = (w: number, h: number, large: Pair, ...small: readonly Pair[]) =>
  drawing([0, 0, w, h], () => shining((rim) => twinkle(large, 30 + rim) + small.map((middle) => twinkle(middle, 17 + rim)).join('')));
const flickers: readonly Clip[] = [
  sparkle(92.4, 64.7, [10.125, 10.125], [86.225, 47.325], [42.775, 58.475], [48.025, 16.375]),
  sparkle(84.6, 49.7, [62.125, 27.175], [33.775, 6.175], [6.175, 43.475], [78.425, 6.175]),
  sparkle(71.8, 74.2, [10.125, 51.675], [65.575, 8.925], [29.475, 6.175], [58.225, 67.975]),
  sparkle(56.9, 71.4, [46.775, 61.275], [6.175, 24.025], [50.175, 18.525], [30.475, 6.175], [6.175, 57.325]),
  sparkle(62.4, 68.1, [10.125, 41.875], [6.175, 15.325], [50.825, 6.175], [26.525, 22.675], [56.175, 61.925]),
];
/** They flicker twice, and the second time have other names. */
export const sparkles = [...flickers, ...flickers.map((one) => ({ ...one }))];
const flicker: readonly Partial<Cue>[] = [
  { x: 114, y: 32.3, pin: [46.2, 32.3] }, { x: 114.2, y: 24.8, pin: [42.3, 24.8] }, { x: 108.5, y: 39.35, pin: [35.9, 37.1] },
  { x: 116.4, y: 28.35, pin: [28.4, 35.7] }, { x: 111.2, y: 17.5, pin: [31.2, 34] },
];
export const sparkling = clip({ frames: 10, space: [67.8, -16.5, 92.4, 92.9],
  rows: flipBook(10, Object.fromEntries(sparkles.map((part, i) => [i, [{ part, ...flicker[i % 5] }]]))) });
