/** The cast in the pages' pictures. */
import { Actor, type Clip, clip, type Cue, type Fill, type Shadow } from '../stage/index.ts';
import { matrix } from '../stage/matrix.ts';
import { roomy, type Sheet } from './sheet.ts';

/** A clip of the cast in a picture, placed like any part: on its first frame, or held on another one. */
export function figure({ add, define, line, ring, group, tinted }: Sheet, part: Clip, place: Omit<Cue, 'part'> = {}): void {
  const color = (fill: Fill) => {
    if (typeof fill === 'string') return fill;
    return 'line' in fill ? line(...fill.line, ...fill.stops) : ring(...fill.ring, ...fill.stops);
  };
  // a blur reaches twice as far as its deviation
  const shade = ([color, dx, dy, blur]: Shadow) =>
    `filter="${define('filter', roomy, `<feDropShadow dx="${dx}" dy="${dy}" stdDeviation="${blur / 2}" flood-color="${color}"/>`)}"`;
  const perform = (actor: Actor) => {
    for (const row of actor.rows) {
      if ('actor' in row) {
        const { shadow, tint } = row.cue;
        group(`opacity="${row.alpha}" ${shadow ? shade(shadow) : ''}`, () =>
          group(`transform="matrix(${matrix(row)})"`, () => (tint ? tinted(tint, () => perform(row.actor)) : perform(row.actor))));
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
