/** What the children have pinned to the wall: ten hands in three rows, and Pelko's ship. */
import { drawing, type Paint } from '../../stage/index.ts';
import { at, block, fit, limb, oval, put, shape } from '../kit.ts';
import { star } from '../star.ts';

const paper = '#EDE9D3', under = '#EDE9D2', print = '#CECBB1';

/** A small hand dipped in paint. */
const hand = (x: number, y: number, turn: number) => put(
  oval(-7, -2, 14, 13) + [[-6.4, -9.4], [-2.2, -12.4], [2.4, -12], [6.6, -8.6]].map(([u, v]) => limb([[u! * 0.7, 2, 3.4], [u!, v!, 3.2]])).join('')
  + limb([[4, 6, 3.6], [11, 1, 3]]), x, y, turn);
const hands = [
  [44.7, 85.9, -6], [71.6, 85.9, 4], [98.3, 85.8, 8], [46.6, 141.8, 5], [74, 141.3, -8], [97.3, 141.8, 6], [32.7, 203.9, -10], [57.2, 203.4, 3], [85.8, 202.8, 9], [110.8, 202.3, -4],
] as const;
/** A sheet that hangs from a rail a little wider than itself. */
const chart = (x: number, w: number, railX: number, railW: number, h: number): Paint[] => [
  [under, block(railX, 0, railX + railW, 11, 4)],
  [paper, fit(shape([[0, 0, 0], [100, 0, 0], [101, 99, 3], [-1, 100, 3]]), x, 5, w, h - 5)],
];
export const tenHands = drawing([-6.7, 0, 160.5, 245], () =>
  [...chart(0, 146, -6.7, 160.5, 245), [print, hands.map(([x, y, turn]) => hand(x, y, turn)).join('') + star(73, 40, 15)]]);
export const shipOnPaper = drawing([0, 0, 137.6, 135], () => {
  const legs = [-20, 0, 20].map((x) => at(limb([[0, 0, 3.4], [x / 5, 12, 3.4]]), x, 22)).join('');
  return [...chart(7, 123.6, 0, 137.6, 135), [print, put(oval(-46, -4, 92, 21) + oval(-22, -25, 44, 40) + legs, 67.4, 80, -6) + star(104, 38, 8) + star(30, 46, 6)]];
});
