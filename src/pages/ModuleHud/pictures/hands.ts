/** Pelko's hand in that of a grown-up. The small arm comes from the lower left, the large one from the upper right. */
import { limb } from '../../../cast/kit.ts';
import { green, shade } from '../../../cast/pelko/index.ts';
import { drawing } from '../../../stage/index.ts';

const skin = '#EBC592', crease = '#C79D6C';

export const hands = drawing([0, 0, 100, 100], () => [
  [skin, limb([[240, -179, 84], [103, 0, 46], [80, 28, 46], [58, 62, 43]])],
  [crease, limb([[92, 40, 1], [82, 56, 3], [70, 68, 1]])],
  [green, limb([[-44, 138, 26], [0, 100, 23], [22, 79, 24], [46, 58, 41]])],
  [shade, limb([[38, 77, 1.4], [50, 71, 4], [58, 60, 1.4]])],
  [skin, limb([[84, 20, 22], [58, 32, 21], [34, 46, 15]])],
  [crease, limb([[76, 34, 1], [62, 41, 4], [42, 51, 1.4]])],
]);
