/** What Mina and Pelko say. Round each bubble lies some air, which nobody sees or feels. */
import { rectangle } from '../../cast/kit.ts';
import { speechBubble } from '../../cast/things/bubbles.ts';
import { type Box, type Clip, drawing, type Pair } from '../../stage/index.ts';
import { iWantToPlay, justAsk, whyAlone } from './words.ts';

const grey = '#666666';
export const bubble2 = drawing([0, 0, 348, 118.6], () => [speechBubble(0, 0, 348, 97.05, [45.8, 118.6, 1]), [grey, whyAlone]]);
export const bubble3 = drawing([-2.7, 0, 289.6, 118.6], () => [speechBubble(6, 0, 274, 97.05, [230.7, 118.6, -1]), [grey, iWantToPlay]]);
/**
 * Three lines of words need more room than two, so this bubble begins above zero. Its space still
 * ends at the tip of the tail: -36.9 + 164.6 = 127.7.
 */
export const bubble4 = drawing([-1, -36.9, 403, 164.6], () => [speechBubble(-1, -36.9, 402, 104.1, [40.8, 127.7, 1]), [grey, justAsk]]);

/**
 * The bubble's point (126.2, 59.3) is laid on the given pair. For bubble3 that is a shift of 2.7
 * to the right and 10.7 down (128.9 - 126.2, 70 - 59.3). Without a fourth argument the air fills
 * the whole space.
 */
const inAir = (part: Clip, [x, y]: Pair, space: Box, air = space): Clip =>
  drawing(space, () => [['rgba(255,255,255,0)', rectangle(air)], { part, x, y, pin: [126.2, 59.3] }]);
export const speech1_1: Clip = { ...inAir(bubble2, [126.2, 59.3], [-6.9, -5.9, 367.8, 141.9]), frames: 3 };
export const speech2_1 = inAir(bubble3, [128.9, 70], [-1.2, -1.6, 303.9, 164]);
export const speech3_1 = inAir(bubble4, [-1.35, 19.95], [-128.5, -85.8, 422.6, 197.9], [-125.8, -85.8, 419.9, 197.9]);
