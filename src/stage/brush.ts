/** What painting an outline needs, made when it is first shown and kept. */
import type { Fill, Paint, Pair, Tint } from './clip.ts';
import { tinted } from './colour.ts';
import { sheet } from './sheet.ts';

type Ink = string | CanvasGradient;
interface Brush { path: Path2D; ink: Ink; hull?: readonly Pair[] }
const brushes = new WeakMap<Paint, Brush>();

/** A canvas that nobody sees, for questions that only a canvas can answer. */
let sketch: CanvasRenderingContext2D | undefined;
export const scrap = (): CanvasRenderingContext2D => (sketch ??= sheet().getContext('2d')!);

export function brush(paint: Paint): Brush {
  let known = brushes.get(paint);
  if (!known) {
    const [fill, outline] = paint;
    known = { path: new Path2D(outline), ink: mix(fill) };
    brushes.set(paint, known);
  }
  return known;
}

export const inkOf = (paint: Paint, tints: readonly Tint[]): Ink => (tints.length ? mix(tinted(paint[0], tints)) : brush(paint).ink);

function mix(fill: Fill): Ink {
  if (typeof fill === 'string') return fill;
  if ('line' in fill) return blend(scrap().createLinearGradient(...fill.line), fill.stops);
  const { ring: [x, y, radius], stops } = fill, [before, last] = stops.slice(-2);
  const end = before![1] === last![1] ? before![0] : 1; // a rim of one colour needs no stops: so the helmet is painted three times as quickly
  const within = stops.filter(([at]) => at <= end).map(([at, color]) => [at / end, color] as const);
  return blend(scrap().createRadialGradient(x, y, 0, x, y, radius * end), within);
}
function blend(gradient: CanvasGradient, stops: readonly (readonly [at: number, color: string])[]): CanvasGradient {
  for (const stop of stops) gradient.addColorStop(...stop);
  return gradient;
}

const few = 32; // points that are quickly turned, each by itself

/** Points that have an outline between them: its own, the control points of its curves included, or the corners of a box. */
export function hull(paint: Paint): readonly Pair[] {
  const known = brush(paint);
  return (known.hull ??= measure(paint));
}
function measure([, outline, width = 0]: Paint): readonly Pair[] {
  const numbers = (outline.replace(/[a-z][^M]*/g, '').match(/-?[\d.]+/g) ?? []).map(Number), points: Pair[] = [];
  for (let i = 0; i < numbers.length; i += 2) points.push([numbers[i]!, numbers[i + 1]!]);
  if (!width && points.length < few) return points; // a turned oval is smaller than its turned box
  let left = Infinity, top = Infinity, right = -Infinity, bottom = -Infinity;
  for (const [x, y] of points) {
    left = Math.min(left, x - width / 2);
    top = Math.min(top, y - width / 2);
    right = Math.max(right, x + width / 2);
    bottom = Math.max(bottom, y + width / 2);
  }
  return [[left, top], [right, top], [left, bottom], [right, bottom]];
}
