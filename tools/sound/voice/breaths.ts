/** What people utter without words. */
import { air, mix } from '../effects/synth.ts';
import { rate as finer, type Samples, treat } from '../finish/channels.ts';
import type { Speaker } from '../speakers.ts';
import { rate } from './network.ts';
import { isPause, isVowel, read } from './read.ts';
import { say } from './say.ts';

export type Utter = (speaker: Speaker, seconds: number) => Samples | Promise<Samples>;

/** Each "heh" is quicker than anybody could say it. */
export const laugh: Utter = async (speaker) => {
  const words = 'Heh heh heh heh heh heh heh.', lengths = Array.from(await read(words), (sound) => (isVowel(sound) ? 0.095 : sound === 'h' ? 0.06 : isPause(sound) ? 0.2 : 0.02));
  return say(words, { ...speaker, pitch: speaker.pitch * 1.09, range: speaker.range * 1.4 }, { lengths: [0.3, ...lengths, 0.3], rests: lengths.map(() => 0) });
};

/** A whisper played backwards is air that is drawn in. */
export const gasp: Utter = async (speaker) => {
  const whisper = await say('Huh!', { ...speaker, pitch: 0 }, { lengths: [0.2, 0.28, 0.02, 0.1, 0.1, 0.2], rests: [0, 0, 0, 0, 0, 0] });
  return whisper.slice(0, Math.round(0.48 * rate)).map((x, i, all) => x * Math.min(1, (all.length - i) / rate / 0.15)).reverse();
};

export const breatheIn: Utter = ({ size = 1 }, seconds) => breath(seconds, size, (t) => swell(t / seconds, 1.3), `0:900 ${seconds}:1500`);
export const breatheOut: Utter = ({ size = 1 }, seconds) => breath(seconds, size, (t) => swell(t / seconds, 0.7), `0:1100 ${seconds}:650`);

const swell = (way: number, late: number) => Math.min(1, way * 12) * Math.sin(Math.PI * (0.12 + 0.88 * way) ** late) ** 0.8;

/** Air through an open mouth: it resounds in the throat, between the lips, and hisses a little at the teeth. */
function breath(last: number, size: number, level: string | ((t: number) => number), pitch: string) {
  const sound = mix(
    [0, air({ last, pitch, focus: 2.5, level, seed: 1 })],
    [0, air({ last, pitch: 2300 * size, focus: 3, level, seed: 2 }), 0.45],
    [0, air({ last, pitch: 4200 * size, focus: 1, level, seed: 3 }), 0.18],
  );
  return treat([sound], finer, 'gain -n -6', { sides: 1, rate })[0]!;
}
