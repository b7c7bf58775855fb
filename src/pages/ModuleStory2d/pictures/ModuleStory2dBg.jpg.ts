/** The sandpit later on. The sand has turned to gold. */
import { golden } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 3.3, back: 4, hour: golden });
on.glow(500, 470, 230, '#FFC96B', 0.75); // behind what passes from hand to hand
sandpit(on, [-160, 492, 1460, 700], ['#FBDD9C', '#E3B368']);
shine(on, [[130, 726, 1.1], [530, 738, 1.3], [900, 730, 1]], [[520, 640, 10], [70, 670, 9], [700, 744, 9]]);
export default on.svg();
