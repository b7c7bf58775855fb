/** Pelko comes up from below: a heap of sand rides on his helmet, and sand pours off it. */
import { type Box, type Clip, clip, type Cue, drawing, flipBook } from '../../stage/index.ts';
import { at, fit, limb, oval, shape } from '../kit.ts';
import { leaves } from '../leaves.ts';

const sand = '#FBEDA1';
const heap = (w: number, h: number) => drawing([0, 0, w, h], () =>
  [[sand, fit(shape([[0, 12, 0], [10, 6], [24, 4], [38, 0], [52, 3], [66, 7], [76, 12, 0], [60, 15], [38, 13.4], [16, 15]]), 0, 0, w, h)]]);
export const restingHeap = heap(75.7, 15.1);

const aboveFace = 42; // so far from its top a stream has not reached his face
/**
 * A stream by the height of its middle, frame by frame. Above his face it holds together; then it falls apart into grains, and he
 * looks out between them. One that `loosens` is all grains after three frames: nobody sees when the last of it is gone.
 */
function stream(space: Box, x: number, middles: readonly number[], loosens = 0): Clip {
  const [, top, , length] = space, w = 10.8;
  /** What is seen of it, `h` long, from so far below its top: a whole piece, and below it grains on both sides. */
  const trickle = (from: number, h: number, frame: number) => {
    const holds = Math.min(h, aboveFace - loosens * frame - from), whole = holds > 8 ? holds : 0, loose = h - whole;
    const grains = Math.ceil(loose / (loosens ? 34 : 64)) + Number(!whole), apart = whole ? loose / grains : (loose - 10) / (grains - 1);
    return (whole ? limb([[0, 0, 4], [0.4, 0.5 * whole, 7.4], [0, whole, 1.6]]) : '')
      + Array.from({ length: grains }, (_, i) => at(oval(0, 0, 2.8, 10), i % 2 ? 4 : -4, h - 5 - i * apart)).join('');
  };
  return clip({ frames: middles.length + 1, space, rows: middles.map((y, frame): Cue => {
    const h = Math.min(2 * (y - top), 2 * (top + length - y), 12 + 6 * frame * frame), from = y - h / 2 - top;
    return { part: drawing([0, 0, w, h], () => [[sand, fit(trickle(from, h, frame), 0, 0, w, h)]]), on: frame, x: x - w / 2, y: y - h / 2 };
  }) });
}
export const thinStream = stream([-46.5, -16.2, 20.7, 203.5], -36, [10.7, 12.4, 12.07, 15.09, 36.23, 44.85, 66.7, 106.3, 131.3]);
export const fullStream = stream([-7.2, -20, 10.8, 227.4], -1.8, [-15.63, -5.65, 1.75, 17.97, 32.89, 50.78, 67.5, 141.98, 167.13, 172.68], 11);

/** The heap bulges up for five frames, then sinks and comes to rest. */
const bulge: readonly (readonly [x: number, y: number, w: number, h: number])[] = [
  [0.28, -0.48, 84, 18], [0.4, -2.55, 94, 23], [0.8, -8.78, 98, 25], [1.2, -19.15, 92, 24], [1.43, -33.7, 85, 22.2],
  [2, -30.65, 81, 20], [2, -26.36, 79, 18], [2, -23.05, 77, 16.6], [2, -22.04, 76, 15.6],
  ...Array.from({ length: 15 }, (_, i) => [2, -21.56 + 0.28 * i, 75.7, 15.1] as const),
];
const mirrored = { skew: [0, 180] } as const;
const pouring = (part: Clip, from: number, x: number, y: number, more: Partial<Cue> = {}): Cue => ({ part, on: `${from}-23`, once: true, x, y, ...more });
export const pouringSand = clip({ frames: 24, space: [-52.1, -44.8, 105.8, 254.9], rows: [
  pouring(thinStream, 0, 24, -20.35, { scale: [0.9492, 0.7665] }),
  pouring(thinStream, 0, -2.85, 3.4),
  pouring(thinStream, 0, 7.15, -1.6, mirrored),
  pouring(thinStream, 0, -19.35, -18.6, mirrored),
  pouring(thinStream, 0, 10.5, -10.4),
  pouring(thinStream, 0, -13.35, -11.25, mirrored),
  pouring(fullStream, 9, 16.4, 1.2, mirrored),
  pouring(fullStream, 6, -28.5, 0.2),
  pouring(fullStream, 5, -24, -3.3),
  pouring(fullStream, 11, 6.5, 1.2),
  pouring(fullStream, 12, -13.5, 1.2),
  pouring(fullStream, 13, 33.4, 2.7, mirrored),
  ...flipBook(24, leaves(bulge.map(([, , w, h]) => heap(w, h)), bulge)),
] });
/** It pours once; the heap stays. */
export const sandOnHelmet = clip({ frames: 47, space: [-49.3, -41.5, 105.8, 254.9], rows: [{ part: pouringSand, once: true, x: 2.8, y: 3.3 }] });
