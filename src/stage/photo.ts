/**
 * Some parts are painted as one picture: what fades, is tinted or casts a shadow. They are photographed where they
 * stand, and while they move about, the photograph moves. So is whatever stands still and is much to draw.
 */
import type { Actor, Child } from './actor.ts';
import { brush } from './brush.ts';
import type { Box, Part } from './clip.ts';
import { back, growth, land, type Matrix, pose, times } from './matrix.ts';

type Canvas = CanvasRenderingContext2D;
type Perform = (c: Canvas, actor: Actor, at: Matrix) => void;
interface Photo { sheet: HTMLCanvasElement; corner: Matrix; taken: Matrix; of: Part; wash: number }
interface Album { photo?: Photo; last?: Matrix }

const much = 3000; // letters of outline: less than that is painted sooner than copied
const albums = new WeakMap<Actor, Album>(), weights = new WeakMap<Actor, number>();
const same = (a: Matrix, b?: Matrix) => b !== undefined && a.every((value, i) => Math.abs(value - b[i]!) < 1e-4);

/** How much there is to draw of a part that never changes; without end for one that may. */
function weight(actor: Actor, held: boolean): number {
  let known = weights.get(actor);
  if (known === undefined) {
    known = actor.clip.frames > 1 && !held ? Infinity : actor.rows.reduce((sum, row) => {
      if ('picture' in row) return sum + much;
      if (!('actor' in row)) return sum + row[1].length;
      if (row.row.name) return Infinity; // scripts may change whatever has a name
      return sum + (row.row.still ? much : weight(row.actor, row.frame !== 'on'));
    }, 0);
    weights.set(actor, known);
  }
  return known;
}

function isOnePicture({ actor, row }: Child, alpha: number): boolean {
  if (row.tint || row.shadow || row.still || actor.wash) return true;
  return alpha < 1 && !row.sheer && (actor.rows.length > 1 || actor.rows.some((inner) => 'actor' in inner));
}

/** The photograph of a part and where it lies on the canvas; nothing where the part is better painted outline by outline. */
export function photograph(c: Canvas, child: Child, at: Matrix, holder: Matrix, alpha: number, perform: Perform): { sheet: HTMLCanvasElement; from: Matrix } | undefined {
  const { actor, row, frame } = child, still = row.still && !actor.awake;
  const size = still ? much : weight(actor, frame !== 'on'), lives = size === Infinity, must = isOnePicture(child, alpha);
  if (!must && (lives || size < much)) return undefined;

  const album = albums.get(actor) ?? {}, rests = same(at, album.last);
  albums.set(actor, album);
  album.last = at;
  if (!must && !rests) return undefined;

  const { photo } = album;
  const good = photo && !lives && photo.of === row && photo.wash === actor.wash && (same(at, photo.taken) || (!rests && growth(at) < 1.25 * growth(photo.taken)));
  const { sheet, corner, taken } = good ? photo : (album.photo = take(c, child, at, holder, lives, perform));
  const way = same(at, taken) ? undefined : back(taken);
  return { sheet, from: way ? times(times(at, way), corner) : corner };
}

function take(c: Canvas, { actor, row }: Child, at: Matrix, holder: Matrix, lives: boolean, perform: Perform): Photo {
  const [color, dx, dy, blur] = row.shadow ?? ['', 0, 0, 0], size = Math.sqrt(Math.abs(holder[0] * holder[3] - holder[1] * holder[2]));
  const rim = row.shadow ? Math.ceil((blur + Math.hypot(dx, dy)) * size) + 1 : 1;
  let [left, top, right, bottom] = extent(actor, at);
  if (lives) [left, top, right, bottom] = [Math.max(left, -rim), Math.max(top, -rim), Math.min(right, c.canvas.width + rim), Math.min(bottom, c.canvas.height + rim)];
  const x = Math.floor(left) - rim, y = Math.floor(top) - rim;
  const width = Math.max(1, Math.ceil(right) + rim - x) || 1, height = Math.max(1, Math.ceil(bottom) + rim - y) || 1;

  let s = blank(width, height);
  perform(s, actor, times([1, 0, 0, 1, -x, -y], at));
  for (const [paint, amount] of [row.tint ?? ['', 0], ['#FFFFFF', actor.wash]] as const) if (amount) {
    s.resetTransform();
    s.globalCompositeOperation = 'source-atop'; // lays the colour on what is painted there, and only there
    s.fillStyle = paint;
    s.globalAlpha = amount;
    s.fillRect(0, 0, width, height);
  }
  if (row.shadow) {
    const drawn = s.canvas;
    s = blank(width, height);
    s.shadowColor = color;
    [s.shadowOffsetX, s.shadowOffsetY] = land([...holder.slice(0, 4), 0, 0] as unknown as Matrix, [dx, dy]);
    s.shadowBlur = blur * size;
    s.drawImage(drawn, 0, 0);
  }
  return { sheet: s.canvas, corner: [1, 0, 0, 1, x, y], taken: at, of: row, wash: actor.wash };
}

function blank(width: number, height: number): Canvas {
  return Object.assign(document.createElement('canvas'), { width, height }).getContext('2d')!;
}

/** How far an actor reaches: left, top, right, bottom. */
function extent(actor: Actor, at: Matrix): [number, number, number, number] {
  const corners = ([x, y, w, h]: Box) => [[x, y], [x + w, y], [x, y + h], [x + w, y + h]] as const;
  const reach: [number, number, number, number] = [Infinity, Infinity, -Infinity, -Infinity];
  const include = (x: number, y: number) => {
    reach[0] = Math.min(reach[0], x); reach[1] = Math.min(reach[1], y);
    reach[2] = Math.max(reach[2], x); reach[3] = Math.max(reach[3], y);
  };
  for (const row of actor.rows) {
    if ('actor' in row) {
      const [left, top, right, bottom] = extent(row.actor, times(at, pose(row).at)), rim = row.row.shadow ? (row.row.shadow[3] + 2) * growth(at) : 0;
      if (left <= right) { include(left - rim, top - rim); include(right + rim, bottom + rim); }
    } else for (const corner of corners('picture' in row ? [0, 0, ...row.size] : brush(row).reach)) include(...land(at, corner));
  }
  return reach;
}
