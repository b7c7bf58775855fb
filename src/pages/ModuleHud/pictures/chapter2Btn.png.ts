/** He hugs the toy rocket in the sand. */

import { oval } from '../../../cast/kit.ts';
import { figure } from '../../../pictures/figure.ts';
import { hugging } from '../../../pictures/pelko/hugging.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { chapterRow } from './row.ts';

export default chapterRow(2, 87, (on) => {
  on.draw('#EBC67C', oval(-40, 52, 200, 120));
  figure(on, hugging, { x: 50, y: 56, pin: neck, scale: 0.188 });
  // This lighter sand is drawn after him, so it covers what lies below its top at y 74, and he
  // seems to sit in it.
  on.draw('#FCEBB8', oval(-14, 74, 136, 60));
});
