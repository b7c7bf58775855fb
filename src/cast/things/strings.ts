/** The band's strings: Omar's guitar, Ken's violin and its bow. Each is drawn along its neck, the head at the right, and turned. */
import { type Box, drawing, type Paint } from '../../stage/index.ts';
import { at, block, limb, mirror, oval, type Point, put, shape } from '../kit.ts';
import { turned } from './turned.ts';

const dark = '#443A31', brown = '#CB8958', pale = '#E9CC97', string = '#919578';
/** Above and below the neck alike: half an outline from its tail to its head. */
const alike = (half: readonly Point[]) => put(shape(mirror(half.map(([x, y, ...corner]) => [y, -x, ...corner] as Point), 0)), 0, 0, 90);
const wires = (heights: readonly number[], from: number, to: number, narrow: number) =>
  heights.map((y) => limb([[from, y, 1], [to, y * narrow, 1]])).join('');

const corpus = () => alike([[-78, 0], [-68, 28], [-40, 42], [-8, 27], [18, 31], [39, 21], [45, 0]]);
export const guitar = drawing([0, 0, 210.9, 182], () => {
  const pegs = [-1, 1].flatMap((side) => [142, 152, 162].map((x) => at(oval(0, 0, 6, 9), x, 17 * side))).join('');
  return turned([
    [dark, pegs],
    [brown, put(corpus(), -4, 3)],
    [pale, corpus() + alike([[128, 0, 0], [134, 10, 2], [172, 13, 5], [172, 0]])],
    [brown, at(oval(0, 0, 44, 44), 0, 0) + block(14, -6.5, 140, 6.5, 1) + block(-46, -17, -32, 17, 3)],
    [dark, at(oval(0, 0, 32, 32), 0, 0) + block(-41, -12, -37, 12, 1)],
    [string, wires([-4.4, -1.5, 1.5, 4.4], -39, 150, 0.8)],
  ], [0, 0, 210.9, 182], -38);
});

/** The violin without a hand: whoever plays it lays the arm under it and the fingers over its neck. */
export const violin = (box: Box, turn: number): Paint[] => turned([
  ['#A19F7D', [-1, 1].flatMap((side) => [91, 98].map((x) => at(oval(0, 0, 4, 7), x + side, 6 * side))).join('')],
  ['#C7895A', alike([[-44, 0], [-38, 17], [-22, 22.6], [-9, 15, 2], [2, 13], [10, 16, 2], [22, 19], [35, 13], [40, 0]])],
  [dark, alike([[-40, 0], [-38, 4.6, 2], [-22, 3, 1], [-22, 0]]) + alike([[6, 0, 0], [6, 4.6, 1], [84, 3, 0], [102, 3.6, 3], [106, 0]])
    + limb([[-12, -9, 1], [-6, -8, 2], [0, -10, 1]]) + limb([[-12, 9, 1], [-6, 8, 2], [0, 10, 1]])],
  [pale, block(-9, -6, -6.4, 6, 1)],
  [string, wires([-2.4, 0, 2.4], -26, 92, 0.7)],
], box, turn);

export const bow = drawing([0, 0, 176.3, 52.2], () => turned([
  [dark, limb([[0, 0, 2.6], [90, 2.4, 2.6], [182, 0, 2.6]]) + block(4, 0, 18, 6, 2)],
  [string, limb([[8, 5.2, 1], [181, 1.2, 1]])],
], [0, 0, 176.3, 52.2], -15.4));
