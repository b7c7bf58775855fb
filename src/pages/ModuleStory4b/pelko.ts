/** Pelko is furious: his head turns orange, his fists are off his body. */
import { at, limb, oval, shape } from '../../cast/kit.ts';
import { arm, badge, collar, face, green, helmet, heroPupil, mouth, shortFeeler, slimSuit, stridingLeg } from '../../cast/pelko/index.ts';
import { drawing, inPlace } from '../../stage/index.ts';
import { Alien_Eyeball } from './eye.ts';

/**
 * The 1 in hot is the strength of the tint. The same orange is written out again in PelkoAngryFcae
 * for the feeler drawn by hand, so a new shade has to be set in both places or that feeler will
 * stand out from the head.
 */
const sleeve = '#979D7D', fold = '#64A231', hot = ['#D78256', 1] as const;

/**
 * Three points run from shoulder to hand, each with x, y and thickness. The shoulder at 80 is 24
 * thick and so reaches 80 + 12 = 92, just inside the box of 93.
 */
export const angryArmFront = drawing([0, 0, 93, 111.9], () => {
  // The path called sleeve is renamed to cap because sleeve is already the colour above; without
  // that, the inner name would hide it. The cap is painted last and covers the skin and folds at
  // the shoulder.
  const { skin, lines, sleeve: cap } = arm([[80, 18, 24], [42, 40, 23], [28, 70, 20]], 'grip', 1);
  return [[green, skin], [fold, lines], [sleeve, cap]];
});
export const angryArmBack = drawing([0, 0, 75.6, 111.9], () => {
  const { skin, lines, sleeve: cap } = arm([[8, 12, 24], [40, 38, 23], [50, 70, 20]], 'grip', -1);
  return [[green, skin], [fold, lines], [sleeve, cap]];
});
/**
 * The two numbers are the middle of each drawing: 93 / 2 = 46.5 and 75.6 / 2 = 37.8. A drawing
 * with a new size needs new ones.
 */
export const Alien_angry_arm_front = inPlace(angryArmFront, 46.5, 56), Alien_angry_arm_back = inPlace(angryArmBack, 37.8, 56);
export const Eyelids = drawing([0, 0, 110.9, 42.2], () => [
  ['#D4834D', shape([[0, 24, 3], [8, 6], [30, 0], [58, 8], [78, 12], [94, 22], [104, 34, 3], [88, 36], [68, 42, 4], [59, 38], [50, 42, 4], [26, 34]])],
]);
/**
 * There is no head in here, so that Pelko5 can move the head on its own and lay it over the
 * helmet. Skew numbers about half a turn apart, such as 5.5066 and 180, show a part mirrored.
 */
export const angryBody = drawing([-8, -7, 284, 453.7], () => [
  ...helmet(
    { x: 134.9, y: 148.25, pin: [164, 152.8], scale: [0.6885, 0.7991], skew: [-11.6908, 165.2834] },
    { x: 135, y: 149.55, pin: [165.3, 153.6], scale: [0.6611, 0.7674], skew: [-11.6884, 165.276] },
    [133.8572, 115.697],
  ),
  { part: stridingLeg, x: 169.15, y: 367.9, pin: [49.8, 25.1], scale: [0.6262, 0.7334], skew: [5.5066, 180] },
  { part: stridingLeg, x: 121, y: 386.6, pin: [49.8, 25.1], scale: [0.6262, 0.7334], skew: [5.5066, 180] },
  { part: slimSuit, x: 152.2, y: 277.65, pin: [100.7, 55.6], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
  { part: collar, x: 143.9, y: 252.3, pin: [109.7, 44.1], scale: [0.7371, 0.7576], skew: [-8.166, 169.8165] },
  { part: badge, x: 203.45, y: 284.6, pin: [13.3, 14.4], scale: [0.9002, 0.9782], skew: [-16.6999, 142.322] },
]);
export const Alien_angry_body = inPlace(angryBody, 134.3, 223.3);
/**
 * The eyelids come after the eyeballs and cut off their tops, and the brows come last. The
 * eyeballs have no tint and keep their own colour in the orange head. The pupils are left out
 * because alien_angry_eyes lays them on top and makes them tremble.
 */
export const PelkoAngryFcae = drawing([0, 0, 191.3, 187.7], () => [
  ['#D78256', limb([[150, 38, 9], [180, 31, 7]]) + oval(171.5, 20, 19.8, 20.6)], // steam comes out of both his feelers
  { part: shortFeeler, x: 38.8, y: 48.95, pin: [24.6, 55.8], scale: [0.7577, 0.7367], skew: [4.848, 6.655], tint: hot },
  { part: face, x: 103, y: 98.55, pin: [109, 111.8], scale: [0.6848, 0.7574], skew: [-8.2289, 169.6076], tint: hot },
  { part: Alien_Eyeball, x: 159.1, y: 68.05, pin: [34.5, 37.1], scale: [0.6891, 0.8045], skew: [-6.8724, 172.6591] },
  { part: Alien_Eyeball, x: 101.35, y: 68.6, pin: [34.4, 37.2], scale: [0.7807, 0.8531], skew: [0.538, -177.3561] },
  { part: Eyelids, x: 126.2, y: 40.4, pin: [55.4, 21.1], turn: -4.2116, tint: hot },
  ['#BD602D', at(limb([[0, 0, 5], [26, 6, 11], [50, 20, 7]]) + limb([[92, 12, 5], [80, 12, 10], [64, 21, 7]]), 121, 46, -4)],
]);
export const angryEye1 = drawing([-7.3, -5.1, 89.8, 43.1], () => [
  { part: heroPupil, x: 9.4, y: 13.25, pin: [13.7, 20.9], scale: [0.7455, 0.7914], skew: [11.0259, -168.9242] },
  { part: heroPupil, x: 61.65, y: 12.4, pin: [13.8, 21.2], scale: [0.7451, 0.7918], skew: [13.6544, -166.4282] },
]);
/**
 * The mouth is given by its middle and its full size: 42.6 - 85 / 2 = 0.1, so it starts at the
 * left edge, and the box leaves about one unit around it.
 */
export const angryMouth1 = drawing([-1, -1, 87.1, 43.6], () => mouth('snarling', 42.6, 20.8, 85, 41));
