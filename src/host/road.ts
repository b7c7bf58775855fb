/** The road through the book: where it goes on, and what the pages' actions lead to. Nothing here needs a browser. */
import { book } from '../book.ts';

export interface Place { module: string; page: number }

/** What the host keeps, because no page remembers anything. */
export interface Reading {
  place: Place;
  game: number; // the question that the feelings game has reached; -1: not begun
  aloud: boolean; // read to me
  over?: 'menu' | 'panel' | undefined; // what lies on the page
  done?: number | undefined; // when the page said so, in milliseconds
}

const road: readonly Place[] = book
  .filter(({ kind }) => kind === 'title' || kind === 'story')
  .flatMap(({ module, pages }) => Array.from({ length: pages }, (_, page) => ({ module, page })));
const title = road[0]!;
const find = (module: string, page: number) => road.find((place) => place.module === module && place.page === page);

/** After the last page comes the title again. */
export const after = ({ module, page }: Place): Place => road[road.indexOf(find(module, page)!) + 1] ?? title;
export const isTitle = ({ module }: Place): boolean => module === title.module;

/** The place is a new one even where it is the same page: that page begins anew. */
export const turnTo = ({ aloud }: Pick<Reading, 'aloud'>, place: Place): Reading => ({ place: { ...place }, game: -1, aloud });

export function hear(reading: Reading, action: string, now: number): Reading {
  const [name = '', argument = ''] = action.split('|');
  switch (name) {
    case 'NEXT': return { ...reading, done: reading.done ?? now };
    case 'GAMENUMBER': return { ...reading, game: Number(argument) };
    case 'READON': return { ...reading, aloud: true };
    case 'READOFF': return { ...reading, aloud: false };
    case 'MENU': case 'CLOSEINFO': return { ...reading, over: 'menu' };
    case 'INFO': return { ...reading, over: 'panel' };
    case 'CLOSE': return { ...reading, over: undefined, done: reading.done && now };
  }
  // MODULESTORY1A names a module, MODULESTORY2 a chapter: its first module
  const first = name.startsWith('MODULE') && road.find(({ module }) => module.toUpperCase().startsWith(name));
  return first ? turnTo(reading, find(first.module, Number(argument.replace('Page', ''))) ?? first) : reading;
}

const song = 'ModuleStory3b', breath = 1000; // milliseconds

/** The song can be sung again: there the child decides when to go on. */
export const waits = ({ place, done }: Reading): boolean => done !== undefined && place.module === song;

/** A page is turned when it is done and the narrator too, a breath later at the earliest, and never under the menu. */
export const goesOn = (reading: Reading, speaking: boolean, now: number): boolean =>
  reading.done !== undefined && now >= reading.done + breath && !speaking && !reading.over && !waits(reading);

/** What a page is told when it opens. */
export function address({ place: { module, page }, game, aloud }: Reading, seconds: number): string {
  const query = [`goto=${page}`, `narration=${aloud ? 1 : ''}`, `duration=${seconds}`, ...(module === 'ModuleStory2c' ? [`game=${game}`] : [])];
  return `Content/${module}/${module}.html?${query.join('&')}`;
}

/** The end of the book's own address says where the child is: a reload opens that page, and that question of the game. */
export const bookmark = ({ place: { module, page }, game }: Reading): string => `#${module}/${page}${game < 0 ? '' : `/${game}`}`;
export function openAt(bookmark: string): Reading {
  const [, module = '', page, game = -1] = /^#(\w+)\/(\d+)(?:\/(\d+))?$/.exec(bookmark) ?? [], place = find(module, Number(page));
  return { ...turnTo({ aloud: true }, place ?? title), game: place ? Number(game) : -1 };
}
