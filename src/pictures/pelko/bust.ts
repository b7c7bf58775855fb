/** Pelko from the shoulders up, as cards and menu show him: large on one, tiny in the other, so whatever he feels is drawn boldly. */
import type { Hand } from '../../cast/hands.ts';
import { type Joint, type Point, shape } from '../../cast/kit.ts';
import * as pelko from '../../cast/pelko/index.ts';
import { type Clip, type Cue, drawing, type Pair, type Row } from '../../stage/index.ts';

/** His head turns about it, and a picture places him by it. */
export const neck: Pair = [104, 190];

/** A head in its helmet, down to the collar. */
export const inHelmet = (head: Clip, turn = 0): Cue => ({ x: neck[0], y: neck[1], pin: neck, turn, part: drawing([-72, -92, 352, 326], () => [
  ...pelko.helmet({ x: 104, y: 70, scale: 1.06, turn: 4, pin: [164.7, 152] }, { x: 104, y: 71, turn: 4, pin: [164.7, 152] }, [108, 10]),
  { part: pelko.collar, x: 102, y: 196, scale: [0.98, 0.86], pin: [113, 40] },
  { part: head },
]) });

/** His suit from the shoulders down to whatever hides the rest of him. */
export const torso = (...hem: Point[]): Row => [pelko.cloth, shape([[30, 226], [104, 204], [178, 226], ...hem])];
export const badgeAt = (x: number, y: number, turn: number): Row => ({ part: pelko.badge, x, y, pin: [19, 12], scale: 1.7, turn });
/** An arm from the shoulder to the hand, with its sleeve. */
export const sleevedArm = (joints: readonly Joint[], hand: Hand, thumb: 1 | -1): Row[] => {
  const { skin, lines, sleeve } = pelko.arm(joints, hand, thumb);
  return [[pelko.green, skin], [pelko.crease, lines], [pelko.sleeve, sleeve]];
};
