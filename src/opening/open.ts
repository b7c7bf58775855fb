/** How a page starts: its pictures load, its main clip steps on the stage, the clock begins to tick. */
import type { Page } from '../book.ts';
import { getUrlVars, hasHost, PG_PageLoaded, PG_PageLoading } from '../bridge/index.ts';
import { loadSound, playSound, registerSound } from '../sound/index.ts';
import { Actor, type Clip, everyTick, type ImageFile, loadImage, Stage } from '../stage/index.ts';
import { keepFitting } from './fit.ts';
import { settle } from './rest.ts';
import { type Symbols, showcase } from './showcase.ts';

declare global {
  var stage: Stage;
  var compositions: Record<string, { library: { symbols: ReturnType<typeof showcase> } }> | undefined;
}
const patience = 2000, moment = 200; // milliseconds that a page waits for its pictures, and then for an app
let page: Page | undefined, symbols: Symbols;
export let pictures: Promise<unknown>; // all of them, however long they take

/** Each page's own script hands in what the page is made of, and the image files that it shows. They begin to load at once. */
export function publish(row: Page, library: Symbols, files: readonly ImageFile[]): void {
  page = row;
  symbols = library;
  Object.assign(window, { compositions: { [page.id]: { library: { get symbols() { return showcase(library); } } } } });
  if (page.sounds.length) Object.assign(window, { playSound }); // a global only where there is something to play
  for (const id of page.sounds) registerSound(`sounds/${id}.mp3`, id);
  pictures = Promise.all(files.map(loadImage));
}

/** Before an app listens, no word goes out. Many can do so only when they have been told that the page has loaded. */
async function appListens(): Promise<void> {
  if (document.readyState !== 'complete') await new Promise((go) => window.addEventListener('load', go, { once: true }));
  for (let waited = 0; waited < moment && !hasHost(); waited += 10) await new Promise((go) => setTimeout(go, 10));
}

/** Called by the document when it is there. */
export async function init(): Promise<void> {
  if (!page) {
    console.error(`${document.title}.js is missing or broken`);
    return;
  }
  if (page.kind === 'story') PG_PageLoading();
  await Promise.race([Promise.all([pictures, appListens()]), new Promise((go) => setTimeout(go, patience))]);
  begin(page, symbols[page.module]!);
}

function begin({ kind, sounds, stage: size }: Page, clip: Clip): void {
  const main = new Actor(clip), canvas = element('canvas') as HTMLCanvasElement, stage = new Stage(canvas, main, ...size);
  const container = element('animation_container'), start = () => stage.open();
  Object.assign(window, { exportRoot: main, stage, anim_container: container, fnStartAnimation: start }); // the app can read them all
  try {
    if (kind === 'story') PG_PageLoaded();
    if (kind === 'menu') {
      const { goto } = getUrlVars();
      if (goto) main.goTo(goto);
      stage.followMouse();
    }
  } finally { // a fault there leaves no page blank
    keepFitting(stage, [canvas, container, element('dom_overlay_container')]);
    const drawn = everyTick((passed) => {
      if (!passed) return; // the first picture comes first
      drawn();
      for (const id of sounds) loadSound(`sounds/${id}.mp3`, id).catch(() => console.warn(`sounds/${id}.mp3 is missing`));
    });
    start();
    document.addEventListener('visibilitychange', settle);
  }
}

const element = (id: string) => document.getElementById(id)!;

/** Shows another picture behind the stage. */
export function showBackground(file: string): void {
  document.body.dataset.background = file;
}
