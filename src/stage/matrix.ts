/** Where points land: a, b and c, d are the two axes, e, f the origin. */
import type { Pair } from './clip.ts';
import type { Child, Pose } from './role.ts';

export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

/** Where a part's own points land: seen from the pin, scaled, turned, then leaned (x axis by the second skew, y axis by the first). */
export function matrix({ x, y, pin, scale, turn, skew }: Pose): Matrix {
  const [r = 0, kx = 0, ky = 0] = [turn, ...skew].map((angle) => (angle * Math.PI) / 180);
  const lean = (u: number, v: number): Pair => [u * Math.cos(ky) - v * Math.sin(kx), u * Math.sin(ky) + v * Math.cos(kx)];
  const [a, b] = lean(Math.cos(r) * scale[0], Math.sin(r) * scale[0]);
  const [c, d] = lean(-Math.sin(r) * scale[1], Math.cos(r) * scale[1]);
  return [a, b, c, d, x - pin[0] * a - pin[1] * c, y - pin[0] * b - pin[1] * d];
}

/** The same for a part as it stands now, and how much of it shows. */
export function stance(child: Child): { at: Matrix; alpha: number } {
  const now = child.actor.own ? { ...child, ...child.actor.own } : child;
  return { at: matrix(now), alpha: Math.min(1, now.alpha) }; // a springy fade overshoots
}

/** First the inner one, then the outer one. */
export const times = ([a, b, c, d, e, f]: Matrix, [p, q, r, s, t, u]: Matrix): Matrix =>
  [a * p + c * q, b * p + d * q, a * r + c * s, b * r + d * s, a * t + c * u + e, b * t + d * u + f];

export const land = ([a, b, c, d, e, f]: Matrix, [x, y]: Pair): Pair => [a * x + c * y + e, b * x + d * y + f];

/** The way back; of something squeezed to nothing there is none. */
export function back([a, b, c, d, e, f]: Matrix): Matrix | undefined {
  const size = a * d - b * c;
  return size ? [d / size, -b / size, -c / size, a / size, (c * f - d * e) / size, (b * e - a * f) / size] : undefined;
}

/** How much larger it shows things, along its more enlarged axis. */
export const growth = ([a, b, c, d]: Matrix): number => Math.max(Math.hypot(a, b), Math.hypot(c, d));
