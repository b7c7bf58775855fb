/**
 * Hands, and the arms that end in them. Five hands do whatever hands do in this book, whoever they belong to; two more rest:
 *
 *     ...greta.arm([[102, 194, 12], [97, 212, 11], [92, 228, 10]], 'open', 1)   // shoulder, elbow, wrist
 *
 * Who holds something shows the palm behind it and the `fingers` before it.
 */
import type { Row } from '../stage/index.ts';
import { type Joint, limb, onWrist, put, shape } from './kit.ts';

interface Outlines { skin: string; lines: string }

const across = (y: number, x = -8.6) => limb([[x, y, 1], [x + 4.2, y + 1.3, 1.8], [x + 8.4, y + 0.9, 1]]);
const along = (x: number, y: number) => limb([[x, y, 0.9], [x + 0.4, y + 6, 1.5]]);

// They hang from the wrist at (0, 0), which is 11 wide; the thumb is on the right.
const hands = {
  open: (): Outlines => ({
    skin: limb([[0, -2, 11], [0, 8, 17], [0, 17, 18]]) + limb([[-5.5, 16, 8], [-8, 29, 7]]) + limb([[0, 17, 8], [0.4, 32, 7.2]])
      + limb([[5.5, 16, 8], [8.4, 28.5, 7]]) + limb([[4, 5, 9], [15, 13, 7.4]]),
    lines: along(-3, 17) + along(2.4, 17.4),
  }),
  grip: (): Outlines => ({
    skin: limb([[0, -2, 11], [0, 8, 18], [0, 15, 21]]) + limb([[5, 5, 9], [8, 17, 8], [0, 21, 7]]),
    lines: across(12) + across(17.4, -9),
  }),
  flat: (): Outlines => ({
    skin: limb([[0, -2, 11], [0, 9, 15.5], [0, 20, 14], [-0.6, 30, 9]]) + limb([[4, 6, 8], [11.4, 15, 6.6]]),
    lines: along(-3, 21) + along(1.4, 21.6),
  }),
  point: (): Outlines => ({
    skin: limb([[0, -2, 11], [0, 8, 17], [0, 15, 18]]) + limb([[3, 15, 8], [4, 34, 6.6]]) + limb([[5, 5, 8], [13, 13, 7]]),
    lines: across(17, -7),
  }),
  pinch: (): Outlines => ({
    skin: limb([[0, -2, 11], [-1, 8, 17], [-2, 15, 16]]) + limb([[-1, 14, 9], [5, 24, 8], [10, 27, 6.6]]) + limb([[5, 5, 8.4], [12, 14, 7.6], [12, 25, 6.4]]),
    lines: across(16, -7.4),
  }),
  /** The fingers together. */
  relaxed: (): Outlines => ({
    skin: shape([[-3.4, -8], [3.4, -8], [5.4, 0], [9.2, 6.4], [16, 11], [15.6, 19.6], [9.4, 17, 1], [8.6, 24], [0, 30], [-8.6, 26.5], [-10.2, 15], [-7.2, 5], [-5.4, -2]]),
    lines: along(-1.4, 20),
  }),
  /** On a knee or a hip: the thumb is hidden. */
  resting: (): Outlines => ({
    skin: shape([[-4.9, -3], [0, -8.5], [4.9, -3], [6.8, 5.3], [8.9, 13.8], [6.3, 22.2], [0, 25.4], [-6.3, 22.2], [-8.9, 13.8], [-6.8, 5.3]]),
    lines: along(-3.4, 16) + along(1.4, 17),
  }),
};
export type Hand = keyof typeof hands;

/** Three fingers before a thing that is held, their knuckles on (x, y); they point to the right, then are turned clockwise. */
export const fingers = (x: number, y: number, turn: number, size = 1): string =>
  put(limb([[0, -8, 8.4], [15, -7, 7.4]]) + limb([[0, 0, 8.6], [17, 0, 7.6]]) + limb([[0, 8, 8.4], [15, 7, 7.4]]), x, y, turn, size);

/** From one joint towards another, by so many widths of the arm. */
export const towards = ([x, y, width]: Joint, [u, v]: Joint, widths: number): Joint => {
  const step = (width * widths) / Math.hypot(u - x, v - y);
  return [x + (u - x) * step, y + (v - y) * step, width];
};

/**
 * An arm through its joints, the last of them the wrist. `thumb` says on which side of the hanging hand the thumb is: right (1) or left (-1).
 * `cut` starts it straight, where it leaves a sleeve.
 */
export function arm(line: readonly Joint[], kind: Hand, thumb: 1 | -1, cut = false): Outlines {
  const [before, wrist] = line.slice(-2) as [Joint, Joint], { skin, lines } = hands[kind](), place = onWrist(line, 11, thumb);
  const intoHand = towards(wrist, before, -0.6); // or it would kink
  return { skin: limb([...line, intoHand], cut) + place(skin), lines: place(lines) };
}

/** A short sleeve over the beginning of an arm: round at the shoulder, wider at the hem. */
function sleeveOver([[x, y, width], [u, v]]: readonly [Joint, Joint, ...Joint[]]): string {
  const far = Math.hypot(u - x, v - y), long = Math.min(0.62 * far, 26), r = width / 2 + 2.5;
  const tube = shape([[-r, 0], [0, -r], [long, -r - 2.5, 3], [long + 1.5, 0], [long, r + 2.5, 3], [0, r]]);
  return put(tube, x, y, (Math.atan2(v - y, u - x) * 180) / Math.PI);
}

/** Somebody's arms in their colours; those of a shirt begin at the shoulder, under the sleeve. */
export const arms = (skin: string, lines: string, sleeve?: string) => (line: readonly [Joint, Joint, ...Joint[]], kind: Hand, thumb: 1 | -1): Row[] => {
  const outlines = arm(line, kind, thumb);
  return [[skin, outlines.skin], [lines, outlines.lines], ...(sleeve ? [[sleeve, sleeveOver(line)] as const] : [])];
};
