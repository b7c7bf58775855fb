/** How many milliseconds each tick of an open page takes, painting included. Runs in the browser, for `bench`. */
import { rest } from '../src/opening/index.ts';
import type { Actor, Stage } from '../src/stage/index.ts';
import { longest, unstopped } from './scene.ts';

declare const exportRoot: Actor, stage: Stage;

export function measure(pages: number): number[] {
  const canvas = stage.canvas.getContext('2d')!, times: number[] = [];
  rest(true);
  for (let page = 0; page < pages; page++) {
    exportRoot.goTo(page);
    exportRoot.stop();
    const { frames } = unstopped(longest(exportRoot)).clip;
    for (let frame = 0; frame < Math.max(frames, 60); frame++) {
      stage.prepare(10); // as between two real ticks
      const start = performance.now();
      exportRoot.tick();
      stage.draw();
      canvas.getImageData(0, 0, 1, 1); // waits until everything is painted
      times.push(performance.now() - start);
    }
  }
  return times;
}
