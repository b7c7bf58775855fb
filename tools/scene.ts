/** To see every frame of a page, without a child who taps. Runs in the browser. */
import type { Actor } from '../src/stage/index.ts';

/** The part with the most frames: the scene of a story page. */
export function longest(actor: Actor): Actor {
  return actor.children.map((child) => longest(child.actor)).reduce((one, other) => (other.clip.frames > one.clip.frames ? other : one), actor);
}

/** Plays on where its scripts would wait for a tap or go back. */
export function unstopped(actor: Actor): Actor {
  return Object.assign(actor, { clip: { ...actor.clip, scripts: {} } });
}
