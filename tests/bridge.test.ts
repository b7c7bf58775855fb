/** A page and its host: how it starts, what they tell each other, how it waits and invites. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import { browser, open } from './page.ts';

after(() => browser.close());

/** Two story pages: the first sends NEXT after its narration; on the second a square waits for a tap. */
const library = `
  import { clip, drawing } from './stage/index.ts';
  import { HA_Next, highlight, inviteTap, PG_ReadOrHighlight } from './bridge/index.ts';
  const box = drawing([0, 0, 100, 100], () => [['#336699', 'M0 0L100 0L100 100L0 100Z']]);
  const scene = clip({
    frames: 9, labels: { state2: 5 }, rows: [{ part: box, name: 'box', x: 100, y: 100 }],
    scripts: { 2: (me) => { me.stop(); highlight(me.find('box'), 0, 0, 100, 100); inviteTap(me, 'state2', { pulsing: me.find('box') }); }, 8: (me) => { me.stop(); HA_Next(); } },
  });
  const symbols = { box, scene, Test: clip({
    frames: 2, labels: { page1: 0, page2: 1 }, rows: [{ part: scene, name: 'scene', on: 1 }],
    scripts: { 0: (me) => { console.log('page 0'); me.stop(); PG_ReadOrHighlight(HA_Next); }, 1: () => console.log('page 1') },
  }) };`;
const start = ['PG_PageLoading', 'PG_PageLoaded'];

test('the query says which page to show and how long its narration is', async () => {
  const cases: [query: string, heard: string[], frame: number, wait: number, narration: boolean][] = [
    ['?goto=1&narration=1&duration=12.5', ['→ PAGENUMBER|1', 'page 1'], 1, 13000, true],
    ['?goto=page2&duration=0', ['→ PAGENUMBER|page2', 'page 1'], 1, 500, false],
    ['?duration=9&narration=false', ['page 0'], 0, 9500, true],
    ['?goto=0&duration=9', ['→ PAGENUMBER|0', 'page 0'], 0, 9500, false],
    ['?goto=1&goto=7&duration=9&narration', ['→ PAGENUMBER|7', 'page 0'], 0, 9500, false],
    ['?duration=9&goto=1#there', ['→ PAGENUMBER|1#there', 'page 0'], 0, 9500, false],
    ['?goto=constructor&__proto__=1&duration=9', ['→ PAGENUMBER|constructor', 'page 0'], 0, 9500, false],
    ['?duration=soon', ['page 0', '→ NEXT'], 0, Number.NaN, false],
  ];
  for (const [query, heard, frame, wait, narration] of cases) {
    const tab = await open({ library, query });
    await tab.waitForTimeout(150);
    assert.deepEqual(tab.heard, [...start, ...heard], query);
    assert.deepEqual(await tab.evaluate(() => [exportRoot.frame, waitDuration, hasNarration]), [frame, wait, narration], query);
    await tab.close();
  }
});

test('every action reaches the host in its own words', async () => {
  const tab = await open({ library, query: '?duration=9' });
  tab.heard.length = 0;
  await tab.evaluate(() => {
    const page = globalThis as unknown as Record<string, (argument?: string) => void>;
    const calls = [['HA_ModuleStory1a'], ['HA_ModuleStory1c', 'Page2'], ['HA_ModuleStory1d', 'undefined'], ['HA_ModuleStory3a', 'Page2'], ['HA_ModuleTitle'], ['HA_CloseInfo'], ['HA_PlayAudio', 'a.mp3'], ['HA_SetGameNumber', '-1'], ['HA_Debug', 'x']] as const;
    for (const [name, argument] of calls) page[name]!(argument);
  });
  assert.deepEqual(tab.heard, ['MODULESTORY1A|Page0', 'MODULESTORY1C|Page2', 'MODULESTORY1D|Page0', 'MODULESTORY3|Page0', 'MODULETITLE|Page0', 'CLOSEINFO', 'AUDIO|a.mp3', 'GAMENUMBER|-1'].map((action) => `→ ${action}`));
  await tab.close();
});

test('every page knows the sounds of the game, and loads none of them', async () => {
  const tab = await open({ library, query: '?duration=9' });
  const loaded = () => tab.evaluate(() => performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.mp3')).length);
  assert.deepEqual([await tab.evaluate(() => pelko.questionSounds.length), await loaded()], [19, 0]);
  await tab.close();
});

test('without a host, or with one that fails, the page goes on', async () => {
  const alone = await open({ library, query: '?goto=1', host: false });
  await alone.evaluate(() => pelko.HA_Next());
  assert.deepEqual(alone.heard.filter((line) => line.startsWith('[')), ['[Error] - The host did not take PAGENUMBER|1: invokeHostAction cannot be found', '[FATAL] Cannot connect to Tarvelo function']);
  await alone.evaluate(() => { Object.assign(window, { invokeHostAction: () => { throw new Error('not now'); } }); pelko.HA_Back(); });
  assert.match(alone.heard.at(-1)!, /^\[Error\] - .*not now$/);
  await alone.close();
});

test('a tap ends the invitation and plays on; early, double and stray taps do no harm', async () => {
  const tab = await open({ library, query: '?goto=1&duration=0' });
  const frame = () => tab.evaluate(() => exportRoot.find('scene').frame);
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 2);
  await tab.mouse.click(50, 50);
  assert.equal(await frame(), 2, 'a tap beside');
  await tab.mouse.move(150, 150);
  await tab.mouse.down();
  await tab.mouse.move(300, 300);
  await tab.mouse.up();
  assert.equal(await frame(), 2, 'a finger that slips off');
  assert.ok(await tab.evaluate(() => exportRoot.find('scene').find('box').wash > 0), 'it pulses');
  tab.heard.length = 0;
  await tab.mouse.dblclick(150, 150);
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 8);
  await tab.waitForTimeout(60);
  assert.deepEqual(tab.heard, ['load state2', 'cachex - 0', '→ NEXT']);
  assert.equal(await tab.evaluate(() => exportRoot.find('scene').find('box').wash), 0);
  await tab.close();
});

test('a thumb may rest on the page while another finger taps; two fingers never enlarge it', async () => {
  const tab = await open({ library, query: '?goto=1&duration=0' }), hand = await tab.context().newCDPSession(tab);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: [x: number, y: number][]) =>
    hand.send('Input.dispatchTouchEvent', { type, touchPoints: places.map(([x, y], id) => ({ x, y, id })) });
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 2);
  await touch('touchStart', [400, 400], [500, 400]);
  for (let wide = 20; wide < 200; wide += 20) await touch('touchMove', [400 - wide, 400], [500 + wide, 400]);
  await touch('touchEnd');
  assert.deepEqual(await tab.evaluate(() => [visualViewport!.scale, exportRoot.find('scene').frame]), [1, 2]);
  await touch('touchStart', [900, 700]);
  await touch('touchStart', [900, 700], [150, 150]);
  await touch('touchMove', [900, 700], [170, 150]);
  await touch('touchEnd');
  await tab.waitForFunction(() => exportRoot.find('scene').frame > 2);
  await tab.close();
});

test('calls wait for the narration; a tap drops one of them, a turned page all of its own', async () => {
  const tab = await open({ library, query: '?duration=0.1' }); // the first page waits 600 ms
  tab.heard.length = 0;
  await tab.evaluate(() => {
    pelko.PG_ReadOrHighlight(() => console.log('at once'), -5000);
    pelko.PG_ReadOrHighlight(undefined);
    console.log('first');
  });
  await tab.waitForTimeout(50);
  await tab.evaluate(() => {
    pelko.PG_SkipOtherHighlight();
    pelko.PG_ReadOrHighlight(() => console.log('dropped'), -500);
    pelko.PG_ReadOrHighlight(() => console.log('runs'), -400);
  });
  await tab.waitForTimeout(300);
  await tab.evaluate(() => { pelko.PG_SkipOtherHighlight(); pelko.HA_NavigateToPageNumber('page2'); pelko.PG_ReadOrHighlight(() => console.log('of the new page'), -500); });
  await tab.waitForTimeout(500);
  assert.deepEqual(tab.heard, ['first', 'at once', 'runs', '→ PAGENUMBER|page2', 'page 1', 'of the new page']);
  await tab.close();
});

test('a page that is turned falls silent, and begins anew when it is opened again', async () => {
  const tab = await open({ library, query: '?goto=1&duration=9', files: { 'Test/sound.mp3': readFileSync('src/audio/Common/pageTurn.mp3') } });
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 2);
  await tab.mouse.click(150, 150);
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 8);
  tab.heard.length = 0;
  await tab.evaluate(() => {
    pelko.PG_PlayAudio('sound.mp3', false, false, 0.5, pelko.HA_Next);
    pelko.HA_NavigateToPageNumber(0);
  });
  await tab.waitForTimeout(1000);
  await tab.evaluate(() => pelko.HA_NavigateToPageNumber(1));
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 2);
  await tab.mouse.click(150, 150);
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 8);
  assert.deepEqual(tab.heard, ['→ PAGENUMBER|0', 'page 0', '→ PAGENUMBER|1', 'page 1', 'load state2', 'cachex - 0', '→ NEXT']);
  await tab.close();
});

test('under the menu a page waits with its calls and its sounds', async () => {
  const tab = await open({ library, query: '?duration=9', files: { 'Test/long.mp3': readFileSync('src/audio/ModuleTitle/theme.mp3') } });
  tab.heard.length = 0;
  await tab.evaluate(() => pelko.PG_PlayAudio('long.mp3', false, false, 0.5));
  await tab.waitForFunction(() => audioList[0]!.currentTime > 0.1);
  await tab.evaluate(() => {
    pelko.PG_ReadOrHighlight(() => console.log('late'), -9300); // in 200 ms
    pelko.rest(true);
  });
  await tab.waitForTimeout(500);
  assert.deepEqual([tab.heard, await tab.evaluate(() => audioList[0]!.paused)], [[], true]);
  await tab.evaluate(() => pelko.rest(false));
  await tab.waitForTimeout(400);
  assert.deepEqual([tab.heard, await tab.evaluate(() => audioList[0]!.paused)], [['late'], false]);
  await tab.close();
});

test('missing pictures and sounds are named once, and the page opens without them', async () => {
  const torn = `import { clip, picture } from './stage/index.ts'; const gone = picture('gone.png', 9, 9); const symbols = { gone, Test: clip({ rows: [{ part: gone }] }) };`;
  const tab = await open({ library: torn, page: { sounds: ['lost'] } });
  await tab.evaluate(() => new Promise<void>((done) => pelko.playSound('lost')!.addEventListener('ended', () => { console.log('ended'); done(); })));
  assert.deepEqual(tab.heard.filter((line) => !line.startsWith('PG_')).sort(), ['ended', 'images/gone.png is missing', 'sounds/lost.mp3 is missing']);
  await tab.close();
});

test('the stage fits into every window, and taps find their way', async () => {
  const tab = await open({ library, query: '?goto=1' });
  await tab.waitForFunction(() => exportRoot.find('scene').frame === 2);
  for (const [width, height, left, top, scale] of [[844, 390, 162, 0, 0.5078125], [390, 844, 0, 275.75, 0.380859], [1366, 1024, 0.333, 0, 1.33333], [1180, 820, 43.333, 0, 1.067708]] as const) {
    await tab.setViewportSize({ width, height });
    await tab.waitForTimeout(50);
    const box = await tab.locator('#canvas').boundingBox();
    for (const [is, stated] of [[box!.x, left], [box!.y, top], [box!.width, 1024 * scale]] as const) assert.ok(Math.abs(is - stated) < 0.6, `${width} × ${height}: ${is}, not ${stated}`);
  }
  await tab.mouse.click(43.3 + 110 * 1.0677, 110 * 1.0677);
  await tab.waitForFunction(() => exportRoot.find('scene').frame > 2);
  await tab.close();
});
