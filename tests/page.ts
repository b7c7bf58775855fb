/** Opens pages for the tests, from memory: no build, no server. */
import type { Page as Tab } from 'playwright-core';
import type { Page } from '../src/book.ts';
import { pageDocument } from '../src/opening/document.ts';
import { openBrowser } from '../tools/browser.ts';
import { bridgeScript, script } from '../tools/scripts.ts';

const bridge = bridgeScript(), types = { html: 'text/html', js: 'text/javascript', svg: 'image/svg+xml', mp3: 'audio/mpeg', png: 'image/png' };
export const browser = await openBrowser();

const row: Page = { module: 'Test', folder: 'Test', kind: 'story', id: 'TEST', pages: 1, sounds: [], backgrounds: [], keepsShape: false, stage: [1024, 768] };

/** What the build finds out about a picture. */
const known = (file: string) => ({ file, double: file.replace('.', '@2x.'), top: '#000000', bottom: '#000000' });

type Content = string | Buffer;
type Files = Record<string, Content | Promise<Content>>; // a promise: it comes late, or never

/** Answers all that a tab asks for from memory; a sound from the asked byte on, so that it can be heard from any moment on. */
export const serve = (tab: Tab, files: Files) => tab.route('**', async (route) => {
  const path = new URL(route.request().url()).pathname.slice(1), body = await files[path.replace('@2x', '')];
  if (body === undefined) return route.fulfill({ status: 404 });
  const contentType = types[path.split('.').at(-1) as 'html'], from = /^bytes=(\d+)/.exec(route.request().headers().range ?? '')?.[1];
  if (!from) return route.fulfill({ body, contentType });
  const headers = { 'Content-Range': `bytes ${from}-${body.length - 1}/${body.length}` };
  return route.fulfill({ status: 206, headers, body: Buffer.from(body).subarray(Number(from)), contentType });
});

interface Wish {
  library: string; // a text that says what the page's `symbols` are, written as if it lay in src/
  page?: Partial<Page>;
  query?: string;
  host?: boolean;
  files?: Files;
  window?: { width: number; height: number };
  density?: number;
}

/** A page; `heard` collects what host and console get to hear, `hears` waits until they have heard this. */
export async function open({ library, page, query = '', host = true, files, window = { width: 1024, height: 768 }, density = 1 }: Wish) {
  const about = { ...row, ...page }, heard: string[] = [];
  const html = pageDocument(about, about.backgrounds.map(known)).replace('init()', 'opened = init()');
  const tab = await browser.newPage({ viewport: window, deviceScaleFactor: density });
  await serve(tab, {
    'libs/tarvelo-bridge.js': await bridge,
    'Test/Test.html': html,
    'Test/Test.js': await script(`
      import { publish } from './opening/index.ts'; import { picturesIn } from '../tools/reach.ts'; ${library};
      publish(${JSON.stringify(about)}, symbols, [...${JSON.stringify(about.backgrounds)}, ...picturesIn(symbols.Test)].map(${known}));`),
    ...files,
  });
  tab.on('console', (message) => /^(Failed to load|Canvas2D)/.test(message.text()) || heard.push(message.text()));
  tab.on('pageerror', (error) => heard.push(`error: ${error.message}`));
  await tab.addInitScript('window.__name = (it) => it;'); // what tsx adds to functions that travel to the page
  if (host) await tab.addInitScript("window.invokeHostAction = (action) => console.log('→ ' + action);");
  await tab.goto(`http://book/Test/Test.html${query}`, { waitUntil: 'domcontentloaded' });
  await tab.evaluate('new Promise((go) => { opened.finally(go); })'); // a fault is still heard as such
  const hears = async (line: string) => { while (!heard.includes(line)) await tab.waitForEvent('console'); };
  return Object.assign(tab, { heard, hears });
}
