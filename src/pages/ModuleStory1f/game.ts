/** The skipping game with its three casts: Greta jumps, everybody laughs, and at last Pelko is in the rope. */
import { kenNods, kenStands, kenTurns, nodding, omarNods, omarStands, omarTurns } from '../../cast/skipping/boys.ts';
import { groupShadows, onGround, skipping, skippingGame } from '../../cast/skipping/game.ts';
import { gretaJumps, gretaMerry, stretchedLeg, tuckedLeg } from '../../cast/skipping/greta.ts';
import { ropeBefore, ropeBehind } from '../../cast/skipping/rope.ts';
import { boy01HeadHappy, boy02HeadHappy, girlheadHappy } from './laughing.ts';
import { PelkoJump } from './pelkoJumps.ts';

export const boyShadows = groupShadows(10.8);

export const girlLeg1 = tuckedLeg('#EEAAA9', '#8E746C'), girlLeg2 = stretchedLeg('#EEAAA9', '#8E746C');
export const girlJump = gretaJumps(gretaMerry, girlLeg1, girlLeg2, [-9.6, -39.9, 244.6, 361]);
export const girlJumpHappy = gretaJumps(girlheadHappy, girlLeg1, girlLeg2, [-6, -31.9, 241, 353]);

export const skippingAnimation = skippingGame(boyShadows, girlJump);
export const skippingAnimationHappy = skipping([
  ...onGround(boyShadows), kenStands,
  nodding(boy01HeadHappy, { x: 128.9, y: 284.05, pin: [77.5, 149.8] }, 4.6957), nodding(boy02HeadHappy, { x: 507.4, y: 231.1, pin: [73.2, 155.5] }, 5.447),
  ...ropeBehind, kenTurns, { part: girlJumpHappy, x: 334, y: 186.75, pin: [119.7, 138.1] }, ...ropeBefore, omarTurns, omarStands,
]);
export const skippingAnimationPelko = skipping([
  ...onGround(boyShadows), omarTurns, omarStands, kenStands, kenNods, { part: PelkoJump, x: 342.55, y: 162.7, pin: [119.7, 138.1] },
  omarNods, ...ropeBehind, kenTurns, ...ropeBefore,
]);
