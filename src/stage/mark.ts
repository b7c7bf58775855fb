/** A picture consists of marks, from back to front: outlines, images, and groups of marks that fade as one. */
import { hull } from './brush.ts';
import type { Cue, Paint, Pair, Tint } from './clip.ts';
import { land, type Matrix } from './matrix.ts';

export type Image = HTMLImageElement | HTMLCanvasElement;
export interface Mark {
  paint?: Paint;
  image?: Image;
  size?: Pair; // of the image, in units
  group?: readonly Mark[];
  at: Matrix;
  alpha: number;
  tints: readonly Tint[]; // from the innermost to the outermost
  inside?: { outline: string; at: Matrix } | undefined; // seen only in there
  blends?: Cue['blends']; // a group, as its row says
  reach?: Area; // found out when first asked for
}

/** A part of the canvas. */
export type Area = readonly [left: number, top: number, right: number, bottom: number];
const nowhere: Area = [Infinity, Infinity, -Infinity, -Infinity];
const both = (a: Area, b: Area): Area => [Math.min(a[0], b[0]), Math.min(a[1], b[1]), Math.max(a[2], b[2]), Math.max(a[3], b[3])];
export const common = (a: Area, b: Area): Area => [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])];
export const meet = (a: Area, b: Area): boolean => a[0] < b[2] && b[0] < a[2] && a[1] < b[3] && b[1] < a[3];

/** All whole pixels that marks may touch. */
export function around(marks: readonly Mark[]): Area {
  const [left, top, right, bottom] = marks.map(reach).reduce(both, nowhere);
  return left > right ? [0, 0, 1, 1] : [Math.floor(left) - 1, Math.floor(top) - 1, Math.ceil(right) + 1, Math.ceil(bottom) + 1];
}

export function reach(mark: Mark): Area {
  return (mark.reach ??= mark.group ? around(mark.group) : span(mark));
}
function span({ paint, size, at }: Mark): Area {
  const [w, h] = size ?? [0, 0], points = paint ? hull(paint) : [[0, 0], [w, 0], [0, h], [w, h]] as const;
  return points.map((point) => land(at, point)).reduce<Area>((area, [u, v]) => both(area, [u, v, u, v]), nowhere);
}

const lie = (a: Matrix, b: Matrix) => a.every((value, i) => value === b[i]);
const held = ({ inside: a }: Mark, { inside: b }: Mark) => a === b || (a !== undefined && a.outline === b?.outline && lie(a.at, b.at));
const coloured = ({ tints: a }: Mark, { tints: b }: Mark) => a === b || String(a) === String(b);
const grouped = ({ group: a }: Mark, { group: b }: Mark) => a === b || (a !== undefined && b !== undefined && alike(a, b));
const same = (a: Mark, b?: Mark) => b !== undefined && a.paint === b.paint && a.image === b.image && a.alpha === b.alpha && a.blends === b.blends && lie(a.at, b.at)
  && held(a, b) && coloured(a, b) && grouped(a, b);
export const alike = (a: readonly Mark[], b: readonly Mark[]): boolean => a.length === b.length && a.every((mark, i) => same(mark, b[i]));

/** Where two pictures differ. Where marks have come or gone, those beyond the first change are counted from the end. */
export function differences(before: readonly Mark[], after: Mark[]): Area[] {
  const gone = before.length - after.length; // below 0: come
  let kept = 0; // from the beginning on
  for (const [i, mark] of after.entries()) { // a mark that stays is kept: it knows its reach
    if (i === kept && same(mark, before[i])) after[i] = before[kept++]!;
    else if (i + gone >= kept && same(mark, before[i + gone])) after[i] = before[i + gone]!;
  }
  const old = new Set(before), now = new Set(after);
  return [...before.filter((mark) => !now.has(mark)), ...after.filter((mark) => !old.has(mark))].reduce<Area[]>((areas, mark) => join(areas, around([mark])), []);
}

/** Areas that meet become one. */
function join(areas: readonly Area[], area: Area): Area[] {
  const near = areas.filter((one) => meet(one, area));
  return near.length ? join(areas.filter((one) => !near.includes(one)), near.reduce(both, area)) : [...areas, area];
}
