/** The school, and the front door that opens in it. */
import { drawing, type Fill } from '../../stage/index.ts';
import { at, block, fit, hole, limb, oval, shape } from '../kit.ts';
import { smallStar } from '../star.ts';

/** The front door's outline. The upper left corner of the doorway lies at 155.35, 228.35 of the school. */
export const door = () => shape([[0, 0, 16], [54.1, 0, 16], [54.1, 93.7, 0], [0, 93.7, 0]]);
export const openDoor = drawing([0, 0, 54.1, 93.7], () => [['#C4BA9F', door()]]);

/** The front wall's light, brightest at the foot, for the school or for a piece cut out of it at x, y. */
export const wall = (x = 0, y = 0): Fill => ({ line: [173.5 - x, 325.1 - y, 181.2 - x, 30.6 - y], stops: [[0, '#E2D9C9'], [1, '#BFB697']] });

/** A window of bright panes, two to a row; the bars between them are the wall. */
function panes(x: number, y: number, w: number, h: number, rows: number): string {
  const u = (w + 3) / 2, v = (h + 3) / rows;
  return Array.from({ length: 2 * rows }, (_, i) => [x + (i % 2) * u, y + (i >> 1) * v] as const)
    .map(([left, top]) => block(left, top, left + u - 3, top + v - 3, 2)).join('');
}

/** `swing` is where the feet of the swing stand. */
const schoolhouse = (swing: number) => drawing([0, 0, 417.1, 332.6], () => {
  const nine = shape([[174.4, 72, 1.5], [178, 72, 1.5], [178, 87, 1.5], [165, 87, 1.5], [165, 83.4, 1.5], [174.4, 83.4, 0]]);
  const wheels = (size: number) => [324, 380.5].map((x) => at(oval(0, 0, size, size), x, 314.15)).join('');
  return [
    // the flag on its pole
    ['#DFD6C5', fit(shape([[276, 6, 2], [292, 3], [314, 9], [335, 5, 2], [326, 29, 2], [335, 53, 2], [314, 57], [292, 51], [276, 54, 2]]),
      276, 0, 59, 60.4) + hole(at(smallStar(), 301, 29.5))],
    ['#C0B797', oval(269.7, 1.5, 10, 10) + block(272.2, 8, 277.2, 330) + block(266, 325, 283.4, 332.6, 3)],

    // the house under its roof, with a blue chimney pot
    [{ line: [213, 0, 228, 0], stops: [[0.165, '#79C6E3'], [0.647, '#97E6FC'], [1, '#99E8FD']] }, block(217, 17, 224, 41.7, 2)],
    ['#A79E81', shape([[177, 6, 8], [281, 118, 3], [270, 130, 3], [177, 39, 0], [84, 130, 3], [73, 118, 3]]) + block(210, 38, 231, 90, 2)],
    [wall(), shape([[178.4, 25.8, 4], [263.8, 121, 0], [263.8, 325.1, 0], [93, 325.1, 0], [93, 121, 0]])],

    // school begins at nine; the last window stands open
    ['#FFFFFF', oval(157, 66, 38.2, 38.2) + hole(nine) + [104, 156, 208].map((x) => panes(x, 140, 40, 59, 2)).join('')],
    [{ line: [197, 0, 228, 0], stops: [[0, '#949180'], [0.682, '#D6D1BB'], [1, '#E0DACA']] },
      shape([[208, 140, 0], [226.5, 146, 1.5], [226.5, 190.3, 1.5], [208, 196.3, 0]]) + hole(shape([[211, 146, 0], [223, 150, 0], [223, 186.3, 0], [211, 190.3, 0]]))],
    ['#C4BA9F', at(door(), 182.93, 275.2)],

    // the swing
    ['#C1B896', limb([[12, 165, 7], [80, 165, 7]]) + limb([[18, 165, 6], [13, swing, 6]]) + limb([[74, 165, 6], [79, swing, 6]])
      + limb([[36, 165, 2], [36, swing - 26, 2]]) + limb([[64.5, 165, 2], [64.5, swing - 26, 2]])],
    ['#C1B896', block(30, swing - 29, 70.5, swing - 21.4, 3)],

    // the gym under its round roof, and before it the school bus; its headlight is a hole that shows something white behind
    ['#C1B898', shape([[294, 187, 2], [321, 167], [351, 160.5], [381, 167], [407.9, 187, 2], [407.9, 323.8, 0], [294, 323.8, 0]])],
    ['#FFFFFF', [305, 337.5, 370].map((x) => panes(x, 184, 27, 28, 1)).join('') + block(392, 279, 409.3, 293)],
    ['#AAA17E', shape([[289.3, 268, 0], [398, 268, 12], [413, 276, 8], [413, 313, 1], [417.1, 313, 3], [417.1, 327, 4], [289.3, 327, 4]])
      + hole(oval(397, 281, 10, 10))],
    ['#948D6C', wheels(36.9) + hole(wheels(13))],
    ['#FFFFFF', shape([
      [289, 226, 12], [368, 226, 12], [385.6, 268, 5], [385.6, 305, 2], [344.6, 305, 0], [339, 298], [324, 291.8], [309, 298], [303.4, 305, 0], [289, 305, 2],
    ])
      + hole(block(296, 236, 318, 259, 5) + block(323, 236, 345, 259, 5) + shape([[350, 236, 4], [365, 236, 4], [374.6, 259, 4], [350, 259, 4]])
      + block(289.5, 270, 384, 274))],
  ];
});
/** In the yard the swing stands a little farther back than the house; where the ground is round, lower. */
export const school = schoolhouse(301), schoolOnHill = schoolhouse(344);
