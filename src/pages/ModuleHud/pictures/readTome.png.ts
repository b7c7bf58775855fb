/** An open book that can be heard. */
import { limb, shape } from '../../../cast/kit.ts';
import { row } from './row.ts';

export default row('readTome.png', 87, (on) => {
  const { draw, down } = on;
  draw(down(0, 87, [0, '#5DB3AC'], [1, '#A5DAD0']), on.everywhere);
  draw('#2E7CB6', shape([[14, 50, 3], [106, 50, 3], [108, 78, 3], [60, 80], [12, 78, 3]]));
  // The two pages meet at x 60 and lie on the blue cover, which stays visible round them.
  draw('#FFFFFF', shape([[60, 50, 0], [44, 43], [18, 46, 1], [17, 72, 1], [44, 70], [60, 76, 0]]));
  draw('#F3EBDD', shape([[60, 50, 0], [76, 43], [102, 46, 1], [103, 72, 1], [76, 70], [60, 76, 0]]));
  // Each arch is wider and higher: r 30 goes from (30, 29.5) over (60, 10) to (90, 29.5).
  for (const r of [10, 20, 30]) draw('#FFFFFF', limb([[60 - r, 40 - r * 0.35, 2], [60, 40 - r, 5], [60 + r, 40 - r * 0.35, 2]]));
});
