/** Sees an actor as it stands, mark by mark. */
import type { Actor } from './actor.ts';
import type { Paint, Picture, Tint } from './clip.ts';
import type { Mark } from './mark.ts';
import { type Matrix, stance, times } from './matrix.ts';
import type { Album } from './photo.ts';
import { image } from './pictures.ts';
import type { Child } from './role.ts';
import { shadowOf } from './shadow.ts';

/** What whoever holds a part does to all that is seen of it, and who has photographs. */
type Look = Pick<Mark, 'tints' | 'inside'> & { album?: Album | undefined };

/** All marks of an actor, back to front; `at` says where its points land on the canvas. */
export const see = (actor: Actor, at: Matrix, look: Look = { tints: [] }, alpha = 1): Mark[] =>
  actor.rows.flatMap((row) => faded('actor' in row ? part(row, at, look) : own(row, at, look), alpha));

function own(row: Paint | Picture, at: Matrix, { tints, inside }: Look): Mark[] {
  if (!('picture' in row)) return [{ paint: row, at, alpha: 1, tints, inside }];
  const file = image(row.picture);
  return file ? [{ image: file, size: row.size, at, alpha: 1, tints, inside }] : [];
}

function part(child: Child, holder: Matrix, { tints: outer, inside: around, album }: Look): Mark[] {
  const { actor, cue: { inside: outline, tint, shadow, sheer } } = child, { at: own, alpha } = stance(child), at = times(holder, own);
  if (alpha <= 0) return [];
  const inside = outline ? { outline, at: holder } : around, tints = [...laidOn(tint, actor.wash), ...outer], photo = album?.find(actor, at);
  const marks = photo ? [{ ...photo, alpha: 1, tints, inside }] : see(actor, at, { tints, inside, album }, sheer && alpha);
  if (shadow) marks.unshift({ ...shadowOf(child, shadow, holder), alpha: 1, tints: outer, inside });
  return sheer ? marks : faded(marks, alpha);
}

const laidOn = (tint: Tint | undefined, wash: number): Tint[] => [...(tint ? [tint] : []), ...(wash ? [['#FFFFFF', wash] as const] : [])];

/** Marks fade as one: none shows through another. */
function faded(marks: Mark[], alpha: number): Mark[] {
  if (alpha === 1 || !marks.length) return marks;
  const [mark, another] = marks;
  return [another ? { group: marks, at: mark!.at, alpha, tints: [] } : { ...mark!, alpha: mark!.alpha * alpha }];
}
