/** Wound up like a toy, with the key in his side. */

import { oval } from '../../../cast/kit.ts';
import { figure } from '../../../pictures/figure.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { wound } from '../../../pictures/pelko/wound.ts';
import { chapterRow } from './row.ts';

export default chapterRow(4, 86, (on) => {
  on.draw('#E2706E', oval(-30, 64, 180, 80));
  on.draw('#FCF1DB', oval(0, 67, 120, 50));
  figure(on, wound, { x: 64, y: 47, pin: neck, scale: 0.157 });
});
