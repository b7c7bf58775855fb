/** Good night. The small world on which it all began sleeps; one window is lit. Four friends hold hands, and wave until he is home. */

import { block, limb, oval, put } from '../../../cast/kit.ts';
import { planet } from '../../../cast/places/homePlanet.ts';
import { schoolOnHill } from '../../../cast/places/school.ts';
import { dancing } from '../../../pictures/cards/dancing.ts';
import { hills, smallWorld, stand } from '../../../pictures/cards/smallWorld.ts';
import { apart, wavingGreta, wavingKen, wavingMina, wavingOmar } from '../../../pictures/cards/waving.ts';
import { figure } from '../../../pictures/figure.ts';
import { moon } from '../../../pictures/nightSky.ts';
import { sticker } from '../../../pictures/sticker.ts';
import { drawing } from '../../../stage/index.ts';
import { inscription } from '../../../words/lettering.ts';
import { dusk } from './dusk.ts';

/**
 * The callbacks draw on the sheet handed to them, which hides this outer `on`: that has no value
 * until smallWorld returns.
 */
const on = smallWorld('end', {
  horizon(on) {
    moon(on, 890, 452, 0.64);
    for (const [angle, size] of [[-50, 1.3], [-43, 0.9], [53, 1.1]] as const)
      stand(on, angle, () => on.draw('#4A5590', put(oval(-28, -82, 56, 62, 0.1) + block(-3, -30, 3, 6), 0, 0, 0, size)));
    stand(on, -27, () => {
      figure(on, schoolOnHill, { x: 0, y: 1, pin: [208.6, 328], scale: 0.5, tint: ['#2B3468', 0.62] });
      on.glow(-35, -75, 90, '#FFD98A', 0.75);
      // Drawn after the tinted school, so that the panes stay bright. They follow its half size
      // and its pin: the pane at (104, 140) in the school comes to (104 - 208.6) × 0.5 = -52 and
      // about -93.
      on.draw('#FFE3A0', [[-52, -94], [-41, -94], [-52, -79], [-41, -79]].map(([x, y]) => block(x!, y!, x! + 9, y! + 13, 1)).join(''));
    });
  },
  ground: (on) => hills(on, ['#3D4784', '#6C7BA6'], ['#343E78', '#445190'], ['#414D86', '#56659A']),
  near(on) {
    on.draw('#A9A6C4', limb([[306, 598, 22], [322, 640, 30], [330, 700, 50], [320, 830, 100]], true), 0.5);
    // Dusk comes before the friends and the planet; after them it would cover their feet, as it
    // thickens towards the bottom.
    dusk(on);
    const size = 1.06, feet = [742, 736, 736, 742];
    // The step from friend to friend grows with `size`, so that their hands still meet when the
    // scale changes. `feet` goes by the same order as the friends: the outer two stand 6 lower.
    for (const [i, friend] of [wavingOmar, wavingGreta, wavingKen, wavingMina].entries())
      figure(on, friend, { x: 440 + i * apart * size, y: feet[i]!, scale: size, tint: ['#4A4480', 0.24] });
    figure(on, drawing([-82, -60, 164, 120], planet), { x: 154, y: 82, scale: 0.72 }); // he is nearly home; in the corner the browser host has its button
  },
});

/**
 * The inscription must be two words with one space between: a third would be dropped, and the cast
 * hides a missing second from the type checker.
 */
const [the, end] = inscription('ModuleStory4g', 'TheEnd.png').split(' ') as [string, string];
sticker(on, 30, [dancing(the, 330, 262, 176), '#3C93D0', '#2E7CB6'], [dancing(end, 712, 262, 176), '#88BC5D', '#6FA344']);
export default on.svg();
