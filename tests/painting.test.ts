/** The stage in a real browser: what it paints, and who feels a tap. */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { bridgeScript } from '../tools/scripts.ts';
import { type Feature, features, place } from './features.ts';
import { browser, open } from './page.ts';

after(() => browser.close());
const dot = '<svg xmlns="http://www.w3.org/2000/svg" width="30" height="30"><rect width="30" height="30" fill="#FF8800"/></svg>';

for (const density of [1, 2]) test(`every feature is painted as it should be, at pixel density ${density}`, async () => {
  const tab = await open({ library: `import { symbols } from '../tests/features.ts'`, files: { 'Test/images/dot.svg': dot }, density });
  await tab.evaluate(() => pelko.turnClock(200)); // all have come to their last frame
  // The looks are stated from each feature's own corner; place(i) moves them to where the feature
  // lies on the stage.
  const points = features.flatMap(({ looks }: Feature, i) => looks.map(([x, y]) => [x + place(i)[0], y + place(i)[1]]));
  // All pixels are fetched in one call. At density 2 a point at 30 is read at pixel 60, as the
  // canvas has twice as many.
  const found = await tab.evaluate(([list, size]) => list.map(([x, y]) => [...stage.canvas.getContext('2d')!.getImageData(x! * size, y! * size, 1, 1).data]), [points, density] as const);
  // Runs in the same order as the points were listed, because shift() takes the next pixel each
  // time.
  for (const { name, looks } of features) for (const [x, y, color] of looks) {
    // A colour without alpha counts as opaque: #FF8800 becomes 255, 136, 0, 255. No colour means
    // that nothing may be painted there. Up to 4 steps of difference per channel are allowed.
    const [r, g, b, a] = found.shift()!, stated = color ? (color + (color.length < 9 ? 'FF' : '')).match(/\w\w/g)!.map((part) => Number.parseInt(part, 16)) : [0, 0, 0, 0];
    assert.ok([r, g, b, a].every((value, i) => Math.abs(value! - stated[i]!) <= 4), `${name} at ${x}, ${y}: ${[r, g, b, a]}, not ${stated}`);
  }
  assert.deepEqual(tab.heard.filter((line) => !line.startsWith('PG_')), []);
});

test('a page that is left gives all its canvases back at once, for a tablet has little room; one that may come back keeps them', async () => {
  const witness = `canvases = []; { const { createElement } = document; document.createElement = (name) => {
    const one = createElement.call(document, name);
    if (name === 'canvas') canvases.push(one);
    return one;
  }; }`;
  // The witness stands before the bridge's own code, so that it notes the canvases made from then
  // on.
  const files = { 'Test/images/dot.svg': dot, 'libs/tarvelo-bridge.js': witness + await bridgeScript() };
  const tab = await open({ library: `import { symbols } from '../tests/features.ts'`, files });
  await tab.evaluate(() => pelko.turnClock(200));
  // The page that may come back goes first: it proves that more than nine canvases were noted and
  // that some keep their width. The list does not shrink, so the false of the second round can
  // only mean that every width is 0.
  for (const persisted of [true, false]) {
    await tab.evaluate((may) => window.dispatchEvent(new PageTransitionEvent('pagehide', { persisted: may })), persisted);
    assert.equal(await tab.evaluate('canvases.length > 9 && [stage.canvas, ...canvases].some(({ width }) => width)'), persisted);
  }
  await tab.close();
});
