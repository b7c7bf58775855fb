/** Omar sways over his pile of blocks; then he looks up at Pelko's tower. */
import { childEar, childFace, farEye, gaze, inEar, onFace, roundEye } from '../../cast/children/face.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { limb } from '../../cast/kit.ts';
import { fourBlocks } from '../../cast/things/blocks.ts';
import { type Box, type Clip, clip, type Cue, drawing, type Pair, type Place } from '../../stage/index.ts';
import { BoyHead, boy_playing_arm_back, boy_playing_arm_front, boy_playing_body } from './omar.ts';

/**
 * Both closed eyes, moved by one offset that is added to each eye's own place. With [-1.05, -0.75]
 * the round eye goes from 26.65, 28.15 to 25.6, 27.4, and the far eye shifts by just as much, so
 * the pair keeps its distance.
 */
const lids = (space: Box, [x, y]: Pair) => drawing(space, () => [
  ...closed(roundEye, '#A98656', { x: x + 26.65, y: y + 28.15, scale: 1, skew: [4.1991, -175.8009], pin: [35.8, 36.5] }),
  ...closed(farEye, '#A98656', { x: x + 103.55, y: y + 28.15, scale: [0.86, 1], skew: [2.4815, -4.1985], pin: [35.4, 36.4] }),
]);
/**
 * The same lids in two boxes. In the second the lids shift by almost as much as the box's corner,
 * so the pins used by each holder count from a different origin and cannot be swapped. The first
 * belongs to the playing head here, the second to the heads that step back.
 */
export const boyBlink = lids([0, 0, 121.3, 59.8], [0, 0]), Boy_plaing_blink = lids([-1, -0.7, 121.2, 59.7], [-1.05, -0.75]);

export const boyTongue = drawing([0, 0, 28, 11.2], () => [{ part: mouth('licking'), x: 12.6, y: 4.3, scale: [0.6, 0.71] }]);
/**
 * The lids come last, so they cover the eyes, and they show on four frames only, 19 to 22. That is
 * where the sway in the clip below reaches its far end, as both clips are 40 frames long.
 */
export const boy_head_playing = clip({ frames: 40, space: [0, 0, 227.6, 186.9], rows: [
  { part: BoyHead, x: 111.7, y: 93.4, pin: [111.7, 93.4] },
  { part: boyTongue, x: 164.8, y: 146.55, pin: [14, 5.5] },
  { part: boyBlink, on: '19-22', x: 161.2, y: 94.4, pin: [60.6, 29.9] },
] });

/** There, and home again. */
const swaying = (part: Clip, home: Partial<Place>, there: Partial<Place>): Cue =>
  ({ part, ...home, moves: { '0-19': there, '19-39': { scale: 1, turn: 0, skew: [0, 0], ...home } } });
/**
 * Each swaying part is out at frame 19 and home again at 39, so a repeat joins without a jump. The
 * head is a part of its own and has to follow the leaning body: a skew of 0.7666 degrees, 270
 * units above the body's pin, comes to about 3.6, and the head moves by 4. The blocks are not
 * wrapped in the sway and stay still.
 */
export const Girl = clip({ frames: 40, space: [-9.1, 0, 330.5, 373.3], rows: [
  swaying(boy_playing_arm_back, { x: 114.6, y: 194.55, pin: [7.4, 21.9] }, { x: 117.15, y: 194.65, pin: [7.4, 22], scale: [0.9997, 1.0001], turn: 4.7346 }),
  swaying(boy_playing_body, { x: 98, y: 363.9, pin: [35.5, 193.4] }, { x: 98.2, y: 363.95, pin: [35.6, 193.5], scale: [1, 1.0002], skew: [0.7666, 0] }),
  swaying(boy_head_playing, { x: 102.55, y: 93.4, pin: [111.7, 93.4] }, { x: 106.55, scale: [1, 1.0002], skew: [0.7666, 0] }),
  { part: fourBlocks, x: 286.2, y: 226.8, pin: [35.1, 31.4] },
  swaying(boy_playing_arm_front, { x: 98.95, y: 200.25, pin: [8.7, 6.9] }, { x: 102.95, y: 202.6, scale: [0.9998, 1.0014], skew: [-2.593, -5.5174] }),
] });

/** His brows are up: the tower does not look safe. */
const worry = onFace(
  () => ['#333333', limb([[194, 54, 6], [168, 62, 11], [142, 80, 4]]) + limb([[266, 68, 5], [281, 73, 9], [294, 86, 4]])],
  () => ['rgba(51,51,51,0.498)', limb([[230, 165, 2.6], [236, 172, 5], [241, 169, 3.6], [246, 172, 5], [252, 165, 2.6]])],
);
/** His head, tilted back, without its mouth. */
export const boySurprisedHead = drawing([0, 0, 247.6, 217.8], () => {
  // Face, curls and brows are drawn to one measure and share this placement, so they move
  // together. The ear and the eyes have numbers of their own and must be moved by hand if this
  // changes.
  const face = { x: 124.55, y: 110.55, scale: 0.7103, turn: -8.7067, pin: [157, 133.7] } as const;
  return [
    { part: childFace, ...face, tint: omar.tint },
    { part: omar.curls.turned, ...face },
    { part: childEar, x: 53.85, y: 133.65, scale: [0.7103, 0.714], skew: [-2.8712, 171.2933], pin: [17.4, 25.4], tint: omar.tint },
    { part: roundEye, x: 140.05, y: 105.65, scale: 0.9706, skew: [-4.512, 175.488], pin: [35.8, 36.2] },
    gaze({ x: 172.65, y: 83.65, scale: [1.0123, 1.2558], skew: [-5.4859, 172.985] }),
    { part: farEye, x: 216.05, y: 93.75, scale: [0.8251, 0.9772], skew: [-6.2311, -12.9088], pin: [35.6, 36.5] },
    gaze({ x: 205, y: 79.2, scale: [0.903, 1.2558], skew: [-14.3327, -12.7995] }),
    inEar(53.45, 138.25),
    { part: worry, ...face },
  ];
});
/**
 * Kept apart from the head, so that a gasp can take its place when he steps back.
 */
export const boyMouthClosed = drawing([0, 0, 28, 12.7], () => [{ part: mouth('crooked', '#6E6454'), x: 14, y: 6.3, scale: 0.56, turn: -8 }]);
/**
 * Takes over the rows of the mouthless head in the same box, so the mouth's place is given in the
 * head's own coordinates.
 */
export const boyHead2 = drawing([0, 0, 247.6, 217.8], () => [...boySurprisedHead.rows(), { part: boyMouthClosed, x: 183.8, y: 154, pin: [14, 6.3] }]);
/**
 * Arms and body stand just where the sway has its home, but here the head is drawn over the front
 * arm. The four blocks are left out, because the page's own timeline shows them from the frame on
 * which this clip takes over.
 */
export const Girl2 = clip({ space: [-32.9, -16.6, 287, 389.9], rows: [
  { part: boy_playing_arm_back, x: 114.6, y: 194.55, pin: [7.4, 21.9] },
  { part: boy_playing_body, x: 98, y: 363.9, pin: [35.5, 193.4] },
  { part: boy_playing_arm_front, x: 98.95, y: 200.25, pin: [8.7, 6.9] },
  { part: boyHead2, x: 90.9, y: 92.3, pin: [123.8, 108.9] },
] });
