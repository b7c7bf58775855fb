/** A room of the school: a light wall for the words, a cooler panel behind the heads, a floor with space for everybody. */
import { block } from '../../cast/kit.ts';
import { type Sheet, sheet } from '../sheet.ts';

/** What changes with the hour and the mood. */
export interface Light {
  wall: readonly [above: string, below: string];
  floor: readonly [far: string, near: string];
  /** Rail and skirting; white by day. */
  wood?: string;
  ceiling?: string;
  /** Where it is brightest. */
  glow: readonly [x: number, y: number, radius: number, color: string, alpha: number];
}
/** The cool part of the wall. It begins below the words: everybody stands out against it, even where he is pale. */
export interface Panel { color: string; top: number }

/** Where the floor begins. */
export const ground = 518;

/** `things` are painted on the wall and on the floor. */
export function room({ wall, floor, wood = '#FFFBF0', ceiling = '#B4C6CC', glow }: Light, panel: Panel | undefined, things: (on: Sheet) => void, on = sheet()): string {
  const { draw, down, everywhere } = on, [x, y, radius, , alpha] = glow;
  const across = (top: number, bottom: number) => block(-400, top, 1424, bottom);
  draw(down(0, ground, [0, wall[0]], [1, wall[1]]), everywhere);
  draw(down(ground, 768, [0, floor[0]], [1, floor[1]]), across(ground, 778));
  on.glow(...glow, everywhere);
  if (panel) {
    draw(panel.color, across(panel.top, ground));
    on.glow(x, y, radius, '#FFFFFF', alpha * 0.4, across(panel.top, ground)); // warm light would turn it green
    draw('#4E6470', across(panel.top, panel.top + 7), 0.2);
    draw(wood, across(panel.top - 9, panel.top + 2));
  }
  // An upright window goes on above in the ceiling's colour: so who is taller than the picture ends there.
  draw(ceiling, across(-10, 1));
  draw('#6B4A2B', across(ground, ground + 4), 0.14);
  draw(wood, across(ground - 20, ground));
  things(on);
  return on.svg();
}
