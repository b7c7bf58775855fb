import { type Samples, treat } from '../finish/channels.ts';
import { loudness } from '../finish/loudness.ts';
import { act, type Mood, named, type Speaker } from '../speakers.ts';
import type { Utter } from './breaths.ts';
import { rate } from './network.ts';
import { call, pace, say } from './say.ts';
import { mild } from './sibilants.ts';

const polished = (sound: Samples, { polish }: Speaker) => mild(treat([sound], rate, polish)[0]!);

export async function speak(text: string, who: string, seconds: number, mood?: Mood): Promise<Samples[]> {
  const [speaker, ...others] = who.split('+').map((name) => act(named(name), mood)) as [Speaker, ...Speaker[]];
  if (/^\w+( \w+)?!$/.test(text)) return [polished(await call(text, speaker), speaker)];
  if (others.length) return inClass(text, [speaker, ...others], seconds);
  return [polished(await say(text, speaker, await pace(text, speaker, seconds)), speaker)];
}

/** Where they stand who answer together: how late they begin, how fast they are, and how loud they are heard on the left and on the right. */
const places = [[0, 1, 1, 0.9], [0.06, 1.015, 0.76, 0.1], [0.052, 0.985, 0.12, 0.82], [0.036, 1, 0.35, 0.63]] as const;

/** All speak in the first one's rhythm, a little slowly, or nobody would understand them. */
async function inClass(text: string, speakers: readonly Speaker[], seconds: number) {
  const rhythm = await pace(text, { ...speakers[0]!, tempo: speakers[0]!.tempo * 0.82 }, seconds - 0.1), heard: Samples[][] = [];
  for (const [n, speaker] of speakers.entries()) {
    const [late, fast, ...ears] = places[n]!, lengths = rhythm.lengths.map((length) => length / fast), voice = polished(await say(text, speaker, { ...rhythm, lengths }), speaker);
    const even = 10 ** ((-30 - loudness([voice], rate)) / 20), before = Math.round(late * rate);
    heard.push(ears.map((loud) => Float64Array.from({ length: voice.length + before }, (_, i) => (voice[i - before] ?? 0) * loud * even)));
  }
  return [0, 1].map((ear) => Float64Array.from({ length: Math.max(...heard.map((sides) => sides[ear]!.length)) }, (_, i) => heard.reduce((sum, sides) => sum + (sides[ear]![i] ?? 0), 0)));
}

/** A laugh or a breath; a tenth of its time is for the room to fall silent. */
export async function utter(noise: Utter, who: string, seconds: number): Promise<Samples[]> {
  const speaker = named(who);
  return [polished(await noise(speaker, seconds * 0.9), speaker)];
}
