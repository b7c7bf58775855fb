/** How a page starts: its files load, its main clip steps on the stage, the clock begins to tick. */
import type { Page } from '../book.ts';
import { getUrlVars, PG_PageLoaded, PG_PageLoading } from '../bridge/index.ts';
import { loadSound, playSound, setVolume } from '../sound/index.ts';
import { Actor, loadImage, picturesOf, prepare, Stage } from '../stage/index.ts';
import { keepFitting } from './fit.ts';
import { type Symbols, showcase } from './showcase.ts';

declare global {
  var stage: Stage;
}
const patience = 2000; // milliseconds that a page waits for its sounds
let page: Page, symbols: Symbols, loading: Promise<unknown>;

/** Each page's own script hands in what the page is made of. Its files begin to load at once. */
export function publish(row: Page, library: Symbols): void {
  page = row;
  symbols = library;
  Object.assign(window, { compositions: { [page.id]: { library: { symbols: showcase(library) } } } });
  if (page.sounds.length) Object.assign(window, { playSound });
  loading = load();
  const draw = setInterval(() => prepare(library[row.module]!, 8)); // meanwhile
  void loading.then(() => clearInterval(draw));
}

function load(): Promise<unknown> {
  const pictures = picturesOf(symbols).map((file) => loadImage(file).catch(() => console.warn(`images/${file} is missing`)));
  const sounds = page.sounds.map((id) => loadSound(`sounds/${id}.mp3`, id).catch(() => console.warn(`sounds/${id}.mp3 is missing`)));
  return Promise.all([...pictures, Promise.race([Promise.all(sounds), new Promise((go) => setTimeout(go, patience))])]);
}

/** Called by the document when it is there. */
export async function init(): Promise<void> {
  if (page.kind === 'story') PG_PageLoading();
  await loading;
  begin();
}

function begin(): void {
  const main = new Actor(symbols[page.module]!), canvas = element('canvas') as HTMLCanvasElement;
  const stage = new Stage(canvas, main, ...page.stage);
  Object.assign(window, { exportRoot: main, stage });
  if (page.kind === 'story') PG_PageLoaded();
  if (page.kind === 'menu') {
    const { goto } = getUrlVars();
    if (goto) main.goTo(goto);
    setVolume(0.65);
    stage.followMouse();
  }
  keepFitting(stage, [canvas, element('animation_container'), element('dom_overlay_container')]);
  stage.open();
}

const element = (id: string) => document.getElementById(id)!;

/** Shows another picture behind the stage. */
export function showBackground(file: string): void {
  document.body.dataset.background = file;
}
