/** What a page plays. Nobody waits for a sound in vain, and no sound outlives its page. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import { inviteTap, PG_PlayAudio } from '../src/bridge/index.ts';
import { sounding } from '../src/sound/index.ts';
import { Actor, clip } from '../src/stage/index.ts';
import { browser, open } from './page.ts';
import { listen, run } from './rehearsal.ts';

after(() => browser.close());

/**
 * The clock is taken in hand while the page's script loads, so the tests decide by turnClock when
 * a waiting time is over.
 */
const library = `import { clip, turnClock } from './stage/index.ts'; turnClock(0); const symbols = { Test: clip({ rows: [] }) };`;
const song = readFileSync('src/audio/ModuleTitle/theme.mp3');
let comes: (song: Buffer) => void;
const late = new Promise<Buffer>((go) => { comes = go; }), never = new Promise<never>(() => {});
/**
 * All tests here share these files. Once `comes` has been called, late.mp3 is answered at once;
 * mute.mp3 never is, and lost.mp3, which is not listed, gets a 404.
 */
const files = { 'Test/song.mp3': song, 'Test/short.mp3': readFileSync('src/audio/Common/tap.mp3'), 'Test/late.mp3': late, 'Test/mute.mp3': never };

async function show() {
  const tab = await open({ library, files });
  // Empties the list in place, since the tab's listeners go on pushing into this same array.
  tab.heard.length = 0;
  return tab;
}

test('every sound reports its end once, also one that is missing or never answers; what was stopped does not', async () => {
  const tab = await show();
  await tab.evaluate(() => {
    for (const file of ['short.mp3', 'lost.mp3', 'mute.mp3', 'song.mp3']) pelko.PG_PlayAudio(file, false, false, undefined, () => console.log(file));
    pelko.playSound('song.mp3', -1).whenOver = () => console.log('endless');
  });
  await tab.hears('short.mp3');
  await tab.hears('lost.mp3');
  // Waits until each sound left has either begun to play or, like mute.mp3, has no data yet. The
  // short and the lost one must by then have reported, once each.
  await tab.waitForFunction(() => pelko.sounding().every(({ element }) => element.currentTime || !element.readyState));
  assert.equal(tab.heard.splice(0).length, 2);
  // Past two seconds the silent file is given up and reports its end, while the songs that do play
  // report nothing.
  await tab.evaluate(() => pelko.turnClock(2100));
  assert.deepEqual(tab.heard.splice(0), ['mute.mp3']);
  await tab.evaluate(() => { pelko.stopSounds(); pelko.turnClock(9000); });
  assert.deepEqual([tab.heard, await tab.evaluate(() => pelko.sounding().length)], [[], 0]);
  await tab.close();
});

test('who waits for a sound begins with it, two seconds later at the latest; what comes too late joins in', async () => {
  const tab = await show(), wait = (file: string) => tab.evaluate((name) => { pelko.registerSound(name, name); pelko.playSound(name).whenHeard = () => console.log(name); }, file);
  await wait('song.mp3');
  await tab.hears('song.mp3');
  await tab.evaluate(() => pelko.stopSounds());
  tab.heard.length = 0;

  await wait('late.mp3');
  await tab.evaluate(() => pelko.turnClock(1900));
  assert.deepEqual(tab.heard, []);
  // 1900 and 200 make 2100, just past the two seconds, so the waiting one begins without its
  // sound.
  await tab.evaluate(() => pelko.turnClock(200));
  assert.deepEqual(tab.heard, ['late.mp3']);
  await tab.evaluate(() => pelko.turnClock(5000));
  // Not awaited yet: the handler has to be in place before the song comes, and the promise
  // resolves only when the player seeks.
  const joins = tab.evaluate(() => new Promise<number>((go) => { pelko.sounding()[0]!.element.onseeking = ({ target }) => go((target as HTMLAudioElement).currentTime); }));
  comes(song);
  // 7100 ms have passed since the sound was asked for, and the first two seconds went by in
  // waiting. So it joins at about 5.1 seconds, which rounds to 5.
  assert.equal(Math.round(await joins), 5);
  await tab.close();
});

test('a player that is done plays again: taps leave none behind', async () => {
  const tab = await show();
  const many = await tab.evaluate(() => {
    for (let tap = 0; tap < 40; tap++) {
      pelko.PG_PlayAudio(`${tap % 2 ? 'song' : 'short'}.mp3`);
      // Taps 0, 3, 6 and so on, 14 of the 40, get no end. Even so no more than 8 players may be
      // there afterwards.
      if (tap % 3) audioList.at(-1)!.dispatchEvent(new Event('ended'));
    }
    return audioList.length;
  });
  assert.ok(many <= 8, `${many} players`);
  await tab.close();
});

test('the host’s window lends its players, for as long as the page is there; a page that is kept apart has its own', async () => {
  const tab = await show(), within = '<iframe src="http://book/Test/Test.html"></iframe>';
  // A route added later goes before the one that open() set, which would answer this address with
  // a 404.
  await tab.route('**/host.html', (route) => route.fulfill({ contentType: 'text/html', body: within }));
  // The page inside comes from `book`. Under `elsewhere` it has another origin and cannot reach
  // the window around it; under `book` it can. That round must be last, because the steps after
  // the loop need its lent player.
  for (const [host, lends] of [['elsewhere', false], ['book', true]] as const) {
    await tab.goto(`http://${host}/host.html`);
    await tab.evaluate(() => { players = [new Audio()]; });
    const page = tab.frames()[1]!;
    await page.waitForFunction(() => 'exportRoot' in window);
    await page.evaluate(() => pelko.PG_PlayAudio('song.mp3'));
    await page.waitForFunction(() => audioList[0]!.currentTime > 0);
    // Each window has its own Audio class, so a player made by the host is no instance of the
    // page's.
    assert.equal(await page.evaluate(() => audioList[0] instanceof Audio), !lends, host);
    // A lent player is taken out of the host's list, so none is left there.
    assert.equal(await tab.evaluate(() => players!.length), lends ? 0 : 1, host);
  }
  const song = await tab.evaluateHandle(() => (frames[0] as typeof globalThis.window).audioList[0]!);
  // The lent player belongs to the host's window and outlives the frame, so it would play on
  // unless the page silences it on leaving.
  await tab.evaluate(() => document.querySelector('iframe')!.remove());
  assert.equal(await song.evaluate(({ paused }) => paused), true);
  await tab.close();
});

test('when a tap begins a line anew, the same line falls silent first', () => {
  const heard = listen(), line = clip({
    frames: 3, labels: { speaks: 1 }, rows: [],
    scripts: { 0: (me) => inviteTap(me, 'speaks', { again: true }), 1: () => PG_PlayAudio('line.mp3'), 2: (me) => me.stop() },
  }), scene = new Actor(line);
  // The first tap comes at frame 0, the others at frame 2, where the clip has stopped. No tick
  // follows the third tap, so its line must begin within the tap itself. Three starts are heard,
  // but one sound is left.
  for (let tap = 0; tap < 3; tap++) {
    run(scene, tap ? 2 : 0);
    scene.tick();
    scene.whenTapped?.();
  }
  assert.deepEqual([heard, sounding().length], [['line.mp3', 'line.mp3', 'line.mp3'], 1]);
});
