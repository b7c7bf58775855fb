/** Pelko's hand in that of a grown-up. The small arm comes from the lower left, the large one from the upper right. */
import { arms } from '../../../cast/hands.ts';
import { green, shade } from '../../../cast/pelko/index.ts';
import { drawing } from '../../../stage/index.ts';

export const grownUp = arms('#EBC592', '#C79D6C');
export const hands = drawing([0, 0, 100, 100], () => [
  ...grownUp([[240, -179, 60], [114, -14, 35], [92, 14, 30]], 'open', 1),
  ...arms(green, shade)([[-44, 138, 26], [0, 100, 22], [22, 80, 18]], 'open', 1),
]);
