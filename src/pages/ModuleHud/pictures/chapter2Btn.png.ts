/** He hugs the toy rocket in the sand. */
import { figure } from '../../../cast/figure.ts';
import { cloth, green, heroArm, shade, sleeve } from '../../../cast/hero.ts';
import { limb, oval, shape } from '../../../cast/kit.ts';
import { land } from '../../../cast/scenery.ts';
import type { Sheet } from '../../../cast/sheet.ts';
import { cosy } from './pelko.ts';
import { row } from './row.ts';

function rocket({ draw, within }: Sheet): void {
  const body = shape([[0, -38, 2], [9, -24], [12, -2], [8, 26, 2], [-8, 26, 2], [-12, -2], [-9, -24]]);
  draw('#E2706E', shape([[0, 12], [-19, 31, 3], [-8, 28, 2], [8, 28, 2], [19, 31, 3]]));
  draw('#FFFFFF', body);
  within(body, () => draw('#E2706E', oval(-20, -50, 40, 33)));
  draw('#96CBDC', oval(-5.5, -9, 11, 11));
}

export default row('chapter2Btn.png', 87, (on) => {
  const { draw, down, place } = on, hug = heroArm([[34, 74, 10], [56, 80, 9.5], [72, 69, 8.5]], 1);
  draw(down(0, 87, [0, '#7CC0E4'], [1, '#DCF0EE']), on.everywhere);
  draw('#F6DFA4', land([0, 54], [60, 46], [130, 56]));
  draw(cloth, shape([[26, 62], [48, 54], [70, 62], [76, 96, 4], [20, 96, 4]]));
  figure(on, cosy, { x: 26, y: 20, scale: 0.21 });
  place(83, 44, 1, () => rocket(on), 14);
  draw(green, hug.skin);
  draw(shade, hug.crease);
  draw(sleeve, limb([[28, 70, 12], [40, 76, 13]]));
  draw('#EDCF8C', land([0, 81], [40, 77], [90, 80], [130, 74]));
});
