/** The beat that the whole band keeps: everybody sways there and back, slowest where they turn round. */
import type { Cue, Move, Place } from '../../stage/index.ts';

/** Where a part is on a beat, how far it is turned, and what else changes. */
export type Beat = readonly [x: number, y: number, turn?: number, more?: Partial<Place>];
const place = ([x, y, turn = 0, more]: Beat): Partial<Place> => ({ x, y, turn, ...more });

const keeping = (...beats: readonly number[]) => (here: Beat, halfway: Beat, there: Beat, halfwayBack: Beat, home = here): Omit<Cue, 'part'> => ({
  ...place(here),
  moves: Object.fromEntries([halfway, there, halfwayBack, home].map((beat, i): [string, Move] =>
    [`${beats[i]}-${beats[i + 1]}`, { ...place(beat), ease: i % 2 ? 'out' : 'in' }])),
});
export const sway = keeping(0, 7, 14, 21, 29);
/** Hands on strings and keys are a little faster than the body: no two bars look alike. */
export const slide = keeping(0, 6, 13, 20, 27);
