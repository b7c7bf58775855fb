/**
 * His mouths. Each is laid by its middle, in the size that the pose asks for; a width below 0 mirrors it:
 *
 *     ...mouth('laughing', 161, 246, 62, 34, 9)   // x, y, width, height, turn
 */
import { type Clip, clip, drawing, type Paint, type Pair } from '../../stage/index.ts';
import { hole, type Joint, limb, oval, type Point, put, shape } from '../kit.ts';
import { dark, lips, tongue, tongueEdge } from './colours.ts';

const tooth = (x: number, y: number, w: number): string => shape([[x, y, 0], [x + w, y - 1, 0], [x + w - 0.6, y + 7, 3], [x + 0.6, y + 7.56, 3]]);
/** An open mouth, drawn about (0, 0) in its usual size: its edge, what is inside from back to front, and a thin lip round it all. */
const open = (size: Pair, edge: readonly Point[], ...inside: readonly (readonly [color: string, outline: () => string])[]) =>
  (x: number, y: number, w: number, h: number, turn: number): Paint[] => {
    const lay = (outline: string) => put(outline, x, y, turn, w / size[0], h / size[1]), mouth = lay(shape(edge));
    return [[dark, mouth], ...inside.map(([color, outline]): Paint => [color, lay(outline())]), [lips, mouth, 1.5]];
  };
/** A shut one is a line, thick in the middle however small it is: it must last on a small screen. */
const line = (joints: (w: number, h: number, thick: number) => readonly (readonly Joint[])[]) =>
  (x: number, y: number, w: number, h: number, turn: number, bold: number): Paint[] => {
    const outlines = joints(Math.abs(w), h, bold * Math.max(4, Math.abs(w) * 0.1)).map((joint) => limb(joint)).join('');
    return [[lips, put(outlines, x, y, turn, Math.sign(w), 1)]];
  };

const mouths = {
  smiling: line((w, h, t) => [[[-w / 2, -h * 0.3, t * 0.45], [-w * 0.04, h / 2, t], [w * 0.36, -h * 0.08, t * 0.8], [w / 2, -h / 2, t * 0.4]]]),
  drooping: line((w, h, t) => [[[-w / 2, h / 2, t * 0.5], [0, -h / 2, t * 1.1], [w / 2, h / 2, t * 0.5]]]),
  quivering: line((w, h, t) => [[[-w / 2, h * 0.4, t * 0.5], [-w / 4, -h * 0.4, t], [0, h * 0.1, t * 0.9], [w / 4, -h / 2, t], [w / 2, h * 0.3, t * 0.5]]]),
  /** Shut tight, with a crease at each corner. */
  pressed: line((w, h, t) => [[[-w * 0.44, 0, t * 0.7], [0, h * 0.2, t], [w * 0.44, 0, t * 0.7]], ...[-1, 1].map((side): Joint[] =>
    [[side * w * 0.43, -h / 2, t * 0.4], [side * w * 0.5, 0, t * 0.8], [side * w * 0.45, h / 2, t * 0.4]])]),

  talking: open([49, 28.6], [[-24, -9, 3], [-12, -8], [2, -10], [24, -14, 3], [21, 1], [8, 14], [-8, 14], [-20, 4]],
    [tongue, () => shape([[-13, 11.4, 2], [-6, 6], [4, 5], [14, 8.6, 2], [8, 13.6], [0, 15], [-7.2, 13.8]])],
    [tongueEdge, () => limb([[-11, 9.5, 1.4], [2, 4.9, 1.8], [12.5, 8, 1.4]])],
    ['#FFFFFF', () => tooth(-18, -8.2, 10) + tooth(-5.5, -8.6, 10.4) + tooth(7.4, -10.6, 9.6)]),
  laughing: open([90, 56], [[-45, -22, 7], [0, -15], [45, -24, 7], [34, 16], [2, 32], [-31, 18]],
    ['#FFFFFF', () => shape([[-37, -17.4, 2], [0, -11], [36, -19.4, 2], [30, -5, 5], [0, 1], [-30, -3, 5]])],
    [tongue, () => shape([[-22, 20], [-4, 8], [10, 10], [24, 18], [2, 29.6]])],
    [tongueEdge, () => limb([[-20, 17, 1.6], [-4, 7.6, 3.4], [9, 9.6, 3], [22, 15.6, 1.6]])]),
  round: open([32, 38], [[0, -19], [15, -9], [14, 10], [0, 19], [-14, 10], [-15, -9]], [tongue, () => oval(-9, 6, 18, 10)]),
  /** Its corners are pulled down. */
  gasping: open([46, 26], [[-13, -12], [0, -13], [13, -12], [23, 7, 5], [14, 13], [-14, 13], [-23, 7, 5]],
    [tongue, () => oval(-11, 4, 22, 7.6)], ['#FFFFFF', () => shape([[-11, -10.4, 1], [11, -10.4, 1], [12, -4.6, 3], [-12, -4.6, 3]])]),
  /** Bared teeth: four above, three below. They are round, and grow from the lips: he is cross, not wild. */
  snarling: open([85, 42], [[-42, 15, 6], [-30, -12], [0, -21], [30, -13], [42, 14, 6], [24, 18], [0, 11], [-24, 19]],
    ['#FFFFFF', () => [[-28.4, -12.2, -14.4, -18.4, 14], [-13, -18.8, -0.9, -20.5, 15], [0.9, -20.5, 13, -19, 15], [14.4, -18.6, 28.4, -12.8, 14],
      [-11, 14.8, -21, 18.2, -8], [5, 11.3, -5, 11.3, -7], [21, 17.4, 11, 13.8, -8]].map(([x, y, u, v, long]) =>
      shape([[x!, y!, 0], [u!, v!, 0], [u!, v! + long!, 5], [x!, y! + long!, 5]])).join('')]),
  gritted: open([84, 34], [[-36, -15, 12], [36, -17, 12], [42, 0], [36, 15, 12], [-36, 17, 12], [-42, 0]],
    ['#FFFFFF', () => oval(-36, -11.4, 72, 23, 0.45) + hole([-18, 0, 18].map((x) => limb([[x, -10, 3], [x, 10, 3]])).join(''))],
    [dark, () => limb([[-36, 1, 3], [36, -1, 3]])]),
};
export type Mouth = keyof typeof mouths;
/** `bold` makes the line of a shut one thicker. */
export const mouth = (kind: Mouth, x: number, y: number, w: number, h: number, turn = 0, bold = 1): Paint[] => mouths[kind](x, y, w, h, turn, bold);

/** A mouth that is kept on one frame of a clip. */
export const keptOn = (frame: number, paint: () => Paint[], frames = 8): Clip =>
  clip({ frames, space: [-104.6, -23.8, 195.4, 76.6], rows: [{ part: drawing([5, 1, 50, 30], paint), on: frame }] });
/** He would love to say something. */
export const openMouth = keptOn(0, () => mouth('talking', 30, 15.5, 44, 24));

/** The tip of his tongue, out at the corner of a shut mouth while he works at something; about its middle. */
export const tongueTip = (x: number, y: number, turn: number): Paint[] => [
  [tongue, put(shape([[-10, -7, 2], [9, -7, 2], [9.6, 2], [0, 8.6], [-9.8, 3]]), x, y, turn)],
  [tongueEdge, put(limb([[-10, -6.4, 1.6], [0, -4.6, 3.4], [9, -6.4, 1.6]]) + limb([[0, -3, 1], [0.4, 2.6, 1.8]]), x, y, turn)],
];
/** His whole tongue, from its root inside the mouth, which has no edge, to its tip. */
export const tongueOut = (...line: readonly Joint[]): Paint[] => [
  [tongueEdge, limb(line.map(([x, y, width]) => [x, y, width + 3]), true)],
  [tongue, limb(line)],
  [tongueEdge, limb(line.slice(0, -1).map(([x, y, width], i) => [x, y, i ? width * 0.1 : 1]))],
];
/** What grapes leave round a mouth: one blotch and three drops. */
export const stain = (x: number, y: number, w: number, h: number, turn: number): Paint => [tongue, put(
  shape([[-45, -3], [-36, -17], [-14, -15], [4, -22], [26, -17], [41, -19], [47, -2], [35, 11], [16, 9], [0, 18], [-17, 11], [-36, 13]])
  + oval(48, 9, 8, 8) + oval(-30, 20, 10, 11) + oval(20, 17, 7, 7), x, y, turn, w / 100, h / 50)];
