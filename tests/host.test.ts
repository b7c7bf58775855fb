/** The book in a browser: the road through its pages, and a host that turns them. */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after as atEnd, test } from 'node:test';
import { book } from '../src/book.ts';
import { address, after, bookmark, ends, goesOn, hear, isBefore, openAt, recordings, waits } from '../src/host/road.ts';
import { hostScript } from '../tools/scripts.ts';
import { browser, serve } from './page.ts';

atEnd(() => browser.close());

const pages = book.filter(({ kind }) => kind === 'title' || kind === 'story').flatMap(({ module, pages }) => Array.from({ length: pages }, (_, page) => `${module}/${page}`));
/** As if these pages were there, each read aloud for so many seconds. */
const build = (places: readonly string[], seconds = 9) => ({ seconds: Object.fromEntries(places.map((place) => [place, seconds])), parents: ['For parents', 'Hello!'] });
globalThis.built = build(pages);

test('every action leads where it should', () => {
  const cases: [from: string, actions: string, to: string][] = [
    ['', 'MODULESTORY1A|Page0', '#ModuleStory1a/0'],
    ['#ModuleStory2c/0/3', 'MODULESTORY1A|Page1', '#ModuleStory1a/1'],
    ['#ModuleStory1a/0', 'MODULESTORY1D|Page7', '#ModuleStory1d/0'],
    ['#ModuleStory1a/0', 'MODULESTORY2|Page0', '#ModuleStory2a/0'],
    ['#ModuleStory1a/0', 'MODULESTORY3|Page0', '#ModuleStory3a/0'],
    ['#ModuleStory1a/0', 'MODULESTORY4|Page0', '#ModuleStory4a/0'],
    ['#ModuleStory4g/1', 'MODULETITLE|Page0', '#ModuleTitle/0'],
    ['#ModuleStory2c/0', 'GAMENUMBER|-1 GAMENUMBER|4', '#ModuleStory2c/0/4'],
    ['#ModuleStory1b/0', 'START PAGENUMBER|0 NEXT BACK OPENURL', '#ModuleStory1b/0'],
    ['#ModuleStory9z/0', 'START', '#ModuleTitle/0'],
  ];
  for (const [from, actions, to] of cases) {
    assert.equal(bookmark(actions.split(' ').reduce((reading, action) => hear(reading, action, 0), openAt(from))), to, `${from} ${actions}`);
  }
  const next = ['#ModuleTitle/0', '#ModuleStory1a/0', '#ModuleStory1a/1', '#ModuleStory1b/0'].map((place) => openAt(place).place);
  for (const [i, to] of next.slice(1).entries()) {
    assert.deepEqual(after(next[i]!), to);
    assert.deepEqual([isBefore(next[i]!, to), isBefore(to, next[i]!)], [true, false]);
  }
  assert.equal(after({ module: 'ModuleStory4g', page: 1 }).module, 'ModuleTitle');
  assert.equal(address(openAt('#ModuleStory2c/0')), 'Content/ModuleStory2c/ModuleStory2c.html?goto=0&narration=1&duration=9&game=-1');
});

test('while the book is still being drawn, the road leads past what is missing', () => {
  globalThis.built = build(['ModuleTitle/0', 'ModuleStory1a/0', 'ModuleStory1a/1', 'ModuleStory2b/0']);
  const last = openAt('#ModuleStory2b/0');
  assert.equal(bookmark(openAt('#ModuleStory1b/0')), '#ModuleTitle/0');
  assert.deepEqual(after({ module: 'ModuleStory1a', page: 1 }), last.place);
  assert.equal(bookmark(hear(last, 'MODULESTORY2|Page0', 0)), '#ModuleStory2b/0');
  assert.deepEqual([last, hear(last, 'NEXT', 5)].map(ends), [false, true]);
  globalThis.built = build(pages);
});

test('a page is turned once, when it and the narrator are done, and never under the menu', () => {
  const cases: [page: string, heard: Record<number, string>, silentFrom: number, turns: number][] = [
    ['1d', { 5000: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT', 5900: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT' }, 9000, 9000],
    ['1d', { 5000: 'NEXT', 5500: 'MENU', 6500: 'INFO', 7500: 'CLOSEINFO', 8000: 'CLOSE' }, 0, 9000],
    ['1d', { 5000: 'MENU', 6000: 'CLOSE' }, 0, Number.NaN],
    ['3b', { 5000: 'NEXT' }, 0, Number.NaN], // the song can be sung again
    ['1d', { 1000: 'READOFF', 5000: 'NEXT' }, 0, Number.NaN], // nobody knows how fast a parent reads
    ['1d', { 1000: 'READOFF', 5000: 'NEXT', 7000: 'READON' }, 9000, 9000],
  ];
  for (const [page, heard, silentFrom, turns] of cases) {
    let reading = openAt(`#ModuleStory${page}/0`), turned = Number.NaN;
    for (let now = 0; now < 20000 && Number.isNaN(turned); now += 100) {
      if (heard[now]) reading = hear(reading, heard[now]!, now);
      if (goesOn(reading, now < silentFrom, now)) turned = now;
    }
    assert.equal(turned, turns, `${page} ${JSON.stringify(heard)}`);
    assert.equal(waits(reading), Number.isNaN(turned) && reading.done !== undefined, 'where it does not go on, an arrow');
  }
});

test('every tune and every air in the book is heard on its page', () => {
  const files = readdirSync('src/audio', { recursive: true, encoding: 'utf8' }).filter((file) => /(ambient|theme\w*)\.mp3$/.test(file));
  const heard = pages.map((place) => recordings(openAt(`#${place}`).place).music).filter(Boolean);
  assert.deepEqual(heard.map((music) => `${music}.mp3`).sort(), files.sort());
});

/** Pages that do nothing but tell whether they rest. Menu and panel are painted on their left half. */
const leaf = `<body style="margin: 0"><script>
  pelko = { everyTick: (call) => { requestAnimationFrame(call); return () => {}; }, rest: (yes) => { resting = yes; }, PG_ReadOff: () => { readsAloud = false; } };
</script>`;
const overlay = `${leaf}<canvas width="800" height="600"></canvas><script>
  stage = { canvas: document.querySelector('canvas') };
  stage.canvas.getContext('2d').fillRect(0, 0, 400, 600);
</script>`;

/** The book with some pages, and what a test does with it. Its clock is turned by hand. */
async function openBook(places: readonly string[], at = '') {
  const tab = await browser.newPage({ viewport: { width: 1024, height: 768 } });
  await tab.clock.install();
  await serve(tab, {
    'index.html': readFileSync('src/host/index.html'),
    'host.js': await hostScript(),
    'built.js': `built = ${JSON.stringify(build(places))}`,
    ...Object.fromEntries(places.map((place) => [place.replace(/(\w+).*/, 'Content/$1/$1.html'), leaf])),
    'Content/ModuleHud/ModuleHudMenu.html': overlay,
    'Content/ModuleHud/ModuleHudInfo.html': overlay,
  });
  await tab.goto(`http://book/index.html${at}`);
  const frame = (which: string) => tab.locator(which).contentFrame().locator(':root');
  return {
    tab,
    say: (action: string) => tab.evaluate((words) => invokeHostAction(words), action),
    press: (name: string) => tab.getByRole('button', { name }).click(),
    /** Waits until this page alone is seen, and the next one lies beneath it. */
    shows: (page: string, next: string) => tab.waitForFunction((wanted) => {
      const frames = [...document.querySelectorAll<HTMLIFrameElement>('#pages iframe')].map(({ src }) => /(\w+)\.html\?goto=(\d)/.exec(src)?.slice(1).join('/'));
      return frames.join() === wanted;
    }, `${next},${page}`),
    rests: () => frame('#pages iframe >> nth=-1').evaluate(() => 'resting' in window && window.resting),
    tapMenu: (x: number, y: number) => frame('#menu').click({ position: { x, y } }),
    buttons: () => tab.locator('button:visible').evaluateAll((all) => all.map(({ id }) => id)),
  };
}
const some = ['ModuleTitle/0', 'ModuleStory1a/0', 'ModuleStory1a/1', 'ModuleStory1c/0'] as const, [title, card, landing, yard] = some;

test('the host turns the pages, and the browser turns them back', async () => {
  const { tab, say, press, shows, rests, buttons } = await openBook(some);
  await tab.route('**/ModuleStory1c.html*', (route) => route.abort(), { times: 1 }); // no connection at the first attempt
  await shows(title, card);
  assert.deepEqual(await buttons(), []);
  await say('MODULESTORY1A|Page0');
  await shows(card, landing);
  await say('NEXT');
  await tab.clock.runFor(1500);
  await shows(landing, yard);
  assert.match(tab.url(), /#ModuleStory1a\/1$/);
  await tab.goBack();
  await shows(card, landing);
  await tab.reload();
  await shows(card, landing);
  assert.equal(await rests(), true, 'it waits for the first tap');
  await press('Read on');
  assert.equal(await rests(), false);
  await say('NEXT');
  await tab.clock.runFor(1500);
  await shows(landing, yard);
  await say('NEXT');
  await tab.clock.runFor(1500);
  await shows(yard, title);
  await say('NEXT');
  await tab.getByText('still being drawn').waitFor();
  await press('Next page');
  await shows(title, card);
  await tab.close();
});

test('under the menu the story rests; what the parents choose there is kept', async () => {
  const { tab, say, press, shows, rests, tapMenu, buttons } = await openBook(some, '#ModuleStory1a/0');
  const over = () => tab.evaluate(() => document.body.dataset.over);
  await press('Read on');
  await press('Menu');
  await say('NEXT');
  await tab.clock.runFor(9000);
  await shows(card, landing);
  assert.equal(await rests(), true);
  await say('READOFF');
  await tapMenu(300, 300);
  assert.equal(await over(), 'menu');
  await tapMenu(500, 300);
  assert.deepEqual([await over(), await rests()], ['', false]);
  await press('Menu');
  await say('INFO');
  for (const left of ['menu', '']) {
    await tab.keyboard.press('Escape');
    assert.equal(await over(), left);
  }
  await tab.clock.runFor(9000);
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  await press('Next page');
  await shows(landing, yard);
  await tab.reload();
  await press('Read on');
  await press('Menu');
  assert.equal(await tab.locator('#menu').contentFrame().locator(':root').evaluate(() => 'readsAloud' in window && window.readsAloud), false);
  await tab.close();
});
