/** Whose voices the network has heard, and how to mix them into somebody new. */
import { readFileSync } from 'node:fs';
import { voiceFolder } from '../packages.ts';
import type { Speaker } from '../speakers.ts';
import { time, tune } from './network.ts';
import { read } from './read.ts';

interface Person {
  voice: Float32Array; // 128 numbers for how they sound, 128 for how they speak
  pitch: number; // Hz in the middle of their speech
}

const people = new Map<string, Promise<Person>>();

/** Everybody says a few words otherwise than a long sentence: `length` is how many sounds they have. */
export function person({ voice, manner = [voice] }: Speaker, length = 150): Promise<Person> {
  const key = [length, voice, ...manner].join();
  if (!people.has(key)) people.set(key, meet(voice, manner, Math.min(length, 500)));
  return people.get(key)!;
}

async function meet(sound: string, manner: readonly string[], length: number): Promise<Person> {
  const manners = manner.map((mixed) => mix(mixed, length)), voice = mix(sound, length).map((x, i) => (i < 128 ? x : manners.reduce((sum, one) => sum + one[i]!, 0) / manners.length));
  const sample = await read('Mina swings so high, she touches the sky. Omar and Ken turn a big rope while Greta skips.');
  const voiced = (await tune(sample, voice, (await time(sample, voice)).map((x) => Math.max(1, Math.round(x))))).pitch.filter((hertz) => hertz > 60).sort();
  return { voice, pitch: voiced[voiced.length >> 1]! };
}

/** "af_sarah 6, am_fenrir 4": six parts of one, four of the other. */
function mix(mixed: string, length: number) {
  const parts = mixed.split(', ').map((part) => part.split(' ')), all = parts.reduce((sum, [, share = '1']) => sum + Number(share), 0), voice = new Float32Array(256);
  for (const [name, share = '1'] of parts) heard(name!, length).forEach((x, i) => { voice[i]! += (x * Number(share)) / all; });
  return voice;
}

function heard(name: string, length: number) {
  const file = readFileSync(`${voiceFolder}/node_modules/kokoro-js/voices/${name}.bin`);
  return Float32Array.from({ length: 256 }, (_, i) => file.readFloatLE((length * 256 + i) * 4));
}
