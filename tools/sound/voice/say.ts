/** Reads a text aloud as one speaker, with pauses, questions that rise and *stressed* words. */
import { hash } from '../dice.ts';
import type { Speaker } from '../speakers.ts';
import { articulate, held } from './articulation.ts';
import { sound } from './mouth.ts';
import { isPause, isStressed, isVowel, read, sentencesOf, type Sound } from './read.ts';
import { recording } from './recording.ts';
import { type Tracks, tracks } from './tracks.ts';

const semitone = Math.log(2) / 12;
const usualPitch = Math.log(176); // of the recorded speaker

interface Sentence { text: string; sounds: Sound[]; quoted: boolean; goesOn: boolean }

/** What gives way when a text is too long: first the pauses, then the tempo, a little. */
const hurry = [[1, 1], [1, 0.75], [1, 0.5], [1.06, 0.5], [1.12, 0.45], [1.18, 0.4], [1.25, 0.35]] as const;

export function say(text: string, speaker: Speaker, seconds = Number.POSITIVE_INFINITY) {
  const sentences = split(text), frameTime = recording().hop / recording().rate;
  const lasting = (frames: readonly number[][][]) => frames.flat(2).reduce((a, b) => a + b) * frameTime + 0.05;
  let frames: number[][][] = [];
  for (const [tempo, rest] of hurry) {
    frames = sentences.map((sentence, n) => paced(sentence, speaker, tempo, rest, n === sentences.length - 1));
    if (lasting(frames) <= seconds) break;
  }
  if (lasting(frames) > seconds) throw new Error(`"${text}" needs ${lasting(frames).toFixed(1)} s even when spoken fast, but may last ${seconds} s: take out some words`);

  return follow(sentences.map((sentence, n) => {
    const way = tracks(sentence.sounds.map(({ label }) => label), frames[n]!);
    return sound(articulate(sentence.sounds, way, tune(sentence, way, speaker), speaker.breath), speaker.body, hash(sentence.text));
  }));
}

function split(text: string): Sentence[] {
  const texts = sentencesOf(text), sounds = read(texts);
  return texts.map((sentence, n) => ({
    text: sentence,
    sounds: sounds[n]!,
    quoted: sentence.startsWith('"') || texts.slice(0, n).join('').split('"').length % 2 === 0,
    goesOn: /^[a-z]/.test(texts[n + 1] ?? ''),
  }));
}

/** Lengths of all states in frames. At another tempo, a sound that likes to vary gives way first. */
function paced({ text, sounds, goesOn }: Sentence, speaker: Speaker, hurried: number, rest: number, last: boolean) {
  const tempo = speaker.tempo * hurried * (calls(text) ? 0.7 : 1), stressed = starred(text);
  return sounds.map((spoken, i) => {
    const { mean, variance } = recording().length(spoken.label);
    if (isPause(spoken)) {
      const between = i < sounds.length - 1 || goesOn ? speaker.pause * 0.45 : speaker.pause;
      const pause = i === 0 ? 0.06 : i === sounds.length - 1 && last ? 0.08 : between * rest;
      return Array.from(mean, () => Math.max(1, Math.round(pause * 40)));
    }
    const total = mean.reduce((a, b) => a + b), wanted = (total / tempo) * (isVowel(spoken) ? beat(sounds, i, speaker) * (stressed.has(spoken.word) ? 1.2 : 1) : 1);
    const give = (wanted - total) / variance.reduce((a, b) => a + b);
    return held(sounds, i, Array.from(mean, (value, state) => value + give * variance[state]!)).map((length) => Math.max(1, Math.round(length)));
  });
}

/** How much longer than usual a speaker holds a vowel. */
function beat(sounds: readonly Sound[], i: number, { swing = 1, linger = 1 }: Speaker) {
  const next = sounds.slice(i + 1).find((sound) => isVowel(sound) || isPause(sound)), last = !next || isPause(next);
  return (isStressed(sounds[i]!) ? swing : 1 / swing) * (last ? linger : 1);
}

/** The tune of a sentence in Hz, laid over the one that the recording suggests. */
function tune({ text, sounds, quoted }: Sentence, { pitch, owner }: Tracks, speaker: Speaker) {
  const base = Math.log(speaker.pitch), stressed = starred(text), exclaims = text.includes('!');
  const asks = text.includes('?') && !/^\W*(who|what|where|when|why|how|which)\b/i.test(text);
  const rises = Math.max(sounds.findLastIndex((spoken) => isVowel(spoken) && isStressed(spoken)), 0);
  const turn = owner.indexOf(rises), start = pitch.findIndex((value) => !Number.isNaN(value)), end = pitch.findLastIndex((value) => !Number.isNaN(value));
  const lively = speaker.range * (exclaims ? 1.15 : 1) * (quoted ? 1.15 : 1);
  return pitch.map((value, t) => {
    if (Number.isNaN(value)) return 0;
    let note = base + (value - usualPitch) * lively;
    if (exclaims) note += 0.8 * semitone;
    if (quoted) note += 1.5 * semitone;
    if (calls(text)) note += 3.5 * semitone * Math.sin(Math.PI * ((t - start) / (end - start)) ** 0.7);
    if (asks && t >= turn) note = base + (note - base) * 0.4 + semitone * (8 * ((t - turn) / (end - turn)) ** 1.3 - 1);
    if (stressed.has(sounds[owner[t]!]!.word)) note += 2.5 * semitone;
    return Math.exp(note);
  });
}

/** One word on its own is called out: "Oh!", "Grapes!" */
const calls = (sentence: string) => /^\W*\w+!\W*$/.test(sentence);
const starred = (sentence: string) => new Set(sentence.split(/\s+/).flatMap((word, i) => (/^\W*\*/.test(word) ? [i] : [])));

/** Sentences follow each other; each rings out into the next one's start. */
function follow(pieces: readonly Float64Array[]) {
  const tail = 2048, out = new Float64Array(pieces.reduce((sum, piece) => sum + piece.length - tail, tail));
  let at = 0;
  for (const piece of pieces) {
    piece.forEach((value, i) => { out[at + i]! += value; });
    at += piece.length - tail;
  }
  return out;
}
