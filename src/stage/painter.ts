/** Sees an actor as it stands, mark by mark. */
import type { Actor } from './actor.ts';
import type { Paint, Picture, Tint } from './clip.ts';
import type { Mark } from './mark.ts';
import { type Matrix, stance, times } from './matrix.ts';
import type { Album } from './photo.ts';
import { loaded } from './pictures.ts';
import type { Child } from './role.ts';
import { shadowOf } from './shadow.ts';

/** What whoever holds an actor does to all that is seen of it; and photographs, where there are any. */
type Look = Pick<Mark, 'tints' | 'inside'> & { album?: Album | undefined };

/** All marks of an actor, back to front; `at` says where its points land on the canvas. `alpha` fades its parts one by one. */
export const see = (actor: Actor, at: Matrix, look: Look = { tints: [] }, alpha = 1): Mark[] =>
  actor.rows.flatMap((row) => faded('actor' in row ? part(row, at, look) : own(row, at, look), alpha));

function own(row: Paint | Picture, at: Matrix, { tints, inside }: Look): Mark[] {
  if (!('picture' in row)) return [{ paint: row, at, alpha: 1, tints, inside }];
  const image = loaded.get(row.picture);
  return image ? [{ image, size: row.size, at, alpha: 1, tints, inside }] : [];
}

function part(child: Child, holder: Matrix, { tints, inside, album }: Look): Mark[] {
  const { actor, cue } = child, { at: place, alpha } = stance(child), at = times(holder, place);
  if (alpha <= 0) return [];
  const hole = cue.inside ? { outline: cue.inside, at: holder } : inside;
  const look = { tints: [...colours(cue.tint, actor.wash), ...tints], inside: hole, album };
  const shadow = cue.shadow ? [{ ...shadowOf(cue, cue.shadow, place, holder, (there) => see(actor, there)), alpha: 1, tints, inside: hole }] : [];
  if (cue.sheer) return [...faded(shadow, alpha), ...see(actor, at, look, alpha)];
  const photo = album?.find(actor, at);
  const marks = [...shadow, ...(photo ? [{ ...photo, alpha: 1, tints: look.tints, inside: hole }] : see(actor, at, look))];
  return cue.blends && alpha < 1 ? [{ group: marks, at, alpha, tints: [], blends: cue.blends }] : faded(marks, alpha);
}

/** The colours laid on a part. */
const colours = (tint: Tint | undefined, wash: number): Tint[] => [...(tint ? [tint] : []), ...(wash ? [['#FFFFFF', wash] as const] : [])];

/** Marks fade as one: none shows through another. */
function faded(marks: Mark[], alpha: number): Mark[] {
  const [mark, another] = marks;
  if (alpha === 1 || !mark) return marks;
  return [another ? { group: marks, at: mark.at, alpha, tints: [] } : { ...mark, alpha: mark.alpha * alpha }];
}
