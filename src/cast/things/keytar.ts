/** Pelko's keytar: a neck to hold, a row of keys to play. */
import type { Box, Paint } from '../../stage/index.ts';
import { block, oval, shape } from '../kit.ts';
import { turned } from './turned.ts';

/** The outline, and the darker one under it, `lower` by so much and a little shorter. */
const slab = (shorter: number, lower: number) => shape([[shorter, 22 + lower, 7], [12, 5 + lower, 6], [90, 13 + lower, 14], [112, lower, 14],
  [238, lower, 16], [254 - shorter, 20 + lower, 10], [246 - shorter, 62 + lower, 14], [124, 62 + lower, 18], [98, 38 + lower, 16], [14, 40 + lower, 7]]);

/** The keytar without a hand: whoever plays it lays the fingers over its neck, at the left. */
export const keytar = (box: Box, turn: number): Paint[] => {
  const keys = Array.from({ length: 9 }, (_, i) => 118 + 13 * i);
  return turned([
    ['#D4B700', slab(4, 8)],
    ['#FDE056', slab(0, 0)],
    ['#FAFEFD', keys.map((x) => block(x, 10, x + 12, 50, 2)).join('')],
    ['#000000', [0, 1, 3, 4, 5, 7].map((i) => block(keys[i]! + 8.6, 10, keys[i]! + 16.4, 33, 1.5)).join('')],
    ['#D4B700', [28, 44, 60].map((x) => oval(x, 18, 7, 7)).join('')],
  ], box, turn);
};
