/** A mountain of grapes, and somebody behind it. */
import { figure } from '../../../cast/figure.ts';
import { block, oval, shape } from '../../../cast/kit.ts';
import { hungry } from './pelko.ts';
import { row } from './row.ts';

export default row('chapter3Btn.png', 87, (on) => {
  const { draw, down } = on;
  draw(down(0, 87, [0, '#F9D9A0'], [1, '#FCEBCB']), on.everywhere);
  figure(on, hungry, { x: 39, y: 13, scale: 0.22 });
  draw('#C99B6B', block(-10, 73, 140, 100));
  for (const [y, count] of [[40, 2], [47, 5], [54, 6]] as const)
    for (let i = 0; i < count; i++) {
      const x = 62 + (i - (count - 1) / 2) * 12.5;
      draw('#7652A8', oval(x - 7, y - 5, 14, 14));
      draw('#B493DC', oval(x + 1, y - 2, 4, 4));
    }
  draw('#919578', shape([[22, 60, 2], [102, 60, 2], [94, 72], [80, 80, 4], [44, 80, 4], [30, 72]]));
  draw('#C2A484', block(20, 57, 104, 63, 3));
});
