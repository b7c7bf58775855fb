/** The last sun of the afternoon, on four busy hands. Pelko's picture and Greta's hang side by side: both in the same green. Between the two at work hangs Ken's plan: where do all the planets go? */
import { block, hole, limb, oval, put } from '../../../cast/kit.ts';
import { planet } from '../../../cast/places/homePlanet.ts';
import { sunPatch } from '../../../pictures/indoors/furniture.ts';
import { playroom } from '../../../pictures/indoors/playroom.ts';
import type { Sheet } from '../../../pictures/sheet.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

const pen = '#86B556', firm = '#5E9435';

function paper({ draw, place }: Sheet, x: number, y: number, turn: number, paint: () => void): void {
  place(x, y, 1, () => {
    draw('#4E6470', block(-46, -50, 36, 58, 3), 0.25);
    draw('#F1EFE6', block(-41, -55, 41, 53, 3));
    paint();
    draw('#D98A86', oval(-4.5, -51, 9, 9));
  }, turn);
}
function flower({ draw }: Sheet): void {
  draw(firm, limb([[0, -6, 5], [3, 18, 5], [0, 44, 5]]) + put(oval(0, -7, 24, 13), 3, 30, -28) + put(oval(0, -7, 24, 13), 1, 34, 208));
  draw(pen, [0, 72, 144, 216, 288].map((turn) => put(oval(-9, -27, 18, 22), 0, -12, turn)).join(''));
  draw(firm, oval(-8, -20, 16, 16));
}

/** Ken's plan: the sun in the middle, and every planet on its own round. */
function plan({ draw, place }: Sheet, x: number, y: number): void {
  const round = (w: number) => oval(-w / 2, -w * 0.31, w, w * 0.62) + hole(oval(-w / 2 + 1.6, -w * 0.31 + 1.6, w - 3.2, w * 0.62 - 3.2));
  const dot = (u: number, v: number, size: number) => oval(u - size / 2, v - size / 2, size, size);
  place(x, y, 0.86, () => {
    draw('#4E6470', block(-66, -40, 58, 52, 3), 0.25);
    draw('#5F8BA8', block(-61, -46, 61, 46, 3));
    draw('#FFFFFF', [38, 66, 94].map(round).join('') + put(round(26), 47, 0, -12), 0.6);
    for (const [color, u, v, size] of [['#FDD560', 0, 0, 17], ['#A86BA0', -19, 0, 9], ['#8ED4FA', 26, 14, 12], ['#9CCB6C', 47, 0, 13], ['#BFC9A6', -40, -17, 10]] as const) draw(color, dot(u, v, size));
    draw('#F1EFE6', [-56, 56].map((u) => put(block(-9, -4, 9, 4, 1), u, -42, u < 0 ? -42 : 42)).join(''), 0.9);
  }, -2);
}

export default playroom({
  wall: ['#FDF2DA', '#F6D3A6'], panel: { color: '#9DB0B9', top: 220 }, floor: ['#C7966D', '#AC7D55'],
  glow: [512, 470, 460, '#FFE2C6', 0.5], flags: ['#8CA2AF', '#C6C8BE', '#B8A7A0'], clock: 120, toys: ['rocket', 'block', 'drum', 'pen'],
}, (on) => {
  plan(on, 522, 299);
  paper(on, 872, 344, -4, () => flower(on));
  paper(on, 970, 338, 3, () => {
    for (const [i, [, outline]] of planet().entries()) on.draw(i % 2 ? firm : pen, put(outline, 0, 4, 0, 0.44));
  });
  sunPatch(on, [550, 470, 900], [752, 130, 760], '#FFD69A', 0.34);
  fadeBelow(on, '#AC7D55', 730);
});
