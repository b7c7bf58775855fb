/** What will be seen later is got ready between two ticks, so that none has to wait for it. */
import { Actor } from './actor.ts';
import { hull } from './brush.ts';
import type { Clip } from './clip.ts';
import { see } from './painter.ts';
import { prepareShadow } from './shadow.ts';

const prepared = new Set<Clip>();

/** Gets everything ready that a clip will ever show, an outline at a time. */
function* outlines(clip: Clip): Generator<void> {
  if (prepared.has(clip)) return;
  for (const row of clip.rows()) {
    if ('part' in row) {
      yield* outlines(row.part);
      yield void prepareShadow(row, (at) => see(new Actor(row.part), at));
    } else if (!('picture' in row)) yield void hull(row);
  }
  prepared.add(clip);
}

/** Works on a clip for so many milliseconds, or until nothing is left to do. */
export function prepare(clip: Clip, ms: number): void {
  const end = performance.now() + ms, work = outlines(clip);
  while (performance.now() < end) if (work.next().done) return;
}
