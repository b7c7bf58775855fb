/**
 * npm run sounds               makes what has changed since the last time
 * npm run sounds 1d landing    makes whatever has 1d or landing in its path, changed or not
 */
import { type ChildProcess, fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import manuscript from '../../src/manuscript.json';
import type { Result } from './maker.ts';
import { need, toMake } from './packages.ts';
import { fileOf, sounds } from './sounds.ts';
import { speakers } from './speakers.ts';

type Row = (typeof sounds)[number];
const here = fileURLToPath(new URL('.', import.meta.url)), memory = join(here, 'made.json');
const made: Record<string, string> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};

/** The parts of the kit that a sound is made with. */
const kit = (kind: Row['kind']) => (kind === 'voice' ? ['finish', 'voice', 'dice.ts', 'music/notes.ts'] : ['finish', 'voice', 'dice.ts', 'effects', 'music', 'speakers.ts']);
const texts = new Map<string, string>();
function text(part: string): string {
  const path = join(here, part);
  if (!texts.has(part)) texts.set(part, part.includes('.') ? readFileSync(path, 'utf8') : readdirSync(path).map((file) => text(`${part}/${file}`)).join(''));
  return texts.get(part)!;
}

/** Changes when anything changes that the sound is made from. */
function mark({ heard: _, ...row }: Row) {
  const voices = row.who?.split('+').map((name) => speakers[name as keyof typeof speakers]), song = row.kind === 'song' && manuscript.song;
  const from = JSON.stringify([row, row.plays?.name, row.utters?.name, voices, song, ...kit(row.kind).map(text)]);
  return createHash('sha1').update(from).digest('hex').slice(0, 10);
}

async function main(wanted: readonly string[]) {
  const open = sounds.filter((row) => (wanted.length ? wanted.some((part) => row.path.includes(part)) : made[row.path] !== mark(row) || !existsSync(fileOf(row.path))));
  if (open.length) need(toMake);
  const queue = open.toSorted((a, b) => b.seconds - a.seconds), faulty: string[] = [];

  async function work(maker: ChildProcess) {
    for (let row = queue.shift(); row; row = queue.shift()) {
      maker.send({ path: row.path, file: fileOf(row.path) });
      const [{ found = '', faults }] = (await once(maker, 'message')) as [Result];
      if (faults.length) faulty.push(row.path);
      else made[row.path] = mark(row);
      console.log(`${faults.length ? '✗' : '✓'} ${row.path}: ${[...faults, found].filter(Boolean).join(', ')}`);
    }
    maker.disconnect();
  }
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), open.length) }, () => work(fork(join(here, 'maker.ts')))));

  const rows = sounds.flatMap(({ path }) => (made[path] ? [`  "${path}": "${made[path]}"`] : []));
  writeFileSync(memory, `{\n${rows.join(',\n')}\n}\n`);
  console.log(`${open.length - faulty.length} made, ${sounds.length - open.length} as they were${faulty.length ? `, ${faulty.length} to mend: their earlier files stay` : ''}`);
  process.exitCode = faulty.length ? 1 : 0;
}

await main(process.argv.slice(2));
