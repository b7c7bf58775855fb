/** Arrows: yellow stickers that point at what wants to be tapped, and the way round. */
import { type Joint, limb, put, shape } from '../cast/kit.ts';
import type { Pair } from '../stage/index.ts';
import { sheet } from './sheet.ts';
import { sticker } from './sticker.ts';

/** An arrow's outline as a sticker. */
export function pointer(width: number, height: number, outline: string): string {
  const on = sheet(width, height);
  sticker(on, 12, [`<path d="${outline}"/>`, '#FEDE00', '#F0A800']);
  return on.svg();
}

/** To the right, its tip on (0, 0), 79 long. */
const straight = () => shape([[0, 0, 6], [-40, -36, 6], [-40, -16, 3], [-79, -16, 8], [-79, 16, 8], [-40, 16, 3], [-40, 36, 6]]);
/** Once round the middle (0, 0), clockwise; open at the upper right. */
export function round(radius: number, width: number): string {
  const on = (degrees: number, out = radius): Pair => [out * Math.sin((degrees * Math.PI) / 180), -out * Math.cos((degrees * Math.PI) / 180)];
  const ring = Array.from({ length: 10 }, (_, i): Joint => [...on(60 + i * 29), width * (0.7 + i / 30)]), end = 322, wing = width * 1.25;
  const [x, y] = on(end);
  return limb(ring) + shape([[...on(end, radius - wing), 5], [...on(end, radius + wing), 5], [x + width * 1.65, y - width * 0.5, 5]]);
}

export const right = () => pointer(98, 98, put(straight(), 89, 49));
export const straightRight = () => pointer(98, 108, put(straight(), 90, 54));
/** It stands on its tip. */
export const left = () => pointer(92, 101, put(straight(), 9, 91, 131, 1.15));
export const turn = () => pointer(218, 204, put(round(68, 27), 109, 108));
