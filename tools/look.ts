/**
 * A contact sheet, to look at: `npm run look -- ModuleStory1a Pelko_Ship 0,4,8 --scale 2 --box` draws frames of a clip,
 * `npm run look -- ModuleStory1a 1 0,150,300` frames of story page 1, and `npm run look -- cast/pelko/feelings calm,sorry`
 * clips of the cast, which no page has to show yet.
 */
import { existsSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { book } from '../src/book.ts';
import { openBrowser } from './browser.ts';
import { build } from './build.ts';
import { script } from './scripts.ts';
import { serve } from './serve.ts';

const options = { scale: { type: 'string', default: '1' }, box: { type: 'boolean', default: false } } as const;
const { values, positionals } = parseArgs({ options, allowPositionals: true });
const [module = '', what = '0', frames = '0'] = positionals, file = existsSync(`src/${module}.ts`);
const page = file ? book[0] : book.find((row) => row.module === module); // the cast borrows the first page's stage
if (!page) {
  console.error(`Which page? ${book.map((row) => row.module).join(', ')}`);
  process.exit(1);
}

await build([page.module]);
const wish = { what: what.split(','), frames: frames.split(',').map(Number), scale: Number(values.scale), box: values.box };
const server = await serve(), browser = await openBrowser(), sheet = await browser.newPage({ viewport: { width: 1600, height: 400 } });
sheet.on('pageerror', (error) => { console.error(error.message); process.exit(1); });
await sheet.goto(`${server.address}Content/${page.folder}/`);
await sheet.setContent(`<!DOCTYPE html><style>
  body { margin: 0; width: fit-content; background: #E8E2D0; font: 13px sans-serif }
  figure { display: inline-block; margin: 8px }
  canvas { display: block }
</style>`);
await sheet.addScriptTag({ url: '../libs/tarvelo-bridge.js' });
await sheet.addScriptTag({ content: await script(`
  import { sheet } from '../tools/sheet.ts';
  import * as library from './${file ? module : `pages/${module}/library`}.ts';
  sheet(${JSON.stringify(page)}, library, ${JSON.stringify(wish)});`) });
await sheet.waitForSelector('figure.last');

const path = join(tmpdir(), `${module.replaceAll('/', '-')}-${what}.png`);
await sheet.locator('body').screenshot({ path });
console.log(path);
await browser.close();
await server.close();
