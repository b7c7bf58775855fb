/** The book, shut. */

import { block, oval } from '../../../cast/kit.ts';
import { figure } from '../../../pictures/figure.ts';
import { sparkle } from '../../../pictures/nightSky.ts';
import { happy } from '../../../pictures/pelko/faces.ts';
import { row } from './row.ts';

export default row('titleBtn.png', 86, (on) => {
  const { draw, down, place } = on;
  draw(down(0, 86, [0, '#CBB8E4'], [1, '#E9DDF2']), on.everywhere);
  // Everything inside is measured from the book's middle at (62, 40) and tilts with it.
  place(62, 40, 1, () => {
    draw('#1D2551', block(-33, -33, 35, 36, 5));
    draw('#FFFFFF', block(-28, -30, 33, 33, 2));
    // The front cover comes after the back cover and the pages. It ends at y 29 and the pages at
    // 33, so a strip of white shows below.
    draw(down(-35, 30, [0, '#1E2A60'], [1, '#5C68A8']), block(-33, -36, 32, 29, 4));
    draw('#FEDE00', block(-33, -36, -26, 29, 3));
    draw('#FBEFCB', oval(16, -32, 12, 12));
    sparkle(on, -17, -26, 4);
    figure(on, happy, { x: 3, y: 2, pin: [104, 70], scale: 0.16 });
  }, -6);
});
