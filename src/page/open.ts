/** How a page starts: its main clip steps on the stage, and when its files have come, the clock begins to tick. */
import type { Page } from '../book.ts';
import { getUrlVars, PG_PageLoaded, PG_PageLoading } from '../bridge/index.ts';
import { loadSound, playSound, setVolume } from '../sound/index.ts';
import { Actor, type Clip, loadImage, picturesOn, Stage } from '../stage/index.ts';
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
  if (page.kind === 'story') PG_PageLoading();
  const first = new Actor({ ...symbols[page.module]!, scripts: {} });
  first.goTo(getUrlVars().goto ?? 0);
  const seen = [...page.backgrounds, ...picturesOn(first)].map(loadImage); // what comes later can wait
  await Promise.race([Promise.all([...seen, ...sounds]), new Promise((go) => setTimeout(go, patience))]);
  begin(page, symbols[page.module]!);
}

function begin({ kind, stage: size }: Page, clip: Clip): void {
  const main = new Actor(clip), canvas = element('canvas') as HTMLCanvasElement, stage = new Stage(canvas, main, ...size);
  Object.assign(window, { exportRoot: main, stage });
  try {
    if (kind === 'story') PG_PageLoaded();
    if (kind === 'menu') {
      const { goto } = getUrlVars();
      if (goto) main.goTo(goto);
      setVolume(0.65);
      stage.followMouse();
    }
  } finally { // a fault there leaves no page blank
    keepFitting(stage, [canvas, element('animation_container'), element('dom_overlay_container')]);
    stage.open();
  }
}

const element = (id: string) => document.getElementById(id)!;

/** Shows another picture behind the stage. */
export function showBackground(file: string): void {
  document.body.dataset.background = file;
}
