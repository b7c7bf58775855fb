/** The toy rocket of the sandpit: one drawing, turned. It sticks in the sand, lies there, is held. */
import { type Box, drawing, type Paint } from '../../stage/index.ts';
import { at, limb, mirror, oval, put, shape } from '../kit.ts';
import { shadeOnSand } from './shadows.ts';
import { turned } from './turned.ts';

const gold = '#FFCC66';

/** The rocket in a box, its nose up, or turned clockwise by degrees. Where it lies, its left side is in the shade. */
export function rocket(box: Box, turn = 0, shade = '#FFFFFF'): Paint[] {
  const fin = shape([[10, 4, 0], [24, 13], [32, 30], [31, 50, 6], [20, 41], [6, 36, 0]]);
  return turned([
    [gold, fin + put(fin, 0, 0, 0, -1)],
    ['#FFFFFF', shape(mirror([[0, -50], [14, -33], [20, -8], [17, 18], [11, 38, 4]], 0))],
    [shade, shape([[-14, -33, 0], [-20.6, -8], [-17.7, 18], [-11.6, 38, 2], [-8, 38, 0], [-13, 12], [-15, -10]])],
    ['#FF6666', shape(mirror([[0, -60], [8, -53], [14, -41], [17.6, -29, 2], [0, -24]], 0))],
    ['#9EDCF2', oval(-10, -11, 20, 20)],
    ['#FFFFFF', at(limb([[0, 0, 1.4], [5, 1.4, 3], [7, 6, 1.4]]), 4, -4.6)],
    [gold, limb([[0, 20, 3.4], [0, 34, 8], [0, 47, 7]])],
  ], box, turn);
}

export const toyRocket = drawing([0, 0, 132.8, 156], () => rocket([0, 0, 132.8, 156], 33));
/** Its fins are deep in the sand. */
export const rocketInSand = drawing([0, 0, 122.1, 125.8], () => [
  ...rocket([-16, 0, 138.1, 152], 34).filter(([color]) => color !== gold),
  [gold, shape([[-1.1, 114, 2], [17, 106], [30, 100], [44, 87], [62, 84], [78, 95], [95, 104], [112, 114, 2], [96, 121], [56, 125.8], [16, 121]])],
  ['#CEB124', shape([[20, 119.6, 0], [56, 122.4], [93, 119.6, 0], [56, 125.8]])],
]);
export const rocketLying = drawing([-49.4, 0, 181.3, 121.3], () => [
  [shadeOnSand, oval(-49.4, 86, 181.3, 35.3)],
  ...rocket([-26, 0, 157.9, 110], -102, '#C2D4DE'),
]);
