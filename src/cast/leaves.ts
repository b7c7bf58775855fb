/** The leaves of a flip book, where each drawing has a place and a size of its own. */
import type { Clip, Cue } from '../stage/index.ts';

/** Where the middle of a drawing lies, and how large it is. */
export type Leaf = readonly [x: number, y: number, width: number, height: number];

export const leaves = (drawings: readonly Clip[], places: readonly Leaf[]): Cue[][] =>
  places.map(([x, y, width, height], i) => [{ part: drawings[i]!, x, y, pin: [width / 2, height / 2] }]);
