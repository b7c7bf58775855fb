/** The school's own stage: a bright beam for the words of the song, and a paper sky. It goes on beside itself in a wide window. */
import { block, oval, shape } from '../../../cast/kit.ts';
import { cloth, scallops } from '../../../pictures/indoors/theatre.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(), { draw, down, glow, place, everywhere } = on, step = 376, edge = 428, boards = 552;

// the paper sky, with a sun that rises behind the band
draw(down(90, step, [0, '#6B93C4'], [0.5, '#93AED0'], [0.8, '#C3B4C6'], [1, '#E9BDA9']), everywhere);
const rays = Array.from({ length: 9 }, (_, i) => {
  const spot = (part: number) => [512 - 900 * Math.cos(((i + part) * Math.PI) / 9), 400 - 900 * Math.sin(((i + part) * Math.PI) / 9), 0] as const;
  return shape([[512, 400, 0], spot(0.25), spot(0.75)]);
});
draw('#FFF1D0', rays.join(''), 0.16);
glow(512, 380, 430, '#FFE8CC', 0.7, everywhere);

// three stand on the step, two before it
const wood = (top: number, bottom: number) => draw(down(top, bottom, [0, '#CF8870'], [1, '#B96C5C']), block(-10, top, 1034, bottom));
wood(step, edge);
draw(down(edge, boards, [0, '#9C5453'], [1, '#87464A']), block(-10, edge, 1034, boards));
draw('#DDA084', block(-10, edge - 3, 1034, edge + 5));
for (let i = 0; i < 16; i++) {
  glow(32 + i * 64, edge + 22, 26, '#FFF0C0', 0.5);
  draw('#FFE3B0', oval(26 + i * 64, edge + 16, 12, 12));
}
draw(down(boards, 768, [0, '#C77C66'], [1, '#94504C']), block(-10, boards, 1034, 778));
draw('#6B3330', block(-10, boards, 1034, boards + 5), 0.25);
glow(512, 640, 430, '#FFE2B4', 0.5, block(-10, boards, 1034, 778));

// one curtain hangs over both edges of the picture, half on each
const curtain = shape([[-150, 90, 0], [150, 90, 0], [134, 300], [146, 590, 6], [-146, 590, 6], [-134, 300]]);
for (const side of [0, 1024]) place(side, 0, 1, () => cloth(on, curtain, ['#A84450', '#8F3945', '#BF5E63'], 6));

draw(down(0, 92, [0, '#FFF6E0'], [1, '#FFEBC4']), block(-10, -10, 1034, 94));
scallops(on, 92, 44, '#E2706E', '#FFE3B0');
for (let i = 0; i < 8; i++) {
  glow(64 + i * 128, 768, 60, '#FFF0C0', 0.6);
  draw('#FFE3B0', oval(40 + i * 128, 752, 48, 40));
}
draw('#7A4145', block(-10, 765, 1034, 778)); // the front of the stage: in an upright window it goes on below
export default on.svg();
