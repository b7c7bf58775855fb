/** The scripts: one that all pages share, one for each page, one for the host. Classic ones, so that a page also opens from a file address. */
import { readFile } from 'node:fs/promises';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, type BuildOptions, type Plugin, transform } from 'esbuild';
import type { Page } from '../src/book.ts';
import { pack } from '../src/words/packed.ts';

const bundle = async (options: BuildOptions): Promise<string> => {
  const common: BuildOptions = { bundle: true, write: false, minify: true, format: 'iife', target: 'safari15', charset: 'utf8', logLevel: 'silent' };
  const { outputFiles } = await build({ ...common, ...options });
  return outputFiles![0]!.text;
};

/** The script that every page loads first. It leaves one global, `pelko`, with all that the rooms stage, sound, bridge and page offer. */
export const bridgeScript = () => bundle({ entryPoints: ['src/page/start.ts'] });

export const hostScript = () => bundle({ entryPoints: ['src/host/start.ts'] });

/** A page's own script hands over its row in the book, and the library. */
export const pageScript = (page: Page) => script(`
  import { publish } from './page/index.ts';
  import * as library from './pages/${page.module}/library.ts';
  publish(${JSON.stringify(page)}, library);`);

/** A script that comes after the shared one; `contents` stands in src/. */
export const script = (contents: string) => bundle({ stdin: { contents, resolveDir: 'src' }, plugins: [rooms, words, cast] });

/** What a page imports from the shared rooms is there already, as the global of the bridge script. */
const rooms: Plugin = {
  name: 'rooms',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /\/(stage|sound|bridge|page)\// }, () => ({ path: 'pelko', namespace: 'rooms' }));
    onLoad({ filter: /./, namespace: 'rooms' }, () => ({ contents: 'module.exports = pelko' }));
  },
};

/** A drawing does nothing until it is shown: those of the cast that a page leaves out drop out of its script. */
const cast: Plugin = {
  name: 'cast',
  setup({ onLoad }) {
    onLoad({ filter: /[\\/]cast[\\/].*\.ts$/ }, async ({ path }) => {
      const { code } = await transform(await readFile(path, 'utf8'), { loader: 'ts' });
      return { contents: code.replace(/(?:[=:] |\()(?=[\w.]+\()/g, '$&/* @__PURE__ */ ') };
    });
  },
};

/** A file called words.ts runs now, so that its page gets finished outlines instead of a font. */
const words: Plugin = {
  name: 'words',
  setup({ onLoad }) {
    onLoad({ filter: /[\\/]words\.ts$/ }, async ({ path }) => {
      const outlines = await import(pathToFileURL(path).href);
      return { contents: `
        import { unpack } from ${JSON.stringify(resolve('src/words/packed.ts'))};
        export const { ${Object.keys(outlines)} } = JSON.parse(unpack(${JSON.stringify(pack(JSON.stringify(outlines)))}));` };
    });
  },
};
