/** Slow work is done once: its result is kept, under a name made from what it was made of. */
import { createHash } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

const kept = 'node_modules/.cache/once';

export async function once(source: string | Buffer, make: (source: string | Buffer) => Promise<Buffer>): Promise<Buffer> {
  const file = `${kept}/${createHash('sha256').update(`${make}`).update(source).digest('hex')}`;
  return readFile(file).catch(async () => {
    const result = await make(source);
    const whole = `${file}.${process.pid}`; // others may be building too: they find all of it or nothing
    await mkdir(kept, { recursive: true });
    await writeFile(whole, result);
    await rename(whole, file);
    return result;
  });
}
