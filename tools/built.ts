/** What the host can't find out by itself: which pages there are, how long each is read aloud, who else speaks, and what parents are told. */
import { existsSync, statSync } from 'node:fs';
import { book } from '../src/book.ts';
import { pages } from '../src/manuscript.json';
import { kinds } from './sound/finish/mp3.ts';
import { sounds } from './sound/sounds.ts';

export function built() {
  const seconds: Record<string, number> = {}; // by story page; 0 where nobody reads
  for (const { module, kind, pages } of book) {
    if (kind === 'menu' || kind === 'panel' || !existsSync(`src/pages/${module}/library.ts`)) continue;
    for (let page = 0; page < pages; page++) seconds[`${module}/${page}`] = length(`src/audio/${module}/Page${page}/narration.mp3`);
  }
  const parents = pages.find(({ module }) => module === 'ModuleHudInfo')!.lettering!.map(({ lines }) => lines.join(' ')); // a heading and its paragraphs
  const voices = sounds.filter(({ says, path }) => says && !path.endsWith('/narration.mp3')).map(({ path }) => path);
  return { seconds, voices, parents };
}

/** Voices are stored at an even rate. */
const length = (file: string) => (existsSync(file) ? (statSync(file).size * 8) / 1000 / kinds.voice.bits : 0);
