/**
 * What fades, is tinted or casts a shadow is painted as one picture. It is photographed where it stands;
 * while it moves about, the photograph moves, and where it comes to rest a new one is taken.
 * So is a large drawing that glides: moving one picture is quicker than painting fifty outlines.
 */
import type { Actor } from './actor.ts';
import type { Cue, Tint } from './clip.ts';
import { type Area, both, type Mark, make, nowhere, reach } from './mark.ts';
import { back, growth, land, type Matrix, times } from './matrix.ts';
import { see } from './painter.ts';
import type { Child } from './role.ts';

interface Photo { sheet: HTMLCanvasElement; corner: Matrix; taken: Matrix; wash: number }
/** What is known of an actor for as long as it plays one row, on one frame. */
interface Album { cue: Cue; frame: number; marks: number; last?: Matrix | undefined; photo?: Photo }
const albums = new WeakMap<Actor, Album>();
const large = 12; // marks

const same = (a: Matrix, b?: Matrix, numbers = 6) => b !== undefined && a.every((value, i) => i >= numbers || Math.abs(value - b[i]!) < 1e-4);

function albumOf({ actor, cue, frame }: Child): Album {
  const old = albums.get(actor);
  if (old?.cue === cue && old.frame === actor.frame) return old;
  const album = { cue, frame: actor.frame, marks: count(actor, frame !== 'runs'), last: old?.last };
  albums.set(actor, album);
  return album;
}

/** How many marks it takes to paint an actor in whom nothing changes; Infinity where something may. Scripts may change whatever has a name. */
function count(actor: Actor, held: boolean): number {
  if (actor.clip.frames > 1 && !held) return Infinity;
  return actor.rows.reduce((sum, row) => {
    if (!('actor' in row)) return sum + 1;
    if (row.cue.name) return Infinity;
    return sum + (row.cue.still ? 1 : count(row.actor, row.frame !== 'runs'));
  }, 0);
}

const isStill = ({ actor, cue }: Child) => cue.still === true && !actor.awake;

function isOnePicture(child: Child, alpha: number): boolean {
  const { actor, cue } = child;
  if (cue.tint || cue.shadow || actor.wash || isStill(child)) return true;
  return alpha < 1 && !cue.sheer && (actor.rows.length > 1 || actor.children.length > 0);
}

/** The photograph of a part and where it lies; nothing where the part is painted outline by outline. */
export function photograph(child: Child, at: Matrix, holder: Matrix, alpha: number): Pick<Mark, 'sheet' | 'size' | 'at'> | undefined {
  const album = albumOf(child), marks = isStill(child) ? 1 : album.marks, lives = marks === Infinity;
  const must = isOnePicture(child, alpha);
  if (!must && (lives || marks < large)) return undefined;
  const rests = same(at, album.last), glides = same(at, album.last, 4);
  album.last = at;
  if (!must && !glides) return undefined; // what grows or turns is sharper outline by outline

  const { photo } = album, { wash } = child.actor;
  const fits = ({ taken }: Photo) => same(at, taken) || (!rests && growth(at) < 1.25 * growth(taken));
  const { sheet, corner, taken } = photo && !lives && photo.wash === wash && fits(photo) ? photo : (album.photo = take(child, at, holder));
  const way = same(at, taken) ? undefined : back(taken); // from where it was taken to where it is seen now
  return { sheet, size: [sheet.width, sheet.height], at: way ? times(times(at, way), corner) : corner };
}

let bench: HTMLCanvasElement | undefined; // where a part is painted before it casts its shadow

function take({ actor, cue: { tint, shadow } }: Child, at: Matrix, holder: Matrix): Photo {
  const marks = see(actor, at), [left, top, right, bottom] = marks.length ? marks.map(reach).reduce<Area>(both, nowhere) : [0, 0, 0, 0];
  const [color, dx, dy, blur] = shadow ?? ['', 0, 0, 0], size = Math.sqrt(Math.abs(holder[0] * holder[3] - holder[1] * holder[2]));
  const rim = Math.ceil((blur + Math.hypot(dx, dy)) * size) + 1;
  const x = Math.floor(left) - rim, y = Math.floor(top) - rim;
  const width = Math.ceil(right) + rim - x, height = Math.ceil(bottom) + rim - y;

  const sheet = Object.assign(document.createElement('canvas'), { width, height });
  const s = (shadow ? Object.assign(bench ??= document.createElement('canvas'), { width, height }) : sheet).getContext('2d')!;
  for (const mark of marks) make(s, mark, x, y);
  if (tint) cover(s, tint);
  if (actor.wash) cover(s, ['#FFFFFF', actor.wash]);
  if (shadow) {
    const c = sheet.getContext('2d')!;
    c.shadowColor = color;
    [c.shadowOffsetX, c.shadowOffsetY] = land([holder[0], holder[1], holder[2], holder[3], 0, 0], [dx, dy]);
    c.shadowBlur = blur * size;
    c.drawImage(s.canvas, 0, 0);
  }
  return { sheet, corner: [1, 0, 0, 1, x, y], taken: at, wash: actor.wash };
}

/** Lays a colour on what is painted there, and only there. */
function cover(s: CanvasRenderingContext2D, [color, amount]: Tint): void {
  s.resetTransform();
  s.globalCompositeOperation = 'source-atop';
  s.fillStyle = color;
  s.globalAlpha = amount;
  s.fillRect(0, 0, s.canvas.width, s.canvas.height);
}
