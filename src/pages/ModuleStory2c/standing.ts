/** What the friends stand on: a shade on the podium, and feet that point outwards. */
import { type Leather, laces, shoe } from '../../cast/children/legs.ts';
import { at, oval } from '../../cast/kit.ts';
import type { Pair, Paint } from '../../stage/index.ts';

/** The shade under somebody's feet, with its middle on (x, y). */
export const shade = (x: number, y: number): Paint => ['rgba(0,0,0,0.078)', at(oval(0, 0, 150, 57.9), x, y)];

/** A sock in a laced shoe, each told by its middle; the toe points to the right (1) or to the left (-1). */
export const foot = (sock: Pair, [x, y]: Pair, toe: 1 | -1, size: number, { shoe: leather, laces: line }: Leather): Paint[] => [
  [leather, at(shoe(), x, y, 0, toe * size)],
  ['#FFFFFF', at(oval(0, 0, 34 * size, 21 * size, 0.55), ...sock)],
  [line, at(laces(), x, y, 0, toe * size)],
];
