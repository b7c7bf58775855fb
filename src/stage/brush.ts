/** What painting an outline needs, made when it is first shown and kept. */
import type { Box, Fill, Paint } from './clip.ts';

interface Brush { path: Path2D; color: string | CanvasGradient; reach?: Box }
const brushes = new WeakMap<Paint, Brush>();

/** A canvas that nobody sees, for questions that only a canvas can answer. */
let sketch: CanvasRenderingContext2D | undefined;
export const scrap = (): CanvasRenderingContext2D => (sketch ??= document.createElement('canvas').getContext('2d')!);

export function brush(paint: Paint): Brush {
  let known = brushes.get(paint);
  if (!known) {
    const [fill, outline] = paint;
    known = { path: new Path2D(outline), color: typeof fill === 'string' ? fill : gradient(fill) };
    brushes.set(paint, known);
  }
  return known;
}

function gradient(fill: Exclude<Fill, string>): CanvasGradient {
  const blend = 'line' in fill ? scrap().createLinearGradient(...fill.line) : scrap().createRadialGradient(fill.ring[0], fill.ring[1], 0, ...fill.ring);
  for (const [at, color] of fill.stops) blend.addColorStop(at, color);
  return blend;
}

/** The box around all points of an outline, the control points of its curves included: quickly read, never too small. */
export function hull(paint: Paint): Box {
  const known = brush(paint);
  return (known.reach ??= measure(paint));
}
function measure([, outline, width = 0]: Paint): Box {
  const points = (outline.match(/-?[\d.]+/g) ?? []).map(Number), low = [Infinity, Infinity], high = [-Infinity, -Infinity];
  if (!points.length) return [0, 0, 0, 0];
  points.forEach((value, i) => {
    low[i % 2] = Math.min(low[i % 2]!, value);
    high[i % 2] = Math.max(high[i % 2]!, value);
  });
  return [low[0]! - width / 2, low[1]! - width / 2, high[0]! - low[0]! + width, high[1]! - low[1]! + width];
}
