/** A picture consists of marks: one outline filled, or one image laid down, each with its place on the canvas. */
import { brush, hull } from './brush.ts';
import type { Paint, Pair } from './clip.ts';
import { land, type Matrix } from './matrix.ts';

type Canvas = CanvasRenderingContext2D;
export interface Mark {
  paint?: Paint;
  sheet?: CanvasImageSource;
  size?: Pair; // of the sheet, in units
  at: Matrix;
  alpha: number;
  inside?: { outline: string; at: Matrix } | undefined; // seen only in there
  reach?: Area; // found out when first asked for
}
export type Area = readonly [left: number, top: number, right: number, bottom: number];
export const nowhere: Area = [Infinity, Infinity, -Infinity, -Infinity];

export const both = (a: Area, b: Area): Area => [Math.min(a[0], b[0]), Math.min(a[1], b[1]), Math.max(a[2], b[2]), Math.max(a[3], b[3])];
export const meet = (a: Area, b: Area): boolean => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** The part of the canvas that a mark may touch. */
export function reach(mark: Mark): Area {
  if (!mark.reach) {
    const [x, y, w, h] = mark.paint ? hull(mark.paint) : [0, 0, ...mark.size!];
    const corners = [[x, y], [x + w, y], [x, y + h], [x + w, y + h]].map((corner) => land(mark.at, corner as unknown as Pair));
    mark.reach = corners.reduce<Area>((area, [u, v]) => both(area, [u, v, u, v]), nowhere);
  }
  return mark.reach;
}

/** Makes the mark, on a sheet whose own corner lies at x, y. */
export function make(c: Canvas, { paint, sheet, size, at: [a, b, d, e, f, g], alpha, inside }: Mark, x = 0, y = 0): void {
  if (inside) {
    const [p, q, r, s, t, u] = inside.at;
    c.save();
    c.setTransform(p, q, r, s, t - x, u - y);
    c.clip(new Path2D(inside.outline));
  }
  c.setTransform(a, b, d, e, f - x, g - y);
  c.globalAlpha = alpha;
  if (sheet) c.drawImage(sheet instanceof HTMLImageElement ? enlarged(sheet, a) : sheet, 0, 0, ...size!);
  else draw(c, paint!);
  if (inside) c.restore();
}

const enlargements = new WeakMap<HTMLImageElement, HTMLCanvasElement>();

/** An image that is shown larger than it is gets enlarged once, not at every tick. */
function enlarged(image: HTMLImageElement, times: number): CanvasImageSource {
  const width = Math.round(image.naturalWidth * times), height = Math.round(image.naturalHeight * times), known = enlargements.get(image);
  if (width <= image.naturalWidth || known?.width === width) return known ?? image;
  const large = Object.assign(document.createElement('canvas'), { width, height });
  large.getContext('2d')!.drawImage(image, 0, 0, width, height);
  enlargements.set(image, large);
  return large;
}

function draw(c: Canvas, paint: Paint): void {
  const { path, color } = brush(paint), width = paint[2];
  if (!width) {
    c.fillStyle = color;
    c.fill(path);
    return;
  }
  c.strokeStyle = color;
  c.lineWidth = width;
  c.lineCap = c.lineJoin = 'round';
  c.stroke(path);
}

const lie = (a: Matrix, b: Matrix) => a.every((value, i) => value === b[i]);
const within = ({ inside: a }: Mark, { inside: b }: Mark) => a === b || (a !== undefined && a.outline === b?.outline && lie(a.at, b.at));
const same = (a: Mark, b?: Mark) => b !== undefined && a.paint === b.paint && a.sheet === b.sheet && a.alpha === b.alpha && lie(a.at, b.at) && within(a, b);

/** The part of the canvas in which two pictures differ. Where marks have come or gone, those beyond the first change are counted from the end. */
export function difference(before: readonly Mark[], after: Mark[]): Area {
  const more = before.length - after.length;
  let change = 0;
  for (const [i, mark] of after.entries()) { // a mark that stays is kept: it knows its reach
    if (i === change && same(mark, before[i])) after[i] = before[change++]!;
    else if (i + more >= change && same(mark, before[i + more])) after[i] = before[i + more]!;
  }
  const old = new Set(before), now = new Set(after);
  return [...before.filter((mark) => !now.has(mark)), ...after.filter((mark) => !old.has(mark))].map(reach).reduce(both, nowhere);
}
