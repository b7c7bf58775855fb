/** Sees an actor as it stands, mark by mark. */
import type { Actor } from './actor.ts';
import type { Mark } from './mark.ts';
import { type Matrix, stance, times } from './matrix.ts';
import { photograph } from './photo.ts';
import { image } from './pictures.ts';
import type { Child } from './role.ts';

/** All marks of an actor, back to front; `at` says where its points land on the canvas. */
export function see(actor: Actor, at: Matrix, alpha = 1, inside?: Mark['inside'], marks: Mark[] = []): Mark[] {
  for (const row of actor.rows) {
    if ('actor' in row) place(row, at, alpha, inside, marks);
    else if (!('picture' in row)) marks.push({ paint: row, at, alpha, inside });
    else {
      const sheet = image(row.picture);
      if (sheet) marks.push({ sheet, size: row.size, at, alpha, inside });
    }
  }
  return marks;
}

function place(child: Child, holder: Matrix, visible: number, around: Mark['inside'], marks: Mark[]): void {
  const { at: own, alpha } = stance(child), at = times(holder, own), outline = child.cue.inside;
  if (alpha * visible <= 0) return;
  const inside = outline ? { outline, at: holder } : around;
  const photo = photograph(child, at, holder, alpha);
  if (photo) marks.push({ ...photo, alpha: alpha * visible, inside });
  else see(child.actor, at, alpha * visible, inside, marks);
}
