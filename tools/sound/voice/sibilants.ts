/** The network's people hiss: an "s" that is louder than a vowel hurts in a small room. */
import { type Samples, treat } from '../finish/channels.ts';
import { loudAround, loudness } from '../finish/loudness.ts';
import { rate } from './network.ts';

const below = 3; // dB that whatever hisses stays below the voice
const near = Math.round(0.005 * rate); // samples on either side in which it is measured

export function mild(voice: Samples): Samples {
  const hiss = treat([voice], rate, 'sinc 4500')[0]!, loud = loudAround(hiss, near), most = 10 ** ((loudness([voice], rate) - below) / 20);
  return voice.map((x, i) => x - hiss[i]! * Math.max(0, 1 - most / loud[i]!));
}
