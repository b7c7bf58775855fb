/** The children's arms and legs, and half-closed lids for anybody's eyes. */
import { type Box, drawing } from '../stage/index.ts';
import { fit, type Joint, limb, onWrist, oval, shape } from './kit.ts';

// A hand that hangs from its wrist at (0, 0), thumb to the right: a mitten whose fingers are only hinted at.
const mitten = () => shape([
  [-4.6, -3], [0, -8], [4.6, -3], [7, 4], [13.4, 11.5], [13.6, 18.4], [8.8, 16.5, 1], [8.4, 22], [1, 27.5], [-6.8, 25], [-9, 15], [-6.2, 4],
]);
// The same from the side, its thumb hidden: it rests on something.
const resting = () => shape([[-4.6, -3], [0, -8], [4.6, -3], [6.4, 5], [8.4, 13], [6, 21], [0, 24], [-6, 21], [-8.4, 13], [-6.4, 5]]);
const creases = () => limb([[-3.6, 18, 0.9], [-3, 24, 1.4]]) + limb([[1.2, 19, 0.9], [1.6, 25, 1.4]]);

/**
 * An arm from the sleeve's hem (or, `bare`, from a round shoulder) to the wrist, with its hand.
 * The thumb of a hanging hand is on its right (1), on its left (-1) or hidden (0).
 */
export function arm(line: readonly Joint[], thumb: 1 | 0 | -1, bare = false): { skin: string; creases: string } {
  const hand = onWrist(line, 10.4, thumb || 1);
  return { skin: limb(line, !bare) + hand(thumb ? mitten() : resting()), creases: hand(creases()) };
}

/** A shoe with its toe to the right, and the lines on it: one cross for the laces, one for the sole. */
export const shoe = () =>
  fit(shape([[2, 65, 4], [33, 63, 4], [40, 76], [57, 83], [64, 96], [60, 105, 6], [3, 105, 6], [0, 84]]), 0.2, 63.6, 63.8, 41.5);
export const laces = () =>
  limb([[25, 70.6, 2.6], [43, 78, 2.6]]) + limb([[27, 79, 2.6], [39, 70, 2.6]]) + limb([[3, 97, 2.6], [30, 98.5, 3], [62, 96.5, 2.4]]);

/** A leg in its colours; a front leg has a crease. The skin ends inside the shoe, or it would show as a hairline. */
export const leg = (bounds: Box, skin: string, leather: string, line: string, crease?: string) => drawing(bounds, () => [
  [skin, shape([[5, 0, 2], [28, 0, 2], [28.5, 34], [30, 62], [52, 88], [56, 100, 6], [5, 100, 6], [3, 58]])],
  ...(crease ? [[crease, limb([[26.8, 21, 1.2], [27.2, 35, 2], [27.8, 48, 1.2]])] as const] : []),
  [leather, shoe()],
  ['#FFFFFF', oval(0.2, 48.2, 33.7, 20.7, 0.55)],
  [line, laces()],
]);

/**
 * A lid that hugs the eye in the given box, a little larger than the eye. Its edge runs from `left` to
 * `right` (0 = open, 1 = shut) and hangs by `sag`. Lower outside = sad, lower inside = angry, level = proud or sleepy.
 */
export function lid(x: number, y: number, w: number, h: number, left: number, right: number, sag = 2): string {
  const from = Math.PI - Math.asin(2 * left - 1), to = Math.asin(2 * right - 1) + 2 * Math.PI;
  const rim = Array.from({ length: 9 }, (_, i) => {
    const t = from + ((to - from) * i) / 8;
    return [x + w / 2 + (w / 2 + 2) * Math.cos(t), y + h / 2 + (h / 2 + 2) * Math.sin(t), ...(i % 8 ? [] : [0])] as [number, number, number?];
  });
  return shape([...rim, [(rim[0]![0] + rim[8]![0]) / 2, (rim[0]![1] + rim[8]![1]) / 2 + sag]]);
}
