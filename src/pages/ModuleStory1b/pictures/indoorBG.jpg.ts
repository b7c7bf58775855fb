/** The classroom: a light wall for grey letters, a board behind Pelko and his book, and a warm floor with room for everybody. */
import { block, hole, limb, oval, put, shape } from '../../../cast/kit.ts';
import { daySky, farHills, lawn, tree } from '../../../cast/scenery.ts';
import { sheet } from '../../../cast/sheet.ts';
import { star } from '../../../cast/star.ts';

const room = sheet(), { draw, down, line, glow, place, within, everywhere } = room;

draw(down(0, 530, [0, '#FAF4E6'], [0.35, '#F7EEDA'], [1, '#EEDDBE']), everywhere);
glow(1000, 40, 640, '#FFFCF2', 0.8, everywhere);

// the window: the school yard in the morning, pale behind the glass
const pane = block(56, 196, 356, 420, 6);
draw('#E3CFA9', block(34, 184, 368, 436, 12));
draw('#FFFDF6', block(42, 182, 370, 434, 12));
within(pane, () => {
  place(-30, 40, 0.88, () => {
    daySky(room);
    farHills(room);
    lawn(room);
    tree(room, 372, 476, 0.5, 'farther');
  });
  draw('#FFFFFF', pane, 0.42);
});
draw('#FFFDF6', block(201, 190, 211, 424) + block(50, 286, 362, 296));
draw('#E3CFA9', block(30, 436, 382, 446, 4));
draw('#FFFDF6', block(24, 428, 388, 440, 5));

// the board, with somebody's sky still on it
draw('#E3CFA9', block(402, 188, 948, 480, 12));
draw('#C7A677', block(408, 184, 954, 474, 12));
draw(line(420, 460, 942, 196, [0, '#5A838E'], [1, '#6D97A1']), block(420, 196, 942, 460, 5));
const moon = shape([[0, -23, 1], [-13, -10], [-8, 8], [10, 12, 1], [-4, 21], [-21, 14], [-27, -3], [-18, -18]]);
draw('#FFFFFF', put(moon, 920, 228) + star(922, 222, 5) + star(712, 222, 9) + star(676, 214, 5), 0.42);
draw('#B8956A', block(396, 468, 966, 482, 5));
draw('#FFFFFF', limb([[470, 465.5, 5], [496, 465.5, 5]]), 0.9);
draw('#F3C6B4', limb([[504, 465.5, 5], [522, 465.5, 5]]));

// the floor, a skirting, and a round rug to sit on
draw('#FFFBF0', block(-10, 514, 1034, 536));
draw(down(534, 768, [0, '#E3CB9F'], [0.5, '#DDC194'], [1, '#CFAF7F']), block(-10, 534, 1034, 778));
glow(840, 590, 560, '#FFF1D0', 0.7, block(-10, 534, 1034, 778));
draw('#C98F72', oval(-26, 562, 716, 250, 0.06), 0.24);
draw('#FFF4DC', oval(2, 572, 660, 230, 0.06) + hole(oval(13, 577, 638, 220, 0.06)), 0.5);

export default room.svg();
