/** The stage of the feelings show: dark velvet, and a warm light where faces will be. The pools of light on the boards come with the podiums. */
import { block, limb, shape } from '../../../cast/kit.ts';
import { cloth, scallops } from '../../../pictures/indoors/theatre.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(), { draw, down, glow, within, everywhere } = on, boards = 560;
const velvet = ['#4B2F7A', '#412869', '#5A3B8B'] as const, wings = ['#7A3F86', '#673474', '#8F5499'] as const;

cloth(on, block(-10, -10, 1034, boards), velvet, 12);
draw(down(0, boards, [0, '#21143F', 0.85], [0.5, '#2A1B4E', 0.3], [1, '#7A4A95', 0.25]), block(-10, -10, 1034, boards));
draw(down(boards, 768, [0, '#5F3D85'], [1, '#37235A']), block(-10, boards, 1034, 778));
draw('#1B1034', block(-10, boards, 1034, boards + 6), 0.3);

// light on the faces, from side to side: where the podiums stand in a wider picture, nobody knows
within(everywhere, () => {
  for (const x of [170, 341, 512, 683, 854]) glow(x, 370, 250, '#E0A8D8', 0.24);
});

// the curtains at the sides, and the cords that hold them back
const wing = (side: 1 | -1) => {
  const x = (fromEdge: number) => 512 + side * (512 - fromEdge);
  cloth(on, shape([[x(-10), 30, 0], [x(158), 30, 0], [x(112), 236], [x(48), 372], [x(62), 500], [x(80), 640, 8], [x(-10), 640, 0]]), wings, 4);
  draw('#D9A15E', limb([[x(-12), 352, 13], [x(20), 372, 14], [x(56), 374, 12]]));
};
wing(1);
wing(-1);
scallops(on, 36, 50, '#7A3F86', '#D9A15E');
draw('#8F5499', block(-10, -10, 1034, 38));
draw(down(0, 38, [0, '#21143F'], [0.5, '#21143F', 0.45], [1, '#21143F', 0]), block(-10, -10, 1034, 38)); // an upright window goes on above in the dark
export default on.svg();
