/** The planet that Pelko comes from, about its own middle: three trees, lakes, a ring and a moon. */
import type { Paint } from '../../stage/index.ts';
import { hole, limb, oval, put, shape } from '../kit.ts';

export function planet(): Paint[] {
  const tree = (turn: number, size: number) => put(put(limb([[0, 2, 4.6], [0, -8, 4]]) + oval(-8.5, -24, 17, 19), 0, -41, 0, size), 0, 6, turn);
  const north = shape([[-43, 0, 0], [-37.2, -21.5], [-21.5, -37.2], [0, -43], [21.5, -37.2], [37.2, -21.5], [43, 0, 0]]);
  const ring = oval(-82, -22, 164, 44) + hole(oval(-66, -13, 132, 26)), moon = oval(56, -46, 15, 15);
  const lakes = shape([[-22, -18], [-8, -23], [5, -16], [-4, -8], [-18, -9]]) + oval(15, -14, 13, 9) + shape([[-16, 38], [0, 33], [14, 37], [2, 42]]);
  return [
    ['#87BD57', oval(-43, -37, 86, 86) + tree(-38, 0.8) + tree(-20, 1) + tree(-3, 0.7)],
    ['#D9F7F9', put(ring, 0, 6, -14) + moon],
    ['#87BD57', put(north, 0, 6, -14)], // in front of the ring's far side
    ['#D9F7F9', lakes],
  ];
}
