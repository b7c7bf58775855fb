/** The children's legs: a bare shin, a white sock, a laced shoe with its toe to the right. */
import { type Box, drawing } from '../../stage/index.ts';
import { fit, limb, oval, shape } from '../kit.ts';

// 64 wide and 105 high, from the hem of the clothes to the sole
export const shoe = () => shape([[2, 65, 4], [33, 63, 4], [40, 76], [57, 83], [64, 96], [60, 105, 6], [3, 105, 6], [0, 84]]);
/** One cross for the laces, one line for the sole. */
export const laces = () =>
  limb([[25, 70.6, 2.6], [43, 78, 2.6]]) + limb([[27, 79, 2.6], [39, 70, 2.6]]) + limb([[3, 97, 2.6], [30, 98.5, 3], [62, 96.5, 2.4]]);

export interface Leather { shoe: string; laces: string }

/** A leg that fills its box; some begin lower under the clothes. The front one of a pair has a crease along the shin. */
export const leg = ([x, top, w, h]: Box, skin: string, { shoe: leather, laces: line }: Leather, crease?: string) => drawing([x, top, w, h], () => {
  const sole = top + h;
  return [
    // the shin ends inside the shoe, or it would show as a hairline
    [skin, shape([[x + 6, top, 2], [x + 29, top, 2], [x + 29.5, (top + 62) / 2], [x + 30.5, 62], [x + 30, 84, 4], [x + 6, 84, 4], [x + 4.5, 58]])],
    ...(crease ? [[crease, limb([[x + 27.8, top + 4, 1.2], [x + 28.2, (top + 48) / 2, 2], [x + 28.8, 48, 1.2]])] as const] : []),
    [leather, fit(shoe(), x, sole - 41.5, w, 41.5)],
    ['#FFFFFF', oval(x + 1.1, 48.2, 33.7, 20.7, 0.55)],
    [line, fit(laces(), x + 4, 69, w - 6, 31)],
  ];
});
