/** The children's mouths: lines when they are shut, dark with a tongue when they are open. */
import { type Clip, drawing, type Row } from '../../stage/index.ts';
import { type Joint, limb, oval, shape } from '../kit.ts';

const dark = '#4A4536', tongue = '#DC809F', tongueShade = '#BF5388';
const ink = 'rgba(51,51,51,0.698)';
const stroke = (...line: Joint[]) => (color: string): Row[] => [[color, limb(line)]];
const open = (lips: () => string, ...inside: readonly (readonly [color: string, outline: () => string])[]) => (): Row[] =>
  [[dark, lips()], ...inside.map(([color, outline]): Row => [color, outline()])];

// Mouths lie about (0, 0). Lines are thick: they must last when the page is small.
const mouths = {
  smile: stroke([-36, -7, 4.5], [0, 10, 10.5], [36, -7, 4.5]),
  smirk: stroke([-38, 1, 4.5], [-4, 11, 10.5], [28, -5, 8], [40, -16, 3.5]),
  crooked: stroke([-30, 6, 5], [-11, -4, 10], [11, 5, 10], [30, -5, 5]),
  drooping: stroke([-29, 11, 5], [0, -8, 10.5], [29, 11, 5]),
  pressed: stroke([-35, 9, 6], [0, -5, 12], [35, 9, 6]),
  pouting: (color) => [[color, limb([[-24, 4, 5], [0, -8, 10.5], [24, 4, 5]]) + limb([[-11, 15, 2], [0, 18, 6], [11, 15, 2]])]],
  licking: (color) => [
    [color, limb([[-32, -4, 4.5], [0, 7, 9], [34, -7, 4.5]])], [tongue, shape([[6, 7], [30, 0], [31, 12], [20, 20], [9, 15]])], [tongueShade, limb([[18, 6, 1.6], [20, 13, 3]])],
  ],
  talking: open(() => shape([[-32, -11, 5], [0, -5], [33, -14, 5], [25, 11], [2, 20], [-21, 10]]),
    [tongue, () => shape([[-15, 11], [2, 3], [20, 9], [4, 17]])], [tongueShade, () => limb([[-10, 8, 1.6], [3, 4.4, 3.6], [15, 6.6, 1.6]])]),
  /** It says something sad: the corners hang. */
  pleading: open(() => shape([[-30, 14, 5], [-22, -8], [1, -18], [24, -9], [32, 12, 5], [1, 8]]),
    [tongue, () => shape([[-15, 6.4], [1, -3], [17, 5.6], [1, 5.6]])], [tongueShade, () => limb([[-9, 3, 1.6], [1, 0.4, 3.2], [11, 2.6, 1.6]])]),
  laughing: open(() => shape([[-43, -18, 7], [0, -10], [43, -20, 7], [35, 14], [2, 31], [-33, 15]]),
    ['#FFFFFF', () => shape([[-36, -13.6, 2], [0, -6.6], [36, -15.2, 2], [31, -2, 4], [0, 5], [-30, -1, 4]])],
    [tongue, () => shape([[-21, 17], [2, 9], [24, 16], [2, 28]])], [tongueShade, () => limb([[-10, 16.4, 1.6], [3, 13, 4], [16, 15.4, 1.6]])]),
  shouting: open(() => shape([[-46, -24, 8], [0, -17], [47, -26, 8], [41, 14], [2, 38], [-39, 15]]),
    ['#FFFFFF', () => shape([[-39, -19.4, 2], [0, -13.4], [40, -21, 2], [35, -6, 4], [0, 0], [-34, -5, 4]])],
    [tongue, () => shape([[-25, 21], [2, 10], [28, 20], [2, 34.4]])], [tongueShade, () => limb([[-11, 19, 1.6], [3, 15, 4.4], [17, 18, 1.6]])]),
  round: open(() => oval(-18, -20, 36, 41), [tongue, () => oval(-11.5, 5, 23, 12.6)]),
  gaping: open(() => shape([[-29, -10], [0, -26], [29, -11], [33, 16], [0, 33], [-33, 16]]),
    [tongue, () => shape([[-23, 18], [0, 7], [23, 18], [0, 28.6]])], [tongueShade, () => limb([[-10, 15.6, 1.6], [0, 12.4, 4], [10, 15.6, 1.6]])]),
  trembling: open(() => shape([[-31, -10, 8], [-15, -19], [0, -14], [15, -19], [31, -10, 8], [38, 12, 9], [19, 21], [0, 15], [-19, 21], [-38, 12, 9]]),
    ['#FFFFFF', () => shape([[-27, -7.4, 3], [-14, -14], [0, -9.4], [14, -14], [27, -7.4, 3], [29, 0, 3], [14, -3], [0, 1.4], [-14, -3], [-29, 0, 3]])],
    [tongue, () => shape([[-18, 14], [0, 6], [18, 14], [0, 11.6]])]),
  gritted: () => [
    [dark, oval(-42, -17, 84, 36, 0.5)], ['#FFFFFF', oval(-36, -11.4, 72, 25, 0.45)],
    [dark, limb([[-37, 1, 3.6], [37, 1, 3.6]]) + [-18, 0, 18].map((x) => limb([[x, -12, 3.6], [x, 14, 3.6]])).join('')],
  ],
  singing: open(() => shape([[-23, -15], [2, -24], [27, -15], [25, 14], [2, 28], [-20, 15]]), [tongue, () => shape([[-14, 16], [2, 5], [19, 15], [2, 24]])]),
} satisfies Record<string, (color: string) => readonly Row[]>;
export type Mouth = keyof typeof mouths;
export const mouth = (kind: Mouth, color = ink): Clip => drawing([-48, -28, 96, 68], () => mouths[kind](color));
