/** The book in a browser: the road through its pages, and a host that turns them. */
import assert from 'node:assert/strict';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { after as atEnd, test } from 'node:test';
import { book } from '../src/book.ts';
import { recordings } from '../src/host/recordings.ts';
import { address, after, bookmark, goesOn, hear, openAt, waits } from '../src/host/road.ts';
import { hostScript } from '../tools/scripts.ts';
import { browser, serve } from './page.ts';

atEnd(() => browser.close());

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
  const next = ['#ModuleTitle/0', '#ModuleStory1a/0', '#ModuleStory1a/1', '#ModuleStory1b/0'];
  for (const [i, to] of next.slice(1).entries()) assert.equal(bookmark({ ...openAt(''), place: after(openAt(next[i]!).place) }), to);
  assert.equal(after({ module: 'ModuleStory4g', page: 1 }).module, 'ModuleTitle');
  assert.equal(address(openAt('#ModuleStory2c/0'), 15), 'Content/ModuleStory2c/ModuleStory2c.html?goto=0&narration=1&duration=15&game=-1');
});

test('a page is turned once, when it and the narrator are done, and never under the menu', () => {
  const cases: [page: string, heard: Record<number, string>, silentFrom: number, turns: number][] = [
    ['1d', { 5000: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT', 5900: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT' }, 9000, 9000],
    ['1d', { 5000: 'NEXT', 5500: 'MENU', 6500: 'INFO', 7500: 'CLOSEINFO', 8000: 'CLOSE' }, 0, 9000],
    ['1d', { 5000: 'MENU', 6000: 'CLOSE' }, 0, Number.NaN],
    ['3b', { 5000: 'NEXT' }, 0, Number.NaN],
  ];
  for (const [page, heard, silentFrom, turns] of cases) {
    let reading = openAt(`#ModuleStory${page}/0`), turned = Number.NaN;
    for (let now = 0; now < 20000 && Number.isNaN(turned); now += 100) {
      if (heard[now]) reading = hear(reading, heard[now]!, now);
      if (goesOn(reading, now < silentFrom, now)) turned = now;
    }
    assert.equal(turned, turns, `${page} ${JSON.stringify(heard)}`);
    assert.equal(waits(reading), page === '3b', 'after the song, an arrow');
  }
});

test('every page has the recordings that it is said to have', () => {
  for (const { module, pages } of book.filter(({ kind }) => kind === 'title' || kind === 'story')) {
    for (let page = 0; page < pages; page++) {
      const folder = `src/audio/${module === 'ModuleTitle' ? module : `${module}/Page${page}`}`, { narration, music } = recordings({ module, page });
      const there = existsSync(folder) ? readdirSync(folder).filter((file) => /^(narration|ambient|theme)/.test(file)) : [];
      assert.deepEqual([music, narration].flatMap((file) => (file ? `src/audio/${file}.mp3` : [])).sort(), there.map((file) => `${folder}/${file}`).sort(), folder);
    }
  }
});

test('the host turns pages, skips missing ones, waits for a connection, lets the story rest under the menu, and waits after the song', async () => {
  const leaf = (script = '') => `<script>
    pelko = { everyTick: (call) => { requestAnimationFrame(call); return () => {}; }, rest: (yes) => { resting = yes; } };
    ${script}</script>`;
  const files = {
    'index.html': readFileSync('src/host/index.html'),
    'host.js': await hostScript(),
    'Content/ModuleTitle/ModuleTitle.html': leaf(`onclick = () => parent.invokeHostAction('MODULESTORY1A|Page0');`),
    'Content/ModuleStory1a/ModuleStory1a.html': leaf(),
    'Content/ModuleStory1c/ModuleStory1c.html': leaf(),
    'Content/ModuleStory3b/ModuleStory3b.html': leaf(),
    'Content/ModuleHud/ModuleHudMenu.html': leaf(),
    'Content/audio/ModuleStory1a/Page0/narration.mp3': readFileSync('src/audio/Common/pageTurn.mp3'),
  };
  const tab = await browser.newPage();
  await serve(tab, files);
  await tab.route('**/ModuleStory1c.html*', (route) => route.abort(), { times: 1 }); // no connection at the first attempt
  const seen = () => tab.locator('#pages iframe').last().contentFrame().locator(':root');
  const shows = (query: string) => tab.waitForFunction((wanted) => {
    const frames = document.querySelectorAll<HTMLIFrameElement>('#pages iframe');
    return frames.length === 1 && frames[0]!.src.includes(wanted);
  }, query);
  const say = (action: string) => tab.evaluate((words) => invokeHostAction(words), action);

  await tab.goto('http://book/index.html');
  await shows('ModuleTitle.html');
  assert.equal(await tab.locator('button:visible').count(), 0);
  await seen().click();
  await shows('ModuleStory1a.html?goto=0&narration=1&duration=0.');
  await tab.getByRole('button', { name: 'Menu' }).click();
  assert.equal(await seen().evaluate(() => 'resting' in window && window.resting), true);
  await say('NEXT');
  await say('READOFF');
  await tab.waitForTimeout(1200);
  await shows('goto=0');
  await say('CLOSE');
  assert.equal(await seen().evaluate(() => 'resting' in window && window.resting), false);
  await shows('ModuleStory1a.html?goto=1&narration=&duration=15');
  await say('NEXT');
  await shows('ModuleStory1c.html?goto=0');
  assert.match(tab.url(), /#ModuleStory1c\/0$/);
  await say('MODULESTORY3B|Page0');
  await shows('ModuleStory3b.html');
  await say('NEXT');
  await tab.getByRole('button', { name: 'Next page' }).click();
  await shows('ModuleTitle.html');
  await tab.close();
});
