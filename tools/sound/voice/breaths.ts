/** What people utter without words. */
import { dice } from '../dice.ts';
import { type Samples, treat } from '../finish/channels.ts';
import type { Speaker } from '../speakers.ts';
import { rate } from './network.ts';
import { isVowel } from './read.ts';
import { alone } from './say.ts';

export type Utter = (speaker: Speaker, seconds: number) => Promise<Samples>;

/** Each "heh" is quicker than anybody could say it. */
export const laugh: Utter = (speaker) =>
  alone('Heh heh heh, heh heh heh!', { ...speaker, pitch: speaker.pitch * 1.02, range: speaker.range * 1.38 }, (sound) => (isVowel(sound) ? 0.093 : sound === 'h' ? 0.11 : 0.02));

/** A whisper played backwards is air that is drawn in. */
export const gasp: Utter = async (speaker) => (await whisper('Hah!', speaker, 0.24)).reverse();

/** Air gets brighter on its way in, and darker and warmer on its way out. */
export const breatheIn: Utter = async (speaker, seconds) => drawnOut(await gasp(speaker, seconds), seconds, 1.4);
export const breatheOut: Utter = async (speaker, seconds) => drawnOut(await whisper('Huh!', speaker, 0.3), seconds, 0.6);

async function whisper(word: string, speaker: Speaker, vowel: number) {
  const heard = await alone(word, { ...speaker, pitch: 0 }, (sound) => (isVowel(sound) ? vowel : sound === 'h' ? 0.16 : 0.02));
  const whistle = 4800 * (speaker.size ?? 1); // Hz; the network's own, too soft to be heard in speech
  return treat([heard], rate, `highpass 600 bandreject ${whistle} 300h fade h 0.08 reverse trim 0.05 fade h 0.08 reverse`)[0]!;
}

/** Makes a long breath of a short whisper: pieces from about the same moment melt into each other. It is strongest late (above 1) or early. */
function drawnOut(whisper: Samples, seconds: number, late: number): Samples {
  const random = dice(1), piece = Math.round(0.09 * rate), out = new Float64Array(Math.round(seconds * rate)), last = out.length - piece;
  for (let at = 0; at < last; at += piece / 10) {
    const way = at / last, from = Math.floor((0.1 + 0.55 * way + 0.25 * random()) * (whisper.length - piece)), taken = whisper.subarray(from, from + piece);
    const loud = (Math.sin(Math.PI * way ** late) ** 0.8 * Math.sign(random() - 0.5)) / Math.hypot(...taken);
    taken.forEach((x, i) => { out[Math.round(at) + i]! += x * loud * Math.sin((Math.PI * i) / piece) ** 2; });
  }
  return out;
}
