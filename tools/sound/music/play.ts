/** Plays a tune on recorded instruments. */
import { readFileSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { rate, treat, unweave } from '../finish/channels.ts';
import { run } from '../finish/programs.ts';
import { instrumentsFile } from '../packages.ts';
import { type Instrument, midi } from './midi.ts';

export interface Part {
  instrument: Instrument;
  notes: string; // see notes.ts
  volume?: number; // 0 to 127
  pan?: number; // -1 left, 1 right
  short?: number; // how much of its time a note sounds
}
export interface Tune {
  bpm: number;
  parts: readonly Part[];
  loop?: number; // beats: what rings on after them sounds over the start
  under?: true; // somebody speaks or sings over it: it leaves room where words are told apart
}

/** Left and right, until the last note has faded. */
export function play({ bpm, parts, loop, under }: Tune) {
  const folder = mkdtempSync(join(tmpdir(), 'tune-')), score = join(folder, 'tune.mid'), played = join(folder, 'tune.raw');
  try {
    writeFileSync(score, midi(bpm, parts));
    run('fluidsynth', ['-ni', '-q', '-g', '0.5', '-r', `${rate}`, '-O', 'float', '-T', 'raw', '-F', played, instrumentsFile, score]);
    const { buffer, byteOffset, length } = readFileSync(played), raw = unweave(new Float32Array(buffer, byteOffset, length >> 2), 2);
    const sides = treat(raw, rate, `highpass 25 ${under ? 'equalizer 2000 0.7q -7' : ''}`);
    if (!loop) return sides;
    const round = Math.round(((loop * 60) / bpm) * rate);
    return sides.map((side) => side.slice(0, round).map((x, i) => x + (side[round + i] ?? 0)));
  } finally {
    rmSync(folder, { recursive: true });
  }
}
