/** A sound is one row of samples for each side, 1 being full scale. */
import { run } from './programs.ts';

export type Samples = Float64Array;

/** Samples a second in music and effects; voices have their recording's. */
export const rate = 44100;

/** One sample of each side in turn, as sound files have them. */
export const weave = (sides: readonly Samples[]) => Float32Array.from({ length: sides[0]!.length * sides.length }, (_, i) => sides[i % sides.length]![Math.floor(i / sides.length)]!);
export const unweave = (samples: Float32Array, count: number): Samples[] =>
  Array.from({ length: count }, (_, side) => Float64Array.from({ length: samples.length / count }, (_, i) => samples[i * count + side]!));

export const peak = (sides: readonly Samples[]) => Math.max(...sides.map((side) => side.reduce((most, x) => Math.max(most, Math.abs(x)), 0)));

/** Sends a sound through effects, written as on sox's own command line. What is too loud for sox goes through it softly. */
export function treat(sides: readonly Samples[], from: number, effects: string, to = { sides: sides.length, rate: from }) {
  const raw = (count: number, hertz: number) => ['-t', 'f32', '-r', `${hertz}`, '-c', `${count}`, '-'];
  const options = ['-D', '-V1', ...raw(sides.length, from), ...raw(to.sides, to.rate), ...effects.trim().split(/\s+/)];
  const top = peak(sides), softer = top > 0.95 ? 0.5 / top : 1;
  const { buffer, byteOffset, length } = run('sox', options, Buffer.from(weave(sides).map((x) => x * softer).buffer));
  return unweave(new Float32Array(buffer.slice(byteOffset, byteOffset + length)).map((x) => x / softer), to.sides);
}
