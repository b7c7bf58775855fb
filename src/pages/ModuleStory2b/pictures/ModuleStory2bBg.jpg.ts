/** In the sandpit, with sand all round. */
import { noon } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

const on = sheet();
yard(on, { right: 3.7, back: 4, hour: noon });
sandpit(on, [-160, 492, 1460, 700], ['#F8DFA0', '#EDC57C']); // deep enough for pale sand to fly before it
fadeBelow(on, '#EFCF90');
shine(on, [[150, 690, 1.1], [560, 716, 1.3], [860, 690, 1], [330, 742, 1]], [[90, 640, 10], [490, 668, 9], [940, 736, 13], [700, 742, 9], [230, 726, 8]]);
export default on.svg();
