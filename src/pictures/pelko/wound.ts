/** Pelko feels like a toy that somebody has wound up too tightly. */
import { limb } from '../../cast/kit.ts';
import { green, head, leftLeg, leg, suit } from '../../cast/pelko/index.ts';
import { windUpKey } from '../../cast/things/key.ts';
import { drawing } from '../../stage/index.ts';
import { badgeAt, inHelmet, sleevedArm } from './bust.ts';

const tense = head({
  eyes: [0, 0, 0.7, 12], brows: [34, 42, 2], mouth: ['gritted', 96, 44], feelers: [[180, 14], [164, -6], [194, -14], [196, -40]], // kinked
}, true);

/**
 * Shared by both copies of the key, so they differ only in place and tint: the darker lies 5
 * further left and 5 lower, and shows as the key's thickness.
 */
const key = { pin: [20, 47.8], scale: 1.9, turn: -8 } as const;

/**
 * The key comes first because it sits at his back, and both legs come before the suit, which
 * covers their upper ends. Here the whole suit is seen, so no torso is needed; the sleeves begin
 * at its shoulders.
 */
export const wound = drawing([-190, -130, 590, 620], () => [
  ['rgba(255,255,255,0.6)', limb([[-112, 226, 3], [-146, 308, 10], [-124, 396, 3]]) + limb([[12, 424, 3], [-30, 446, 8], [-78, 430, 3]])], // round it goes
  { part: windUpKey, ...key, x: -67, y: 323, tint: ['#566B80', 1] }, { part: windUpKey, ...key, x: -62, y: 318, tint: ['#A3B9C8', 1] },
  [green, leg([[132, 346, 50], [170, 388, 44], [216, 396, 40]], 88, -62)], // it kicks out
  { part: leftLeg, x: 80, y: 392, pin: [50, 25.1], scale: 0.95 },
  { part: suit, x: 102, y: 290, pin: [104, 80], scale: [0.9, 1] },
  ...sleevedArm([[28, 246, 30], [-40, 232, 27], [-84, 186, 24]], 'open', -1),
  ...sleevedArm([[178, 248, 30], [246, 262, 27], [304, 240, 24]], 'open', 1),
  badgeAt(142, 272, 12),
  inHelmet(tense),
]);
