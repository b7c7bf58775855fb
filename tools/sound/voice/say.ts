/** Reads a text aloud as one speaker, in the time there is. */
import { type Samples, treat } from '../finish/channels.ts';
import type { Speaker } from '../speakers.ts';
import { frame, rate, sound, type Tune, time, tune } from './network.ts';
import { person } from './people.ts';
import { endsSentence, isPause, isVowel, read } from './read.ts';

/** Seconds for each sound, and of silence within it; the first and the last sound are silence. */
interface Pace { lengths: readonly number[]; rests: readonly number[] }

const called = 0.46; // seconds that a syllable lasts that is called out
const onset = 0.1; // a first sound comes up this long before its time; what is silent before that is cut off
const total = (list: readonly number[]) => list.reduce((a, b) => a + b, 0);

/** What gives way when a text is too long: first the pauses, down to a part of themselves, then the tempo, a little. */
const hurries = [[1, 0.5], [1.05, 0.5], [1.1, 0.4], [1.15, 0.3], [1.22, 0.2], [1.3, 0.1], [1.4, 0]] as const;

export async function pace(text: string, speaker: Speaker, seconds = Number.POSITIVE_INFINITY): Promise<Pace> {
  const sounds = await read(text), natural = await time(sounds, (await person(speaker, sounds.length)).voice), { tempo, pause, weight = 1 } = speaker;
  const slow = natural.map((frames, i) => frames * frame * (sounds.slice(Math.max(0, i - 2), i).includes('ˈ') ? weight : 1));
  if (!isVowel(sounds.at(-2))) slow[slow.length - 3] = Math.min(slow.at(-3)!, 0.2); // or else "room" ends in a hiss
  const waits = Array.from(` ${sounds.slice(0, -1)}  `, (sound) => (endsSentence(sound) ? pause : isPause(sound) ? pause / 4 : 0));
  const spoken = total(slow.slice(1, -2)) / tempo, rest = total(waits);
  for (const [faster, least] of hurries) {
    const left = seconds - onset - 0.05 - spoken / faster;
    if (left < rest * least) continue;
    const share = rest ? Math.min(1, left / rest) : 0;
    return { lengths: slow.map((length, i) => length / (i ? tempo * faster : 1)), rests: waits.map((wait) => wait * share) };
  }
  throw new Error(`"${text}" needs ${(spoken / 1.4 + onset + 0.05).toFixed(2)} s even when spoken fast, but may last ${seconds} s: take out some words`);
}

export async function say(text: string, speaker: Speaker, { lengths, rests }: Pace): Promise<Samples> {
  const sounds = await read(text), { voice, pitch } = await person(speaker, sounds.length), { size = 1, range, force = 1 } = speaker, frames = inFrames(lengths, size);
  const tuned = wait(await tune(sounds, voice, frames), frames, rests.map((seconds) => Math.round((seconds * size) / frame)));
  const spoken = tuned.force.filter((_, i) => isVoiced(tuned.pitch[i]!)), middle = total([...spoken]) / spoken.length;
  const acted = {
    text: tuned.text,
    pitch: tuned.pitch.map((hertz) => (isVoiced(hertz) ? (speaker.pitch / size) * (hertz / pitch) ** range : hertz)),
    force: tuned.force.map((strength, i) => (isVoiced(tuned.pitch[i]!) ? middle + (strength - middle) * force : strength)),
  };
  const rise = isVowel(sounds.replace(/^[ˈˌ]/, '')[0]) ? 6 : 2; // or else "Oh!" is heard as "so"
  const end = onset + total(lengths.slice(1, -2)) + total(rests) + 0.12; // whatever the network breathes after that belongs to nobody
  return asTall(await sound(acted, voice), size).slice(Math.max(0, Math.round((lengths[0]! - onset) * rate)), Math.round((lengths[0]! - onset + end) * rate))
    .map((x, i) => x * Math.min(1, i / rate / onset) ** rise * Math.min(1, (end - i / rate) / 0.12));
}

/** A word alone comes out flat: it is said before a sentence that nobody hears. `last` has the seconds of each of its sounds. */
export async function alone(word: string, speaker: Speaker, last: (sound: string, own: number) => number): Promise<Samples> {
  const text = `${word} Look at that, he can fly!`, { lengths, rests } = await pace(text, speaker), sounds = await read(word);
  const said = lengths.map((length, i) => (!sounds[i - 1] ? length : isPause(sounds[i - 1]) ? 0.2 : last(sounds[i - 1]!, length)));
  const end = onset + total(said.slice(1, sounds.length)) + 0.08;
  return (await say(text, speaker, { lengths: said, rests })).slice(0, Math.round(end * rate)).map((x, i) => x * Math.min(1, (end - i / rate) / 0.08));
}

/** "Wow!" "Make room!" Whoever calls out takes their time, most of all with a single syllable. */
export const call = (words: string, speaker: Speaker) =>
  alone(words, { ...speaker, pitch: speaker.pitch * 1.04, tempo: speaker.tempo * 0.8 }, (sound, own) => (isVowel(sound) && !words.includes(' ') ? called : own));

/** Holds the most silent moment of a pause for so many frames. (A pause that is simply told to last longer is filled with a little vowel.) */
function wait({ text, pitch, force }: Tune, frames: readonly number[], longer: readonly number[]): Tune {
  let from = 0;
  const order = frames.flatMap((count, i) => {
    const own = Array.from({ length: count }, (_, n) => from + n), silent = own.reduce((a, b) => (force[b * 2]! < force[a * 2]! ? b : a));
    from += count;
    return own.flatMap((frame) => [{ frame, held: false }, ...Array.from({ length: frame === silent ? longer[i]! : 0 }, () => ({ frame, held: true }))]);
  });
  const line = (values: Float32Array, silence: number) => Float32Array.from(order.flatMap(({ frame, held }) => (held ? [silence, silence] : [values[frame * 2]!, values[frame * 2 + 1]!])));
  const rows = Array.from({ length: text.length / from }, (_, row) => order.map(({ frame }) => text[row * from + frame]!));
  return { text: Float32Array.from(rows.flat()), pitch: line(pitch, 0), force: line(force, Math.min(...force)) };
}
export const isVoiced = (hertz: number) => hertz > 40;

/** Whole frames for a head of this size; what is rounded off one sound goes to the next. */
export function inFrames(lengths: readonly number[], size: number) {
  let due = 0, used = 0;
  return lengths.map((seconds) => {
    due += (seconds * size) / frame;
    const frames = Math.max(1, Math.round(due) - used);
    used += frames;
    return frames;
  });
}

/** A smaller head: all that resounds in it is higher, and so is the pitch, and it is over sooner. */
export const asTall = (samples: Samples, size: number): Samples => (size === 1 ? samples : treat([samples], rate, `speed ${size} rate -h ${rate}`)[0]!);
