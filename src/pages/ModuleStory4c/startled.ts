/** Pelko starts back as his tower falls. He stands there, blinks, shuts his eyes and gathers himself: something is coming. */
import { fit, shape } from '../../cast/kit.ts';
import { arm, blink as lids, green, mouth, sleeve } from '../../cast/pelko/index.ts';
import { clip, type Cue, drawing } from '../../stage/index.ts';
import { Alien_arm_back_surprised, Alien_arm_front_surprised, Alien_surprised_overall_body, mouthSurprise } from './pelko.ts';

const fold = '#64A231';

export const mouthFrown = drawing([-1, -1, 53.7, 18.4], () => mouth('drooping', 25.8, 9, 50, 15, 0, 1.4));
// His arms, drawn in.
export const arm_front_antic = drawing([0, 0, 148.3, 74.3], () => {
  const near = arm([[112, 18, 25], [72, 46, 25], [22, 54, 23]], 'resting', 1, true);
  return [[sleeve, fit(near.sleeve, 84, 0, 42, 36)], [green, fit(near.skin, -14, 8, 136, 66.3)]];
});
export const anticHand = drawing([0, 0, 47.6, 52.1], () => {
  const { skin, lines } = arm([[44, 12, 22], [32, 18, 22]], 'grip', 1, true);
  return [[green, fit(skin, 0, 0, 47.6, 52.1)], [fold, fit(lines, 8, 20, 22, 14)]];
});
export const arm_back_antic = drawing([0, 0, 81.1, 67.6], () => [
  [sleeve, shape([[52, 0, 6], [78, 4, 6], [81, 26, 6], [58, 34, 5], [44, 20]])],
  [green, fit(arm([[62, 22, 23], [40, 36, 23], [24, 48, 21]], 'grip', -1, true).skin, 0, 10, 70, 57.6)],
]);
export const blink = lids([-3.2, -2.9, 119.7, 82.8], [
  { x: 31.4, y: 29.8, pin: [34.9, 36.7], scale: [0.7664, 0.8799], skew: [23.2912, 23.9097] },
  { x: 86.25, y: 46.65, pin: [34.1, 37], scale: [0.8504, 0.9309], skew: [16.3275, 14.3744] },
]);

const startled: Cue['on'] = '0-54', gathering: Cue['on'] = '55-70';

export const Pelko2 = clip({ frames: 71, space: [33.4, -28.5, 425.5, 463.1], rows: [
  { part: arm_back_antic, on: gathering, x: 215.5, y: 231, pin: [65.5, 11.8], scale: [1, 1.0019], skew: [20.0464, 16.5137],
    moves: { '55-70': { x: 215.45, y: 231.05, pin: [65.4, 11.8], scale: 1, turn: -8.7221, skew: [0, 0], ease: 'out' } } },
  { part: Alien_arm_back_surprised, on: startled, x: 271.6, y: 248.2, pin: [228.4, 158.5], moves: {
    '0-5': { y: 248.15, pin: [228.5, 158.5], turn: -3.6911, ease: 'out' },
    '5-12': { y: 248.3, pin: [228.5, 158.6], turn: 18.697, ease: 'in' },
    '12-18': { y: 248.15, pin: [228.4, 158.5], turn: 11.701, ease: 'out' },
  } },
  { part: Alien_surprised_overall_body, x: 275.65, y: 416.05, pin: [267.6, 405.8], turn: -5.6904, moves: {
    '0-5': { x: 275.6, pin: [267.6, 405.7], turn: -7.4232, ease: 'out' },
    '5-12': { x: 275.65, y: 416, pin: [267.6, 405.8], turn: -2.7384, ease: 'in' },
    '12-18': { y: 416.05, turn: -5.6904, ease: 'out' },
    '55-70': { y: 417.4, scale: [0.9995, 0.9512], turn: 0, skew: [-5.9833, -5.4119], ease: 'out' },
  } },
  { part: mouthSurprise, on: startled, x: 255.95, y: 212.85, pin: [21.6, 8.5], moves: {
    '0-5': { x: 249.85, y: 213.55, turn: -1.7331, ease: 'out' },
    '5-12': { x: 266.3, y: 212.1, pin: [21.5, 8.5], turn: 2.952, ease: 'in' },
    '12-18': { x: 255.95, y: 212.85, pin: [21.6, 8.5], turn: 0, ease: 'out' },
  } },
  { part: mouthFrown, on: gathering, x: 250.9, y: 217.6, pin: [25.8, 8.2], moves: { '55-70': { x: 251.55, y: 225.55, ease: 'out' } } },
  { part: Alien_arm_front_surprised, on: startled, x: 322, y: 255.25, pin: [241.1, 79.8], moves: {
    '0-5': { x: 321.95, turn: 2.4714, ease: 'out' },
    '5-12': { x: 322.05, y: 255.2, pin: [241.2, 79.8], turn: -18.4045, ease: 'in' },
    '12-18': { x: 322, y: 255.25, pin: [241.1, 79.8], turn: -10.7108, ease: 'out' },
  } },
  { part: anticHand, on: gathering, x: 210.7, y: 272, pin: [23.8, 26], moves: { '55-70': { x: 226.5, y: 270.85, turn: -45, ease: 'out' } } },
  { part: arm_front_antic, on: gathering, x: 347.65, y: 251.5, pin: [104.6, 9.7], moves: { '55-70': { x: 347.7, scale: [1.0022, 0.9991], skew: [8.501, 5.5426], ease: 'out' } } },
  { part: blink, on: ['0-6', '30-32', '35-37', gathering], x: 263.9, y: 166.7, pin: [56.9, 38.5], turn: -4.1994, moves: {
    '0-5': { x: 256.5, y: 167.15, pin: [57, 38.5], turn: -5.933, ease: 'out' }, 6: { x: 257.5, y: 167.05 },
    30: { x: 266.45, y: 166.4, pin: [56.9, 38.5], turn: -4.1994 }, '55-70': { y: 180.05, scale: [0.9995, 0.9512], turn: 0, skew: [-6.2385, -5.6424], ease: 'out' },
  } },
] });
