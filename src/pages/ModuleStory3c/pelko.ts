/** Pelko with his big bowl of grapes, and then with an empty one. His gaze, his lids and the mouth that speaks are laid over him. */
import { closed } from '../../cast/eyes.ts';
import { fingers } from '../../cast/hands.ts';
import { at, type Joint, limb, oval, put, shape } from '../../cast/kit.ts';
import {
  arm, badge, brows, collar, crease, face, glass, green, helmet, heroPupil, ink, leftLeg, longFeeler, mouth, roundEye, shortFeeler, slimSuit, stridingLeg,
} from '../../cast/pelko/index.ts';
import { emptyBowl, filledBowl } from '../../cast/things/grapes.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { type Clip, type Cue, drawing, inPlace, type Paint } from '../../stage/index.ts';

/**
 * Pelko6 pins it by its middle, 97.8 and 28.9. Pelko6copy paints an oval of the same size instead,
 * which ends up on the same spot.
 */
export const pelkoShadow = floorShadow(195.6, 57.9);

/** A bubble like all of his, but flatter on the side where Omar stands: both of Omar's eyes are to be seen. */
export const Alien_Bubble = drawing([0, 0, 329.4, 304.1], () => [[glass(232.6, 219.1, 120.25), shape([
  [314, 87.8], [328.8, 165.3], [299.6, 239.3], [234.3, 289.9], [150.3, 303.5], [72.6, 273.5], [22.9, 213.1], [4.7, 139.1], [29.8, 64.8], [95.1, 14.2], [179.1, 0.6], [259.2, 27.5],
])]]);

/** All of him but his pupils and his mouth; what is on the ground lies under his feet. */
const holding = (bowl: Clip, ...ground: readonly Paint[]): (Cue | Paint)[] => {
  // The near arm is drawn whole, with skin, lines and sleeve. Of the far one only the joints are
  // kept: it gets a plain limb and a sleeve, and its fingers are added at the very end.
  const near = arm([[110, 300, 25], [103, 356, 24], [152, 366, 21]], 'flat', 1), far: readonly Joint[] = [[236, 284, 22], [264, 300, 21], [282, 342, 19]];
  // From back to front: far arm, ground, legs, suit, helmet, face, bowl, near arm. The collar is
  // there twice, behind the helmet and before it, so that the helmet sits inside. The eyes are
  // empty, as the pupils come from pelkoEyes. The last fingers belong to the far hand and have to
  // follow the bowl, or they would not close over its rim.
  return [
    { part: badge, x: 155.35, y: 317.05, pin: [13.5, 14.5], scale: 0.7571, skew: [-21.9845, 158.0155] },
    [green, limb(far)], ['#919578', arm(far, 'flat', -1).sleeve],
    ...ground,
    { part: leftLeg, x: 219.3, y: 399.6, pin: [50, 25.2], scale: [0.5961, 0.6998], skew: [6.7984, 180] },
    { part: stridingLeg, x: 155.8, y: 416.55, pin: [49.9, 25.1], scale: [0.6262, 0.7334], skew: [5.5066, 180] },
    { part: badge, x: 212.6, y: 308.6, pin: [13.2, 14.4], scale: [0.8494, 1], skew: [16.5903, 27.0916] }, // only a crumb of it would show above the bowl
    { part: slimSuit, x: 177.85, y: 303, pin: [100.5, 55.8], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
    { part: collar, x: 173.75, y: 274.1, pin: [109.7, 44.2], scale: [0.737, 0.7576], skew: [-11.9111, 166.0702] },
    ...helmet(
      { x: 157.35, y: 174.15, pin: [164, 151.7], scale: [0.7418, 0.8285], skew: [-23.445, 151.0592] },
      { x: 157.8, y: 175.6, pin: [165.5, 151.8], scale: [0.7121, 0.7956], skew: [-23.4479, 151.0468] },
      [155.226, 127.3049], Alien_Bubble,
    ),
    { part: collar, x: 171.5, y: 278.8, pin: [109.4, 44.2], scale: [0.7014, 0.7685], skew: [-14.7646, 164.846] },
    { part: shortFeeler, x: 167.4, y: 143.2, pin: [24.3, 55.6], scale: [0.7226, 0.702], skew: [-51.1111, 126.9391] },
    { part: longFeeler, x: 96.05, y: 194.65, pin: [11.5, 49.2], scale: [0.697, 0.7274], skew: [10.4474, -170.3067] },
    { part: face, x: 155.6, y: 217, pin: [109.2, 111.8], scale: [0.6525, 0.7221], skew: [-11.9116, 166.0723] },
    { part: roundEye, x: 133.35, y: 195.25, pin: [34.5, 36.9], scale: [0.764, 0.8429], skew: [-12.5079, 166.0834] },
    { part: roundEye, x: 188.6, y: 180.5, pin: [34.5, 36.9], scale: [0.6393, 0.7396], skew: [-19.906, 156.1067] },
    { part: bowl, x: 219.5, y: 337.45, pin: [87.4, 44.1] },
    [green, near.skin], [crease, near.lines], ['#919578', near.sleeve],
    [green, fingers(290, 346, 172, 1.3)],
  ];
};
/**
 * No ground is passed here: Pelko6 lays the shadow under the whole body.
 */
export const pelkoBody = drawing([-8, -7, 330, 483.6], () => holding(filledBowl));
export const pelkoStand1 = drawing([-1, -1, 47.9, 18.2], () => mouth('smiling', 23, 8, 44, 15, -6));

/**
 * The body is moved by 6.5 and -27.35 (163.5 - 157 and 210.95 - 238.3). Pelko6copy adds the same
 * two numbers to every row, cue or paint, so he does not jump when one takes the place of the
 * other. Change them in both.
 */
export const Pelko6 = drawing([-1.5, -34.3, 330, 489.5], () => [
  { part: pelkoShadow, x: 204.15, y: 426.15, pin: [97.8, 28.9] },
  { part: pelkoBody, x: 163.5, y: 210.95, pin: [157, 238.3] },
  { part: pelkoStand1, x: 184.75, y: 207.05, pin: [22.9, 8.1] },
]);

/** He has given them all away. */
export const Pelko6copy = drawing([-1.5, -34.3, 330, 489.5], () => [
  ...holding(emptyBowl, ['rgba(0,0,0,0.078)', at(oval(0, 0, 195.6, 57.9), 197.65, 453.55)]).map((row): Cue | Paint =>
    ('part' in row ? { ...row, x: row.x! + 6.5, y: row.y! - 27.35 } : [row[0], put(row[1], 6.5, -27.35)])),
  ...mouth('smiling', 184.75, 207.05, 44, 15, -6),
  [ink, put(brows(4, 2, 9, 9), 163, 120, -12, 0.62)],
]);

/**
 * Only the pupils, so that his gaze can move while the eyes stay where they are. The far one is
 * smaller, like the eye it belongs to.
 */
export const pelkoEyes = drawing([-7.5, -6.8, 90, 58.2], () => [
  { part: heroPupil, x: 9.35, y: 24.8, pin: [13.7, 21], scale: [0.7348, 0.7781], skew: [-17.7083, 158.8115] },
  { part: heroPupil, x: 60.6, y: 12.9, pin: [14, 21.1], scale: [0.6891, 0.7299], skew: [-17.5001, 159.0169] },
]);
export const PelkoEyes = inPlace(pelkoEyes, 38.8, 14.9);
/**
 * The green patches go first and the lids over them. Two limbs are joined into one outline, so
 * they are filled as one paint. The lids are 6 to 8% larger than the eyes but lie as far apart,
 * 55.2 against 55.25.
 */
export const blink1 = drawing([0, 0, 111.7, 76.9], () => [
  [green, limb([[78, 55, 5], [93, 52, 9], [104, 40, 7]]) + limb([[30, 73, 3], [45, 67, 8], [54, 56, 6]])], // the shade of his pupils lies beside his eyes
  ...closed(roundEye, '#79A852', { x: 27, y: 44.7, pin: [34.5, 36.9], scale: [0.8099, 0.8936], skew: [-12.5083, 166.0847] }),
  ...closed(roundEye, '#79A852', { x: 82.2, y: 30.05, pin: [34.5, 37], scale: [0.6873, 0.7951], skew: [-19.9046, 156.1074] }),
]);
/**
 * The smile stays on him underneath, so the open mouth has to be the larger one: 58 by 30 against
 * 44 by 15, at nearly the same slant.
 */
export const pelkoMouthOpenCache = drawing([0, 0, 60.7, 30.1], () => mouth('laughing', 30.35, 15, 58, 30, -8));
/**
 * 30.4 and 15.1 are half the width and half the height of the drawing, so it is held by its
 * middle.
 */
export const PelkoMouthOpen = inPlace(pelkoMouthOpenCache, 30.4, 15.1);
