/** Boy02's glasses. */
import type { Row } from '../stage/index.ts';
import { hole, oval } from './kit.ts';

/** Their frame: temples and bridge. */
export const wire = '#99D0C7';

/** A round lens about (x, y): a cyan rim, brightest at its outer edge (1 = right, -1 = left), and a glare that fades upward. */
export function lens(x: number, y: number, w: number, h: number, outer: 1 | -1): { rim: Row; glare: Row } {
  const disc = (k: number) => oval(x - (w * k) / 2, y - (h * k) / 2, w * k, h * k), edge = (outer * w) / 2;
  return {
    rim: [{ line: [x + edge, y, x - edge, y], stops: [[0.004, '#8EFFFF'], [0.671, 'rgba(86,223,251,0.525)']] }, disc(1) + hole(disc(0.86))],
    glare: [{ line: [x, y + 0.17 * h, x, y - 0.26 * h], stops: [[0.004, 'rgba(142,255,255,0.498)'], [1, 'rgba(89,225,252,0.027)']] }, disc(0.9)],
  };
}
