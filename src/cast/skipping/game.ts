/**
 * The skipping game in the yard: Omar and Ken turn the rope, somebody jumps, for as long as it is seen. Who plays is a list, back to front:
 *
 *     skipping([...shadows, omarTurns, omarStands, kenStands, omarNods, kenNods, ...ropeBehind, kenTurns, { part: gretaSkips, … }, ...ropeBefore])
 */
import { type Clip, clip, type Cue, drawing } from '../../stage/index.ts';
import { at, oval } from '../kit.ts';
import { shadeOnSand, shadow } from '../things/shadows.ts';
import { kenNods, kenStands, kenTurns, omarNods, omarStands, omarTurns } from './boys.ts';
import { gretaSkips } from './greta.ts';
import { behind, gretas, kens, ropeBefore, ropeBehind } from './rope.ts';

export const jumperShadow = drawing([0, 0, 117.3, 23.7], () => [[shadeOnSand, oval(0, 0, 117.3, 23.7)]]);
/** The boys' shadows on that of the whole group, which begins at `top`. */
export const groupShadows = (top: number, wide = 628.1) => drawing([0, top, 628.1, 130.8 - top], () => [
  shadow(0, top, wide, 130.8 - top),
  [shadeOnSand, at(oval(0, 0, 117.3, 23.7), 498.125, 40.125)], [shadeOnSand, at(oval(0, 0, 117.3, 23.7), 136.025, 91.125)],
]);
export const onGround = (group: Clip): Cue[] => [
  { part: group, x: 314, y: 363.45, pin: [314, 65.4] },
  { part: jumperShadow, x: 311.05, y: 361.15, pin: [58.6, 11.8] },
];

export const skipping = (rows: readonly Cue[]): Clip => clip({ frames: 34, space: [0, -41.9, 628.1, 470.8], rows });

/** As everybody knows it: Greta jumps. */
export const skippingGame = (shadows: Clip, greta = gretaSkips): Clip => skipping([
  ...onGround(shadows), omarTurns, omarStands, kenStands, omarNods, kenNods,
  ...behind(kens, ropeBehind), kenTurns, { part: greta, x: 334, y: 186.75, pin: [119.7, 138.1] }, ...behind(kens + gretas, ropeBefore),
]);
