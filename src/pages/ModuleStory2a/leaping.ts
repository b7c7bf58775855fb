/** Pelko in the air, as one jumps into a pool; then he is so fast that one sees only streaks. */
import { fit, limb, shape } from '../../cast/kit.ts';
import {
  arm, badge, collar, crease, green, helmet, leg, longFeeler, looking, mouth, shortFeeler, stretchedSuit, turnedFace,
} from '../../cast/pelko/index.ts';
import { drawing, mounted } from '../../stage/index.ts';

/**
 * The rows go from the far side of his body to the near one: far leg, far arm, near leg, suit,
 * then helmet, collar and badge, and the near arm over these. The head comes after the arm, so
 * face and feelers stay in front of it.
 */
export const pelkoJump = drawing([0, -7, 246, 279], () => {
  // Both arms are worked out beforehand because their pieces go into the list at two different
  // depths. The far one gets a darker sleeve, which sets it back from the near one.
  const near = arm([[110, 169, 18], [134, 206, 17], [168, 232, 14]], 'open', -1), far = arm([[150, 176, 17], [186, 196, 16], [212, 214, 13]], 'open', -1);
  return [
    [green, leg([[54, 156, 30], [74, 192, 26], [70, 226, 21]], -34, -14)],
    [green, far.skin], [crease, far.lines], ['#909579', far.sleeve],
    [green, leg([[54, 112, 34], [24, 134, 28], [32, 172, 21]], -32, -40)],
    { part: stretchedSuit, x: 66.7, y: 143.55, pin: [101, 55.8], scale: [0.4047, 0.5674], skew: [133.5225, -50.9812] },
    ...helmet(
      { x: 157, y: 94.65, pin: [164.2, 152.2], scale: [0.4682, 0.5865], skew: [-2.5052, 175.9031] },
      { x: 156.85, y: 95.65, pin: [165.3, 152.1], scale: [0.4495, 0.563], skew: [-2.5072, 175.885] },
      [158.4, 77.1],
    ),
    { part: collar, x: 126.95, y: 157.5, pin: [109.7, 44.4], scale: [0.4992, 0.5131], skew: [31.0716, -150.9481] },
    { part: badge, x: 88.6, y: 165.85, pin: [13.2, 14.2], scale: [0.5499, 0.6211], skew: [88.4331, 90.1351] },
    [green, near.skin], [crease, near.lines], ['#979D80', near.sleeve],
    ...looking({ x: 146.7, y: 115.2, pin: [108.8, 111.8], scale: [0.4635, 0.5131], skew: [30.6224, -151.3959] }, [
      { x: 186.6, y: 111.7, pin: [34.6, 36.6], scale: [0.4225, 0.4931], skew: [9.0484, -171.5732] },
      { x: 147.05, y: 97.6, pin: [34.4, 37], scale: [0.5286, 0.5779], skew: [16.4562, -161.5839] },
    ], [
      { x: 151.4, y: 103.95, pin: [13.7, 20.8], scale: [0.5645, 0.5376], skew: [16.6804, -163.401] },
      { x: 185.1, y: 118.9, pin: [13.6, 20.9], scale: [0.4568, 0.4543], skew: [20.4245, -159.6577] },
    ], turnedFace),
    { part: longFeeler, x: 121.15, y: 71.6, pin: [11.3, 49.7], scale: [0.4952, 0.5168], skew: [34.2217, -146.5303] },
    { part: shortFeeler, x: 179.1, y: 73.45, pin: [24.6, 56], scale: [0.5134, 0.4987], skew: [-24.6323, 153.4205] },
    ...mouth('laughing', 156, 139, 46, 32, 24),
  ];
});
export const Pelko_1 = mounted(pelkoJump);

const streak = '#8BBD4B', trail = '#9D9572';
/** Two feet in the air: the last that is seen of him. */
const feet = (...box: readonly [x: number, y: number, w: number, h: number]) =>
  fit(leg([[56, 84, 24], [34, 50, 24], [20, 24, 25]], 40, 150) + leg([[70, 80, 24], [72, 46, 24], [66, 12, 25]], 40, 176), ...box);
/**
 * He falls head first, towards the lower right: the feet are in the upper left corner, and the
 * trail widens from 6 to 104 on its way to the head. The broad trail has to come first, since the
 * narrower green, white and yellow streaks lie on it. The helmet precedes the green shape that
 * stands for the face. looking gets an empty placing for its face, because slice(1) drops that row
 * and keeps the eyes.
 */
export const Pelko_Blur01 = drawing([0, 0, 309.9, 400.6], () => [
  [trail, limb([[24, 34, 6], [96, 116, 70], [184, 224, 104]])],
  [green, limb([[54, 54, 3], [112, 126, 20], [170, 200, 24]])],
  ['#FFFFFF', limb([[120, 84, 3], [186, 168, 26], [240, 246, 50]])],
  ['#FDE056', limb([[104, 136, 2], [138, 186, 13], [164, 236, 16]])],
  [streak, feet(0, 0, 66, 84)],
  ...helmet(
    { x: 217.85, y: 289.75, pin: [164.1, 152.2], scale: [0.4391, 0.6369], skew: [-6.8815, 175.2843] },
    { x: 217.6, y: 290.65, pin: [164.8, 152], scale: [0.4217, 0.6114], skew: [-6.8847, 175.263] },
    [217.8, 270.8],
  ),
  [streak, shape([[150, 190, 4], [214, 226], [270, 290], [276, 350], [246, 376], [206, 350], [176, 286]])],
  ...looking({}, [
    { x: 251.85, y: 309.45, pin: [34.6, 36.6], scale: [0.468, 0.9407], skew: [-12.2337, -165.5338] },
    { x: 214.3, y: 297.75, pin: [34.4, 37], scale: [0.6096, 0.8525], skew: [-0.443, -155.0777] },
  ], [
    { x: 220.65, y: 307.55, pin: [13.6, 20.8], scale: [0.6405, 0.7921], skew: [-0.2837, -157.2145] },
    { x: 254.45, y: 322.9, pin: [13.6, 20.8], scale: [0.599, 0.8082], skew: [-5.9323, -149.9689] },
  ]).slice(1), // the streak is his face
]);
/**
 * Helmet and eyes are gone; feet and trail remain. The two fitted boxes together make up the
 * drawing's box: the feet begin at its corner, -3.7, -10.8, and the trail ends at 30 + 213.8 =
 * 243.8, which is also -10.8 + 254.6.
 */
export const Pelko_Blur02 = drawing([-3.7, -10.8, 167, 254.6], () => [
  [trail, fit(limb([[30, 30, 8], [80, 110, 80], [122, 200, 84]]), 30, 30, 133, 213.8)],
  [streak, feet(-3.7, -10.8, 76, 92)],
]);
/**
 * Again the boxes meet the edges: 6 + 100.3 = 106.3 and 16 + 108.4 = 124.4. The feet are fitted by
 * width and height separately, so the pair that was taller than wide in the other two streaks is
 * flattened to 84 by 64 here.
 */
export const Pelko_Blur03 = drawing([0, 0, 106.3, 124.4], () => [
  [trail, fit(limb([[20, 20, 14], [60, 70, 60], [70, 110, 66]]), 6, 16, 100.3, 108.4)],
  ['#8EBE2E', feet(0, 0, 84, 64)],
]);
