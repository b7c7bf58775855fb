/** Makes one sound at a time for make.ts. */
import { copyFileSync, mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { rate, type Samples } from './finish/channels.ts';
import { examine } from './finish/examine.ts';
import { save } from './finish/mp3.ts';
import { sounds } from './sounds.ts';
import { rate as voiceRate } from './voice/network.ts';
import { speak, utter } from './voice/speak.ts';

/**
 * No faults means that the sound was copied into place. `found` is missing when an error ended the
 * work before `examine` could report.
 */
export interface Result { found?: string; faults: string[] }

// The reply names no path, so a sender that has several messages under way can't tell the answers
// apart.
process.on('message', async ({ path, file }: { path: string; file: string }) => process.send!(await make(path, file)));

/** A sound takes its place in the book only when nothing is wrong with it. */
async function make(path: string, file: string): Promise<Result> {
  // An unknown path leaves `row` undefined. `heard` then fails inside the `try`, and that becomes
  // a fault too.
  const folder = mkdtempSync(join(tmpdir(), 'sound-')), made = join(folder, 'made.mp3'), row = sounds.find((sound) => sound.path === path)!;
  try {
    save(made, ...(await heard(row)), row.kind, row);
    const result = examine(made, row.kind, row);
    // Leaving here keeps whatever stood at `file` before.
    if (result.faults.length) return result;
    mkdirSync(dirname(file), { recursive: true });
    copyFileSync(made, file);
    return result;
  } catch (error) {
    return { faults: [(error as Error).message] };
  } finally {
    rmSync(folder, { recursive: true });
  }
}

async function heard({ path, seconds, lead = 0, tail = 0, plays, who, says, utters, mood }: (typeof sounds)[number]): Promise<[sides: readonly Samples[], rate: number]> {
  // What is left for the voice: 31 s with a tail of 14 give 17.
  const time = seconds - lead - tail;
  // This comes first, so `plays` wins over any words in the row.
  if (plays) return [await plays(), rate];
  if (who && utters) return [await utter(utters, who, time), voiceRate];
  if (who && says) return [await speak(says, who, time, mood), voiceRate];
  throw new Error(`nobody knows what is heard in ${path}`);
}
