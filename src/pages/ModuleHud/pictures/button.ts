/** The app's buttons: a sign, and a word below it or beside it. */
import { shape } from '../../../cast/kit.ts';
import { button as plain } from '../../../pictures/button.ts';
import { centred, inscription } from '../../../words/lettering.ts';

export const button = (name: string, width: number, height: number, [x, y, size]: readonly [x: number, y: number, size: number], sign = ''): string =>
  plain(width, height, sign + centred('title', inscription('ModuleHud', name), x, y, { size }));

/** An arrow to the right, about its middle. */
export const arrow = () => shape([[-24, -6, 4], [0, -6, 1], [0, -19, 5], [25, 0, 6], [0, 19, 5], [0, 6, 1], [-24, 6, 4]]);
