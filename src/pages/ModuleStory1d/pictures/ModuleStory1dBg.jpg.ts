/** Where they skip: a little farther on, with plenty of sand round the rope. */
import { birds, cloud } from '../../../pictures/outdoors/clouds.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 4.3, back: 2.7 });
cloud(on, 70, 216, 0.9);
birds(on, 880, 200);
export default on.svg();
