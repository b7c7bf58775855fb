/** Where everybody draws, builds and mends: paper flags from wall to wall, and a clock that has got to the afternoon. */

import type { Sheet } from '../sheet.ts';
import { clock, flags, type Toy, toyShelf } from './furniture.ts';
import { type Light, type Panel, room } from './room.ts';

interface Afternoon extends Light {
  panel: Panel;
  flags: readonly string[];
  /** Minutes past one. */
  clock: number;
  /** On the shelf: more from hour to hour. */
  toys: readonly Toy[];
}

export const playroom = (light: Afternoon, things: (on: Sheet) => void = () => {}): string => room(light, light.panel, (on) => {
  flags(on, light.panel.top + 10, '#EEF2F2', light.flags);
  clock(on, 1, light.clock);
  toyShelf(on, light.toys, light.panel.color);
  things(on);
});
