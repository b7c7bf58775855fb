/** A page opens, whatever may be wrong with its files and scripts. */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { startDocument } from '../src/opening/document.ts';
import { showcase } from '../src/opening/showcase.ts';
import * as arrival from '../src/pages/ModuleStory1a/library.ts';
import { browser, open } from './page.ts';

after(() => browser.close());

const dot = '<svg xmlns="http://www.w3.org/2000/svg" width="60" height="60"><rect width="60" height="60" fill="#FF8800"/></svg>';
/**
 * A blue box from 0 to 60 and an orange picture from 100 to 160, so the points 30 and 130, at
 * height 30, lie in the middle of each. The clip stops at its first frame; the second is reached
 * only through the query.
 */
const library = `
  import { clip, drawing, picture } from './stage/index.ts';
  const box = drawing([0, 0, 60, 60], () => [['#336699', 'M0 0L60 0L60 60L0 60Z']]), dot = picture('dot.svg', 60, 60);
  const symbols = { Test: clip({ frames: 2, rows: [{ part: box }, { part: dot, x: 100 }], scripts: { 0: (me) => me.stop() } }) };`;

type Tab = Awaited<ReturnType<typeof open>>;
/**
 * At density 1, in a window of the stage's own size, a canvas pixel is a stage unit, so x needs no
 * scaling.
 */
const colorAt = (tab: Tab, x: number) => tab.evaluate((left) => [...stage.canvas.getContext('2d')!.getImageData(left, 30, 1, 1).data].join(), x);
const blue = '51,102,153,255', orange = '255,136,0,255', nothing = '0,0,0,0';

test('files that never come hold nobody up, and a picture that comes late is shown', async () => {
  // The route handler awaits this promise, so the request stays open without an answer or an
  // error.
  const never = new Promise<never>(() => {});
  // The promise runs its function at once, so `answer` is set before the page is opened.
  let answer!: (picture: string) => void;
  const files = { 'Test/images/dot.svg': new Promise<string>((come) => { answer = come; }), 'Test/images/sky.jpg': never, 'Test/sounds/song.mp3': never };
  const tab = await open({ library, files, page: { backgrounds: ['sky.jpg'], sounds: ['song'] } });
  // Waits for any paint at the box, by its alpha. The place of the picture must then still be
  // transparent, which proves that the page did not wait for it.
  await tab.waitForFunction(() => stage.canvas.getContext('2d')!.getImageData(30, 30, 1, 1).data[3]);
  assert.deepEqual([await colorAt(tab, 30), await colorAt(tab, 130)], [blue, nothing]);
  answer(dot);
  await tab.waitForFunction(() => stage.canvas.getContext('2d')!.getImageData(130, 30, 1, 1).data[3]);
  assert.equal(await colorAt(tab, 130), orange);
  await tab.close();
});

test('the start page shows one page after the other, whether it is asked itself or the page in it; they talk to its host', async () => {
  const tab = await open({ library, files: { 'index.html': startDocument() } });
  await tab.goto('http://book/index.html');
  // open() gives every frame a host function that logs with →. This one replaces it in the outer
  // window alone, and its ⇒ shows that the call arrived there.
  await tab.evaluate(() => { globalThis.invokeHostAction = (action) => console.log(`⇒ ${action}`); });
  // The number serves twice: frame 0 is the start page itself and asks for page 0, frame 1 is the
  // page within it and asks for page 1.
  for (const number of [0, 1]) {
    await tab.frames()[number]!.evaluate((page) => pelko.PG_Navigate(`Test/Test.html?goto=${page}`), number);
    await tab.hears(`⇒ PAGENUMBER|${number}`);
  }
  await tab.close();
});

test('a page whose script is missing names it', async () => {
  // open() spreads these files last, so this entry takes the place of the script it would build.
  const tab = await open({ library, files: { 'Test/Test.js': '' } });
  assert.deepEqual(tab.heard, ['Test.js is missing or broken']);
  await tab.close();
});

test('a scene that fails at its start is reported, and the page is seen all the same', async () => {
  // The query starts the scene at frame 1, the one whose script throws. The fault arrives in
  // `heard` through the tab's pageerror event.
  const tab = await open({ library: `${library} symbols.Test.scripts[1] = () => { throw new Error('torn'); };`, files: { 'Test/images/dot.svg': dot }, query: '?goto=1' });
  await tab.waitForFunction(() => stage.canvas.getContext('2d')!.getImageData(30, 30, 1, 1).data[3]);
  assert.ok(tab.heard.includes('error: torn'), tab.heard.join());
  await tab.close();
});

test('dense screens and large ones load their pictures in double size, others only the small ones', async () => {
  // The heights in device pixels are 768, 1080 and 1536; only the first gets the small file.
  for (const [density, height, file] of [[1, 768, 'dot.svg'], [1, 1080, 'dot@2x.svg'], [2, 768, 'dot@2x.svg']] as const) {
    const tab = await open({ library, files: { 'Test/images/dot.svg': dot }, page: { backgrounds: ['dot.svg'] }, density, window: { width: 1024, height } });
    assert.deepEqual(await tab.evaluate(() => [...new Set(performance.getEntriesByType('resource').flatMap(({ name }) => name.split('images/')[1] ?? []))]), [file]);
    await tab.close();
  }
});

test('the showcase tells who is on stage at a frame, and where', () => {
  const { spaceshipAnim } = showcase(arrival), landing = new spaceshipAnim!();
  landing.goTo('state3');
  // The order of the list counts as well, and a child without a name of its own must report
  // undefined.
  assert.deepEqual(landing.children.map(({ symbol, name, x }) => [symbol, name, x]), [
    ['ShipShadow', undefined, -53.55], ['Pelko_Ship_New', 'spaceshipClip', -50.4], ['TouchHere', undefined, 149.15],
  ]);
});
