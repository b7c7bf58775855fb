/** The road through the book: where it goes on, and what the pages' actions lead to. Nothing here needs a browser. */
import { book } from '../book.ts';

interface Place { module: string; page: number }

/** What the host keeps, because no page remembers anything. */
export interface Reading {
  place: Place;
  game: number; // the question that the feelings game has reached; -1: not begun
  aloud: boolean; // read to me
  over?: 'menu' | 'panel' | undefined; // what lies on the page
  done?: number | undefined; // when the page said so, in milliseconds
}

declare global {
  /** What the host learns from the build. */
  var built: {
    seconds: Record<string, number>; // of every page that is there, how long it is read aloud; 0 where nobody reads
    voices: readonly string[]; // the files in which somebody else than the narrator speaks
    parents: readonly string[]; // what they are told: a heading and its paragraphs
  };
}

const road: readonly Place[] = book
  .filter(({ kind }) => kind === 'title' || kind === 'story')
  .flatMap(({ module, pages }) => Array.from({ length: pages }, (_, page) => ({ module, page })));
const title = road[0]!;
const name = ({ module, page }: Place) => `${module}/${page}`;
const step = (place: Place) => road.findIndex((one) => name(one) === name(place));
const rowOf = ({ module }: Place) => book.find((row) => row.module === module)!;
const isThere = (place: Place) => name(place) in built.seconds;

export const isTitle = ({ module }: Place): boolean => module === title.module;
export const isBefore = (place: Place, other: Place): boolean => step(place) < step(other);

/** After the last page comes the title again. */
export const after = (place: Place): Place => road.slice(step(place) + 1).find(isThere) ?? title;

/** The place is a new one even where it is the same page: that page begins anew. */
export const beginAt = ({ aloud }: Pick<Reading, 'aloud'>, place: Place): Reading => ({ place: { ...place }, game: -1, aloud });

export function hear(reading: Reading, action: string, now: number): Reading {
  const [what = '', argument = ''] = action.split('|');
  switch (what) {
    case 'NEXT': return { ...reading, done: reading.done ?? now };
    case 'GAMENUMBER': return { ...reading, game: Number(argument) };
    case 'READON': return { ...reading, aloud: true };
    case 'READOFF': return { ...reading, aloud: false };
    case 'MENU': case 'CLOSEINFO': return { ...reading, over: 'menu' };
    case 'INFO': return { ...reading, over: 'panel' };
    case 'CLOSE': return { ...reading, over: undefined, done: reading.done && now };
  }
  // MODULESTORY1A names a module, MODULESTORY2 a chapter: its first module
  const first = what.startsWith('MODULE') && road.find(({ module }) => module.toUpperCase().startsWith(what));
  if (!first) return reading;
  const place = { ...first, page: Number(argument.replace('Page', '')) }, wanted = step(place) < 0 ? first : place;
  return beginAt(reading, isThere(wanted) ? wanted : after(wanted));
}

const breath = 1000, long = 45_000; // milliseconds

/**
 * When the page is done, the reader may turn it, whoever still speaks. Where an eager finger begins a scene anew again and again, it is
 * never done: there he may when nobody has read to him for long. In the game he may when one question has stood for long.
 */
export const mayGoOn = ({ place, done }: Reading, silence: number): boolean =>
  done !== undefined || (silence > long && (recordings(place).narration !== undefined || rowOf(place).game === true) && !isTitle(after(place)));

/** The song can be sung again, and nobody knows how fast a parent reads: there only the reader decides when to go on. */
const leavesIt = (reading: Reading): boolean => !reading.aloud || rowOf(reading.place).again === true;

/** A page turns by itself a breath after it is done and the last word is read, and never under the menu. */
export const goesOn = (reading: Reading, silence: number, now: number): boolean =>
  reading.done !== undefined && Math.min(now - reading.done, silence) >= breath && !reading.over && !leavesIt(reading);

/** What a page is told when it opens. Whoever reads by himself is quicker than the narrator. */
export function address({ place, game, aloud }: Reading): string {
  const row = rowOf(place), { lull = 0 } = row, seconds = built.seconds[name(place)]!, needed = aloud ? seconds : lull + (2 / 3) * (seconds - lull);
  const query = [`goto=${place.page}`, `narration=${aloud ? 1 : ''}`, `duration=${Math.round(10 * needed) / 10}`];
  if (row.game) query.push(`game=${game}`);
  return `Content/${row.folder}/${row.module}.html?${query.join('&')}`;
}

/** What is heard there beside the page's own sounds: files in Content/audio/. */
export function recordings(place: Place) {
  const { module, music, rings, lull } = rowOf(place), folder = isTitle(place) ? '' : `Page${place.page}/`;
  const here = (file?: string) => (file?.startsWith(folder) ? `${module}/${file}` : undefined);
  return {
    narration: built.seconds[name(place)] ? `${module}/${folder}narration` : undefined,
    lull,
    music: here(music),
    rings: here(rings),
  };
}

/** The end of the book's own address says where the child is: a reload opens that page, and that question of the game. */
export const bookmark = ({ place, game }: Reading): string => `#${name(place)}${game < 0 ? '' : `/${game}`}`;
export function openAt(bookmark: string, aloud = true): Reading {
  const [, module = '', page, game = -1] = /^#(\w+)\/(\d+)(?:\/(\d+))?$/.exec(bookmark) ?? [], place = { module, page: Number(page) };
  return isThere(place) ? { ...beginAt({ aloud }, place), game: Number(game) } : beginAt({ aloud }, title);
}
