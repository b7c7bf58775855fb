/** A shadow is soft, so its print need not be fine. It is made once and laid under the part, which stays sharp. */
import { painted } from './canvas.ts';
import type { Cue, Shadow } from './clip.ts';
import { alike, around, type Mark } from './mark.ts';
import { type Matrix, matrix, times } from './matrix.ts';
import { finish, laid, type Print } from './print.ts';
import { standing } from './role.ts';
import { sheet } from './sheet.ts';

const dots = 3, finest = 1; // to the width of its blur, and to a unit

interface Shade extends Print { marks: readonly Mark[]; before?: HTMLCanvasElement | undefined } // that one is free again for the next print
const shades = new WeakMap<Cue, Shade>();

/** The marks of a part whose points land there. */
type See = (at: Matrix) => readonly Mark[];

/** The shadow of a part that stands `at` a place in its holder. */
export function shadowOf(cue: Cue, shadow: Shadow, at: Matrix, holder: Matrix, see: See): Pick<Mark, 'image' | 'size' | 'at'> {
  const [, dx, dy] = shadow;
  return laid(shade(cue, shadow, at, see), times(holder, [1, 0, 0, 1, at[4] + dx, at[5] + dy]));
}

/** Makes the print before the part is seen. */
export function prepareShadow(cue: Cue, see: See): void {
  if (cue.shadow && !shades.has(cue)) finish(shade(cue, cue.shadow, matrix(standing(cue)), see));
}

function shade(cue: Cue, [color, , , blur]: Shadow, [a, b, c, d]: Matrix, see: See): Shade {
  const fine = Math.min(finest, dots / blur), marks = see([a * fine, b * fine, c * fine, d * fine, 0, 0]), last = shades.get(cue);
  if (last && alike(last.marks, marks)) return last;
  const next = { ...print(marks, color, blur * fine, last?.before), marks, fine, before: last?.canvas };
  shades.set(cue, next);
  return next;
}

function print(marks: readonly Mark[], color: string, blur: number, canvas = sheet()): Omit<Print, 'fine'> {
  const [left, top, right, bottom] = around(marks), rim = Math.ceil(blur), x = left - rim, y = top - rim;
  const shape = painted(marks, [x, y, right + rim, bottom + rim]), { width, height } = shape;
  Object.assign(canvas, { width, height });
  const c = canvas.getContext('2d')!;
  c.shadowColor = color;
  c.shadowBlur = blur;
  c.shadowOffsetX = width; // the part itself stays outside
  c.drawImage(shape, -width, 0);
  return { canvas, x, y };
}
