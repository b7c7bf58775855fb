/** The toy blocks: wooden cubes with a mark in front. Pelko builds a tower of five, which tumbles; Omar has a pile of four. */
import { type Box, type Clip, clip, type Cue, drawing, inPlace, type Paint, type Tint } from '../../stage/index.ts';
import { at, hole, limb, oval, shape } from '../kit.ts';
import { star } from '../star.ts';
import { heartShape } from './hearts.ts';
import { turned } from './turned.ts';

const light = '#D3CDB4', wood = '#B8B39A', shade = '#A9A490', white = '#FFFFFF';

/** A cube seen from the front, a little from above and from the right. Its marks lie about the middle of the front, 0, 0. */
const cube = (space: Box, turn: number, ...marks: readonly Paint[]): Clip => drawing(space, () => turned([
  [shade, shape([[20, -21, 0], [34, -29, 4], [34, 12, 5], [20, 21, 0]])],
  [light, shape([[-21, -20, 2], [-8, -29, 4], [34, -29, 4], [20.6, -20, 0]])],
  [wood, shape([[-21, -21, 2], [21, -21, 0], [21, 21, 1], [-21, 21, 5]])],
  ...marks,
], space, turn));

const disc = oval(-14, -14, 28, 28);
const apple = shape([[0, -5, 0], [6, -7], [10, -1], [7, 7.6], [2.4, 9.8], [0, 9], [-2.4, 9.8], [-7, 7.6], [-10, -1], [-6, -7]]);
const stalk = limb([[0, -5, 1.8], [1.4, -9, 2.4], [4.6, -11.4, 2]]);
const moon = shape([[5, -12, 0], [-7, -9], [-12, 2], [-5, 12], [8, 11, 0], [0, 4], [-1, -5]]);

// The blocks of the tower lie tilted: whoever stacks them turns them upright.
export const ringBlock = cube([0, 0, 97.7, 84.4], 34.5, [white, disc + hole(oval(-8, -8, 16, 16))]);
export const starBlock = cube([0, 0, 97.7, 84.4], 34.5, [white, star(0, 5, 13)]);
export const heartBlock = cube([0, 0, 88.6, 89.3], 36.4, [white, disc], ['#EF3521', heartShape()]);
export const appleBlock = cube([-19.7, 1.9, 83.5, 75.4], 34.5, ['#F8A69C', disc], ['#EF3521', apple + stalk]);
export const moonBlock = cube([0, 0, 64.5, 63.2], 0, [white, moon]);
export const smallBlock = cube([0, 0, 55, 52.4], 0, [white, at(oval(0, 0, 15, 15), 0, 0)]);

/** The same, each with the point in place by which it is stacked. */
export const stackedRing = drawing([-27.8, 1.5, 97.7, 84.4], () => [{ part: ringBlock, x: 21, y: 43.65, pin: [48.8, 42.2] }]);
export const stackedStar = drawing([-27.8, 1.5, 97.7, 84.4], () => [{ part: starBlock, x: 21, y: 43.65, pin: [48.8, 42.2] }]);
export const stackedHeart = drawing([-23.5, -3, 88.6, 89.2], () => [{ part: heartBlock, x: 20.8, y: 41.55, pin: [44.3, 44.6] }]);
export const stackedMoon = inPlace(moonBlock, 32.2, 31.6);

/** From the foot of the tower to its top: each block falls, hops or rocks, and lies still. */
const falls: readonly Cue[] = [
  { part: stackedStar, x: 105.6, y: -130.9, pin: [12.8, 44.8], scale: [0.8741, 0.8394], skew: [-33.0002, -35.8944], moves: {
    '0-8': { x: 19.2, y: 73.35, scale: [0.874, 0.8393], skew: [-129.0515, -131.9459] },
    '8-11': { x: 17.25, y: 71.3, pin: [12.8, 44.9], skew: [-137.7852, -140.6791], ease: 'out' },
    '11-15': { x: 19.2, y: 73.35, pin: [12.8, 44.8], skew: [-129.0515, -131.9459], ease: 'in' },
  } },
  { part: stackedMoon, x: 113.4, y: -147.65, pin: [31, 50.3], turn: 0, moves: {
    '0-3': { x: 127.45, y: -85.45 },
    '3-6': { x: 140.45, y: -89.35, pin: [31, 50.4], turn: 10.2449, ease: 'out' },
    '6-13': { x: 143.95, y: 57.55, pin: [31.1, 50.3], turn: -4.466, ease: 'in' },
  } },
  { part: appleBlock, x: 121.8, y: -201.2, pin: [23.5, 44.7], scale: [0.8741, 0.9247], skew: [-33.0009, -35.8944], moves: {
    '0-5': { x: 149.95, y: -138.35, pin: [23.4, 44.7], scale: [0.8659, 0.9161], skew: [-33.0561, -35.8508], ease: -0.5 },
    '5-10': { x: 171.05, y: -169.3, pin: [23.4, 44.8], skew: [-14.8633, -17.6574], ease: 'out' },
    '10-18': { x: 226.4, y: 42.25, pin: [23.6, 44.7], scale: [0.8475, 0.8966], skew: [-33.001, -35.8936], ease: 'in' },
    '18-21': { x: 229.4, y: 41.35, pin: [23.5, 44.8], skew: [-28.0356, -30.9287], ease: 'out' },
    '21-25': { x: 226.4, y: 42.25, pin: [23.6, 44.7], skew: [-33.001, -35.8936], ease: 'out' },
  } },
  { part: stackedHeart, tint: ['#000000', 0.12], x: 121.9, y: -243, pin: [19.9, 45.8], scale: [0.8342, 0.7682], skew: [-40.962, -31.9161], moves: {
    '0-6': { x: 124.55, y: -154.6, pin: [20.1, 45.8], scale: [0.7888, 0.7265], skew: [-40.9622, -31.9161], ease: -0.5 },
    '6-11': { x: 124.6, y: -157.5, scale: [0.7888, 0.7264], skew: [-35.5142, -26.4699], ease: 'out' },
    '11-16': { x: 124.55, y: -154.6, scale: [0.7888, 0.7265], skew: [-40.9622, -31.9161], ease: 'in' },
  } },
  { part: stackedRing, x: 111.9, y: -286, pin: [12.8, 49], scale: [0.8741, 0.9247], skew: [-33.0009, -35.8944], moves: {
    '0-8': { x: 82.9, y: -139.1, scale: [0.7018, 0.7425], skew: [-127.3018, -130.1973], ease: -0.5 },
    '8-14': { x: 81.8, y: -145.05, pin: [12.8, 48.9], skew: [-136.7704, -139.6639], ease: 'out' },
    '14-19': { x: 82.9, y: -139.1, pin: [12.8, 49], skew: [-127.3018, -130.1973], ease: 'in' },
  } },
];
export const tumblingTower = clip({ frames: 174, space: [-45.8, -352.1, 318.2, 474.8], rows: falls });
/** The blocks where they came to rest. */
export const fallenTower = clip({ space: [-42.4, -200.1, 312.3, 322.8],
  rows: falls.map(({ moves = {}, ...row }): Cue => Object.assign({ ...row }, ...Object.values(moves))) });

// Omar's pile: the two behind stand in front of each other's shade
const dim: Tint = ['#000000', 0.11], half = { pin: [27.4, 26.2], scale: 0.8187 } as const;
export const lowBlock = drawing([0, 0, 45, 42.9], () => [{ part: smallBlock, x: 22.45, y: 21.45, ...half }]);
export const dimBlock = drawing([0, 0, 45, 42.9], () => [{ part: smallBlock, x: 22.45, y: 21.45, ...half, tint: dim }]);
export const fourBlocks = drawing([-56.2, -14.2, 126.5, 77.1], () => [
  { part: smallBlock, x: 47.7, y: 21.45, ...half, tint: dim },
  { part: lowBlock, x: -0.6, y: 7.2, pin: [22.5, 21.4] },
  { part: dimBlock, x: -33.75, y: 35.25, pin: [22.5, 21.4] },
  { part: smallBlock, x: 22.45, y: 41.45, ...half },
]);
