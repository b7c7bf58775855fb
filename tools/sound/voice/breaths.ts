/** What people utter without words. */
import { hash } from '../dice.ts';
import { nameOf } from '../music/notes.ts';
import type { Speaker } from '../speakers.ts';
import { sound } from './mouth.ts';
import { isPause, read } from './read.ts';
import { recording } from './recording.ts';
import { sing } from './sing.ts';
import { tracks } from './tracks.ts';

export type Utter = (speaker: Speaker, seconds: number) => Float64Array;

export const laugh: Utter = (speaker) => {
  const melody = [6, 8, 6, 5, 3, 1].map((up, n) => `${nameOf(speaker.pitch * 2 ** (up / 12))}/${n ? 1 : 1.3}`).join(' ');
  return sing('Hah, ha ha ha ha ha', melody, 320, { ...speaker, breath: 3400 }, { sinks: 3 }).samples;
};
export const gasp: Utter = (speaker) => breathe(speaker, 'huh', 0.5, (t) => Math.min(1, t * 3) ** 2 * (t > 0.75 ? (1 - t) * 4 : 1));
export const breatheIn: Utter = (speaker, seconds) => breathe(speaker, 'hee', seconds, swell(1.3));
export const breatheOut: Utter = (speaker, seconds) => breathe(speaker, 'who', seconds, swell(0.7));

const swell = (late: number) => (t: number) => Math.min(1, t * 12) * Math.sin(Math.PI * (0.12 + 0.88 * t) ** late) ** 0.8;

/** Air through the speaker's own mouth, which opens slowly; `level` follows the breath from 0 to 1. */
function breathe(speaker: Speaker, syllable: string, seconds: number, level: (t: number) => number) {
  const { hop, rate } = recording(), sounds = read([syllable])[0]!.filter((spoken) => !isPause(spoken));
  const { shape } = tracks(sounds.map(({ label }) => label), sounds.map(() => [8, 8, 8, 8, 8])), count = Math.round((seconds * rate) / hop);
  const slowly = Array.from({ length: count }, (_, i) => shape[Math.floor(shape.length * (0.15 + (0.17 * i) / count))]!.map((x, d) => (d ? x : 5)));
  const none = slowly.map(() => 0), samples = sound({ shape: slowly, pitch: none, breath: none, round: none }, speaker.body, hash(syllable));
  return samples.map((x, i) => x * level(Math.min(1, i / samples.length)));
}
