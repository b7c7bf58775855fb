/** The sandpit at noon. Pelko stands at its edge, as one stands at the edge of a pool. */
import { block, hole, limb, oval, put, shape } from '../../../cast/kit.ts';
import { lying } from '../../../pictures/outdoors/ground.ts';
import { noon } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet();
yard(on, { right: 1.25, back: 4, hour: noon });
sandpit(on, [190, 478, 1360, 544]);
on.glow(480, 700, 160, '#FFF9E0', 0.8); // where he will dive in
shine(on, [[370, 672, 1], [430, 638, 0.8], [480, 722, 1.2], [640, 744, 1]], [[448, 604, 10], [540, 664, 13], [318, 716, 9], [420, 690, 8], [590, 716, 8]]);

// what the three have dug and built: cakes out of the bucket, and the hole that the sand came from
lying(on, 884, 640, 150, '#B98A45', 0.32);
on.draw('#C99B55', oval(824, 626, 112, 26));
on.draw('#B5863F', oval(824, 626, 112, 26) + hole(oval(830, 633, 104, 19)), 0.6);
const cake = (x: number, y: number, size: number) => {
  const side = shape([[-30, 0, 7], [-24, -46, 0], [24, -46, 0], [30, 0, 7], [0, 6]]);
  on.draw('#7A5A2C', put(oval(-52, -8, 84, 20), x, y, 0, size), 0.16);
  on.draw('#EBC27C', put(side, x, y, 0, size));
  on.draw('#D9A95E', put(shape([[-30, 0, 5], [-24, -46, 0], [-15, -46, 0], [-17, -14], [-6, 5.4, 0], [-18, 4]]), x, y, 0, size));
  on.draw('#F8DFA6', put(oval(-24, -53, 48, 14), x, y, 0, size));
};
cake(936, 694, 0.9);
cake(992, 702, 0.9);
cake(962, 724, 1.05);
on.draw('#E2706E', put(shape([[0, -86, 0], [30, -77, 2], [0, -68, 0]]), 962, 724, 0, 1.05));
on.draw('#8F7A5E', put(limb([[0, -48, 3], [0, -87, 3]]), 962, 724, 0, 1.05));
on.draw('#1C6AAA', block(-10, 767, 1034, 778)); // an upright window ends below as it begins above, and the rim ends at the picture's edge
export default on.svg();
