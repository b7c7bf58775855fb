/** Smooth tracks of mouth and pitch through a row of speech sounds. */
import { type Density, recording, states } from './recording.ts';

/** The mouth opens a little wider than the speaker's did: more words are understood in a noisy room. */
const clear = 1.2;

export interface Tracks {
  shape: Float64Array[]; // of the mouth, frame by frame
  pitch: number[]; // natural logarithm of Hz, NaN where there is none
  owner: number[]; // which speech sound a frame belongs to
}

/** `frames[i]` holds the lengths of the five states of label i. */
export function tracks(labels: readonly string[], frames: readonly (readonly number[])[]): Tracks {
  const { shape: mouth, pitch: cords } = recording();
  const rows = labels.flatMap((label, owner) => Array.from({ length: states }, (_, state) => {
    const row = { owner, shape: mouth.at(state, label), pitch: cords.at(state, label), silent: /-(pau|brth|h#)\+/.test(label) };
    return Array.from({ length: frames[owner]![state]! }, () => row);
  }).flat());

  const shape = rows.map(() => new Float64Array(mouth.width)), heard = rows.map((row) => !row.silent);
  for (let d = 0; d < mouth.width; d++) {
    const line = smooth(rows.map((row) => row.shape), d, mouth.width);
    widen(line, mouth.spread.mean[d]! * (d > 1 ? clear : 1), heard).forEach((value, t) => { shape[t]![d] = value; });
  }

  const voiced = rows.flatMap((row, t) => (row.pitch.voicing > 0.5 ? [t] : [])), pitch = rows.map(() => Number.NaN);
  const line = smooth(voiced.map((t) => rows[t]!.pitch), 0, 1, (n) => voiced[n + 1] === voiced[n]! + 1);
  widen(line, cords.spread.mean[0]!).forEach((value, n) => { pitch[voiced[n]!] = value; });
  return { shape, pitch, owner: rows.map((row) => row.owner) };
}

/** The likeliest line through densities of value, slope and bend: a banded system, solved by Cholesky's method. */
function smooth(densities: readonly Density[], d: number, width: number, joined: (t: number) => boolean = () => true) {
  const count = densities.length;
  const main = new Float64Array(count + 2), next = new Float64Array(count + 2), after = new Float64Array(count + 2), line = new Float64Array(count + 2);
  const add = (centre: number, weights: readonly number[], window: number) => {
    const { mean, variance } = densities[centre]!, precision = 1 / variance[d + window * width]!, target = mean[d + window * width]!;
    weights.forEach((a, i) => {
      const t = centre + i - (weights.length >> 1);
      if (!a) return;
      line[t]! += a * precision * target;
      main[t]! += a * a * precision;
      next[t]! += a * (weights[i + 1] ?? 0) * precision;
      after[t]! += a * (weights[i + 2] ?? 0) * precision;
    });
  };
  for (let t = 0; t < count; t++) {
    add(t, [1], 0);
    if (t > 0 && t < count - 1 && joined(t - 1) && joined(t)) {
      add(t, [-0.5, 0, 0.5], 1);
      add(t, [1, -2, 1], 2);
    }
  }
  const before = (list: Float64Array, t: number) => list[t] ?? 0;
  for (let t = 0; t < count; t++) {
    main[t]! -= before(next, t - 1) ** 2 * before(main, t - 1) + before(after, t - 2) ** 2 * before(main, t - 2);
    next[t] = (next[t]! - before(after, t - 1) * before(next, t - 1) * before(main, t - 1)) / main[t]!;
    after[t]! /= main[t]!;
    line[t]! -= before(next, t - 1) * before(line, t - 1) + before(after, t - 2) * before(line, t - 2);
  }
  for (let t = count - 1; t >= 0; t--) line[t] = line[t]! / main[t]! - next[t]! * line[t + 1]! - after[t]! * line[t + 2]!;
  return Array.from(line.subarray(0, count));
}

/** Averages flatten speech; this gives a line back the liveliness the speaker had. */
function widen(line: readonly number[], variance: number, counted: readonly boolean[] = line.map(() => true)) {
  const values = line.filter((_, t) => counted[t]);
  if (values.length < 20) return line;
  const mean = values.reduce((a, b) => a + b, 0) / values.length, found = values.reduce((sum, value) => sum + (value - mean) ** 2, 0) / values.length;
  const factor = Math.min(2.5, Math.sqrt(variance / found));
  return line.map((value, t) => (counted[t] ? mean + (value - mean) * factor : value));
}
