/** What moves in the sky by day. */
import { limb, oval } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';

/** A cloud by its middle, 150 wide and 90 high at size 1. */
export function cloud({ place, draw, down }: Sheet, x: number, y: number, size = 1, [light, foot]: readonly [string, string] = ['#FFFFFF', '#CFE8F3'], thick = 1): void {
  const white = down(-36, 44, [0, light, 0.96 * thick], [0.55, light, 0.9 * thick], [1, foot, 0.85 * thick]);
  place(x, y, size, () => draw(white, oval(-75, -3, 150, 48, 0.5) + oval(-55, -20, 52, 52) + oval(-28, -45, 68, 68) + oval(19, -18, 43, 43)));
}

/** Three birds, far away. */
export function birds({ draw }: Sheet, x: number, y: number): void {
  const bird = (u: number, v: number, w: number) => limb([[u - w, v - w * 0.3, 1], [u - w * 0.5, v - w * 0.5, 4], [u, v, 3], [u + w * 0.5, v - w * 0.5, 4], [u + w, v - w * 0.3, 1]]);
  draw('#FFFFFF', bird(x, y, 15) + bird(x + 42, y - 16, 12) + bird(x + 66, y + 8, 10), 0.85);
}
