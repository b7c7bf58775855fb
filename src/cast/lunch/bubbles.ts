/** What is said at the lunch table: Greta's line, then Miss Rosa's two with Pelko's answer between them. The pages move the bubbles in and out. */
import { type Box, type Clip, drawing, type Row } from '../../stage/index.ts';
import { block } from '../kit.ts';
import { speechBubble } from '../things/bubbles.ts';
import { gretaSays, pelkoSays, rosaAsks, rosaSuggests } from './words.ts';

const ink = '#555245';
export const bubble9 = drawing([0, 0, 348, 118.6], () => [speechBubble(0.1, 0.1, 348, 97, [291.7, 118.6, -1]), [ink, gretaSays]]);
/**
 * The tail points up: its tip at y = -23.4 lies above the bubble's top at 0.2, which is why the
 * box starts at -23.5.
 */
export const bubble10 = drawing([-68, -23.5, 403, 164.6], () => [speechBubble(-67.95, 0.2, 334.95, 141.1, [291.7, -23.4, -1, 22]), [ink, rosaAsks]]);
export const bubble11 = drawing([0, 0, 426, 118.6], () => [speechBubble(0.1, 0.1, 426, 97, [45.9, 118.6, 1]), ['#666666', pelkoSays]]);
export const bubble12 = drawing([-68, -23.5, 403, 140.6], () => [speechBubble(-67.95, 0.2, 334.95, 117.1, [291.7, -23.4, -1, 22]), [ink, rosaSuggests]]);

/**
 * The shared pin shifts a bubble by (x - 126.2, y - 59.3). Where nothing lies behind it, the space
 * is the bubble's own box shifted likewise: for `SpeetchBubble2`, 223.9 - 126.2 = 97.7 and 36.9 -
 * 59.3 = -22.4. Change x or y, and the space has to follow.
 */
const placed = (space: Box, part: Clip, x: number, y: number, ...behind: readonly Row[]) => drawing(space, () => [...behind, { part, x, y, pin: [126.2, 59.3] }]);
export const Bubble1 = placed([35.1, 0, 363.1, 141], bubble9, 164.65, 71.6, ['rgba(51,51,51,0)', block(35.1, 0.1, 398.2, 141)]);
export const SpeetchBubble1 = placed([29.1, 29.6, 403, 164.7], bubble10, 223.3, 112.45);
export const SpeetchBubble2 = placed([97.7, -22.4, 426, 118.6], bubble11, 223.9, 36.9);
export const SpeetchBubble3 = placed([-30.5, 12.9, 403, 140.6], bubble12, 163.7, 95.7);
