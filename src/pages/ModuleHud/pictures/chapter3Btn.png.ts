/** A mountain of grapes, and somebody who has begun. */

import { closeGrapes } from '../../../cast/things/grapes.ts';
import { figure } from '../../../pictures/figure.ts';
import { feasting } from '../../../pictures/pelko/feasting.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { drawing } from '../../../stage/index.ts';
import { chapterRow } from './row.ts';

/**
 * Fourteen grapes, 11 apart, run from x -11.5 to 131.5, past both edges. The middle stands
 * highest, and every second grape hangs 4 lower, so they look heaped.
 */
const mountain = drawing([0, 0, 128, 87], () =>
  closeGrapes(Array.from({ length: 14 }, (_, i) => [60 + (i - 6.5) * 11, 78 + Math.abs(i - 6.5) + (i % 2) * 4, 8] as const)));

export default chapterRow(3, 87, (on) => {
  figure(on, feasting, { x: 58, y: 56, pin: neck, scale: 0.188 });
  // Drawn last, to hide his lower part.
  figure(on, mountain);
});
