/** “Here I come!” Pelko rides his ship down like a sledge, both arms in the air. */
import { limb } from '../../cast/kit.ts';
import { head } from '../../cast/pelko/index.ts';
import { openShip } from '../../cast/places/ship.ts';
import { drawing } from '../../stage/index.ts';
import { badgeAt, inHelmet, sleevedArm, torso } from './bust.ts';

const thrilled = head({
  eyes: [14, 6, 1.05], brows: [28, 24, 8], mouth: ['laughing', 98, 62],
  feelers: [[144, -14], [108, -38]], leftFeeler: [[22, -4], [-16, -14]], // blown back
}, true);

export const arriving = drawing([-190, -150, 590, 520], () => [
  ...sleevedArm([[26, 238, 30], [-46, 218, 27], [-88, 142, 24]], 'open', -1),
  ...sleevedArm([[180, 238, 30], [254, 218, 27], [302, 142, 24]], 'open', 1),
  { part: openShip, x: 104, y: 292, pin: [101.5, 93], scale: 2.5 },
  torso([190, 291, 0], [150, 301], [104, 304], [58, 301], [18, 291, 0]),
  ['#E0EAEF', limb([[8, 288, 2], [54, 302, 6], [104, 306, 8], [154, 302, 6], [200, 288, 2]])], // the near edge of the cockpit
  badgeAt(140, 252, 10),
  inHelmet(thrilled, 6),
]);
