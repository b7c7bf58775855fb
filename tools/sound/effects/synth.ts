/**
 * What effects are built from. Times are seconds. Pitch (Hz) and level are a number, or points `'time:value time:value …'`
 * with a smooth way between them, or a function of time.
 */
import { dice } from '../dice.ts';
import { rate, type Samples } from '../finish/channels.ts';

const circle = 2 * Math.PI;

export type Line = number | string | ((t: number) => number);
const rows = (text: string) => text.split(' ').map((row) => row.split(':').map(Number));

export function line(given: Line): (t: number) => number {
  if (typeof given === 'function') return given;
  if (typeof given === 'number') return () => given;
  const points = rows(given) as [at: number, value: number][];
  return (t) => {
    const next = points.findIndex(([at]) => at > t);
    if (next <= 0) return points.at(next)![1];
    const [a, from] = points[next - 1]!, [b, to] = points[next]!, way = (t - a) / (b - a);
    return from > 20 && to > 20 ? from * (to / from) ** way : from + (to - from) * way; // pitch moves by intervals, level by steps
  };
}

const make = (last: number, sample: (t: number) => number) => Float64Array.from({ length: Math.round(last * rate) }, (_, i) => sample(i / rate));

/** A sound that begins at a time, with a strength. */
export type Part = readonly [at: number, sound: Samples, gain?: number];

/** Sounds laid over each other. */
export function mix(...parts: readonly Part[]) {
  const placed = parts.map(([at, sound, gain = 1]) => ({ from: Math.round(at * rate), sound, gain }));
  const out = new Float64Array(Math.max(...placed.map(({ from, sound }) => from + sound.length)));
  for (const { from, sound, gain } of placed) for (let i = Math.max(0, -from); i < sound.length; i++) out[from + i]! += sound[i]! * gain;
  return out;
}

/** A tone; `tint` gives the strength of its harmonics. */
export function tone({ last, pitch, level = 1, tint = [1] }: { last: number; pitch: Line; level?: Line; tint?: readonly number[] }) {
  const height = line(pitch), loud = line(level);
  let phase = 0;
  return make(last, (t) => {
    const hertz = height(t);
    phase += (circle * hertz) / rate;
    return loud(t) * tint.reduce((sum, size, n) => sum + (hertz * (n + 1) < 18000 ? size * Math.sin(phase * (n + 1)) : 0), 0);
  });
}

interface Band { pitch: Line; focus?: number; level?: Line }

/** Moving air: noise around a pitch. `focus` 0.5 is wide wind, 10 almost a whistle. */
export function air({ last, seed = 1, ...band }: Band & { last: number; seed?: number }) {
  const random = dice(seed);
  return through(make(last, () => random() * 2 - 1), band);
}

/** Lets a sound through only around a pitch. */
function through(sound: Float64Array, { pitch, focus = 1, level = 1 }: Band) {
  const height = line(pitch), loud = line(level), k = 1 / focus;
  let band = 0, low = 0;
  return sound.map((x, i) => {
    const t = i / rate, g = Math.tan((Math.PI * Math.min(height(t), 20000)) / rate);
    const high = (x - (k + g) * band - low) / (1 + g * (g + k)), middle = g * high + band, bottom = g * middle + low;
    band = g * high + middle;
    low = g * middle + bottom;
    return middle * k * loud(t) * Math.sqrt(focus);
  });
}

/** Something hard that is hit: each of its `modes` is `times the pitch:strength:seconds it rings`. */
export function struck({ pitch, modes, last, click = 0.3, seed = 1 }: { pitch: number; modes: string; last?: number; click?: number; seed?: number }) {
  const parts = (rows(modes) as [times: number, size: number, ring: number][]).filter(([times]) => pitch * times < 18000);
  const ringing = make(last ?? Math.max(...parts.map(([, , ring]) => ring)) * 5, (t) =>
    parts.reduce((sum, [times, size, ring]) => sum + size * Math.exp(-t / ring) * Math.sin(circle * pitch * times * t), 0));
  return mix([0, ringing], [0, air({ last: 0.012, pitch: Math.min(9000, pitch * 5), focus: 0.7, level: `0:${click} 0.012:0`, seed })]);
}

/** Many small sounds in a row: `each` makes one, `often` is how many come in a second. */
export function scatter({ last, often, each, seed = 1 }: { last: number; often: Line; each: (random: () => number, t: number) => Float64Array; seed?: number }) {
  const random = dice(seed), parts: Part[] = [];
  for (let t = 0; t < last; t += -Math.log(1 - random() * 0.98) / Math.max(0.5, line(often)(t))) parts.push([t, each(random, t), 0.4 + 0.6 * random()]);
  return mix(...parts);
}

interface Throat { last: number; pitch: Line; first: Line; second: Line; level?: Line; rough?: number; seed?: number }

/** A throat: a buzz shaped by two moving resonances, for creatures and moods. */
export function throat({ last, pitch, first, second, level = 1, rough = 0, seed = 1 }: Throat) {
  const random = dice(seed), height = line(pitch);
  let phase = 0, strength = 1;
  const buzz = make(last, (t) => {
    phase += height(t) / rate;
    if (phase >= 1) {
      phase -= 1;
      strength = 1 - rough * random();
    }
    return strength * (Math.exp(-phase * 9) * 2 - 0.22) + 0.03 * (random() - 0.5);
  });
  return mix(
    [0, through(buzz, { pitch: first, focus: 5, level })],
    [0, through(buzz, { pitch: second, focus: 7, level }), 0.7],
    [0, through(buzz, { pitch: 3300, focus: 4, level }), 0.25],
  );
}
