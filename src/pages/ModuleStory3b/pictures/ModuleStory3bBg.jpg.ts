/** The school's own stage: a bright beam for the words of the song, and a paper sky. It goes on beside itself in a wide window. */
import { block, oval, shape } from '../../../cast/kit.ts';
import { cloth, scallops } from '../../../pictures/indoors/theatre.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(), { draw, down, glow, place, everywhere } = on, boards = 548;

// the paper sky, with the sun that everybody stands in
draw(down(90, boards, [0, '#6B93C4'], [0.5, '#93AED0'], [0.8, '#C3B4C6'], [1, '#E9BDA9']), everywhere);
const rays = Array.from({ length: 9 }, (_, i) => {
  const spot = (part: number) => [512 - 900 * Math.cos(((i + part) * Math.PI) / 9), 560 - 900 * Math.sin(((i + part) * Math.PI) / 9), 0] as const;
  return shape([[512, 560, 0], spot(0.25), spot(0.75)]);
});
draw('#FFF1D0', rays.join(''), 0.16);
glow(512, 470, 430, '#FFE8CC', 0.7, everywhere);
draw(down(boards, 768, [0, '#C77C66'], [1, '#94504C']), block(-10, boards, 1034, 778));
draw('#6B3330', block(-10, boards, 1034, boards + 5), 0.25);
glow(512, 640, 430, '#FFE2B4', 0.5, block(-10, boards, 1034, 778));

// one curtain hangs over both edges of the picture, half on each
const curtain = shape([[-150, 90, 0], [150, 90, 0], [134, 300], [146, 590, 6], [-146, 590, 6], [-134, 300]]);
for (const edge of [0, 1024]) place(edge, 0, 1, () => cloth(on, curtain, ['#A84450', '#8F3945', '#BF5E63'], 6));

draw(down(0, 92, [0, '#FFF6E0'], [1, '#FFEBC4']), block(-10, -10, 1034, 94));
scallops(on, 92, 44, '#E2706E', '#FFE3B0');
for (let i = 0; i < 8; i++) {
  glow(64 + i * 128, 768, 60, '#FFF0C0', 0.6);
  draw('#FFE3B0', oval(40 + i * 128, 752, 48, 40));
}
export default on.svg();
