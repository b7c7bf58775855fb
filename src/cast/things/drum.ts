/** Mina's drum, on its strap, and a stick. */
import { drawing } from '../../stage/index.ts';
import { at, fit, limb, oval, shape } from '../kit.ts';

export const drum = drawing([0, -1.5, 88.8, 74.1], () => {
  const half = [[1.4, 1], [9, 6.2], [24, 9], [44.4, 10]] as const;
  // The right half mirrors the first three points about x = 44.4, in reverse so that x keeps
  // rising: [24, 9] gives [64.8, 9]. The middle point is left out of the copy, or it would stand
  // there twice.
  const round = [...half, ...half.slice(0, 3).reverse().map(([x, y]) => [88.8 - x, y] as const)];
  const band = (top: number, width: number) => limb(round.map(([x, y]) => [x, top + y, width]));
  // These heights sag toward the middle as the drum's edge does: 53, 57, 58.4, 57, 53. Diamonds
  // and dots share them, so move both here.
  const zigzag = [8, 26, 44.4, 62.8, 81].map((x, i) => [x, 53 + [0, 4, 5.4, 4, 0][i]!] as const);
  return [
    ['#919578', 'M8 40L33 0M81 40L58 0', 3],
    ['#3E5F8C', shape([[0.6, 42, 0], [88.2, 42, 0], [87.6, 61.5, 2], [68, 70], [44.4, 72], [20, 70], [1.2, 61.5, 2]])],
    ['#668ABB', zigzag.map(([x, y]) => shape([[x, y - 6, 1], [x + 8, y + 2, 1], [x, y + 10, 1], [x - 8, y + 2, 1]])).join('')],
    ['#CB8958', fit(band(59, 4.6), 0, 58, 88.8, 14.6)],
    ['#E8EEEE', oval(0, 32.6, 88.8, 19.6) + zigzag.map(([x, y]) => at(oval(0, 0, 4, 4), x, y + 2)).join('')],
    ['#CB8958', band(42, 2.6)],
  ];
});
/** From the grip at 0, 0 to its tip. */
export const drumstick = () => limb([[0, 0, 4], [60, 0, 3]]) + at(oval(0, 0, 8, 6), 64, 0);
