/** Pelko's star: on his suit, on the school's flag, in the name of the book. */
import { type Point, shape } from './kit.ts';

/** Five soft tips about (x, y). `notch` is how far out the corners between them lie, `tip` the radius that rounds them. */
export const star = (x: number, y: number, radius: number, notch = radius * 0.64, tip = radius * 0.23) =>
  shape(Array.from({ length: 10 }, (_, i): Point => {
    const angle = (i * Math.PI) / 5, out = i % 2 ? notch : radius;
    return [x + out * Math.sin(angle), y - out * Math.cos(angle), i % 2 ? 0 : tip];
  }));

/** From afar it is slimmer, or it would look round. About (0, 0), 28 wide. */
export const smallStar = () => star(0, 0, 14.6, 8.2, 3.2);
