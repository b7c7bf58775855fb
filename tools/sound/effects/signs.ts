/** Short tunes and bells that tell something: yes, not quite, playtime. */
import { type Part as Played, play } from '../music/play.ts';
import { room } from './pieces.ts';
import { mix, type Part, struck } from './synth.ts';

const tune = (bpm: number, ...parts: Played[]) => play({ bpm, parts });

/** A small brass bell, swung by hand: the clapper strikes one side, then the other, and the last stroke rings on. */
const brass = '0.5:0.12:0.5 1:1:0.55 1.004:0.5:0.5 2.01:0.3:0.3 3.02:0.3:0.22 4.16:0.12:0.12 5.43:0.08:0.07';
/**
 * Start in seconds, then strength. Even places are one side of the bell and louder than their odd
 * neighbours.
 */
const strokes = [[0, 0.75], [0.17, 0.55], [0.35, 0.8], [0.52, 0.6], [0.7, 0.9], [0.87, 0.6], [1.06, 1]] as const;
/**
 * Two pitches tell the sides apart, and each stroke's own seed varies the noise of its click.
 * `struck` lasts five times the longest ring, 0.55 × 5 = 2.75 s, so strokes overlap and the last
 * ends at 1.06 + 2.75 = 3.81 s, before `room` is applied.
 */
export const schoolBell = () => room(mix(...strokes.map(([at, gain], n): Part => [at, struck({ pitch: n % 2 ? 1049 : 1046.5, modes: brass, click: 0.12, seed: n + 1 }), gain])));

/**
 * Both parts need equal lengths to change chords together: .5 + .5 + `last`, so 3 for `right` and
 * 2 for `quicklyRight`.
 */
const yes = (bpm: number, last: number) => tune(
  bpm,
  { instrument: 'glockenspiel', notes: `G5/.5 C6/.5 E6/${last}`, volume: 100 },
  { instrument: 'marimba', notes: `C4+E4/.5 E4+G4/.5 G4+C5/${last}`, volume: 100 },
);
export const right = () => yes(170, 2);
export const quicklyRight = () => yes(260, 1);

/** Kind, a little clumsy: never a buzzer. */
export const notQuite = () => tune(
  180,
  { instrument: 'bassoon', notes: 'E3/.5 !Eb3/1.2', volume: 100, short: 0.8 },
  { instrument: 'marimba', notes: 'E3/.5 Eb3/1.2', volume: 90 },
  { instrument: 'pizzicato', notes: 'E2/.5 Eb2', volume: 90 },
);

export const fanfare = () => tune(
  210,
  { instrument: 'trumpet', notes: 'G4/.5 G4/.5 !C5/.5 !E5/2', volume: 100, pan: -0.2 },
  { instrument: 'trumpet', notes: 'E4/.5 E4/.5 !G4/.5 !C5/2', volume: 80, pan: 0.2 },
  { instrument: 'drums', notes: 'snare/.5 snare/.5 snare/.5 !tambourine', volume: 60 },
);
/**
 * The xylophone's two quarters fill the others' opening half, so C6 lands with the big chord.
 */
export const finale = () => tune(
  150,
  { instrument: 'brass', notes: 'G4+B4/.5 !G4+C5+E5/2.5', volume: 80 },
  { instrument: 'xylophone', notes: 'D5/.25 G5/.25 !C6', volume: 96 },
  { instrument: 'bass', notes: 'G2/.5 !C2/2', volume: 96 },
  { instrument: 'drums', notes: 'snare/.5 !crash+kick/2', volume: 84 },
);
/**
 * Four notes of .5 make 2, so the second harp chord enters under A5.
 */
export const home = () => tune(
  230,
  { instrument: 'music box', notes: 'C5/.5 E5/.5 G5/.5 C6/.5 A5/.5 !G5/2', volume: 100 },
  { instrument: 'harp', notes: 'C3+G3/2 C3+G3/2', volume: 70 },
);
