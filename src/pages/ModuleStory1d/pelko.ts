/** Pelko floats over to the others, his arms out like wings. */
import {
  arm, badge, collar, crease, danglingLeg, face, flatPupil, green, hangingLeg, helmet, longFeeler, mouth, roundEye, shortFeeler, sleeve, slimSuit,
} from '../../cast/pelko/index.ts';
import { jumperShadow } from '../../cast/skipping/game.ts';
import { clip, drawing } from '../../stage/index.ts';

// They hang in the air; what else is on these clips is empty.
export const Alien_Leg08 = clip({ frames: 2, space: [-77.8, -48.8, 167.2, 148], rows: [{ part: hangingLeg, on: 0 }] });
/**
 * The leg is there on frame 0 alone, and the two frames after it are blank. The pose below
 * therefore asks for frame 0 of both legs; if they played on, he would lose them.
 */
export const Alien_Leg07 = clip({ frames: 3, space: [-148.5, -58.1, 294.8, 171.5], rows: [{ part: danglingLeg, on: 0 }] });

/**
 * Painted from back to front: the right arm goes behind helmet and suit, the left one over them.
 * Heights are counted upwards from zero as negative numbers, and the drawing ends at -330.3 +
 * 316.9 = -13.4, so he is above the ground even before the clip lifts him further.
 */
export const pelkoPose1 = drawing([-70.5, -330.3, 191, 316.9], () => {
  // Both arms go down from the shoulder and rise again at the hand, the right one from -119 to
  // -131, which makes the wings. The last argument, 1 or -1, differs with the side.
  const left = arm([[-6, -141, 17], [-17, -124, 16], [-29, -115.5, 14.6], [-40, -125, 12.6]], 'open', 1), right = arm([[59, -143, 17], [79, -119, 14.6], [89, -131, 12.6]], 'open', -1);
  return [
    [green, right.skin], [crease, right.lines], [sleeve, right.sleeve],
    ...helmet(
      { x: 25.8, y: -228.7, pin: [164.1, 152.6], scale: [0.5255, 0.5859], skew: [1.0461, 176.5323] },
      { x: 25.35, y: -228.05, pin: [165.9, 151.7], scale: [0.5046, 0.5625], skew: [1.043, 176.5203] },
      [28.6901, -246.2943],
    ),
    { part: Alien_Leg07, frame: 0, x: 33.7, y: -58.6, pin: [49.8, 25.4], scale: [0.4548, 0.5165], skew: [7.032, 179.9962] },
    { part: Alien_Leg08, frame: 0, x: 3.4, y: -81.8, pin: [33.1, -18.9], scale: [0.4548, 0.5165], skew: [13.5456, -173.4891] },
    { part: slimSuit, x: 32.5, y: -137.7, pin: [101.3, 55.8], scale: [0.5122, 0.6405], skew: [-17.0104, 173.1256] },
    { part: collar, x: 29.1, y: -154.45, pin: [110, 44.8], scale: [0.5074, 0.5662], skew: [-0.6888, 171.8394] },
    { part: badge, x: 34.85, y: -124.4, pin: [12.8, 14.4], scale: [0.6086, 0.7286], skew: [19.9329, 25.7864] },
    [green, left.skin], [crease, left.lines], [sleeve, left.sleeve],
    { part: shortFeeler, x: 49.95, y: -260.05, pin: [24.2, 56], scale: [0.5665, 0.5502], skew: [-30.1059, 147.9449] },
    { part: face, x: 32.6689, y: -202.4788, pin: [102, 106.6], scale: [0.49, 0.54], skew: [0, 174] },
    { part: longFeeler, x: -8.95, y: -231.7, pin: [11, 49.2], scale: [0.5463, 0.5702], skew: [20.7513, -159.9961] },
    { part: roundEye, x: 65.55, y: -217.25, pin: [34.8, 37.4], scale: [0.4163, 0.4858], skew: [-5.0346, 174.3458] },
    { part: roundEye, x: 25.3, y: -217.05, pin: [34.1, 37.4], scale: [0.5345, 0.5841], skew: [-0.3622, -178.405] },
    { part: flatPupil, x: 32.05, y: -215.75, pin: [14.1, 21.8], scale: [0.5103, 0.5422], skew: [-5.5944, 174.325] },
    { part: flatPupil, x: 69.4, y: -218.4, pin: [14.2, 21.9], scale: [0.4501, 0.4782], skew: [-2.6356, 177.2698] },
    ...mouth('talking', 42.3, -178.5, -46, 27, 4),
  ];
});

/**
 * The spread makes an object of its own, though whatever is nested in it is still shared with
 * jumperShadow. In the clip below the shadow has no moves, and only the pose rises, from -182.3 to
 * -194.3 at frame 29 and back by 59, so that the round closes without a jump.
 */
export const pelkoShadow = { ...jumperShadow };
/** He bobs in the air, above his shadow. */
export const pelkoAnimation1 = clip({ frames: 60, space: [-75, -367.9, 192, 374.7], rows: [
  { part: pelkoShadow, x: 3.5, y: -5.05, pin: [58.6, 11.8] },
  { part: pelkoPose1, x: -4.5, y: -182.3, pin: [0, -156.7], moves: {
    '0-14': { y: -188, ease: 'in' }, '14-29': { y: -194.3, ease: 'out' }, '29-44': { y: -188.3, ease: 'in' }, '44-59': { y: -182.3, ease: 'out' },
  } },
] });
