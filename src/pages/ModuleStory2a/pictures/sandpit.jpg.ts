/** The sandpit at noon. Pelko stands at its edge, as one stands at the edge of a pool. */
import { noon } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 1.25, back: 4, hour: noon });
sandpit(on, [190, 478, 1360, 544]);
on.glow(480, 700, 160, '#FFF9E0', 0.8); // where he will dive in
shine(on, [[370, 672, 1], [430, 638, 0.8], [480, 722, 1.2], [640, 744, 1]], [[448, 604, 10], [540, 664, 13], [318, 716, 9], [420, 690, 8], [590, 716, 8]]);
export default on.svg();
