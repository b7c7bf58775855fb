/** On his way to school, as fast as can be. */

import { limb, put, shape } from '../../../cast/kit.ts';
import { planet } from '../../../cast/places/homePlanet.ts';
import { schoolOnHill } from '../../../cast/places/school.ts';
import { chapterCard } from '../../../pictures/cards/chapterCard.ts';
import { hills, stand } from '../../../pictures/cards/smallWorld.ts';
import { figure } from '../../../pictures/figure.ts';
import { tree } from '../../../pictures/outdoors/scenery.ts';
import { arriving } from '../../../pictures/pelko/arriving.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { drawing } from '../../../stage/index.ts';
import { inscription } from '../../../words/lettering.ts';

export default chapterCard(inscription('ModuleStory1a', 'Chapter1Bg.png'), {
  // Each tree is drawn about its own foot, and stand takes it to its angle on the round horizon.
  // The angles leave room between 9 and 41 for the school at 24.
  horizon(on) {
    const trees = [[-44, 0.36, 'near'], [-37, 0.24, 'farther'], [9, 0.22, 'farther'], [41, 0.42, 'near'], [48, 0.26, 'farther']] as const;
    for (const [angle, size, distance] of trees) stand(on, angle, () => tree(on, 0, 9, size, distance));
    // The mound comes after the school: its crown is at -3 while the school stands at 1, so the
    // grass hides the foot of the building.
    stand(on, 24, () => {
      figure(on, schoolOnHill, { x: 0, y: 1, pin: [208.6, 328], scale: 0.44 });
      on.draw('#BFE0A5', shape([[-160, 40, 0], [-150, 26, 0], [-100, 2], [0, -3], [100, 2], [150, 26, 0], [160, 40, 0]]));
    });
  },
  ground: (on) => hills(on, ['#94CB93', '#C6E4A8'], ['#86C28A', '#9BD08F'], ['#98CD8E', '#B4DB98']),
  near(on) {
    // The path widens from 27 to 120 as it comes nearer, and ends at 830, below the 768 of the
    // card, so that its round end stays out of the picture.
    on.draw('#EFE3C8', limb([[694, 570, 27], [682, 596, 24], [676, 650, 34], [620, 716, 58], [580, 830, 120]], true));
    tree(on, 240, 754, 0.4, 'near');
    tree(on, 800, 742, 0.44, 'near');

    // where he comes from, and how fast
    figure(on, drawing([-82, -60, 164, 120], planet), { x: 92, y: 342, scale: 0.72 });
    // The streaks taper backwards from their thick end at x, y, and lean by 16, nearly the 18 of
    // the ship they trail behind.
    for (const [x, y, long] of [[150, 440, 112], [120, 514, 84], [150, 562, 100]] as const)
      on.draw('#FFFFFF', put(limb([[-long, 0, 2], [0, 0, 9]]), x, y, 16), 0.7);
    figure(on, arriving, { x: 350, y: 486, pin: neck, scale: 0.71, turn: 18 });
  },
});
