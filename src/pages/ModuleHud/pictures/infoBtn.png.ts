/** A small hand in a large one. */

import { at } from '../../../cast/kit.ts';
import { heartShape } from '../../../cast/things/hearts.ts';
import { figure } from '../../../pictures/figure.ts';
import { hands } from './hands.ts';
import { row } from './row.ts';

export default row('infoBtn.png', 86, (on) => {
  on.draw(on.down(0, 86, [0, '#F3A9A0'], [1, '#FAD6C4']), on.everywhere);
  // At 0.78 the hands' square of 100 becomes 78, a little less than the row's 86. The heart
  // follows, so it lies on top.
  figure(on, hands, { x: 30, y: 4, scale: 0.78 });
  on.draw('#FFFFFF', at(heartShape(), 30, 24, -14, 1.05));
});
