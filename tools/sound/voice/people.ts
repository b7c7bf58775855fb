/** Whose voices the network has heard, and how to mix them into somebody new. */
import { readFileSync } from 'node:fs';
import { voiceFolder } from '../packages.ts';
import type { Speaker } from '../speakers.ts';
import { time, tune } from './network.ts';
import { read } from './read.ts';

export interface Person {
  voice: Float32Array; // 128 numbers for how they sound, 128 for how they speak
  pitch: number; // Hz in the middle of their speech
}

const people = new Map<string, Promise<Person>>();
export function person({ voice: mixed }: Speaker): Promise<Person> {
  if (!people.has(mixed)) people.set(mixed, meet(mixed));
  return people.get(mixed)!;
}

/** "af_sarah 6, am_fenrir 4": six parts of one, four of the other. */
async function meet(mixed: string): Promise<Person> {
  const parts = mixed.split(', ').map((part) => part.split(' ')), all = parts.reduce((sum, [, share = '1']) => sum + Number(share), 0), voice = new Float32Array(256);
  for (const [name, share = '1'] of parts) heard(name!).forEach((x, i) => { voice[i]! += (x * Number(share)) / all; });

  const sample = await read('Mina swings so high, she touches the sky. Omar and Ken turn a big rope while Greta skips.');
  const voiced = (await tune(sample, voice, (await time(sample, voice)).map((x) => Math.max(1, Math.round(x))))).pitch.filter((hertz) => hertz > 60).sort();
  return { voice, pitch: voiced[voiced.length >> 1]! };
}

/** Their way of reading a few sentences; there is one for every length. */
function heard(name: string) {
  const file = readFileSync(`${voiceFolder}/node_modules/kokoro-js/voices/${name}.bin`), middle = 150 * 256 * 4;
  return Float32Array.from({ length: 256 }, (_, i) => file.readFloatLE(middle + i * 4));
}
