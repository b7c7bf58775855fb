import { type Samples, treat } from '../finish/channels.ts';
import { act, type Mood, named } from '../speakers.ts';
import type { Utter } from './breaths.ts';
import { rate } from './network.ts';
import { call, pace, say } from './say.ts';

/** Several speakers say a text together, in the first one's rhythm. */
export async function speak(text: string, who: string, seconds: number, mood?: Mood): Promise<Samples[]> {
  const together = who.split('+').map((name) => act(named(name), mood));
  const rhythm = /^\w+!$/.test(text) ? undefined : await pace(text, together[0]!, seconds);
  const voices: Samples[] = [];
  for (const speaker of together) voices.push(treat([await (rhythm ? say(text, speaker, rhythm) : call(text, speaker))], rate, speaker.polish)[0]!);
  return [inTurn(voices, Math.round(0.009 * rate))];
}

/** A laugh or a breath; a tenth of its time is for the room to fall silent. */
export async function utter(noise: Utter, who: string, seconds: number): Promise<Samples[]> {
  const speaker = named(who);
  return treat([await noise(speaker, seconds * 0.9)], rate, speaker.polish);
}

/** Nobody starts at quite the same moment. */
function inTurn(voices: readonly Samples[], apart: number) {
  const all = new Float64Array(voices[0]!.length + apart * voices.length);
  for (const [n, voice] of voices.entries()) for (let i = n * apart; i < Math.min(all.length, n * apart + voice.length); i++) all[i]! += voice[i - n * apart]!;
  return all;
}
