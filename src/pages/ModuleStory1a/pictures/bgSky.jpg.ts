/** Where the ship lands. The school and the clouds come on stage. */
import { bush, daySky, farHills, hopscotch, lawn, sand, tree } from '../../../cast/scenery.ts';
import { sheet } from '../../../cast/sheet.ts';

const on = sheet();
daySky(on);
farHills(on);
lawn(on);
tree(on, 396, 498, 0.5, 'farther');
tree(on, 500, 490, 0.36, 'far');
sand(on);
hopscotch(on, -0.14, 0.72);
tree(on, 1000, 546, 1.05, 'near');
bush(on, -60, 548, 1);
export default on.svg();
