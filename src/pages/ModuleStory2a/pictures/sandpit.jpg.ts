/** The sandpit at noon. Pelko stands at its edge, as one stands at the edge of a pool. */
import { hole, limb, oval, put, shape } from '../../../cast/kit.ts';
import { noon } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

const on = sheet();
yard(on, { right: 1.25, back: 4, hour: noon });
sandpit(on, [190, 478, 1360, 544]);
on.glow(480, 700, 160, '#FFF9E0', 0.8); // where he will dive in
// here sand has blown over the rim
on.draw('#C79B56', shape([[104, 780, 0], [150, 750], [196, 712], [228, 706], [262, 734], [330, 780, 0]]), 0.35);
on.draw(on.line(110, 0, 330, 0, [0, '#DFBF8B'], [0.5, '#F0D096'], [1, '#F1CC87']), shape([[96, 780, 0], [150, 754], [196, 719], [226, 712], [264, 742], [344, 780, 0]]));
fadeBelow(on, '#EBC98C');
shine(on, [[370, 672, 1], [430, 638, 0.8], [480, 722, 1.2], [640, 744, 1]], [[448, 604, 10], [540, 664, 13], [318, 716, 9], [420, 690, 8], [590, 716, 8]]);

// what the three have built out of the bucket, and the ditch round it: they belong together, however wide the window
on.draw('#CFA058', oval(872, 680, 146, 56));
on.draw('#B98A45', oval(872, 680, 146, 56) + hole(oval(874, 685, 142, 50)), 0.7);
on.draw('#F3D698', oval(889, 688, 113, 42));
const cake = (x: number, y: number, size: number) => {
  const slim = size * 0.88; // a wide window stretches it
  const side = shape([[-30, 0, 7], [-24, -46, 0], [24, -46, 0], [30, 0, 7], [0, 6]]);
  on.draw('#7A5A2C', put(oval(-52, -8, 84, 20), x, y, 0, slim, size), 0.16);
  on.draw('#EBC27C', put(side, x, y, 0, slim, size));
  on.draw('#D9A95E', put(shape([[-30, 0, 5], [-24, -46, 0], [-15, -46, 0], [-17, -14], [-6, 5.4, 0], [-18, 4]]), x, y, 0, slim, size));
  on.draw('#F8DFA6', put(oval(-24, -53, 48, 14), x, y, 0, slim, size));
};
cake(922, 694, 0.86);
cake(968, 700, 0.86);
cake(944, 720, 1);
on.draw('#E2706E', put(shape([[0, -86, 0], [30, -77, 2], [0, -68, 0]]), 944, 720, 0, 1));
on.draw('#8F7A5E', put(limb([[0, -48, 3], [0, -87, 3]]), 944, 720, 0, 1));

// Pelko has come to swim: his ring lies ready
const ring = (lower: number) => oval(16, 672 + lower, 104, 54) + hole(oval(50, 689 + lower, 36, 14));
on.draw('#7A5A2C', oval(4, 704, 122, 36), 0.16);
on.draw('#BF5551', ring(9) + ring(5));
on.draw('#E2706E', ring(0));
on.within(ring(0), () => on.draw('#FFF8EA', [0.35, 1.92, 3.49, 5.06].map((from) => {
  const out = (turn: number) => [68 + 90 * Math.cos(turn), 696 + 46 * Math.sin(turn), 0] as const;
  return shape([[68, 696, 0], out(from), out(from + 0.72)]);
}).join('')));
export default on.svg();
