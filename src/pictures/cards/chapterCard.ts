/** The title cards of the chapters: a small world, its number and its name. */
import { star } from '../../cast/star.ts';
import { centred } from '../../words/lettering.ts';
import { sticker } from '../sticker.ts';
import { dancing, sizeFor } from './dancing.ts';
import { type Land, mist, smallWorld } from './smallWorld.ts';

const colors = { 1: ['#88BC5D', '#6FA344'], 2: ['#E8706C', '#CC5552'], 3: ['#8B68C2', '#6E4FA6'], 4: ['#F5963C', '#DB7728'] } as const;

/** The words are the chapter's number and its name. */
export function chapterCard(words: string, land: Land): string {
  const [number, ...rest] = words.split(' '), name = rest.join(' '), chapter = Number(number) as keyof typeof colors;
  const on = smallWorld(chapter, land), size = Math.min(152, sizeFor(name, 780)); // a short name stands taller
  mist(chapter)(on);
  sticker(on, 29, [dancing(name, 512, 150 + size * 0.72, size), ...colors[chapter]]);
  sticker(on, 20, [`<path d="${star(512, 73, 57)}"/>`, '#FEDE00', '#F2B90F']);
  on.draw('#6B3F00', centred('title', number!, 511, 97, { size: 66 }));
  return on.svg();
}
