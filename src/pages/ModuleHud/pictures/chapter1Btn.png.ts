/** His ship comes down over the school. */
import { figure } from '../../../cast/figure.ts';
import { oval } from '../../../cast/kit.ts';
import { School } from '../../../cast/school.ts';
import { Ship } from '../../../cast/waving.ts';
import { row } from './row.ts';

export default row('chapter1Btn.png', 86, (on) => {
  on.draw(on.down(0, 86, [0, '#2E7CB6'], [1, '#B6DEEA']), on.everywhere);
  on.draw('#A9D796', oval(-30, 64, 220, 120));
  figure(on, School, { x: 68, y: 32, scale: 0.108 });
  figure(on, Ship, { x: 44, y: 38, pin: [197, 200], scale: 0.17, turn: 10 });
});
