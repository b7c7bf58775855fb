/** Omar and Ken side by side. */
import { cheek } from '../../cast/children/face.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing } from '../../stage/index.ts';
import { AsBlink1, boy02Figure2, Glasses1, glasses2, kenAnswers, kenAsks, kenHasGrapes } from './ken.ts';
import { boy01Figure1, boy01Lids, boy01SurpriseLids, omarAnswers, omarAsks, omarHasGrapes } from './omar.ts';

/**
 * Later rows lie on top. Ken's lids come between his figure and his glasses, so they close behind
 * the lenses. The boys blink at different times, Omar at 27 and Ken at 105.
 */
export const Kids5 = clip({ frames: 157, space: [-13.8, -22.2, 373.7, 403.6], rows: [
  { part: boy02Figure2, x: 231.15, y: 179.55, pin: [128.7, 201.8] },
  { part: AsBlink1, on: '105-107', x: 281.15, y: 78.8, pin: [65, 40.1] },
  { part: Glasses1, x: 280.95, y: 78.7, pin: [72.2, 45.1] },
  { part: boy01Figure1, x: 115.9, y: 179.55, pin: [129.7, 201.8] },
  { part: boy01Lids, on: '27-29', x: 165.2, y: 80.85, pin: [64.8, 41] },
] });
/**
 * Both shadows go first, as neither answering pose brings one of its own.
 */
export const Kids4 = drawing([-18.7, -26.4, 378.6, 407.8], () => [
  shadow(187, 352.8, 156.5, 28.6), shadow(58, 352.8, 156.5, 28.6), ...kenAnswers(), ...omarAnswers(), cheek(219.1, 144.45), cheek(127, 146.45),
]);
export const Kids3 = drawing([-37.8, -8, 373.7, 385], () => [...omarAsks(), ...kenAsks()]);
/**
 * The poses bring no shadows here either. Ken comes last and covers Omar where they meet.
 */
export const boysSurprised = drawing([0, 0, 392.6, 396.1], () => [
  shadow(48, 362.5, 156.5, 28.6), shadow(183, 367.5, 156.5, 28.6), ...omarHasGrapes(), ...kenHasGrapes(),
]);
/**
 * The lids of Kids5 serve again, turned by nearly half a circle: the near lid is now on the right
 * and higher, the far one on the left and lower.
 */
export const Kids2 = clip({ frames: 133, space: [-32.2, -11.9, 392.6, 396.1], rows: [
  { part: boysSurprised, x: 164.1, y: 186.1, pin: [196.3, 198] },
  { part: AsBlink1, on: '45-48', x: 186.35, y: 109.35, scale: [0.9777, 1], turn: 178.483, pin: [65, 40.2] },
  { part: boy01SurpriseLids, on: '102-105', x: 73.1, y: 106.1, pin: [58.2, 32.3] },
  { part: glasses2, x: 185.35, y: 108.2, pin: [70.8, 48] },
] });
