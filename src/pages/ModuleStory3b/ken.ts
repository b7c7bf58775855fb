/** Ken draws the bow over his violin and sings to it. */
import { blush, childEar, childFace, gaze, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { arm, fingers } from '../../cast/hands.ts';
import { at, fit, limb, mirror, oval, shape } from '../../cast/kit.ts';
import { bow, violin } from '../../cast/things/strings.ts';
import { clip, drawing } from '../../stage/index.ts';
import { loud, onTheBeat } from './loud.ts';
import { sway } from './swaying.ts';

const { skin } = ken, creases = '#CBB682';

/**
 * Also handed to loud() in Kid3: the wide mouth lands on the painted one only while both use this
 * same place.
 */
const face = { x: 110.95, y: 103.35, scale: 0.5798, turn: 20.0358, pin: [156.3, 132.7] } as const;

/**
 * Order matters from the eyes on: each gaze is painted over the round eyes, then comes the look,
 * and the glasses go over them all. The second eye is the first one mirrored, its two skew angles
 * lying 180 degrees apart.
 */
export const boy02_head = drawing([0, 0, 222.4, 205], () => [
  { part: childFace, ...face, tint: ken.tint },
  { part: ken.hair.front, ...face },
  { part: roundEye, x: 143.1, y: 115.6, scale: 0.7923, turn: 15.836, pin: [35.1, 36.5] },
  { part: roundEye, x: 79.6, y: 92.15, scale: 0.7924, skew: [24.2354, -155.7646], pin: [35.2, 36.6] },
  { part: childEar, x: 18, y: 82.15, scale: 0.5798, skew: [20.0358, -159.9642], pin: [17.7, 25.6], tint: ken.tint },
  { part: childEar, x: 197.2, y: 148, scale: 0.5798, turn: 20.0358, pin: [17.5, 25.6], tint: ken.tint },
  gaze({ x: 85, y: 99, scale: [0.82, 1], turn: 20, pin: [15.6, 12.1] }),
  gaze({ x: 146, y: 122, scale: [0.82, 1], turn: 20, pin: [15.6, 12.1] }),
  { part: ken.look('front', 'laughing'), ...face },
  { part: ken.glasses.front, ...face },
  { part: blush, x: 149.8, y: 153.25, scale: 0.8536, turn: 5.9833, pin: [12.1, 9.2], alpha: 0.5898 },
  { part: blush, x: 54.75, y: 120.25, scale: 0.9073, turn: 5.9833, pin: [12.1, 9.3], alpha: 0.5898 },
]);
/**
 * Only the right half of the outline is listed; mirror folds it over x = 25.2, half the width, so
 * 48 comes back as 2.4. The neck starts at -9.4, which is why the box does too: -9.4 + 78.7 gives
 * 69.3, the lower edge of the fitted shirt (1.1 + 68.2).
 */
export const boy02_torso = drawing([0, -9.4, 50.4, 78.7], () => [
  ['#E2706E', fit(shape(mirror([[25.2, 4], [38, 2], [45, 10], [48, 38], [50.4, 66, 4], [25.2, 69]], 25.2)), 0, 1.1, 50.4, 68.2)],
  [skin, oval(14.4, -9.4, 22, 16, 0.4)],
  ['#C25E5C', fit(shape(mirror([[25.2, 4], [35, 0, 3], [40, 7], [25.2, 15]], 25.2)), 10, -1, 30.2, 14.2)],
]);
/**
 * The head sits at the origin here, so a place on the head is also a place on the body. That is
 * why Kid3 can call loud() without its last argument.
 */
export const boy02Body = drawing([9.4, 21.2, 196.4, 225.1], () => [{ part: boy02_torso, x: 96.3, y: 211.65, pin: [25.2, 34.6] }, { part: boy02_head }]);
/**
 * Both legs are in this one drawing, the second shifted by -23.85, and the shorts are painted last
 * to cover both tops. Kid3 mirrors the whole, so on him that shift goes to the right.
 */
export const Boy02_Leg = drawing([-26.3, 0, 90.4, 110.9], () => [
  { part: ken.farLeg },
  { part: ken.farLeg, x: -23.85, y: 5.75 },
  ['#A39586', at(shape([[-24, 0, 3], [36, 0, 3], [39, 34, 4], [8, 37, 4], [4, 30, 2], [0, 37, 4], [-28, 35, 4]]), 2.6, 18.8)],
]);

/** The violin with the arm that holds it from below, its fingers on the strings. */
export const boy02_violin = drawing([0, 0, 150, 70.1], () => [
  ['#BD6060', shape([[0, 28], [6, 18], [20, 19, 3], [21, 36, 3], [8, 37]])],
  [skin, limb([[16, 28, 14], [56, 59.6, 13.6], [108, 59, 12]])],
  ...violin([6.5, 6, 143.5, 62], 16.8),
  [skin, fingers(107, 62, -82, 0.72)],
  [creases, limb([[103, 52, 1], [103.6, 57, 1.6]]) + limb([[109, 52, 1], [109.6, 57, 1.6]])],
]);
export const Boy02Arm = drawing([0, 0, 66.8, 51.8], () => {
  // The upper arm ends in this very point and the forearm starts from it, with the same thickness
  // of 13, so no step shows at the joint. Move the elbow here and both follow.
  const elbow = [9, 27, 13] as const, bowing = arm([elbow, [37, 34, 10.4]], 'grip', -1);
  return [
    [skin, limb([[58, 9, 13], elbow]) + bowing.skin],
    [creases, bowing.lines],
    ['#D66560', shape([[66.8, 6], [58, 0], [48, 3, 3], [52, 19, 3], [64, 15]])],
  ];
});
/**
 * The arm turns about a shoulder fixed at 63.1, 20.5, from about 15 to -45 degrees. The bow must
 * not turn with it: it keeps some 10.5 degrees and slides from x 47.05 to 72.05, so it is a row of
 * its own and not part of the arm.
 */
export const boy02_bow_arm = clip({ frames: 30, rows: [
  { part: Boy02Arm, pin: [63.2, 7.6], ...sway([63.1, 20.5, 15.4223], [63.1, 20.5, -12.2638], [63.1, 20.5, -44.5771], [63.1, 20.5, -14.5311]) },
  { part: bow, pin: [0.1, 51.2], ...sway([47.05, 47.95, 10.6603], [58.55, 47.05, 10.5465], [72.05, 45.9, 10.6604], [59.65, 46.9, 10.5465]) },
] });

/**
 * Shared by the body and the loud mouth, which would slip off the face if the two swayed apart.
 * The pinned point near the hips hardly moves; nearly all of the sway is in the turn.
 */
const body = { pin: [94.7, 234.2], ...sway([66.45, 139, -14.9983], [66.45, 138.95, -5.2712], [66.5, 139, 5.9575], [66.5, 138.9, -4.5066]) } as const;

/**
 * Violin and bow arm repeat the four angles of the body, so he holds the instrument steady against
 * himself while he sways; change one list and the others must follow. The bow arm has no still, as
 * it is a clip with a motion of its own.
 */
export const Kid3 = clip({ frames: 30, space: [-57.4, -98.3, 292.4, 321.3], rows: [
  { part: Boy02_Leg, still: true, x: 68.9, y: 198.4, scale: 0.7798, skew: [0, 180], pin: [3.1, 79.4] },
  { part: boy02Body, still: true, ...body },
  { part: loud('shouting', 'front', [1.02, 1.04], face), ...onTheBeat, ...body },
  { part: boy02_violin, still: true, pin: [9.8, 22.2], ...sway([77.15, 91.85, -14.9983], [84.65, 95.15, -5.2712], [93.25, 98.85, 5.9575], [85.2, 95.45, -4.5066]) },
  { part: boy02_bow_arm, pin: [114.2, 32.2], ...sway(
    [95.5, 94.65, -14.9983], [101.9, 100.85, -5.2712], [109.4, 108.05, 5.9575], [102.45, 101.5, -4.5066]) },
] });
