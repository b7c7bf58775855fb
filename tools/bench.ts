/** Measures every built page, or the pages that are named, and fails where a number is not held. */
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import { gzipSync } from 'node:zlib';
import { book, type Page } from '../src/book.ts';
import { openBrowser } from './browser.ts';
import { build } from './build.ts';
import { script } from './scripts.ts';
import { serve } from './serve.ts';
import { openWebKit } from './webkit.ts';

const limits = {
  'opens, ms': 300, 'tick, ms': 4, 'slowest 1 %, ms': 8, 'tick at density 2, ms': 10, 'tick in WebKit, ms': 5, 'scripts, KB': 100,
  'shared script, KB': 12, 'whole book, MB': 60,
};
type Numbers = Partial<Record<keyof typeof limits, number>>;

const content = 'dist/Content', shared = `${content}/libs/tarvelo-bridge.js`;
const ownScript = ({ folder, module }: Page) => `${content}/${folder}/${module}.js`;
const wanted = process.argv.length > 2 ? process.argv.slice(2) : undefined;
await build(wanted);
const pages = book.filter((page) => existsSync(ownScript(page)) && (wanted?.includes(page.module) ?? true));

const server = await serve(), browser = await openBrowser(), webkit = await openWebKit();
const mean = (times: readonly number[]) => times.reduce((sum, time) => sum + time, 0) / times.length;
/** Everything is measured twice, and each tick's quicker time counts: the machine may be busy with something else. */
const quicker = (times: readonly number[], others: readonly number[]) => times.map((time, i) => Math.min(time, others[i]!));
const packed = (file: string) => gzipSync(readFileSync(file)).length / 1024;
const size = (folder: string) => {
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0) / 1024 ** 2;
};

/** Notes in the page itself when its first drawing is painted: a question from outside comes a tenth of a second late. */
const watch = `window.invokeHostAction = () => {}; // as in the app
let made;
Object.defineProperty(window, 'stage', { get: () => made, set(stage) {
  made = stage;
  stage.draw = () => {
    delete stage.draw;
    stage.draw();
    stage.canvas.getContext('2d').getImageData(0, 0, 1, 1);
    window.drawn = performance.now();
  };
} });`;

const settling = 300; // milliseconds in which a browser that has opened a page is busy with itself

/** Opens a page: after how long its first drawing is there, and what a question to it is answered then. */
async function open(address: string, question: string, deviceScaleFactor = 1) {
  const page = await browser.newPage({ viewport: { width: 1024, height: 768 }, deviceScaleFactor });
  await page.addInitScript(watch);
  await page.goto(address);
  const drawn = await page.waitForFunction('window.drawn');
  await pause(settling);
  const result = { after: Number(await drawn.jsonValue()), times: await page.evaluate<number[]>(question) };
  await page.close();
  return result;
}

async function inWebKit({ goto, run }: NonNullable<typeof webkit>, address: string, measure: string): Promise<number[]> {
  await goto(address);
  while (!(await run('return Boolean(window.exportRoot)'))) await pause(50);
  return run(`${measure}; return times`);
}

async function numbers(page: Page): Promise<Numbers> {
  const address = `${server.address}${ownScript(page).slice('dist/'.length, -'js'.length)}html`;
  const measure = await script(`import { measure } from '../tools/measure.ts'; window.times = measure(${page.pages});`);
  const ticks = `${measure}; times`, first = await open(address, ticks), second = await open(address, ticks), fine = await open(address, ticks, 2);
  const times = quicker(first.times, second.times);
  return {
    'opens, ms': Math.min(first.after, second.after),
    'tick, ms': mean(times),
    'slowest 1 %, ms': times.sort((a, b) => a - b)[Math.floor(times.length * 0.99)],
    'tick at density 2, ms': mean(fine.times),
    ...(webkit && { 'tick in WebKit, ms': mean(quicker(await inWebKit(webkit, address, measure), await inWebKit(webkit, address, measure))) }),
    'scripts, KB': packed(shared) + packed(ownScript(page)),
  };
}

const results: Record<string, Numbers> = { book: { 'shared script, KB': packed(shared), 'whole book, MB': size(content) } };
for (const page of pages) {
  try {
    results[page.module] = await numbers(page);
  } catch (fault) {
    console.error(`${page.module} does not open: ${fault}`);
    process.exitCode = 1;
  }
}
await Promise.all([browser.close(), server.close(), webkit?.close()]);

for (const [name, row] of Object.entries(results)) {
  const told = Object.entries(row).map(([what, value]) => {
    const limit = limits[what as keyof Numbers];
    if (value > limit) process.exitCode = 1;
    return `${what} ${value.toFixed(1)}${value > limit ? ` (at most ${limit}!)` : ''}`;
  });
  console.log(`${name}: ${told.join(' · ')}`);
}
