/** What a page plays. Nobody waits for a sound in vain, and no sound outlives its page. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import { browser, open } from './page.ts';

after(() => browser.close());

const library = `import { clip, turnClock } from './stage/index.ts'; turnClock(0); const symbols = { Test: clip({ rows: [] }) };`;
const files = { 'Test/song.mp3': readFileSync('src/audio/ModuleTitle/theme.mp3'), 'Test/short.mp3': readFileSync('src/audio/Common/tap.mp3') };

async function listen() {
  const tab = await open({ library, files });
  await tab.route('**/mute.mp3', () => {}); // never answers
  tab.heard.length = 0;
  return tab;
}

test('every sound reports its end once, also one that is missing or never answers; what was stopped does not', async () => {
  const tab = await listen();
  await tab.evaluate(() => {
    for (const file of ['short.mp3', 'lost.mp3', 'mute.mp3', 'song.mp3']) pelko.PG_PlayAudio(file, false, false, undefined, () => console.log(file));
    pelko.playSound('song.mp3', -1).whenOver = () => console.log('endless');
  });
  await tab.waitForFunction(() => pelko.sounding().length === 3 && pelko.sounding().every(({ element }) => element.currentTime || !element.readyState));
  assert.deepEqual(tab.heard.splice(0).sort(), ['lost.mp3', 'short.mp3']);
  await tab.evaluate(() => pelko.turnClock(2100));
  assert.deepEqual(tab.heard.splice(0), ['mute.mp3']);
  await tab.evaluate(() => { pelko.stopSounds(); pelko.turnClock(9000); });
  assert.deepEqual([tab.heard, await tab.evaluate(() => pelko.sounding().length)], [[], 0]);
  await tab.close();
});

test('a player that is done plays again: taps leave none behind', async () => {
  const tab = await listen();
  const many = await tab.evaluate(() => {
    for (let tap = 0; tap < 40; tap++) {
      pelko.PG_PlayAudio(`${tap % 2 ? 'song' : 'short'}.mp3`);
      if (tap % 3) audioList.at(-1)!.dispatchEvent(new Event('ended'));
    }
    return audioList.length;
  });
  assert.ok(many <= 8, `${many} players`);
  await tab.close();
});

test('the host’s window lends its players, for as long as the page is there', async () => {
  const tab = await listen();
  await tab.route('**/host.html', (route) => route.fulfill({ contentType: 'text/html', body: '<iframe src="Test/Test.html"></iframe>' }));
  await tab.goto('http://book/host.html');
  await tab.waitForFunction(() => 'exportRoot' in frames[0]!);
  const song = await tab.evaluateHandle(() => (frames[0] as Window & typeof globalThis).pelko.playSound('song.mp3').element);
  assert.ok(await song.evaluate((element) => element instanceof Audio));
  await tab.waitForFunction((element) => element.currentTime > 0, song);
  await tab.evaluate(() => document.querySelector('iframe')!.remove());
  assert.equal(await song.evaluate((element) => element.paused), true);
  await tab.close();
});
