/** Sings a line exactly in tune and in time: every vowel starts on its note's beat, the consonants before it come early. */
import { hash } from '../dice.ts';
import { type Note, notes, pitchOf } from '../music/notes.ts';
import type { Speaker } from '../speakers.ts';
import { articulate } from './articulation.ts';
import { sound } from './mouth.ts';
import { isPause, isVowel, read, type Sound } from './read.ts';
import { recording } from './recording.ts';
import { tracks } from './tracks.ts';

const glide = 9; // frames on either side in which one note slides into the next

/**
 * @param words the line, with a comma where there is a breath
 * @param melody one note for each syllable
 * @param cents off the note, for one voice of many
 * @param sinks semitones that each note falls, as in laughing
 * @returns its samples, and the seconds that sound before the first beat
 */
export function sing(words: string, melody: string, bpm: number, speaker: Speaker, { cents = 0, sinks = 0 } = {}) {
  const sounds = read([`${words.replace(/[.!?]/g, ',').replace(/,\s*$/, '')}.`])[0]!, syllables = split(sounds), sung = notes(melody);
  if (sung.length !== syllables.length) {
    const found = syllables.map((syllable) => syllable.map((i) => sounds[i]!.name).join('')).join(' ');
    throw new Error(`"${words}" has ${syllables.length} syllables (${found}), but ${sung.length} notes`);
  }

  const frameTime = recording().hop / recording().rate, beat = 60 / bpm / frameTime;
  const vowels = syllables.map((syllable) => syllable.find((i) => isVowel(sounds[i]!)) ?? syllable.at(-1)!);
  const way = tracks(sounds.map(({ label }) => label), lengths(sounds, vowels, sung, beat)), { owner, pitch } = way;

  const lead = owner.indexOf(vowels[0]!);
  const steps = owner.map((_, t) => sung.findLast((note) => note.at <= (t - lead + 4) / beat) ?? sung[0]!);
  const line = steps.map((note, t) => {
    if (Number.isNaN(pitch[t]!) && !isVowel(sounds[owner[t]!]!)) return 0;
    const near = steps.slice(Math.max(0, t - glide), t + glide + 1), since = (t - lead - note.at * beat) * frameTime;
    const sway = 0.012 * Math.min(1, Math.max(0, since - 0.25) * 4) * Math.sin(2 * Math.PI * 5.4 * since);
    const sunk = sinks * Math.min(1, (since + 0.05) / (note.beats * beat * frameTime));
    return Math.exp(near.reduce((sum, { keys }) => sum + Math.log(pitchOf(keys[0]!)), 0) / near.length + sway) * 2 ** (cents / 1200 - sunk / 12);
  });
  return { samples: sound(articulate(sounds, way, line, speaker.breath), speaker.body, hash(words)), lead: lead * frameTime };
}

/** Lengths of all states in frames: the vowels hold the notes, but every consonant has the time to be understood. */
function lengths(sounds: readonly Sound[], vowels: readonly number[], sung: readonly Note[], beat: number) {
  const frames = sounds.map((spoken) => Array.from(recording().length(spoken.label).mean, (x) => Math.max(1, Math.round(isPause(spoken) ? 1 : x * 1.5))));
  const total = (list: readonly number[]) => list.reduce((sum, i) => sum + frames[i]!.reduce((a, b) => a + b), 0);
  vowels.forEach((vowel, n) => {
    const note = sung[n]!, from = Math.round(note.at * beat), to = Math.round((sung[n + 1]?.at ?? note.at + note.beats) * beat);
    const between = sounds.flatMap((_, i) => (i > vowel && i < (vowels[n + 1] ?? sounds.length - 1) ? [i] : []));
    const breath = between.find((i) => isPause(sounds[i]!)), consonants = between.filter((i) => i !== breath);
    const rest = breath === undefined ? 0 : Math.max(8, to - Math.round((note.at + note.beats) * beat));
    if (breath !== undefined) frames[breath] = share(rest, [1, 1, 1, 1, 1]);
    const squeeze = Math.min(1, ((to - from - rest) * 0.7) / Math.max(1, total(consonants)));
    for (const i of consonants) frames[i] = frames[i]!.map((x) => Math.max(1, Math.round(x * squeeze)));
    frames[vowel] = share(Math.max(5, to - from - total(between)), /^(ay|aw|oy|ey|ow)$/.test(sounds[vowel]!.name) ? [1, 7, 2, 1, 1] : [1, 3, 5, 3, 1]);
  });
  return frames;
}

function split(sounds: readonly Sound[]) {
  const syllables: number[][] = [];
  sounds.forEach((spoken, i) => {
    if (isPause(spoken)) return;
    if (/@1_\d+\/A:/.test(spoken.label)) syllables.push([]);
    syllables.at(-1)!.push(i);
  });
  return syllables;
}

/** Shares out a length by weights, in whole frames. */
function share(length: number, weights: readonly number[]) {
  const sum = weights.reduce((a, b) => a + b);
  let used = 0, due = 0;
  return weights.map((weight) => {
    due += (weight / sum) * length;
    const frames = Math.max(1, Math.round(due) - used);
    used += frames;
    return frames;
  });
}
