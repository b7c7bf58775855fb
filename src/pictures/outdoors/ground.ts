/** The flat ground of all outdoor pictures, in one perspective. */
import { oval, type Point } from '../../cast/kit.ts';
import type { Sheet, Stop } from '../sheet.ts';

/** Where a place on the ground is seen: `x` to the right of the middle, `distance` in front of us. At distance 1 a whole picture is nearly 2 wide. */
export const floor = (x: number, distance: number): Point => [512 + (540 * x) / distance, 428 + 200 / distance, 0];

/** A patch of sunlight or shade on the ground, soft at its edge. */
export function lying({ group, draw, ring }: Sheet, x: number, y: number, width: number, color: string, strength: number, flat = 0.22): void {
  const r = width / 2, soft = ring(0, 0, r, ...([[0, 1], [0.5, 0.9], [0.7, 0.62], [0.86, 0.22], [1, 0]] as const).map(([at, part]): Stop => [at, color, part * strength]));
  group(`transform="translate(${x} ${y}) scale(1 ${flat})"`, () => draw(soft, oval(-r, -r, width, width)));
}
