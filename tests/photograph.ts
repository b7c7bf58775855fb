/**
 * What a child sees who reads a page, on one sheet. To look at a page in any window, and in any size:
 *
 *   npm run film -- ModuleStory3c 0 812x375
 */
import assert from 'node:assert/strict';
import { writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { book, type Page } from '../src/book.ts';
import { openBrowser } from '../tools/browser.ts';
import { script } from '../tools/scripts.ts';
import { opening } from './child.ts';

export const browser = await openBrowser();
const camera = script(`import * as camera from '../tests/camera.ts'; Object.assign(window, camera);`);
const prepared = `
  heard = []; invokeHostAction = (action) => heard.push(action);
  requestAnimationFrame = () => 0; // the child turns the clock
  delete Array.prototype.at; delete Object.hasOwn; // web views of 2021 lack them
  dice = 0; Math.random = () => (dice += 0.618) % 1;`;

/** Opens a story page as the host does, does something with it, and returns a picture of what it shows then. */
async function shot(page: Page, number: number, window: { width: number; height: number }, what: string, how: string, density = 1): Promise<Buffer> {
  const tab = await browser.newPage({ viewport: window, deviceScaleFactor: density }), faults: string[] = [];
  await tab.addInitScript(prepared);
  tab.on('pageerror', ({ message }) => faults.push(message));
  tab.on('requestfailed', (request) => {
    const why = request.failure()?.errorText;
    if (why !== 'net::ERR_ABORTED') faults.push(`${request.url()}: ${why}`); // a sound that falls silent stops loading
  });
  await tab.goto(pathToFileURL(`dist/Content/${page.folder}/${page.module}.html`) + opening(page, number));
  await tab.waitForFunction('window.exportRoot', undefined, { polling: 20 });
  await tab.addScriptTag({ content: await camera });
  await tab.evaluate(how);
  const picture = await tab.locator(what).screenshot();
  await tab.close();
  assert.deepEqual(faults, []);
  return picture;
}

/** Where the child taps and at the end, the page is seen in windows of these other widths, too. */
export const photograph = (page: Page, number: number, width: number, height: number, otherWidths: readonly number[] = []): Promise<Buffer> =>
  shot(page, number, { width, height }, 'main', `film(heard, ${JSON.stringify([width, ...otherWidths])})`);

/** Its first picture on a dense screen. */
export const glance = (page: Page, number: number, width: number, height: number): Promise<Buffer> =>
  shot(page, number, { width, height }, 'body', 'glance()', 2);

if (process.argv[1]?.endsWith('photograph.ts')) {
  const [module, number = '0', size = '812x375'] = process.argv.slice(2), page = book.find((one) => one.module === module);
  if (!page) throw new Error(`Which page? ${book.map(({ module }) => module).join(', ')}`);
  const [width, height] = size.split('x').map(Number), file = join(tmpdir(), `${module}-${number}-${size}.png`);
  await writeFile(file, await photograph(page, Number(number), width!, height!));
  await browser.close();
  console.log(file);
}
