/** The tune of a sentence, laid over the one that the recording suggests. */
import type { Speaker } from '../speakers.ts';
import { isStressed, isVowel } from './read.ts';
import { isCall, type Sentence } from './sentences.ts';
import type { Tracks } from './tracks.ts';

const semitone = Math.log(2) / 12;
const usualPitch = Math.log(176); // of the recorded speaker

/** Hz, frame by frame; 0 where there is no voice. */
export function intonation({ text, sounds, quoted }: Sentence, { pitch, owner }: Tracks, speaker: Speaker) {
  // Frames without voice are NaN. If none is voiced, both ends are -1, but every frame then
  // returns 0 before they are used.
  const voiced = (value: number) => !Number.isNaN(value), start = pitch.findIndex(voiced), end = pitch.findLastIndex(voiced);
  const exclaims = text.includes('!'), asks = text.includes('?') && !/^\W*(who|what|where|when|why|how|which)\b/i.test(text);
  // Without a stressed vowel, the rise starts at the first sound.
  const rises = owner.indexOf(Math.max(0, sounds.findLastIndex((spoken) => isVowel(spoken) && isStressed(spoken))));
  const base = Math.log(speaker.pitch), lively = speaker.range * (exclaims ? 1.15 : 1) * (quoted ? 1.15 : 1);
  return pitch.map((value, t) => {
    if (!voiced(value)) return 0;
    // Pitches here are logarithms, so a recorded 176 Hz lands on the speaker's own pitch, and
    // range scales the intervals around it.
    let note = base + (value - usualPitch) * lively;
    if (exclaims) note += 0.8 * semitone;
    if (quoted) note += 1.5 * semitone;
    // An arch: nothing at either end, the full 3.5 semitones about 37% of the way through.
    if (isCall(text)) note += 3.5 * semitone * Math.sin(Math.PI * ((t - start) / (end - start)) ** 0.7);
    // From the last stressed vowel the tune shrinks to 40% and climbs, from 1 semitone below to 7
    // above at the last voiced frame.
    if (asks && t >= rises) note = base + (note - base) * 0.4 + semitone * (8 * ((t - rises) / (end - rises)) ** 1.3 - 1);
    return Math.exp(note);
  });
}
