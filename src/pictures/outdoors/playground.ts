/** What stands round the school yard to play on, and what keeps the ball in. */
import { limb, oval, shape } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';

/** Two rails round the yard. */
export function fence({ draw }: Sheet, walked: number): void {
  const gap = 58, first = -gap - (walked % gap), posts = Array.from({ length: 21 }, (_, i) => first + i * gap);
  const rail = (y: number) => shape([[-20, y, 0], [1044, y, 0], [1044, y + 3, 0], [-20, y + 3, 0]]);
  draw('#FFFBEF', posts.map((x) => shape([[x, 467, 2], [x + 5, 467, 2], [x + 5, 493, 0], [x, 493, 0]])).join('') + rail(473) + rail(482), 0.5);
}

/** A slide, 200 high and 300 wide at size 1, its ladder on the left. */
export function slide({ draw }: Sheet): void {
  draw('#465A32', oval(-150, -12, 290, 24), 0.15);
  draw('#9AA8B4', limb([[-66, 2, 9], [-46, -190, 9]]) + limb([[-104, 2, 9], [-80, -190, 9]]) + [30, 66, 102, 138].map((v) => limb([[-104 + v * 0.13, -v, 7], [-66 + v * 0.1, -v, 7]])).join(''));
  draw('#9AA8B4', limb([[18, -80, 8], [26, 2, 9]]));
  draw('#D8736F', limb([[-84, -158, 20], [-40, -156, 24], [24, -92, 26], [86, -34, 26], [146, -22, 22]]));
  draw('#EC938C', limb([[-82, -164, 12], [-38, -163, 13], [28, -99, 14], [90, -42, 14], [148, -30, 12]]));
}
