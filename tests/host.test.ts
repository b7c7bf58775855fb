/** The book in a browser: the road through its pages, and a host that turns them. */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { after as atEnd, test } from 'node:test';
import { book } from '../src/book.ts';
import { address, after, bookmark, goesOn, hear, isBefore, mayGoOn, openAt, recordings } from '../src/host/road.ts';
import { hostScript } from '../tools/scripts.ts';
import { browser, serve } from './page.ts';

// One browser serves every test here, and each test closes only its own tabs. Node's `after` is
// imported as `atEnd` because the road exports an `after` of its own.
atEnd(() => browser.close());

/**
 * A module with two pages gives two places, such as `ModuleStory1a/0` and `ModuleStory1a/1`. The
 * same strings are the keys of `seconds` in `build`.
 */
const pages = book.filter(({ kind }) => kind === 'title' || kind === 'story').flatMap(({ module, pages }) => Array.from({ length: pages }, (_, page) => `${module}/${page}`));
/** As if these pages were there, each read aloud for so many seconds. */
const build = (places: readonly string[], seconds = 9) => ({ seconds: Object.fromEntries(places.map((place) => [place, /Title|2c/.test(place) ? 0 : seconds])), voices: ['ModuleStory1c/sounds/speech1.mp3'], parents: ['For parents', 'Hello!'] });
// The road reads this global, so it must be set before the first `openAt`. A test that puts a
// smaller or slower book here sets the full one again at its end, because the tests after it count
// on that.
globalThis.built = build(pages);

test('every action leads where it should', () => {
  // Each row gives the bookmark to start from, the actions in the order they are heard, parted by
  // spaces, and the bookmark expected at the end. A chapter named without a letter leads to its
  // first module, so `MODULESTORY2` ends at `ModuleStory2a`. The third part of a bookmark is the
  // question of the game: after `-1` and then `4`, the 4 stands.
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
    // `hear` hands back the next reading, so the actions are folded: each one works on what the
    // one before has left. The time is 0 throughout, as no row depends on it.
    assert.equal(bookmark(actions.split(' ').reduce((reading, action) => hear(reading, action, 0), openAt(from))), to, `${from} ${actions}`);
  }
  const next = ['#ModuleTitle/0', '#ModuleStory1a/0', '#ModuleStory1a/1', '#ModuleStory1b/0'].map((place) => openAt(place).place);
  // `slice(1)` shifts the list by one, so `next[i]` is the page just before `to`.
  for (const [i, to] of next.slice(1).entries()) {
    assert.deepEqual(after(next[i]!), to);
    assert.deepEqual([isBefore(next[i]!, to), isBefore(to, next[i]!)], [true, false]);
  }
  // The road is a ring: after its last page comes the cover again.
  assert.equal(after({ module: 'ModuleStory4g', page: 1 }).module, 'ModuleTitle');
  // `build` gives the game 0 seconds, hence `duration=0`, and a bookmark without a question
  // becomes `game=-1`.
  assert.equal(address(openAt('#ModuleStory2c/0')), 'Content/ModuleStory2c/ModuleStory2c.html?goto=0&narration=1&duration=0&game=-1');
  assert.match(address(openAt('#ModuleStory2c/0/3')), /game=3$/, 'a reload goes on with the same question');
  // With 20 seconds of narration, a page read without the narrator gets two thirds of that, 13.3.
  // For `ModuleStory1c` the same 20 seconds shrink only to 18, so its lower limit wins over the
  // two thirds.
  globalThis.built = build(pages, 20);
  assert.match(address(openAt('#ModuleStory1d/0', false)), /narration=&duration=13.3$/, 'who reads by himself is quicker');
  assert.match(address(openAt('#ModuleStory1c/0', false)), /duration=18$/, 'but not than the silence at the end');
  globalThis.built = build(pages);
});

test('the road leads past pages that are not there', () => {
  // With `ModuleStory1b` and `ModuleStory2a` left out, three things are checked: a bookmark to a
  // missing page opens the cover, the page after `1a/1` is `2b/0`, and a jump to the second
  // chapter lands on `2b/0`, the part of it that is there.
  globalThis.built = build(['ModuleTitle/0', 'ModuleStory1a/0', 'ModuleStory1a/1', 'ModuleStory2b/0']);
  const last = openAt('#ModuleStory2b/0');
  assert.equal(bookmark(openAt('#ModuleStory1b/0')), '#ModuleTitle/0');
  assert.deepEqual(after({ module: 'ModuleStory1a', page: 1 }), last.place);
  assert.equal(bookmark(hear(last, 'MODULESTORY2|Page0', 0)), '#ModuleStory2b/0');
  globalThis.built = build(pages);
});

test('a page is turned once, when it and the narrator are done, and never under the menu', () => {
  // Times are milliseconds. `heard` says which action comes when, `silentFrom` when the last voice
  // ends, and `turns` when the page must turn, with NaN for never. The page waits one second after
  // the latest of `NEXT`, the last voice and the closing of the menu: `NEXT` at 5000 turns at
  // 6000, silence from 9000 turns at 10000, and `CLOSE` at 8000 turns at 9000.
  const cases: [page: string, heard: Record<number, string>, silentFrom: number, turns: number][] = [
    ['1d', { 5000: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT', 5900: 'NEXT' }, 0, 6000],
    ['1d', { 5000: 'NEXT' }, 9000, 10000],
    ['1d', { 5000: 'NEXT', 5500: 'MENU', 6500: 'INFO', 7500: 'CLOSEINFO', 8000: 'CLOSE' }, 0, 9000],
    ['1d', { 5000: 'MENU', 6000: 'CLOSE' }, 0, Number.NaN],
    ['3b', { 5000: 'NEXT' }, 0, Number.NaN], // the song can be sung again
    ['1d', { 1000: 'READOFF', 5000: 'NEXT' }, 0, Number.NaN], // nobody knows how fast a parent reads
    ['1d', { 1000: 'READOFF', 5000: 'NEXT', 7000: 'READON' }, 9000, 10000],
  ];
  for (const [page, heard, silentFrom, turns] of cases) {
    let reading = openAt(`#ModuleStory${page}/0`), turned = Number.NaN;
    // Time goes in steps of 100 up to 20 seconds, so the times in the table must be multiples of
    // 100, or their action would never be heard.
    for (let now = 0; now < 20000 && Number.isNaN(turned); now += 100) {
      // The action is heard before the question whether to go on, so it already counts in its own
      // step.
      if (heard[now]) reading = hear(reading, heard[now]!, now);
      // Before `silentFrom` this difference is negative, which stands for a voice that is still
      // speaking.
      if (goesOn(reading, now - silentFrom, now)) turned = now;
    }
    // The strict `equal` compares as `Object.is` does, so NaN matches NaN and the rows that never
    // turn can be checked like the others.
    assert.equal(turned, turns, `${page} ${JSON.stringify(heard)}`);
    assert.equal(mayGoOn(reading, 0), reading.done !== undefined, 'from then on, an arrow');
  }
});

test('a child who begins a scene anew again and again gets an arrow, too', () => {
  // No `NEXT` is heard in these rows, so silence alone must bring the arrow. On `ModuleStory3c`
  // the limit lies between 40 and 46 seconds; on the last page of the story even 99 seconds bring
  // none.
  const cases: [page: string, silence: number, arrow: boolean][] = [
    ['ModuleStory3c/0', 40_000, false], ['ModuleStory3c/0', 46_000, true], ['ModuleStory4g/1', 99_000, false],
  ];
  for (const [page, silence, arrow] of cases) assert.equal(mayGoOn(openAt(`#${page}`), silence), arrow, `${page} ${silence}`);
});

test('every tune, every air and every bell in the book is heard on its page', () => {
  // The paths are relative to `src/audio` and keep their folders, which is how `recordings` names
  // them, only without the ending.
  const files = readdirSync('src/audio', { recursive: true, encoding: 'utf8' }).filter((file) => /(ambient|theme\w*|bell\d)\.mp3$/.test(file));
  const heard = pages.map((place) => recordings(openAt(`#${place}`).place)).flatMap(({ music, rings }) => [music, rings]).filter(Boolean);
  // Both lists are sorted but not freed of duplicates. So the test fails for a file that no page
  // plays, for a page that names a missing file, and also for a recording that two pages name.
  assert.deepEqual(heard.map((music) => `${music}.mp3`).sort(), files.sort());
});

/** Pages that do nothing but tell whether they rest, and who speaks there. Menu and panel are painted on their left half; at its rim they lead to the panel. */
const leaf = `<body style="margin: 0"><script>
  exportRoot = {};
  stage = { canvas: document.body };
  voices = [];
  readyState = 4;
  pelko = {
    everyTick: (call) => { requestAnimationFrame(call); return () => {}; },
    rest: (yes) => { resting = yes; },
    sounding: () => voices.map((src) => ({ element: { src, readyState, currentTime: 1, paused: false } })),
    PG_ReadOff: () => { readsAloud = false; },
  };
</script>`;
/**
 * The second script runs after the one of the leaf and replaces its `stage`. A tap at x 300 meets
 * paint and leaves the menu open, one at x 500 meets nothing and closes it, and one left of x 99
 * asks for the panel. The rim is noted when the finger goes down and used when it lifts, so both
 * events must reach the canvas.
 */
const overlay = `${leaf}<canvas width="800" height="600"></canvas><script>
  atRim = false;
  stage = { canvas: document.querySelector('canvas'), find: () => [] };
  stage.canvas.getContext('2d').fillRect(0, 0, 400, 600);
  stage.canvas.onpointerdown = ({ clientX }) => { atRim = clientX < 99; };
  stage.canvas.onpointerup = () => { if (atRim) parent.invokeHostAction('INFO'); };
</script>`;

/**
 * Loudspeakers that note what they play, and pause (‖) before it is over. A recording lasts five seconds, a noise none.
 * Strict ones are like a tablet's: they play only what was made, loaded or played under a finger that has not slid. What is `late` never comes.
 */
const speakers = `refusing = strict = slid = false;
all = [];
late = '';
const touched = () => !slid && ['click', 'touchend'].includes(event?.type);
Audio = class extends EventTarget {
  letIn = touched(); paused = true; ended = false; error = null; currentTime = 0; duration = 5; file = '';
  constructor() { super(); all.push(this); }
  set src(url) { this.file = url.replace(/.*audio.|Common.|Module|Story|Page0.|.mp3/g, ''); }
  hasAttribute() { return this.file !== ''; }
  removeAttribute() { this.was = this.file; this.file = ''; }
  load() { this.letIn ||= touched(); this.pause(); this.ended = false; }
  async play() {
    this.letIn ||= touched();
    if (refusing || (strict && !this.letIn)) throw Object.assign(new Error(), { name: 'NotAllowedError' });
    if (!this.paused) return;
    console.log('♪ ' + (this.playing = this.file));
    this.paused = !this.file.includes('/');
    if (this.file === late) this.dispatchEvent(new Event('waiting'));
    else if (!this.loop && !this.paused) this.timer = setTimeout(() => { this.paused = this.ended = true; this.dispatchEvent(new Event('ended')); }, 5000);
  }
  pause() {
    if (this.paused) return;
    this.paused = true;
    clearTimeout(this.timer);
    console.log('‖ ' + this.playing);
  }
};`;

/** Paper that notes which page turns, and whether it lay flat before: then it goes, or else it comes back. */
const paper = `const { animate } = Element.prototype;
Element.prototype.animate = function (...how) {
  const turning = animate.apply(this, how), isFlat = new DOMMatrix(getComputedStyle(this).transform).m11 === 1;
  console.log('↷ ' + /(\\w+).html.goto=(.)/.exec(this.src).slice(1).join('/') + (isFlat ? ' goes' : ' comes'));
  return turning;
};`;

/** The book with some pages, and what a test does with it. Its clock is turned by hand. */
async function openBook(places: readonly string[], at = '') {
  // `hasTouch` is needed because Playwright refuses `touchscreen.tap` without it.
  const tab = await browser.newPage({ viewport: { width: 1024, height: 768 }, hasTouch: true }), heard: string[] = [], turned: string[] = [];
  // The loudspeakers and the paper live in the browser and can reach the test only through the
  // console. Their first sign sorts the lines: ♪ and ‖ go to `heard`, ↷ goes to `turned`, each
  // list in the order of events.
  tab.on('console', (message) => {
    if (/^[♪‖]/.test(message.text())) heard.push(message.text());
    if (/^↷/.test(message.text())) turned.push(message.text());
  });
  // The clock and the scripts must be in place before `goto`: the host has to find the replaced
  // timers, `Audio` and `animate` when it starts. Init scripts run anew in every document, so they
  // also hold after a reload.
  await tab.clock.install();
  await tab.addInitScript(speakers + paper);
  // Two pages of one module become the same file, as `ModuleStory1a/0` and `ModuleStory1a/1` both
  // give `Content/ModuleStory1a/ModuleStory1a.html`. Only `goto` in the address tells them apart.
  await serve(tab, {
    'index.html': readFileSync('src/host/index.html'),
    'host.js': await hostScript(),
    'built.js': `built = ${JSON.stringify(build(places))}`,
    ...Object.fromEntries(places.map((place) => [place.replace(/(\w+).*/, 'Content/$1/$1.html'), leaf])),
    'Content/ModuleHud/ModuleHudMenu.html': overlay,
    'Content/ModuleHud/ModuleHudInfo.html': overlay,
  });
  await tab.goto(`http://book/index.html${at}`);
  // The page on top is the last iframe, since the next one lies beneath it and therefore comes
  // first. Playwright looks a locator up afresh at each use, so `seen` follows along when a page
  // has turned.
  const frame = (which: string) => tab.locator(which).contentFrame().locator(':root'), seen = frame('#pages iframe >> nth=-1');
  return {
    tab, heard, turned,
    say: (action: string) => tab.evaluate((words) => invokeHostAction(words), action),
    press: (name: string) => tab.getByRole('button', { name }).click(),
    /** Waits until this page alone is seen, and the next one lies beneath it. */
    shows: (page: string, next: string) => tab.waitForFunction((wanted) => {
      // The whole list is compared, so a page that is still on its way out, or a next one not yet
      // laid beneath, keeps the wait going.
      const frames = [...document.querySelectorAll<HTMLIFrameElement>('#pages iframe')].map(({ src }) => /(\w+)\.html\?goto=(\d)/.exec(src)?.slice(1).join('/'));
      return frames.join() === wanted;
    }, `${next},${page}`),
    // `resting` exists only after the host has called `rest` for the first time; until then the
    // answer is false.
    rests: () => seen.evaluate(() => 'resting' in window && window.resting),
    // The leaf reads both globals each time the host asks `sounding`, so the change counts from
    // the next question on. An empty name stands for silence.
    speaks: (voice: string, readyState = 4) => seen.evaluate((_, [file, readyState]) => { Object.assign(window, { voices: file ? [file] : [], readyState }); }, [voice, readyState] as const),
    over: () => tab.evaluate(() => document.body.dataset.over),
    /** Taps on the menu when it has wholly faded in. */
    tapMenu: async (x: number, y: number) => {
      await tab.waitForFunction(() => getComputedStyle(document.getElementById('menu')!).opacity === '1');
      await tab.touchscreen.tap(x, y);
    },
    // The ids come in the order of the document, which is what the expected lists and `at(-1)`
    // rely on.
    buttons: () => tab.locator('button').evaluateAll((all) => all.filter((one) => one.checkVisibility()).map(({ id }) => id)),
  };
}
/**
 * With `ModuleStory1b` left out the road runs card, landing, yard, and from there back to the
 * cover.
 */
const some = ['ModuleTitle/0', 'ModuleStory1a/0', 'ModuleStory1a/1', 'ModuleStory1c/0'] as const, [title, card, landing, yard] = some;

test('the host turns the pages, and the browser turns them back', async () => {
  const { tab, say, press, shows, rests, buttons, heard, turned } = await openBook(some);
  // The route fails once and then lets requests through, so the yard can appear beneath the
  // landing only if the host tries again.
  await tab.route('**/ModuleStory1c.html*', (route) => route.abort(), { times: 1 }); // no connection at the first attempt
  await shows(title, card);
  assert.deepEqual(await buttons(), []);
  await say('MODULESTORY1A|Page0');
  await shows(card, landing);
  await say('NEXT');
  // The narrator needs five seconds and the page stays one more, so six are just enough.
  await tab.clock.runFor(6000);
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
  await tab.clock.runFor(6000);
  await shows(landing, yard);
  await say('NEXT');
  await tab.clock.runFor(6000);
  await shows(yard, title);
  await say('NEXT');
  await press('Next page');
  await shows(title, card);
  // The two `1a/narration` in a row, without a pause between them, come from the reload: it drops
  // the old player before that can note anything, and the tap on the button starts a new one.
  assert.equal(heard.join(' '), '♪ Title/theme ♪ tap ♪ pageTurn ‖ Title/theme ♪ 1a/narration ♪ pageTurn ♪ 1a/Page1/narration ‖ 1a/Page1/narration ♪ pageTurn ♪ 1a/narration ♪ 1a/narration ♪ pageTurn ♪ 1a/Page1/narration ♪ pageTurn ♪ 1c/bell2 ♪ 1c/ambient ♪ tap ‖ 1c/bell2 ♪ pageTurn ‖ 1c/ambient ♪ Title/theme');
  // The reload adds no line, as nothing turns there. From the yard to the cover the road leads
  // back to an earlier page, so the cover comes instead of the yard going.
  assert.deepEqual(turned, [`↷ ${title} goes`, `↷ ${card} goes`, `↷ ${card} comes`, `↷ ${card} goes`, `↷ ${landing} goes`, `↷ ${title} comes`]);
  await tab.close();
});

test('an address that names no page leads to the cover, and Back from there to the page before', async () => {
  const { tab, shows } = await openBook(some, '#ModuleStory1a/0');
  await shows(card, landing);
  // The wrong address must not take the place of the card in the history, or Back would find
  // nothing to return to.
  await tab.evaluate(() => { location.hash = '#ModuleStory9z/0'; });
  await shows(title, card);
  await tab.goBack();
  await shows(card, landing);
  await tab.close();
});

test('under the menu the story rests; what the parents choose there is kept', async () => {
  const { tab, say, press, shows, rests, over, tapMenu, buttons, heard } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  await press('Menu');
  // `NEXT` is heard while the menu is open, and nine seconds are more than narrator and breath
  // need. The page must still be there, and the `NEXT` must be remembered for the arrow that comes
  // later.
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
  // Escape goes back one layer at a time: from the panel to the menu, and only then to the page.
  await tab.keyboard.press('Escape');
  assert.equal(await over(), 'menu');
  await tapMenu(300, 300);
  // The click moves the focus into the iframe of the menu. Keys pressed there do not reach the
  // outer document, so Escape has to work from inside as well.
  await tab.mouse.click(300, 300); // from now on the menu hears the keys
  await tab.keyboard.press('Escape');
  assert.equal(await over(), '');
  await tab.clock.runFor(9000);
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  await press('Next page');
  await shows(landing, yard);
  await tab.goBack();
  await shows(card, landing);
  await tab.reload();
  await press('Read on');
  await press('Menu');
  // The menu is a page of its own and knows nothing of the choice after a reload. The host has to
  // tell it again, here through `PG_ReadOff`.
  assert.equal(await tab.locator('#menu').contentFrame().locator(':root').evaluate(() => 'readsAloud' in window && window.readsAloud), false);
  // After the first pause `1a/narration` never returns, because `READOFF` was said before the menu
  // closed.
  assert.equal(heard.join(' '), '♪ 1a/narration ♪ menuOpen ‖ 1a/narration ♪ tap ♪ menuClose ♪ menuOpen ♪ menuOpen ♪ menuClose ♪ menuClose ♪ tap ♪ pageTurn ♪ pageTurn ♪ menuOpen');
  await tab.close();
});

test('while nobody looks at the book, it rests and is silent; then it goes on by itself', async () => {
  const { tab, press, rests, buttons, heard } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  await tab.evaluate('all.find(({ paused }) => !paused).currentTime = 2');
  for (const hidden of [true, false]) {
    // An own property hides the getter of the browser. It must be configurable, or the second
    // round could not define it again.
    await tab.evaluate((value) => { Object.defineProperty(document, 'hidden', { value, configurable: true }); }, hidden);
    // Here the book is already hidden but no event has told so; frames drawn in between must not
    // upset the order of pause and play.
    await tab.clock.runFor(100); // Safari draws before it tells
    await tab.evaluate(() => { document.dispatchEvent(new Event('visibilitychange')); });
    assert.equal(await rests(), hidden);
  }
  assert.equal((await buttons()).includes('readOn'), false);
  assert.equal(heard.join(' '), '♪ 1a/narration ‖ 1a/narration ♪ 1a/narration');
  await tab.close();
});

test('a recording whose line breaks while the book rests lets nobody else begin', async () => {
  const { tab, press, heard } = await openBook(some, '#ModuleStory1c/0');
  await press('Read on');
  await press('Menu');
  // On this page the narrator waits for the bell. His player fails while the menu is open, and
  // that must not start any sound before the menu closes.
  await tab.evaluate("all.find(({ file }) => file === '1c/narration').dispatchEvent(new Event('error'))");
  assert.equal(heard.join(' '), '♪ 1c/bell2 ♪ 1c/ambient ♪ menuOpen ‖ 1c/bell2 ‖ 1c/ambient');
  await tab.keyboard.press('Escape');
  // The first five entries are those compared above. Afterwards bell and air go on, and the
  // narrator who failed is not among them.
  assert.equal(heard.slice(5).join(' '), '♪ menuClose ♪ 1c/bell2 ♪ 1c/ambient');
  await tab.close();
});

test('when a phone rings or headphones are pulled out, the book waits for a tap or a key, and reads on from there', async () => {
  for (const [page, ...sounds] of [[card, '1a/narration'], [yard, '1c/bell2', '1c/ambient']] as const) {
    for (const key of [false, true]) {
      const { tab, press, rests, buttons, heard } = await openBook(some, `#${page}`);
      await press('Read on');
      await tab.getByRole('button', { name: 'Menu' }).waitFor(); // then nothing else happens
      // The pause comes from outside, past the host, and strikes one player only. On the yard the
      // other one must fall silent too, as the expected list shows.
      await tab.evaluate("first = all.find(({ paused }) => !paused); first.currentTime = 2; first.pause();");
      await tab.clock.runFor(100);
      assert.deepEqual([await rests(), (await buttons()).at(-1)], [true, 'readOn']);
      // A key on the headphones starts the player itself without touching the page, so the host
      // must notice this and let everything else go on.
      if (key) await tab.evaluate('first.play()');
      else await press('Read on');
      await tab.clock.runFor(100);
      assert.equal(await rests(), false);
      // For the yard this gives six entries: bell and air begin, both pause, both begin again.
      assert.deepEqual(heard, ['♪', '‖', '♪'].flatMap((sign) => sounds.map((sound) => `${sign} ${sound}`)));
      await tab.close();
    }
  }
});

test('after the last word, whoever speaks it, a page stays for a breath', async () => {
  const { tab, say, press, shows, speaks, turned } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  await shows(card, landing);
  // The voice belongs to the page, not to the host. It stops after 3000; at 3800 the breath of one
  // second is not over, at 4600 it is.
  await speaks('ModuleStory1c/sounds/speech1.mp3');
  await say('NEXT');
  await tab.clock.runFor(3000);
  await speaks('');
  await tab.clock.runFor(800);
  assert.deepEqual(turned, []);
  await tab.clock.runFor(800);
  await shows(landing, yard);
  await tab.close();
});

test('a book that was left for another site and comes back as it was begins its page anew', async () => {
  const { tab, press, buttons } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  // The wait is set up before the event is sent, or a quick reload could be missed.
  const anew = tab.waitForEvent('load');
  // `persisted` is how a browser says that the page comes out of its back/forward cache, with its
  // old state still in it.
  await tab.evaluate(() => { dispatchEvent(new PageTransitionEvent('pageshow', { persisted: true })); });
  await anew;
  assert.deepEqual([tab.url(), await buttons()], ['http://book/index.html#ModuleStory1a/0', ['readOn']]);
  await tab.close();
});

test('a child may drum on a page and on the keys: the browser, which counts, is asked to remember only what is new', async () => {
  const { tab, press, say, shows } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  await shows(card, landing);
  await tab.evaluate(() => {
    // Both ways of writing share three calls. Five rounds of tapping and opening the menu would
    // use them up if each wrote something, and the turn of the page at the end still needs its
    // own.
    let left = 3;
    for (const way of ['pushState', 'replaceState'] as const) {
      const keep = history[way].bind(history);
      history[way] = (...what) => {
        if (--left < 0) throw new Error('too often');
        keep(...what);
      };
    }
  });
  for (let i = 0; i < 5; i++) {
    await tab.touchscreen.tap(500, 300);
    await say('MENU'); // as where Enter is held down on its button
    await say('CLOSE');
  }
  await say('NEXT');
  await press('Next page');
  await shows(landing, yard);
  await tab.close();
});

test('after one tap all is heard, also where a browser asks for a finger at every player', async () => {
  for (const at of ['', '#ModuleStory1a/1']) {
    const { tab, say, press, shows, heard } = await openBook(some, at);
    await tab.evaluate('strict = true');
    if (at) await press('Read on');
    else {
      await shows(title, card);
      // The first tap slides and so lets no player in; only the second one does. The host must
      // therefore not take the first touch for the one that counts.
      for (const slides of [true, false]) {
        await tab.evaluate(`slid = ${slides}`);
        await tab.touchscreen.tap(500, 300);
      }
      await say('MODULESTORY1A|Page1');
      await shows(landing, yard);
    }
    await say('NEXT');
    await tab.clock.runFor(6000);
    await shows(yard, title);
    assert.match(heard.join(' '), /♪ 1a.Page1.narration ♪ pageTurn ♪ 1c.bell2 ♪ 1c.ambient$/);
    // `every` is true for an empty list, hence the look at the length first.
    assert.ok(await tab.evaluate(() => players!.length && players!.every((player) => 'letIn' in player && player.letIn)), 'what pages borrow, too');
    await tab.close();
  }
});

test('whoever is stuck at a question of the game gets an arrow; whoever plays on gets none', async () => {
  const { tab, say, press, buttons } = await openBook(['ModuleTitle/0', 'ModuleStory2c/0', 'ModuleStory2d/0'], '#ModuleStory2c/0');
  await press('Read on');
  // Each new question starts the silence anew. Together the rounds last 90 seconds and no arrow
  // comes, but 50 seconds without a new question bring it.
  for (const question of [0, 1, 2]) {
    await tab.clock.runFor(30_000);
    assert.deepEqual(await buttons(), ['menuButton'], `before question ${question}`);
    await say(`GAMENUMBER|${question}`);
  }
  await tab.clock.runFor(50_000);
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  await tab.close();
});

test('neither a bell that does not come on nor a voice that has stopped holds anybody up', async () => {
  const { tab, say, press, shows, speaks, heard } = await openBook(some, '#ModuleStory1c/0');
  // A late recording reports `waiting` and never ends. Within three seconds the host must give the
  // bell up and let the narrator begin, while the air plays on.
  await tab.evaluate("late = '1c/bell2'");
  await press('Read on');
  await tab.clock.runFor(3000);
  assert.equal(heard.join(' '), '♪ 1c/bell2 ♪ 1c/ambient ‖ 1c/bell2 ♪ 1c/narration');
  // Ready state 2 means that the player has no data beyond the present moment. It does not count
  // as paused, yet the page must turn as if nobody spoke.
  await speaks('ModuleStory1c/sounds/speech1.mp3', 2);
  await say('NEXT');
  await tab.clock.runFor(7000);
  await shows(title, card);
  await tab.close();
});

test('the menu opens at every moment; a finger means what it has touched there, never what lies above or beneath', async () => {
  const { tab, say, press, shows, over, tapMenu } = await openBook(some, '#ModuleStory1a/0');
  await press('Read on');
  await tab.waitForFunction(() => !document.getElementById('menuButton')!.hidden);
  // Opening and tapping happen in one go, before the menu can fade in. The spot at x 500 is
  // unpainted, so at any later time this tap would close the menu.
  await tab.evaluate(() => {
    invokeHostAction('MENU');
    const there = document.querySelector<HTMLIFrameElement>('#menu')!.contentWindow!;
    for (const type of ['pointerdown', 'pointerup']) there.dispatchEvent(new PointerEvent(type, { clientX: 500, clientY: 300 }));
  });
  assert.equal(await over(), 'menu', 'the second tap of a double one closes nothing');
  await tapMenu(48, 80); // the menu button lies beneath
  assert.equal(await over(), 'panel');
  await say('CLOSEINFO');
  await tapMenu(500, 300);
  assert.equal(await over(), '');
  await say('MENU');
  await tab.waitForFunction(() => getComputedStyle(document.getElementById('menu')!).opacity === '1');
  await tab.evaluate(() => {
    invokeHostAction('CLOSE');
    const canvas = document.querySelector<HTMLIFrameElement>('#menu')!.contentDocument!.querySelector('canvas')!;
    // The tap lands on the rim, where the canvas sends `INFO` by itself. The panel must stay shut
    // because the menu is already closing, though its iframe is still there.
    for (const type of ['pointerdown', 'pointerup']) canvas.dispatchEvent(new PointerEvent(type, { clientX: 48, clientY: 80, bubbles: true }));
  });
  assert.equal(await over(), '', 'a menu that closes takes no tap any more');
  // All three happen before the landing can appear, so `READOFF` arrives between two pages and
  // must be kept with the one that comes.
  await tab.evaluate(() => {
    invokeHostAction('NEXT');
    document.getElementById('arrow')!.click();
    invokeHostAction('READOFF');
  });
  await shows(landing, yard);
  assert.equal(await tab.evaluate(() => history.state.aloud), false, 'what is chosen while a page is on its way counts there');
  await say('NEXT');
  await press('Next page');
  await tab.clock.runFor(100);
  await say('MENU');
  await shows(yard, title);
  assert.equal(await over(), 'menu', 'also while a page turns');
  await tab.close();
});

test('one voice at a time; where no sound is let in, the arrow waits; a page that is broken holds nobody up', async () => {
  const { tab, say, press, shows, speaks, buttons, heard } = await openBook(some, '#ModuleStory1a/1');
  const broken = '**/ModuleStory1c.html*';
  // `replace` changes the first match only, which is the line that sets `exportRoot`. The page
  // loads without an error but never shows that it is ready.
  await tab.route(broken, (route) => route.fulfill({ contentType: 'text/html', body: leaf.replace('exportRoot', 'nothing') }));
  await press('Read on');
  await speaks('ModuleStory1c/sounds/speech1.mp3');
  await tab.clock.runFor(100);
  await speaks('');
  await say('NEXT');
  await press('Next page');
  assert.equal(await tab.locator('#arrow').getAttribute('aria-busy'), 'true', 'it has heard');
  await press('Menu');
  await say('CLOSE');
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  // From here each `play` is rejected as by a browser that allows no sound. That is why no
  // `pageTurn` follows in the list below, and why the page waits for the arrow instead of turning
  // by itself.
  await tab.evaluate('refusing = true');
  await tab.unroute(broken);
  await shows(yard, title);
  await say('NEXT');
  await tab.clock.runFor(9000);
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  assert.equal(heard.join(' '), '♪ 1a/Page1/narration ‖ 1a/Page1/narration ♪ tap ♪ menuOpen ♪ menuClose');
  await tab.close();
});

test('the arrow comes while somebody still speaks, not for the last moment before the page turns by itself', async () => {
  // After 1.6 seconds more, the first case stands at 2.6 of five seconds, with a long wait ahead,
  // so the arrow comes. The second stands at 5.6, and the page turns at 6 by itself.
  for (const [spoken, seen] of [[1000, ['menuButton', 'arrow']], [4000, ['menuButton']]] as const) { // of five seconds
    const { tab, say, press, buttons } = await openBook(some, '#ModuleStory1a/1');
    await press('Read on');
    await tab.clock.runFor(spoken);
    await say('NEXT');
    assert.deepEqual(await buttons(), ['menuButton']);
    await tab.clock.runFor(1600);
    assert.deepEqual(await buttons(), seen);
    await tab.close();
  }
});

test('where nobody hears the narrator, the reader decides when to go on, whoever else speaks', async () => {
  const { tab, say, press, speaks, buttons } = await openBook(some, '#ModuleStory1a/1');
  await press('Read on');
  // Only the property is set and no event is sent, so the host must look at the state of the
  // player. The voice of the page that ends afterwards must not pass for the narrator having
  // finished.
  await tab.evaluate("all.find(({ file }) => file === '1a/Page1/narration').error = {}");
  await speaks('ModuleStory1c/sounds/speech1.mp3');
  await tab.clock.runFor(100);
  await speaks('');
  await say('NEXT');
  await tab.clock.runFor(9000);
  assert.deepEqual(await buttons(), ['menuButton', 'arrow']);
  await tab.close();
});
