/**
 * npm run sounds               makes what has changed since the last time
 * npm run sounds 1d landing    makes whatever has 1d or landing in its path, changed or not
 */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Result } from './maker.ts';
import { kitMark, mark } from './mark.ts';
import { need } from './packages.ts';
import { fileOf, sounds } from './sounds.ts';

const beside = (name: string) => fileURLToPath(new URL(name, import.meta.url));
/**
 * Maps each path to its mark when last made well, with the kit's mark under `kit`. Without the
 * file everything counts as new.
 */
const memory = beside('made.json'), made: Record<string, string> = existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};

const wanted = process.argv.slice(2), sameKit = made.kit === kitMark();
const isMade = ({ path }: (typeof sounds)[number], now: string) => sameKit && made[path] === now && existsSync(fileOf(path));
const open = sounds.filter((row) => (wanted.length ? wanted.some((part) => row.path.includes(part)) : !isMade(row, mark(row))));
if (open.length) need();

/**
 * Longest first, so that no long sound is left to start when the other makers are already done.
 */
const queue = open.toSorted((a, b) => b.seconds - a.seconds), faulty: string[] = [];
/**
 * All workers empty one queue; `shift` runs without a pause, so no row is taken twice. A maker
 * gets its next row only after answering, which ties each answer to its row.
 */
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
await Promise.all(Array.from({ length: Math.min(availableParallelism(), open.length) }, () => work(fork(beside('maker.ts')))));

// After a run by name the old kit mark must stay, or sounds not remade with a changed kit would
// pass as current.
if (!wanted.length) made.kit = kitMark();
// Forgetting the mark makes the next full run try again, even though an earlier file exists.
for (const path of faulty) delete made[path];
/**
 * Going through `sounds` keeps the order steady and drops entries whose sound is gone.
 */
const rows = ['kit', ...sounds.map(({ path }) => path)].flatMap((name) => (made[name] ? [`  "${name}": "${made[name]}"`] : []));
writeFileSync(memory, `{\n${rows.join(',\n')}\n}\n`);
console.log(`${open.length - faulty.length} made, ${sounds.length - open.length} as they were${faulty.length ? `, ${faulty.length} to mend: their earlier files stay` : ''}`);
process.exitCode = faulty.length ? 1 : 0;
