/** The scripts: one that all pages share, one for each page, one for the host. Classic ones, so that a page also opens from a file address. */
import { readFile } from 'node:fs/promises';
import { pathToFileURL } from 'node:url';
import { parse } from 'acorn';
import { build, type BuildOptions, type Plugin, transform } from 'esbuild';
import type { Page } from '../src/book.ts';
import * as offered from '../src/opening/rooms.ts';
import type { ImageFile } from '../src/stage/index.ts';
import { inSteps } from '../src/words/steps.ts';

const bundle = async (options: BuildOptions): Promise<string> => {
  const common: BuildOptions = {
    bundle: true, write: false, minify: true, format: 'iife', target: 'safari15', charset: 'utf8', logLevel: 'silent', logOverride: { 'import-is-undefined': 'error' },
  };
  const { outputFiles } = await build({ ...common, ...options });
  return outputFiles![0]!.text;
};

/** The script that every page loads first. It leaves one global, `pelko`, with all that the rooms stage, sound, bridge and opening offer. */
export const bridgeScript = () => bundle({ entryPoints: ['src/opening/start.ts'] });

export const hostScript = () => bundle({ entryPoints: ['src/host/start.ts'] });

/** A page's own script hands over its row in the book, the library, and the image files that it shows. */
export const pageScript = (page: Page, pictures: readonly ImageFile[]) => script(`
  import { publish } from './opening/index.ts';
  import * as library from './pages/${page.module}/library.ts';
  publish(${JSON.stringify(page)}, library, ${JSON.stringify(pictures, ['file', 'double'])});`);

/** A script that comes after the shared one; `contents` stands in src/. */
export const script = (contents: string) => bundle({ stdin: { contents, resolveDir: 'src' }, plugins: [rooms, words, leftOut] });

/** What a page imports from the shared rooms is there already, in the global of the bridge script. Nothing else of them is. */
const rooms: Plugin = {
  name: 'rooms',
  setup({ onResolve, onLoad }) {
    const exported = Object.keys(offered).map((name) => `export const ${name} = /* @__PURE__ */ (() => pelko.${name})();`);
    onResolve({ filter: /^[./]+\/(stage|sound|bridge|opening)\// }, () => ({ path: 'src/opening/rooms.ts', namespace: 'offered by' }));
    onLoad({ filter: /./, namespace: 'offered by' }, () => ({ contents: exported.join('') }));
  },
};

/** A drawing or a scene does nothing until it is shown: those that a page leaves out drop out of its script. */
const leftOut: Plugin = {
  name: 'leftOut',
  setup({ onLoad }) {
    onLoad({ filter: /[\\/](cast|pages)[\\/].*\.ts$/ }, async ({ path }) => {
      const { code } = await transform(await readFile(path, 'utf8'), { loader: 'ts' });
      const statements = parse(code, { ecmaVersion: 'latest', sourceType: 'module' }).body.map((one) => (one.type === 'ExportNamedDeclaration' ? one.declaration : one));
      const values = statements.flatMap((one) => (one?.type === 'VariableDeclaration' ? one.declarations : [])).flatMap(({ init }) => init ?? []);
      const contents = values.reduceRight((text, { start, end }) => `${text.slice(0, start)}/* @__PURE__ */ (() => (${text.slice(start, end)}))()${text.slice(end)}`, code);
      return { contents };
    });
  },
};

/** A file called words.ts runs now, so that its page gets finished outlines instead of a font. */
const words: Plugin = {
  name: 'words',
  setup({ onLoad }) {
    onLoad({ filter: /[\\/]words\.ts$/ }, async ({ path }) => {
      const outlines = Object.entries(await import(pathToFileURL(path).href));
      const packed = (value: unknown) => JSON.stringify(value, (_, one) => (typeof one === 'string' ? inSteps(one) : one));
      return { contents: outlines.map(([name, value]) => `export const ${name} = ${packed(value)};`).join('') };
    });
  },
};
