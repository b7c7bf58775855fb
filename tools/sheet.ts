/** Draws frames side by side on the book's own stage, for `look`. */
import { book } from '../src/book.ts';
import type { Symbols } from '../src/page/showcase.ts';
import { Actor, clip, type Pair, type Row, Stage } from '../src/stage/index.ts';
import { loaded } from '../src/stage/pictures.ts';
import { picture } from './pictures.ts';
import { picturesIn } from './reach.ts';
import { longest, unstopped } from './scene.ts';

/**
 * What is asked for comes as text, as typed: sheet() turns frames and scale into numbers itself.
 */
interface Wish {
  from: string; // a page, or a file of drawings
  what: string; // clips by their names, or story pages by their numbers
  frames: string;
  scale?: string; // as large as the sheet allows, where nothing is said
  box?: true;
}
/**
 * The size is in the clip's own units, before any zoom. The number in most caps the zoom that
 * sheet() works out, and behind names an image file to lay under the stage.
 */
interface Shown { name: string; actor: Actor; size: Pair; most: number; behind?: string | undefined }

const side = 1500, gap = 8, line = 16, margin = 20;

/** '0,150' are two frames, '100-160/4' is every fourth one of a stretch. */
const framesOf = (text: string) => text.split(',').flatMap((piece) => {
  // A lone '150' leaves to equal to from, so it yields one frame. '100-160/4' gives 100, 160 and
  // 4: floor(60 / 4) + 1 is 16 frames, from 100 up to and including 160.
  const [from = 0, to = from, step = 1] = piece.split(/[-/]/).map(Number);
  return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
});

export async function sheet(clips: Symbols, { from, what, frames, scale, box }: Wish, open: (data: Buffer) => Promise<HTMLImageElement>) {
  // A file of drawings matches no module, so the first page of the book stands in and lends its
  // folder for the image files.
  const page = book.find(({ module }) => from.split('/').includes(module)) ?? book[0]!, wanted = framesOf(frames);
  const shown = what.split(',').map((name): Shown => {
    // Only digits mean a story page; any other name is looked up among the clips.
    if (!/^\d+$/.test(name)) return { name, ...alone(clips, name, box) };
    const actor = new Actor(clips[page.module]!);
    actor.goTo(name);
    actor.stop();
    return { name, actor, size: page.stage, most: 1, behind: document.body.dataset.background ?? page.backgrounds[0] };
  });
  // Where there is no background, the empty list adds nothing to the files.
  const files = new Set(shown.flatMap(({ actor, behind = [] }) => picturesIn(actor.clip).concat(behind)));
  // All images must be in loaded before the loop below, which draws without waiting for anything.
  await Promise.all([...files].map(async (file) => loaded.set(file, await open(await picture(page.folder, file)))));

  // The largest width and height among all that is shown, so that every cell has the same size.
  const [width, height] = [0, 1].map((i) => Math.max(...shown.map(({ size }) => size[i]!))) as [number, number], count = shown.length * wanted.length;
  const across = squarest(width, height, count), down = Math.ceil(count / across);
  // Four frames of 1024 by 768 go two across and two down: the width allows (750 - 8) / 1024,
  // about 0.72, the height about 0.95, so 0.72 wins. A given scale overrides the cap in most too.
  const fitting = Math.min((side / across - gap) / width, (side / down - gap - line) / height, ...shown.map(({ most }) => most)), zoom = Number(scale ?? fitting);
  const cell = [width * zoom + gap, height * zoom + gap + line] as const;
  const canvas = Object.assign(document.createElement('canvas'), { width: across * cell[0], height: down * cell[1] }), c = canvas.getContext('2d')!;
  c.fillStyle = '#E8E2D0';
  c.fillRect(0, 0, canvas.width, canvas.height);
  c.fillStyle = '#000000';
  c.font = '13px captions';
  let i = 0;
  for (const { name, actor, size, behind } of shown) {
    const stage = new Stage(document.createElement('canvas'), actor, ...size);
    stage.resize(zoom, 1);
    // This comes after goTo and before the first tick: longest() still needs the scripts to
    // compare by, and from here on they must not halt the scene.
    unstopped(longest(actor));
    // Each tick builds on the one before, so unwanted frames are played too, just not drawn. Cells
    // therefore fill in rising order of frames, whatever order was asked for.
    for (let frame = 0; frame <= Math.max(...wanted); frame++) {
      actor.tick();
      if (!wanted.includes(frame)) continue;
      const x = (i % across) * cell[0] + gap / 2, y = Math.floor(i / across) * cell[1] + gap / 2;
      stage.draw();
      if (behind) c.drawImage(loaded.get(behind)!, x, y, stage.canvas.width, stage.canvas.height);
      c.drawImage(stage.canvas, x, y);
      c.fillText(`${name} ${frame}`, x, y + stage.canvas.height + 12);
      i++;
    }
  }
  return canvas;
}

/** In how many columns so many frames come closest to a square. */
function squarest(width: number, height: number, count: number): number {
  // The longer side of the whole sheet, before zoom. Four frames of 1024 by 768 give 3072 in one
  // column, 2048 in two and 3072 in three.
  const longer = (across: number) => Math.max(across * width, Math.ceil(count / across) * height);
  // On a tie the fewer columns stay. The count must be at least 1, since reduce has no start value
  // and throws on an empty list.
  return Array.from({ length: count }, (_, i) => i + 1).reduce((best, across) => (longer(across) < longer(best) ? across : best));
}

/** The clip in its space, with a margin for what stands out of it. */
function alone(clips: Symbols, name: string, box?: true): Omit<Shown, 'name'> {
  const part = clips[name];
  if (!part) throw new Error(`Which clip? ${Object.keys(clips).join(', ')}`);
  const [x, y, w, h] = part.space ?? [0, 0, 1024, 768], frame: Row = ['#E0218A', `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`, 1];
  // Part and box share this inner clip, so the single shift below moves both. A space of 10, 20,
  // 100, 50 is moved by 10 and 0 and gets a size of 140 by 90.
  const around = clip({ rows: [{ part }, ...(box ? [frame] : [])] });
  return { actor: new Actor(clip({ rows: [{ part: around, x: margin - x, y: margin - y }] })), size: [w + 2 * margin, h + 2 * margin], most: 2 };
}
