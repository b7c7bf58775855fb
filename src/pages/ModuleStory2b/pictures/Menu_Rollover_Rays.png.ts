/** Light that bursts from one point and is gone before the picture ends, however it turns. */
import { shape } from '../../../cast/kit.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(210, 216), [x, y, reach] = [105, 108, 104];
const light = on.ring(x, y, reach, [0, '#FFFFFF'], [0.3, '#FFFDF0'], [0.6, '#FFF9DC', 0.7], [0.85, '#FFF4C4', 0.2], [1, '#FFF4C4', 0]);
const rays = 12, tip = (angle: number) => [x + 1.2 * reach * Math.cos(angle), y + 1.2 * reach * Math.sin(angle), 0] as const;
on.draw(light, Array.from({ length: rays }, (_, i) => {
  const middle = (i / rays) * 2 * Math.PI, half = i % 2 ? 0.09 : 0.16;
  return shape([[x, y, 0], tip(middle - half), tip(middle + half)]);
}).join(''));
on.glow(x, y, 52, '#FFFFFF', 0.9);
export default on.svg();
