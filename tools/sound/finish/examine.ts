/** Listens to a finished file. */
import { peak, unweave } from './channels.ts';
import { loudness } from './loudness.ts';
import { type Kind, kinds, type Shape } from './mp3.ts';
import { run } from './programs.ts';

function decode(path: string) {
  // Samples begin 8 bytes after the start of the word "data": four for the word itself, four for
  // the size that follows it.
  const wave = run('lame', ['--quiet', '--decode', path, '-']), data = wave.subarray(wave.indexOf('data') + 8);
  const samples = Float32Array.from({ length: data.length >> 1 }, (_, i) => data.readInt16LE(i * 2) / 32768);
  // A WAV header keeps the number of channels at byte 22 and the sample rate at byte 24.
  return { sides: unweave(samples, wave.readUInt16LE(22)), rate: wave.readUInt32LE(24) };
}

/** All that is wrong with it, and a line that says how it came out. */
export function examine(path: string, kind: Kind, { seconds: longest, lead = 0, loop, quieter = 0 }: Shape) {
  const { sides, rate } = decode(path), seconds = sides[0]!.length / rate, loud = loudness(sides, rate), wanted = kinds[kind].loud - quieter;
  const top = peak(sides);
  // The first sample above 2 % of the peak counts as the start, on whichever side comes first. In
  // a silent file nothing is found, the index is -1 and no lateness is reported; the loudness test
  // catches it.
  const starts = Math.min(...sides.map((side) => side.findIndex((x) => Math.abs(x) > top * 0.02))) / rate;
  const edge = Math.max(...sides.flatMap((side) => [Math.abs(side[0]!), Math.abs(side.at(-1)!)]));
  const lean = Math.max(...sides.map((side) => Math.abs(side.reduce((sum, x) => sum + x, 0) / side.length)));
  const seam = Math.max(...sides.map((side) => Math.abs(side[0]! - side.at(-1)!)));
  // `save` bends peaks below about 0.84, so 0.98 leaves room for what mp3 coding adds. A loop's
  // ends may be loud but must meet; other sounds must end near zero.
  const faults = [
    loud < -55 && 'is silent',
    top > 0.98 && 'clips',
    seconds > longest + 0.05 && `is ${(seconds - longest).toFixed(2)} s too long`,
    starts > lead + 0.15 && `starts ${starts.toFixed(2)} s late`,
    lean > 0.004 && 'leans to one side: filter out what no ear hears',
    !loop && edge > 0.03 && 'clicks at an end',
    loop && seam > 0.01 && 'clicks where it begins again',
    Math.abs(loud - wanted) > 2 && `should have ${wanted} LUFS`,
  ].filter((fault) => typeof fault === 'string');
  return { found: `${seconds.toFixed(2)} of ${longest} s, ${loud.toFixed(1)} LUFS`, faults };
}
