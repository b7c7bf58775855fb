/** Splashes of sand, as flip books: somebody dives in, springs out, pulls a thing under. */
import { type Box, type Clip, clip, drawing, flipBook, type Pair } from '../../stage/index.ts';
import { at, fit, type Joint, limb, oval } from '../kit.ts';
import { type Leaf, leaves } from '../leaves.ts';

const pale = '#FEF0A4', warm = '#FBEDA1';

/**
 * A splash of so many jets at a moment of its flight: at 0 it breaks out of the ground, at 1 its jets are highest, torn off,
 * half of them grains. Their speeds differ without a pattern that the eye could find. With a `gap` they leave the middle free.
 */
function splash(jets: number, moment: number, gap: number): string {
  const flying = (lean: number, speed: number, time: number): Pair => {
    const up = speed * Math.cos(lean) * time - 0.5 * time * time;
    return [100 * speed * Math.sin(lean) * time, -100 * up];
  };
  const fine = 10 / jets, thick = 40 * Math.max(0, 1 - moment) + 3, torn = Math.max(0, moment - 0.5, 3 * moment - 2.3); // in the end only their tips fly on
  const ahead = Math.min(1, 3 * (moment - 0.25)); // the grains come out of the tips
  const wide = 0.7 * thick * Math.max(0, 1 - 1.6 * moment); // they break out side by side, so that the sand lies flat below them
  return Array.from({ length: jets }, (_, i) => {
    const aside = (2 * i) / (jets - 1) - 1; // from -1, the jet at the left, to 1
    const foot = Math.sign(aside) * gap, lean = 1.15 * (foot + (1 - gap) * aside);
    const speed = 0.84 + 0.32 * ((i * 0.618 + 0.2) % 1), late = 0.04 * (i % 3);
    const there = (time: number): Pair => {
      const [x, y] = flying(lean, speed, time);
      return [x + 60 * foot + wide * aside, y];
    };
    const joint = (time: number, width: number): Joint => [...there(time), width * fine];
    const grain = (time: number, size: number) => at(oval(0, 0, size * fine, size * fine), ...there(time));
    return limb([joint(torn, torn ? 1.4 : (0.34 * thick) / fine), joint((torn + moment) / 2, thick * 0.7 + 1.6), joint(moment, 3.4)])
      + (ahead > 0 ? grain(moment + 0.06 * ahead, 5.4) + grain(moment + (0.12 + late) * ahead, 3.8) : '')
      + (moment > 0.6 ? grain(torn - 0.06, 4) + grain(torn - 0.11 - late, 3) : '');
  }).join('');
}

type Leaves = readonly Leaf[];
const drawn = (color: string, jets: number, [first, last]: Pair, places: Leaves, gap = 0): Clip[] => places.map(([, , w, h], i) =>
  drawing([0, 0, w, h], () => [[color, fit(splash(jets, first + ((last - first) * i) / (places.length - 1), gap), 0, 0, w, h)]]));
const splashing = (space: Box, frames: number, drawings: readonly Clip[], places: Leaves): Clip =>
  clip({ frames, space, rows: flipBook(frames, leaves(drawings, places)) });

const high: Leaves = [
  [310.85, 350, 96, 40.4], [302.95, 322.44, 170, 95.5], [320.6, 279.91, 240, 180.6], [325.98, 255.4, 300, 229.6], [306.28, 234.94, 360, 270.5],
  [303.8, 203.75, 430, 332.9], [272.93, 189.67, 500, 361], [268.08, 138.03, 620, 464.3], [294.95, 123.71, 756.7, 453.6], [296.6, 129.7, 748, 440],
];
/** Somebody dives in: it shoots up higher than the trees. */
export const highSplash = splashing([-83.4, -103.1, 756.7, 473.3], 35, drawn(warm, 19, [0.08, 1.12], high), high);

const wide: Leaves = [
  [186.08, 120.61, 190, 136.4], [192.98, 111.88, 270, 153.8], [200.93, 76.29, 340, 225], [203.4, 52.01, 400, 273.6], [211.53, 47.02, 450, 265],
  [227.73, 48.63, 500, 268], [240.35, 54.28, 560, 262], [237.25, 53.45, 588.7, 250], [245.83, 59.07, 571, 236],
];
/** Somebody springs out: it flies up on both sides of his face. */
export const wideSplash = splashing([-57.1, -85.5, 588.7, 274.3], 28, drawn(warm, 14, [0.45, 1.12], wide, 0.45), wide);

const small: Leaves = [
  [0.25, -55, 87.6, 125.6], [-1.15, -61, 107.6, 137.2], [-1.35, -85.65, 185.9, 166.7], [-1.45, -104.2, 227.8, 195.6],
  [9.15, -161.55, 237.8, 124.3], [-1.25, -132.55, 252.2, 115.2], [-0.25, -122.9, 277.4, 147.8], [-9.95, -89.55, 269.2, 116.6],
];
// the first one comes once more at the very end: so it is loose enough for the last crumbs that fall
export const smallSplashes = [...drawn(pale, 7, [1.05, 1.1], small.slice(0, 2)).slice(0, 1), ...drawn(pale, 10, [0.3, 1.2], small).slice(1)];
/** A thing is pulled under: the splash stands on its foot, then spreads. */
export const smallSplash = splashing([-144.5, -223.6, 283, 231.4], 8, smallSplashes, small);

const rising: Leaves = [
  [-3.09, -22.27, 120, 68.3], [-11.25, -49.86, 180, 123.5], [-9.09, -56.07, 230, 135.9], [-7.97, -70.06, 275, 163.9],
  [-7.7, -114.69, 315, 137.2], [3.81, -140.25, 348, 86], [-4.36, -165.57, 375.3, 35.4],
];
/** Something stirs below. */
export const risingSplash = splashing([-192, -183.3, 375.4, 195.2], 7, drawn(pale, 12, [0.3, 1.1], rising), rising);
