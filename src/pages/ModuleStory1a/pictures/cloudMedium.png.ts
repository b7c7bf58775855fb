import { oval } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/sheet.ts';

const { draw, down, svg } = sheet(165, 92);
const white = down(10, 90, [0, '#FFFFFF', 0.96], [0.55, '#F4FBFD', 0.92], [1, '#CFE8F3', 0.85]);
// it begins at 14: on the page its left edge lies that far outside the stage, where nothing is painted
draw(white, oval(14, 43, 150, 48, 0.5) + oval(34, 26, 52, 52) + oval(61, 1, 68, 68) + oval(108, 28, 43, 43));
export default svg();
