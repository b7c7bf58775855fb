/** Colours as clips write them, '#336699' or 'rgba(51,102,153,0.5)', and how they mix. */
import type { Fill, Tint } from './clip.ts';

type Colour = readonly [red: number, green: number, blue: number, alpha: number];

function read(color: string): Colour {
  const numbers = color.startsWith('#') ? color.match(/\w\w/g)!.map((two) => Number.parseInt(two, 16)) : color.match(/[\d.]+/g)!.map(Number);
  const [red = 0, green = 0, blue = 0, alpha = 1] = numbers;
  return [red, green, blue, alpha];
}

/** The highest alpha in a fill. */
export const strength = (fill: Fill): number =>
  typeof fill === 'string' ? read(fill)[3] : Math.max(...fill.stops.map(([, color]) => read(color)[3]));

/** The first tint is laid on first. */
export const tinted = (fill: Fill, tints: readonly Tint[]): Fill =>
  typeof fill === 'string' ? mixed(fill, tints) : { ...fill, stops: fill.stops.map(([at, color]) => [at, mixed(color, tints)]) };

function mixed(color: string, tints: readonly Tint[]): string {
  const [red, green, blue, alpha] = tints.reduce<Colour>(([r, g, b, a], [other, way]) => {
    const [u, v, w] = read(other);
    return [r + (u - r) * way, g + (v - g) * way, b + (w - b) * way, a];
  }, read(color));
  return `rgba(${[red, green, blue].map(Math.round)},${alpha})`;
}
