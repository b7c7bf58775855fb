/** Pelko eats, his visor thrown back: his head, and his body, which keeps still. The mouths are laid over him. */
import { drawing, type Paint } from '../../stage/index.ts';
import { at, limb, oval, shape } from '../kit.ts';
import {
  collar, glass, glassTint, glow, green, heroPupil, leg, longFeeler, roundEye, seatedSuit, shine, shortFeeler, visor,
} from '../pelko/index.ts';

/**
 * The glass goes down first, behind his face; visor and shine come last, in front of it. The
 * pupils are listed in the opposite order to the eyes, so the first pupil, at 145, belongs to the
 * second eye, at 160. Both pupils follow both eyes, so neither eye can cover one. The outlines of
 * cheeks and shine are drawn near the origin, and `at` brings them to their place.
 */
export const PelkoEatHead = drawing([-8, -7, 339, 337], () => [
  ...[0, 1, 2].map((): Paint => [glass(157.5, 201.8, 168), at(oval(0, 0, 226, 234, 0.08), 159, 167)]), // as dense as his shut helmet: nobody's ear shows through
  { part: collar, x: 136.6, y: 267.2, pin: [109.7, 44.1], scale: [0.7285, 0.7343], skew: [7.1587, 4.4268] },
  { part: shortFeeler, x: 118.45, y: 112.8, pin: [24.3, 55.5], scale: [0.7301, 0.7321], skew: [67.092, 68.8906] },
  { part: longFeeler, x: 188.95, y: 152.7, pin: [11.4, 49.6], scale: [0.711, 0.7514], skew: [29.8876, 29.6218] },
  [green, at(shape([ // his cheeks are full
    [74, 0], [116, 7], [139, 34], [147, 64], [154, 90], [153, 114], [136, 132], [106, 154], [74, 164], [42, 154], [12, 132], [-5, 114], [-6, 90], [1, 64], [9, 34], [34, 7],
  ]), 138, 186, 6)],
  { part: roundEye, x: 103.15, y: 158.15, pin: [34.9, 36.9], scale: [0.6217, 0.7247], skew: [25.3586, 23.5877] },
  { part: roundEye, x: 160.25, y: 163.1, pin: [34.1, 37], scale: [0.7698, 0.8302], skew: [17.9021, 13.6903] },
  { part: heroPupil, x: 145.25, y: 164.8, pin: [14, 20.9], scale: [0.7383, 0.7657], skew: [8.4752, 6.6165] },
  { part: heroPupil, x: 92.2, y: 162.4, pin: [13.3, 21.1], scale: [0.6784, 0.7069], skew: [12.3434, 10.3166] },
  { part: visor, x: 159, y: 166.15, pin: [164.3, 151.2], scale: [0.7052, 0.7872], skew: [37.7884, 37.6234], shadow: glow, tint: glassTint },
  [shine, at(limb([[0, 0, 3], [36, 10, 11], [62, 40, 11], [70, 76, 3]]), 226, 104)],
]);

/**
 * Both legs are painted before the suit, so that it lies over their upper ends. The last number of
 * each leg has the opposite sign to the other's. The suit is squeezed more across than down,
 * 0.7746 against 0.8809, so its pin has to be kept if those scales change.
 */
export const PelkoEatBody = drawing([0, 0, 199.3, 211], () => [
  [green, leg([[128, 130, 46], [126, 160, 42], [130, 184, 40]], 62)],
  [green, leg([[66, 126, 46], [58, 158, 42], [54, 180, 40]], -54)],
  { part: seatedSuit, x: 91.1, y: 49.2, pin: [100.8, 55.9], scale: [0.7746, 0.8809], skew: [15.4889, 7.3787] },
]);
