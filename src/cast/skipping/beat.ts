/**
 * The beat of the skipping game: two jumps in 34 frames. Whoever jumps sets out at frames 0 and 17, is highest at 8 and 25, and
 * lands at 16 and 33; the boys' hands and heads go by the same beat.
 */
import type { Clip, Cue, Move, Place } from '../../stage/index.ts';

type Keys = readonly [start: Move, highest: Move, landing: Move, again: Move, highest: Move, landing: Move];
/** Something that goes up and down with both jumps. */
export const jumping = (part: Clip, place: Partial<Place>, [start, up, down, again, upAgain, downAgain]: Keys): Cue => ({
  part, ...place, ...start,
  moves: { '0-8': { ...up, ease: 'out' }, '8-16': { ...down, ease: 'in' }, 17: again, '17-25': { ...upAgain, ease: 'out' }, '25-33': { ...downAgain, ease: 'in' } },
});

export const mirrored = { skew: [0, 180] } as const;

type Legs = readonly [start: Move, highest: Move, landing: Move, again: Move, highest: Move];
/**
 * A leg in the first jump, and the one that takes its place in the second. They are seen from the other side then, and both
 * come down to where the first leg lands.
 */
export const legs = (one: Cue, other: Cue, [start, up, down, again, upAgain]: Legs, end: Move): Cue[] => [
  { ...one, ...start, on: ['0-16', 33], moves: { '0-8': { ...up, ease: 'out' }, '8-16': { ...down, ease: 'in' }, 33: { turn: 0, scale: 1, ...mirrored, ...end } } },
  { ...other, ...mirrored, ...again, on: '17-32', moves: { '17-25': { ...upAgain, ease: 'out' }, '25-33': { ...mirrored, ...end, ease: 'in' } } },
];
