/** Draws frames side by side on the book's own stage. Runs in the browser, for `look`. */
import type { Page } from '../src/book.ts';
import type { Symbols } from '../src/page/showcase.ts';
import { Actor, type Clip, clip, loadImage, picturesOf, type Row, Stage } from '../src/stage/index.ts';
import { longest, unstopped } from './scene.ts';

/** Clips by their names, or story pages by their numbers. */
export interface Wish { what: readonly string[]; frames: readonly number[]; scale: number; box: boolean }

const margin = 20;

export async function sheet(page: Page, library: Symbols, { what, ...how }: Wish): Promise<void> {
  await Promise.all(picturesOf(library).map(loadImage));
  for (const name of what) show(page, library, name, how);
  document.body.lastElementChild!.className = 'last';
}

function show(page: Page, library: Symbols, what: string, { frames, scale, box }: Omit<Wish, 'what'>): void {
  const story = /^\d+$/.test(what);
  if (!story && !library[what]) throw new Error(`Which clip? ${Object.keys(library).join(', ')}`);
  const actor = story ? new Actor(library[page.module]!) : alone(library[what]!, box);
  if (story) {
    actor.goTo(what);
    actor.stop();
  }
  unstopped(longest(actor));
  const [width, height] = story ? page.stage : size(library[what]!);
  const background = story && (document.body.dataset.background ?? page.backgrounds[0]);
  document.body.removeAttribute('data-background');
  for (let frame = 0; frame <= Math.max(...frames); frame++) {
    actor.tick();
    if (!frames.includes(frame)) continue;
    const figure = document.body.appendChild(document.createElement('figure')), canvas = figure.appendChild(document.createElement('canvas'));
    figure.append(`${what} ${frame}`);
    if (background) canvas.style.background = `url(images/${background}) 0 0 / 100% 100%`;
    const stage = new Stage(canvas, actor, width, height);
    stage.resize(scale, 1);
    stage.draw();
  }
}

const spaceOf = ({ space = [0, 0, 1024, 768] }: Clip) => space;
function size(part: Clip) {
  const [, , width, height] = spaceOf(part);
  return [width + 2 * margin, height + 2 * margin] as const;
}

/** The clip in its space, with a margin for what stands out of them. */
function alone(part: Clip, box: boolean): Actor {
  const [x, y, w, h] = spaceOf(part), frame: Row = ['#E0218A', `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`, 1];
  return new Actor(clip({ rows: [{ part: clip({ rows: [{ part }, ...(box ? [frame] : [])] }), x: margin - x, y: margin - y }] }));
}
