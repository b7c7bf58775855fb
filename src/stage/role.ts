/** Who is on stage at a frame, and how each one stands there: what the rows of a scene say. */
import type { Actor } from './actor.ts';
import type { Cue, Move, Pair, Place, When } from './clip.ts';

/** A place with nothing left unsaid. */
export type Pose = Place & { scale: Pair };
/** A part on stage, as it stands now. */
export type Child = Pose & { cue: Cue; actor: Actor };

const plain: Pose = { x: 0, y: 0, pin: [0, 0], scale: [1, 1], turn: 0, skew: [0, 0], alpha: 1, frame: 'runs' };
const eases = { in: -1, out: 1 };
const pair = (value: number | Pair): Pair => (typeof value === 'number' ? [value, value] : value);

function ends(when: When): readonly [from: number, to: number] {
  const [from = 0, to = from] = String(when).split('-').map(Number);
  return [from, to];
}

/** Some of the way from one place to another. Every number travels by itself. */
function toward(from: Pose, to: Partial<Place>, way: number): Pose {
  const one = (a: number, b = a) => a + (b - a) * way;
  const two = (a: Pair, b: number | Pair = a): Pair => [one(a[0], pair(b)[0]), one(a[1], pair(b)[1])];
  return {
    x: one(from.x, to.x), y: one(from.y, to.y), turn: one(from.turn, to.turn), alpha: one(from.alpha, to.alpha),
    pin: two(from.pin, to.pin), scale: two(from.scale, to.scale), skew: two(from.skew, to.skew),
    frame: to.frame ?? from.frame,
  };
}

/** How a part stands before it moves. */
export const standing = (cue: Cue): Pose => toward(plain, cue, 1);

/** A row and the actor who plays it. */
export class Role {
  private readonly start: Pose;
  private readonly stays: readonly (readonly [from: number, to: number])[];
  private readonly moves: readonly (readonly [from: number, to: number, Move])[];

  constructor(readonly cue: Cue, readonly actor: Actor) {
    this.start = standing(cue);
    this.stays = cue.on === undefined ? [[0, Infinity]] : [cue.on].flat().map(ends);
    const moves = Object.entries(cue.moves ?? {}).map(([when, move]) => [...ends(when as When), move] as const);
    this.moves = moves.sort((a, b) => a[0] - b[0] || a[1] - b[1]); // 212 is where '212-290' sets out
  }

  at(frame: number): Child | undefined {
    if (!this.stays.some(([from, to]) => from <= frame && frame <= to)) return undefined;
    let pose = this.start;
    for (const [from, to, move] of this.moves) {
      if (frame < from) break;
      const t = frame < to ? (frame - from) / (to - from) : 1;
      const ease = typeof move.ease === 'string' ? eases[move.ease] : (move.ease ?? 0);
      pose = toward(pose, move, t + ease * t * (1 - t));
    }
    return { cue: this.cue, actor: this.actor, ...pose };
  }
}
