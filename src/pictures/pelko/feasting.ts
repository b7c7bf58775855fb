/** Grapes! Pelko has never eaten one. Now he has eaten nearly all. */
import { limb, mirror, shape } from '../../cast/kit.ts';
import { crease, green, head, upright } from '../../cast/pelko/index.ts';
import { closeGrapes } from '../../cast/things/grapes.ts';
import { drawing } from '../../stage/index.ts';
import { badgeAt, inHelmet, sleevedArm, torso } from './bust.ts';

/**
 * Takes the place of a bare head in inHelmet, hence the same frame. The cheeks are given as one
 * half, beginning and ending at x = 102, the axis they are mirrored about, so the halves meet
 * without a gap.
 */
const stuffed = drawing([-72, -92, 352, 326], () => [
  [green, shape(mirror([[102, 60], [186, 66], [206, 98], [232, 128], [232, 170], [194, 204], [102, 216]], 102))], // his cheeks
  { part: head({ eyes: [2, 14, 1.15], brows: [30, 24, 8], mouth: ['round', 52, 48], feelers: upright }, true) },
  ...closeGrapes([[104, 159, 20]]),
  [crease, limb([[66, 136, 4], [56, 160, 8], [66, 184, 4]]) + limb([[142, 136, 4], [152, 160, 8], [142, 184, 4]])],
]);

/** As many as two arms can hold, and one more. */
const heap = [[-14, 334, 29], [222, 334, 29], [30, 326, 30], [178, 326, 30], [78, 320, 30], [130, 320, 30], [8, 296, 26], [200, 296, 26],
  [52, 288, 28], [156, 288, 28], [104, 284, 30]] as const;

/**
 * The order is the depth: the heap hides the hem of the suit, and the arms come after it to reach
 * round the grapes. Both bend back inwards, the left from x = -54 to 26.
 */
export const feasting = drawing([-190, -110, 590, 500], () => [
  torso([204, 300], [206, 330, 4], [2, 330, 4], [4, 300]),
  badgeAt(120, 242, 10),
  ...closeGrapes(heap),
  ...sleevedArm([[26, 248, 30], [-20, 266, 29], [-54, 300, 28], [-30, 338, 26], [26, 334, 22]], 'open', 1),
  ...sleevedArm([[182, 248, 30], [228, 266, 29], [262, 300, 28], [238, 338, 26], [182, 334, 22]], 'open', -1),
  inHelmet(stuffed, -4),
]);
