/** A part printed on a canvas of its own, to be laid wherever the part goes. */
import { scrap } from './brush.ts';
import type { Mark } from './mark.ts';
import { type Matrix, times } from './matrix.ts';

export interface Print {
  canvas: HTMLCanvasElement;
  x: number; // of its corner, in dots
  y: number;
  fine: number; // dots to a unit
}

export const laid = ({ canvas, x, y, fine }: Print, at: Matrix): Pick<Mark, 'image' | 'size' | 'at'> =>
  ({ image: canvas, size: [canvas.width, canvas.height], at: times(at, [1 / fine, 0, 0, 1 / fine, x / fine, y / fine]) });

/** Some browsers paint a canvas only when it is needed: so it is now. */
export const finish = ({ canvas }: Print): void => scrap().drawImage(canvas, 0, 0);
