/** Miss Rosa asks, all four answer together, Pelko understands. The bubbles are low enough to leave the sentence readable. */
import { speechBubble } from '../../cast/things/bubbles.ts';
import { type Box, type Clip, drawing } from '../../stage/index.ts';
import { pelkoSays, rosaAsks, theyAnswer } from './words.ts';

/**
 * The words come after the bubble, or it would cover them.
 */
export const bubble13 = drawing([-128, -23.5, 468, 184.3], () => [
  speechBubble(-127.95, 21.2, 339.95, 154.1, [291.73, -2.4, -1, 22]), ['#666666', rosaAsks],
]);
/**
 * Four tails for four voices: three end at 176.48, the lower edge of the space (11.4 + 165.1), and
 * one goes up to 30.5.
 */
export const bubble14 = drawing([-107.8, 11.4, 432.9, 165.1], () => [
  speechBubble(-91.93, 56.2, 295.98, 155.1, [231.53, 30.5, -1, 22], [232.58, 176.48, -1], [116.18, 176.48, 1], [40.18, 176.48, 1]), ['#555245', theyAnswer],
]);
export const bubble15 = drawing([0, -17.2, 510, 136.1], () => [speechBubble(0.1, -17.15, 510, 94.92, [45.88, 118.9, 1]), ['#666666', pelkoSays]]);

/**
 * All share one pin, so a bubble moves by x - 126.2 and y - 59.3. For bubble13 that is 110.25 and
 * 69.6, and its corner of -128, -23.5 comes to about -17.8, 46.1.
 */
const placed = (space: Box, part: Clip, x: number, y: number) => drawing(space, () => [{ part, x, y, pin: [126.2, 59.3] }]);
export const SpeetchBubble1 = placed([-17.8, 46.1, 468, 184.3], bubble13, 236.45, 128.9);
export const SpeetchBubble2 = placed([50.1, -13, 510, 136], bubble15, 176.25, 63.45);
export const SpeetchBubble4 = placed([22.6, 12.5, 432.9, 165.2], bubble14, 256.6, 60.45);
