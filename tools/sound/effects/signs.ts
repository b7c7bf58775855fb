/** Short tunes and bells that tell something: yes, not quite, playtime. */
import { type Part as Played, play } from '../music/play.ts';
import { room } from './pieces.ts';
import { mix, type Part, struck } from './synth.ts';

const tune = (bpm: number, ...parts: Played[]) => play({ bpm, parts });

const ringing = '0.5:0.4:0.7 1:1:0.6 1.19:0.6:0.5 1.5:0.45:0.4 2:0.6:0.35 2.74:0.3:0.35 3.76:0.2:0.2 5.2:0.1:0.1';
export const schoolBell = () => room(mix(...[932, 740, 932, 740, 932].map((pitch, n): Part => [n * 0.3, struck({ pitch, modes: ringing, last: 2.5, click: 0.2 }), 0.9])));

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
export const finale = () => tune(
  150,
  { instrument: 'brass', notes: 'G4+B4/.5 !G4+C5+E5/2.5', volume: 80 },
  { instrument: 'xylophone', notes: 'D5/.25 G5/.25 !C6', volume: 96 },
  { instrument: 'bass', notes: 'G2/.5 !C2/2', volume: 96 },
  { instrument: 'drums', notes: 'snare/.5 !crash+kick/2', volume: 84 },
);
export const home = () => tune(
  230,
  { instrument: 'music box', notes: 'C5/.5 E5/.5 G5/.5 C6/.5 A5/.5 !G5/2', volume: 100 },
  { instrument: 'harp', notes: 'C3+G3/2 C3+G3/2', volume: 70 },
);
