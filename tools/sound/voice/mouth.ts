/** Turns tracks of shape and pitch into sound: a pulse for every opening of the vocal cords, breath between them. */
import { dice } from '../dice.ts';
import { fourier } from './fourier.ts';
import { recording } from './recording.ts';

const size = 2048, half = size / 2, circle = 2 * Math.PI;

/** Frame by frame. */
export interface Speech {
  shape: readonly Float64Array[]; // mel cepstra
  pitch: readonly number[]; // Hz, or 0 where there is no voice
  breath: readonly number[]; // Hz above which a voice is breath
  round: readonly number[]; // 0 to 1: lips drawn together, which lowers the second resonance
}
export interface Body {
  size: number; // 1 as recorded (a grown woman), 1.2 a child of six, 0.87 a man
  throat?: number; // the same for the lowest resonances alone
  tilt: number; // bright (+) or soft (-), dB an octave above 500 Hz
  air?: number; // 0 to 1: breath under the whole voice
}
interface Filter { re: Float64Array; im: Float64Array }

export function sound(speech: Speech, { size: head, throat = head, tilt, air = 0 }: Body, seed: number) {
  const { rate, hop } = recording(), random = dice(seed);
  const bends = [0, 1, 2, 3, 4].map((step) => curves(head, throat, step / 4));
  const slope = Float64Array.from({ length: half + 1 }, (_, k) => (tilt * Math.log2(Math.max((k * rate) / size, 500) / 500)) / 8.686);
  const filters = speech.shape.map((shape, t) => response(shape, bends[Math.round(speech.round[t]! * 4)]!, slope));
  const length = filters.length * hop, out = new Float64Array(length + size), puff = new Float64Array(length + 2 * hop).fill(1);

  const re = new Float64Array(size), im = new Float64Array(size);
  const lay = (at: number, gain: number) => {
    fourier(re, im, 1);
    for (let i = Math.max(0, -at); i < size && at + i < out.length; i++) out[at + i]! += (re[i]! * gain) / size;
  };

  // The voice: each pulse is shaped by the mouth as it is at that moment.
  let time = 0;
  while (time < length) {
    const t = Math.floor(time / hop), pitch = speech.pitch[t]!;
    if (!pitch) {
      time = (t + 1) * hop;
      continue;
    }
    const flutter = [12.7, 7.1, 4.7].reduce((sum, hertz) => sum + Math.sin((time * hertz * circle) / rate), 0);
    const period = rate / (pitch * (1 + 0.003 * flutter)), at = Math.floor(time), late = time - at;
    const u = Math.min(t + 1, filters.length - 1), mix = speech.pitch[u] ? time / hop - t : 0, a = filters[t]!, b = filters[u]!;
    for (let k = 0; k <= half; k++) {
      const voiced = Math.sqrt(1 - breathiness((k * rate) / size, speech.breath[t]!, air));
      const x = (a.re[k]! * (1 - mix) + b.re[k]! * mix) * voiced, y = (a.im[k]! * (1 - mix) + b.im[k]! * mix) * voiced;
      const turn = (-circle * k * late) / size, c = Math.cos(turn), s = Math.sin(turn);
      set(re, im, k, x * c - y * s, x * s + y * c);
    }
    lay(at, Math.sqrt(period) * (1 + 0.03 * (random() - 0.5)));
    for (let i = 0; i < period && at + i < length; i++) puff[at + i] = 0.9 + 0.6 * Math.cos((circle * i) / period);
    time += period * (1 + 0.006 * (random() - 0.5));
  }

  // The breath: one noise through all frames, each filtering its own stretch of it. In a voice it comes in puffs, with the pulses.
  const noise = puff.map((strength) => (random() + random() + random() + random() - 2) * Math.sqrt(3) * strength);
  filters.forEach((filter, t) => {
    re.fill(0);
    im.fill(0);
    for (let i = 0; i < 2 * hop; i++) re[i] = noise[t * hop + i]! * Math.sin((Math.PI * i) / (2 * hop)) ** 2;
    fourier(re, im);
    for (let k = 0; k <= half; k++) {
      const share = speech.pitch[t] ? Math.sqrt(breathiness((k * rate) / size, speech.breath[t]!, air)) : 1;
      const x = filter.re[k]! * share, y = filter.im[k]! * share;
      set(re, im, k, re[k]! * x - im[k]! * y, re[k]! * y + im[k]! * x);
    }
    lay(t * hop - hop, 1);
  });
  return out.map((value) => value / 32768);
}

/** One frequency of a spectrum whose sound is real. */
function set(re: Float64Array, im: Float64Array, k: number, x: number, y: number) {
  re[k] = x;
  im[k] = k % half ? y : 0;
  if (k % half) {
    re[size - k] = x;
    im[size - k] = -y;
  }
}

const breathiness = (hertz: number, above: number, air: number) => Math.max(air * 0.25, 0.92 / (1 + Math.exp((above - hertz) / 700)));

/** Where on the recorded speaker's scale each frequency is read, as cosines ready to be summed. */
function curves(head: number, throat: number, round: number) {
  const { rate, warp, shape } = recording();
  return Array.from({ length: half + 1 }, (_, k) => {
    const hertz = (k * rate) / size, low = 1 / (1 + Math.exp((hertz - 1300) / 250)), heard = hertz / (throat * low + head * (1 - low));
    const read = Math.min(rate / 2, heard * (1 + 0.45 * round * Math.exp(-((Math.log(heard / 1270) / 0.35) ** 2))));
    const w = (circle * read) / rate, bent = w + 2 * Math.atan((warp * Math.sin(w)) / (1 - warp * Math.cos(w)));
    return Float64Array.from({ length: shape.width }, (_, m) => Math.cos(m * bent));
  });
}

/** The mouth's answer to a pulse, as early as it can be (minimum phase). */
function response(shape: Float64Array, bend: readonly Float64Array[], slope: Float64Array): Filter {
  const re = new Float64Array(size), im = new Float64Array(size);
  bend.forEach((cosines, k) => {
    let loud = slope[k]!;
    for (let m = 0; m < shape.length; m++) loud += shape[m]! * cosines[m]!;
    set(re, im, k, loud, 0);
  });
  fourier(re, im, 1);
  for (let i = 0; i < size; i++) re[i]! *= (i === 0 || i === half ? 1 : i < half ? 2 : 0) / size;
  im.fill(0);
  fourier(re, im);
  const gain = re.map(Math.exp).subarray(0, half + 1), turn = im.subarray(0, half + 1);
  return { re: gain.map((x, k) => x * Math.cos(turn[k]!)), im: gain.map((x, k) => x * Math.sin(turn[k]!)) };
}
