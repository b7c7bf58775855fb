/** The parents' paper: plain where the words stand. In the corner Pelko holds somebody's hand. */

import { block, oval } from '../../../cast/kit.ts';
import { leftLeg, rightLeg, suit } from '../../../cast/pelko/index.ts';
import { shadeOnSand } from '../../../cast/things/shadows.ts';
import { figure } from '../../../pictures/figure.ts';
import { land } from '../../../pictures/outdoors/scenery.ts';
import { badgeAt, sleevedArm } from '../../../pictures/pelko/bust.ts';
import { trusting } from '../../../pictures/pelko/faces.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { drawing } from '../../../stage/index.ts';
import { grownUp } from './hands.ts';
import { cross, paper } from './paper.ts';

const pelko = drawing([-72, -92, 460, 560], () => [
  [shadeOnSand, oval(-40, 414, 290, 42)],
  ...sleevedArm([[24, 254, 27], [-10, 298, 24], [-14, 332, 22]], 'relaxed', 1),
  { part: leftLeg, x: 57, y: 384, pin: [50, 25.1], scale: 0.95 },
  { part: rightLeg, x: 155, y: 388, pin: [50, 25.2], scale: 0.95 },
  ...grownUp([[481, -167, 78], [349, 68, 45], [325, 108, 39]], 'open', 1),
  ...sleevedArm([[178, 252, 27], [218, 266, 24], [246, 224, 22]], 'grip', -1), // he holds on to a finger
  { part: suit, x: 102, y: 286, pin: [104, 80], scale: [0.88, 1] },
  { part: trusting },
  badgeAt(140, 268, 12),
]);

const on = sheet(848, 628), card = block(8, 4, 840, 618, 44);
paper(on, card);
on.within(card, () => {
  on.draw('#F3E1BA', land([0, 606], [300, 600], [640, 584], [848, 580]));
  figure(on, pelko, { x: 700, y: 460, scale: 0.33 });
});
cross(on, 801.8, 82.2, 0.88); // as large as in the menu: this panel is shown enlarged
export default on.svg();
