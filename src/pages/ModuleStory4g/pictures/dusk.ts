/** The first stars over the edge of the world. It is the same from side to side, so that it goes on beside the last page however wide the window is. */
import { block } from '../../../cast/kit.ts';
import { stars } from '../../../pictures/nightSky.ts';
import { sheet } from '../../../pictures/sheet.ts';

/** How high the land lies at both edges, from the farthest to the nearest. */
export const heights = [616, 656, 700] as const;
export const colors = ['#5F5C98', '#3D4784', '#262F62'] as const;

export function dusk() {
  const on = sheet();
  on.draw(on.down(0, 640, [0, '#141B45'], [0.3, '#1F2B63'], [0.55, '#38478C'], [0.78, '#7C78AE'], [0.93, '#C490B0'], [1, '#E6A9A6']), on.everywhere);
  stars(on, [0, 0, 1024, 470], 230);
  for (const [i, y] of heights.entries()) on.draw(colors[i]!, block(-10, y, 1034, 780));
  return on;
}
