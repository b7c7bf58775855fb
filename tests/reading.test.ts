/** A child reads every page that is built. Whoever writes a new one has nothing to add here. */
import assert from 'node:assert/strict';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { test } from 'node:test';
import { createCanvas, Path2D } from '@napi-rs/canvas';
import { book, type Page } from '../src/book.ts';
import { PG_PageLoaded, PG_PageLoading } from '../src/bridge/index.ts';
import { fonts, pages } from '../src/manuscript.json';
import { registerSound } from '../src/sound/index.ts';
import { Actor, everyTick, turnClock } from '../src/stage/index.ts';
import { under } from '../src/stage/touch.ts';
import { letters } from '../src/words/lettering.ts';
import { inSteps } from '../src/words/steps.ts';
import { everyone, type Feel, narration, opening, read, touches } from './child.ts';
import { isKept, takesOver } from './keepsake.ts';
import { listen } from './rehearsal.ts';
import { changes, keepScore } from './score.ts';

/**
 * Paths start from the folder in which the tests are run. A page of the book that has no
 * library.ts yet gets no tests here.
 */
const built = book.filter(({ module }) => existsSync(`src/pages/${module}/library.ts`));
// Registered once for all the tests: exportRoot is looked up anew on each tick, so the clock moves
// whichever page open() has put there last.
everyTick(() => exportRoot.tick());

/** The page as if it had just opened. */
async function open(page: Page, number: number) {
  const { module, kind, sounds } = page;
  // listen() has to come before the assignments below, because it sets up a new window and
  // document, which they then fill or replace.
  const symbols = await import(`../src/pages/${module}/library.ts`), played = listen(), actions: string[] = [], backgrounds: string[] = [];
  const body = { dataset: { set background(file: string) { backgrounds.push(file); } }, insertAdjacentHTML() {} }, nothing = { getElementById: () => null, querySelectorAll: () => [] };
  Object.assign(window, {
    location: { href: opening(page, number) },
    // This replaces the host that listen() has set up, so actions and sound files end up in two
    // lists, and `played` holds files alone.
    invokeHostAction: (action: string) => actions.push(action),
  });
  Object.assign(globalThis, { exportRoot: new Actor(symbols[module]), document: { body, createElement: () => createCanvas(1, 1), ...nothing }, Path2D });
  for (const id of sounds) registerSound(`sounds/${id}.mp3`, id);
  if (kind === 'story') {
    PG_PageLoading();
    PG_PageLoaded();
  }
  const feel: Feel = (x, y) => {
    // With the identity matrix, x and y are measured on the stage itself. A tap goes to everything
    // met there that listens at that moment.
    const met = under(exportRoot, [1, 0, 0, 1, 0, 0], [x, y]);
    return met && { met, tap: () => { for (const one of met) one.whenTapped?.(); } };
  };
  return { symbols, played, actions, backgrounds, feel };
}

/** An outline without its place: a letter is the same wherever it stands. */
const shapes = (outline: string) => inSteps(outline).replace(/M[^a-z]+/g, 'M');

/** The lines that the manuscript has for a page, and how they look in print. */
const linesOf = (module: string, page: number) => pages.filter((one) => one.module === module && (one.page ?? 0) === page)
  .flatMap(({ lettering = [] }) => lettering.flatMap(({ font, lines, ...setting }) => lines.map((line) => {
    const { size }: { size?: number } = fonts[font as 'page'];
    // `setting` is spread after the size, so a size given in the manuscript wins over that of its
    // font.
    return { line, print: shapes(letters(font as 'page', line, 0, 0, { size: size!, ...setting }).map(({ outline }) => outline).join('')) };
  })));

/**
 * The reading tests fill this and the last test looks into it, so that one has nothing to go by
 * when it is run without them.
 */
const heard = new Set<string>();

for (const page of built) for (let number = 0; number < page.pages; number++) {
  const { module, folder } = page, name = `${module}, page ${number}`;

  test(`${name}, is read to its end`, async ({ mock }) => {
    mock.method(console, 'log', () => {});
    let dice = 0;
    // Chance must repeat itself, or the score would differ from one run to the next: here it gives
    // 0.618, 0.236, 0.854 and so on.
    mock.method(Math, 'random', () => (dice += 0.618) % 1);
    const { symbols, played, actions, backgrounds, feel } = await open(page, number), score = keepScore(symbols), outlines = new Set<string>(), pictures = new Set<string>();
    const look = () => {
      // The score remembers by position how much of each list it has already noted, so the order
      // of these three must stay the same.
      score.tick(backgrounds, played, actions);
      for (const [one] of everyone(exportRoot)) for (const row of one!.rows) {
        if ('picture' in row) pictures.add(row.picture);
        else if (!('actor' in row)) outlines.add(row[1]);
      }
    };
    for (const [name, clip] of Object.entries<object>(symbols)) assert.ok('rows' in clip, `${name} is no drawing: a library exports nothing else`);
    const { taps, seconds } = await read({ turnClock, actions, feel, look });
    assert.ok(taps || seconds > narration - 2, `It is over after ${seconds} seconds`);
    for (const { tap } of touches(feel)) tap(); // once more
    // Five seconds more, so that a second NEXT set off by the repeated taps has time to come
    // before they are counted.
    turnClock(5000);
    const leadsOn = page.kind === 'story' && !(page === book.at(-1) && number === page.pages - 1);
    assert.equal(actions.filter((action) => action === 'NEXT').length, leadsOn ? 1 : 0, `It says ${actions}`);

    const print = shapes([...outlines].join(''));
    for (const { line, print: stated } of linesOf(module, number)) assert.ok(print.includes(stated), `“${line}” is not to be read`);
    for (const file of backgrounds) assert.ok(page.backgrounds.includes(file), `src/book.ts does not list ${file}`);
    for (const file of [...pictures, ...backgrounds]) assert.ok(existsSync(`src/pages/${folder}/pictures/${file}.ts`), `There is no picture ${file}`);
    for (const file of played) {
      // Turns ../audio/a.mp3 into src/audio/a.mp3; other names are looked for in the page's own
      // folder.
      const source = file.startsWith('../') ? file.replace('..', 'src') : `src/pages/${folder}/${file}`;
      assert.ok(existsSync(source), `There is no sound ${file}`);
      heard.add(source);
    }

    const file = `tests/sheets/${module}-${number}.txt`;
    // A sheet written here is read back at once and equals the score, so a new page passes on its
    // first run.
    if (takesOver || !isKept(file)) writeFileSync(file, score.lines().join('\n'));
    const differences = changes(readFileSync(file, 'utf8').split('\n'), score.lines());
    assert.ok(!differences.length, `${differences.join('\n')}\nIf it is meant: npm run sheets`);
  });

  test(`${name}, bears a child who can’t wait`, async ({ mock }) => {
    mock.method(console, 'log', () => {});
    const { actions, feel } = await open(page, number);
    // The clock goes on by one second and then by two more, so the taps come at 1 s and at 3 s.
    for (const seconds of [1, 2]) {
      turnClock(seconds * 1000);
      for (const { tap } of touches(feel)) tap();
    }
    turnClock(1000); // taken aback
    await read({ turnClock, actions, feel });
  });
}

test('every sound that a page brings along is heard', () => {
  for (const { id, module, sounds } of built) {
    const family = book.filter((page) => page.id === id); // pages of one composition bring each other's sounds, too
    // As long as one page of the composition is not built, a sound may be waiting for that page,
    // so nothing is asked yet.
    if (!family.every((page) => built.includes(page))) continue;
    for (const sound of sounds) assert.ok(family.some(({ folder }) => heard.has(`src/pages/${folder}/sounds/${sound}.mp3`)), `${module}: ${sound}`);
  }
});
