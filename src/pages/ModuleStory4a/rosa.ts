/** Miss Rosa holds out the award. Her arm is drawn before the card: her fingers lie on it, the thumb is behind. */
import { type Joint, limb } from '../../cast/kit.ts';
import { arm, crease, sideways, skin, towardsUs } from '../../cast/rosa.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

export const Teacher4 = drawing([166.4, 76, 142.6, 683.8], () => [
  shadow(166.5, 711.9, 140.5, 47.9),
  [skin, limb([[274, 78, 26], [288, 170, 25], [292, 240, 23], [278, 320, 20]])], // her other hand is behind her back
  ...sideways(204.7, 76.1),
]);

export const teacherArm = drawing([0, 29.5, 166.7, 356], () => {
  const fingers: readonly (readonly Joint[])[] = [[[38, 322, 19], [22, 343, 16]], [[52, 330, 19], [30, 359, 16]], [[66, 338, 19], [46, 364, 16]]];
  return [
    [skin, limb([[153, 29.5, 30], [143, 120, 32], [118, 214, 28], [84, 286, 23], [69, 312, 34], [58, 328, 41]]) + fingers.map((finger) => limb(finger)).join('')],
    [crease, limb([[47, 332, 1], [34, 350, 2.6]]) + limb([[61, 339, 1], [48, 356, 2.6]])],
  ];
});
/** Pelko has the card: her arm swings back, behind her. */
export const Award_gone = drawing([77.1, -313.7, 178.6, 417.3], () =>
  arm([[240, -313.7, 30], [221, -200, 30], [170, -90, 28], [122, 20, 25]], 'open', -1));

/** No page shows her like this. */
export const Teacher = drawing([131.7, -184.2, 221.8, 785.9], () => [shadow(131.8, 564.6, 202.4, 37.1), ...towardsUs(166.6, -184.2)]);
