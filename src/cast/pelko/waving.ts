/** The hero in his ship, waving hello. */
import { drawing, type Paint } from '../../stage/index.ts';
import { at, type Joint, limb, mirror, oval, type Point, shape } from '../kit.ts';
import { crease, green, ink, sleeve } from './colours.ts';
import { barePupil, blink, roundEye } from './eyes.ts';
import { arm } from './arms.ts';
import { face, longFeeler, shortFeeler } from './heads.ts';
import { edge, helmet, shine } from './helmet.ts';
import { mouth } from './mouths.ts';
import { badge, collar, suit } from './suits.ts';

/** A little larger than the eyes, so that nothing white looks out. */
export const wavingBlink = blink([0, 0, 76.8, 44.8], [
  { x: 59.5, y: 21.45, pin: [33.8, 36.9], scale: [0.5861, 0.7313], skew: [2.1189, 0.5356] },
  { x: 19.8, y: 21.5, pin: [34.5, 36.6], scale: [0.5051, 0.6674], skew: [8.628, 11.8912] },
], '#7FAF56');

/**
 * The box ends exactly where the feet do: they start at 383 and are 20.6 high, which gives 403.6,
 * the same as -7 + 410.6. The two round eyes stand 39.7 apart, like the lids in `wavingBlink`,
 * which cover them when laid at about 157.1, 106.75 (176.9 - 19.8 and 128.2 - 21.5). Move or
 * enlarge the eyes and the lids must follow.
 */
export const wavingFromShip = drawing([0, -7, 395.6, 410.6], () => {
  // Kept whole because its skin, lines and sleeve go into three separate rows, with the shade of
  // `underArms` between skin and lines. The hand end, at y 176, is higher than the elbow at 212,
  // since y grows downwards.
  const waving = arm([[168, 204, 17], [130, 212, 15.6], [115, 176, 14.6]], 'open', -1);
  // Used twice, for the bare limb and for the sleeve over it, so the two stay together when a
  // joint moves. Of `arm` just the sleeve is taken here. The limb ends at y 252, under the
  // cockpit's near edge, which begins at about 250 there.
  const atWheel: readonly Joint[] = [[254, 204, 17], [280, 220, 15.6], [280, 252, 13]]; // his hand is inside the cockpit
  // Shade along the outer edge of both arms, painted after the skin and before the sleeves. The
  // first strip thins to 0.6 at both ends; the second stops at its full 5, because the cockpit's
  // edge hides that end.
  const underArms = limb([[113, 188, 0.6], [118, 203, 4], [127, 214, 5], [140, 219.6, 4], [154, 220, 0.6]]) + limb([[287.4, 218, 0.6], [288, 234, 4], [284, 252, 5]]);
  // The bottom edge shared by the pale hull and the darker band over it. It runs from right to
  // left, since both tops run from left to right; turned round, the outlines would cross
  // themselves.
  const keel: Point[] = [[395.6, 336], [342, 362], [197, 374], [53, 362], [0, 336]];
  // Middle and turn of each lamp, in mirrored pairs about x 197: 57 and 337 both lie 140 away. `as
  // const` keeps each entry a tuple of three, so unpacking it gives plain numbers.
  const lamps = [[57, 278, -24], [121, 288, -9], [197, 291.6, 0], [273, 288, 9], [337, 278, 24]] as const;
  // From back to front. The near edge of the cockpit has to follow the suit and arms to hide where
  // they end, and the light on the dome comes last, so that he appears behind glass.
  return [
    ...helmet(
      { x: 196.9, y: 184.45, pin: [164.8, 152.3], scale: [0.786, 1.0311], skew: [-0.7903, -12.2694] },
      { x: 197.05, y: 185.2, pin: [164.5, 151.8], scale: [0.7547, 0.9901], skew: [-0.7921, -12.2727] },
    ),

    // the hull, and the cockpit that it opens into
    ['#BAB6A0', oval(83, 383, 58, 20.6, 0.3) + oval(254, 383, 58, 20.6, 0.3)],
    ['#6F797F', shape([[44, 344, 6], [351, 344, 6], [304, 382], [197, 396], [91, 382]])],
    ['#5B656B', shape([[44, 344, 3], [110, 370], [197, 381], [285, 370], [351, 344, 3], [304, 382], [197, 396], [91, 382]])],
    ['#C2D4DE', shape([[17, 302], [62, 262], [130, 236], [265, 236], [333, 262], [378, 302], ...keel])],
    ['#A9BCC8', shape([[4, 321, 2], [36, 338], [130, 350], [230, 355], [330, 350], [394, 325, 2], ...keel])],
    ['#D9E6EC', shape([[338, 265, 1], [378, 302], [388, 315, 1], [362, 295]])],
    ['#53A1A1', oval(62, 222, 268, 52, 0.1)],
    ['#498D8D', oval(74, 224, 244, 44, 0.1)],
    ['#3E7A7A', oval(88, 231, 216, 36, 0.1)],

    { part: badge, x: 228.9, y: 216.25, pin: [13.4, 14], scale: 0.5499, turn: 8.5256 },
    { part: shortFeeler, x: 178.65, y: 96.1, pin: [24.6, 55.6], scale: [0.5506, 0.5349], skew: [37.6518, 39.5976] },
    [green, waving.skin + limb(atWheel)], ['#7DAD55', underArms], [crease, waving.lines], [sleeve, waving.sleeve + arm(atWheel, 'grip', 1).sleeve],
    { part: suit, x: 210.25, y: 207.6, pin: [100.7, 55.8], scale: [0.5354, 0.6085], skew: [8.4452, 0.4719] },
    { part: longFeeler, x: 248.65, y: 116.45, pin: [16, 60.4], scale: [0.5684, 0.6024], skew: [-32.526, -22.6389] },
    { part: collar, x: 208.8, y: 189.4, pin: [109.7, 44.4], scale: [0.5354, 0.5503], skew: [-1.546, 0.4719] },
    { part: face, x: 207.75, y: 142.95, pin: [109, 111.7], scale: [0.4972, 0.5503], skew: [-1.546, 0.4695] },
    { part: roundEye, x: 176.9, y: 128.2, pin: [34.5, 36.6], scale: [0.4955, 0.6548], skew: [8.6282, 11.893] },
    { part: roundEye, x: 216.6, y: 128.25, pin: [33.8, 36.9], scale: [0.567, 0.7075], skew: [2.1184, 0.5351] },
    { part: barePupil, x: 193.85, y: 108.8, scale: [0.6197, 0.8185], skew: [4.3613, 9.6887] },
    { part: barePupil, x: 157.7, y: 109.7, scale: [0.5583, 0.7374], skew: [4.3616, 9.6868] },
    { part: badge, x: 217.75, y: 221.3, pin: [13, 14.2], scale: 0.7264, turn: 15.5784 },
    [ink, limb([[160, 101, 2], [172, 93, 4.6], [187, 96, 2]]) + limb([[206, 95, 2], [221, 91, 4.8], [237, 99, 2]])],
    ...mouth('laughing', 196.5, 168.5, 57, 34, 1),

    // the near edge of the cockpit
    ['#53A1A1', shape(mirror([[196, 257], [276, 250], [318, 244, 0], [330, 248, 0], [322, 257], [286, 268], [196, 274]], 196))],
    [edge, limb([[82, 252, 1], [122, 259, 3], [196, 262.6, 3.4], [270, 259, 3], [310, 252, 1]])],
    ...lamps.flatMap(([x, y, turn]): Paint[] => [['#FF9999', at(oval(0, 0, 27, 13), x, y, turn)], [shine, at(oval(0, 0, 10, 4), x + 5, y - 2.4, turn)]]),

    // light on the dome
    [shine, limb([[104, 117, 3], [116, 96, 10], [137, 73, 11], [164, 56, 3]])],
    [shine, limb([[300, 96, 3], [312, 128, 8], [312, 160, 3]])],
  ];
});
