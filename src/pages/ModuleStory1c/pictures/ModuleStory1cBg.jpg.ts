/** Playtime, with room for a swing and a rope. */

import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 2.62, back: 4 });
export default on.svg();
