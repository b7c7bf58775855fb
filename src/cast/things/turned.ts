/** One drawing for a thing that stands, lies and is held: turned clockwise by degrees, it fills the box that it is given. */
import type { Box, Paint } from '../../stage/index.ts';
import { fitTogether, put } from '../kit.ts';

export function turned(paints: readonly Paint[], [x, y, w, h]: Box, turn = 0): Paint[] {
  const outlines = fitTogether(paints.map(([, outline]) => put(outline, 0, 0, turn)), x, y, w, h);
  return paints.map(([fill], i) => [fill, outlines[i]!]);
}
