/** Here he comes. */

import { oval } from '../../../cast/kit.ts';
import { figure } from '../../../pictures/figure.ts';
import { arriving } from '../../../pictures/pelko/arriving.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { chapterRow } from './row.ts';

export default chapterRow(1, 86, (on) => {
  // The ground comes first, so he stands before it; its oval reaches far below the row, which
  // shows only the top.
  on.draw('#A9D796', oval(-20, 62, 220, 120));
  figure(on, arriving, { x: 54, y: 48, pin: neck, scale: 0.16, turn: 14 });
});
