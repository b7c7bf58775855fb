/** How long a speaker takes for each sound of a sentence. */
import type { Speaker } from '../speakers.ts';
import { held } from './articulation.ts';
import { isPause, isStressed, isVowel, type Sound } from './read.ts';
import { recording } from './recording.ts';
import { isCall, type Sentence } from './sentences.ts';

/** Lengths of all states in frames. At another tempo, a sound that likes to vary gives way first. */
export function pace({ text, sounds, goesOn }: Sentence, speaker: Speaker, hurry: number, rest: number, last: boolean) {
  const tempo = speaker.tempo * hurry * (isCall(text) ? 0.7 : 1);
  return sounds.map((spoken, i) => {
    const { mean, variance } = recording().length(spoken.label);
    if (isPause(spoken)) {
      const between = i < sounds.length - 1 || goesOn ? speaker.pause * 0.45 : speaker.pause;
      const pause = i === 0 ? 0.06 : i === sounds.length - 1 && last ? 0.08 : between * rest;
      return Array.from(mean, () => Math.max(1, Math.round(pause * 40)));
    }
    const total = mean.reduce((a, b) => a + b), wanted = (total / tempo) * (isVowel(spoken) ? beat(sounds, i, speaker) : 1);
    const give = (wanted - total) / variance.reduce((a, b) => a + b);
    return held(sounds, i, Array.from(mean, (value, state) => value + give * variance[state]!)).map((length) => Math.max(1, Math.round(length)));
  });
}

/** How much longer than usual a speaker holds a vowel. */
function beat(sounds: readonly Sound[], i: number, { swing = 1, linger = 1 }: Speaker) {
  const next = sounds.slice(i + 1).find((sound) => isVowel(sound) || isPause(sound)), last = !next || isPause(next);
  return (isStressed(sounds[i]!) ? swing : 1 / swing) * (last ? linger : 1);
}
