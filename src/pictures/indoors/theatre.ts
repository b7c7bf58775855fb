/** What hangs on a stage: cloth in soft folds, and a scalloped edge above it. */
import { box } from '../../cast/curves.ts';
import { block, shape } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';

/** A curtain. Its folds, one value darker, grow wider toward the hem. */
export function cloth({ draw, within }: Sheet, outline: string, [color, fold, light]: readonly [string, string, string], folds: number): void {
  const [left, top, width, height] = box(outline), bottom = top + height, step = width / folds;
  draw(color, outline);
  within(outline, () => {
    for (let i = 0; i < folds; i++) {
      const x = left + (i + 0.5) * step;
      draw(fold, shape([[x - step * 0.12, top, 0], [x + step * 0.1, top, 0], [x + step * 0.3, bottom, 0], [x - step * 0.26, bottom, 0]]));
      draw(light, shape([[x + step * 0.34, top, 0], [x + step * 0.42, top, 0], [x + step * 0.54, bottom, 0], [x + step * 0.4, bottom, 0]]), 0.6);
    }
  });
}

/** A row of scallops below a beam. Eight fit the picture exactly, so that they go on beside it. */
export function scallops({ draw }: Sheet, y: number, drop: number, color: string, hem: string): void {
  const width = 128, row = (depth: number) => block(-10, y - 4, 1034, y + 8) + Array.from({ length: 8 }, (_, i) => {
    const x = i * width;
    return shape([[x, y, 0], [x + width, y, 0], [x + 119, y + depth * 0.6], [x + width / 2, y + depth], [x + 9, y + depth * 0.6]]);
  }).join('');
  draw(hem, row(drop));
  draw(color, row(drop - 9));
}
