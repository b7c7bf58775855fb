/** Lines round a spinning Pelko: pale ones where his suit whirls, green ones round his legs. Five drawings carry them once around. */
import { type Clip, clip, drawing, flipBook, type Pair } from '../../stage/index.ts';
import { fit, type Joint, limb } from '../kit.ts';

/** A stroke on a flat ring about the body: how high and how wide the ring is, where the stroke begins (1 = once around), how long it is. */
type Stroke = readonly [y: number, radius: number, begin: number, length: number];
const suit: readonly Stroke[] = [[8, 66, 0.05, 0.3], [24, 74, 0.45, 0.26], [38, 78, 0.8, 0.34], [52, 72, 0.25, 0.2]];
const legs: readonly Stroke[] = [[84, 44, 0.1, 0.2], [97, 48, 0.55, 0.16], [109, 44, 0.3, 0.22], [122, 40, 0.75, 0.18]];

const lines = (strokes: readonly Stroke[], turned: number, thick: number) => strokes.map(([y, radius, begin, length]) => {
  const on = (part: number, width: number): Joint => {
    const angle = 2 * Math.PI * (begin + turned + part * length);
    return [80 + radius * Math.cos(angle), y + 9 * Math.sin(angle), width];
  };
  return limb([0, 0.15, 0.3, 0.45, 0.6, 0.8, 1].map((part) => on(part, 1 + (thick - 1) * Math.sin(Math.PI * part))));
}).join('');

const sizes: readonly Pair[] = [[160, 135.2], [156.6, 141], [156.9, 140.6], [156.6, 136.9], [142.2, 134.8]];
const five = sizes.map(([w, h], i) => drawing([0, 0, w, h], () => {
  const [above, below] = [lines(suit, i / 5, 3.6), lines(legs, i / 5, 4)];
  return [['#C0C4AF', fit(above, 0, 0, w, 64)], ['#85B647', fit(below, w / 2 - 50, 76, 100, h - 76)]];
}));
/** Twice round: the second five are the same drawings. */
export const whirls: readonly Clip[] = [...five, ...five.map((one) => ({ ...one }))];
const places = [[-11.5, 33.95, 80, 67.6], [-12.35, 29.9, 78.2, 70.5], [-12.6, 30.05, 78.5, 70.3], [-4.4, 29.95, 78.2, 68.4], [-4.65, 33.9, 71, 67.3]] as const;
export const whirling = clip({ frames: 10, space: [-91.5, -40.6, 165.5, 142.2], rows: flipBook(10, Object.fromEntries(Array.from({ length: 10 }, (_, i) => {
  const [x, y, ...pin] = places[i % 5]!;
  return [i, [{ part: whirls[i]!, x, y, pin }]];
}))) });
