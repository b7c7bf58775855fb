/** A page and its host: how it starts, what they tell each other, how it waits and invites. No test waits: each turns the page's clock. */
import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import { browser, open } from './page.ts';

// Runs once when the tests of the file are over, failed or not. A test itself closes only its own
// tab.
after(() => browser.close());

/** Two story pages: the first sends NEXT after its narration; on the second a square waits for a tap. */
const library = `
  import { clip, drawing, turnClock } from './stage/index.ts';
  import { endPage, HA_Next, highlight, inviteTap, PG_ReadOrHighlight } from './bridge/index.ts';
  turnClock(0);
  const box = drawing([0, 0, 100, 100], () => [['#336699', 'M0 0L100 0L100 100L0 100Z']]);
  const scene = clip({
    frames: 9, labels: { state2: 5 }, rows: [{ part: box, name: 'box', x: 100, y: 100 }],
    scripts: { 2: (me) => { me.stop(); highlight(me.find('box'), 0); inviteTap(me, 'state2', { pulsing: me.find('box') }); }, 8: endPage },
  });
  const symbols = { box, scene, Test: clip({
    frames: 2, labels: { page1: 0, page2: 1 }, rows: [{ part: scene, name: 'scene', on: 1 }],
    scripts: { 0: (me) => { console.log('page 0'); me.stop(); PG_ReadOrHighlight(HA_Next); }, 1: () => console.log('page 1') },
  }) };`;
/**
 * The lines a page is heard to say first. Tests that compare from the opening on put them in
 * front; others empty the list before they look.
 */
const start = ['PG_PageLoading', 'PG_PageLoaded'];
/**
 * Read once for the whole file, and by a path from the working directory, so the tests must be run
 * from the root of the project.
 */
const sound = readFileSync('src/audio/Common/pageTurn.mp3'); // a second of it

type Tab = Awaited<ReturnType<typeof open>>;
/** Lets the page's time pass; returns what host and console have heard since. */
async function pass(tab: Tab, ms: number): Promise<string[]> {
  // All ticks pass inside this one call. The time is rounded to whole ticks of 33.3 ms: 34 makes
  // one, 200 makes six, and 0 makes none, which is how a test only collects what was heard. While
  // the page rests, no tick passes at all.
  await tab.evaluate((time) => pelko.turnClock(time), ms);
  // Empties the same array that the tab goes on filling, so a line is returned by one pass only
  // and a test compares just what came since the last.
  return tab.heard.splice(0);
}
/**
 * Six ticks. The scene needs them to reach frame 2, where its script stops it and invites; after a
 * tap there are three frames from state2 at 5 to endPage at 8.
 */
const waits = 200; // by then the square waits, and after a tap all is over
/**
 * The scene's own frame, not the root's: 2 means that the square waits. The scene stands on stage
 * only at the root's frame 1, so whoever asks must have opened or turned to that page.
 */
const frame = (tab: Tab) => tab.evaluate(() => exportRoot.find('scene').frame);

test('the query says which page to show and how long its narration is', async () => {
  // The wait is the duration in milliseconds and 500 more: 12.5 gives 13000, 0 gives 500, and
  // "soon" gives NaN. Narration counts as soon as it has some text, even "false", but not when it
  // is empty or absent. Of two gotos the last one holds, and a # belongs to the value before it.
  // The host is told the page as it was asked for, even where no such page exists and page 0
  // stays. Names that every object inherits, like constructor, must find no page either.
  const cases: [query: string, heard: string[], frame: number, wait: number, narration: boolean][] = [
    ['?goto=1&narration=1&duration=12.5', ['→ PAGENUMBER|1', 'page 1'], 1, 13000, true],
    ['?goto=page2&duration=0', ['→ PAGENUMBER|page2', 'page 1'], 1, 500, false],
    ['?duration=9&narration=false', ['page 0'], 0, 9500, true],
    ['?goto=0&duration=9', ['→ PAGENUMBER|0', 'page 0'], 0, 9500, false],
    ['?goto=1&goto=7&duration=9&narration', ['→ PAGENUMBER|7', 'page 0'], 0, 9500, false],
    ['?duration=9&goto=1#there', ['→ PAGENUMBER|1#there', 'page 0'], 0, 9500, false],
    ['?goto=constructor&__proto__=1&duration=9', ['→ PAGENUMBER|constructor', 'page 0'], 0, 9500, false],
    ['?calmSpace=0&game=0&duration=9', ['page 0'], 0, 9500, false],
    ['?duration=soon', ['page 0', '→ NEXT'], 0, Number.NaN, false],
  ];
  for (const [query, heard, frame, wait, narration] of cases) {
    const tab = await open({ library, query });
    // 150 ms are less than the shortest wait that is a number, 500, so no NEXT may be heard yet.
    // Only NaN lets it through: the clock takes what is no number as no wait.
    assert.deepEqual(await pass(tab, 150), [...start, ...heard], query);
    // Strict deepEqual holds NaN equal to NaN, so the last case can be compared like the others.
    assert.deepEqual(await tab.evaluate(() => [exportRoot.frame, waitDuration, hasNarration]), [frame, wait, narration], query);
    await tab.close();
  }
});

test('a host that asks for a page before all is there gets it then', async () => {
  // The call stands in the library's own script and so is made while the page still loads. It must
  // be kept, and carried out after the page of the query: the order of the expected lines shows
  // both.
  const tab = await open({ library: `${library} HA_NavigateToPageNumber('page2');`, query: '?goto=0' });
  assert.deepEqual(await pass(tab, 150), [...start, '→ PAGENUMBER|0', 'page 0', '→ PAGENUMBER|page2', 'page 1']);
  await tab.close();
});

test('an app that starts a page once more finds it no quicker', async () => {
  const tab = await open({ library, query: '?goto=1' });
  await tab.evaluate('fnStartAnimation()');
  // Two ticks, after which the scene stands at 1. If a second start made the clip tick twice at
  // each beat, it would be farther on by now.
  await pass(tab, 67);
  assert.equal(await frame(tab), 1);
  await tab.close();
});

test('the feelings game and the calm space begin where the host wishes', async () => {
  const calm = `
    import { clip, turnClock } from './stage/index.ts';
    turnClock(0);
    window.HA_InitGameOnPageLoad = () => console.log('game');
    const animClip = clip({ frames: 900, rows: [] }), Page0 = clip({ rows: [{ part: animClip, name: 'animClip' }] });
    const symbols = { Test: clip({ rows: [{ part: Page0, name: 'Page0' }] }) };`;
  // This library has its own clips, with the names Page0 and animClip, by which the page must find
  // the clip to send ahead.
  const tab = await open({ library: calm, query: '?goto=0&calmSpace=1&game=-1' });
  assert.deepEqual(await pass(tab, 70), [...start, '→ PAGENUMBER|0', 'Start calm space']);
  // After two ticks a clip played from its beginning could not be here: it was sent to a late one
  // of its 900 frames.
  assert.equal(await tab.evaluate(() => exportRoot.find('Page0').find('animClip').frame), 811);
  // The game was not among the lines of the first two ticks, so it begins later than the calm
  // space, but within the next thirty ticks.
  assert.deepEqual(await pass(tab, 1000), ['game']);
  await tab.close();
});

test('every action reaches the host in its own words', async () => {
  const tab = await open({ library });
  // Emptied in place, since the tab keeps this array; the lines of the opening don't count here.
  tab.heard.length = 0;
  // In strict mode, this is undefined in a function called by its bare name. So the host hears
  // something only if it is called as a method of the window, as some hosts may need.
  await tab.evaluate(`invokeHostAction = function (action) { 'use strict'; this.console.log('→ ' + action); }`);
  await tab.evaluate(() => {
    const page = globalThis as unknown as Record<string, (argument?: string) => void>;
    // The odd cases: the text "undefined" counts as no page and gives Page0, HA_ModuleStory3a
    // loses its letter and ignores the page it is given, and HA_Debug tells the host nothing. So
    // nine calls make eight actions.
    const calls = [['HA_ModuleStory1a'], ['HA_ModuleStory1c', 'Page2'], ['HA_ModuleStory1d', 'undefined'], ['HA_ModuleStory3a', 'Page2'], ['HA_ModuleTitle'], ['HA_CloseInfo'], ['HA_PlayAudio', 'a.mp3'], ['HA_SetGameNumber', '-1'], ['HA_Debug', 'x']] as const;
    for (const [name, argument] of calls) page[name]!(argument);
  });
  // The clock is not turned in between: these actions must reach the host at once, in the order of
  // the calls.
  assert.deepEqual(tab.heard, ['MODULESTORY1A|Page0', 'MODULESTORY1C|Page2', 'MODULESTORY1D|Page0', 'MODULESTORY3|Page0', 'MODULETITLE|Page0', 'CLOSEINFO', 'AUDIO|a.mp3', 'GAMENUMBER|-1'].map((action) => `→ ${action}`));
  await tab.close();
});

test('every page knows the sounds of the game, and loads none of them', async () => {
  const tab = await open({ library });
  // The browser keeps a list of all it has fetched for the page, so a sound loaded ahead of its
  // time would show up here.
  const loaded = () => tab.evaluate(() => performance.getEntriesByType('resource').filter(({ name }) => name.endsWith('.mp3')).length);
  assert.deepEqual([await tab.evaluate(() => pelko.questionSounds.length), await loaded()], [19, 0]);
  await tab.close();
});

test('an app that can listen only a moment after the page has loaded misses nothing', async () => {
  // This timer runs in real time, which turnClock doesn't move. Until it has fired there is nobody
  // to call, so the page number must be kept for the host and not dropped.
  const late = `${library} addEventListener('load', () => setTimeout(() => { globalThis.invokeHostAction = (action) => console.log('→ ' + action); }, 50));`;
  const tab = await open({ library: late, query: '?goto=1', host: false });
  assert.deepEqual(tab.heard, [...start, '→ PAGENUMBER|1', 'page 1']);
  await tab.close();
});

test('without a host, or with one that fails, the page goes on', async () => {
  const alone = await open({ library, query: '?goto=1', host: false });
  await alone.evaluate(() => pelko.HA_Next());
  // Only the lines with a bracket are compared, as the usual lines of the opening are heard as
  // well.
  assert.deepEqual(alone.heard.filter((line) => line.startsWith('[')), ['[Error] - The host did not take PAGENUMBER|1: invokeHostAction cannot be found', '[FATAL] Cannot connect to Tarvelo function']);
  // Should the host's error come through HA_Back, evaluate would reject and the test would end
  // here. It must be caught and only reported.
  await alone.evaluate(() => { Object.assign(window, { invokeHostAction: () => { throw new Error('not now'); } }); pelko.HA_Back(); });
  assert.match(alone.heard.at(-1)!, /^\[Error\] - .*not now$/);
  await alone.close();
});

test('a tap ends the invitation and plays on; early, double and stray taps do no harm', async () => {
  const tab = await open({ library, query: '?goto=1' });
  // Too early: the scene has not yet come to frame 2, where the square is told to listen. The
  // square covers 100 to 200 both ways, so 150 is its middle and 50 lies beside it.
  await tab.mouse.click(150, 150);
  await pass(tab, waits);
  await tab.mouse.click(50, 50);
  assert.equal(await frame(tab), 2, 'a tap beside');
  await tab.mouse.click(150, 150, { button: 'right' });
  assert.equal(await frame(tab), 2, 'the other button');
  // The finger goes 150 down and 150 across, about 212 in all and far more than the 24 that count
  // as still. So the thing under it at the end must be the one it went down on, and it isn't.
  await tab.mouse.move(150, 150);
  await tab.mouse.down();
  await tab.mouse.move(300, 300);
  await tab.mouse.up();
  assert.equal(await frame(tab), 2, 'a finger that slips off');
  assert.ok(await tab.evaluate(() => exportRoot.find('scene').find('box').wash > 0), 'it pulses');
  // Two taps in a row, yet each line is expected once: the first tap has to end the invitation
  // before the second comes.
  await tab.mouse.dblclick(150, 150);
  assert.deepEqual(await pass(tab, waits), ['load state2', 'cachex - 0', '→ NEXT']);
  assert.equal(await tab.evaluate(() => exportRoot.find('scene').find('box').wash), 0);
  await tab.close();
});

test('a finger that is lifted late has tapped what flew from under it, but nobody who has left the stage', async () => {
  const flight = `
    import { clip, drawing, turnClock } from './stage/index.ts';
    turnClock(0);
    const box = drawing([0, 0, 100, 100], () => [['#336699', 'M0 0L100 0L100 100L0 100Z']]);
    const symbols = { Test: clip({
      frames: 20, rows: [{ part: box, name: 'box', on: '0-14', x: 100, y: 100, moves: { 5: { x: 700 } } }],
      scripts: { 0: (me) => { me.find('box').whenTapped = () => console.log('tapped'); }, 19: (me) => me.stop() },
    }) };`;
  // The square jumps to 700 at frame 5 and leaves after frame 14. Nine ticks after the press it
  // has moved but is still there, and since the finger kept still, the tap is its own. After
  // eighteen it has gone, and the root that held it doesn't listen.
  for (const [lifted, heard] of [[300, ['tapped']], [600, []]] as const) {
    const tab = await open({ library: flight });
    await pass(tab, 34);
    await tab.mouse.move(150, 150);
    await tab.mouse.down();
    await pass(tab, lifted);
    await tab.mouse.up();
    assert.deepEqual(await pass(tab, 0), heard, `lifted after ${lifted} ms`);
    await tab.close();
  }
});

test('a whole hand taps like one finger, also when the tablet takes some of it for a palm; two fingers never enlarge the page', async () => {
  const tab = await open({ library, query: '?goto=1' }), hand = await tab.context().newCDPSession(tab);
  // A finger is known by its place in the list, so one that stays down must keep its position from
  // call to call. An empty list at the end lifts them all.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...places: [x: number, y: number][]) =>
    hand.send('Input.dispatchTouchEvent', { type, touchPoints: places.map(([x, y], id) => ({ x, y, id })) });
  await pass(tab, waits);
  // Both fingers stay at height 400, below the square. Spreading them must neither enlarge the
  // page nor count as a tap, so the scale remains 1 and the scene waits at 2.
  await touch('touchStart', [400, 400], [500, 400]);
  for (let wide = 20; wide < 200; wide += 20) await touch('touchMove', [400 - wide, 400], [500 + wide, 400]);
  await touch('touchEnd');
  assert.deepEqual([await tab.evaluate(() => visualViewport!.scale), await frame(tab)], [1, 2]);
  await touch('touchStart', [900, 700]);
  await touch('touchStart', [900, 700], [150, 150]);
  // Twenty to the side is less than 24, so this finger still counts as still. The other one rests
  // beside the square and must not spoil its tap.
  await touch('touchMove', [900, 700], [170, 150]);
  await tab.evaluate(() => {
    // A third finger goes down on the square and is taken back by the browser. Only its own press
    // may be forgotten, not that of the finger beside it.
    for (const type of ['pointerdown', 'pointercancel']) stage.canvas.dispatchEvent(new PointerEvent(type, { pointerId: 99, clientX: 160, clientY: 160 }));
  });
  await touch('touchEnd');
  assert.ok((await pass(tab, waits)).includes('→ NEXT'));
  await tab.close();
});

test('calls wait for the narration; a tap drops one of them, a turned page all of its own', async () => {
  // 0.1 seconds are 100 ms, and 500 are added. An adjustment is added to these 600: -5000 is over
  // at once, 2000 would take 2600 ms.
  const tab = await open({ library, query: '?duration=0.1' }); // the first page waits 600 ms
  const ask = (...calls: readonly (readonly [words: string, adjustment: number])[]) =>
    tab.evaluate((wishes) => { for (const [words, adjustment] of wishes) pelko.PG_ReadOrHighlight(() => console.log(words), adjustment); }, calls);
  await pass(tab, 0);
  await ask(['at once', -5000], ['never', 2000]);
  await tab.evaluate(() => { pelko.PG_ReadOrHighlight(undefined); console.log('first'); });
  // "first" comes before "at once": even a call whose wait is over is left to the next tick. In
  // that tick alarms go before the clips, hence "page 0" last.
  assert.deepEqual(await pass(tab, 50), ['first', 'at once', 'page 0']);
  await tab.evaluate(() => pelko.PG_SkipOtherHighlight());
  // They are due after 100 and 200 ms. The skip asked for above drops the one that comes first and
  // is then used up.
  await ask(['dropped', -500], ['runs', -400]);
  assert.deepEqual(await pass(tab, 150), []);
  assert.deepEqual(await pass(tab, 100), ['runs']);
  await tab.evaluate(() => { pelko.PG_SkipOtherHighlight(); pelko.HA_NavigateToPageNumber('page2'); });
  await ask(['of the new page', -500]);
  // 5000 ms are more than "never" needed, and more than page 0's own NEXT, so both went with their
  // page. The skip asked for before the turn went, too: it doesn't drop the new page's call.
  assert.deepEqual(await pass(tab, 5000), ['→ PAGENUMBER|page2', 'page 1', 'of the new page']);
  await tab.close();
});

test('a page that is left falls silent and pulses no more; shown again, it begins anew and ends anew', async () => {
  const tab = await open({ library, query: '?goto=1', files: { 'Test/sound.mp3': sound } });
  const turn = (page: number) => tab.evaluate((to) => pelko.HA_NavigateToPageNumber(to), page);
  const tapped = ['load state2', 'cachex - 0', '→ NEXT'];
  await pass(tab, waits);
  // Holds on to this very square, which can't be found from the root any more once its page has
  // been left.
  const left = await tab.evaluateHandle(() => exportRoot.find('scene').find('box'));
  await tab.evaluate(() => {
    document.body.append(document.createElement('audio')); // the host's
    pelko.PG_PlayAudio('sound.mp3', false, false, 0.5, pelko.HA_Next);
    pelko.delayHighlight(exportRoot.find('scene'), 0, 0, 9, 9, 500);
  });
  // The same page twice in a row, then by way of page 0: each time it must be shown from its
  // beginning, and a tap must give its lines once, without any left over from an earlier showing.
  for (const page of [1, 1, 0, 1]) {
    await turn(page);
    assert.deepEqual(await pass(tab, page ? waits : 0), [`→ PAGENUMBER|${page}`, `page ${page}`]);
    if (!page) continue;
    await tab.mouse.click(150, 150);
    assert.deepEqual(await pass(tab, 1000), tapped);
  }
  await turn(1);
  await pass(tab, waits);
  await tab.mouse.down();
  await turn(0);
  await tab.mouse.up();
  // The NEXT is page 0's own, sent by its script. A tap on the square would have been heard as
  // "load state2".
  assert.deepEqual(await pass(tab, waits), ['→ PAGENUMBER|0', 'page 0', '→ NEXT'], 'a finger that lay on the page before has tapped nothing');

  const wash = await left.evaluate((box) => box.wash);
  await pass(tab, 100);
  assert.equal(await left.evaluate((box) => box.wash), wash, 'nobody pulses on unseen');
  // The page's sound has stopped, and the one element in the document is the host's, which a page
  // that cleans up must leave alone.
  assert.deepEqual(await tab.evaluate(() => [audioList[0]!.paused, document.querySelectorAll('audio').length]), [true, 1]);

  // This host turns the page while HA_Next is still running, so the page must bear being turned
  // from within its own call. It logs without an arrow, hence the bare PAGENUMBER below.
  await tab.evaluate(() => Object.assign(window, { invokeHostAction: (action: string) => { if (action === 'NEXT') pelko.HA_NavigateToPageNumber(1); else console.log(action); } }));
  await turn(1);
  for (const page of [1, 1]) {
    assert.deepEqual(await pass(tab, waits), [`PAGENUMBER|${page}`, `page ${page}`], 'a host may turn the page at once');
    await tab.evaluate(() => pelko.HA_Next());
  }
  await tab.close();
});

test('under the menu, and while nobody sees it, a page waits with its calls and its sounds', async () => {
  const tab = await open({ library, query: '?duration=9', files: { 'Test/long.mp3': readFileSync('src/audio/ModuleTitle/theme.mp3') } });
  await tab.evaluate(() => {
    pelko.PG_PlayAudio('long.mp3');
    pelko.PG_ReadOrHighlight(() => console.log('late'), -9300); // in 200 ms
  });
  // Sound plays in real time, not by the page's clock, so here the test has to wait until it
  // really runs.
  await tab.waitForFunction(() => audioList[0]!.currentTime > 0);
  await pass(tab, 0);
  const paused = (rests: boolean) => tab.evaluate((yes) => { pelko.rest(yes); return audioList[0]!.paused; }, rests);
  assert.equal(await paused(true), true);
  assert.deepEqual(await pass(tab, 9000), []);
  // Plays a hidden window: the property is laid over the document's own, configurable so that it
  // can be set again, and the event is sent by hand.
  const hide = (yes: boolean) => tab.evaluate((value) => {
    Object.defineProperty(document, 'hidden', { value, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
    return audioList[0]!.paused;
  }, yes);
  // There are two reasons to rest, and the window's return ends only one of them.
  assert.deepEqual([await hide(true), await hide(false)], [true, true], 'the menu is still there');
  assert.equal(await paused(false), false);
  assert.deepEqual([await hide(true), await pass(tab, 9000)], [true, []]);
  const late = () => tab.evaluate(() => audioList[1]!.paused);
  await tab.evaluate(() => pelko.PG_PlayAudio('long.mp3'));
  assert.deepEqual([await late(), await hide(false), await late()], [true, false, false], 'what is to be played meanwhile waits, too');
  // 18000 ms were asked for during the two rests and none of them counted, so the 200 ms of the
  // late call run out only now.
  assert.deepEqual(await pass(tab, 200), ['page 0', 'late']);
  const begins = await tab.evaluate(() => {
    let anew = false;
    // Makes the first sound look finished and puts a flag in place of play, to see whether the end
    // of a rest would start it again.
    Object.defineProperties(audioList[0], { ended: { value: true }, play: { value: async () => { anew = true; } } });
    for (const rests of [true, false]) pelko.rest(rests);
    return anew;
  });
  assert.equal(begins, false, 'a sound that is over begins anew');
  await tab.close();
});

test('missing pictures and sounds are named once, and the page opens without them', async () => {
  const torn = `import { clip, picture } from './stage/index.ts'; const gone = picture('gone.png', 9, 9); const symbols = { gone, Test: clip({ rows: [{ part: gone }] }) };`;
  const tab = await open({ library: torn, page: { sounds: ['lost'] } });
  await tab.evaluate(() => new Promise<void>((done) => { pelko.playSound('lost').whenOver = () => { console.log('over'); done(); }; }));
  const named = ['over', 'images/gone.png is missing', 'sounds/lost.mp3 is missing'];
  // The lines come in whatever order the loads fail, so each is waited for by itself, and both
  // lists are sorted before they are compared. Comparing them whole also shows that nothing is
  // named twice.
  for (const line of named) await tab.hears(line);
  assert.deepEqual(tab.heard.filter((line) => !line.startsWith('PG_')).sort(), named.sort());
  await tab.close();
});

test('the stage fits into every window, and taps find their way', async () => {
  const tab = await open({ library, query: '?goto=1' });
  await pass(tab, waits);
  // The stage is 1024 by 768, takes the smaller of the two scales and stands in the middle. At 844
  // by 390 that is 390 / 768 = 0.5078, which makes it 520 wide and leaves 162 on each side.
  for (const [width, height, left, top, scale] of [[844, 390, 162, 0, 0.5078125], [390, 844, 0, 275.75, 0.380859], [1366, 1024, 0.333, 0, 1.33333], [1180, 820, 43.333, 0, 1.067708]] as const) {
    await tab.setViewportSize({ width, height });
    await tab.waitForFunction((wide) => Math.abs(stage.canvas.clientWidth - wide) < 1, 1024 * scale);
    const box = (await tab.locator('#canvas').boundingBox())!;
    for (const [is, stated] of [[box.x, left], [box.y, top], [box.width, 1024 * scale]] as const) assert.ok(Math.abs(is - stated) < 0.6, `${width} × ${height}: ${is}, not ${stated}`);
  }
  // The window still has the last size, 1180 by 820. The stage's point 110, 110, ten units inside
  // the square's corner, lies there at about 160.7, 117.4.
  await tab.mouse.click(43.3 + 110 * 1.0677, 110 * 1.0677);
  assert.ok((await pass(tab, waits)).includes('→ NEXT'));
  await tab.close();
});

test('a button gives way and comes back; the room gives way to the sky, then the sky to the room', async () => {
  const tab = await open({ library: `${library} import { layRoomAndSky } from './pages/ModuleStory4e/layers.ts'; Object.assign(window, { layRoomAndSky });` });
  const scales = await tab.evaluate(() => {
    pelko.PG_ButtonBounceAnimation(exportRoot);
    // The 10 ms more keep the rounding off its edge: 160 makes five ticks and 60 makes two, so
    // each move has had its full time. The second look goes on from the first.
    return [150, 50].map((ms) => { pelko.turnClock(ms + 10); return exportRoot.own?.scale?.[0]; });
  });
  assert.deepEqual(scales.map((scale) => scale?.toFixed(1)), ['0.8', '1.0']);
  await tab.evaluate('layRoomAndSky(); layRoomAndSky(); PG_CalmSpaceBackgroundStart(); PG_CalmSpaceBackgroundEnd();'); // the page is shown again
  // Returns one opacity for each layer, so two values also show that laying them twice has left
  // only one pair.
  const look = async (ms: number) => { await pass(tab, ms); return tab.locator('[data-background]').evaluateAll((layers) => layers.map((layer) => Number(getComputedStyle(layer).opacity).toFixed(1))); };
  // The looks add up: 1083, 2283 and 4083 ms. Start and end were asked for together, yet the sky
  // must have come fully before the room returns.
  assert.deepEqual([await look(1083), await look(1200), await look(1800)], [['0.5', '0.5'], ['0.0', '1.0'], ['1.0', '0.0']]);
  await tab.close();
});
