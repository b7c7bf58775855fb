/**
 * What fades, is tinted or casts a shadow is painted as one picture. It is photographed where it stands;
 * while it moves about, the photograph moves, and where it comes to rest a new one is taken.
 * So is a large drawing that glides: moving one picture is quicker than painting fifty outlines.
 */
import type { Actor, Child } from './actor.ts';
import type { Part } from './clip.ts';
import { type Area, both, type Mark, make, nowhere, reach } from './mark.ts';
import { back, growth, land, type Matrix, times } from './matrix.ts';
import { see } from './painter.ts';

interface Photo { sheet: HTMLCanvasElement; corner: Matrix; taken: Matrix; of: Part; wash: number }
interface Album { photo?: Photo; last?: Matrix }
const albums = new WeakMap<Actor, Album>(), counts = new WeakMap<Actor, number>();
const large = 12; // marks

const same = (a: Matrix, b?: Matrix, numbers = 6) => b !== undefined && a.every((value, i) => i >= numbers || Math.abs(value - b[i]!) < 1e-4);

/** How many marks make a part in which nothing ever changes; without end for one that may. Scripts may change whatever has a name. */
function count(actor: Actor, held: boolean): number {
  let known = counts.get(actor);
  if (known === undefined) {
    known = actor.clip.frames > 1 && !held ? Infinity : actor.rows.reduce((sum, row) => {
      if (!('actor' in row)) return sum + 1;
      return sum + (row.row.name ? Infinity : row.row.still ? 1 : count(row.actor, row.frame !== 'on'));
    }, 0);
    counts.set(actor, known);
  }
  return known;
}

const isStill = ({ actor, row }: Child) => row.still === true && !actor.awake;

function isOnePicture(child: Child, alpha: number): boolean {
  const { actor, row } = child;
  if (row.tint || row.shadow || actor.wash || isStill(child)) return true;
  return alpha < 1 && !row.sheer && (actor.rows.length > 1 || actor.children.length > 0);
}

/** The photograph of a part and where it lies; nothing where the part is painted outline by outline. */
export function photograph(child: Child, at: Matrix, holder: Matrix, alpha: number): Pick<Mark, 'sheet' | 'size' | 'at'> | undefined {
  const { actor, row, frame } = child, marks = isStill(child) ? 1 : count(actor, frame !== 'on'), lives = marks === Infinity;
  const must = isOnePicture(child, alpha);
  if (!must && (lives || marks < large)) return undefined;
  const album = albums.get(actor) ?? {}, rests = same(at, album.last), glides = same(at, album.last, 4);
  albums.set(actor, album);
  album.last = at;
  if (!must && !glides) return undefined;

  const { photo } = album;
  const good = photo && !lives && photo.of === row && photo.wash === actor.wash && (same(at, photo.taken) || (!rests && growth(at) < 1.25 * growth(photo.taken)));
  const { sheet, corner, taken } = good ? photo : (album.photo = take(child, at, holder));
  const way = same(at, taken) ? undefined : back(taken);
  return { sheet, size: [sheet.width, sheet.height], at: way ? times(times(at, way), corner) : corner };
}

let bench: HTMLCanvasElement | undefined; // where a part is painted before it casts its shadow

function take({ actor, row }: Child, at: Matrix, holder: Matrix): Photo {
  const marks = see(actor, at), size = Math.sqrt(Math.abs(holder[0] * holder[3] - holder[1] * holder[2]));
  const [color, dx, dy, blur] = row.shadow ?? ['', 0, 0, 0], rim = row.shadow ? Math.ceil((blur + Math.hypot(dx, dy)) * size) + 1 : 1;
  const [left, top, right, bottom] = marks.length ? marks.map(reach).reduce<Area>(both, nowhere) : [0, 0, 0, 0];
  const x = Math.floor(left) - rim, y = Math.floor(top) - rim;
  const width = Math.ceil(right) + rim - x, height = Math.ceil(bottom) + rim - y;

  const sheet = Object.assign(document.createElement('canvas'), { width, height });
  const s = (row.shadow ? Object.assign(bench ??= document.createElement('canvas'), { width, height }) : sheet).getContext('2d')!;
  for (const mark of marks) make(s, mark, x, y);
  for (const [paint, amount] of [row.tint ?? ['', 0], ['#FFFFFF', actor.wash]] as const) if (amount) {
    s.resetTransform();
    s.globalCompositeOperation = 'source-atop'; // lays the colour on what is painted there, and only there
    s.fillStyle = paint;
    s.globalAlpha = amount;
    s.fillRect(0, 0, width, height);
  }
  if (row.shadow) {
    const c = sheet.getContext('2d')!;
    c.shadowColor = color;
    [c.shadowOffsetX, c.shadowOffsetY] = land([holder[0], holder[1], holder[2], holder[3], 0, 0], [dx, dy]);
    c.shadowBlur = blur * size;
    c.drawImage(s.canvas, 0, 0);
  }
  return { sheet, corner: [1, 0, 0, 1, x, y], taken: at, of: row, wash: actor.wash };
}
