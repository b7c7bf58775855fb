/** Images as they are seen, larger or in other colours. A copy is made once, not at every tick. */
import type { Pair, Tint } from './clip.ts';
import type { Image } from './mark.ts';
import { sheet } from './sheet.ts';

/**
 * Held weakly by source image, one canvas each: another width is drawn over the last.
 */
const large = new WeakMap<Image, CanvasRenderingContext2D>();
const inColour = new WeakMap<Image, { c: CanvasRenderingContext2D; tints: string }>();

function copy(image: Image, width: number, height: number, c = sheet().getContext('2d')!): CanvasRenderingContext2D {
  // Setting the size, even to the same value, empties the canvas and resets its state; otherwise
  // the alpha and 'source-atop' left by `coloured` would spoil the next copy.
  Object.assign(c.canvas, { width, height });
  c.drawImage(image, 0, 0, width, height);
  return c;
}

export function enlarged(image: Image, size: Pair, times: number): Image {
  const [width, height] = size.map((units) => Math.round(units * times)) as [number, number], known = large.get(image);
  // 100 units shown 2.5 times as large need 250 pixels: a file 300 wide serves as it is, one 200
  // wide gets a copy.
  if (!(image instanceof HTMLImageElement) || width <= image.naturalWidth) return image;
  if (known?.canvas.width === width) return known.canvas;
  const c = copy(image, width, height, known);
  large.set(image, c);
  return c.canvas;
}

export function coloured(image: Image, tints: readonly Tint[]): Image {
  // No tints give an empty string, so the image itself goes back.
  const known = inColour.get(image), wish = String(tints), { width, height } = image;
  if (!wish) return image;
  if (known?.tints === wish) return known.c.canvas;
  const c = copy(image, width, height, known?.c);
  // Colours only what is already painted; clear pixels stay clear.
  c.globalCompositeOperation = 'source-atop';
  for (const [color, amount] of tints) {
    c.fillStyle = color;
    c.globalAlpha = amount;
    c.fillRect(0, 0, width, height);
  }
  inColour.set(image, { c, tints: wish });
  return c.canvas;
}
