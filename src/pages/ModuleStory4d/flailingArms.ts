/** His arms while he spins: they whirl at the shoulders like ropes, and faint ones trail behind them. */
import { fit, fitTogether, type Joint, limb, put } from '../../cast/kit.ts';
import { type Leaf, leaves } from '../../cast/leaves.ts';
import { arm, green, sleeve } from '../../cast/pelko/index.ts';
import { type Box, type Clip, clip, type Cue, drawing, flipBook, type Pair } from '../../stage/index.ts';

const fold = '#68A300';

/** One turn of the right arm in ten poses: elbow, forearm and wrist as seen from the shoulder. It reaches to the left. */
const whirl: readonly (readonly [Pair, Pair, Pair])[] = [
  [[-46, -10], [-92, 12], [-106, 40]], [[-50, -18], [-100, -8], [-104, 24]], [[-42, -30], [-92, -30], [-110, -2]],
  [[-46, -30], [-96, -30], [-122, -8]], [[-50, -32], [-104, -34], [-138, -16]], [[-50, -2], [-100, -14], [-132, -26]],
  [[-44, 20], [-94, 10], [-122, -24]], [[-32, 34], [-80, 42], [-108, 14]], [[-34, 26], [-74, 42], [-104, 36]], [[-32, 8], [-64, 34], [-94, 48]],
];
const pose = (step: number): string[] => {
  const [elbow, forearm, wrist] = whirl[step % 10]!, rises = step % 10 < 5; // the fist turns over on its way down
  const { skin, lines, sleeve: cuff } = arm([[0, 0, 24], [...elbow, 23], [...forearm, 22], [...wrist, 20]], 'grip', rises ? -1 : 1);
  return [skin, lines, cuff];
};
const painted = (size: Pair, outlines: () => string[]): Clip => drawing([0, 0, ...size], () => {
  const [skin, lines, cuff] = fitTogether(outlines(), 0, 0, ...size) as [string, string, string];
  return [[green, skin], [fold, lines], [sleeve, cuff]];
});

/** Ten leaves of a flip book: all the cuffs meet at the shoulder. */
const right: readonly Leaf[] = [
  [-1.35, 25.75, 146.6, 104.6, [73.2, 52.2]], [4.4, 12.05, 133.8, 95, [66.8, 47.5]], [-1.3, -7.75, 132.7, 83.7, [66.3, 41.9]], [-10.3, -15.65, 166.5, 72.1, [83.2, 36.1]],
  [-23.25, -22.55, 184.8, 68.9, [92.4, 34.5]], [-18.7, -22.55, 189.9, 75.7, [95, 37.9]], [-11.55, -25.85, 173.2, 103.8],
  [-6.05, 3.95, 140.4, 92.1, [70.2, 46]], [-5.85, 16.95, 157.1, 79.9, [78.5, 39.9]], [-1.3, 25.85, 150.6, 95.5, [75.3, 47.8]],
];
const left: readonly Leaf[] = [
  [16.05, -7.7, 157.4, 77.4], [24.8, -10.6, 175.6, 68.9, [87.8, 34.5]], [21.55, -12.35, 180.5, 63.8, [90.2, 31.9]], [14.35, -9.75, 152.7, 89.5, [76.3, 44.7]],
  [9.5, 12.85, 134.9, 83.8, [67.5, 41.9]], [13.95, 21, 157.1, 76.4, [78.5, 38.1]], [9.05, 28.65, 150.6, 94.1, [75.3, 47.1]],
  [10.2, 28.8, 146.6, 104.6, [73.2, 52.2]], [3.6, 14.2, 135.1, 91.6, [67.5, 45.8]], [6.65, -1.4, 132.7, 83.7, [66.3, 41.9]],
];
export const rightArms = right.map(([, , w, h], step) => painted([w, h], () => pose(step)));
/** The left arm does the same, three poses ahead. */
export const leftArms = left.map(([, , w, h], step) => painted([w, h], () => pose(step + 3).map((outline) => put(outline, 0, 0, 0, -1, 1))));

const flailing = (space: Box, arms: readonly Clip[], book: readonly Leaf[]): Clip =>
  clip({ frames: 10, space, rows: flipBook(10, leaves(arms, book)) });
export const AlienRightArmcrazy = flailing([-115.6, -77.7, 191.8, 155.8], rightArms, right);
export const AlienLeftArmcrazy = flailing([-68.6, -54.4, 181.2, 135.6], leftArms, left);

/** What the eye still sees of an arm that has moved on: a fist with a tail, about its middle. The tail begins in the colour of the sleeve. */
const ghost = ([w, h]: Pair, ...line: readonly [Joint, Joint, ...Joint[]]): Clip => drawing([-w / 2, -h / 2, w, h], () => {
  const [bare, hem] = fitTogether([limb(line), limb(line.slice(0, 2))], -w / 2, -h / 2, w, h);
  return [[green, bare!], [sleeve, hem!]];
});
export const TransparentedArm1 = ghost([108.4, 86], [-36, -32, 1], [-37, -18, 6], [-28, 10, 12], [-2, 26, 17], [22, 20, 22]);
export const TransparentedArm2 = ghost([104.5, 93], [18, -36, 1], [6, -36, 6], [-28, -26, 12], [-40, 6, 17], [-12, 30, 22]);
/** Only the forearm. */
export const TransparentedArm3 = drawing([-36.4, -33.7, 72.9, 67.5], () => [[green, fit(limb([[-16, 28, 1], [16, 14, 9], [22, -12, 15], [0, -22, 20]]), -36.4, -33.7, 72.9, 67.5)]]);

/** Still seen on one frame, turned about its shoulder. */
const faint = (part: Clip, pin: Pair, on: number, x: number, y: number, turn: number): Cue => ({ part, pin, on, x, y, turn, alpha: 0.4805 });
const out = (on: number, x: number, y: number, turn: number, pin: Pair = [-33, -37.1]) => faint(TransparentedArm1, pin, on, x, y, turn);
const across = (on: number, x: number, y: number, turn: number, pin: Pair = [17, -41]) => faint(TransparentedArm2, pin, on, x, y, turn);
/** Before him. */
export const SpinningArms1 = clip({ frames: 3, space: [-2.6, 43.2, 307.2, 195.7], rows: [
  out(0, 186.45, 123.15, 0, [-33, -37]), out(1, 186.4, 123.1, -38.4725), out(2, 186.4, 123.15, -62.1899, [-33, -37]),
  across(0, 113.5, 128.6, 10.4869, [17, -41.1]), across(1, 137.5, 132.65, -7.0415, [17.1, -41]), across(2, 159.4, 132.55, -20.5217, [17, -41.1]),
  across(2, 92, 119.55, 19.6399),
] });
/** Behind him. */
export const SpinningArms2 = clip({ frames: 3, space: [-33.5, -2.7, 310.9, 199.6], rows: [
  faint(TransparentedArm3, [-16, 26], 0, 198.8, 94.5, 5.6991), out(0, 91.05, 86.8, -173.4391),
  out(1, 100.4, 115.35, 115.0635), out(1, 195.35, 92.95, -88.6631, [-33, -37]), out(2, 83.3, 87.6, 146.8019),
] });
