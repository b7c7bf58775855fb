/** Pelko's face as the menu shows it, small: big eyes, few lines. */
import { Alien_Eyeball, pupil } from '../../../cast/eyes.ts';
import { helmet } from '../../../cast/helmet.ts';
import { Alien_Face01, AlienCollar, green } from '../../../cast/hero.ts';
import { at, limb, oval, shape } from '../../../cast/kit.ts';
import { type Clip, drawing, type Pair, type Row } from '../../../stage/index.ts';

const line = '#4F6F33', dark = '#4A4536';

/** A feeler from its root to its tip, with the ball. */
const feeler = (x: number, y: number, [tipX, tipY]: Pair) =>
  limb([[x, y + 8, 17], [x + (tipX - x) * 0.75, y + (tipY - y) * 0.35, 13], [tipX, tipY, 13]]) + at(oval(0, 0, 34, 34), tipX, tipY);
/**
 * These tips stand well above the roots at y 20. For the left feeler, from (52, 20) to (14, -30),
 * the middle point is 52 - 28.5 = 23.5 and 20 - 17.5 = 2.5, so it leans outward first and then
 * rises.
 */
const up: [Pair, Pair] = [[14, -30], [196, -30]];

/** About (104, 70), 352 wide and 326 high, down to his collar. */
const head = (eyes: () => Row[], mouth: () => Row[], [left, right] = up): Clip => drawing([-72, -92, 352, 326], () => [
  ...helmet({ x: 104, y: 70, scale: 1.06, turn: 4, pin: [164.7, 152] }, { x: 104, y: 71, turn: 4, pin: [164.7, 152] }),
  ['rgba(255,255,255,0.6)', limb([[-28, 0, 5], [2, -48, 20], [56, -68, 5]])],
  { part: AlienCollar, x: 102, y: 196, scale: [0.98, 0.86], pin: [113, 40] },
  [green, feeler(52, 20, left) + feeler(156, 20, right)],
  { part: Alien_Face01 },
  ...eyes(),
  ...mouth(),
]);

/** Both pupils look at the same thing. */
const open = (dx: number, dy: number, size = 1) => () => [60, 146].flatMap((x): Row[] => [
  { part: Alien_Eyeball, x, y: 88, scale: [1.2, 1.36], pin: [31.4, 38.5] },
  ...pupil(x + dx - 15 * size, 88 + dy - 18 * size, 1.3 * size),
]);
/** Shut: arched for joy, hanging in sleep. */
const shut = (arch: number) => (): Row[] =>
  [62, 146].map((x) => [line, limb([[x - 30, 92 + arch, 6], [x, 92 - arch, 12], [x + 30, 92 + arch, 6]])]);
/**
 * The width is counted from the middle to one corner, and the mouth sinks by half of it: 40 gives
 * corners at x 64 and 144 and a lowest point at y 166.
 */
const smile = (width: number) => (): Row[] => [[line, limb([[104 - width, 146, 6], [104, 146 + width / 2, 12], [104 + width, 146, 6]])]];
const laugh = (): Row[] => [
  [dark, shape([[58, 136, 7], [104, 143], [150, 134, 7], [136, 174], [104, 190], [72, 174]])],
  ['#FFFFFF', shape([[67, 141, 2], [104, 146], [141, 139, 2], [131, 153, 4], [104, 158], [77, 153, 4]])],
  ['#DC809F', shape([[84, 180], [104, 168], [124, 179], [104, 188]])],
];
/**
 * The brows fall from y 40 outside to 62 at the nose. White lies on the dark mouth, and one level
 * and two upright lines then part it into two rows of three teeth.
 */
const gritted = (): Row[] => [
  [line, limb([[24, 40, 8], [58, 46, 14], [92, 62, 8]]) + limb([[184, 40, 8], [150, 46, 14], [116, 62, 8]])],
  [dark, oval(58, 140, 92, 36, 0.5)], ['#FFFFFF', oval(65, 147, 78, 22, 0.45)], [dark, 'M65 158L143 158M91 148L91 168M117 148L117 168', 5],
];

export const happy = head(open(2, 0), laugh);
export const hungry = head(open(0, 16, 1.15), laugh);
export const cosy = head(shut(9), smile(40));
/**
 * A negative arch turns the lids over: their ends lie at 92 - 9 = 83 and their middle at 101,
 * further down. The feelers' tips at y 22 hang just below their roots.
 */
export const asleep = head(shut(-9), smile(16), [[-10, 22], [220, 22]]);
export const tense = head(open(0, 0, 0.7), gritted, [[-20, 2], [228, 2]]);
export const trusting = head(open(8, -12, 1.1), smile(36));
