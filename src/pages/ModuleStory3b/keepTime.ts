/** The band plays in time: its sway has two beats in 30 frames, the song's beats come a little sooner. */
import { type Actor, everyTick } from '../../stage/index.ts';

const step = 15; // frames from one beat of the band to the next
const beat = 480, first = 240; // milliseconds: from one beat of the song to the next, and from its beginning to the first

/** Whoever falls behind the song, which has just begun, moves on by a frame more. Returns how to end it. */
export function keepTime(scene: Actor): () => void {
  const band = scene.children.map(({ actor }) => actor).filter(({ clip }) => clip.frames === 2 * step);
  return everyTick((passed) => {
    const due = ((passed - first) / beat) * step;
    for (const player of band) {
      const behind = (((due - player.frame) % step) + step) % step;
      if (behind >= 1 && behind < step / 2 && player.frame % 14) player.tick(); // no stroke of the drum, on 0 and on 14, is left out
    }
  });
}
