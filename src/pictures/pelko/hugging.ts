/** “It's mine!” Pelko sits in the sand and hugs the toy rocket so tightly that nobody can touch it. */
import { limb } from '../../cast/kit.ts';
import { green, head } from '../../cast/pelko/index.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { drawing } from '../../stage/index.ts';
import { badgeAt, inHelmet, sleevedArm, torso } from './bust.ts';

const greedy = head({
  eyes: [-15, 2, 0.95], lids: [0.16, 0.52], brows: [46, 62, 4], mouth: ['smiling', 84, 26, -8], feelers: [[184, 6], [218, 2]],
}, true);

export const hugging = drawing([-130, -110, 480, 480], () => [
  torso([204, 300], [214, 372, 4], [-6, 372, 4], [4, 300]),
  inHelmet(greedy, 7),
  [green, limb([[170, 262, 30], [232, 312, 28], [290, 308, 27]])], // round the back, and to the front again
  ...rocket([122, 14, 190, 304], 12, '#E4E4E0'),
  ...sleevedArm([[290, 308, 27], [320, 284, 26], [312, 260, 25], [286, 248, 22]], 'relaxed', -1).slice(0, 2),
  badgeAt(92, 262, -8),
  ...sleevedArm([[30, 252, 30], [62, 330, 26], [158, 300, 23]], 'relaxed', -1),
]);
