/** A yellow button like the one that starts the book: a sign, and a word below it or beside it. */
import { block, shape } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/sheet.ts';
import { centred, inscription } from '../../../words/lettering.ts';

export function button(name: string, width: number, height: number, [x, y, size]: readonly [x: number, y: number, size: number], sign = ''): string {
  const { draw, svg } = sheet(width, height), r = height * 0.3;
  draw('#FFFFFF', block(0, 0, width, height, r + 6));
  draw('#E39A00', block(6, 6, width - 6, height - 6, r));
  draw('#FEDE00', block(6, 6, width - 6, height - 14, r));
  draw('#6B3F00', sign + centred('title', inscription('ModuleHud', name), x, y, { size }));
  return svg();
}

/** An arrow to the right, about its middle. */
export const arrow = () => shape([[-24, -6, 4], [0, -6, 1], [0, -19, 5], [25, 0, 6], [0, 19, 5], [0, 6, 1], [-24, 6, 4]]);
