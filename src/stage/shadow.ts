/** A shadow is soft, so its print need not be fine. It is made once and laid under the part, which stays sharp. */
import { paint, sheet } from './canvas.ts';
import type { Cue, Shadow } from './clip.ts';
import { alike, around, type Mark } from './mark.ts';
import { type Matrix, stance, times } from './matrix.ts';
import { see } from './painter.ts';
import { laid, type Print } from './print.ts';
import type { Child } from './role.ts';

const dots = 3, finest = 1; // to the width of its blur, and to a unit

interface Cast extends Print { marks: readonly Mark[]; before?: HTMLCanvasElement | undefined }
const shadows = new WeakMap<Cue, Cast>();

/** The shadow of a part as it stands now. */
export function shadowOf(child: Child, [color, dx, dy, blur]: Shadow, holder: Matrix): Pick<Mark, 'image' | 'size' | 'at'> {
  const fine = Math.min(finest, dots / blur), [a, b, c, d, x, y] = stance(child).at;
  const marks = see(child.actor, [a * fine, b * fine, c * fine, d * fine, 0, 0]);
  let cast = shadows.get(child.cue);
  if (!cast || !alike(cast.marks, marks)) {
    cast = { ...print(marks, color, blur * fine, cast?.before), marks, fine, before: cast?.canvas };
    shadows.set(child.cue, cast);
  }
  return laid(cast, times(holder, [1, 0, 0, 1, x + dx, y + dy]));
}

let shape: ReturnType<typeof sheet> | undefined;
function print(marks: readonly Mark[], color: string, blur: number, canvas = document.createElement('canvas')): Omit<Print, 'fine'> {
  const area = around(marks), rim = Math.ceil(blur), x = area[0] - rim, y = area[1] - rim, width = area[2] + rim - x, height = area[3] + rim - y;
  shape = sheet(width, height, shape);
  paint(shape, marks, area, x, y);
  Object.assign(canvas, { width, height });
  const c = canvas.getContext('2d')!;
  c.shadowColor = color;
  c.shadowBlur = blur;
  c.shadowOffsetX = width; // the part itself stays outside
  c.drawImage(shape.canvas, 0, 0, width, height, -width, 0, width, height);
  return { canvas, x, y };
}
