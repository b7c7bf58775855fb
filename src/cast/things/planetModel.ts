/** Ken's planet model: a sun on a pole, four planets on wires. It sways; it breaks into pieces; it is mended. */
import { type Box, clip, type Cue, drawing, type Move, type Paint, type Pair } from '../../stage/index.ts';
import { fit, limb, oval, put, shape } from '../kit.ts';
import { ball, blue, green, hangingBlue, hangingGreen, hangingPurple, hangingSage, navy, purple, red, ringed, rod, sun } from './planets.ts';
import { shadow } from './shadows.ts';

const steel = '#91957B';

/** A wire rises from the pole in a curve, and hangs down straight. */
export const wire = (space: Box, root: Pair, over: Pair, end: Pair, drop: Pair, toDrop: Pair) => drawing(space, () =>
  [['#FFFFFF', `M${root.join(' ')}Q${[...over, ...end].join(' ')}L${drop.join(' ')}L${toDrop.join(' ')}`, 4]]);
export const longArmLeft = wire([74.6, -2, 176, 63.5], [248.57, 25.56], [171.57, -9.34], [78.67, 3.56], [76.67, 4.56], [76.67, 59.46]);
export const shortArmLeft = wire([63.4, -2, 79.3, 161.8], [140.6, 39.45], [107.9, -2.25], [66.1, 0.25], [66.5, 1.55], [65.5, 157.75]);
export const shortArmRight = wire([-2, -2, 71.3, 161.3], [0.1, 39], [28.3, -1.4], [62.1, 0.1], [66.3, 1.6], [67.2, 157.3]);
export const longArmRight = wire([-2, -2, 157.5, 63.5], [0.05, 25.56], [68.65, -9.24], [151.35, 3.56], [153.55, 4.76], [153.55, 59.46]);

// the stand, in the pieces into which it breaks
export const upperPole = drawing([-4.5, -183.8, 9.2, 245.1], () => [[steel, fit(limb([[0, -179, 9.2], [0, 57, 8.2]]), -4.5, -183.8, 9.2, 245.1)]]);
export const lowerPole = drawing([-4, 2.3, 8.8, 159.1], () => [[steel, shape([[-3.6, 2.3, 0], [4.2, 2.3, 0], [4.8, 161.4, 0], [-4, 161.4, 0]])]]);
/** Half of the base, from a little beyond the pole out to the toe. */
const foot = (inner: number) => shape([[inner, 0, 0], [58, 0, 0], [83, 8], [96.8, 30.6, 4], [83, 30.6, 4], [74, 16], [55, 10.5, 0], [inner, 10.5, 0]]);
export const rightFoot = drawing([73, 337.1, 120.8, 30.6], () => [[steel, fit(foot(-23.9), 73, 337.1, 120.8, 30.6)]]);
export const leftFoot = drawing([-96.9, 149.3, 102, 34.3], () =>
  [[steel, fit(put(foot(-5), 0, 0, 0, -1, 1) + shape([[-4, -3.7, 1], [5, -3.7, 1], [5, 4, 0], [-4, 4, 0]]), -96.9, 149.3, 102, 34.3)]]);
export const standShadow = drawing([-105.8, -22.3, 211.6, 44.7], () => [shadow(-105.8, -22.3, 211.6, 44.7)]);

const middle: Partial<Cue> = { x: 96.9, y: 183.8 };
export const sunOnStand = drawing([-9.3, 0, 211.6, 384.9], () => [
  { part: standShadow, x: 96.5, y: 362.55 },
  { part: leftFoot, ...middle }, { part: rightFoot }, { part: lowerPole, ...middle }, { part: upperPole, ...middle },
  { part: sun, x: 95.45, y: 61.75 },
]);

/** There and back in four seconds: the values at both ends of the sway, and halfway on each way. */
const sway = (...[start, there, end, back]: readonly [Move, Move, Move, Move]): Partial<Cue> =>
  ({ ...start, moves: { '0-29': { ...there, ease: 'in' }, '29-59': { ...end, ease: 'out' }, '59-89': { ...back, ease: 'in' }, '89-119': { ...start, ease: 'out' } } });
const slide = (a: number, b: number, c: number, d: number) => sway({ x: a }, { x: b }, { x: c }, { x: d });
/** How far a wire is stretched, and where it is fixed to the pole. */
const stretched = (width: number, x: number): Move => ({ x, scale: [width, 1] });

/** The outer planets sway to the right while the inner ones sway to the left; each wire stretches to keep its planet. */
export const planetModel = clip({ frames: 120, space: [-22, -2.2, 461.1, 412.9], rows: [
  { part: sunOnStand, x: 230.4, y: 209.55, pin: [96.9, 183.8] },
  { part: longArmLeft, y: 37.4, pin: [248.3, 23.4], ...sway(stretched(1, 228.7), stretched(0.9346, 228.7), stretched(0.8658, 228.65), stretched(0.9329, 228.65)) },
  { part: hangingGreen, y: 87.55, pin: [78, 45.4], ...slide(56, 67.2, 79, 67.5) },
  { part: shortArmLeft, y: 39.3, pin: [139.3, 39.3], ...sway(stretched(1, 228.75), stretched(1.1154, 228.7), stretched(1.2436, 228.75), stretched(1.1218, 228.7)) },
  { part: hangingPurple, y: 177.95, pin: [63.8, 31.1], ...slide(153.8, 145.25, 135.8, 144.8) },
  { part: shortArmRight, y: 39.15, ...sway(
    { x: 231.95, pin: [2.1, 38.7], scale: [1, 1] }, { x: 232, pin: [2.2, 38.7], scale: [0.8728, 1] },
    { x: 231.95, pin: [2.1, 38.7], scale: [0.7389, 1] }, { x: 232, pin: [2.2, 38.7], scale: [0.8694, 1] }) },
  { part: hangingBlue, y: 180.95, pin: [55, 38.6], ...slide(313.5, 305.7, 297.5, 305.5) },
  { part: longArmRight, y: 37.3, ...sway(
    { x: 228.9, pin: [0.2, 23.5], turn: 1.0002, scale: [0.896, 1] }, { x: 228.8, pin: [0.1, 23.5], turn: 1.0011, scale: [0.9466, 0.9999] },
    { x: 228.8, turn: 1.0002, scale: [1, 1] }, { x: 228.9, turn: 0.9994, scale: [0.948, 0.9999] }) },
  { part: hangingSage, y: 91.7, pin: [56.1, 33.3], ...slide(365.4, 374.15, 383.4, 374.4) },
] });

// after the crash: two heaps, each with a piece of the pole and a loose wire
const bar = (x: number, y: number, toX: number, toY: number): Paint => [steel, limb([[x, y, 8], [toX, toY, 8]])];
/** On the floor under a ball, a little to the left of it. */
const under = (...balls: readonly (readonly [x: number, y: number, size: number])[]): Paint =>
  ['rgba(0,0,0,0.078)', balls.map(([x, y, size]) => oval(x - 0.66 * size, y + 0.32 * size, 1.1 * size, 0.26 * size)).join('')];
export const heapWithRing = drawing([0, 0, 221.7, 186.4], () => [
  under([157.9, 146.9, 79], [188.5, 22.4, 31.1], [33.8, 15.7, 31.1], [112.8, 24.2, 46]),
  ...ringed(green, 79, '#D9F7F9', 133, 30, 157.9, 146.9, 17),
  ...ball(navy, 188.5, 22.4, 31.1), ...ball(red, 33.8, 15.7, 31.1), ...ball(purple, 112.8, 24.2, 46),
  bar(4.1, 60.9, 161.1, 79.7), rod(42, 69.7, 168.7, 80),
]);
export const heapWithSun = drawing([-1, -41.2, 255.5, 233.2], () => [
  under([144.8, 153.4, 77.1], [207.4, 5.9, 94.1]),
  ...ball(blue, 144.8, 153.4, 77.1), { part: sun, x: 207.4, y: 5.9 }, bar(4.1, 99.4, 160.9, 77.9), rod(3.1, 53.4, 130.2, 57.7),
]);
