/** There is no grape left for Greta. She turns away and leaves. */
import { clip, type Cue, drawing, flipBook } from '../../stage/index.ts';
import { childEar, childFace, gaze, inEar, lashes, roundEye } from '../children/face.ts';
import * as greta from '../children/greta.ts';
import { leg } from '../children/legs.ts';
import { mouth } from '../children/mouths.ts';
import { lidOver, white } from '../eyes.ts';
import { limb, put, shape } from '../kit.ts';

/**
 * Some of her expression is made by covering. The whites and pupils go down first, then shapes in
 * her skin colour are laid over their edges as lids, and brows and lashes come after those.
 * Painted earlier, the lids would vanish under the eyes.
 */
export const Girl_Sad_Walk_Head = drawing([0, 0, 272, 245.9], () => {
  // A single turn tilts the face without flipping it, unlike the head at the table. The ear is
  // therefore on the left, near x = 55, and the eyes are on the right.
  const face = { x: 135.45, y: 123.6, scale: 0.7352, turn: 15.01, pin: [155.6, 132.3] } as const;
  // The round eye and the lid over it take the same placing, so the lid keeps to the eye's
  // outline. Both pupils are painted between the two, which lets the lid cover the top of the near
  // one.
  const near = { x: 145, y: 174.6, scale: 0.9585, skew: [8.1879, -171.8121], pin: [35.1, 36.6] } as const;
  return [
    { part: greta.locks.turned, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 54.95, y: 141.55, scale: [0.7352, 0.739], skew: [20.8445, -164.99], pin: [17.6, 25.2] },
    ...white([199, 152, 34, 38]),
    gaze({ x: 213.9, y: 160.55, scale: [0.6897, 0.9591], skew: [16.9566, 18.4758] }),
    { part: roundEye, ...near },
    gaze({ x: 178.8, y: 161.3, scale: [0.9997, 1.24], skew: [7.21, -174.3174] }),
    { part: lidOver(roundEye, greta.skin, 0.04, 0.32), ...near },
    { part: childEar, x: 50.9, y: 141.15, scale: [0.7014, 0.7303], skew: [13.5859, -172.0448], pin: [17.9, 25.8] },
    inEar(51, 143),
    [greta.skin, shape([[92, 186], [112, 176, 0], [144, 194], [177, 180, 0], [196, 176, 0], [217, 190], [234, 175, 0], [216, 196], [164, 208], [112, 204]])], // lower lids
    [greta.skin, shape([[194, 154, 0], [216, 157], [237, 172, 0], [238, 152], [216, 146]])], // and the far upper one
    [greta.gold, limb([[118, 134, 3], [142, 121, 7], [163, 114, 4]]) + limb([[206, 120, 4], [222, 126, 6.4], [234, 137, 3]])],
    [greta.gold, put(lashes(), 117, 151, 8, -1.1) + put(lashes(), 236, 148, 16, 1)],
    ['#D0B27F', limb([[177, 187, 2], [182.5, 192, 4], [188, 188, 2]])],
    { part: mouth('drooping', 'rgba(0,0,0,0.667)'), x: 160, y: 205, scale: [0.56, 0.42] },
  ];
});
export const Girl_Arm02 = drawing([49.9, 0, 76.7, 129.6], () => greta.arm([[117, 10, 16], [103, 46, 14], [101, 80, 11.6]], 'relaxed', 1));

export const Girl01_Leg_Walk01 = leg([-0.9, 0, 63.1, 104.1], greta.skin, greta.leather);
/**
 * This leg has its own skin colour and a further shade in place of her usual skin, and the walk
 * tints it as well.
 */
export const Girl01_Leg_Walk02 = leg([-1.5, 24.7, 67.6, 76.6], '#F6D59C', greta.leather, '#CCB588');

/**
 * A faint black tint for one of the two legs. The last step swaps in another leg drawing and gives
 * it this same tint, so the leg does not change shade there.
 */
const dim = ['#000000', 0.05] as const;
/**
 * Only the position differs from step to step; size, turn and pin stay fixed.
 */
const front = (x: number, y: number): Cue =>
  ({ part: Girl01_Leg_Walk02, x, y, scale: [1.058, 1.0732], turn: 1.1536, pin: [23.2, 31.8], tint: dim });
/**
 * Tilted by about 22 degrees. The two steps below start from this cue and change its angle.
 */
const back = (x: number, y: number): Cue => ({ part: Girl01_Leg_Walk01, x, y, scale: [1.066, 1.0638], skew: [22.1518, 22.2732], pin: [25.7, 31.4] });
/**
 * The spread must come first: the scale and skew after it replace those of `back`, while part and
 * pin are kept. Put last, the spread would undo both changes.
 */
const farBack: Cue = { ...back(-94.2, 7.3), scale: [1.0613, 1.07], skew: [21.8679, 22.5618] };
/**
 * The same leg brought almost straight, from about 22 degrees to between 1 and 2. In the walk it
 * stands at steps 2 and 7, where the order of the two legs matters: at step 2 it is painted over
 * the front leg, at step 7 under it.
 */
const upright: Cue = { ...back(-74.15, 3.3), scale: [1.0613, 1.07], skew: [1.1309, 1.8249] };
/** Her legs as she walks. They rest on the first step until the page lets them go on. */
export const Girl_Walk = clip({ frames: 11, space: [-150.8, -34.7, 145.7, 138.3], scripts: { 0: (legs) => legs.stop() }, rows: flipBook(11, {
  0: [back(-95.4, 17.45), front(-50.05, 18.8)],
  1: [farBack, front(-50.05, 18.8)],
  2: [front(-53.05, 18.8), upright],
  3: [back(-71.4, 17.45), front(-64, 12.8)],
  4: [back(-85.45, 16.45), front(-57, 21.8)],
  5: [back(-95.4, 17.45), front(-57, 21.8)],
  6: [farBack, front(-57, 21.8)],
  7: [upright, front(-67, 21.8)],
  8: [front(-64, 12.8), back(-71.4, 17.45)],
  9: [front(-59, 12.8), back(-85.45, 16.45)],
  10: [
    { part: greta.nearLeg, x: -64.95, y: 11.2, scale: [1.0635, 1.0664], skew: [-12.7532, -12.695], pin: [23.1, 31.9], tint: dim },
    back(-95.4, 17.45),
  ],
}) });
