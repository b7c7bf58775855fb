/** Pelko's arms while he eats: one by one the pages of two flip books. The far hand tosses grapes into his mouth, the near one shovels. */
import { type Box, drawing, type Row } from '../../stage/index.ts';
import { arm as bareArm, type Hand } from '../hands.ts';
import { type Joint, limb, put } from '../kit.ts';
import { arm, crease, green } from '../pelko/index.ts';
import { grapes } from '../things/grapes.ts';

const cuff = '#909576';
/**
 * The sleeve goes on last, so that it covers the beginning of the arm. The joints run from the
 * shoulder to the wrist, and the hand is hung on the last one.
 */
const reaching = (line: readonly Joint[], hand: Hand): Row[] => {
  const { skin, lines, sleeve } = arm(line, hand, 1);
  return [[green, skin], [crease, lines], [cuff, sleeve]];
};
const page = (box: Box, line: readonly Joint[], hand: Hand) => drawing(box, () => reaching(line, hand));

/** His grapes are mirrored: their light comes from the window. */
const tossed = { scale: [1.2565, 1.1248], skew: [-4.8631, 175.1298] } as const;

// The far arm, behind his head and the bowl. Down at the bowl only its fingers show: they are laid over the rim.
export const pelko_grab_arm_2 = drawing([-80.6, 88.7, 205.7, 98.2], () => {
  const { skin, sleeve } = arm([[112, 172, 24], [20, 138, 23], [-66, 102, 22]], 'resting', 1);
  return [[green, skin], [cuff, sleeve]];
});
/**
 * The pin (118.8, 187.2) is close to the shoulder joint at (112, 172), so the turn swings the
 * whole arm about its shoulder. `BackArm8` does the same with a smaller turn.
 */
export const backArm1 = drawing([22.7, 2.8, 181.6, 142.8], () => [{ part: pelko_grab_arm_2, x: 192.55, y: 146.7, pin: [118.8, 187.2], turn: 15 }]);
/**
 * The grapes come after the hand and lie over it; in `BackArm3` they come before it, and the hand
 * covers them.
 */
export const BackArm2 = drawing([4.9, 0, 208.7, 175.7], () => [
  ...reaching([[191.6, 164, 24], [111.5, 124, 23], [50, 54, 20]], 'grip'),
  ...grapes({ scale: [1.257, 1.125], skew: [25.8021, -154.2225] },
    [59.5, 32.65, 10.4, 12.8], [37.95, 39.7, 11.6, 13], [38.95, 26.25, 10.2, 14.1], [17.05, 29.55, 13.2, 12.2]),
]);
export const BackArm3 = drawing([5.6, 0, 160.3, 207.9], () => [
  ...grapes({ scale: [1.2341, 1.1497], skew: [31.0916, -154.0189] },
    [61.8, 49.75, 10.2, 13.9], [38.85, 55.3, 12.5, 11.9], [40.8, 42.75, 11.2, 13.5], [19.25, 45.15, 13.1, 10.3]),
  ...reaching([[162, 197, 24], [90, 153, 23], [50, 56, 20]], 'grip'),
]);
/**
 * Shared by `BackArm4` and `backarm5`, which the loop lays at the same spot: from one page to the
 * next the grapes go and the arm stands still. Changing a joint here also means changing
 * `forearm`, which repeats the elbow and the wrist.
 */
const raised = () => reaching([[89, 202, 24], [57, 184, 23.4], [34, 154, 23], [41, 88, 20]], 'open');
const inHand = () => grapes(tossed, [82.7, 45.15, 10, 12.3], [67.65, 62.4, 10.9, 12.6], [61.15, 50.25, 10.2, 13.6], [43.8, 63.75, 12.8, 10.8]);
export const BackArm4 = drawing([0, 0, 113.2, 217.1], () => [...inHand(), ...raised()]);
export const backarm5 = drawing([0, 0, 113.2, 217.1], raised);
export const backArm6 = page([0, 0, 145.3, 224.9], [[118, 192, 24], [58, 148, 23], [40, 66, 20]], 'open');
export const backArm7 = page([0, 0, 198.4, 175.7], [[176.4, 164, 24], [96.3, 124, 23], [34.8, 54, 20]], 'grip');
export const BackArm8 = drawing([14.6, 2, 191.7, 127.2], () => [{ part: pelko_grab_arm_2, x: 196.65, y: 130.15, pin: [118.8, 187.2], turn: 9.5349 }]);

// The far hand where it comes before everything else: a darker rim sets it off from his face. It ends before the arm does.
const forearm = (x: number, y: number): Row[] => {
  // Elbow (34, 154) and wrist (41, 88) are those of `raised`, so this copy can lie exactly over
  // that arm. The darker rim is the same arm shifted by (2.4, 1) and drawn first. It starts at
  // (46, 174) instead of (56, 183), about 13 units nearer the elbow, so that it runs out before
  // the green does.
  const from = (u: number, v: number) => bareArm([[u + x, v + y, 22], [34 + x, 154 + y, 23], [41 + x, 88 + y, 20]], 'open', 1, true), { skin, lines } = from(56, 183);
  return [[crease, put(from(46, 174).skin, 2.4, 1)], [green, skin], [crease, lines]];
};
/**
 * Three bent fingers in one outline, turned about (0, 0) and then lowered by 4. The two pages that
 * use them differ only in the turn.
 */
const hooked = (turn: number) => put(limb([[2, 0, 14], [18, 18, 11], [22, 32, 9]]) + limb([[8, -4, 14], [30, 10, 11], [36, 24, 9]])
  + limb([[14, -8, 14], [38, -2, 11], [49, 10, 9]]), 0, 4, turn);
export const fingers1 = drawing([0, 0, 54.1, 34.1], () => [[green, hooked(0)]]);
export const fingers5 = drawing([0, 0, 55, 30.8], () => [[green, hooked(-8)]]);
export const fingers2 = drawing([0, 0, 95.2, 81.4], () => [...inHand(), ...forearm(0, 0)]);
/**
 * The shift of (-24.4, -4) makes up for this page's different place in the loop. There its origin
 * falls on (124.8 - 63.5, 170 - 84.2) = (61.3, 85.8), and with the shift the arm lands on (36.9,
 * 81.8), just where `fingers2` and `backarm5` have it.
 */
export const Fingers3 = drawing([0, 0, 125.8, 167.2], () => [
  ...grapes(tossed, [113.3, 154.15, 10, 12.3], [82.8, 106.9, 10.9, 12.6], [58.75, 76.4, 10.2, 13.6], [75.05, 141.75, 12.8, 10.8]),
  ...forearm(-24.4, -4),
]);
/**
 * Two grapes are left, recognisable by their sizes as the second and third of `Fingers3`. In the
 * loop the second falls from y = 106.9 + 85.8 = 192.7 to 29.5 + 223.7 = 253.2, near the mouth.
 */
export const fingers4 = drawing([1, 1.2, 56.4, 40.9], () => grapes(tossed, [43.8, 29.5, 10.9, 12.6], [17.7, 16.35, 10.2, 13.6]));

// The near arm, before everything. Its three widest reaches leave a streak in the air.
export const pelko_grab_arm_zip_1 = drawing([28.8, -8.8, 166.3, 149], () => [[green,
  [[0, 9], [22, 7], [42, 5]].map(([inner = 0, width = 0]) =>
    limb([[32 + inner, 136, 1], [50 + inner, 64 + inner / 2, width], [106 + inner / 2, 16 + inner, width], [190 - inner, inner - 6, 1]])).join('')]]);
export const pelko_grab_arm_1 = page([0, 0, 210.9, 134], [[190, 112, 25], [112, 108, 25], [44, 50, 21]], 'open');
/**
 * The arm is moved right by 166.15 - 106 = 60.15, which leaves room on the left for the streak.
 */
export const ArmFront1 = drawing([12.9, 0, 258.1, 134], () => [
  { part: pelko_grab_arm_1, x: 166.15, y: 67, pin: [106, 67] },
  { part: pelko_grab_arm_zip_1, x: 52.85, y: 21.85, pin: [51.6, 69], scale: [0.6835, 0.6887], skew: [83.6016, 74.9194], alpha: 0.5 },
]);
export const Armfront2 = page([0, 0, 184.6, 137.5], [[159.8, 104, 25], [79.8, 118, 25], [34, 54, 21]], 'open');
export const Armfront3 = page([0, 0, 172.5, 108.7], [[134.7, 71, 25], [72, 88, 25], [36, 44, 21]], 'grip');
export const Armfront4 = page([0, 0, 168.4, 107], [[123.7, 64, 25], [74, 92, 25], [38, 62, 21]], 'grip');
export const ArmFront5 = page([0, 0, 196, 95.3], [[169.8, 30, 25], [102, 68, 25], [40, 44, 21]], 'grip');
export const armfront6 = page([0, 0, 201.6, 120.5], [[181.6, 17, 25], [112, 60, 25], [46, 82, 21]], 'relaxed');
/**
 * What the two later streaks share. It is fainter than the 0.5 of `ArmFront1`, and each page adds
 * place, scale and skew. The streak follows the arm there and so lies over it.
 */
const streak = { part: pelko_grab_arm_zip_1, alpha: 0.2617 } as const;
export const armfront7 = drawing([0, 0, 251.3, 118.2], () => [
  ...reaching([[232.8, 31, 25], [140, 79, 25], [56, 78, 21]], 'open'),
  { ...streak, x: 157.85, y: 96.9, pin: [223.3, 98.9], scale: [0.7792, 0.5986], skew: [6.1228, 2.2322] },
]);
export const armfront8 = drawing([10.7, 0, 267.6, 198.2], () => [
  ...reaching([[263, 121, 25], [154, 150, 25], [66, 96, 21]], 'open'),
  { ...streak, x: 36.9, y: 50.5, pin: [49, 37.2], scale: [0.9659, 0.7393], skew: [18.04, 46.989] },
]);
