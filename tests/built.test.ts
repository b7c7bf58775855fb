/** The finished book, as the app takes it. */
import assert from 'node:assert/strict';
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { test } from 'node:test';
import { pathToFileURL } from 'node:url';
import { book } from '../src/book.ts';
import { openBrowser } from '../tools/browser.ts';

test('every page opens straight from its file, with all its pictures and sounds', async (t) => {
  const browser = await openBrowser(), faults: string[] = [];
  t.after(() => browser.close());
  // Pages that are not built yet are left out, so a book that is half built can be tried too; the
  // next line keeps an empty list from passing as a success.
  const files = book.map(({ folder, module }) => resolve(`dist/Content/${folder}/${module}.html`)).filter((file) => existsSync(file));
  assert.ok(files.length, 'nothing is built yet: npm run build');
  await Promise.all(files.map(async (file) => {
    const page = await browser.newPage();
    // Both listeners have to be there before the page is opened, or what fails while it loads goes
    // unheard.
    page.on('pageerror', (error) => faults.push(`${file}: ${error.message}`));
    page.on('requestfailed', (request) => faults.push(`${request.url()} is missing`));
    await page.goto(pathToFileURL(file).href);
    // The wait ends as soon as the page has set its root. A page that runs out of time becomes one
    // more fault, so the others are still tried and all faults are told together at the end.
    await page.waitForFunction('window.exportRoot', undefined, { timeout: 10_000 }).catch(() => faults.push(`${file} does not start`));
  }));
  assert.deepEqual(faults, []);
});
