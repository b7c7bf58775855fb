/** A small hand in a large one. */
import { figure } from '../../../cast/figure.ts';
import { at, shape } from '../../../cast/kit.ts';
import { hands } from './hands.ts';
import { row } from './row.ts';

const heart = shape([[0, -5, 0], [5, -9], [10, -4], [7, 3], [0, 9, 1], [-7, 3], [-10, -4], [-5, -9]]);

export default row('infoBtn.png', 86, (on) => {
  on.draw(on.down(0, 86, [0, '#F3A9A0'], [1, '#FAD6C4']), on.everywhere);
  figure(on, hands, { x: 24, y: 2, scale: 0.8 });
  on.draw('#FFFFFF', at(heart, 34, 25, -14, 1.15));
});
