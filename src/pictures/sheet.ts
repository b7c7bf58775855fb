/** What the pages' pictures are painted on. */
import { oval } from '../cast/kit.ts';
import type { Tint } from '../stage/index.ts';

export type Stop = readonly [at: number, color: string, alpha?: number];
export type Sheet = ReturnType<typeof sheet>;

/** Settings of a filter that reaches a little beyond what it is laid on. */
export const roomy = 'x="-0.5" y="-0.5" width="2" height="2" color-interpolation-filters="sRGB"';

/** A sheet to paint on, back to front. `left` is where it begins, for one that shows more of a scene than its neighbour. */
export function sheet(width = 1024, height = 768, left = 0) {
  const layers: string[] = [];
  let named = 0;
  /** SVG as it is. */
  const add = (svg: string) => void layers.push(svg);
  /** A gradient, clip or filter, by the text that refers to it. */
  const define = (tag: string, settings: string, inside: string) => {
    add(`<${tag} id="n${++named}" ${settings}>${inside}</${tag}>`);
    return `url(#n${named})`;
  };
  const blend = (tag: string, where: string, stops: readonly Stop[]) => define(tag, `gradientUnits="userSpaceOnUse" ${where}`,
    stops.map(([at, color, alpha = 1]) => `<stop offset="${at}" stop-color="${color}" stop-opacity="${alpha}"/>`).join(''));
  const line = (x: number, y: number, toX: number, toY: number, ...stops: Stop[]) =>
    blend('linearGradient', `x1="${x}" y1="${y}" x2="${toX}" y2="${toY}"`, stops);
  const ring = (x: number, y: number, radius: number, ...stops: Stop[]) => blend('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stops);
  const draw = (fill: string, outline: string, opacity = 1) => add(`<path fill="${fill}" opacity="${opacity}" d="${outline}"/>`);
  const group = (settings: string, paint: () => void) => {
    add(`<g ${settings}>`);
    paint();
    add('</g>');
  };

  return {
    everywhere: `M${left} 0H${left + width}V${height}H${left}Z`,
    add, define, line, ring, draw, group,
    down: (y: number, toY: number, ...stops: Stop[]) => line(0, y, 0, toY, ...stops),
    /** Light round a point: steep first, without an edge anywhere. */
    glow: (x: number, y: number, radius: number, color: string, alpha: number, within = oval(x - radius, y - radius, 2 * radius, 2 * radius)) =>
      draw(ring(x, y, radius, ...[1, 0.66, 0.3, 0.08, 0].map((part, i): Stop => [i / 4, color, part * alpha])), within),
    /** Paints around a point of its own, smaller or larger. */
    place: (x: number, y: number, size: number, paint: () => void, turn = 0) =>
      group(`transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"`, paint),
    /** Paints with a colour mixed into everything, so much of it. */
    tinted: ([color, amount]: Tint, paint: () => void) => {
      const [r, g, b] = [1, 3, 5].map((i) => (parseInt(color.slice(i, i + 2), 16) / 255) * amount), own = 1 - amount;
      const mix = `<feColorMatrix values="${own} 0 0 0 ${r}  0 ${own} 0 0 ${g}  0 0 ${own} 0 ${b}  0 0 0 1 0"/>`;
      group(amount ? `filter="${define('filter', roomy, mix)}"` : '', paint);
    },
    within: (outline: string, paint: () => void) => group(`clip-path="${define('clipPath', '', `<path d="${outline}"/>`)}"`, paint),
    svg: () => `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${left} 0 ${width} ${height}">
${layers.join('\n')}
</svg>`,
  };
}
