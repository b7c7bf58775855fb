import { shape } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/sheet.ts';
import { sticker } from '../../../cast/sticker.ts';

const on = sheet(98, 98), arrow = shape([[89, 49, 6], [49, 13, 6], [49, 33, 3], [10, 33, 8], [10, 65, 8], [49, 65, 3], [49, 85, 6]]);
sticker(on, 12, [`<path d="${arrow}"/>`, '#FEDE00', '#F0A800']);
export default on.svg();
