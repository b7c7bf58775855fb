/** The last steps of every sound: even loudness, clean edges, silences, mp3. */
import { peak, type Samples, weave } from './channels.ts';
import { loudness } from './loudness.ts';
import { run } from './programs.ts';

/** How loud each kind stands in the book (LUFS), and how finely it is stored (kilobits a second). */
export const kinds = {
  voice: { loud: -18, bits: 64 },
  choir: { loud: -18, bits: 96 },
  effect: { loud: -21, bits: 64 },
  music: { loud: -23, bits: 96 },
  interface: { loud: -26, bits: 56 },
  ambient: { loud: -32, bits: 64 },
};
export type Kind = keyof typeof kinds;

export interface Shape {
  seconds: number; // the longest it may last, silences included
  lead?: number; // seconds of silence before it
  tail?: number; // and after it
  loop?: true; // played round and round: its ends are left as they are
  quieter?: number; // dB below its kind
}

export function save(path: string, sides: readonly Samples[], rate: number, kind: Kind, shape: Shape) {
  const { seconds, lead = 0, tail = 0, loop } = shape;
  const even = level(loop ? sides : tight(sides, rate, kind === 'voice' ? 0.03 : 0.005), rate, kinds[kind].loud - (shape.quieter ?? 0));
  const whole = even[0]!.length, length = Math.round(Math.min(whole, (seconds - lead - tail) * rate));
  if (length <= 0) throw new Error('its silences leave no time for the sound itself');
  const rise = 0.003 * rate, fall = Math.min(length / 4, (length < whole ? 0.25 : 0.03) * rate);
  const before = Math.round(lead * rate), after = Math.round(tail * rate);
  const placed = even.map((side) => {
    const out = new Float64Array(before + length + after);
    for (let i = 0; i < length; i++) out[before + i] = side[i]! * (loop ? 1 : Math.min(1, i / rise, (length - 1 - i) / fall));
    return out;
  });
  write(path, placed, rate, kinds[kind].bits);
}

function write(path: string, sides: readonly Samples[], rate: number, bits: number) {
  const samples = Int16Array.from(weave(sides), (x) => Math.round(x * 32767));
  const raw = ['-r', '--signed', '--little-endian', '--bitwidth', '16', '-s', `${rate / 1000}`, '-m', sides.length > 1 ? 'j' : 'm'];
  const fullScale = ['--scale', '1.0527']; // or else all is turned down by 5 %
  run('lame', ['--quiet', ...raw, ...fullScale, '--cbr', '-b', `${bits}`, '-q', '2', '-', path], Buffer.from(samples.buffer));
}

/** Three rounds, as bending the peaks makes a sound softer again. */
function level(sides: readonly Samples[], rate: number, wanted: number) {
  for (let round = 0; round < 3; round++) {
    const gain = 10 ** ((wanted - loudness(sides, rate)) / 20);
    sides = sides.map((side) => side.map((x) => bend(x * gain)));
  }
  return sides;
}

/** Peaks bend softly below full scale. */
function bend(x: number) {
  const size = Math.abs(x), knee = 0.6, top = 10 ** (-1.5 / 20);
  return size <= knee ? x : Math.sign(x) * (knee + (top - knee) * Math.tanh((size - knee) / (top - knee)));
}

/** Cuts silence off both ends, so that a sound starts when it is called. Voices keep the moment of closed lips before a "p". */
function tight(sides: readonly Samples[], rate: number, before: number) {
  const top = peak(sides);
  const heard = (side: Samples) => [side.findIndex((x) => Math.abs(x) > top * 0.001), side.findLastIndex((x) => Math.abs(x) > top * 0.001)] as const;
  const from = Math.min(...sides.map((side) => heard(side)[0])), to = Math.max(...sides.map((side) => heard(side)[1]));
  return sides.map((side) => side.slice(Math.max(0, from - Math.round(before * rate)), to + Math.round(0.03 * rate)));
}
