/** Reads sentences as a person would: which sounds, which stress, where the phrases end. */
import { fileURLToPath } from 'node:url';
import { run } from '../finish/programs.ts';

const reading = fileURLToPath(new URL('reading.scm', import.meta.url));

/** Names that the reader would get wrong: syllables parted by " - ", each with its stress (1 or 0). */
const names = {
  pelko: 'p eh l 1 - k ow 0',
  omar: 'ow 1 - m aa r 0',
  greta: 'g r eh 1 - t ax 0',
  mina: 'm iy 1 - n ax 0',
  rosa: 'r ow 1 - z ax 0',
};

export interface Sound {
  name: string;
  word: number; // which word of the sentence it belongs to
  label: string; // the sound in its neighbourhood, as the recording asks for it
}
export const isVowel = ({ name }: Sound) => /^(aa|ae|ah|ao|aw|ax|ay|eh|er|ey|ih|iy|ow|oy|uh|uw)$/.test(name);
export const isStressed = ({ label }: Sound) => label.includes('/B:1-');
export const isPause = ({ name }: Sound) => name === 'pau';

export function read(sentences: readonly string[]): Sound[][] {
  const entries = Object.entries(names).map(([word, sounds]) =>
    `(lex.add.entry '("${word}" nil (${sounds.split(' - ').map((syllable) => `((${syllable.slice(0, -2)}) ${syllable.slice(-1)})`).join(' ')})))`);
  const asked = sentences.map((text) => `(read_aloud "${text.replace(/["\\]/g, '')}")`);
  const rows = run('festival', ['-b', reading, ...entries, ...asked]).toString();
  return rows.split('end\n').slice(0, -1).map((block) => block.trim().split('\n').map((line) => {
    const [word, , , label] = line.trim().split(/\s+/);
    return { word: Number(word), label: label!, name: label!.match(/-([^+]+)\+/)![1]! };
  }));
}
