/** Pelko is up out of the sand again, his arms thrown up. */
import { fit, shape } from '../../cast/kit.ts';
import {
  arm, badge, collar, crease, green, helmet, longFeeler, looking, mouth, sandySuit, shortFeeler,
} from '../../cast/pelko/index.ts';
import { clip, drawing } from '../../stage/index.ts';

export const Pelko_Badge_Dive = drawing([50.7, 185.5, 23.5, 27.8], () => [
  { part: badge, x: 58.45, y: 199.05, pin: [13, 14.4], scale: [0.6183, 0.7403], skew: [19.9335, 25.786] },
]);
/**
 * The box given to fit repeats the drawing's own box, so a change to one needs the same change in
 * the other.
 */
const ownFace = drawing([36, 64, 112, 118], () => [
  [green, fit(shape([[92, 64], [126, 70], [146, 96], [146, 126], [126, 166], [92, 182], [58, 166], [38, 126], [38, 96], [58, 70]]), 36, 64, 112, 118)],
]);
export const Pelko_Head_Dive = drawing([-8, -7, 194, 207], () => {
  // The first row that looking returns is the face. It is split from the eyes so that the short
  // feeler can lie behind the face and the long one over it, still beneath the eyes. The eyes are
  // listed right one first (117.8, then 75.85), the pupils left one first (84.95, then 126).
  const [face, ...gaze] = looking({}, [
    { x: 117.8, y: 104.55, pin: [34.8, 37.2], scale: [0.5233, 0.6107], skew: [-5.0344, 174.3456] },
    { x: 75.85, y: 106.4, pin: [34.2, 37.5], scale: [0.5927, 0.6477], skew: [-0.3631, -178.4052] },
  ], [
    { x: 84.95, y: 108.4, pin: [14.3, 21.4], scale: [0.5659, 0.6013], skew: [-5.594, 174.3252] },
    { x: 126, y: 106.3, pin: [14.2, 21.9], scale: [0.5658, 0.6011], skew: [-2.6351, 177.2685] },
  ], ownFace);
  return [
    ...helmet(
      { x: 90.15, y: 96.15, pin: [163.3, 152.6], scale: [0.5339, 0.5953], skew: [1.0486, 176.5299] },
      { x: 89.4, y: 96.7, pin: [165.6, 151.6], scale: [0.5127, 0.5715], skew: [1.0418, 176.5207] },
      [92.9, 78.2],
    ),
    { part: collar, x: 92.95, y: 168.25, pin: [110, 45.1], scale: [0.5155, 0.5752], skew: [-0.69, 171.8392] },
    { part: shortFeeler, x: 122.2, y: 67.35, pin: [24, 56], scale: [0.5756, 0.559], skew: [-30.1033, 147.9447] },
    face!,
    { part: longFeeler, x: 53.65, y: 96.25, pin: [11.1, 49.1], scale: [0.5551, 0.5794], skew: [20.75, -159.997] },
    ...gaze,
    ...mouth('laughing', 98, 150, 58, 38, -2),
  ];
});
/**
 * Head and badge need no x or y, because they are already drawn in the coordinates of this figure.
 */
export const pelkoEmerge1 = drawing([-6.2, -1.2, 191, 251.3], () => [
  { part: sandySuit, x: 93.25, y: 189.55, pin: [101.2, 55.9], scale: [0.5205, 0.6508], skew: [-17.0091, 173.125] },
  { part: Pelko_Head_Dive },
  { part: Pelko_Badge_Dive },
]);
/**
 * The space encloses the head's box as well as the figure's: it starts at -8, -7 like the head,
 * and -7 + 257.1 gives 250.1, the figure's lower edge.
 */
export const PelkoEmerge = clip({ space: [-8, -7, 194, 257.1], rows: [{ part: pelkoEmerge1 }] });

export const Jump_Arm01 = drawing([0, 0, 83.3, 154.1], () => {
  const { skin, lines, sleeve } = arm([[14, 142, 19], [52, 104, 18], [58, 58, 16]], 'open', -1);
  return [[green, skin], [crease, lines], ['#979D80', sleeve]];
});
/**
 * The pin lies close to the arm's first point, 14, 142, so the small turn goes about the shoulder
 * and the hand moves most.
 */
export const pelkoJumpArm = drawing([0.2, 1.2, 85.7, 153], () => [{ part: Jump_Arm01, x: 18.55, y: 147, pin: [18.4, 146.7], turn: 1.0545 }]);
export const emergeArm = clip({ space: [0, 0, 86.1, 155.6], rows: [{ part: pelkoJumpArm }] });
