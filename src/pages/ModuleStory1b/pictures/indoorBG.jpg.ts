/** The classroom: a light wall for grey letters, a board behind Pelko and his book, and a round rug to sit on. */
import { block, hole, limb, oval, put, shape } from '../../../cast/kit.ts';
import { star } from '../../../cast/star.ts';
import { yardWindow } from '../../../pictures/indoors/furniture.ts';
import { ground, type Light, room } from '../../../pictures/indoors/room.ts';
import type { Sheet } from '../../../pictures/sheet.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

/** With somebody's sky still on it. */
function board({ draw, line }: Sheet): void {
  draw('#E3CFA9', block(402, 188, 948, 480, 12));
  draw('#C7A677', block(408, 184, 954, 474, 12));
  draw(line(420, 460, 942, 196, [0, '#5A838E'], [1, '#6D97A1']), block(420, 196, 942, 460, 5));
  const moon = shape([[0, -23, 1], [-13, -10], [-8, 8], [10, 12, 1], [-4, 21], [-21, 14], [-27, -3], [-18, -18]]);
  draw('#FFFFFF', put(moon, 920, 228) + star(922, 222, 5) + star(706, 211, 7) + star(676, 215, 5), 0.42);
  draw('#B8956A', block(396, 468, 966, 482, 5));
  draw('#FFFFFF', limb([[470, 465.5, 5], [496, 465.5, 5]]), 0.9);
  draw('#F3C6B4', limb([[504, 465.5, 5], [522, 465.5, 5]]));
}

const light: Light = { wall: ['#FAF4E6', '#EEDDBE'], floor: ['#E3CB9F', '#CFAF7F'], glow: [1000, 40, 640, '#FFFCF2', 0.8] };
export const classroom = (ceiling: Partial<Light> = {}) => room({ ...light, ...ceiling }, undefined, (on) => {
  yardWindow(on, [56, 196, 300, 224], '#E3CFA9', ['#FFFFFF', 0.42]);
  board(on);
  on.glow(840, 590, 560, '#FFF1D0', 0.7, block(-10, ground, 1034, 778));
  fadeBelow(on, '#CFAF7F', 680);
  on.draw('#C98F72', oval(6, 552, 694, 208, 0.06), 0.24);
  on.draw('#FFF4DC', oval(32, 561, 642, 190, 0.06) + hole(oval(42, 566, 622, 180, 0.06)), 0.5);
});
export default classroom({ ceiling: '#FBF6EA' }); // nobody is taller than the picture: an upright window goes on above as the wall
