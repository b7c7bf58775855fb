import { type Samples, treat } from '../finish/channels.ts';
import { act, type Mood, named, type Speaker } from '../speakers.ts';
import type { Utter } from './breaths.ts';
import { recording } from './recording.ts';
import { say } from './say.ts';

/** Several speakers say a text together, in the first one's rhythm. */
export function speak(text: string, who: string, seconds: number, mood?: Mood) {
  const together = who.split('+').map((name): Speaker => (mood ? act(named(name), mood) : named(name))), { tempo, pause, swing, linger } = together[0]!, { rate } = recording();
  const voices = together.map((speaker) => treat([say(text, { ...speaker, tempo, pause, swing, linger }, seconds)], rate, speaker.polish)[0]!);
  return [inTurn(voices, Math.round(0.009 * rate))];
}

/** A laugh or a breath; a tenth of its time is for the room to fall silent. */
export function utter(noise: Utter, who: string, seconds: number) {
  const speaker = named(who);
  return treat([noise(speaker, seconds * 0.9)], recording().rate, speaker.polish);
}

/** Nobody starts at quite the same moment. */
function inTurn(voices: readonly Samples[], apart: number) {
  const all = new Float64Array(voices[0]!.length + apart * voices.length);
  for (const [n, voice] of voices.entries()) for (let i = n * apart; i < Math.min(all.length, n * apart + voice.length); i++) all[i]! += voice[i - n * apart]!;
  return all;
}
