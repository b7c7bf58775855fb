/** How loud a sound is to an ear, in LUFS (ITU-R BS.1770, with its gate). */
import type { Samples } from './channels.ts';

const mean = (list: Samples | readonly number[]) => (list as readonly number[]).reduce((sum, x) => sum + x, 0) / Math.max(1, list.length);
const decibel = (power: number) => -0.691 + 10 * Math.log10(power + 1e-12);

export function loudness(sides: readonly Samples[], rate: number) {
  const step = Math.round(rate / 10), tenths = new Float64Array(Math.max(1, Math.floor(sides[0]!.length / step)));
  for (const side of sides) {
    const heard = filter(filter(side, shelf(rate)), floor(rate));
    tenths.forEach((power, n) => { tenths[n] = power + mean(heard.subarray(n * step, (n + 1) * step).map((x) => x * x)); });
  }
  const blocks = tenths.length < 4 ? [mean(tenths)] : Array.from(tenths.subarray(3), (_, n) => mean(tenths.subarray(n, n + 4)));
  const above = (limit: number) => blocks.filter((block) => decibel(block) > limit);
  const gate = decibel(mean(above(-70))) - 10;
  return decibel(mean(above(Math.max(-70, gate))));
}

/** How strong a sound is at each moment, measured over so many samples on either side. */
export function loudAround(sound: Samples, near: number): Samples {
  let power = sound.subarray(0, near).reduce((sum, x) => sum + x * x, 0);
  return sound.map((_, i) => {
    power += (sound[i + near] ?? 0) ** 2 - (sound[i - near] ?? 0) ** 2;
    return Math.sqrt(Math.max(power, 0) / (2 * near)) + 1e-9;
  });
}

type Filter = readonly [b0: number, b1: number, b2: number, a1: number, a2: number];

function filter(sound: Samples, [b0, b1, b2, a1, a2]: Filter) {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return Float64Array.from(sound, (x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x1, x2, y1, y2] = [x, x1, y, y1];
    return y;
  });
}

/** The head in the sound's way lifts what is high. */
function shelf(rate: number): Filter {
  const k = Math.tan((Math.PI * 1681.97) / rate), q = 0.70718, high = 10 ** (4 / 20), band = high ** 0.49967;
  const a0 = 1 + k / q + k * k;
  return [(high + (band * k) / q + k * k) / a0, (2 * (k * k - high)) / a0, (high - (band * k) / q + k * k) / a0, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}

/** The lowest tones hardly count. */
function floor(rate: number): Filter {
  const k = Math.tan((Math.PI * 38.1355) / rate), q = 0.50033, a0 = 1 + k / q + k * k;
  return [1, -2, 1, (2 * (k * k - 1)) / a0, (1 - k / q + k * k) / a0];
}
