/** Pelko pulls at the rocket in the sand. Each part of him that moves is a clip of its own: the page swings his arms and leans his body. */
import { fitTogether, limb, type Joint } from '../../cast/kit.ts';
import {
  arm, badge, blink, collar, crease, green, helmet, keptOn, longFace, longFeeler, looking, mouth, shortFeeler, standingLeg, strainingSuit,
} from '../../cast/pelko/index.ts';
import { fingers, type Hand } from '../../cast/hands.ts';
import { type Box, type Clip, clip, drawing, type Pair } from '../../stage/index.ts';

export { heroPupil as Alien_Pupil_Colored } from '../../cast/pelko/index.ts';

/** An arm that fills its box, the skin before the sleeve. */
const reaching = (w: number, h: number, line: readonly Joint[], hand: Hand, thumb: 1 | -1): Clip => drawing([0, 0, w, h], () => {
  // All three outlines go through one fitTogether call and come back in the order they went in, so
  // the names on the left must keep that order. Fitted one by one, sleeve, skin and creases would
  // each be stretched to the whole box and no longer lie on one another.
  const { skin, lines, sleeve } = arm(line, hand, thumb, true), [cuff, bare, creases] = fitTogether([sleeve, skin, lines], 0, 0, w, h);
  // What is listed later is painted over what comes before: the sleeve lies at the bottom, then
  // the skin, then the creases.
  return [['#979D7D', cuff!], [green, bare!], [crease, creases!]];
});
/**
 * Each joint is x, y and thickness, running from the shoulder to the wrist, so this arm tapers
 * from 23 to 18 as it goes down.
 */
export const pelkoArm01 = reaching(45.6, 141.7, [[30, 12, 23], [18, 56, 22], [14, 96, 18]], 'grip', 1);
export const pelkoArm02 = reaching(119.2, 102.5, [[12, 12, 23], [44, 40, 22], [74, 62, 18]], 'open', -1);
export const pelkoArmGrab = reaching(113.3, 97.9, [[12, 12, 23], [46, 40, 22], [82, 66, 19]], 'grip', -1);

/** The same about the shoulder. */
const hung = (part: Clip, [x, y]: Pair): Clip => drawing([x, y, part.space![2], part.space![3]], () => [{ part, x, y }]);
/**
 * The offset shifts the drawing so that a pin counts from the new origin. PelkoAnim pins this arm
 * at [-19.4, -8], which is 36.45 across and 8.1 down in pelkoArm01 itself, near its upper end;
 * turning it there swings the hand.
 */
export const pelko_arm01 = hung(pelkoArm01, [-55.85, -16.1]);
/**
 * The open and the gripping arm share one offset although their boxes differ in size, so the same
 * pin holds either of them. PelkoAnim relies on this when it changes one for the other between
 * frames 33 and 34.
 */
export const pelko_grab_arm02 = hung(pelkoArm02, [-10.65, -15.4]), pelko_grab_arm03 = hung(pelkoArmGrab, [-10.65, -15.4]);

/** The arm once more: as it reaches for the rocket, the hand is before it. */
export const reachingArm = hung({ ...pelkoArm02 }, [-10.65, -15.4]);
/** His fingers come round before the rocket that the gripping hand holds. */
export const grippingFingers = drawing([70, 40, 60, 50], () => [
  [green, fingers(84, 62, 22, 1.34) + limb([[79, 54, 13], [76, 66, 13]])],
  [crease, limb([[90, 59, 1], [99, 62.4, 2], [108, 65.6, 1]]) + limb([[86.4, 70, 1], [95, 73.6, 2], [104, 77, 1]])],
]);

const legBox: Box = [-16.5, -37.6, 117.8, 153.8];
/**
 * The leg is there on frame 0 only, and frame 1 is empty. Whoever places it has to hold frame 0,
 * as pelkoLegs does for both legs.
 */
export const Alien_Leg04 = clip({ frames: 2, space: legBox, rows: [{ part: standingLeg([-16.5, -37.6, 117.8, 125.8], undefined, legBox), on: 0 }] });
/** His feet stand apart, the toes out. */
export const pelkoLegs = drawing([10.1, 0, 183.6, 94.1], () => [
  { part: Alien_Leg04, frame: 0, x: 54, y: 45.75, pin: [50, 25.1], scale: [0.73, 0.7352], skew: [-6.7981, 0] },
  { part: Alien_Leg04, frame: 0, x: 149.75, y: 47.95, pin: [50, 25.1], scale: [0.73, 0.7352], skew: [6.7981, 180] },
]);
/**
 * Users pin it at [101, 112]. That is the middle of its width, -0.9 + 203.8 / 2, but 25.7 below
 * its lower edge at -7.8 + 94.1 = 86.3.
 */
export const Legs = drawing([-0.9, -7.8, 203.8, 94.1], () => [{ part: pelkoLegs, x: -0.9, y: -7.8 }]);

/**
 * The 1 here belongs with the frame: 1 with which pelkoBody1_Sprite places the mouth; change them
 * together.
 */
export const pelko_mouth = keptOn(1, () => mouth('gritted', 34, 16.4, 56, 28));

/**
 * Parts are listed from back to front, so the first badge lies under suit and collar and the
 * second one over them. Two skew angles about 180 apart mirror a part as well as turning it, as
 * with the badge at -14.9888 and 165.0112; bringing them close together would flip that part back.
 */
export const pelkoBody1_Sprite = drawing([-8, -7, 313, 388.9], () => [
  ...helmet(
    { x: 149.55, y: 166.25, pin: [163.8, 152.1], scale: [0.7417, 0.8284], skew: [-16.4472, 158.0506] },
    { x: 150, y: 167.55, pin: [164.8, 151.5], scale: [0.712, 0.7955], skew: [-16.4508, 158.0349] },
    [147.9205, 126.0604],
  ),
  { part: badge, x: 94.8, y: 303, pin: [13.2, 14.2], scale: 0.7571, skew: [-14.9888, 165.0112] },
  { part: strainingSuit, x: 122.8, y: 292.45, pin: [100.6, 55.6], scale: [0.7017, 0.792], skew: [-10.9728, 173.066] },
  { part: collar, x: 122.25, y: 268.85, pin: [109.2, 44.5], scale: [0.7017, 0.7213], skew: [12.3362, -169.6856] },
  { part: badge, x: 122.4, y: 309.65, pin: [13.2, 14.3], skew: [-23.0659, 156.9341] },
  { part: shortFeeler, x: 195.35, y: 142.55, pin: [24.4, 55.8], scale: [0.7581, 0.7364], skew: [-20.6647, 157.3869] },
  { part: longFeeler, x: 105.55, y: 157.4, pin: [11.3, 49.6], scale: [0.7312, 0.7631], skew: [52.8473, -127.9069] },
  ...looking({ x: 147.4, y: 202.8, pin: [109, 111.9], scale: [0.6845, 0.6385], skew: [18.5363, -163.4804] }, [
    { x: 188.1, y: 207.1, pin: [35, 37.1], scale: [0.5677, 0.7305], skew: [16.6236, -163.9943] },
    { x: 134.8, y: 200.05, pin: [34.2, 37.7], scale: [0.7187, 0.8532], skew: [14.5676, -163.4822] },
  ], [
    { x: 192.1, y: 212, pin: [17.9, 20.2], scale: [0.7379, 0.7842], skew: [35.7702, -144.313] },
    { x: 141.45, y: 207.35, pin: [18, 20.2], scale: [0.7379, 0.7842], skew: [35.7702, -144.315] },
  ], longFace),
  { part: pelko_mouth, frame: 1, x: 161.05, y: 245.9, pin: [30.4, 14.8], skew: [8.9992, -171.0008] },
  // drawn together by the effort
  [crease, limb([[112, 166, 4], [136, 164, 8.5], [160, 178, 5.5]]) + limb([[180, 181, 5.5], [196, 175, 8], [210, 180, 4]])],
]);
/**
 * The lids must lie on the eyes of pelkoBody1_Sprite. With the offset in Alien_Body01 the first
 * comes to x = 160.75 - 52.7 + 80.3 = 188.35, against 188.1 for the eye, and it is scaled slightly
 * larger so that it covers it. Move the eyes and these have to follow.
 */
export const Pelkoblink1 = blink([0, 0, 105.4, 64.8], [
  { x: 80.3, y: 37.3, pin: [35, 37], scale: [0.5831, 0.7503], skew: [16.6242, -163.9961] },
  { x: 26.5, y: 30.3, pin: [34.2, 37.8], scale: [0.7466, 0.8863], skew: [14.5678, -163.4817] },
]);
/**
 * The body stays throughout, and the lids lie over it for five frames of the 124, since both ends
 * of a range count.
 */
export const Alien_Body01 = clip({ frames: 124, space: [-8, -7, 313, 388.9], rows: [
  { part: pelkoBody1_Sprite },
  { part: Pelkoblink1, on: '92-96', x: 160.75, y: 201.9, pin: [52.7, 32.4] },
] });
