/**
 * To move one picture is often quicker than to paint fifty outlines: then a drawing that moves is photographed.
 * Where it comes to rest, it is painted outline by outline again, as sharp as can be.
 */
import type { Actor } from './actor.ts';
import { paint } from './canvas.ts';
import type { Clip, Row } from './clip.ts';
import { type Area, around, type Mark, reach } from './mark.ts';
import { growth, type Matrix } from './matrix.ts';
import { see } from './painter.ts';
import { laid, type Print } from './print.ts';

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

/** What a stage has photographed, and where everybody was when it last looked. */
export class Album {
  private readonly photos = new Map<Clip, Print | undefined>();
  private readonly places = new WeakMap<Actor, Matrix>();
  private busy = false;

  /** Nobody waits for a photograph: one is taken in a tick. */
  turn(): void { this.busy = false; }

  /** The photograph of someone who moves. */
  find(actor: Actor, at: Matrix): Pick<Mark, 'image' | 'size' | 'at'> | undefined {
    const { clip } = actor, last = this.places.get(actor);
    if (!staysAsItIs(clip)) return undefined;
    this.places.set(actor, at);
    if (!last || at.every((value, i) => value === last[i])) return undefined;
    const known = this.photos.get(clip), isNew = !this.photos.has(clip) || (known && known.fine < growth(at));
    if (isNew && !this.busy) this.photos.set(clip, this.take(actor, growth(at) * finer));
    const photo = this.photos.get(clip);
    return photo && laid(photo, at);
  }

  private take(actor: Actor, fine: number): Print | undefined {
    const marks = see(actor, [fine, 0, 0, fine, 0, 0]), area = around(marks), [x, y, right, bottom] = area;
    if (effort(marks) < pixels(area) / finer ** 2) return undefined;
    const canvas = Object.assign(document.createElement('canvas'), { width: right - x, height: bottom - y });
    paint(canvas.getContext('2d')!, marks, area, x, y);
    this.busy = true;
    return { canvas, x, y, fine };
  }
}
