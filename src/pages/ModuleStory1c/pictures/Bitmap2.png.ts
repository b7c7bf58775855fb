/** The swing's front leg, before Mina. */

import { frontLeg } from '../../../pictures/outdoors/swing.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(104, 457);
on.place(188, 236, 1, () => frontLeg(on));
export default on.svg();
