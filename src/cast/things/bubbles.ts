/** What somebody says stands in a bubble: white, without an edge, its tail toward whoever speaks. The words go on top. */
import type { Paint } from '../../stage/index.ts';
import { block, shape } from '../kit.ts';

/** The tip, the side to which the tail grows wide: 1 is right, and how far the tip leans over, toward somebody who stands beside the bubble. */
export type Tail = readonly [x: number, y: number, side: 1 | -1, lean?: number];

const reach = 25.9; // of every tail, long and wide

/** The bubble's body by its edges, and a tail for everybody who speaks. A tip above the body points up. */
export function speechBubble(left: number, top: number, right: number, bottom: number, ...tails: readonly Tail[]): Paint {
  const tail = ([x, y, side, lean = 0]: Tail) => {
    const root = y < top ? y + reach : y - reach, bend = (part: number) => y + (root - y) * part;
    return shape([[x + lean, y, 0], [x + side * reach * 0.4 + lean * 0.4, bend(0.6)], [x + side * reach, root, 0], [x, root, 0]]);
  };
  return ['#FFFFFF', block(left, top, right, bottom, 48.5) + tails.map(tail).join('')];
}
