/**
 * The skipping game in the yard: Omar and Ken turn the rope, Greta jumps. It takes 34 frames for two jumps; everybody is highest
 * or lowest at frames 8 and 25, and lands at 16 and 33. Whoever else joins in jumps with `jumping`, in the same beat.
 */
import { type Clip, clip, type Cue, drawing, type Move, type Place } from '../../stage/index.ts';
import { at, fit, limb, mirror, oval, shape } from '../kit.ts';
import * as greta from './greta.ts';
import * as ken from './ken.ts';
import * as omar from './omar.ts';

type Keys = readonly [start: Move, highest: Move, landing: Move, again: Move, highest: Move, landing: Move];
/** Something that goes up and down with both jumps. */
export const jumping = (part: Clip, place: Partial<Place>, [start, up, down, again, upAgain, downAgain]: Keys): Cue => ({
  part, ...place, ...start,
  moves: { '0-8': { ...up, ease: 'out' }, '8-16': { ...down, ease: 'in' }, 17: again, '17-25': { ...upAgain, ease: 'out' }, '25-33': { ...downAgain, ease: 'in' } },
});

// ---- the rope

const cord = (x: number, y: number, w: number, h: number, ...line: readonly (readonly [x: number, y: number])[]) =>
  drawing([x, y, w, h], () => [['#FFFFFF', fit(limb(line.map(([u, v]) => [u, v, 3.4])), x, y, w, h)]]);
export const ropeOverhead = cord(0, 77.1, 252.6, 308.7, [13, 384], [3, 250], [48, 122], [126, 79], [204, 122], [249, 250], [240, 384]);
// low, it hangs from Omar's hand at the left up to Ken's
export const ropeAtFeet = cord(0, 0, 267.4, 54.9, [3, 45], [70, 53], [160, 44], [226, 22], [265, 2]);
export const ropeOnGround = cord(0, 0, 286.4, 70.3, [3, 58], [74, 68], [172, 56], [246, 26], [284, 2]);

/** One pose of the rope, in both jumps: it glides from the first place to the last. */
const pose = (part: Clip, first: number, last: number, place: Partial<Place>, end: Move = {}): Cue[] => [0, 17].map((later) =>
  ({ part, on: `${first + later}-${last + later}`, ...place, ...(last > first && { moves: { [`${first + later}-${last + later}`]: end } }) }));
export const ropeBefore: readonly Cue[] = [
  ...pose(ropeOverhead, 0, 3, { x: 338.7, y: 277.85, pin: [126.2, 390.9], scale: [0.9683, 1], skew: [0, 0] },
    { x: 340.8, y: 317.8, pin: [126.2, 390.8], scale: [0.9403, 0.7256], skew: [37.1678, -6.3764] }),
  ...pose(ropeAtFeet, 4, 6, { x: 352.85, y: 320.7, pin: [133.7, 27.4], scale: [1.0453, 1.0017], skew: [2.069, -1.6404] },
    { y: 330.7, scale: [1.0453, 1], skew: [0, -1.6404] }),
];
export const ropeBehind: readonly Cue[] = [
  ...pose(ropeOnGround, 7, 11, { x: 349.3, y: 334.5, pin: [143.2, 35.1], scale: [1, 1], skew: [0, 0] }, { y: 320.5, scale: [0.9722, 1], skew: [0, 1.0198] }),
  ...pose(ropeAtFeet, 12, 14, { x: 346.55, y: 305.6, pin: [133.9, 27.4], scale: [0.6499, 2.15], skew: [105.6223, -25.0921] },
    { x: 342.45, y: 281.6, pin: [133.8, 27.4], scale: [0.6154, 2.15], skew: [111.3126, -22.2283] }),
  ...pose(ropeOverhead, 15, 15, { x: 342.7, y: 287.8, pin: [126.2, 390.9], scale: [1, 0.7523], skew: [-10.9918, 0] }),
  ...pose(ropeOverhead, 16, 16, { x: 331.7, y: 277.85, pin: [126.2, 390.9], scale: [1.009, 1], skew: [0, 2.6999] }),
];

// ---- Greta

export const skippingHead = drawing([4.5, 7.7, 211.6, 165.2], () => [
  { part: greta.sunHat(89), x: 107.15, y: 75.9, scale: 1.2225, skew: [3.5285, -176.4715], pin: [83.6, 54.9] },
  { part: greta.head('front', 'merry'), x: 105.05, y: 107.55, scale: 0.4573, turn: 3.5255, pin: [155.5, 133.2] },
]);
export const skippingDress = drawing([0.3, 5.7, 55.3, 73.7], () => [
  [greta.skin, oval(20, 5.7, 16, 14)],
  ['#96CBDC', fit(shape(mirror([[28, 16, 0], [40, 12], [50, 22], [51, 44], [55, 72, 6], [28, 79]], 28)), 0.3, 12, 55.3, 67.4)],
  ['#FFFFFF', shape(mirror([[28, 15], [38, 8, 3], [45, 14], [38, 22, 3], [28, 19]], 28))],
  ['#83B4C4', 'M14 48C13 56 12 64 10 71M41 48C42 56 43 64 45 71', 1],
]);
export const armLeft = drawing([0, 0, 103, 38.4], () => greta.arm([[96, 27, 13], [62, 30, 11.6], [30, 19, 10.4]], 'grip', 1));
export const armRight = drawing([0, 0, 84.9, 74.6], () => greta.arm([[6, 6, 13], [36, 34, 11.6], [62, 55, 10.4]], 'grip', -1));

/** A leg from the hip to its coral shoe; the shin ends inside the sock. */
const leg = (w: number, h: number, shin: string, sock: readonly [x: number, y: number, turn: number]) => drawing([0, 0, w, h], () => {
  const [x, y, turn] = sock, down = (turn * Math.PI) / 180;
  const below = (dx: number, dy: number) => [x + dx * Math.cos(down) - dy * Math.sin(down), y + dx * Math.sin(down) + dy * Math.cos(down)] as const;
  return [
    ['#F7D79B', shin],
    ['#F09E7C', at(shape([[1, 0, 3], [17, 0, 3], [23, 8], [33, 13], [35, 23, 4], [1, 23, 4], [0, 11]]), ...below(8, 12), turn)],
    ['#FFFFFF', at(oval(0, 0, 19, 12, 0.5), x, y, turn)],
    ['#8F746D', at(limb([[0, 0, 1.4], [16, 0.6, 2], [32, 0, 1.4]]), ...below(8.4, 19), turn)],
  ];
});
export const legTucked = leg(47.4, 63.2, limb([[34, 7, 14], [24, 24, 13], [14, 38, 12]]), [11.4, 40, 18]);
export const legStretched = leg(38.7, 66.9, limb([[27, 7, 14], [20, 26, 13], [12, 44, 12]]), [11, 44, 4]);

/** Greta as she jumps, with the head that she wears. */
export const skips = (head: Clip, space: Clip['space'] = [-9.6, -39.9, 244.6, 361]): Clip => {
  const hip = { pin: [33.7, 5.6] } as const, otherHip = { pin: [26.4, -1.6] } as const, mirrored = [0, 180] as const;
  return clip({ frames: 34, space: space!, rows: [
    { part: legTucked, on: '0-16', ...hip, x: 88, y: 235.3, moves: { '0-8': { y: 155.3, ease: 'out' }, '8-16': { x: 89, y: 237.35, turn: -13.5009, scale: [1, 1.2407], ease: 'in' } } },
    { part: legStretched, on: '17-32', ...otherHip, x: 90.6, y: 249.7, skew: mirrored, moves: { '17-25': { y: 163.7, ease: 'out' }, '25-33': { x: 109.8, y: 231.3, ease: 'in' } } },
    { part: legTucked, on: 33, ...hip, x: 109.8, y: 231.3, skew: mirrored },
    { part: legStretched, on: '0-16', ...otherHip, x: 113.2, y: 247.7, moves: { '0-8': { y: 167.7, ease: 'out' }, '8-16': { y: 247.7, turn: -20.4392, ease: 'in' } } },
    { part: legTucked, on: '17-32', ...hip, x: 115.8, y: 237.3, skew: mirrored, moves: { '17-25': { y: 160.3, ease: 'out' }, '25-33': { x: 84.6, y: 243.7, ease: 'in' } } },
    { part: legStretched, on: 33, ...otherHip, x: 84.6, y: 243.7, skew: mirrored },
    jumping(armRight, { pin: [3.5, 1.2] }, [
      { x: 127.39, y: 216.58, turn: 18.2431 }, { x: 127.4, y: 136.5, turn: 0 }, { x: 127.3, y: 216.5, turn: -52.4719 },
      {}, { x: 111.3, y: 128.55, turn: -29.0064 }, { x: 109.53, y: 210.75, turn: -10.7612 },
    ]),
    jumping(armLeft, { pin: [103.5, 26.2] }, [
      { x: 103.5, y: 216.6, turn: -6.5101 }, { y: 136.5, turn: 0 }, { y: 216.45, turn: 20.9926 },
      {}, { x: 103.53, y: 136.45, turn: -11.6985 }, { x: 98.1, y: 207.5, turn: -38.9692 },
    ]),
    jumping(skippingDress, { pin: [31, 63.1] }, [
      { x: 106.35, y: 244, turn: 0 }, { y: 164 }, { x: 111.35, y: 244.07, turn: -13.9788 },
      { x: 113.4, y: 244.05, turn: -31.9546 }, { x: 111.35, y: 164, turn: -32.4361 }, { x: 106.39, y: 243.95, turn: -29.7399 },
    ]),
    jumping(head, { pin: [100.1, 160], turn: -3.9794 }, [
      { x: 111.35, y: 200 }, { x: 117.35, y: 120 }, { x: 111.35, y: 190 }, { x: 102.3, y: 190 }, { x: 96.3, y: 120 }, { x: 101.3, y: 200 },
    ]),
  ] });
};
export const gretaSkips = skips(skippingHead);

// ---- the boys at both ends

const handle = (x: number, y: number, turn: number) => at(limb([[0, 0, 7], [24, 0, 7]]), x, y, turn);

export const omarAtRope = drawing([48.4, 145.3, 100.2, 113.7], () => [
  { part: omar.farLeg, x: 95.7, y: 223.65, scale: 0.617, pin: [33.4, 52.4] },
  { part: omar.nearLeg, x: 83.5, y: 226.7, scale: 0.617, pin: [32.9, 52.7] },
  { part: omar.body, x: 78.85, y: 185.2, scale: 0.7437, pin: [26.9, 45.2] },
  ...omar.arm([[64, 160, 11], [58, 180, 10], [57, 197, 8.6]], 'flat', 1),
]);
export const omarTurning = drawing([0, -60, 83.2, 62.9], () => [
  ['#DA7370', handle(74, -50, -64)],
  ...omar.arm([[6, -4, 11.4], [38, -15, 10], [62, -34, 8.8]], 'grip', -1),
]);
export const omarWatching = drawing([0, 0, 153.4, 153.5], () => [
  { part: omar.head('side', 'merry'), x: 76, y: 92.4, scale: 0.4646, pin: [156.2, 131] },
  { part: omar.cap, x: 70.5, y: 36.4, scale: 1.25, turn: 5, pin: [54.6, 28.2] },
]);
export const kenAtRope = drawing([41.2, 148.1, 54.3, 115.3], () => [
  { part: ken.farLeg, x: 61.7, y: 228, scale: 0.617, skew: [0, 180], pin: [33.4, 52.4] },
  { part: ken.nearLeg, x: 73.9, y: 231.05, scale: 0.617, skew: [0, 180], pin: [32.9, 52.7] },
  { part: ken.body, x: 78.1, y: 190, scale: 0.7437, pin: [26.8, 45.2] },
]);
export const kenTurning = drawing([-86, 0, 88.9, 46.3], () => [
  ['#DA7370', handle(-75, 36, 62)],
  ...ken.arm([[-6, 8, 11.4], [-36, 25, 10], [-62, 26, 8.8]], 'grip', 1),
]);
export const kenWatching = drawing([0, 0, 156.3, 156.4], () => [
  { part: ken.head('turned', 'calm', [0.3, 0]), x: 79, y: 95, scale: 0.4646, skew: [0, 180], pin: [156.2, 131] },
  { part: ken.cap, x: 84, y: 27, scale: 1.27, turn: -1, pin: [43.5, 20.7] },
]);

export const skipperShadow = drawing([0, 0, 117.3, 23.7], () => [['rgba(0,0,0,0.09)', oval(0, 0, 117.3, 23.7)]]);
/** The shadows of the whole group; the large one begins at `top`. */
export const groupShadows = (top: number) => drawing([0, top, 628.1, 130.8 - top], () => [
  ['rgba(0,0,0,0.078)', oval(0, top, 628.1, 130.8 - top)],
  ['rgba(0,0,0,0.09)', at(oval(0, 0, 117.3, 23.7), 498.125, 40.125)], ['rgba(0,0,0,0.09)', at(oval(0, 0, 117.3, 23.7), 136.025, 91.125)],
]);

/** The arms turn about the shoulder, the heads nod about the neck. */
export const omarTurns = jumping(omarTurning, { y: 308.5 },
  [{ x: 135.85, turn: 13.7674 }, { turn: 70.4796 }, { x: 129.85, turn: 0 }, { x: 135.85 }, { turn: 70.4796 }, { turn: 0 }]);
export const kenTurns = jumping(kenTurning, { x: 523.65, y: 242.35, scale: [0.7435, 1] },
  [{ turn: 17.7559 }, { turn: -34.4583 }, { turn: 17.7559 }, {}, { turn: -34.4583 }, { turn: 17.7559 }]);
export const nods = (head: Clip, place: Partial<Place>, down: number, back = 0): Cue =>
  jumping(head, place, [{ turn: 0 }, { turn: down }, { turn: back }, {}, { turn: down }, { turn: 0 }]);

export const skippingGame = (shadows: Clip): Clip => clip({ frames: 34, space: [0, -41.9, 628.1, 470.8], rows: [
  { part: shadows, x: 314, y: 363.45, pin: [314, 65.4] },
  { part: skipperShadow, x: 311.05, y: 361.15, pin: [58.6, 11.8] },
  omarTurns,
  { part: omarAtRope, x: 126.8, y: 265.8, pin: [79.8, 129.4] },
  { part: kenAtRope, x: 509.45, y: 210.1, pin: [78.1, 131.7] },
  nods(omarWatching, { x: 131.4, y: 290.3, pin: [78.7, 156.7] }, 6.4588, -1.7287),
  nods(kenWatching, { x: 507.4, y: 232.3, pin: [78.1, 156.7] }, -5.2118, -0.2159),
  ...ropeBehind,
  kenTurns,
  { part: gretaSkips, x: 334, y: 186.75, pin: [119.7, 138.1] },
  ...ropeBefore,
] });
