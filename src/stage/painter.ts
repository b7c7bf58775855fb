/** Paints actors as they stand. */
import type { Actor, Child } from './actor.ts';
import { brush } from './brush.ts';
import type { Paint, Picture } from './clip.ts';
import { type Matrix, pose, times } from './matrix.ts';
import { photograph } from './photo.ts';
import { image } from './pictures.ts';

type Canvas = CanvasRenderingContext2D;

/** Everything of an actor, back to front; `at` says where its points land on the canvas. */
export function perform(c: Canvas, actor: Actor, at: Matrix, alpha = 1): void {
  for (const row of actor.rows) {
    if ('actor' in row) place(c, row, at, alpha);
    else {
      c.setTransform(...at);
      c.globalAlpha = alpha;
      if ('picture' in row) show(c, row);
      else fill(c, row);
    }
  }
}

function fill(c: Canvas, paint: Paint): void {
  const { path, color } = brush(paint), width = paint[2];
  if (!width) {
    c.fillStyle = color;
    c.fill(path);
    return;
  }
  c.strokeStyle = color;
  c.lineWidth = width;
  c.lineCap = c.lineJoin = 'round';
  c.stroke(path);
}

function show(c: Canvas, { picture, size }: Picture): void {
  const file = image(picture);
  if (file) c.drawImage(file, 0, 0, ...size);
}

function place(c: Canvas, child: Child, holder: Matrix, visible: number): void {
  const { at: own, alpha } = pose(child), at = times(holder, own), { inside } = child.row;
  if (alpha * visible <= 0) return;
  if (inside) {
    c.save();
    c.setTransform(...holder);
    c.clip(new Path2D(inside));
  }
  const photo = photograph(c, child, at, holder, alpha, perform);
  if (photo) {
    c.setTransform(...photo.from);
    c.globalAlpha = alpha * visible;
    c.drawImage(photo.sheet, 0, 0);
  } else perform(c, child.actor, at, alpha * visible);
  if (inside) c.restore();
}
