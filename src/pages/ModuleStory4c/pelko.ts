/** The tower tumbles, and Pelko starts back, his arms still where it was. */
import { arm, badge, collar, green, helmet, longFeeler, looking, mouth, shortFeeler, sleeve, slimSuit, stridingLeg } from '../../cast/pelko/index.ts';
import { drawing } from '../../stage/index.ts';

/**
 * The colour of the fold lines on his arms. The clip that uses these drawings has its own constant
 * with the same value, so a new shade must be set in both places.
 */
const fold = '#64A231';

export const Alien_arm_front_surprised = drawing([0, 0, 248.6, 116.5], () => {
  // One call gives three outlines that fit together. They are painted from the sleeve up, so the
  // skin lies over the sleeve and the folds over the skin.
  const near = arm([[228, 80, 25], [160, 96, 24], [72, 52, 21]], 'open', 1, true);
  return [[sleeve, near.sleeve], [green, near.skin], [fold, near.lines]];
});
/**
 * Of this arm only the skin is used, without sleeve or folds.
 */
export const Alien_arm_back_surprised = drawing([0, 0, 231.3, 198.5], () => [[green, arm([[222, 160, 25], [150, 132, 24], [66, 62, 21]], 'open', -1).skin]]);
/**
 * Not part of the body drawing, because he changes it for another mouth when he gathers himself.
 * Its middle, 21.6, 8.5, is also the pin by which it is moved.
 */
export const mouthSurprise = drawing([-1, -0.5, 45.2, 18], () => mouth('gasping', 21.6, 8.5, 44, 24));
/**
 * The second placement is the first one shrunk to about 0.96, nearly on the same middle.
 */
export const Alien_helmet_surprised = drawing([-8, -7, 326, 347], () => helmet(
  { x: 155.3, y: 165.7, pin: [164.8, 152.2], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
  { x: 154.9, y: 166.35, pin: [164.5, 152], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
  [157.6, 118.6],
));
/**
 * Everything that lasts through the whole scene, so without mouth and arms, which are swapped
 * halfway. The legs come before the suit, which covers their tops, and the eyes come last, over
 * the face.
 */
export const Alien_surprised_overall_body = drawing([139.6, -39.5, 327, 461.2], () => [
  { part: Alien_helmet_surprised, x: 302.8, y: 133.05, pin: [155.2, 165.6] },
  { part: badge, x: 299, y: 269.65, pin: [13.3, 14.2], scale: 0.7571, turn: 21.9845 },
  { part: stridingLeg, x: 239.7, y: 398.05, pin: [16.9, 106.2], scale: [0.6262, 0.7334], skew: [-5.5066, 0] },
  { part: stridingLeg, x: 290.65, y: 421.55, pin: [17.4, 107.2], scale: [0.6262, 0.7334], skew: [-5.5066, 0] },
  { part: slimSuit, x: 276.75, y: 255.8, pin: [100.7, 55.6], scale: [0.737, 0.8378], skew: [21.9049, 13.9298] },
  { part: collar, x: 286.5, y: 229.95, pin: [109.5, 44], scale: [0.7371, 0.7576], skew: [8.166, 10.1835] },
  { part: shortFeeler, x: 284.8, y: 88.8, pin: [24.3, 55.5], scale: [0.7581, 0.7364], skew: [51.1127, 53.0609] },
  { part: longFeeler, x: 359.4, y: 143.15, pin: [11.2, 49.6], scale: [0.7312, 0.7631], skew: [-10.4471, -9.6927] },
  ...looking({ x: 295.45, y: 171.55, pin: [108.7, 112], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
    { x: 255.5, y: 147.5, pin: [35, 36.8], scale: [0.6892, 0.8044], skew: [23.2919, 23.9093] },
    { x: 310.35, y: 164.35, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [15.8801, 13.9276] },
  ], [
    { x: 300.8, y: 171.4, pin: [13.8, 20.9], scale: [0.7451, 0.7918], skew: [8.567, 8.6498] },
    { x: 246.25, y: 155.2, pin: [13.8, 21.1], scale: [0.7451, 0.7918], skew: [-4.5903, -4.508] },
  ]),
]);
