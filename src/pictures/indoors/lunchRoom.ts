/** Where everybody eats: a window to the yard at the left, the bowls on their shelf, the clock. The lunch table comes on stage. */
import { bowlShelf, clock, sunPatch, yardWindow } from './furniture.ts';
import { type Light, room } from './room.ts';

interface Lunch extends Light {
  panel: string;
  /** Minutes past twelve; none where Miss Rosa would hide half of it. */
  clock?: number;
  haze: readonly [color: string, alpha: number];
  /** How much sun there is on the floor. */
  sun: number;
}

export const lunchRoom = (light: Lunch): string => room(light, { color: light.panel, top: 190 }, (on) => {
  yardWindow(on, [-60, 218, 176, 152], '#8FA3AD', light.haze);
  if (light.clock !== undefined) clock(on, 12, light.clock);
  bowlShelf(on, 420, 240);
  if (light.sun) sunPatch(on, [548, 250, 560], [742, 420, 900], '#FFF6DC', light.sun);
});
