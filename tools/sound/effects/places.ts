/** The air of a place: loops that are hardly noticed. */
import { rate, type Samples, treat } from '../finish/channels.ts';
import { speakers } from '../speakers.ts';
import { rate as voiceRate } from '../voice/network.ts';
import { pace, say } from '../voice/say.ts';
import { air, mix, type Part, struck, tone } from './synth.ts';

/** Two different sides, made to loop: the end melts into the start, and a player that needs a moment to begin again is not heard. */
const around = (last: number, side: (seed: number) => Float64Array) => [1, 2].map((seed) => {
  // The loop comes out two seconds shorter than the sound: 24 seconds give 22. Each side must fill
  // its whole length, for the melt reads up to the last sample.
  const sound = side(seed), melt = 2 * rate, length = last * rate - melt;
  // A short fade of 0.1 seconds at both ends, down to zero on the first and the last sample.
  const edge = (i: number) => Math.min(1, i / (0.1 * rate), (length - 1 - i) / (0.1 * rate));
  // The start is blended with what would have followed the end, so the sound runs on across the
  // seam. Square roots keep the loudness even: halfway both have 0.71, and their squares add up to
  // 1.
  return sound.slice(0, length).map((x, i) => edge(i) * (i < melt ? x * Math.sqrt(i / melt) + sound[length + i]! * Math.sqrt(1 - i / melt) : x));
});
const many = (count: number, part: (n: number) => Part) => Array.from({ length: count }, (_, n) => part(n));

const birds = (last: number, seed: number) => many(9, (n) => {
  // Fixed multipliers scatter the birds without chance, the same at each build: bird 1 on side 1
  // gets 2600 + 608.
  const top = 2600 + ((n * 517 + seed * 91) % 1700);
  // The remainder keeps a call, half a second long, inside the sound. Bird 4 on side 1 in 24
  // seconds: 32.3 leaves 9.8, so it starts at 10.1.
  return [((n * 7.3 + seed * 3.1) % (last - 1.5)) + 0.3, tone({
    last: 0.5,
    pitch: (t) => top * (1 + 0.16 * Math.sin(2 * Math.PI * (9 + (n % 4)) * t)),
    // The last factor switches between loud and nearly silent five to seven times a second, which
    // cuts one tone into chirps.
    level: (t) => 0.06 * Math.sin((Math.PI * t) / 0.5) * (Math.sin(2 * Math.PI * (5 + (n % 3)) * t) > 0 ? 1 : 0.05),
  })];
});

/** Children far off: their voices are there, their words are not. */
async function children() {
  const text = 'Look at this one over here. Are we going to play again? I will be there in a moment!', heard: Samples[] = [];
  for (const name of ['Boy01', 'Girl01', 'Boy02', 'Girl02'] as const) {
    const words = await say(text, speakers[name], await pace(text, speakers[name]));
    heard.push(treat([words], voiceRate, 'reverse highpass 250 lowpass 1300 reverb 70 60 90 100 0 3 channels 1', { sides: 1, rate })[0]!);
  }
  return heard;
}
/**
 * The remainder is taken by the time left beside the voice, so that no turn runs past the end: a
 * voice of 6 seconds in 24 starts before 18. A voice must be shorter than last. The middle one of
 * three turns is softer.
 */
const murmur = (voices: readonly Samples[], last: number, seed: number, gain: number) => voices.flatMap((far, child) =>
  many(3, (turn) => [(child * 2.9 + turn * 6.1 + seed * 1.7) % (last - far.length / rate), far, gain * (turn % 2 ? 0.6 : 1)]));

export async function playground() {
  // Spoken once, before the two sides are made: both use the same voices, and only the seed moves
  // their turns.
  const voices = await children();
  return around(24, (seed) => mix(
    [0, air({ last: 24, pitch: (t) => 500 + 120 * Math.sin(0.9 * t + seed), focus: 0.5, level: (t) => 0.16 + 0.05 * Math.sin(0.6 * t + seed), seed })],
    ...birds(24, seed),
    ...murmur(voices, 24, seed, 0.35),
    ...many(36, (n) => [n * 0.66 + 0.1, air({ last: 0.09, pitch: 1100, level: '0:0.5 0.09:0', seed: n + 1 }), 0.14]), // the rope
  ));
}

export async function lunch() {
  const voices = await children();
  return around(20, (seed) => mix(
    [0, air({ last: 20, pitch: 260, focus: 0.5, level: 0.06, seed })],
    ...murmur(voices, 20, seed, 0.9),
    ...many(7, (n) => [((n * 5.3 + seed * 2.1) % 18) + 0.4, struck({ pitch: 2100 + 310 * ((n * 3) % 5), modes: '1:1:0.08 2.7:0.5:0.04' }), 0.1]), // spoons
  ));
}

/**
 * The loop is 26 seconds long, and 0.48 * 26 is 12.48, almost two full turns. So the slow swells
 * meet themselves at the seam; another length needs other speeds. The chords are tuned 0.2 percent
 * apart between the sides, and the crickets are louder on one side in turn.
 */
export const night = () => around(28, (seed) => mix(
  [0, air({ last: 28, pitch: (t) => 300 + 90 * Math.sin(0.48 * t + seed), focus: 0.6, level: (t) => 0.3 + 0.15 * Math.sin(0.24 * t + seed), seed })],
  ...[130.8, 196, 261.6, 329.6].map((pitch, n): Part => [
    0, tone({ last: 28, pitch: pitch * (seed % 2 ? 1.001 : 0.999), level: (t) => 0.09 * (1 + Math.sin(0.48 * t + n * 0.7)), tint: [1, 0.3, 0.12] }), 1 - n * 0.2,
  ]),
  ...[3.1, 9.6, 15.2, 21.9].map((at, n): Part => [
    at + seed,
    tone({ last: 0.9, pitch: 4300 + 90 * n, level: (t) => 0.05 * Math.max(0, Math.sin(2 * Math.PI * 14 * t)) * Math.sin((Math.PI * t) / 0.9) }), // a cricket
    n % 2 === seed % 2 ? 1 : 0.4,
  ]),
));
