/** The sandpit at noon. Pelko stands at its edge, as one stands at the edge of a pool. */
import { noon } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 1.25, back: 4, hour: noon });
sandpit(on, [140, 480, 1360, 540]);
shine(on, [[370, 672, 1], [430, 638, 0.8], [480, 722, 1.2], [640, 744, 1]], [[380, 608, 10], [540, 664, 13], [262, 712, 9], [420, 690, 8], [590, 716, 8]]);
export default on.svg();
