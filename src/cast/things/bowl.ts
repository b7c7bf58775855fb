/** The lunch bowls, seen from a little above. Everybody has one. */
import { type Box, drawing, type Paint } from '../../stage/index.ts';
import { limb, mirror, oval, shape } from '../kit.ts';
import { turned } from './turned.ts';

/**
 * A bowl that fills the box, leaning by `turn`. Its depth, and the height of the opening, are measured by its width.
 * What it holds lies between its back and its front.
 */
export function bowl(box: Box, turn = 0, depth = 0.5, opening = 0.2): { back: Paint[]; front: Paint[] } {
  const foot = 100 * depth, near = 50 * opening;
  const paints = turned([
    ['#C2A484', oval(-50, -near, 100, 2 * near)],
    ['#917B63', oval(-47.6, -0.75 * near, 95.2, 1.56 * near)],
    ['#919578', shape(mirror([[0, 0.84 * near], [26, 0.72 * near], [50, -0.6, 0], [46, 0.44 * foot], [29, 0.86 * foot], [0, foot]], 0))],
    ['#C2A484', limb([[-48.8, 0.2, 1.6], [-26, 0.67 * near, 2.6], [0, 0.8 * near, 2.8], [26, 0.67 * near, 2.6], [48.8, 0.2, 1.6]])],
  ], box, turn);
  return { back: paints.slice(0, 2), front: paints.slice(2) };
}

const empty = (w: number, h: number) => drawing([0, 0, w, h], () => {
  const { back, front } = bowl([0, 0, w, h]);
  return [...back, ...front];
});
/** A child's bowl, and the one that flies out of Pelko's hands. */
export const childsBowl = empty(84.1, 51);
export const flyingBowl = empty(99.9, 52.8);
