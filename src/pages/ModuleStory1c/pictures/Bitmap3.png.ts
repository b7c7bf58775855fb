/** The swing's frame, behind Mina. */

import { swingFrame } from '../../../pictures/outdoors/swing.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(495, 485);
on.place(246, 242, 1, () => swingFrame(on));
export default on.svg();
