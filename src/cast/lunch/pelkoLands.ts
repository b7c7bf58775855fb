/** Pelko lands at the table, both hands at the grapes. */
import { drawing } from '../../stage/index.ts';
import {
  arm, badge, collar, crease, green, helmet, longFeeler, looking, mouth, shortFeeler, standingLeg, stridingLeg, steadySuit,
} from '../pelko/index.ts';

/**
 * The four numbers are left, top, width and height of the leg's own box; the pose below places the
 * leg by its pin, 50.3, 25.1.
 */
export const Alien_Leg09 = standingLeg([-18, -11.4, 108.2, 112.2]);

/**
 * Rows are painted in order, later ones over earlier ones. So the far arm comes first, behind
 * legs, helmet and suit, and the near arm follows the badge, in front of the suit.
 */
export const pelko_fr40_at_table = drawing([0, -7, 354.5, 466.1], () => {
  // The sleeve takes its angle from shoulder and elbow. For the near arm atan2(50, -66) is about
  // 142.9 degrees, less 90 makes a turn of 52.9, and the cap grows by 25 / 11 = 2.27. Of the far
  // arm only skin and lines are painted.
  const far = arm([[116, 292, 23], [84, 306, 23], [70, 264, 20]], 'open', 1), near = arm([[178, 288, 25], [112, 338, 24], [42, 290, 21]], 'open', 1);
  return [
    [green, far.skin], [crease, far.lines],
    { part: stridingLeg, x: 199.85, y: 396.9, pin: [50, 25.1], scale: [0.6262, 0.7592], skew: [-5.5071, 0] },
    { part: Alien_Leg09, x: 123.95, y: 379.8, pin: [50.3, 25.1], scale: [0.6617, 0.7342], skew: [-6.1679, 0] },
    ...helmet(
      { x: 190.75, y: 165.65, pin: [164.8, 152.1], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
      { x: 190.4, y: 166.3, pin: [164.6, 151.9], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
      [193.0727, 118.6015],
    ),
    { part: steadySuit, x: 168.5, y: 284.6, pin: [100.8, 56], scale: [0.7158, 0.8829], skew: [21.9048, 13.9287] },
    { part: collar, x: 172.5, y: 259.6, pin: [109.8, 44.2], scale: [0.737, 0.7576], skew: [11.9111, 13.9298] },
    { part: badge, x: 125.45, y: 292.2, pin: [13.3, 14.5], scale: [0.6734, 1], turn: 45.5768 },
    [green, near.skin], [crease, near.lines], ['#909576', near.sleeve],
    { part: shortFeeler, x: 168.55, y: 117.6, pin: [24.3, 55.5], scale: [0.7581, 0.7364], skew: [51.1127, 53.0609] },
    { part: longFeeler, x: 247.5, y: 175.7, pin: [11.5, 49.6], scale: [0.7312, 0.7631], skew: [-10.4471, -9.6927] },
    ...looking({ x: 184.8, y: 198.8, pin: [109, 111.8], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
      { x: 148.6, y: 163.65, pin: [34.8, 36.9], scale: [0.6348, 0.7409], skew: [23.2917, 23.9082] },
      { x: 206.2, y: 177.7, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [15.8801, 13.9276] },
    ], [
      { x: 190.65, y: 177.9, pin: [13.8, 21], scale: [0.7452, 0.7918], skew: [6.6219, 6.7054] },
      { x: 136.1, y: 168, pin: [13.2, 21.2], scale: [0.6863, 0.7293], skew: [10.4087, 10.4919] },
    ]),
    ...mouth('laughing', 167, 221, 68, 44, 10),
  ];
});
/**
 * Place and pin are equal, so the pose keeps its coordinates and only the box differs. Both boxes
 * end at y 459.1 (-7 + 466.1 and 42.4 + 416.7), but this one begins 49.4 lower.
 */
export const PelkuLanded = drawing([0, 42.4, 317.2, 416.7], () => [{ part: pelko_fr40_at_table, x: 173, y: 223.1, pin: [173, 223.1] }]);
