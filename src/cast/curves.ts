/** The mathematics under the drawing kit: smooth curves through points, and the outlines that they are written as. */
import type { Point } from './kit.ts';

/** From a point to another, with a handle at each. */
export type Curve = readonly [number, number, number, number, number, number, number, number];

const { abs, atan2, cos, hypot, max, min, sin, sqrt } = Math;
const mod = (i: number, n: number) => ((i % n) + n) % n;

/** The calmest curves through the points; between two corners a straight line. */
export function curves(points: readonly Point[], closed: boolean): Curve[] {
  const n = points.length;
  const at = (i: number) => points[mod(i, n)]!;
  const ends = (i: number) => at(i)[2] !== undefined || (!closed && (i === 0 || i === n - 1));
  const chord = points.map(([x, y], i) => [at(i + 1)[0] - x, at(i + 1)[1] - y] as const);
  const size = chord.map(([x, y]) => hypot(x, y) || 1e-6);
  const bend = chord.map(([x, y], i) => {
    const [u, v] = chord[mod(i - 1, n)]!;
    return atan2(u * y - v * x, u * x + v * y);
  });
  // The angles at which the line leaves (out) and reaches (into) each point, away from the chord:
  // where it runs through, the bends on both sides are made equal, each pass a little better.
  const out = points.map(() => 0), into = points.map(() => 0);
  for (let pass = 0; pass < 20; pass++) {
    for (let i = 0; i < n; i++) {
      const last = mod(i - 1, n), next = mod(i + 1, n);
      if (ends(i)) {
        out[i] = into[next]!;
        into[i] = out[last]!;
      } else {
        const a = 1 / size[last]!, b = 1 / size[i]!;
        out[i] = (b * into[next]! - a * out[last]! - 2 * a * bend[i]!) / (2 * (a + b));
        into[i] = -bend[i]! - out[i]!;
      }
    }
  }
  const reach = (p: number, q: number) =>
    (2 + sqrt(2) * (sin(p) - sin(q) / 16) * (sin(q) - sin(p) / 16) * (cos(p) - cos(q))) /
    (3 + 1.5 * (sqrt(5) - 1) * cos(p) + 1.5 * (3 - sqrt(5)) * cos(q));
  return chord.slice(0, closed ? n : n - 1).map(([dx, dy], i): Curve => {
    const [x0, y0] = at(i), [x3, y3] = at(i + 1), p = out[i]!, q = into[mod(i + 1, n)]!;
    const r = reach(p, q), s = reach(q, p);
    return [x0, y0, x0 + r * (dx * cos(p) - dy * sin(p)), y0 + r * (dx * sin(p) + dy * cos(p)),
      x3 - s * (dx * cos(q) + dy * sin(q)), y3 - s * (dy * cos(q) - dx * sin(q)), x3, y3];
  });
}

/** The piece of a curve between two of its moments. */
export function piece(c: Curve, from: number, to: number): Curve {
  const split = (t: number, [a, b, d, e, f, g, h, k]: Curve): [Curve, Curve] => {
    const m = (p: number, q: number) => p + (q - p) * t;
    const x1 = m(a, d), y1 = m(b, e), x2 = m(d, f), y2 = m(e, g), x3 = m(f, h), y3 = m(g, k);
    const x4 = m(x1, x2), y4 = m(y1, y2), x5 = m(x2, x3), y5 = m(y2, y3), x = m(x4, x5), y = m(y4, y5);
    return [[a, b, x1, y1, x4, y4, x, y], [x, y, x5, y5, x3, y3, h, k]];
  };
  return split(from / to, split(to, c)[0])[1];
}

let latest = { outline: '', contours: [] as (readonly Curve[])[] }; // what was written or read last is mostly read next

/** The contours of an outline. */
export function read(outline: string): readonly (readonly Curve[])[] {
  if (outline !== latest.outline) latest = { outline, contours: outline.split('M').slice(1).map((part) => {
    const v = part.match(/-?[\d.]+/g)!.map(Number);
    return Array.from({ length: (v.length - 2) / 6 }, (_, i) => v.slice(6 * i, 6 * i + 8) as unknown as Curve);
  }) };
  return latest.contours;
}

/** The outline of one contour. */
export function write(list: readonly Curve[]): string {
  const n = (v: number) => String(Math.round(v * 100) / 100);
  const outline = `M${n(list[0]![0])} ${n(list[0]![1])}${list.map((c) => `C${c.slice(2).map(n).join(' ')}`).join('')}Z`;
  latest = { outline, contours: [list] };
  return outline;
}

/** The same contour run the other way round. */
export const back = (list: readonly Curve[]) => [...list].reverse().map(([a, b, c, d, e, f, g, h]): Curve => [g, h, e, f, c, d, a, b]);

/** The box that an outline really fills. */
export function box(outline: string): [x: number, y: number, w: number, h: number] {
  const span = (axis: 0 | 1) => {
    const values = read(outline).flat().flatMap((c) => {
      const a = c[axis], b = c[axis + 2]!, d = c[axis + 4]!, e = c[axis + 6]!;
      const p = e - a + 3 * (b - d), q = 2 * (a - 2 * b + d), r = b - a, s = sqrt(max(0, q * q - 4 * p * r));
      // a curve reaches farthest at its ends, or where it turns back
      const turns = abs(p) < 1e-9 ? [-r / (q || 1)] : [(s - q) / (2 * p), (-s - q) / (2 * p)];
      return [a, e, ...turns.filter((t) => t > 0 && t < 1).map((t) => a + t * (3 * r + t * (1.5 * q + t * p)))];
    });
    return [min(...values), max(...values)] as const;
  };
  const [x0, x1] = span(0), [y0, y1] = span(1);
  return [x0, y0, x1 - x0, y1 - y0];
}
