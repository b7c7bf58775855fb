/**
 * A contact sheet, to look at: `npm run look -- ModuleStory1a Pelko_Ship 0,4,8 --box` draws frames of a clip,
 * `npm run look -- ModuleStory1a 1 100-160/4` every fourth of these frames of story page 1, and
 * `npm run look -- cast/pelko/feelings calm,sorry --scale 2` clips that no page has to show yet.
 *
 * It is called hundreds of times: so it is plain JavaScript, and needs no browser.
 */
import './install.js';
import { existsSync } from 'node:fs';
import { rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { parseArgs } from 'node:util';

const { values, positionals } = parseArgs({ options: { scale: { type: 'string' }, box: { type: 'boolean' } }, allowPositionals: true });
const [from = '', what = '0', frames = '0'] = positionals, room = existsSync(`src/${from}.ts`) ? from : `pages/${from}/library`;
if (!existsSync(`src/${room}.ts`)) {
  console.error(`There is no src/${room}.ts`);
  process.exit(1);
}

process.env.DISABLE_SYSTEM_FONTS_LOAD = '1'; // finding them takes longer than all the rest
const script = `node_modules/.cache/look-${process.pid}.mjs`, { build } = await import('esbuild');
const [{ createCanvas, GlobalFonts, Image, loadImage, Path2D }] = await Promise.all([import('@napi-rs/canvas'), build({
  stdin: { contents: `export { sheet } from './tools/contactSheet.ts'; export * as clips from './src/${room}.ts';`, resolveDir: '.' },
  outfile: script, bundle: true, platform: 'node', format: 'esm', packages: 'external', sourcemap: 'inline',
})]);
GlobalFonts.registerFromPath('node_modules/@fontsource/andika/files/andika-latin-400-normal.woff', 'captions');

// what the stage needs of a browser
const body = { dataset: {}, insertAdjacentHTML() {} }, createElement = () => createCanvas(1, 1);
Object.assign(globalThis, { window: globalThis, document: { body, createElement, getElementById: () => null }, Path2D, HTMLImageElement: Image });

process.setSourceMapsEnabled(true);
const { sheet, clips } = await import(`../${script}`).finally(() => rm(script));
const canvas = await sheet(clips, { from, what, frames, ...values }, loadImage);
const path = join(tmpdir(), `${[basename(process.cwd()), from, what, frames].join('-').replaceAll('/', '-').slice(0, 200)}.png`);
await writeFile(path, await canvas.encode('png'));
console.log(path);
process.exit();
