/** Sings a line exactly in tune and in time: every syllable's heart starts on its note's beat, the consonants before it come early. */
import { type Samples, treat } from '../finish/channels.ts';
import { loudAround } from '../finish/loudness.ts';
import { type Note, notes, pitchOf } from '../music/notes.ts';
import type { Speaker } from '../speakers.ts';
import { frame, rate, sound, time, tune } from './network.ts';
import { person } from './people.ts';
import { isPause, isStress, isVowel, read } from './read.ts';
import { asTall, inFrames, isVoiced } from './say.ts';

const glide = 1; // values on either side in which one note slides into the next
const turns = 0.02; // seconds before its beat that a new note is reached
/** Seconds that a vowel is heard before its time, by what it follows: a breath or a puff of air, a glide, anything else. */
const early = [[/, $|[ptkfhsʃʧθ]$|[ptk]ɹ$/, 0.025], [/[jɹ]$/, 0.08], [/$/, 0.045]] as const;
/** The longest that a sound between two vowels may last, by what it is and what follows it. */
const longest = [[/^ [ˈˌ]?[AIOWYaiuæɑɐəɛɜɪɔʊʌᵊᵻ]/, 0.025], [/^[wj]/, 0.06], [/^[ptk] /, 0.045], [/^[szf][,.:]/, 0.2], [/^/, 0.1]] as const;
const quick = 'pbk', sooner = 0.7; // lips and throat open sooner than in speech, or else "the bowl" is heard as "them a bowl"
const first = (rows: readonly (readonly [RegExp, number])[], sounds: string) => rows.find(([like]) => like.test(sounds))![1];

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

  const due = sung.map(({ at }, n) => (at * 60) / bpm + first(early, sounds.slice(0, hearts[n]![0]! - 1)));
  const lengths = inFrames(place(sounds, (await time(sounds, voice)).map((frames) => frames * frame), hearts, sung, due, 60 / bpm), size);
  const owner = lengths.flatMap((frames, i) => Array<number>(frames * 2).fill(i)), isHeart = new Set(hearts.flat());
  const lead = (owner.indexOf(hearts[0]![0]!) * frame) / 2 / size - due[0]!, now = (t: number) => (t * frame) / 2 / size - lead;
  const steps = owner.map((_, t) => sung.findLast(({ at }) => (at * 60) / bpm <= now(t) + turns) ?? sung[0]!);
  const tuned = await tune(sounds, voice, lengths), isSilent = (t: number) => isPause(sounds[owner[t]! - 1]);
  const pitch = tuned.pitch.map((hertz, t) => {
    if (isSilent(t)) return 0;
    if (!isVoiced(hertz) && !isHeart.has(owner[t]!)) return hertz;
    const near = steps.slice(Math.max(0, t - glide), t + glide + 1), since = now(t) - (steps[t]!.at * 60) / bpm;
    const sway = 0.005 * Math.min(1, Math.max(0, since - 0.25) * 4) * Math.sin(2 * Math.PI * 5.3 * since);
    return (Math.exp(near.reduce((sum, { keys }) => sum + Math.log(pitchOf(keys[0]!)), 0) / near.length + sway) * 2 ** (cents / 1200)) / size;
  });
  const heard = asTall(await sound({ text: tuned.text, pitch, force: hold(sounds, tuned.force, owner, hearts) }, voice), size);
  const isLong = (sound: number) => [hearts.findLastIndex((heart) => heart[0]! <= sound), hearts.findIndex((heart) => heart.at(-1)! >= sound)].some((n) => (sung[n]?.beats ?? 0) >= 1);
  const strength = owner.map((sound) => (!isLong(sound) ? 0 : isHeart.has(sound) ? 0.8 : 'mnŋl'.includes(sounds[sound - 1] ?? '-') ? 0.35 : 0));
  const each = (frame / 2 / size) * rate;
  return { samples: carried(softened(heard, strength.map((part) => Math.sign(part)), each), strength, each), lead: lead + 0.003 };
}

/** What holds at a moment between two values of a list. */
const between = (list: readonly number[], at: number) => {
  const i = Math.floor(at), now = list[i] ?? 0;
  return now + ((list[i + 1] ?? 0) - now) * (at - i);
};

/** In speech a long vowel fades at once, and trembles; a singer carries it, and the "n" or "l" after it, to the end of the note. Each `strength` is for so many samples. */
function carried(samples: Samples, strength: readonly number[], each: number): Samples {
  const loud = loudAround(samples, Math.round(0.003 * rate)), ends = strength.map((_, t) => strength.indexOf(0, t));
  let since = 0, full = 0;
  return samples.map((x, i) => {
    const t = Math.floor(i / each);
    [since, full] = strength[t] ? [since + 1 / rate, Math.max(full, loud[i]!)] : [0, 0];
    return x * Math.max(1, Math.min(20, 2 * (ends[t]! - i / each) - 1, 80 * (since - 0.075), (between(strength, i / each) * full) / loud[i]!));
  });
}

/** Where it lets go of a vowel, the network hisses: "for me," would be heard as "for me's". Each of `vowels` holds for so many samples. */
function softened(samples: Samples, vowels: readonly number[], each: number): Samples {
  const soft = treat([samples], rate, 'lowpass 5500 lowpass 5500 lowpass 5500', { sides: 1, rate })[0]!;
  return samples.map((x, i) => x + ((soft[i] ?? 0) - x) * between(vowels, i / each));
}

/** The seconds of every sound: the hearts hold the notes, and the consonants have the time to be understood. */
function place(sounds: string, natural: readonly number[], hearts: readonly number[][], sung: readonly Note[], due: readonly number[], beat: number) {
  const lengths = natural.map((seconds, i) => (!i ? seconds : isPause(sounds[i - 1]) ? 0.05 : Math.min(seconds, first(longest, sounds.slice(i - 1))) * (i > 1 && quick.includes(sounds[i - 1] ?? '-') ? sooner : 1)));
  const total = (from: number, to: number) => lengths.slice(from, to).reduce((a, b) => a + b, 0);
  hearts.forEach((heart, n) => {
    const { at, beats } = sung[n]!, next = sung[n + 1], after = heart.at(-1)! + 1, following = hearts[n + 1]?.[0] ?? lengths.length;
    const pause = Array.from(sounds).findIndex((sound, i) => i + 1 >= after && i + 1 < following && isPause(sound)) + 1;
    if (pause && next) lengths[pause] = Math.max(0.05, (next.at - at - beats) * beat - 0.1);

    const room = (due[n + 1] ?? (at + beats) * beat) - due[n]!, between = next ? total(after, following) : 0, own = Math.max(room - between, Math.min(room * 0.45, 0.14));
    if (between) for (let i = after; i < following; i++) lengths[i]! *= (room - own) / between;
    const stress = heart.length > 1 ? Math.min(own * 0.3, 0.06) : 0;
    lengths[heart[0]!] = stress;
    lengths[heart.at(-1)!] = own - stress;
  });
  return lengths;
}

/** In speech a vowel is let go after a quarter of a second: here it keeps its force, and so does the "n" or "l" after it, a little. */
function hold(sounds: string, force: Float32Array, owner: readonly number[], hearts: readonly number[][]) {
  const silence = Math.min(...force), full = hearts.map((heart) => Math.max(...force.filter((_, t) => heart.includes(owner[t]!))));
  return force.map((strength, t) => {
    const own = owner[t]!, sound = sounds[own - 1] ?? '-', n = hearts.findLastIndex((heart) => heart[0]! <= own);
    if (isPause(sound)) return silence;
    if (sound === ' ' && 'bdɡptk'.includes(sounds[own]!)) return strength - 6; // the lips or the tongue are shut
    const least = hearts[n]?.includes(own) ? full[n]! - 1 : n >= 0 && 'mnŋl'.includes(sound) ? full[n]! - 5 : silence;
    return Math.max(strength, least);
  });
}
