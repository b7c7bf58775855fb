/** Sings a line exactly in tune and in time: every syllable's heart starts on its note's beat, the consonants before it come early. */
import { type Note, notes, pitchOf } from '../music/notes.ts';
import type { Speaker } from '../speakers.ts';
import { frame, sound, time, tune } from './network.ts';
import { person } from './people.ts';
import { isPause, isStress, isVowel, read } from './read.ts';
import { asTall, inFrames, isVoiced } from './say.ts';

const glide = 1; // values on either side in which one note slides into the next
const early = 0.055; // seconds that a vowel is heard before its time

/**
 * @param words the line, with a comma where there is a breath
 * @param melody one note for each syllable
 * @param cents off the note, for one voice of many
 * @returns its samples, and the seconds that sound before the first beat
 */
export async function sing(words: string, melody: string, bpm: number, speaker: Speaker, { cents = 0 } = {}) {
  const sounds = `${(await read(words)).replace(/[.!?]/g, ',').replace(/,$/, '')}.`, sung = notes(melody), { voice } = await person(speaker), { size = 1 } = speaker;
  const hearts = Array.from(sounds).flatMap((sound, i) => (isVowel(sound) ? [isStress(sounds[i - 1]) ? [i, i + 1] : [i + 1]] : [])); // the silence before is 0
  if (hearts.length !== sung.length) throw new Error(`"${words}" has ${hearts.length} syllables (${sounds}), but ${sung.length} notes`);

  const lengths = inFrames(place(sounds, (await time(sounds, voice)).map((frames) => frames * frame), hearts, sung, 60 / bpm), size);
  const owner = lengths.flatMap((frames, i) => Array<number>(frames * 2).fill(i)), start = owner.indexOf(hearts[0]![0]!), isHeart = new Set(hearts.flat());
  const since = (t: number) => ((t - start) * frame) / 2 / size;
  const steps = owner.map((_, t) => sung.findLast(({ at }) => (at * 60) / bpm <= since(t) + 0.04) ?? sung[0]!);
  const tuned = await tune(sounds, voice, lengths), isSilent = (t: number) => isPause(sounds[owner[t]! - 1]), silence = Math.min(...tuned.force);
  const force = tuned.force.map((strength, t) => (isSilent(t) ? silence : strength)), pitch = tuned.pitch.map((hertz, t) => {
    if (isSilent(t)) return 0;
    if (!isVoiced(hertz) && !isHeart.has(owner[t]!)) return hertz;
    const near = steps.slice(Math.max(0, t - glide), t + glide + 1), held = since(t) - (steps[t]!.at * 60) / bpm;
    const sway = 0.01 * Math.min(1, Math.max(0, held - 0.2) * 4) * Math.sin(2 * Math.PI * 5.3 * held);
    return (Math.exp(near.reduce((sum, { keys }) => sum + Math.log(pitchOf(keys[0]!)), 0) / near.length + sway) * 2 ** (cents / 1200)) / size;
  });
  return { samples: asTall(await sound({ text: tuned.text, pitch, force }, voice), size), lead: (start * frame) / 2 / size - early };
}

/** The seconds of every sound: the hearts hold the notes, and the consonants have the time to be understood. */
function place(sounds: string, natural: readonly number[], hearts: readonly number[][], sung: readonly Note[], beat: number) {
  const lengths = natural.map((seconds, i) => (!i ? seconds : isPause(sounds[i - 1]) ? 0.05 : Math.min(seconds, 0.1)));
  const total = (from: number, to: number, list = lengths) => list.slice(from, to).reduce((a, b) => a + b, 0);
  hearts.forEach((heart, n) => {
    const note = sung[n]!, next = sung[n + 1], after = heart.at(-1)! + 1, following = hearts[n + 1]?.[0] ?? lengths.length;
    const room = ((next?.at ?? note.at + note.beats) - note.at) * beat, breath = next ? room - note.beats * beat : 0;
    const pause = Array.from(sounds).findIndex((sound, i) => i + 1 >= after && i + 1 < following && isPause(sound)) + 1;
    if (pause) lengths[pause] = Math.max(0.05, breath);

    const between = next ? total(after, following) : 0, own = Math.max(room - between, Math.min(room * 0.45, 0.1));
    if (between) for (let i = after; i < following; i++) lengths[i]! *= (room - own) / between;
    const whole = heart.reduce((sum, i) => sum + natural[i]!, 0);
    for (const i of heart) lengths[i] = (own * natural[i]!) / whole;
  });
  return lengths;
}
