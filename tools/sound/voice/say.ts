/** Reads a text aloud as one speaker, in the time there is. */
import { hash } from '../dice.ts';
import type { Speaker } from '../speakers.ts';
import { articulate } from './articulation.ts';
import { intonation } from './intonation.ts';
import { sound } from './mouth.ts';
import { pace } from './pace.ts';
import { recording } from './recording.ts';
import { sentences } from './sentences.ts';
import { tracks } from './tracks.ts';

/** What gives way when a text is too long: first the pauses, then the tempo, a little. */
const hurries = [[1, 1], [1, 0.75], [1, 0.5], [1.06, 0.5], [1.12, 0.45], [1.18, 0.4], [1.25, 0.35]] as const;

export function say(text: string, speaker: Speaker, seconds = Number.POSITIVE_INFINITY) {
  const told = sentences(text), frameTime = recording().hop / recording().rate;
  const lasting = (frames: readonly number[][][]) => frames.flat(2).reduce((a, b) => a + b) * frameTime + 0.05;
  let frames: number[][][] = [];
  for (const [tempo, rest] of hurries) {
    frames = told.map((sentence, n) => pace(sentence, speaker, tempo, rest, n === told.length - 1));
    if (lasting(frames) <= seconds) break;
  }
  if (lasting(frames) > seconds) throw new Error(`"${text}" needs ${lasting(frames).toFixed(1)} s even when spoken fast, but may last ${seconds} s: take out some words`);

  return follow(told.map((sentence, n) => {
    const way = tracks(sentence.sounds.map(({ label }) => label), frames[n]!);
    return sound(articulate(sentence.sounds, way, intonation(sentence, way, speaker), speaker.breath), speaker.body, hash(sentence.text));
  }));
}

/** Sentences follow each other; each rings out into the next one's start. */
function follow(pieces: readonly Float64Array[]) {
  const tail = 2048, out = new Float64Array(pieces.reduce((sum, piece) => sum + piece.length - tail, tail));
  let at = 0;
  for (const piece of pieces) {
    for (const [i, value] of piece.entries()) out[at + i]! += value;
    at += piece.length - tail;
  }
  return out;
}
