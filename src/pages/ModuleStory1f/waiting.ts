/** Pelko stands beside Mina, one hand behind his back, and thinks of what he could say. */
import { at, limb, oval } from '../../cast/kit.ts';
import {
  arm, badge, blink, collar, crease, face, green, helmet, heroPupil, longFeeler, mouth, roundEye, shade, shortFeeler, sleeve, slimSuit, standingLeg, stridingLeg,
} from '../../cast/pelko/index.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, drawing } from '../../stage/index.ts';

// What else is on these clips is empty.
export const Alien_Leg04 = clip({ frames: 2, space: [-16.5, -26.9, 116, 143.1], rows: [{ part: standingLeg([-3.5, -18.7, 103, 134.9]), on: 1 }] });
/**
 * The limb swells from 1 to 5 and back to 1, which makes a thin sliver. It has no place in the
 * clip below, so its points are already in that clip's coordinates.
 */
const instep = drawing([-50, 56, 60, 44], () => [[shade, limb([[-46, 98, 1], [-34, 78, 5], [6, 60, 1]])]]); // sets it off from the other foot
/**
 * The leg is there on frame 2 alone, so PelkoBody has to ask for frame 2, as it asks for frame 1
 * of Alien_Leg04. With any other frame he would lose the leg.
 */
export const Alien_Leg05 = clip({ frames: 3, space: [-52.4, -25.2, 165, 150.7], rows: [
  { part: stridingLeg, on: 2, x: 7.4, scale: [1.14, 1.167] },
  { part: instep, on: 2 },
] });

/**
 * The legs are painted before the suit and the arm after it, so the suit hides the tops of the
 * legs and the arm hangs in front. The feelers have changed sides compared with Pelko2: here the
 * short one is at the right, at 138.55, and the long one at the left. Both eyes are painted before
 * the pupils.
 */
export const PelkoBody = drawing([-8, -7, 203, 317.8], () => {
  // One call gives skin, creases and sleeve for the same arm, kept here so that they can be
  // painted last, the sleeve on top.
  const near = arm([[149, 178, 16], [160, 200, 15], [154, 216, 13]], 'relaxed', -1);
  return [
    [shadeOnSand, at(oval(0, 0, 106, 23), 93, 298.2)],
    ...helmet(
      { x: 93.3, y: 94.55, pin: [164.1, 152.5], scale: [0.5274, 0.5875], skew: [-4.409, 3.4553] },
      { x: 93.35, y: 95.25, pin: [165, 151.8], scale: [0.5064, 0.564], skew: [-4.4064, 3.4673] },
      [89.2382, 77.0057],
    ),
    { part: badge, x: 110.75, y: 196.8, pin: [13.2, 14.3], scale: 0.5128, turn: 21.985 },
    { part: Alien_Leg04, frame: 1, x: 77.3, y: 259.55, pin: [49.9, 25.1], scale: [0.4037, 0.474], skew: [-6.7983, 0] },
    { part: Alien_Leg05, frame: 2, x: 114.8, y: 259.7, pin: [49.9, 25], scale: [0.4241, 0.4967], skew: [-5.5053, 0] },
    { part: slimSuit, x: 95.7, y: 187.7, pin: [100.7, 56.1], scale: [0.4992, 0.5674], skew: [21.9027, 13.9309] },
    { part: collar, x: 98.25, y: 171.05, pin: [109.5, 44.1], scale: [0.4992, 0.5131], skew: [4.4365, 6.4553] },
    { part: badge, x: 118.6, y: 185.45, scale: [0.5753, 0.6773], skew: [-16.5887, 152.9076] },
    { part: shortFeeler, x: 138.55, y: 73.95, pin: [24.8, 55.8], scale: [0.5134, 0.4988], skew: [-13.6251, 164.4256] },
    { part: longFeeler, x: 67.85, y: 87.75, pin: [11.1, 49.5], scale: [0.4952, 0.5168], skew: [42.9457, -137.8099] },
    { part: face, x: 99.15, y: 125.95, pin: [108.8, 112.3], scale: [0.4636, 0.5131], skew: [-0.5453, 1.4693] },
    { part: roundEye, x: 60.35, y: 111.8, pin: [35, 37.1], scale: [0.4332, 0.5055], skew: [-1.0239, -0.4056] },
    { part: roundEye, x: 99.2, y: 114.75, pin: [34.4, 37], scale: [0.5286, 0.5779], skew: [-8.4316, -10.3901] },
    { part: heroPupil, x: 89.5, y: 113.55, pin: [14.2, 20.6], scale: [0.5047, 0.5363], skew: [2.8002, 2.8822] },
    { part: heroPupil, x: 52.75, y: 112.3, pin: [14.1, 21.1], scale: [0.4683, 0.4977], skew: [0.0386, 0.1251] },
    ...mouth('smiling', 87.3, 146.25, 34, 9),
    [green, near.skin], [crease, near.lines], [sleeve, near.sleeve],
  ];
});
/**
 * The lids repeat the pins and skews of the eyes in PelkoBody but are 5 to 7 per cent larger, so
 * that no rim of the eye shows. In Pelko1 they meet: the first eye is at 60.35 + 76.45 - 93.5 =
 * 43.3, its lid at 16.1 + 63.55 - 36.3 = 43.35. Whoever moves an eye must move its lid too.
 */
export const PelkoBlink = blink([0, 0, 72.7, 41.1], [
  { x: 16.1, y: 16.4, pin: [35, 37.1], scale: [0.4624, 0.5396], skew: [-1.024, -0.4065] },
  { x: 54.9, y: 19.35, pin: [34.4, 37], scale: [0.5553, 0.6071], skew: [-8.4309, -10.3895] },
], '#7CAB54');
/**
 * He blinks for 4 frames out of 119. The space is PelkoBody's box after its shift of -17.05 and
 * -63.4.
 */
export const Pelko1 = clip({ frames: 119, space: [-25, -70.4, 203, 317.8], rows: [
  { part: PelkoBody, x: 76.45, y: 91.9, pin: [93.5, 155.3] },
  { part: PelkoBlink, on: '4-7', x: 63.55, y: 52.6, pin: [36.3, 20.6] },
] });
