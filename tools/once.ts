/** Slow work is done once: its result is kept, under a name made from what it was made of. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

const kept = 'node_modules/.cache/once';
const underWay = new Map<string, Promise<Buffer>>();

export function once(source: string | Buffer, make: (source: string | Buffer) => Promise<Buffer>): Promise<Buffer> {
  const file = `${kept}/${createHash('sha256').update(`${make}`).update(source).digest('hex')}`;
  if (!underWay.has(file)) underWay.set(file, readFile(file).catch(() => keep(file, make(source))));
  return underWay.get(file)!;
}

async function keep(file: string, result: Promise<Buffer>): Promise<Buffer> {
  const unfinished = `${file}.${process.pid}`; // somebody else may be building too, and must not find half of it
  await mkdir(kept, { recursive: true });
  await writeFile(unfinished, await result);
  await rename(unfinished, file);
  return result;
}
