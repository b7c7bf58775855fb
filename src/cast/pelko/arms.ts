/**
 * His arms, each with the short sleeve that it comes out of. They end in everybody's hands:
 *
 *     const near = arm([[190, 268, 22], [206, 300, 20], [204, 332, 18]], 'open', 1);   // shoulder, elbow, wrist: x, y, width
 *     [green, near.skin], [crease, near.lines], [sleeve, near.sleeve]
 */
import { drawing } from '../../stage/index.ts';
import { type Hand, arm as plainArm, towards } from '../hands.ts';
import { at, fit, type Joint, limb, put, shape } from '../kit.ts';
import { green } from './colours.ts';

/** An arm that lies `over` its sleeve comes straight out of the hem. */
export function arm(line: readonly Joint[], hand: Hand, thumb: 1 | -1, over = false): { skin: string; lines: string; sleeve: string } {
  const [shoulder, elbow, ...rest] = line as readonly [Joint, Joint, ...Joint[]], [x, y, width] = shoulder;
  const cap = shape([[-8.6, 11, 2], [-8.4, 2], [-5.4, -5.4], [0, -7.4], [5.4, -5.4], [8.4, 2], [8.6, 11, 2], [0, 12.6]]); // for an arm 11 wide
  const turn = (Math.atan2(elbow[1] - y, elbow[0] - x) * 180) / Math.PI - 90;
  return { ...plainArm([over ? towards(shoulder, elbow, 1) : shoulder, elbow, ...rest], hand, thumb, over), sleeve: put(cap, x, y, turn, width / 11) };
}

/** An arm across his chest: the hand lies on his heart, and the badge shines over the elbow. */
export const foldedArm = drawing([10.8, 67.6, 161.5, 101.3], () => {
  const { skin, lines } = arm([[159, 146, 19], [136, 162, 19], [106, 156, 22], [72, 124, 23]], 'flat', 1);
  return [[green, fit(skin, 10.8, 67.6, 161.5, 101.3)], ['#64A231', at(lines, 45, 100)]];
});
const bent: readonly Joint[] = [[37, 163, 15], [43, 169, 14], [54, 161, 12]];
/** His other arm, where he looks to the left: it comes from behind the suit, and its hand lies under the folded one. */
export const armBehind = drawing([24, 120, 40, 54], () => [
  [green, limb([[48, 134, 16], [36, 148, 15.6], bent[0]!])],
  ['#979D7D', arm([[49, 132, 17], [39, 148, 16]], 'flat', 1).sleeve],
]);
export const handBehind = drawing([24, 140, 64, 40], () => [
  [green, arm(bent, 'flat', 1).skin],
  ['#64A231', limb([[54, 144, 1], [51.4, 153, 4.4], [56, 162, 4], [65, 165.4, 1]])], // sets one hand off from the other
]);
