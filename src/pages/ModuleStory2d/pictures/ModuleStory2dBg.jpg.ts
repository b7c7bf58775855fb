/** The sandpit later on. The sand has turned to gold, and somebody has drawn in it what a rocket needs: a whole crew. */
import { block, limb, oval, shape } from '../../../cast/kit.ts';
import { lying } from '../../../pictures/outdoors/ground.ts';
import { golden } from '../../../pictures/outdoors/hours.ts';
import { sandpit, shine } from '../../../pictures/outdoors/sandpit.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { type Sheet, sheet } from '../../../pictures/sheet.ts';
import { fadeBelow } from '../../../pictures/upright.ts';

/** A rocket drawn with a finger, flying to the right: four round windows, a face in each, and one has feelers. */
function sandRocket({ group, draw, add }: Sheet, x: number, y: number): void {
  const hull = shape([[176, 0, 2], [104, -36], [0, -46], [-108, -34, 4], [-108, 34, 4], [0, 46], [104, 36]]);
  const fin = (side: 1 | -1) => shape([[-30, 45 * side, 2], [-118, 86 * side, 3], [-142, 82 * side, 3], [-108, 34 * side, 2]]);
  const face = (u: number) => oval(u - 8, -7, 4.6, 5.4) + oval(u + 3.4, -7, 4.6, 5.4) + limb([[u - 8, 4, 2], [u, 8, 3.6], [u + 8, 4, 2]]);
  const heads = [-78, -30, 18, 66], lines = [hull, fin(1), fin(-1), 'M108 -35Q120 0 108 35', ...heads.map((u) => oval(u - 18, -18, 36, 36))].join('');
  const rest = heads.map(face).join('') + limb([[60, -16, 3.4], [53, -29, 4]]) + limb([[72, -16, 3.4], [79, -29, 4]])
    + [-19, 0, 19].map((v) => limb([[-122, v, 6], [-166 - (v ? 0 : 24), v * 1.3, 2]])).join('');
  const dig = (color: string, strength: number) => {
    add(`<path fill="none" stroke="${color}" stroke-width="5.4" stroke-linejoin="round" opacity="${strength}" d="${lines}"/>`);
    draw(color, rest, strength);
  };
  group(`transform="translate(${x} ${y}) skewX(-14) scale(0.84 0.42)"`, () => {
    group('transform="translate(2 6)"', () => dig('#FFF0C4', 0.8)); // the light catches the lower edge of each furrow
    dig('#B9823F', 0.62);
  });
}

/** The bucket and the spade of this morning, forgotten at the edge. They are slim, for a wide window stretches them. */
function bucket({ group, draw }: Sheet, x: number, y: number): void {
  group(`transform="translate(${x} ${y}) scale(0.84 1)"`, () => {
    draw('#8A5A2A', oval(-74, -10, 104, 22), 0.2);
    draw('#F0C245', limb([[30, -4, 6], [48, -62, 6]]) + block(38, -72, 60, -62, 4));
    draw('#D66560', shape([[-28, -46, 0], [28, -46, 0], [20, 3, 4], [0, 6], [-20, 3, 4]]));
    draw('#BF5551', shape([[-28, -46, 0], [-17, -46, 0], [-12, 5, 3], [-20, 3, 4]]));
    draw('#8E3F3C', oval(-28, -53, 56, 14));
    draw('#FBDD9C', oval(-23, -56, 46, 13));
    draw('#FFFDF6', limb([[-27, -45, 3], [-30, -18, 3], [0, -10, 3], [30, -18, 3], [27, -45, 3]]));
  });
}

/** Light bursts from the rocket as it did when Pelko found it. Now it shines for three. */
function rays({ draw, ring }: Sheet, x: number, y: number, reach: number): void {
  const tip = (angle: number) => [x + reach * Math.cos(angle), y - reach * Math.sin(angle), 0] as const;
  const light = ring(x, y, reach, [0.1, '#FFF3C4', 0.75], [0.4, '#FFF3C4', 0.55], [0.75, '#FFF3C4', 0.2], [1, '#FFF3C4', 0]);
  draw(light, Array.from({ length: 11 }, (_, i) => {
    const middle = ((i + 0.5) / 11) * Math.PI, half = i % 2 ? 0.05 : 0.09;
    return shape([[x, y, 0], tip(middle + half), tip(middle - half)]);
  }).join(''));
}

const on = sheet();
yard(on, { right: 3.7, back: 4, hour: golden });
on.glow(500, 470, 230, '#FFC96B', 0.75); // behind what passes from hand to hand
rays(on, 456, 476, 305);
sandpit(on, [-160, 492, 1460, 700], ['#FBDD9C', '#E3B368']);
lying(on, 500, 640, 520, '#FFF3CC', 0.7, 0.2);
fadeBelow(on, '#E8BF7C');
shine(on, [[110, 742, 1], [940, 740, 0.9]], [[520, 610, 10], [70, 690, 9], [760, 744, 9]]);
sandRocket(on, 512, 712);
bucket(on, 52, 640);
export default on.svg();
