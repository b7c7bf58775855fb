/** The band plays in time: its sway has two beats in 30 frames, the song's beats come a little sooner. */
import { type Actor, everyTick } from '../../stage/index.ts';

const frames = 15, beat = 480, first = 240; // milliseconds, from the song's beginning

/** Whoever falls behind the song, which has just begun, moves on by a frame more. Returns how to end it. */
export function keepTime(scene: Actor): () => void {
  const band = scene.children.map(({ actor }) => actor).filter(({ clip }) => clip.frames === 2 * frames);
  return everyTick((passed) => {
    const due = ((passed - first) / beat) * frames;
    for (const player of band) {
      const behind = (((due - player.frame) % frames) + frames) % frames;
      if (behind >= 1 && behind < frames / 2 && player.frame % 14) player.tick(); // no stroke of the drum, on 0 and on 14, is left out
    }
  });
}
