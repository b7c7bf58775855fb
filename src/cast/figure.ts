/** The cast in the pages' pictures. */
import { Actor, type Clip, clip, type Fill, type Part, type Shadow, type Tint } from '../stage/index.ts';
import { matrix } from '../stage/matrix.ts';
import type { Sheet } from './sheet.ts';

/** A clip of the cast in a picture, placed like any part: on its first frame, or held on another one. */
export function figure({ add, define, line, ring, group }: Sheet, part: Clip, place: Omit<Part, 'part'> = {}): void {
  const color = (fill: Fill) => {
    if (typeof fill === 'string') return fill;
    return 'line' in fill ? line(...fill.line, ...fill.stops) : ring(...fill.ring, ...fill.stops);
  };
  const roomy = 'x="-0.5" y="-0.5" width="2" height="2" color-interpolation-filters="sRGB"';
  const filter = (inside: string) => `filter="${define('filter', roomy, inside)}"`;
  // a blur reaches twice as far as its deviation
  const shade = ([color, dx, dy, blur]: Shadow) => filter(`<feDropShadow dx="${dx}" dy="${dy}" stdDeviation="${blur / 2}" flood-color="${color}"/>`);
  const mix = ([color, amount]: Tint) => {
    const [r, g, b] = [1, 3, 5].map((i) => (parseInt(color.slice(i, i + 2), 16) / 255) * amount), own = 1 - amount;
    return filter(`<feColorMatrix values="${own} 0 0 0 ${r}  0 ${own} 0 0 ${g}  0 0 ${own} 0 ${b}  0 0 0 1 0"/>`);
  };
  const perform = (actor: Actor) => {
    for (const row of actor.rows) {
      if ('actor' in row) {
        const { shadow, tint } = row.row;
        group(`opacity="${row.alpha}" ${shadow ? shade(shadow) : ''}`, () =>
          group(`transform="matrix(${matrix(row)})" ${tint ? mix(tint) : ''}`, () => perform(row.actor)));
      } else if (!('picture' in row)) {
        const [fill, outline, width] = row;
        const paint = width ? `fill="none" stroke="${color(fill)}" stroke-width="${width}" stroke-linecap="round"` : `fill="${color(fill)}"`;
        add(`<path ${paint} stroke-linejoin="round" d="${outline}"/>`);
      }
    }
  };
  const whole = new Actor(clip({ rows: [{ ...place, part }] }));
  whole.tick();
  perform(whole);
}
