/** Draws frames side by side on the book's own stage, for `look`. */
import { book, type Page } from '../src/book.ts';
import type { Symbols } from '../src/opening/showcase.ts';
import { Actor, clip, type Pair, type Row, Stage } from '../src/stage/index.ts';
import { loaded } from '../src/stage/pictures.ts';
import { picture } from './pictures.ts';
import { picturesIn } from './reach.ts';
import { longest, unstopped } from './scene.ts';

interface Wish {
  from: string; // a page, or a file of drawings
  what: string; // clips by their names, or story pages by their numbers
  frames: string;
  scale?: string; // as large as the sheet allows, where nothing is said
  box?: true;
}
interface Shown { actor: Actor; size: Pair; largest: number; behind?: string | undefined }

const side = 1500, gap = 8, line = 16, margin = 20;

export async function sheet(clips: Symbols, { from, what, frames, scale, box }: Wish, open: (data: Buffer) => Promise<HTMLImageElement>) {
  const page = book.find(({ module }) => from.split('/').includes(module)) ?? book[0]!, names = what.split(','), wanted = framesOf(frames);
  const all = names.map((name) => (/^\d+$/.test(name) ? storyPage(page, clips, name) : alone(clips, name, box)));
  const files = new Set(all.flatMap(({ actor, behind = [] }) => picturesIn(actor.clip).concat(behind)));
  await Promise.all([...files].map(async (file) => loaded.set(file, await open(await picture(page.folder, file)))));

  const { across, down, zoom, cell } = layOut(all, all.length * wanted.length, scale);
  const canvas = Object.assign(document.createElement('canvas'), { width: across * cell[0], height: down * cell[1] }), c = canvas.getContext('2d')!;
  c.fillStyle = '#E8E2D0';
  c.fillRect(0, 0, canvas.width, canvas.height);
  c.fillStyle = '#000000';
  c.font = '13px captions';
  let i = 0;
  for (const [n, { behind, ...one }] of all.entries()) for (const [frame, drawn] of film(one, wanted, zoom)) {
    const x = (i % across) * cell[0] + gap / 2, y = Math.floor(i++ / across) * cell[1] + gap / 2;
    if (behind) c.drawImage(loaded.get(behind)!, x, y, drawn.width, drawn.height);
    c.drawImage(drawn, x, y);
    c.fillText(`${names[n]} ${frame}`, x, y + drawn.height + 12);
  }
  return canvas;
}

/** '0,150' are two frames, '100-160/4' is every fourth one of a stretch. */
const framesOf = (text: string) => text.split(',').flatMap((piece) => {
  const [from = 0, to = from, step = 1] = piece.split(/[-/]/).map(Number);
  return Array.from({ length: Math.floor((to - from) / step) + 1 }, (_, i) => from + i * step);
});

function storyPage(page: Page, clips: Symbols, number: string): Shown {
  const actor = new Actor(clips[page.module]!);
  delete document.body.dataset.background; // its script may show another one
  actor.goTo(number);
  actor.stop();
  return { actor, size: page.stage, largest: 1, behind: document.body.dataset.background ?? page.backgrounds[0] };
}

/** A clip in its space, with a margin for what stands out of it. */
function alone(clips: Symbols, name: string, box?: true): Shown {
  const part = clips[name];
  if (!part) throw new Error(`Which clip? ${Object.keys(clips).join(', ')}`);
  const [x, y, w, h] = part.space ?? [0, 0, 1024, 768], frame: Row = ['#E0218A', `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`, 1];
  const around = clip({ rows: [{ part }, ...(box ? [frame] : [])] });
  return { actor: new Actor(clip({ rows: [{ part: around, x: margin - x, y: margin - y }] })), size: [w + 2 * margin, h + 2 * margin], largest: 2 };
}

/** The columns in which so many frames come closest to a square, and how large they are in it. */
function layOut(all: readonly Shown[], count: number, scale?: string) {
  const width = Math.max(...all.map(({ size }) => size[0])), height = Math.max(...all.map(({ size }) => size[1]));
  const rows = (across: number) => Math.ceil(count / across), longer = (across: number) => Math.max(across * width, rows(across) * height);
  const across = Array.from({ length: count }, (_, i) => i + 1).reduce((best, other) => (longer(other) < longer(best) ? other : best)), down = rows(across);
  const fitting = Math.min((side / across - gap) / width, (side / down - gap - line) / height, ...all.map(({ largest }) => largest)), zoom = Number(scale ?? fitting);
  return { across, down, zoom, cell: [width * zoom + gap, height * zoom + gap + line] as const };
}

function* film({ actor, size }: Shown, frames: readonly number[], zoom: number): Generator<[frame: number, drawn: HTMLCanvasElement]> {
  const stage = new Stage(document.createElement('canvas'), actor, ...size);
  stage.resize(zoom, 1);
  unstopped(longest(actor));
  for (let frame = 0; frame <= Math.max(...frames); frame++) {
    actor.tick();
    if (!frames.includes(frame)) continue;
    stage.draw();
    yield [frame, stage.canvas];
  }
}
