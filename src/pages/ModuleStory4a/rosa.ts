/** Miss Rosa holds out the award. Her arm is drawn before the card: her fingers lie on it, the thumb is behind. */
import { fingers } from '../../cast/hands.ts';
import { limb, put } from '../../cast/kit.ts';
import { arm, crease, sideways, skin, towardsUs } from '../../cast/rosa.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

export const Teacher4 = drawing([166.4, 76, 142.6, 683.8], () => [shadow(166.5, 711.9, 140.5, 47.9), ...sideways(204.7, 76.1)]);

export const teacherArm = drawing([0, 29.5, 166.7, 356], () => {
  const [bare] = arm([[153, 29.5, 30], [143, 120, 32], [118, 214, 28], [78, 292, 24]], 'resting', 1), knuckles = [50, 340, 134, 2] as const;
  const between = limb([[2, -3.9, 1], [9, -3.7, 1.6]]) + limb([[2, 3.9, 1], [9, 3.7, 1.6]]);
  return [bare, [skin, fingers(...knuckles)], [crease, put(between, ...knuckles)]];
});
/** Pelko has the card: her arm swings back, and stays on the stage. */
export const Award_gone = drawing([77.1, -313.7, 178.6, 417.3], () =>
  arm([[240, -313.7, 30], [221, -200, 30], [170, -90, 28], [122, 20, 25]], 'open', -1));

/** No page shows her like this. */
export const Teacher = drawing([131.7, -184.2, 221.8, 785.9], () => [shadow(131.8, 564.6, 202.4, 37.1), ...towardsUs(166.6, -184.2)]);
