/** The planets of Ken's model: balls of two colours, some with a ring, some with moons on white rods. */
import { drawing, type Paint } from '../../stage/index.ts';
import { hole, oval, type Point, put, shape } from '../kit.ts';

type Ball = readonly [rim: string, face: string];
export const blue: Ball = ['#60C1F3', '#66CCFF'], violet: Ball = ['#6A6CB3', '#7B7CCC'], purple: Ball = ['#814D7B', '#995C91'];
export const red: Ball = ['#C16161', '#DE7272'], navy: Ball = ['#335076', '#3E5F8C'], green: Ball = ['#77A837', '#87BD57'];
export const yellow: Ball = ['#FDCC32', '#FDD560'];

/** Every ball is lit from the right: its face leaves a darker crescent at the left. */
export const ball = ([rim, face]: Ball, x: number, y: number, size: number): Paint[] => [
  [rim, oval(x - size / 2, y - size / 2, size, size)],
  [face, oval(x - 0.36 * size, y - 0.46 * size, 0.83 * size, 0.894 * size)],
];
export const rod = (x: number, y: number, toX: number, toY: number): Paint => ['#FFFFFF', `M${x} ${y}L${toX} ${toY}`, 4];

/** A ball with a ring round it, which passes behind its upper half. */
export function ringed(colors: Ball, size: number, ring: string, width: number, height: number, x: number, y: number, turn = 0): Paint[] {
  const [u, v, p, q] = [0.5 * width, 0.5 * height, 0.4 * width, 0.27 * height]; // its outer and its inner edge
  const near = (w: number, h: number) => [0.2, 0.35, 0.5, 0.65, 0.8].map((part, i): Point => {
    const [a, b] = [w * Math.cos(part * Math.PI), h * Math.sin(part * Math.PI)];
    return i % 4 ? [a, b] : [a, b, 0];
  });
  return [
    [ring, put(oval(-u, -v, width, height) + hole(oval(-p, -q, 2 * p, 2 * q)), x, y, turn)],
    ...ball(colors, x, y, size),
    [ring, put(shape([...near(u, v), ...near(p, q).reverse()]), x, y, turn)],
  ];
}

export const greenPlanet = drawing([-78, -45.3, 156.1, 90.7], () => ringed(green, 90.7, '#D9F7F9', 156.1, 31.9, 0.05, 0.05));
export const mintPlanet = drawing([0, 0, 110.4, 63.3], () => ringed(['#6CEBA7', '#76FFB6'], 63.3, '#69E4A3', 110.55, 24, 55.2, 31.65, 3));
export const sun = drawing([-47, -47, 94.1, 94.1], () => ball(yellow, 0.05, 0.05, 94.1));

// what hangs from the four wires
export const hangingGreen = drawing([0, 0, 156.1, 90.7], () => [{ part: greenPlanet, x: 78.05, y: 45.35 }]);
export const hangingSage = drawing([0.7, 0.7, 111.1, 65.2], () =>
  [{ part: mintPlanet, x: 56.1, y: 33.3, turn: -1.7532, pin: [55.2, 31.6], tint: ['#CC6665', 0.48] }]);
export const hangingBlue = drawing([0, 0, 110, 77.1], () =>
  [...ball(violet, 93.05, 58.2, 33.9), rod(63.4, 43.35, 80.3, 50.85), ...ball(blue, 38.55, 38.55, 77.1)]);
export const hangingPurple = drawing([0, 0, 127.6, 62.1], () => [
  ...ball(navy, 112.1, 46.55, 31.1), ...ball(red, 15.55, 36.1, 31.1), rod(49.55, 27.2, 25.65, 33.1), rod(80.65, 27.17, 103.55, 40.48), ...ball(purple, 65.6, 23, 46),
]);
