/** The sandpit: round, with a blue rim, and so bright in the sun that one could take it for a swimming pool. */
import { limb, oval, type Point, shape } from '../../cast/kit.ts';
import type { Box } from '../../stage/index.ts';
import { sparkle } from '../nightSky.ts';
import type { Sheet } from '../sheet.ts';

const stones = 26;

/** `box` is the rim's outer edge: most of it may lie outside the picture. */
export function sandpit(on: Sheet, [x, y, w, h]: Box, [far, near]: readonly [string, string] = ['#FCE9B0', '#F0CC84']): void {
  const { draw, down, glow, within } = on, thick = w * 0.034, deep = thick * 0.55;
  const ring = (inset: number, lower: number) => oval(x + inset, y + inset * 0.5 + lower, w - 2 * inset, h - inset, 0.04);
  const edge = ring(0, 0), inside = ring(thick, 0);
  draw('#5B4A2B', ring(-thick * 0.6, deep), 0.13);
  draw('#3F8FAB', ring(0, deep * 0.7));
  draw('#5DAFCA', edge);
  // every second stone a little paler, as round a pool
  within(edge, () => draw('#79C3D8', Array.from({ length: stones }, (_, i) => {
    const out = (n: number): Point => [x + w / 2 + w * Math.cos((n / stones) * 2 * Math.PI), y + h / 2 + h * Math.sin((n / stones) * 2 * Math.PI), 0];
    return shape([[x + w / 2, y + h / 2, 0], out(i), out(i + 0.5)]);
  }).join('')));
  draw('#3F8FAB', inside);
  within(inside, () => {
    draw('#DDB46C', ring(thick, deep));
    const bed = ring(thick, deep * 1.6);
    draw(down(y, Math.min(768, y + h), [0, far], [1, near]), bed);
    glow(x + w / 2, y + h * 0.32, w * 0.36, '#FFF9E0', 0.7, bed);
  });
}

type Spot = readonly [x: number, y: number, size: number];
/** Ripples like those on water, and sparks of sunlight. */
export function shine(on: Sheet, ripples: readonly Spot[], sparks: readonly Spot[]): void {
  const wave = (x: number, y: number, size: number) =>
    limb([[x - 70 * size, y + 3 * size, 1], [x - 30 * size, y - 4 * size, 5 * size], [x + 14 * size, y + 2 * size, 5 * size], [x + 64 * size, y - 4 * size, 1]]);
  on.draw('#D9AC60', ripples.map(([x, y, size]) => wave(x, y + 4 * size, size)).join(''), 0.35);
  on.draw('#FFFBEA', ripples.map((spot) => wave(...spot)).join(''), 0.9);
  for (const spot of sparks) sparkle(on, ...spot);
}
