/** Omar and Ken turn the rope. The arms turn about the shoulder, the heads nod about the neck. */
import { type Clip, type Cue, drawing, mounted, type Place } from '../../stage/index.ts';
import * as ken from '../children/ken.ts';
import * as omar from '../children/omar.ts';
import { at, limb } from '../kit.ts';
import { jumping, mirrored } from './beat.ts';

const handle = (x: number, y: number, turn: number) => at(limb([[0, 0, 7], [24, 0, 7]]), x, y, turn);

export const omarAtRope = drawing([48.4, 145.3, 100.2, 113.7], () => [
  { part: omar.farLeg, x: 95.7, y: 223.65, scale: 0.617, pin: [33.4, 52.4] },
  { part: omar.nearLeg, x: 83.5, y: 226.7, scale: 0.617, pin: [32.9, 52.7] },
  { part: omar.body, x: 78.85, y: 185.2, scale: 0.7437, pin: [26.9, 45.2] },
  ...omar.arm([[64, 160, 11], [58, 180, 10], [57, 197, 8.6]], 'flat', 1),
]);
export const omarTurning: Clip = { ...drawing([0, -60, 83.2, 62.9], () => [
  ['#DA7370', handle(74, -50, -64)],
  ...omar.arm([[6, -4, 11.4], [38, -15, 10], [62, -34, 8.8]], 'grip', -1),
]), frames: 2 }; // both look alike
export const omarsHead = drawing([0, 0, 153.4, 153.5], () => [
  { part: omar.head('side', 'merry', [0, 0], 'laughing'), x: 76, y: 92.4, scale: 0.4646, pin: [156.2, 131] },
  ...omar.sideCap({ x: 70.5, y: 36.4, scale: 1.25, turn: 5, pin: [54.6, 28.2] }),
]);
export const kenAtRope = drawing([41.2, 148.1, 54.3, 115.3], () => [
  { part: ken.farLeg, x: 61.7, y: 228, scale: 0.617, ...mirrored, pin: [33.4, 52.4] },
  { part: ken.nearLeg, x: 73.9, y: 231.05, scale: 0.617, ...mirrored, pin: [32.9, 52.7] },
  { part: ken.body, x: 78.1, y: 190, scale: 0.7437, pin: [26.8, 45.2] },
]);
export const kenTurning = drawing([-86, 0, 88.9, 46.3], () => [
  ['#DA7370', handle(-75, 36, 62)],
  ...ken.arm([[-6, 8, 11.4], [-36, 25, 10], [-62, 26, 8.8]], 'grip', 1),
]);
export const kensHead = drawing([0, 0, 156.3, 156.4], () => [
  { part: ken.head('turned', 'laughing', [0.3, 0]), x: 79, y: 95, scale: 0.4646, ...mirrored, pin: [156.2, 131] },
  { part: ken.cap, x: 84, y: 27, scale: 1.27, turn: -1, pin: [43.5, 20.7] },
]);

export const omarWatching = mounted(omarsHead), kenWatching = mounted(kensHead);

export const omarStands: Cue = { part: omarAtRope, x: 126.8, y: 265.8, pin: [79.8, 129.4] };
export const omarTurns = jumping(omarTurning, { y: 308.5 },
  [{ x: 135.85, turn: 13.7674 }, { turn: 70.4796 }, { x: 129.85, turn: 0 }, { x: 135.85 }, { turn: 70.4796 }, { turn: 0 }]);
export const kenStands: Cue = { part: kenAtRope, x: 509.45, y: 210.1, pin: [78.1, 131.7] };
export const kenTurns = jumping(kenTurning, { x: 523.65, y: 242.35, scale: [0.7435, 1] },
  [{ turn: 17.7559 }, { turn: -34.4583 }, { turn: 17.7559 }, {}, { turn: -34.4583 }, { turn: 17.7559 }]);

/** He nods with every turn of the rope, and `back` a little with every second one. */
export const nodding = (head: Clip, place: Partial<Place>, down: number, back = 0): Cue =>
  jumping(head, place, [{ turn: 0 }, { turn: down }, { turn: back }, {}, { turn: down }, { turn: 0 }]);
export const omarNods = nodding(omarWatching, { x: 131.4, y: 290.3, pin: [78.7, 156.7] }, 6.4588, -1.7287);
export const kenNods = nodding(kenWatching, { x: 507.4, y: 232.3, pin: [78.1, 156.7] }, -5.2118, -0.2159);
