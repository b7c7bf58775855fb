/** The leaves of a flip book, where each drawing has a place and a size of its own. */
import type { Clip, Cue, Pair } from '../stage/index.ts';

/** Where a drawing lies, how large it is, and which of its points lies there: its middle, where none is told. */
export type Leaf = readonly [x: number, y: number, width: number, height: number, pin?: Pair];

export const leaves = (drawings: readonly Clip[], places: readonly Leaf[]): Cue[][] =>
  places.map(([x, y, width, height, pin = [width / 2, height / 2]], i) => [{ part: drawings[i]!, x, y, pin }]);
