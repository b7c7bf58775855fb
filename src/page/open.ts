/** How a page starts: its main clip steps on the stage, and when its files have come, the clock begins to tick. */
import type { Page } from '../book.ts';
import { getUrlVars, PG_PageLoaded, PG_PageLoading } from '../bridge/index.ts';
import { loadSound, playSound, setVolume } from '../sound/index.ts';
import { Actor, loadImage, picturesOn, Stage } from '../stage/index.ts';
import { keepFitting } from './fit.ts';
import { type Symbols, showcase } from './showcase.ts';

declare global {
  var stage: Stage;
}
const patience = 2000; // milliseconds that a page waits for its files
let page: Page | undefined, symbols: Symbols, sounds: Promise<unknown>[];

/** Each page's own script hands in what the page is made of, and the image files that it shows. They begin to load at once. */
export function publish(row: Page, library: Symbols, pictures: readonly string[]): void {
  page = row;
  symbols = library;
  Object.assign(window, { compositions: { [page.id]: { library: { symbols: showcase(library) } } } });
  if (page.sounds.length) Object.assign(window, { playSound });
  for (const file of [...page.backgrounds, ...pictures]) void loadImage(file);
  sounds = page.sounds.map((id) => loadSound(`sounds/${id}.mp3`, id).catch(() => console.warn(`sounds/${id}.mp3 is missing`)));
}

/** Called by the document when it is there. */
export async function init(): Promise<void> {
  if (!page) {
    console.error(`${document.title}.js is missing or broken`);
    return;
  }
  const main = new Actor(symbols[page.module]!), canvas = element('canvas') as HTMLCanvasElement;
  const stage = new Stage(canvas, main, ...page.stage);
  Object.assign(window, { exportRoot: main, stage });
  try {
    if (page.kind === 'story') {
      PG_PageLoading();
      PG_PageLoaded();
    }
    if (page.kind === 'menu') {
      const { goto } = getUrlVars();
      if (goto) main.goTo(goto);
      setVolume(0.65);
      stage.followMouse();
    }
  } finally { // what fails there leaves no page blank
    keepFitting(stage, [canvas, element('animation_container'), element('dom_overlay_container')]);
    const seen = picturesOn(main).concat(document.body.dataset.background ?? []).map(loadImage);
    await Promise.race([Promise.all([...seen, ...sounds]), new Promise((go) => setTimeout(go, patience))]);
    stage.open();
  }
}

const element = (id: string) => document.getElementById(id)!;

/** Shows another picture behind the stage. */
export function showBackground(file: string): void {
  document.body.dataset.background = file;
}
