/** A child reads every page that is built. Whoever writes a new one has nothing to add here. */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { test } from 'node:test';
import { book, type Page } from '../src/book.ts';
import { beginAnew, PG_PageLoaded, PG_PageLoading } from '../src/bridge/index.ts';
import { address } from '../src/host/road.ts';
import { fonts, pages } from '../src/manuscript.json';
import { registerSound } from '../src/sound/index.ts';
import { Actor, everyTick, picturesOf, turnClock } from '../src/stage/index.ts';
import { letters } from '../src/words/lettering.ts';
import { pack } from '../src/words/packed.ts';
import { everyone, isOver, read } from './child.ts';
import { listen } from './rehearsal.ts';

const narration = 10; // seconds
const built = book.filter(({ module }) => existsSync(`src/pages/${module}/library.ts`));

/** An outline without its place: a letter is the same wherever it stands. */
const shapes = (outline: string) => pack(outline).replace(/M[^A-Z]+/g, 'M');

/** The lines that the manuscript has for a page, and how they look in print. */
const linesOf = (module: string, page: number) => pages.filter((one) => one.module === module && (one.page ?? 0) === page)
  .flatMap(({ lettering = [] }) => lettering.flatMap(({ font, lines, ...setting }) => lines.map((line) => {
    const { size }: { size?: number } = fonts[font as 'page'];
    return { line, print: shapes(letters(font as 'page', line, 0, 0, { size: size!, ...setting }).map(({ outline }) => outline).join('')) };
  })));

/** The page as if it had just opened. */
function open({ module, kind, sounds }: Page, symbols: Record<string, Actor['clip']>, page: number) {
  const heard = listen(), backgrounds: string[] = [];
  Object.assign(window, { location: { href: address({ place: { module, page }, game: -1, aloud: true }, narration) } });
  Object.assign(globalThis, {
    document: { body: { dataset: { set background(file: string) { backgrounds.push(file); } } }, getElementById: () => null, querySelectorAll: () => [] },
    exportRoot: new Actor(symbols[module]!),
  });
  Object.assign(Audio.prototype, { pause() {} });
  for (const id of sounds) registerSound(`sounds/${id}.mp3`, id);
  beginAnew();
  if (kind === 'story') {
    PG_PageLoading();
    PG_PageLoaded();
  }
  return { heard, backgrounds };
}

const spots = () => everyone(exportRoot).filter((met) => met.some(({ whenTapped }) => whenTapped))
  .map((met) => ({ met, tap: () => { for (const one of met) one.whenTapped?.(); } }));

/** Taps whatever there is, twice, before the narrator has got going. */
function fidget(): void {
  for (let seconds = 0; seconds < 4; seconds++) {
    turnClock(1000);
    for (const { tap } of [...spots(), ...spots()]) tap();
  }
}

const played = new Set<string>();
everyTick(() => exportRoot.tick());

for (const page of built) for (let number = 0; number < page.pages; number++) {
  const { module, folder } = page, name = `${module}, page ${number}`;

  test(`${name}, is read to its end`, async ({ mock }) => {
    mock.method(console, 'log', () => {});
    mock.method(console, 'warn', assert.fail);
    const symbols = await import(`../src/pages/${module}/library.ts`), outlines = new Set<string>(), pictures = new Set<string>();
    const { heard, backgrounds } = open(page, symbols, number);
    const look = () => {
      for (const [one] of everyone(exportRoot)) for (const row of one!.rows) {
        if ('picture' in row) pictures.add(row.picture);
        else if (!('part' in row || 'actor' in row)) outlines.add(row[1]);
      }
    };
    const { taps, seconds } = await read({ heard, spots, look });
    assert.ok(taps || seconds > narration - 2, `It is over after ${seconds} seconds`);
    turnClock(5000);
    assert.equal(heard.filter(isOver).length, 1, `It says ${heard.filter(isOver)}`);

    const seen = shapes([...outlines].join(''));
    for (const { line, print } of linesOf(module, number)) assert.ok(seen.includes(print), `“${line}” is not to be read`);
    for (const file of pictures) assert.ok(picturesOf(symbols).includes(file), `The library does not list ${file}`);
    for (const file of backgrounds) assert.ok(page.backgrounds.includes(file), `src/book.ts does not list ${file}`);
    const sounds = heard.filter((file) => file.endsWith('.mp3')).map((file) => file.startsWith('../') ? file.replace('..', 'src') : `src/pages/${folder}/${file}`);
    for (const file of sounds) assert.ok(existsSync(file), `${file} is missing`);
    for (const file of sounds) played.add(file);
  });

  test(`${name}, bears a child who can’t wait`, async ({ mock }) => {
    mock.method(console, 'log', () => {});
    const { heard } = open(page, await import(`../src/pages/${module}/library.ts`), number);
    fidget();
    await read({ heard, spots, look: () => {} });
  });
}

test('every sound that a page brings along is heard', () => {
  for (const { id, module, sounds } of built) {
    const family = book.filter((page) => page.id === id); // pages of one composition bring each other's sounds, too
    if (!family.every((page) => built.includes(page))) continue;
    for (const sound of sounds) assert.ok(family.some(({ folder }) => played.has(`src/pages/${folder}/sounds/${sound}.mp3`)), `${module}: ${sound}`);
  }
});
