/** What a clip can ever show. */
import type { Clip } from '../src/stage/index.ts';

/** The clip and all parts of its parts. */
function partsOf(clip: Clip, parts = new Set<Clip>()): Set<Clip> {
  if (!parts.has(clip)) {
    parts.add(clip);
    for (const row of clip.rows()) if ('part' in row) partsOf(row.part, parts);
  }
  return parts;
}

/** The image files in it, each once. */
export const picturesIn = (clip: Clip): string[] =>
  [...new Set([...partsOf(clip)].flatMap((part) => part.rows()).flatMap((row) => ('picture' in row ? row.picture : [])))];
