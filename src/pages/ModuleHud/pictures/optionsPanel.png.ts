/** The menu's paper lies against the left edge of the window. A tab sticks out of it, to close it with. */
import { shape } from '../../../cast/kit.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { cross, paper } from './paper.ts';

const on = sheet(539, 768);
paper(on, shape([
  [-20, -20, 0], [420, -20, 0], [420, 22, 14], [526, 22, 44], [526, 138, 44], [420, 138, 14], [420, 764, 34], [-20, 764, 0],
]));
cross(on, 476.5, 80);
export default on.svg();
