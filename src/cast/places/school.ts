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

export const school = drawing([0, 0, 417.1, 332.6], () => {
  const nine = shape([[174.4, 72, 1.5], [178, 72, 1.5], [178, 87, 1.5], [165, 87, 1.5], [165, 83.4, 1.5], [174.4, 83.4, 0]]);
  const wheels = (size: number) => [324, 380.5].map((x) => at(oval(0, 0, size, size), x, 314.15)).join('');
  return [
    // the flag, and its pole before the passage to the wing
    ['#DFD6C5', fit(shape([[276, 6, 2], [292, 3], [314, 9], [335, 5, 2], [326, 29, 2], [335, 53, 2], [314, 57], [292, 51], [276, 54, 2]]),
      276, 0, 59, 60.4) + hole(at(smallStar(), 301, 29.5))],
    ['#C0B797', oval(269.7, 1.5, 10, 10) + block(272.2, 8, 277.2, 332.6, 2) + block(262, 174, 287.4, 323.8)],

    // the house under its roof, with a blue chimney pot
    [{ line: [213, 0, 228, 0], stops: [[0.165, '#79C6E3'], [0.647, '#97E6FC'], [1, '#99E8FD']] }, block(213.4, 15.7, 227.5, 41.7, 3)],
    ['#A79E81', shape([[177, 6, 8], [281, 118, 3], [270, 130, 3], [177, 39, 0], [84, 130, 3], [73, 118, 3]]) + block(210, 38, 231, 90, 2)],
    [wall(), shape([[178.4, 25.8, 4], [263.8, 121, 0], [263.8, 325.1, 0], [93, 325.1, 0], [93, 121, 0]])],

    // school begins at nine; a curtain in the last window
    ['#FFFFFF', oval(157, 66, 38.2, 38.2) + hole(nine) + [104, 156, 208].map((x) => panes(x, 140, 40, 59, 2)).join('')],
    [{ line: [197, 0, 228, 0], stops: [[0, '#949180'], [0.682, '#D6D1BB'], [1, '#E0DACA']] },
      shape([[208, 140, 2], [226.5, 140, 2], [223, 155], [214, 168, 0], [208, 168, 2]])
      + shape([[208, 171, 2], [213, 171, 0], [218, 182], [221.2, 196.3, 1], [208, 196.3, 2]])],
    ['#C4BA9F', at(door(), 182.93, 275.2)],

    // the swing
    ['#C1B896', limb([[9, 165, 7], [83, 165, 7]]) + limb([[14, 165, 6], [3, 327, 6]]) + limb([[78, 165, 6], [89, 327, 6]])
      + limb([[36, 165, 2], [36, 297, 2]]) + limb([[64.5, 165, 2], [64.5, 297, 2]])],
    ['#C1B896', block(30, 294, 70.5, 301.6, 3)],

    // the wing, and before it the school bus
    ['#C1B898', shape([[284.8, 160.5, 0], [417.1, 160.5, 4], [417.1, 323.8, 0], [284.8, 323.8, 0]])],
    ['#FFFFFF', [303, 342, 381].map((x) => panes(x, 174, 30, 27, 1)).join('') + block(395, 222, 411, 303, 2)],
    ['#AAA17E', shape([[289, 268, 4], [386, 268, 4], [390, 273, 4], [412, 277, 8], [417.1, 293, 6], [417.1, 327, 4], [289, 327, 4]])],
    ['#948D6C', wheels(36.9)],
    ['#FFFFFF', shape([[289, 212, 10], [376, 212, 12], [385, 271, 2], [289, 271, 2]])
      + hole(block(297, 224, 319, 250, 4) + block(325, 224, 347, 250, 4) + shape([[353, 224, 4], [370, 224, 4], [374, 250, 4], [353, 250, 4]]))
      + wheels(10)],
  ];
});
