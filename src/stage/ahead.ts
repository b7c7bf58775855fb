/** Between two ticks there is time to draw what will be seen later, so that no tick has to wait for it. */
import { hull } from './brush.ts';
import type { Clip } from './clip.ts';

/** Gets everything ready that a clip will ever show, an outline at a time. */
export function* lookAhead(clip: Clip, done = new Set<Clip>()): Generator<void> {
  if (done.has(clip)) return;
  done.add(clip);
  for (const row of clip.rows()) {
    if ('part' in row) yield* lookAhead(row.part, done);
    else if (!('picture' in row)) yield void hull(row);
  }
}
