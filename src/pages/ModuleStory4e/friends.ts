/** The four friends sit round Pelko with crossed legs and shut eyes. Nobody moves: only the breath goes. */
import { childEar, childFace } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import type { Leather } from '../../cast/children/legs.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { arms } from '../../cast/hands.ts';
import { block, limb, oval, put, shape } from '../../cast/kit.ts';
import { type Clip, type Cue, drawing, type Paint, type Place, type Row } from '../../stage/index.ts';

const ground = 'rgba(0,0,0,0.078)';

/** A foot, its toes to the right; the ankle is its origin. */
const foot = {
  sock: () => oval(-10, -13, 17, 23, 0.5),
  shoe: () => shape([[-2, -13, 4], [10, -12], [28, -5], [36, 5], [33, 13, 5], [-3, 13, 5]]),
  // Two crossed strokes are the laces. The third runs along the shoe at about 8, a little above
  // its lower edge at 13, and so gets the same colour.
  laces: () => limb([[9, -9, 2], [18, -2, 2]]) + limb([[9, -1, 2], [18, -9, 2]]) + limb([[0, 7.6, 1.6], [16, 8.4, 2.2], [33, 7.4, 1.6]]),
};
/** One leg folded under the other, the left one or the right one; x, y is the middle between them. */
function folded(x: number, y: number, side: 1 | -1, skin: string, trousers: string, { shoe, laces }: Leather): Paint[] {
  // The leg is drawn once and mirrored by -side. With x 150 and side 1 the knee, drawn at -70,
  // comes to 220, and the ankle, drawn at 32, to 118; with side -1 they come to 80 and 182. Each
  // foot thus lies across from its own knee, and the legs cross. The foot is turned by 10 and set
  // on the ankle first, so that it is mirrored along with the leg.
  const lay = (outline: string) => put(outline, x, y, 0, -side, 1), ankle = (outline: string) => lay(put(outline, 32, 17, 10));
  return [
    [trousers, lay(limb([[-16, -16, 32], [-50, -8, 31]]))],
    [skin, lay(limb([[-54, -6, 26], [-70, 0, 27]]) + limb([[-70, 0, 27], [-36, 11, 21], [26, 17, 18]]))],
    [shoe, ankle(foot.shoe())], ['#FFFFFF', ankle(foot.sock())], [laces, ankle(foot.laces())],
  ];
}
/**
 * The oval in the colour of the trousers fills the gap between the two thighs. The leg with side 1
 * is painted last and lies on top.
 */
const legs = (x: number, y: number, ...colours: [skin: string, trousers: string, leather: Leather]): Paint[] =>
  [[colours[1], oval(x - 37, y - 34, 74, 48)], ...folded(x, y, -1, ...colours), ...folded(x, y, 1, ...colours)];

/** The boys' shorts are dark: up to the shirt. */
const shorts = (x: number, y: number, color: string): Paint => [color, block(x - 36.6, y, x + 36.6, 312, 2)];

const grey: Leather = { shoe: '#A29685', laces: '#766D61' };
/**
 * Ken's skin has a name because his legs need it too: arms and legs must match.
 */
const light = '#E8CD8F', kensArm = arms(light, '#95846A', '#E07170'), girlsArm = arms('#F7D79B', '#73664C');

// The boys' heads have the same places.
const face = { x: 147.4, y: 116.2, scale: [0.7243, 0.7235], skew: [-1.7644, -1.9147], pin: [155.8, 132.8] } as const;
/**
 * Takes scale and skew from the face, so that ear and head stay alike; only place and pin are its
 * own.
 */
const rightEar = { part: childEar, ...face, x: 262.35, y: 122.2, pin: [18.1, 25.7] } as const;
/**
 * The second skew is 180 - 1.9147 = 178.0853, the mirror image of the other ear. If the tilt of
 * the face changes, this number must be worked out anew.
 */
const leftEar: Cue = { part: childEar, ...face, x: 29.2, y: 134.3, skew: [-1.7644, 178.0853], pin: [17.4, 25.9] };

/** His hands lie on his knees. */
export const boy01_meditating = drawing([18.3, 16.4, 254.5, 341.4], () => [
  { part: omar.body, x: 150, y: 254, pin: [26.7, 45.8], scale: [1.36, 1.2] },
  shorts(150, 284, '#4E7384'), ...legs(150, 324, omar.skin, '#4E7384', grey),
  ...omar.arm([[184, 226, 17], [206, 262, 16], [212, 296, 14]], 'resting', -1),
  { part: childFace, ...face, tint: omar.tint },
  { part: omar.curls.front, ...face },
  { ...rightEar, tint: omar.tint }, { ...leftEar, tint: omar.tint },
  ...omar.arm([[116, 226, 17], [94, 262, 16], [88, 296, 14]], 'resting', 1),
  { part: omar.look('front', 'asleep'), ...face },
]);

/** His hands lie in his lap, one in the other. */
export const boy02_meditating = drawing([18.8, 12.5, 253.5, 338.1], () => [
  { part: ken.body, x: 146, y: 254, pin: [26.7, 45.8], scale: [1.36, 1.2] },
  shorts(146, 282.2, '#665C51'), ...legs(146, 322, light, '#665C51', grey),
  ...kensArm([[180, 226, 17], [193, 266, 16], [189, 284, 15], [163, 300, 14]], 'resting', 1),
  ...kensArm([[112, 226, 17], [99, 266, 16], [103, 284, 15], [129, 300, 14]], 'resting', -1),
  { part: childFace, ...face },
  { part: ken.hair.front, ...face },
  rightEar, leftEar,
  { part: ken.look('front', 'asleep'), ...face },
  { part: ken.glasses.front, ...face },
]);

/**
 * Here x, y is the middle of the shadow: 78.25 and 14.25 are half its width and height.
 */
const shadow = (x: number, y: number): Paint => [ground, oval(x - 78.25, y - 14.25, 156.5, 28.5)];
/**
 * The rows are drawn about an origin of their own, which is set on the middle of the shadow and
 * scaled by 0.78. A hand of kid1 at 78, -16 comes to 115.9 + 60.84 = 176.74 and 240 - 12.48 =
 * 227.52. The head stands outside that scale, so its place and size are in the units of the whole
 * picture. Place is spread last and may replace the pin.
 */
const girl = (space: Clip['space'] & {}, x: number, y: number, rows: () => readonly Row[], head: Clip, place: Partial<Place>) =>
  drawing(space, () => [shadow(x, y), { part: drawing(space, rows), x, y, scale: 0.78 }, { part: head, pin: [156, 132], ...place }]);

/** She leans on one hand. */
export const kid1 = girl([0, 0, 223.8, 254.4], 115.9, 240, () => [
  ...girlsArm([[22, -106, 17], [58, -66, 16], [78, -16, 14]], 'resting', -1),
  ...girlsArm([[-22, -106, 17], [-58, -72, 16], [-64, -32, 14]], 'resting', 1),
  { part: mina.body, x: 0, y: -62, pin: [44, 49.1], scale: [1.04, 1.1] },
  ...legs(0, -8, mina.skin, '#75AE30', grey),
  ...girlsArm([[-63.4, -48, 13.6], [-64, -32, 14]], 'resting', 1),
], mina.head('front', 'asleep'), { x: 113, y: 84, scale: 0.555 });

/**
 * Her body comes after her legs and covers their tops. In kid1 the legs come after the body, and
 * the hand she leans on is painted once more to lie over them.
 */
export const kid2 = girl([0, 0, 194.1, 239.7], 102.45, 213.3, () => [
  ...girlsArm([[22, -104, 17], [60, -66, 16], [72, -28, 14]], 'resting', -1),
  ...girlsArm([[-22, -104, 17], [-60, -66, 16], [-72, -28, 14]], 'resting', 1),
  ...legs(0, 4, greta.skin, '#96CBDC', greta.leather),
  { part: greta.body, x: 0, y: -62, pin: [36.7, 48.4], scale: [1.26, 1.1] },
], greta.head('front', 'asleep'), { x: 98, y: 74, scale: 0.535 });

/**
 * Boy and shadow are placed separately, so move both. The middle of his legs, 150 in his own
 * drawing, comes to 83.1 + 21 × 0.7507 = 98.9, close to the shadow's 99.35.
 */
export const kid3 = drawing([0.3, 2.5, 190.4, 253.9], () => [
  shadow(99.35, 219.75), { part: boy01_meditating, x: 83.1, y: 136.85, scale: 0.7507, pin: [129, 198.6] },
]);
export const kid4 = drawing([0, 0, 190.3, 253.8], () => [
  shadow(92.8, 226.7), { part: boy02_meditating, x: 82.8, y: 139.7, scale: 0.7507, pin: [129.1, 198.6] },
]);

/**
 * These four wrappers only shift the origin, here by 76.75 - 111.9 = -35.15 and 82.5 - 127.2 =
 * -44.7. After that one pin, 75.6, 96.2, serves all four friends in breathing.ts.
 */
export const Kid1 = drawing([-35.1, -44.7, 223.8, 254.4], () => [{ part: kid1, x: 76.75, y: 82.5, pin: [111.9, 127.2] }]);
export const Kid2 = drawing([-25.3, -21.6, 194.1, 239.7], () => [{ part: kid2, x: 71.7, y: 98.3, pin: [97, 119.9] }]);
export const Kid3 = drawing([0, -27.1, 191, 256.3], () => [{ part: kid3, x: 95.5, y: 110.8, pin: [95.5, 138] }]);
export const Kid4 = drawing([-26.1, -39.9, 190.3, 253.8], () => [{ part: kid4, x: 69.05, y: 99.5, pin: [95.2, 139.4] }]);
