/** The sign of the feelings show. Faces of every mood look over it; the words stand on its lower half. */
import { block, limb, oval, put, shape } from '../../../cast/kit.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(497, 204), { draw, place, down } = on;
const smile = limb([[-13, 12, 3], [0, 20, 5], [13, 12, 3]]), ink = '#3A2148';
/**
 * Takes heights, and y runs downwards: an inner end of -11 with an outer one of -18 knits the
 * brows, while -19 with -14 lifts them at the nose.
 */
const brow = (inner: number, outer: number) => limb([[-17, outer, 3], [-6, inner, 4.6]]) + limb([[17, outer, 3], [6, inner, 4.6]]);
/**
 * The first mood turns the smile by 180 degrees and lowers it by 32, so its middle goes from 20 to
 * 12 and its corners from 12 to 20.
 */
const moods = [
  ['#96CBDC', brow(-19, -14) + put(smile, 0, 32, 180)],
  ['#E2706E', brow(-11, -18) + limb([[-11, 16, 4], [11, 16, 4]])],
  ['#F3C04A', brow(-22, -20) + shape([[-15, 9, 3], [15, 9, 3], [9, 22], [-9, 22]])],
  ['#B79AD6', brow(-22, -17) + oval(-6, 9, 12, 14)],
  ['#8CC47E', brow(-18, -16) + smile],
] as const;

draw(down(0, 36, [0, 'rgba(217,161,94,0)'], [1, '#D9A15E']), [36, 461].map((x) => limb([[x, -6, 5], [x, 76, 5]])).join(''));
// The middles run from 88 to 408, with every second face 7 lower. A face reaches down 37 * 0.88,
// about 32.6, to 67.6 or 74.6, and the board drawn later covers it from 59 on.
for (const [i, [color, face]] of moods.entries()) place(88 + i * 80, i % 2 ? 42 : 35, 0.88, () => {
  draw(color, oval(-37, -37, 74, 74, 0.08));
  draw('#FFFFFF', oval(-19, -12, 17, 19) + oval(2, -12, 17, 19));
  draw(ink, oval(-13, -6, 8, 10) + oval(6, -6, 8, 10) + face);
});
draw('#2A1440', block(16, 70, 481, 186, 26), 0.5);
draw(down(59, 177, [0, '#F0C27A'], [1, '#D99A55']), block(18, 59, 479, 177, 26));
// Inset by 10 on all four sides of the frame.
draw(down(69, 167, [0, '#5B2A78'], [1, '#46205F']), block(28, 69, 469, 167, 18));
export default on.svg();
