/** The parents' paper: plain where the words stand. In the corner Pelko holds somebody's hand. */
import { figure } from '../../../cast/figure.ts';
import { Alien_Badge, Alien_Body, Alien_Leg03, Alien_Leg04, green, heroArm, sleeve } from '../../../cast/hero.ts';
import { block, limb, oval } from '../../../cast/kit.ts';
import { land } from '../../../cast/scenery.ts';
import { sheet } from '../../../cast/sheet.ts';
import { drawing } from '../../../stage/index.ts';
import { hands } from './hands.ts';
import { cross, paper } from './paper.ts';
import { trusting } from './pelko.ts';

const pelko = drawing([-72, -92, 460, 560], () => {
  const resting = heroArm([[24, 262, 26], [-8, 300, 24], [-4, 336, 22]], 1);
  return [
    ['rgba(0,0,0,0.09)', oval(-40, 436, 290, 40)],
    [green, resting.skin],
    [sleeve, limb([[40, 240, 36], [10, 272, 42]])],
    { part: Alien_Leg04, x: 62, y: 384, pin: [50, 25.1], scale: 0.95 },
    { part: Alien_Leg03, x: 142, y: 388, pin: [50, 25.2], scale: 0.95 },
    { part: Alien_Body, x: 102, y: 286, pin: [104, 80], scale: [0.88, 1] },
    { part: hands, x: 200, y: 262, pin: [-20, 118], scale: 1.3, turn: -8 },
    [sleeve, limb([[164, 240, 36], [198, 262, 42]])],
    { part: trusting },
    { part: Alien_Badge, x: 140, y: 268, pin: [19, 12], scale: 1.7, turn: 12 },
  ];
});

const on = sheet(848, 628), card = block(8, 4, 840, 618, 44);
paper(on, card);
on.within(card, () => {
  on.draw('#F3E1BA', land([0, 606], [300, 600], [640, 584], [848, 580]));
  figure(on, pelko, { x: 700, y: 460, scale: 0.33 });
});
cross(on, 801.8, 82.2, 0.88); // as large as in the menu: this panel is shown enlarged
export default on.svg();
