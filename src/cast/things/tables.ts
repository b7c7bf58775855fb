/** The two tables, seen from the front, a little from above and from the left: the far left leg is hidden. */
import { type Box, drawing, type Pair } from '../../stage/index.ts';
import { fit, shape } from '../kit.ts';
import { shadow } from './shadows.ts';

/** A top by its corners, clockwise from the one at the lower left; the two front legs and the far one end at these heights. */
function table(space: Box, corners: readonly [Pair, Pair, Pair, Pair], apron: number, [left, right, far]: readonly [number, number, number]) {
  const [[ax, ay], , [cx, cy], [dx, dy]] = corners;
  const leg = (x: number, y: number, w: number, foot: number) => shape([[x, y, 0], [x + w, y, 0], [x + w * 0.78, foot, 2.5], [x + w * 0.22, foot, 2.5]]);
  return drawing(space, () => [
    ['#7F7C6A', leg(cx - 15, cy + 22, 15, far) + leg(ax + 2, ay + apron - 4, 20, left) + leg(dx - 15, dy + apron - 4, 21, right)],
    ['#BAB59F', shape([[ax, ay, 0], [dx, dy, 0], [cx, cy, 0], [cx - 1, cy + apron + 9, 4], [dx + 7, dy + apron, 5], [dx - 4, dy + apron, 0], [ax + 2, ay + apron, 5]])],
    ['#E6DFC3', fit(shape(corners.map(([x, y]) => [x, y, 5])), space[0], 0, space[2], dy)],
  ]);
}

export const lunchTable = table([0, 0, 232.6, 268.7], [[0.2, 55.7], [59.9, 0.1], [232.6, 7.5], [183.9, 66.6]], 22, [268.7, 266.7, 219.7]);
/** Where it stands on every page. The floor's picture is stretched in a wide window, so the shadow comes on stage, too. */
export const lunchTableShadow = shadow(16, 631, 262, 56);
export const drawingTable = table([0, 0, 291.6, 231.6], [[0, 60], [66, 4], [291.6, 0], [236, 73.2]], 18, [231.6, 229, 184]);

/** The box on which Pelko stands to reach the top of his tower. */
export const stepBox = drawing([0.6, 0, 177.8, 139.3], () => [
  ['#B2AC97', shape([[114, 74, 0], [178.4, 32, 2], [174, 96, 5], [116, 140.3, 4]])],
  ['#BAB59F', shape([[0.6, 44, 2], [116, 74, 0], [116, 140.3, 4], [5, 106, 5]])],
  ['#E6DFC3', fit(shape([[0, 44, 4], [62, 0, 4], [178, 32, 4], [116, 75.7, 2]]), 0.6, 0, 177.8, 75.7)],
]);
