/** Night comes down from above and rises from the ground: so the last picture ends in the two colours in which an upright window goes on. */
import type { Sheet } from '../../../pictures/sheet.ts';

export function dusk({ draw, down, everywhere }: Sheet): void {
  draw(down(0, 90, [0, '#141B45'], [0.15, '#141B45', 0.9], [1, '#141B45', 0]), everywhere);
  draw(down(640, 766, [0, '#262F62', 0], [0.5, '#262F62', 0.4], [1, '#262F62']), everywhere);
}
