/** The skipping game with its three casts: Greta jumps, everybody laughs, and at last Pelko is in the rope. */
import { shape } from '../../cast/kit.ts';
import { kenNods, kenStands, kenTurns, nodding, omarNods, omarStands, omarTurns } from '../../cast/skipping/boys.ts';
import { groupShadows, onGround, skipping, skippingGame } from '../../cast/skipping/game.ts';
import { gretaJumps, gretaMerry, stretchedLeg, tuckedLeg } from '../../cast/skipping/greta.ts';
import { behind, kens, ropeBefore, ropeBehind } from '../../cast/skipping/rope.ts';
import { boy01HeadHappy, boy02HeadHappy, girlheadHappy } from './laughing.ts';
import { PelkoJump } from './pelkoJumps.ts';

export const boyShadows = groupShadows(10.8);

export const girlLeg1 = tuckedLeg('#EEAAA9', '#8E746C'), girlLeg2 = stretchedLeg('#EEAAA9', '#8E746C');
export const girlJump = gretaJumps(gretaMerry, girlLeg1, girlLeg2, [-9.6, -39.9, 244.6, 361]);
export const girlJumpHappy = gretaJumps(girlheadHappy, girlLeg1, girlLeg2, [-6, -31.9, 241, 353]);

export const skippingAnimation = skippingGame(boyShadows, girlJump);
/** Ken looks the other way here, and Greta's hat is close to his hair. */
const kenTurned = shape([[428, 204], [423, 166], [430, 126], [462, 94], [510, 77], [558, 96], [583, 150], [570, 206], [510, 231], [458, 222]]);
const both = shape([
  [230, 118], [262, 86], [332, 71], [400, 84], [432, 106], [466, 92], [510, 77], [558, 96], [583, 150], [570, 206], [510, 231], [458, 222], [424, 204],
  [382, 212], [366, 264], [305, 268], [291, 238], [283, 209], [242, 186],
]);
export const skippingAnimationHappy = skipping([
  ...onGround(boyShadows), kenStands,
  nodding(boy01HeadHappy, { x: 128.9, y: 284.05, pin: [77.5, 149.8] }, 4.6957), nodding(boy02HeadHappy, { x: 507.4, y: 231.1, pin: [73.2, 155.5] }, 5.447),
  ...behind(kenTurned, ropeBehind), kenTurns, { part: girlJumpHappy, x: 334, y: 186.75, pin: [119.7, 138.1] }, ...behind(both, ropeBefore), omarTurns, omarStands,
]);

/** Pelko in his first jump and in his second one, from his helmet down to his hem. */
const pelkos = [
  shape([[345, 50], [398, 70], [417, 130], [412, 190], [390, 232], [372, 254], [304, 258], [276, 240], [268, 190], [264, 130], [288, 71]]),
  shape([[304, 50], [362, 69], [388, 130], [382, 190], [362, 232], [356, 262], [306, 262], [264, 232], [232, 190], [226, 130], [254, 74]]),
];
/** Each pose of the rope comes in both jumps, one after the other. */
const behindPelko = (rope: typeof ropeBefore) => rope.flatMap((pose, i) => behind(kens + pelkos[i % 2], [pose]));
export const skippingAnimationPelko = skipping([
  ...onGround(boyShadows), omarTurns, omarStands, kenStands, kenNods, { part: PelkoJump, x: 342.55, y: 162.7, pin: [119.7, 138.1] },
  omarNods, ...behindPelko(ropeBehind), kenTurns, ...behindPelko(ropeBefore),
]);
