/** Points at what wants to be tapped. On stage it leans: there it points down to the left. */
import { shape } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/sheet.ts';
import { sticker } from '../../../cast/sticker.ts';

const on = sheet(145, 95);
const arrow = shape([[8, 45, 9], [66, 3, 9], [66, 27, 3], [133, 25, 12], [133, 65, 12], [66, 63, 3], [66, 87, 9]]);
sticker(on, 13, [`<path d="${arrow}"/>`, '#FEDE00', '#F0A800']);
export default on.svg();
