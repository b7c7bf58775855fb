/** Where the ship lands. The school and the clouds come on stage. */

import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on);
export default on.svg();
