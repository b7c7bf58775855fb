/** To see every frame of a page, without a child who taps. Runs in the browser. */
import type { Actor } from '../src/stage/index.ts';

/** Who only blinks has no script. */
const length = ({ clip }: Actor) => (Object.keys(clip.scripts).length ? clip.frames : 0);

/** The part that tells the longest story: the scene of a story page. */
export function longest(actor: Actor): Actor {
  return actor.children.map((child) => longest(child.actor)).reduce((one, other) => (length(other) > length(one) ? other : one), actor);
}

/** Plays on where its scripts would wait for a tap or go back. */
export function unstopped(actor: Actor): Actor {
  return Object.assign(actor, { clip: { ...actor.clip, scripts: {} } });
}
