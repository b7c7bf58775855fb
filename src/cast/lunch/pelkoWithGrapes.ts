/** Pelko has all the grapes, and looks up at Miss Rosa: oh no! While he speaks, the talking mouth is laid over the shut one. */
import { drawing, type Paint } from '../../stage/index.ts';
import { fingers } from '../hands.ts';
import { at, oval, put } from '../kit.ts';
import {
  arm, badge, brows, collar, crease, face, green, helmet, heroPupil, ink, leftLeg, longFeeler, mouth, roundEye, shortFeeler, slimSuit, stain, stridingLeg,
} from '../pelko/index.ts';
import { heapedBowl } from '../things/grapes.ts';

/**
 * He faces the other way than with the empty bowl: the suit's lean of 21.9049, 13.9298 becomes
 * -21.9049 and 180 - 13.9298 = 166.0702, which mirrors it. The heaped bowl is painted over the
 * suit but before the near arm and the fingers, so both hands lie in front of it. The stain goes
 * on the face before the eyes, and the shut mouth comes last. The shadow's lower edge, 325.625 +
 * 37 / 2, is about 344.1, just within the box.
 */
export const Pelko6 = drawing([-43.6, -136.4, 329, 480.6], () => {
  // Only the path of the mouth's first row is taken; its colour and further rows are dropped, and
  // the path is painted in a colour of its own at the end. The cast is needed because a row may
  // also be a placed part. The elbow lies straight below the shoulder, so the sleeve's turn is 90
  // - 90 = 0.
  const near = arm([[66, 184, 25], [66, 246, 24], [112, 252, 21]], 'flat', 1), [[, shut]] = mouth('pressed', 141, 98, 37, -9, -5, 1.1) as [Paint];
  return [
    ['rgba(0,0,0,0.078)', at(oval(0, 0, 202, 37), 152.95, 325.625)],
    { part: leftLeg, x: 185.15, y: 282.45, pin: [50.1, 25.2], scale: [0.5961, 0.6998], skew: [6.7984, 180] },
    { part: stridingLeg, x: 106.5, y: 284.15, pin: [49.4, 25.1], scale: [0.6262, 0.7334], skew: [5.5066, 180] },
    { part: slimSuit, x: 134.15, y: 173.45, pin: [100.5, 55.6], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
    { part: collar, x: 130, y: 144.75, pin: [109.9, 44.2], scale: [0.737, 0.7576], skew: [-11.9111, 166.0702] },
    { part: badge, x: 169.1, y: 179.2, pin: [13.4, 14.3], scale: [0.8494, 1], skew: [16.5903, 27.0916] },
    ...helmet(
      { x: 121.7, y: 44.75, pin: [164, 151.7], scale: [0.7418, 0.8285], skew: [-23.445, 151.0592] },
      { x: 122.15, y: 46.2, pin: [165.5, 151.8], scale: [0.7121, 0.7956], skew: [-23.4479, 151.0468] },
      [119.576, -2.0951],
    ),
    { part: collar, x: 130.2, y: 145.7, pin: [109.7, 44.2], scale: [0.7369, 0.7686], skew: [-15.5185, 164.0901] },
    { part: heapedBowl, x: 166.3, y: 229.7, pin: [87.4, 44.1] },
    [green, near.skin], [crease, near.lines], ['#919578', near.sleeve],
    [green, fingers(240, 230, 172, 1.3)],
    { part: shortFeeler, x: 131.15, y: 10.2, pin: [24.3, 55.8], scale: [0.7226, 0.702], skew: [-51.1111, 126.9391] },
    { part: longFeeler, x: 58.2, y: 66.05, pin: [11.5, 49.2], scale: [0.697, 0.7274], skew: [10.4474, -170.3067] },
    { part: face, x: 117.75, y: 88.4, pin: [109.2, 111.8], scale: [0.6525, 0.7221], skew: [-11.9116, 166.0723] },
    stain(141, 108, 66, 40, -8),
    { part: roundEye, x: 152.05, y: 52.75, pin: [34.6, 36.9], scale: [0.6316, 0.7307], skew: [-19.9054, 156.1053] },
    { part: roundEye, x: 95.65, y: 66.8, pin: [34.3, 37.1], scale: [0.764, 0.8429], skew: [-12.5079, 166.0834] },
    { part: heroPupil, x: 109.65, y: 61.95, pin: [13.8, 21], scale: [0.7348, 0.7781], skew: [-17.7083, 158.8115] },
    { part: heroPupil, x: 161.15, y: 49.25, pin: [13.7, 21.1], scale: [0.6808, 0.7211], skew: [-17.4987, 159.0171] },
    [ink, put(brows(16, -8, 2, 9), 121, 27, -12, 0.62)],
    ['#413A30', shut],
  ];
});
/**
 * The box fits the open mouth closely: the middle at x 39.1 less half the width of 45 gives 16.6.
 * A larger mouth needs a larger box.
 */
export const pelko_mouth7 = drawing([16.6, 12.6, 45.1, 18], () => mouth('gasping', 39.1, 21.5, 45, 18));
