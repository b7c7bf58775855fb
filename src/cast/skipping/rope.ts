/** The rope: never one bending line, but one of three poses at a time, each of which glides a little. */
import { type Clip, type Cue, drawing, type Move, type Pair, type Place } from '../../stage/index.ts';
import { block, fit, hole, limb, shape } from '../kit.ts';

const cord = (x: number, y: number, w: number, h: number, ...line: readonly Pair[]) =>
  drawing([x, y, w, h], () => [['#FFFFFF', fit(limb(line.map(([u, v]) => [u, v, 3.4])), x, y, w, h)]]);
export const ropeOverhead = cord(0, 77.1, 252.6, 308.7, [2, 384], [5, 250], [48, 122], [126, 79], [203, 122], [244, 240], [250, 363]);
// low, it hangs from Omar's hand at the left up to Ken's
export const ropeAtFeet = cord(0, 0, 267.4, 54.9, [3, 45], [70, 53], [160, 44], [226, 22], [265, 2]);
export const ropeOnGround = cord(0, 0, 286.4, 70.3, [3, 62], [74, 68], [172, 56], [246, 26], [284, 2]);

/** One pose, in both jumps: it glides from the first place to the last. */
const pose = (part: Clip, first: number, last: number, place: Partial<Place>, end?: Move): Cue[] => [0, 17].map((later) => {
  const on = `${first + later}-${last + later}` as const;
  return { part, on, ...place, ...(end && { moves: { [on]: end } }) };
});

/** Before whoever jumps: from overhead down to the feet. */
export const ropeBefore: readonly Cue[] = [
  ...pose(ropeOverhead, 0, 3, { x: 338.7, y: 277.85, pin: [126.2, 390.9], scale: [0.9683, 1] },
    { x: 340.8, y: 317.8, pin: [126.2, 390.8], scale: [0.9403, 0.7256], skew: [37.1678, -6.3764] }),
  ...pose(ropeAtFeet, 4, 6, { x: 352.85, y: 320.7, pin: [133.7, 27.4], scale: [1.0453, 1.0017], skew: [2.069, -1.6404] },
    { y: 330.7, scale: [1.0453, 1], skew: [0, -1.6404] }),
];
/** And behind: from under the feet up again. */
export const ropeBehind: readonly Cue[] = [
  ...pose(ropeOnGround, 7, 11, { x: 349.3, y: 334.5, pin: [143.2, 35.1] }, { y: 320.5, scale: [0.9722, 1], skew: [0, 1.0198] }),
  ...pose(ropeAtFeet, 12, 14, { x: 346.55, y: 305.6, pin: [133.9, 27.4], scale: [0.6499, 2.15], skew: [105.6223, -25.0921] },
    { x: 342.45, y: 281.6, pin: [133.8, 27.4], scale: [0.6154, 2.15], skew: [111.3126, -22.2283] }),
  ...pose(ropeOverhead, 15, 15, { x: 342.7, y: 287.8, pin: [126.2, 390.9], scale: [1, 0.7523], skew: [-10.9918, 0] }),
  ...pose(ropeOverhead, 16, 16, { x: 331.7, y: 277.85, pin: [126.2, 390.9], scale: [1.009, 1], skew: [0, 2.6999] }),
];

/** Ken's head, and Greta down to her hem, while the rope comes down before her. */
export const kens = shape([[436, 192], [433, 160], [443, 126], [466, 96], [510, 77], [558, 96], [583, 150], [570, 206], [510, 231], [458, 220]]);
export const gretas = shape([[230, 118], [262, 86], [332, 71], [400, 84], [429, 108], [424, 184], [382, 212], [366, 264], [305, 268], [291, 238], [283, 209], [242, 186]]);
/** So quick is the rope that nobody misses it where it would cross a laughing face: there it runs behind. */
export const behind = (heads: string, rope: readonly Cue[]): Cue[] => {
  const inside = block(-100, -200, 800, 600) + hole(heads);
  return rope.map((pose) => ({ ...pose, inside }));
};
