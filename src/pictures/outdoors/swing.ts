/** The big grey swing of the playground: two legs behind it, one before it. Its middle is the point (0, 0), as on the page. */
import { limb, oval } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';

const grey = '#C6CCCE', dark = '#A3ACB0', cap = '#E2706E';

/** A steel tube from its upper to its lower end, its shade along the left. */
function tube({ draw }: Sheet, [x, y]: readonly [number, number], [u, v]: readonly [number, number], width: number): void {
  const line = [[x, y, 1, 0.05], [(x + u) / 2, (y + v) / 2, 1.1, 0.36], [u, v, 1.2, 0.05]] as const;
  draw(grey, limb(line.map(([x, y, w]) => [x, y, w * width])));
  draw(dark, limb(line.map(([x, y, w, shade]) => [x - ((w - shade) * width) / 2, y, shade * width])));
}

const foot = ({ draw }: Sheet, x: number, y: number, size: number) => {
  draw('#5B4A2B', oval(x - 46 * size, y - 6 * size, 66 * size, 17 * size), 0.16);
  draw(dark, oval(x - 16 * size, y - 5 * size, 32 * size, 12 * size));
};

/** All that stands behind the child on the seat. */
export function swingFrame(on: Sheet): void {
  const { draw } = on, top = [106, -222] as const;
  foot(on, -4, 112, 0.8);
  tube(on, top, [-4, 110], 13);
  foot(on, 190, 150, 0.95);
  tube(on, top, [190, 148], 16);
  foot(on, -174, 214, 1.1);
  draw(grey, limb([[-92, -229, 20], [112, -225, 16]]));
  draw(dark, limb([[-84, -222, 2], [10, -220.5, 6], [104, -219, 2]]));
  draw(cap, oval(101, -236, 20, 23));
}

/** The leg before the child. */
export function frontLeg(on: Sheet): void {
  tube(on, [-96, -226], [-172, 206], 21);
  on.draw(cap, oval(-108, -235.5, 23, 25));
}
