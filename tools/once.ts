/** Slow work is done once: its result is kept, under a name made from all that it was made of. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const kept = join(tmpdir(), 'hello-pelko');
const underWay = new Map<string, Promise<Buffer>>();

export function once(sources: readonly (string | Buffer)[], make: () => Promise<string | Buffer>): Promise<Buffer> {
  const hash = createHash('sha256');
  for (const source of sources) hash.update(source);
  const file = join(kept, hash.digest('hex'));
  if (!underWay.has(file)) underWay.set(file, readFile(file).catch(() => keep(file, make())));
  return underWay.get(file)!;
}

async function keep(file: string, result: Promise<string | Buffer>): Promise<Buffer> {
  const unfinished = `${file}.${process.pid}`; // somebody else may be building too, and must not find half of it
  await mkdir(kept, { recursive: true });
  await writeFile(unfinished, await result);
  await rename(unfinished, file);
  return Buffer.from(await result);
}
