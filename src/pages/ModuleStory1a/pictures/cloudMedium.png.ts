import { oval } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/scenery.ts';

const { draw, down, svg } = sheet(165, 92);
const white = down(10, 90, [0, '#FFFFFF', 0.96], [0.55, '#F4FBFD', 0.92], [1, '#CFE8F3', 0.85]);
draw(white, oval(1, 43, 163, 48, 0.5) + oval(23, 24, 56, 56) + oval(54, 1, 70, 70) + oval(104, 28, 44, 44));
export default svg();
