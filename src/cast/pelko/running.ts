/** Pelko runs in bounds, his arms thrown up. Two strides of six poses each: first his far leg leads, then the near one. */
import { clip, type Cue, drawing, flipBook, type Pair, type Place } from '../../stage/index.ts';
import { at, fit, limb, mirror, put, shape } from '../kit.ts';
import { floorShadow } from '../things/shadows.ts';
import { cloth, green } from './colours.ts';
import { longFeeler, shortFeeler } from './heads.ts';
import { helmet, shine } from './helmet.ts';
import { badge, collar } from './suits.ts';

// From the shoulder, where it is thin, for it grows out of the collar's edge, to the elbow and up to the open hand.
export const thrownUpArm = drawing([0.2, 0, 43.5, 28.2], () => {
  const paw = shape([[-2.4, -3], [2.4, -3], [3, 1], [5.8, 3.2], [7.2, 6.6], [4.8, 7.2, 0.6], [4.4, 10.6], [0, 13], [-4.4, 11], [-4.6, 6], [-2.8, 1]]);
  return [[green, fit(limb([[42, 0.5, 0.5], [37, 7, 6.6], [27, 14, 6.4], [14, 18, 5]]) + put(paw, 14, 18, 70, -1), 0.2, 0, 43.5, 28.2)]];
});

/** A leg. Each angle says where a part of it points: 0 ahead, 90 down, 180 back. Where he crouches, it is shorter. */
function leg(thigh: number, shin: number, foot: number, length = 1): string {
  const along = ([x, y]: Pair, angle: number, way: number): Pair =>
    [x + way * length * Math.cos((angle * Math.PI) / 180), y + way * length * Math.sin((angle * Math.PI) / 180)];
  const knee = along([0, 0], thigh, 12), ankle = along(knee, shin, 10);
  const sole = shape([[-4.4, 0], [0, -3], [5, -2.6], [10, -1], [14.6, 0.6], [15.8, 4.2], [12.6, 7, 2.4], [-2.6, 7, 2.4], [-4.8, 4]]);
  return limb([[0, 0, 6], [...knee, 11.4], [...ankle, 9]]) + put(sole, ...ankle, foot);
}
const bent = (...angles: Parameters<typeof leg>): Cue => ({ part: drawing([-18, -14.5, 36, 29], () => [[green, at(leg(...angles), 0, 0)]]) });

// Trails behind him in the air.
export const trailingLeg = drawing([3.9, -1.4, 24.6, 27.2], () => [[green, fit(leg(140, 165, 100), 3.9, -1.4, 24.6, 27.2)]]);
const trailing: Cue = { part: trailingLeg, pin: [26.2, 7.2] };

// What stays the same in every pose. Each piece lies about its middle.
const piece = (w: number, h: number, color: string, outline: () => string) =>
  drawing([-w / 2, -h / 2, w, h], () => [[color, fit(outline(), -w / 2, -h / 2, w, h)]]);
const pebble = () => shape(mirror([[0, -20], [11, -18.4], [18.6, -11], [20, -1], [17, 10], [9.6, 18.2], [0, 21]], 0));
const head = piece(39.3, 40, green, () => put(pebble(), 0, 0, -14));
const eye = piece(9.1, 3.9, '#698F39', () => limb([[0, 3.2, 1.2], [4.2, 0.4, 2.6], [9, 1.4, 1.2]]));
const smile = piece(17.3, 7.5, '#698F39', () => shape([[0, 2.6, 0.4], [8.8, 3.6], [17.3, 0, 0.4], [15.4, 5.6], [10, 9], [3.4, 7]])); // wide open
const suit = piece(33.7, 31.9, cloth, () =>
  shape([[-12, -14], [0, -16], [13, -14], [16.2, -5], [16.8, 10, 3], [0, 16], [-16.8, 10, 3], [-15, -4]]));
const glint = piece(58, 33.1, shine, () =>
  shape([[0, 33, 0], [-1, 22], [7, 8], [22, 0], [39, 2], [52, 12], [57, 27, 0], [47, 14], [34, 8], [20, 8], [8, 16]]));

// The far arm is the near one's mirror image, a little larger.
const spread: Partial<Place> = { skew: [-57.29, 123.91], scale: [1.007, 1.0162] };
const raised: Partial<Place> = { skew: [-61.95, 119.15], scale: [1.0053, 1.0179] };
const high: Partial<Place> = { skew: [-64.11, 116.93], scale: [1.0046, 1.0186] };
const higher: Partial<Place> = { skew: [-70.22, 110.63], scale: [1.0028, 1.0204] };
const straightUp: Partial<Place> = { skew: [-89.31, 93.88], scale: [1.0279, 1.0231] };

/** What is written at a frame lasts until the next one. */
type Track<T> = Readonly<Record<number, T>>;
const lasting = <T>(track: Track<T>, frame: number): T =>
  track[Math.max(...Object.keys(track).map(Number).filter((start) => start <= frame))]!;

/** The near arm and the far one, each by its shoulder. */
const arms: Track<readonly [near: Partial<Place>, far: Partial<Place>]> = {
  0: [{ x: 35.45, y: 70.25, turn: 56.69 }, { x: 49.35, y: 70.25, ...spread }],
  2: [{ x: 32.25, y: 56.15, turn: 61.4 }, { x: 49.8, y: 56.1, ...raised }],
  4: [{ x: 33.45, y: 55, turn: 63.59 }, { x: 47.9, y: 54.9, ...high }],
  6: [{ x: 34.65, y: 62.7, turn: 69.8 }, { x: 46.55, y: 62.7, ...higher }],
  8: [{ x: 36.6, y: 75.9, skew: [89.29, 86.21], scale: [1.0278, 1] }, { x: 55.4, y: 75.9, ...straightUp }],
  10: [{ x: 37.05, y: 70.25, turn: 56.69 }, { x: 53.35, y: 70.25, ...spread }],
  12: [{ x: 37.85, y: 56.15, turn: 61.4 }, { x: 56.2, y: 56.1, ...raised }],
  14: [{ x: 40.25, y: 57.8, turn: 63.59 }, { x: 56.3, y: 54.9, ...high }],
  16: [{ x: 43.85, y: 66.3, turn: 69.8 }, { x: 52.55, y: 62.7, ...higher }],
  18: [{ x: 38.85, y: 76.5, skew: [83.83, 80.74], scale: [1.0278, 1] }, { x: 53, y: 75.9, ...straightUp }],
};

/** The front feeler and the back one: they ride on his head, and whip when he lands. */
type Feelers = readonly [front: Partial<Place>, back: Partial<Place>];
const down: Feelers = [{ skew: [-64.85, 113.2], scale: [0.2014, 0.1845] }, { x: 29.25, y: 49.95, skew: [43.12, -137.61] }];
const up: Feelers = [{ x: 59.9, y: 32.7, skew: [13.33, -168.61] }, { skew: [-24.77, 154.49] }];
const feelers: Track<Feelers> = {
  0: [{ skew: [-51.11, 126.94] }, { skew: [10.44, -170.3] }],
  8: down,
  9: up,
  10: [{ x: 56, y: 27.2, skew: [-7.2, 170.85] }, { x: 31.5, y: 44.8, skew: [-24.27, 155] }],
  12: [{ skew: [-57.06, 121] }, { skew: [15.63, -165.1] }],
  14: [{ skew: [-54.86, 123.19] }, { skew: [16.16, -164.57] }],
  16: [{ skew: [-70.11, 107.95] }, { x: 29.05, y: 35.5, skew: [38.39, -142.35] }],
  18: down,
  19: up,
};

/** The steps of a stride: the leg ahead, and the leg behind. */
type Step = readonly [ahead: Cue, behind: Cue];
const pushOff: Step = [bent(15, 105, 10), bent(135, 140, 45, 0.85)];
const rising: Step = [bent(-20, -15, -65), trailing];
const top: Step = [bent(-25, -25, -75), { ...trailing, turn: 6.5 }];
const falling: Step = [bent(30, 45, 10), bent(150, 180, 110, 0.9)];
const landing: Step = [bent(55, 105, 0, 0.7), bent(55, 105, 0, 0.7)];
const push: Step = [bent(65, 105, 0, 0.68), bent(90, 125, 15, 0.6)];

// Back to front. The near leg comes before his suit, before the glass or before his face.
const beforeSuit = 'farArm farLeg suit badge nearLeg helmet collar feelers face nearArm';
const beforeGlass = 'farArm farLeg suit badge helmet nearLeg collar feelers face nearArm';
const beforeFace = 'farArm farLeg suit badge helmet collar feelers face nearLeg nearArm';
const farArmBeforeGlass = 'farLeg suit badge helmet farArm collar feelers face nearLeg nearArm';
const legsBeforeAll = 'helmet nearArm farArm suit badge collar feelers face farLeg nearLeg';

/** How far his body has sunk, and where his badge and his legs are. */
interface Pose { sunk: number; badge: Pair; step: Step; ahead: Pair; behind: Pair; layers: string }
const strides: Readonly<Record<number, Pose>> = {
  0: { sunk: 0, badge: [61.8, 73.25], step: pushOff, ahead: [65.4, 91.2], behind: [31.8, 99.6], layers: beforeGlass },
  2: { sunk: -12, badge: [59.55, 62.5], step: rising, ahead: [70.5, 68.6], behind: [39.05, 82.05], layers: beforeSuit },
  4: { sunk: -13, badge: [58.05, 61.75], step: top, ahead: [70.15, 67.05], behind: [39.1, 81.05], layers: beforeGlass },
  6: { sunk: -7, badge: [60.3, 67], step: falling, ahead: [70.65, 96.7], behind: [31.15, 85.5], layers: beforeFace },
  8: { sunk: 5.4, badge: [62.15, 78.65], step: landing, ahead: [65.5, 102.6], behind: [46.05, 102.6], layers: farArmBeforeGlass },
  9: { sunk: 4.2, badge: [62.15, 77.45], step: push, ahead: [59.5, 102.6], behind: [39.9, 101.9], layers: legsBeforeAll },
  10: { sunk: 0, badge: [61.8, 73.25], step: pushOff, ahead: [64.2, 91.7], behind: [43.8, 98.8], layers: beforeGlass },
  12: { sunk: -12, badge: [62.6, 60.45], step: rising, ahead: [60.5, 71.1], behind: [51.25, 81.65], layers: beforeGlass },
  14: { sunk: -13, badge: [64.2, 58.15], step: top, ahead: [64.65, 67.05], behind: [50.6, 81.05], layers: beforeSuit },
  16: { sunk: -7, badge: [65.05, 62.03], step: falling, ahead: [61.15, 96.2], behind: [39.15, 85.5], layers: beforeSuit },
  18: { sunk: 5.4, badge: [62.15, 78.65], step: landing, ahead: [65.5, 102.6], behind: [47.05, 102.6], layers: beforeSuit },
  19: { sunk: 4.2, badge: [62.15, 77.45], step: push, ahead: [59.7, 102.6], behind: [39.9, 101.9], layers: beforeFace },
};

function pose(frame: number): Cue[] {
  const { sunk, badge: [badgeX, badgeY], step: [aheadLeg, behindLeg], ahead, behind, layers } = strides[frame]!;
  const [nearArm, farArm] = lasting(arms, frame), [front, back] = lasting(feelers, frame);
  const place = (x: number, y: number) => ({ x: sunk > 0 ? x + 0.35 : x, y: y + sunk }); // he lands a little further on
  const legs: Cue[] = [{ ...aheadLeg, x: ahead[0], y: ahead[1] }, { ...behindLeg, x: behind[0], y: behind[1] }];
  const [farLeg, nearLeg] = frame < 10 ? legs : legs.reverse();
  const parts: Record<string, Cue[]> = {
    farArm: [{ part: thrownUpArm, pin: [38.1, 2.3], ...farArm }],
    farLeg: [farLeg!],
    suit: [{ part: suit, ...place(50.5, 79.03) }],
    badge: [{ part: badge, x: badgeX, y: badgeY, pin: [19.3, 12], scale: 0.2 }],
    helmet: [
      ...(helmet(
        { ...place(44.45, 41.5), pin: [165, 152], scale: [0.1814, 0.1911], skew: [24.72, 30.33] },
        { ...place(44.45, 41.8), pin: [164.2, 151.2], scale: [0.1743, 0.1835], skew: [24.72, 30.34] },
      ) as Cue[]),
      { part: glint, ...place(44.73, 29.65) },
    ],
    collar: [{ part: collar, ...place(50.45, 66.6), pin: [110.1, 45.5], scale: [0.1846, 0.1898], skew: [-11.9, 166.06] }],
    feelers: [
      { part: shortFeeler, ...place(54.75, 31.9), pin: [24.4, 55.6], scale: [0.1899, 0.1845], ...front },
      { part: longFeeler, ...place(30.7, 45.75), pin: [10.1, 51.4], scale: [0.1832, 0.1912], ...back },
    ],
    face: [
      { part: head, ...place(46.8, 50) },
      { part: eye, ...place(45.35, 48.25) }, { part: eye, ...place(60.3, 44) },
      { part: smile, ...place(55.9, 60.25) },
    ],
    nearArm: [{ part: thrownUpArm, pin: [38.1, 2.3], ...nearArm }],
    nearLeg: [nearLeg!],
  };
  return layers.split(' ').flatMap((layer) => parts[layer]!);
}

/** The twelve poses, each by the frame at which it begins. */
export const runningPoses: Readonly<Record<number, readonly Cue[]>> = Object.fromEntries(Object.keys(strides).map((frame) => [frame, pose(Number(frame))]));
export const running = clip({ frames: 20, space: [-4.7, -20, 98.7, 134.2], rows: flipBook(20, runningPoses) });
/** What lies on the ground under him, whether he touches it or not. */
export const runningShadow = floorShadow(43.6, 8);
