/** Pelko shows the class his book, as proud as can be: one hand at the page, the other on his hip. */
import { at, hole, limb, oval, shape } from '../../cast/kit.ts';
import {
  arm, badge, blink, collar, crease, green, helmet, keptOn, leftLeg, longFeeler, looking, mouth, rightLeg, shortFeeler, sleeve, suit,
} from '../../cast/pelko/index.ts';
import { clip, drawing } from '../../stage/index.ts';

/**
 * The body sprite below asks for frame 1 of this clip, the same number that keptOn gets here, so
 * the two have to change together.
 */
export const pelko_mouth = keptOn(1, () => mouth('talking', 30, 15.5, 49, 28.6));

/**
 * Gives one path for the whole sheet, so a single white fill covers paper and wire alike. Each
 * ring is a hole just under the top edge and a short piece of wire, which stands from y 1 up to y
 * -5, above the paper.
 */
const page = () => {
  // Twelve rings, 18 apart, from 16 to 16 + 18 * 11 = 214. On a sheet 230 wide that leaves 16 at
  // either side; another width needs another start or step.
  const rings = Array.from({ length: 12 }, (_, i) => 16 + 18 * i);
  const paper = shape([[0, 0, 5], [230, 0, 5], [230, 174, 5], [0, 174, 5]]);
  return paper + rings.map((x) => hole(oval(x - 3, 4, 6, 6)) + limb([[x, 1, 3], [x + 1, -5, 3]])).join('');
};

/**
 * The rows are painted from back to front. The book comes before the green hand, so the fingers
 * lie on it; the pupils come after the eyeballs, and the resting arm after suit and leg.
 */
export const PelkoBodySprite = drawing([0, -7, 548, 467.4], () => {
  // three fingers carry the page from below, the thumb lies on its margin
  const palm = limb([[278, 269, 20], [256, 278, 20], [232, 274, 25], [222, 271, 23]], true);
  // The third number of a limb's point is its thickness there, so each finger narrows towards its
  // tip, as here from 12 to 10.
  const fingers = limb([[226, 264, 12], [204, 254.4, 11], [183, 249, 10]]) + limb([[224, 271, 12], [202, 266, 10.6], [185, 263, 9.6]])
    + limb([[228, 279, 12], [210, 278, 10.6], [195, 276.4, 9]]);
  // It begins inside the palm, so that the joint does not show under the common fill. The small
  // crease at 222.6, 244 sits on its tip by numbers of its own and has to be moved along with it.
  const thumb = limb([[246, 274, 16], [236, 262, 13.4], [229, 249, 12], [227.4, 239, 11]]);
  // From the shoulder at 448, 267 the arm goes out to 466, 304 and comes back to 442, 347 on the
  // hip. Skin, sleeve and lines come back apart because each is painted in another colour.
  const resting = arm([[448, 267, 22], [466, 304, 19], [461, 330, 17.6], [442, 347, 16.4]], 'flat', -1, true);
  return [
    ['rgba(0,0,0,0.078)', at(oval(0, 0, 300, 38), 362.15, 440)],
    ...helmet(
      { x: 385.3, y: 165.6, pin: [164.7, 152], scale: [0.6977, 0.7891], skew: [28.5889, 31.6149] },
      { x: 384.85, y: 166.5, pin: [164.6, 152.2], scale: [0.67, 0.7578], skew: [28.5885, 31.6143] },
      [387.6227, 118.6015],
    ),
    { part: badge, x: 384.1, y: 303.95, pin: [13.2, 14.3], scale: 0.7571, turn: 21.9845 },
    // the back of his book shows as a white margin round every picture, wire-bound at the top
    ['#FFFFFF', at(page(), 127.6, 152.95, 9)],
    [green, at(palm + fingers + thumb, 227.225, 263.5596)],
    [sleeve, at(shape([[50, 2], [22, 0], [0, 12, 6], [8, 40, 6], [48, 42]]), 290.875, 270.9)],
    [crease, at(limb([[0, 0, 1.2], [3, 0.6, 2], [6, 0, 1.2]]), 222.6, 244)],
    { part: leftLeg, x: 316.6, y: 389.35, pin: [50, 25.1], scale: 0.73, skew: [-0.77, 0] },
    { part: rightLeg, x: 414.6, y: 402.25, pin: [50, 25.2], scale: [0.73, 0.7373], skew: [8.1039, 180] },
    { part: suit, x: 360.9, y: 289.05, pin: [100.6, 55.6], scale: [0.6732, 0.76], skew: [18.1759, 13.9279] },
    { part: collar, x: 363.05, y: 259.2, pin: [109.6, 44.1], scale: [0.737, 0.7576], skew: [11.9111, 13.9298] },
    { part: badge, x: 320.35, y: 298.9, pin: [13.3, 14.5], scale: [1.002, 1], skew: [45.06, 41.423] },
    { part: shortFeeler, x: 359.85, y: 123.35, pin: [24.2, 55.5], scale: [0.7581, 0.7364], skew: [78.0973, 80.0455] },
    { part: longFeeler, x: 448, y: 161.55, pin: [11.5, 49.6], scale: [0.7312, 0.7631], skew: [-50.4255, -49.6713] },
    ...looking({ x: 379.35, y: 200.8, pin: [109, 111.8], scale: [0.6845, 0.7576], skew: [11.9111, 13.9287] }, [
      { x: 348.75, y: 172.9, pin: [34.9, 36.9], scale: [0.7147, 0.8341], skew: [23.2903, 23.9092] },
      { x: 402.4, y: 181.3, pin: [34.1, 37], scale: [0.7995, 0.9294], skew: [-5.0903, -7.0438] },
    ], [
      { x: 386.85, y: 177.6, pin: [13.8, 20.9], scale: [0.7451, 0.7918], skew: [6.1033, 6.1872] },
      { x: 333.4, y: 170.05, pin: [13.8, 20.9], scale: [0.6773, 0.7197], skew: [5.8949, 5.9801] },
    ]),
    { part: pelko_mouth, frame: 1, x: 349.6, y: 221.2, pin: [30.3, 15.1], scale: 1.2567, turn: 11.4912 },
    [sleeve, at(resting.sleeve, 451.0497, 273.582)],
    [green, at(resting.skin, 437.349, 330.0813)],
    [crease, at(resting.lines, 429.727, 358.2787) + limb([[404.6, 365, 1], [409, 371.4, 2.4], [418.6, 373.4, 1]])], // his fingertips before his leg
    ['#5B874E', at(limb([[0, 0, 1.6], [4, 3, 2.4]]), 433.425, 341.65)],
  ];
});

/**
 * The lids lie over the eyes of the body, a little larger, so that no rim looks out. In the clip
 * below the first lands at -16.05 + 32.4 - 55.4 = -39.05, its eye at -117.55 + 348.75 - 270.2 =
 * -39. Whoever moves an eye moves its lid too.
 */
export const pelkoEyeBlink = blink([-2.5, -2.3, 114.3, 74.7], [
  { x: 32.4, y: 31, pin: [34.9, 36.9], scale: [0.7689, 0.8973], skew: [23.2903, 23.9096] },
  { x: 86.2, y: 39.35, pin: [34.2, 37], scale: [0.8347, 0.9704], skew: [-5.0899, -7.0434] },
]);

/**
 * A pin is the point of a part that comes to lie on x and y. The body's left edge is therefore at
 * -117.55 - 270.2 = -387.75, which is where the space begins. The lids are there for three frames
 * out of 126.
 */
export const pelko = clip({ frames: 126, space: [-387.7, -294.6, 547, 467.3], rows: [
  { part: PelkoBodySprite, x: -117.55, y: -57.45, pin: [270.2, 230.2] },
  { part: pelkoEyeBlink, on: '16-18', x: -16.05, y: -110.25, pin: [55.4, 35.5] },
] });
