/** Builds dist/: every page whose library exists, the start page, the host for browsers. `npm run build ModuleTitle` builds that page only. */
import { existsSync } from 'node:fs';
import { mkdir, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { dirname, join, sep } from 'node:path';
import { book, type Page } from '../src/book.ts';
import { pageDocument, startDocument } from '../src/opening/document.ts';
import { built } from './built.ts';
import { about, picture } from './pictures.ts';
import { picturesIn } from './reach.ts';
import { bridgeScript, hostScript, pageScript } from './scripts.ts';

type Content = string | Buffer;

/**
 * Without modules everything is built and leftovers are cleared. With modules, only their pages
 * and the shared script are written, and the rest of dist/ stays as it is.
 */
export async function build(modules?: readonly string[]): Promise<void> {
  const pages = book.filter(({ module }) => existsSync(`src/pages/${module}/library.ts`) && (modules?.includes(module) ?? true));
  // Pages can share a folder. Each folder is built once, so its pictures and sounds are not
  // written by several pages at the same time.
  const folders = [...new Set(pages.map(({ folder }) => folder))];
  const work = [put('Content/libs/tarvelo-bridge.js', bridgeScript())];
  for (const folder of folders) work.push(buildFolder(folder, pages.filter((page) => page.folder === folder)));
  if (!modules) work.push(put('Content/index.html', startDocument()), copy('src/audio', 'Content/audio'), buildHost());
  // Waits for all the work even if some fails, so one run reports every fault. The exit comes
  // before the clearing: a failed build deletes nothing.
  const faults = (await Promise.allSettled(work)).filter((result) => result.status === 'rejected');
  for (const { reason } of faults) console.error(reason.errors ? reason.message : reason);
  if (faults.length) process.exit(1);
  if (!modules) await clear();
}

async function buildHost(): Promise<void> {
  await Promise.all([put('index.html', readFile('src/host/index.html')), put('host.js', hostScript()), put('built.js', `built = ${JSON.stringify(built())};`)]);
}

/** A folder of Content/: its pictures and sounds, and the pages that share them. */
async function buildFolder(folder: string, pages: readonly Page[]): Promise<void> {
  const from = `src/pages/${folder}`, to = `Content/${folder}`;
  // A picture is itself a module: star.png.ts is the source of star.png.
  const files = (await list(`${from}/pictures`)).filter((file) => /\.(png|jpg)\.ts$/.test(file)).map((file) => file.slice(0, -'.ts'.length));
  const drawn = await Promise.all(files.map((file) => about(folder, file)));
  await Promise.all([
    copy(`${from}/sounds`, `${to}/sounds`),
    ...drawn.map(({ file }) => put(`${to}/images/${file}`, picture(folder, file))),
    ...drawn.map(({ file, double }) => put(`${to}/images/${double}`, picture(folder, file, double))),
    ...pages.map(async (page) => {
      // The library must export its main clip under the module's own name. Backgrounds are added
      // to the pictures found in that clip, and the set drops those named twice.
      const { [page.module]: main } = await import(`../src/pages/${page.module}/library.ts`), shown = [...new Set([...page.backgrounds, ...picturesIn(main)])];
      const pictures = await Promise.all(shown.map((file) => about(folder, file)));
      await put(`${to}/${page.module}.html`, pageDocument(page, pictures));
      await put(`${to}/${page.module}.js`, pageScript(page, pictures));
    }),
  ]);
}

const list = async (folder: string) => (existsSync(folder) ? readdir(folder, { recursive: true }) : []);

async function copy(from: string, to: string): Promise<void> {
  await Promise.all((await list(from)).filter((file) => file.endsWith('.mp3')).map((file) => put(join(to, file), readFile(join(from, file)))));
}

/**
 * Filled by put and read by clear, which therefore may run only when all the writing is done.
 */
const made = new Set<string>();

/** Touches a file only where it changed. */
async function put(path: string, content: Content | Promise<Content>): Promise<void> {
  const file = join('dist', path), data = Buffer.from(await content);
  // Noted before the comparison, since an unchanged file is still needed and would otherwise be
  // cleared away.
  made.add(file);
  // A file that can't be read, such as one not there yet, counts as changed.
  if (await readFile(file).then((old) => old.equals(data), () => false)) return;
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, data);
}

/** What no source makes any more goes. */
async function clear(): Promise<void> {
  // The separator keeps a folder only for files inside it: dist/Content stays because of
  // dist/Content/index.html, but a folder dist/host would not stay because of dist/host.js.
  const needed = (path: string) => [...made].some((file) => file === path || file.startsWith(path + sep));
  const old = (await list('dist')).map((path) => join('dist', path)).filter((path) => !needed(path));
  // The list holds folders as well as what is in them, so a path may already be gone with its
  // folder; force lets that pass.
  await Promise.all(old.map((path) => rm(path, { recursive: true, force: true })));
}

// Other tools import build and call it themselves, so it starts by itself only when this is the
// script being run.
if (process.argv[1]?.endsWith('build.ts')) await build(process.argv.length > 2 ? process.argv.slice(2) : undefined);
