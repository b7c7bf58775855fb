/** “It's mine!” Pelko sits in the sand and hugs the toy rocket so tightly that nobody can touch it. */
import { fingers } from '../../cast/hands.ts';
import { limb, oval } from '../../cast/kit.ts';
import { crease, green, head } from '../../cast/pelko/index.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { drawing } from '../../stage/index.ts';
import { badgeAt, inHelmet, sleevedArm, torso } from './bust.ts';

const greedy = head({
  eyes: [-15, 2, 0.95], lids: [0.16, 0.52], brows: [46, 62, 4], mouth: ['smiling', 84, 26, -8], feelers: [[184, 6], [218, 2]],
}, true);

export const hugging = drawing([-130, -110, 480, 480], () => [
  torso([204, 300], [214, 372, 4], [-6, 372, 4], [4, 300]),
  inHelmet(greedy, 7),
  [green, limb([[172, 256, 30], [232, 240, 28], [272, 200, 30]]) + oval(262, 162, 42, 66, 0.2)], // round the back: only the fingers come to the front again
  ...rocket([122, 14, 190, 304], 12, '#E4E4E0'),
  [green, fingers(291, 194, 192, 2.5)],
  [crease, limb([[291, 184, 1], [273, 180.6, 3.4], [257, 177, 1]]) + limb([[289, 205, 1], [271, 201.4, 3.4], [255, 198, 1]])],
  badgeAt(92, 262, -8),
  ...sleevedArm([[30, 252, 30], [62, 330, 26], [158, 300, 23]], 'relaxed', -1),
]);
