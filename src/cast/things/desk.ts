/** The drawing table as it stands there: on it the green pen that Greta takes, and a cup with two pencils. */
import { drawing, inPlace } from '../../stage/index.ts';
import { limb, shape } from '../kit.ts';
import { drawingTable } from './tables.ts';
import { turned } from './turned.ts';

export const pen = drawing([-1, 0, 103.1, 68.6], () => {
  const barrel = shape([[0, 0, 1], [9, -4.4], [19, -6.4, 1], [112, -6.4, 6], [112, 6.4, 6], [19, 6.4, 1], [9, 4.4]]);
  const light = limb([[20, -1.6, 3], [50, -2.2, 7], [106, -2, 7]]), clip = limb([[76, 4.4, 2.6], [108, 4.4, 2.6]]);
  return [
    ...turned([['#619511', barrel], ['#77C200', light], ['#619511', clip]], [1, 0, 101.1, 67], -33),
    ['rgba(51,51,51,0.957)', 'M0 67.6L2.4 65.9', 2],
  ];
});
export const pencil = drawing([0, 0, 89.3, 14.3], () => [
  ['#EC928F', shape([[0, 4, 4], [11, 0.6, 0], [11, 14.3, 0], [0, 13, 4]])],
  ['#888472', shape([[9.4, 0, 1], [70, 0, 1], [89.3, 7, 0], [70, 14.3, 1], [9.4, 14.3, 1]])],
]);
/** Upside down: whoever sets it on the table turns it, almost halfway round. */
export const pencilCup = drawing([0, 0, 54.1, 65.7], () => turned(
  [['#BAB59F', shape([[6, 3, 5], [27, 0], [48, 3, 5], [51, 62, 2], [27, 66], [3, 62, 2]])]], [0, 0, 54.1, 65.7], 6.5));

export const greenPen = inPlace(pen, 50.5, 34.3), sturdyTable = inPlace(drawingTable, 145.8, 115.8);
// The same two, each with the point in place about which it tips over.
export const loosePencil = drawing([0, -10.9, 89.3, 14.3], () => [{ part: pencil, x: 44.6, y: -3.7, pin: [44.6, 7.2] }]);
export const looseCup = drawing([-28.8, -28.7, 54, 65.6], () => [{ part: pencilCup, x: -1.85, y: 4.05, pin: [27, 32.8] }]);

export const laidTable = drawing([0, 0, 291.6, 310.2], () => [
  { part: sturdyTable, x: 175.2, y: 248.3, pin: [175.2, 169.7] },
  { part: loosePencil, x: 104.25, y: 32.45, pin: [34, 9.5], turn: 99.9884 },
  { part: loosePencil, x: 81.4, y: 34.6, pin: [34, 9.4], turn: 88.726 },
  { part: looseCup, x: 106.5, y: 73.9, turn: 173.4901 },
  { part: greenPen, x: 203.3, y: 101.8, pin: [41, 28.2], turn: -3.036 },
]);
