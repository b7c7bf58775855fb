/**
 * To move one picture is often quicker than to paint fifty outlines: then a drawing that moves is photographed.
 * Where it comes to rest, it is painted outline by outline again, as sharp as can be.
 */
import type { Actor } from './actor.ts';
import { painted } from './canvas.ts';
import type { Clip, Row } from './clip.ts';
import { type Area, around, type Mark, reach } from './mark.ts';
import { growth, type Matrix } from './matrix.ts';
import { see } from './painter.ts';
import { finish, laid, type Print } from './print.ts';

const outline = 3000; // to paint one takes as long as to move so many pixels
const finer = 1.25; // than it is seen: so it stays sharp, and may grow

const fixed = new WeakMap<Clip, boolean>();
const staysAsItIs = (clip: Clip): boolean => {
  if (!fixed.has(clip)) fixed.set(clip, clip.frames === 1 && clip.rows().every(isFixed));
  return fixed.get(clip)!;
};
/** Scripts may change whatever has a name, and an image may come late. */
const isFixed = (row: Row): boolean =>
  'part' in row ? !row.name && (staysAsItIs(row.part) || (typeof row.frame === 'number' && row.part.rows().every(isFixed))) : !('picture' in row);

const pixels = ([left, top, right, bottom]: Area) => (right - left) * (bottom - top);
const effort = (marks: readonly Mark[]): number =>
  marks.reduce((sum, mark) => sum + (mark.group ? effort(mark.group) : mark.paint ? outline : pixels(reach(mark))), 0);

/** What a stage has photographed. */
export class Album {
  private readonly photos = new Map<Clip, Print | undefined>(); // nothing where a photograph is no gain
  private readonly wishes = new Map<Actor, number>();
  private before = new Map<Actor, Matrix>(); // who was where in the last picture
  private now = new Map<Actor, Matrix>();

  /** A new picture begins. */
  turn(): void {
    this.before = this.now;
    this.now = new Map();
  }

  /** The photograph of someone who moves. */
  find(actor: Actor, at: Matrix): Pick<Mark, 'image' | 'size' | 'at'> | undefined {
    if (!staysAsItIs(actor.clip)) return undefined;
    this.now.set(actor, at);
    const last = this.before.get(actor);
    if (!last || at.every((value, i) => value === last[i])) return undefined;
    const photo = this.photos.get(actor.clip), size = growth(at);
    if (photo ? photo.fine < size : !this.photos.has(actor.clip)) this.wishes.set(actor, size * finer);
    return photo && laid(photo, at);
  }

  /** Takes one of the photographs that were missed. Nobody waits for it, so there is time between two ticks. */
  work(): void {
    for (const [actor, fine] of this.wishes) {
      const photo = take(actor, fine);
      this.photos.set(actor.clip, photo);
      if (photo) {
        finish(photo);
        break;
      }
    }
    this.wishes.clear();
  }
}

function take(actor: Actor, fine: number): Print | undefined {
  const marks = see(actor, [fine, 0, 0, fine, 0, 0]), area = around(marks), [x, y] = area;
  if (effort(marks) < pixels(area) / finer ** 2) return undefined;
  return { canvas: painted(marks, area), x, y, fine };
}
