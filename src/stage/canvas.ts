/** Puts marks on a canvas. */
import { brush, inkOf } from './brush.ts';
import type { Paint, Tint } from './clip.ts';
import { coloured, enlarged } from './copies.ts';
import { type Area, common, type Mark, meet, reach } from './mark.ts';
import { growth, type Matrix } from './matrix.ts';
import { sheet } from './sheet.ts';

type Canvas = CanvasRenderingContext2D;

const roomy = (size: number) => Math.ceil(size / 64) * 64;

/** An empty canvas, at least so large. An old one is used again: to make one takes longer than all that is painted there. */
function blank(width: number, height: number, old = sheet().getContext('2d')!): Canvas {
  const { canvas } = old;
  if (canvas.width < width) canvas.width = roomy(width);
  if (canvas.height < height) canvas.height = roomy(height);
  old.resetTransform();
  old.clearRect(0, 0, canvas.width, canvas.height);
  return old;
}

const blanks: Canvas[] = []; // for groups
let used = 0; // of them, in this picture

/** Paints a picture, or only some areas of it anew. */
export function repaint(c: Canvas, marks: readonly Mark[], areas?: readonly Area[]): void {
  const whole: Area = [0, 0, c.canvas.width, c.canvas.height];
  used = 0;
  if (!areas) paint(c, marks.filter((mark) => !mark.image || meet(reach(mark), whole)), whole); // no outline is measured: the page is waiting
  for (const area of areas ?? []) {
    const [left, top, right, bottom] = area, box = [left, top, right - left, bottom - top] as const;
    c.save();
    c.resetTransform();
    c.beginPath();
    c.rect(...box);
    c.clip();
    c.clearRect(...box);
    paint(c, within(marks, area), area);
    c.restore();
  }
}
const within = (marks: readonly Mark[], area: Area) => marks.filter((mark) => meet(reach(mark), area));

/** A canvas of their own for marks, as large as that area. */
export function painted(marks: readonly Mark[], area: Area): HTMLCanvasElement {
  const [x, y, right, bottom] = area, canvas = Object.assign(sheet(), { width: right - x, height: bottom - y });
  paint(canvas.getContext('2d')!, marks, area, x, y);
  return canvas;
}

/** Makes the marks in an area; the canvas's own corner lies at x, y. */
function paint(c: Canvas, marks: readonly Mark[], area: Area, x = 0, y = 0): void {
  for (const mark of marks) make(c, mark, area, x, y);
}

/** From now on points land where the matrix says, on a canvas whose corner lies at x, y. */
const aim = (c: Canvas, [a, b, u, v, left, top]: Matrix, x: number, y: number) => c.setTransform(a, b, u, v, left - x, top - y);

function make(c: Canvas, mark: Mark, area: Area, x: number, y: number): void {
  const { image, size, group, at, alpha, inside, blends, tints } = mark;
  if (inside) {
    c.save();
    aim(c, inside.at, x, y);
    c.clip(new Path2D(inside.outline));
  }
  aim(c, at, x, y);
  c.globalAlpha = alpha;
  c.globalCompositeOperation = blends ? 'lighter' : 'source-over'; // who comes and who goes add up to somebody solid
  if (group) layDown(c, group, common(reach(mark), area), x, y, blends);
  else if (image) c.drawImage(coloured(enlarged(image, size!, growth(at)), tints), 0, 0, ...size!);
  else draw(c, mark.paint!, tints);
  if (inside) c.restore();
}

function draw(c: Canvas, paint: Paint, tints: readonly Tint[]): void {
  const { path } = brush(paint), width = paint[2];
  if (!width) {
    c.fillStyle = inkOf(paint, tints);
    c.fill(path);
    return;
  }
  c.strokeStyle = inkOf(paint, tints);
  c.lineWidth = width;
  c.lineCap = c.lineJoin = 'round';
  c.stroke(path);
}

/** What is seen as one is painted on a canvas of its own first. */
function layDown(c: Canvas, group: readonly Mark[], area: Area, x: number, y: number, blends: Mark['blends']): void {
  const [left, top, right, bottom] = area, width = right - left, height = bottom - top;
  if (width <= 0 || height <= 0) return;
  const own = used++, s = (blanks[own] = blank(width, height, blanks[own]));
  paint(s, within(group, area), area, left, top);
  const lay = () => c.drawImage(s.canvas, 0, 0, width, height, left - x, top - y, width, height);
  c.resetTransform();
  lay();
  if (blends !== 'at once') return;
  c.globalAlpha = 1;
  c.globalCompositeOperation = 'source-atop';
  lay();
}
