/** Pelko spins like a top: head and body go round three times a second, dust and stars fly off, and he cannot stop. */
import { fit, shape } from '../../cast/kit.ts';
import { badge, collar, green, helmet, slimSuit } from '../../cast/pelko/index.ts';
import { streak, thrownStar, whirlingDust } from '../../cast/things/bursts.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { whirling } from '../../cast/things/whirl.ts';
import { clip, type Cue, drawing, type Move, type Pair, type Place } from '../../stage/index.ts';
import { AlienLeftArmcrazy, AlienRightArmcrazy, SpinningArms1, SpinningArms2 } from './flailingArms.ts';
import { Headspin } from './spinningHead.ts';

/** He turns so fast that no foot is seen. */
export const Alien_Leg11 = drawing([37.5, -49.3, 67.7, 166.3], () => [
  [green, fit(shape([[40, -30], [64, -49], [92, -32], [100, 30], [105, 96], [86, 117, 16], [58, 117, 10], [48, 60]]), 37.5, -49.3, 67.7, 166.3)],
]);
/**
 * One leg serves twice: the second row has the opposite lean and a skew of 180, which makes it the
 * mirror image of the first. Later rows are painted over earlier ones, so the suit covers the tops
 * of the legs and both collars lie on the suit.
 */
export const SpinBodySprite = drawing([0, 0, 166.2, 215.4], () => [
  { part: Alien_Leg11, x: 68.55, y: 157.55, pin: [49.6, 25.1], scale: [0.5401, 0.6325], skew: [-5.5053, 0] },
  { part: Alien_Leg11, x: 80.05, y: 157.55, pin: [49.8, 25.1], scale: [0.5401, 0.6325], skew: [5.5053, 180] },
  { part: slimSuit, x: 80.15, y: 70.25, pin: [100.7, 55.8], scale: [0.6357, 0.7226], skew: [-21.9048, 166.0718] },
  { part: collar, x: 76.7, y: 45.3, pin: [109.8, 44.2], scale: [0.6357, 0.6534], skew: [-11.9108, 166.0718] },
  { part: collar, x: 74.9, y: 49.35, pin: [109.2, 44.2], scale: [0.605, 0.6629], skew: [-11.5549, 168.0575] },
]);
export const triangle1 = drawing([0, 0, 21.9, 24], () => [{ part: badge, pin: [4.7, -2], scale: [0.75, 0.8276] }]);
/**
 * Puts the point 11, 12 of the badge at 14.9, 20.45, so its left edge falls at 14.9 - 11 = 3.9 and
 * its top at about 8.5. These are the first two numbers of the space, and they must follow when x,
 * y or pin changes.
 */
export const Triangle = drawing([3.9, 8.5, 21.9, 24], () => [{ part: triangle1, x: 14.9, y: 20.45, pin: [11, 12] }]);

/** The badge crosses his chest, then it is behind him. */
export const Bodyspin = clip({ frames: 10, space: [-96, -107.7, 179.1, 215.4], rows: [
  { part: SpinBodySprite, pin: [83.1, 107.7] },
  { part: Triangle, on: '0-6', x: 31.6, y: -30, pin: [13.1, 16.9], moves: { '0-3': { x: -13.9, y: -20 }, '3-6': { x: -59.4, y: -30 } } },
  { part: whirling, x: 17.45, y: 18.25, pin: [22, 26.5] },
] });

/**
 * The second placement is 0.96 times the size of the first (0.6141 to 0.6397, 0.6861 to 0.7145) at
 * nearly the same skew. Resize both together, or the two layers no longer fit each other.
 */
export const spinningHelmet = drawing([-8, -7, 264, 294], () => helmet(
  { x: 124.9, y: 138.7, pin: [163.6, 151.6], scale: [0.6397, 0.7145], skew: [-12.9631, 161.5391] },
  { x: 124.95, y: 140.45, pin: [165.5, 152.3], scale: [0.6141, 0.6861], skew: [-12.9737, 161.5272] },
  [124.1594, 106.9896],
));
export const Alienhelmet = drawing([-132.3, -146.2, 264, 294], () => [{ part: spinningHelmet, pin: [124.3, 139.2] }]);
/** He sways while he turns: the head leans one way, the body the other. */
const upright = { scale: 1, turn: 0, skew: [0, 0] } as const;
/**
 * Builds one sway of 30 frames: to the first pose by frame 9, to the second by 19, and back by 29.
 * The last move restates scale, turn, skew, x, y and pin, because the two poses may have changed
 * them. What home names wins over the starting values; only the right arm uses it, to end at x
 * 122.55.
 */
const swaying = (part: Cue & Pick<Place, 'x' | 'y' | 'pin'>, first: Move, second: Move, home: Move = {}): Cue => {
  const { x, y, pin } = part;
  // The order of the spreads matters: upright gives the defaults, the part may replace them, and
  // moves comes last.
  return { ...upright, ...part, moves: { '0-9': first, '9-19': second, '19-29': { ...upright, x, y, pin, ...home } } };
};
/**
 * The sway takes 30 frames and Bodyspin 10, so he turns three times in one sway. The body's pin,
 * at height 105, is close to its lower edge at 107.7: he leans from the feet while the top swings.
 */
export const Pelkospin1 = clip({ frames: 30, space: [-20.1, -10.1, 397.5, 407.5], rows: [
  swaying({ part: Alienhelmet, x: 176.4, y: 241.2, pin: [-3, 102] },
    { x: 185.7, y: 241.25, pin: [-3.1, 102], scale: [1, 1.0019], skew: [-6.7661, -3.212] },
    { x: 172.15, y: 241.4, pin: [-2.9, 102.2], scale: [1.0016, 1.0002], skew: [3.4645, 0.1126] }),
  swaying({ part: AlienRightArmcrazy, x: 116.55, y: 240, pin: [58, -6] },
    { x: 126.6, y: 241, turn: 11.4699 }, { x: 116.6, y: 243.95, turn: -11.2345 }, { x: 122.55, y: 241 }),
  swaying({ part: AlienLeftArmcrazy, x: 225.55, y: 242.55, pin: [-53, -8] }, { x: 225.5, turn: -8.7398 }, { x: 215.5, y: 240.55, turn: 11.2124 }),
  swaying({ part: Bodyspin, x: 175.9, y: 394.65, pin: [-10, 105] }, { x: 176.05, scale: [1, 1.0018], skew: [3.457, 0] }, { x: 175.8, scale: [1, 1.0004], skew: [-1.5855, 0] }),
  swaying({ part: Headspin, x: 173.6, y: 242.3, pin: [1, 76] },
    { x: 182.95, scale: [1, 1.0021], skew: [-3.7383, 0] }, { x: 169.3, scale: [1, 1.0076], skew: [7.0165, 0] }),
] });

/**
 * Pelko3 pins it at 78.3, 22.4, half its width and height, so the x and y given there are the
 * middle of the shadow.
 */
export const Shad2 = floorShadow(156.6, 44.7);

// What flies off him, by the frame at which it sets out.
const flying = (start: number, frames: number, part: Cue, [x, y]: Pair, move: Move): Cue =>
  ({ ...part, x, y, on: `${start}-${start + frames}`, moves: { [`${start}-${start + frames}`]: move } });
/**
 * A streak flies for 9 frames and keeps its turn, since the move names none. The one that starts
 * at 4 is there from frame 4 to 13 and goes 135 units to the right and 58.75 up.
 */
const speeding = (start: number, from: Pair, pin: number, turn: number, x: number, y: number, endPin: Pair = [16.9, 7.7]) =>
  flying(start, 9, { part: streak, pin: [pin, 7.7], turn }, from, { x, y, pin: endPin, ease: 'out' });
/**
 * Dust shrinks from full size to the given scale in 16 frames. It must set out by frame 13, as the
 * latest does: 13 + 16 = 29 is the last frame of Pelko3.
 */
const dusty = (start: number, from: Pair, x: number, y: number, scale = 0.2811, pin: Pair = [0, 0]) =>
  flying(start, 16, { part: whirlingDust, scale: 1 }, from, { x, y, scale, pin });
/**
 * Unlike streaks and dust, a star gets no moves here: place, size and turn stay as given from
 * start to start + 10. The last one is there from 18 to 28.
 */
const starry = (start: number, x: number, y: number, pin: Pair, turn: number): Cue =>
  ({ part: thrownStar, on: `${start}-${start + 10}`, still: true, x, y, pin, scale: 0.3824, turn });

/**
 * The order of the rows gives the depth. Shadow, streaks, dust and stars come first, so they seem
 * to come out from behind him. One pair of whirling arms lies behind Pelkospin1 and the other
 * before it, which makes them go round him.
 */
export const Pelko3 = clip({ frames: 30, space: [-110.8, -139.3, 450.7, 424.8], rows: [
  { part: Shad2, x: 142.5, y: 263.2, pin: [78.3, 22.4] },
  speeding(0, [101.1, 111.05], 16.9, 0, -28.9, 42.05),
  speeding(4, [158.65, 68.9], 17, 128.5428, 293.65, 10.15),
  speeding(10, [165.15, 170.25], 16.9, 167.2637, 307.15, 209, [16.9, 7.6]),
  speeding(17, [120.65, 148.1], 17, -62.2099, -1.05, 231),
  dusty(0, [164.55, 109.55], 335.6, -3.9),
  dusty(9, [131.55, 116.55], 3.5, 195.15, 0.2811, [-7.1, -3.6]),
  dusty(13, [128.55, 96.55], -108.5, 42.85, 0.1506),
  dusty(6, [168.55, 116.55], 267.6, 223.1),
  starry(0, 235.35, 182, [139.5, 123.9], 47.0148),
  starry(4, 81.35, 36.3, [139.3, 123.7], -119.3186),
  starry(11, 244.2, 57.8, [139.3, 123.7], -31.7613),
  starry(18, 69.3, 128.5, [139.2, 123.5], 153.9237),
  { part: SpinningArms2, x: -4.75, y: 37.05, scale: [1, 0.7025] },
  { part: Pelkospin1, x: 148.55, y: 66.4, pin: [182.2, 198.7] },
  { part: SpinningArms1, x: -2, y: 34.8, scale: [1, 0.7025] },
] });
