/** The stars in the sky. */
import type { Box } from '../stage/index.ts';
import { oval, put, shape } from './kit.ts';
import type { Sheet } from './sheet.ts';

/** A star with four points and a breath of light round it. */
export function sparkle({ draw, glow }: Sheet, x: number, y: number, r: number): void {
  const q = r * 0.24, u = r * 0.8;
  glow(x, y, r * 2.4, '#DCE6FF', 0.5);
  draw('#FFFDF0', put(shape([[0, -r, 0], [q, -q, 0], [u, 0, 0], [q, q, 0], [0, r, 0], [-q, q, 0], [-u, 0, 0], [-q, -q, 0]]), x, y));
}

/** Small stars, most of them dim: the same ones each time. `hidden` keeps places free of them. */
export function stars({ draw }: Sheet, [x, y, width, height]: Box, count: number, hidden: (x: number, y: number) => boolean = () => false): void {
  let seed = 11;
  const random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
  for (const [share, size, color, alpha] of [[0.72, 1, '#C9D5FF', 0.55], [0.22, 1.6, '#E4EBFF', 0.85], [0.06, 2.4, '#FFFDF0', 1]] as const)
    draw(color, Array.from({ length: count * share }, () => {
      const u = x + random() * width, v = y + random() ** 1.25 * height, r = size * (0.8 + random() * 0.5);
      return hidden(u, v) ? '' : oval(u - r, v - r, 2 * r, 2 * r);
    }).join(''), alpha);
}
