/** The menu and the parents' panel: what is pressed there, and what the host hears of it. */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { readToMeButton } from '../src/pages/ModuleHudMenu/library.ts';
import { Actor } from '../src/stage/index.ts';
import { browser, open } from './page.ts';
import { listen } from './rehearsal.ts';

// The browser starts as soon as page.ts is imported, so each test file that uses it has to close
// it after its last test.
after(() => browser.close());

/**
 * For both stage widths, the first and third window are limited by their height, the other two by
 * their width, so both ways of fitting are tried.
 */
const windows = [[1366, 1024], [820, 1180], [844, 390], [390, 844]] as const;
/**
 * The page that open() builds shows the symbol named Test, so the module's own symbol is handed
 * over under that name too. The window starts as large as the stage, at scale 1.
 */
const show = (module: string, kind: 'menu' | 'panel', width: number, query = '') => open({
  library: `import * as library from './pages/${module}/library.ts'; const symbols = { ...library, Test: library.${module} };`,
  page: { kind, stage: [width, 768] }, query, window: { width, height: 768 },
});
type Tab = Awaited<ReturnType<typeof show>>;
type Tap = readonly [what: string, x: number, y: number, action?: string];

/** What the host has heard, but for START. */
async function actions(tab: Tab): Promise<string[]> {
  await tab.evaluate(() => {}); // by then the last lines have come
  // The splice empties the list, so each call returns just what is new since the last one. Lines
  // that are no host action fall out as empty arrays.
  return tab.heard.splice(0).flatMap((line) => /^→ (?!START)(.*)/.exec(line)?.[1] ?? []);
}

/** Taps here and there, in every window. */
async function tapAround(tab: Tab, taps: readonly Tap[]): Promise<void> {
  // Has to be read before the first resize: only the window the tab was opened with is as wide as
  // the stage.
  const unit = tab.viewportSize()!.width;
  for (const [width, height] of windows) {
    await tab.setViewportSize({ width, height });
    // The smaller ratio lets the whole stage fit. A menu of 539 in a window of 390 × 844 gets 390
    // / 539, about 0.72, and not 844 / 768.
    const scale = Math.min(width / unit, height / 768), fits = (wide: number) => Math.abs(stage.canvas.getBoundingClientRect().width - wide) < 1;
    // Until the canvas has its new size, its bounding box would still be the old one and the taps
    // would go astray.
    await tab.waitForFunction(fits, unit * scale);
    const { x: left, y: top } = (await tab.locator('#canvas').boundingBox())!;
    for (const [what, x, y, action] of taps) {
      await tab.mouse.click(left + x * scale, top + y * scale);
      // Exactly one action may come, or none where the row states none; a tap that sends two fails
      // as well.
      assert.deepEqual(await actions(tab), action ? [action] : [], `${what}, ${width} × ${height}`);
    }
  }
}

test('every row of the menu sends its action, what lies between them none', async () => {
  const tab = await show('ModuleHudMenu', 'menu', 539);
  // The words and the switch are tapped once each, which turns the choice off and on again. So
  // every window finds the menu as the one before did, and the same list holds for all.
  await tapAround(tab, [
    ['above the rows', 210, 20], ['the heading', 206, 45], ['for parents', 20, 80, 'INFO'],
    ['read to me, by its words', 200, 200, 'READOFF'], ['by its switch', 320, 200, 'READON'],
    ['the caption', 206, 285], ['the cover', 400, 400, 'MODULETITLE|Page0'], ['between two rows', 210, 408],
    ['chapter 1', 60, 452, 'MODULESTORY1A|Page0'], ['chapter 2', 210, 539, 'MODULESTORY2|Page0'],
    ['chapter 3', 210, 627, 'MODULESTORY3|Page0'], ['chapter 4', 210, 750, 'MODULESTORY4|Page0'],
    ['left of the cross', 420, 80], ['the cross', 476, 80, 'CLOSE'], ['below the cross', 476, 160],
  ]);
  await tab.close();
});

test('only the cross closes the panel', async () => {
  const tab = await show('ModuleHudInfo', 'panel', 1024);
  await tapAround(tab, [['the words', 400, 400], ['left of the cross', 900, 100], ['the cross', 950, 127, 'CLOSEINFO'], ['the rim', 1000, 100]]);
  await tab.close();
});

test('a finger that slips from one thing to another presses neither; all that the host hears is that the menu is there', async () => {
  const tab = await show('ModuleHudMenu', 'menu', 539, '?goto=7');
  // From the words to the switch and back, both in one row, then from the cover to chapter 1: each
  // of these places sends an action when it is tapped properly.
  for (const [x, y, toX, toY] of [[60, 200, 320, 200], [320, 200, 60, 200], [210, 364, 210, 452]] as const) {
    await tab.mouse.move(x, y);
    await tab.mouse.down();
    await tab.mouse.move(toX, toY);
    await tab.mouse.up();
  }
  // Turns the clock on, so that an action that comes with a delay would be in the list as well.
  await tab.evaluate(() => pelko.turnClock(1700));
  assert.deepEqual(tab.heard.filter((line) => line.startsWith('→')), ['→ START']);
  await tab.close();
});

test('the switch shows what is chosen before anybody sees it, and every tap turns it', () => {
  const heard = listen();
  for (const looks of [['btnReadOn', 'btnReadOff', 'btnReadOn'], ['btnReadOff', 'btnReadOn']]) {
    // The choice has to stand before the row is made; a single tick later the row must already
    // show it.
    globalThis.hasNarration = looks[0] === 'btnReadOn';
    // A look counts as hidden only when its alpha is exactly 0; one without a value of its own is
    // shown. Comparing with a list of one proves that the other is hidden.
    const row = new Actor(readToMeButton), shown = () => ['btnReadOn', 'btnReadOff'].filter((name) => row.find(name).own?.alpha !== 0);
    row.tick();
    for (const look of looks) {
      assert.deepEqual(shown(), [look]);
      row.whenTapped?.();
    }
  }
  // The row that begins with the narration on is tapped three times, the other twice. Each tap
  // sends the opposite of what was shown.
  assert.deepEqual(heard, ['READOFF', 'READON', 'READOFF', 'READON', 'READOFF']);
});
