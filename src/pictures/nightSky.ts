/** The sky at night. */

import { oval, put, shape } from '../cast/kit.ts';
import type { Box } from '../stage/index.ts';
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

/** The full moon, 132 wide at size 1, lit from the upper right. */
export function moon({ place, draw, glow, line }: Sheet, x: number, y: number, size = 1): void {
  place(x, y, size, () => {
    glow(0, 0, 170, '#FFF3CF', 0.55);
    draw(line(-50, 52, 50, -52, [0, '#E9D6A8'], [0.5, '#FBEFCB'], [1, '#FFF9E6']), oval(-66, -66, 132, 132));
    draw('#D9C08E', shape([[-65.2, -10, 2], [-60.6, 26.5], [-33, 57], [4, 66], [38, 54, 2], [2, 52], [-34, 32]]), 0.6);
    draw('#E3CD9C', oval(-32, -36, 26, 23) + oval(12, 6, 34, 30) + oval(-24, 16, 15, 13), 0.55);
  });
}
