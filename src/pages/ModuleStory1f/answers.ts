/** What Pelko could say. The bubbles stand round him, and every tail points to where he is. */
import { speechBubble, type Tail } from '../../cast/things/bubbles.ts';
import { drawing } from '../../stage/index.ts';
import { canI, giveMe, makeRoom, mayI } from './words.ts';

/**
 * All four bubbles have the same body and differ in words and tail. The 270 is where the space
 * ends, 98 + 172, and not a width.
 */
const bubble = (words: string, tail: Tail) => drawing([98, 0, 172, 118.6], () => [speechBubble(98, 0, 270, 97.05, tail), ['#666666', words]]);
export const bubble5 = bubble(giveMe, [230.7, 118.6, -1]), bubble6 = bubble(canI, [230.7, 118.6, -1]);
export const bubble7 = bubble(makeRoom, [171.7, 118.6, 1]), bubble8 = bubble(mayI, [135.7, 118.6, 1]);

/**
 * The numbers of the space follow from the placement: the bubble's left edge lands at -53.3 -
 * 126.2 + 98 = -81.5 and its top at 9.45 - 59.3, about -49.8. Move a bubble and its space has to
 * move too.
 */
export const Option1 = drawing([-81.5, -49.8, 172, 118.6], () => [{ part: bubble5, x: -53.3, y: 9.45, pin: [126.2, 59.3] }]);
export const Option2 = drawing([-91.5, -44.8, 172, 118.6], () => [{ part: bubble6, x: -63.3, y: 14.45, pin: [126.2, 59.3] }]);
export const Option3 = drawing([-84.5, -49, 172, 118.6], () => [{ part: bubble7, x: -0.3, y: 1.3, pin: [182.2, 50.3] }]);
export const Option4 = drawing([-87.5, -49.8, 172, 118.6], () => [{ part: bubble8, x: -0.3, y: 3.45, pin: [185.2, 53.3] }]);
