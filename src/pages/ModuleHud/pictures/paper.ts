/** What the menu and the parents' panel are written on: warm paper with a shadow beneath, and a mark to close it. */
import { limb, oval } from '../../../cast/kit.ts';
import type { Sheet } from '../../../pictures/sheet.ts';

export function paper({ draw, group, define }: Sheet, outline: string): void {
  const soft = define('filter', 'x="-0.1" y="-0.1" width="1.2" height="1.2"', '<feGaussianBlur stdDeviation="4"/>');
  group(`filter="${soft}"`, () => draw('#2B2208', outline, 0.35));
  draw('#FCF1DB', outline);
}

/** A cross about (x, y): red, round and thick, to be found by everybody. */
export function cross({ draw, place }: Sheet, x: number, y: number, size = 1): void {
  place(x, y, size, () => {
    draw('#FFFFFF', oval(-37, -37, 74, 76));
    draw('#C4524F', oval(-31, -31, 62, 64));
    draw('#E2706E', oval(-31, -31, 62, 58));
    draw('#FFFFFF', limb([[-12, -14, 9], [12, 10, 9]]) + limb([[12, -14, 9], [-12, 10, 9]]));
  });
}
