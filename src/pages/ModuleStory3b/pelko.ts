/** Pelko rocks the keytar. */
import { fingers } from '../../cast/hands.ts';
import { limb, put, shape } from '../../cast/kit.ts';
import { arc, collar, crease, face, green, helmet, leftLeg, longFeeler, mouth, shortFeeler, sleeve, suit } from '../../cast/pelko/index.ts';
import { keytar } from '../../cast/things/keytar.ts';
import { clip, drawing } from '../../stage/index.ts';
import { onTheBeat } from './loud.ts';
import { playingHand } from './playingHand.ts';
import { type Beat, slide, sway } from './swaying.ts';

/**
 * For the lines between the fingers, on the hand at the neck as well as on KeyHand.
 */
const lines = '#68A300';

/**
 * Collar and face share nearly the same slant of 12 to 14 degrees, and the mouth and the two
 * creases are turned by 13 to match it. The creases follow it in their places too: 49 across and
 * 11 down from one to the other is about 12.6 degrees.
 */
export const pelko_head = drawing([-8, -7, 245, 260], () => [
  ...helmet(
    { x: 115.1, y: 122.3, scale: [0.5158, 0.5834], skew: [28.5827, 31.6137], pin: [165.1, 151.6] },
    { x: 114.65, y: 123.05, scale: [0.4953, 0.5602], skew: [28.5895, 31.6098], pin: [164.2, 152.2] },
    [116, 84],
  ),
  { part: shortFeeler, x: 101.85, y: 89.9, scale: [0.5604, 0.5444], skew: [51.1127, 53.0605], pin: [24.4, 55.6] },
  { part: collar, x: 100.85, y: 194.15, scale: [0.5449, 0.56], skew: [11.9109, 13.9292], pin: [109.6, 44.2] },
  { part: longFeeler, x: 157.1, y: 129.85, scale: [0.5406, 0.5641], skew: [-10.4473, -9.6921], pin: [11.3, 49.4] },
  { part: face, x: 110.95, y: 147.05, scale: [0.506, 0.56], skew: [11.9109, 13.9294], pin: [109, 111.8] },
  [crease, put(arc('joy', 32, 6), 90, 122, 13) + put(arc('joy', 32, 6), 139, 133, 13)],
  ...mouth('laughing', 110, 164, 42, 34, 13),
]);
/**
 * The head is laid at the origin, over the suit, so loudMouth can be written in head units and
 * still fit the body.
 */
export const PelkoBody = drawing([19.2, 29.5, 191, 255.5], () => [
  { part: suit, x: 97.95, y: 211.65, scale: [0.5449, 0.6194], skew: [21.9049, 13.9292], pin: [100.6, 55.9] },
  { part: pelko_head },
]);
export const Pelko_leg_keytar = drawing([0, 0, 43.6, 68.3], () => [
  [green, shape([[6, 6], [20, 0], [32, 8], [33, 40], [43.6, 54], [42, 68.3, 7], [2, 68.3, 7], [0, 56], [6, 40]])],
]);
/**
 * The second leg is pinned by its middle, 21.8 and 34.1, and so reaches to 129.7 and 80.8, the far
 * edges of the box. Moving it calls for a larger box.
 */
export const PelkoLegs = drawing([0, 0, 129.7, 80.8], () => [
  { part: leftLeg, x: 39.2, y: 28.05, scale: [0.5397, 0.5435], skew: [-6.798, 0], pin: [49.9, 25] },
  { part: Pelko_leg_keytar, x: 107.9, y: 46.6, pin: [21.8, 34.1] },
]);

/** One hand holds the neck: its arm runs behind the instrument, its fingers lie over it. */
export const pelko_keytar = drawing([0, 0, 254.4, 109.5], () => [
  [green, limb([[150, 40, 24], [108, 74, 22], [58, 54, 19]])],
  ...keytar([0, 0, 254.4, 109.5], 8),
  [green, fingers(48, 52, -80, 1.1)],
  [lines, limb([[44, 34, 1], [44.6, 42, 2]]) + limb([[53, 34, 1], [53.6, 42, 2]])],
]);
export const pelko_left_arm = drawing([0, 0, 29.6, 67.7], () => [
  [sleeve, shape([[0, 8], [10, 0], [22, 5], [27, 24, 3], [4, 28, 3]])],
  [green, limb([[15, 24, 18], [19, 44, 19], [19, 58, 19]], true)],
]);
/**
 * The fingers point left here, but to the right on the stage, where Pelko is placed mirrored.
 */
export const KeyHand = playingHand([0, 0, 33.3, 21.7], 180, green, lines);
/** From the elbow, which stays, to the hand that runs along the keys. */
const forearm = drawing([-56, -10, 66, 20], () => [[green, limb([[0, 0, 19], [-50, 0, 13]])]]);
/**
 * Turns a place for the hand into turn and stretch of the forearm, which is drawn 50 long to the
 * left of its elbow. For reach(26, 11) the elbow is 30 and 16 away: the length is 34, the scale
 * 0.68 and the turn about 28 degrees. Only the length is scaled, so the arm keeps its thickness.
 */
const reach = (x: number, y: number): Beat => {
  // The angle is measured from hand to elbow, not the other way, because the forearm is drawn
  // towards negative x. Swapping the subtraction would turn it half round.
  const elbow = [56, 27] as const, [u, v] = [elbow[0] - x, elbow[1] - y];
  return [...elbow, (Math.atan2(v, u) * 180) / Math.PI, { scale: [Math.hypot(u, v) / 50, 1] }];
};
/**
 * The middle of the hand stays 9.4 to 9.7 left of the place its forearm reaches for. The two lists
 * are written separately, so a change to one has to be carried over to the other, or the wrist
 * comes apart.
 */
export const pelko_keytar_fingers = clip({ frames: 28, rows: [
  { part: forearm, ...slide(reach(26, 11), reach(15, 6), reach(2, 1), reach(16, 7)) },
  { part: KeyHand, pin: [16.6, 10.8], ...slide([16.6, 10.8], [5.5, 6.35], [-7.45, 1.2], [6.3, 6.7]) },
] });

/**
 * The turn runs from 3.5545 down to -11.4442, against the direction of the children. On the stage
 * he is mirrored, which reverses it, so he sways the same way as they do.
 */
const body = { pin: [102.8, 266.6], ...sway([158.85, 199.35, 3.5545], [158.85, 199.4, -3.2811], [158.9, 199.35, -11.4442], [158.9, 199.3, -3.7998]) } as const;
/**
 * Has the middle and tilt of the mouth in the head, to within a unit, but is 50 by 43 instead of
 * 42 by 34, so it covers that one. The box, 80 to 140 across, leaves room around it.
 */
const loudMouth = drawing([80, 140, 60, 60], () => mouth('laughing', 110, 163, 50, 43, 13));

/**
 * Keytar and playing hand go through the same four angles, so the hand stays in line with the
 * keys; its pin is the first place of KeyHand in its own clip. The mouth needs the same body as
 * PelkoBody and a row after it.
 */
export const Pelko = clip({ frames: 30, space: [-42.3, -74.8, 346.5, 347.5], rows: [
  { part: PelkoLegs, still: true, x: 159, y: 253.25, pin: [75.9, 62.4] },
  { part: pelko_left_arm, still: true, ...sway([207.55, 135.3, 11.8092], [192.15, 130.3, -4.5409], [174.05, 124.5, -23.8804], [190.8, 129.95, -6.0107]) },
  { part: PelkoBody, still: true, ...body },
  { part: loudMouth, ...onTheBeat, ...body },
  { part: pelko_keytar, still: true, pin: [182.1, 66.6], ...sway(
    [151.85, 172.45, 21.7663], [151.15, 179.3, 5.2634], [150.4, 187.3, -13.9239], [151.15, 179.85, 3.7935]) },
  { part: pelko_keytar_fingers, pin: [16.6, 10.8], ...sway(
    [187.15, 160.25, 21.7663], [180.1, 158.5, 5.2634], [171.95, 156.7, -13.9239], [179.5, 158.45, 3.7935]) },
] });
