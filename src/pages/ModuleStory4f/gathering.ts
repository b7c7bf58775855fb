/** Four hands pick the planets up: Pelko cradles the sun, Ken has found the blue one and the violet one, and both hold loose wires. */
import { arm, lidded, toTheLeft } from '../../cast/children/atModel.ts';
import { cheek, childEar, farEye, inEar, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { closed } from '../../cast/eyes.ts';
import { fingers } from '../../cast/hands.ts';
import { limb, oval, put } from '../../cast/kit.ts';
import * as pelko from '../../cast/pelko/index.ts';
import { ball, blue, violet, yellow } from '../../cast/things/planets.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing, type Paint, type Pair } from '../../stage/index.ts';
import { fourHands } from './words.ts';

/** A wire off the model, still bent where it was hooked in: to its right (1) or left (-1). */
const wire = ([x, y]: Pair, [u, v]: Pair, side: 1 | -1): Paint => {
  // The heading of the wire as a step of length one: a across, b down. The two points must differ,
  // for with a length of 0 both divisions give NaN and the path can't be drawn.
  const long = Math.hypot(u - x, v - y), a = (u - x) / long, b = (v - y) / long;
  // Gives a point measured from the wire's far end: `along` goes on in its heading, `aside` goes
  // square to it, and a side of -1 flips that to the left. For the first wire of Pelko1, (109.4,
  // 227.8) to (265.1, 309.5), the length is about 175.8, a is 0.886 and b is 0.465, so from(-10,
  // 0) gives "256.2 304.9" and from(2, 9) gives "262.7 318.4".
  const from = (along: number, aside: number) => `${(u + along * a - aside * side * b).toFixed(1)} ${(v + along * b + aside * side * a).toFixed(1)}`;
  // The straight run stops 10 short of the end. Two curves then carry the wire round the end and
  // back, until its tip lies 16 to the side and 9 behind; that is the hook.
  return ['#FFFFFF', `M${x} ${y}L${from(-10, 0)}Q${from(2, 0)} ${from(2, 9)}Q${from(1, 17)} ${from(-9, 16)}`, 4];
};
/** The folds between fingers that hold a wire. */
const between = (x: number, y: number, turn: number, size = 1) =>
  put([-3.6, 3.6].map((side) => limb([[2, side, 0.8], [9, side, 1.6], [16, side, 0.8]])).join(''), x, y, turn, size);

/**
 * The rows go from back to front, and the grip depends on it. The far arm and both wires come
 * before the loose fingers, so the fingers close over the wires. The suit then covers the far
 * shoulder, the sun lies on the suit, and the near arm comes last so that it holds the sun from
 * the front.
 */
export const Pelko1 = drawing([-41.9, -75.3, 318, 475], () => {
  // Both arms are worked out before the list because the parts of each are painted at different
  // depths: the far one under the suit, the near one on top of everything.
  const far = pelko.arm([[182, 204, 25], [208, 218, 24], [227, 240, 22], [227, 263, 21]], 'grip', 1), near = pelko.arm([[52, 200, 25], [33, 244, 25], [52, 278, 24], [92, 287, 21], [112, 280, 20]], 'relaxed', 1);
  // The badge marked as hidden is cut to oval(50, 195.8, 94.1, 94.1). Half of 94.1 is 47.05, which
  // puts the middle of that oval at (97.05, 242.85), the very place and size of the yellow ball
  // painted later. If the sun moves, the oval must move with it, or the badge comes into view.
  return [
    shadow(22.55, 355.1, 211.5, 44.6),
    ...pelko.helmet(
      { x: 117.9, y: 93.85, pin: [164.5, 151.8], scale: [0.6977, 0.7892], skew: [-24.6354, 152.3388] },
      { x: 118.2, y: 94.85, pin: [164.5, 151.8], scale: [0.6699, 0.7578], skew: [-24.6349, 152.3417] },
      [115.8, 51],
    ),
    { part: pelko.badge, x: 109.5, y: 232, pin: [13.2, 14], scale: 0.7571, skew: [-18.0314, 161.9686] },
    { part: pelko.leftLeg, x: 167.45, y: 330.9, pin: [50, 25], scale: [0.73, 0.8589], skew: [6.7985, 180] },
    [pelko.green, far.skin], [pelko.sleeve, far.sleeve],
    { part: pelko.leftLeg, x: 80.6, y: 330.55, pin: [50, 25], scale: [0.73, 0.8589], skew: [-6.7985, 0] },
    wire([109.4, 227.8], [265.1, 309.5], 1), wire([97.3, 237.3], [265.6, 292.4], -1),
    [pelko.green, fingers(229, 272, 118, 1.3)], ['#64A231', between(229, 272, 118, 1.3)],
    { part: pelko.suit, x: 132.9, y: 219.5, pin: [100.7, 55.8], scale: [0.737, 0.8378], skew: [-17.9505, 170.0248] },
    { part: pelko.collar, x: 130.9, y: 191.3, pin: [109.5, 44.8], scale: [0.737, 0.7576], skew: [-7.9561, 170.0248] },
    { part: pelko.badge, x: 137.55, y: 237.65, pin: [13.2, 14.6], skew: [-26.1076, 153.8924], inside: oval(50, 195.8, 94.1, 94.1) }, // the sun hides it
    { part: pelko.badge, x: 196.85, y: 220.05, pin: [13.2, 14.5], scale: [0.7148, 0.9782], skew: [-23.6444, 142.268] },
    { part: pelko.shortFeeler, x: 143.95, y: 42.05, pin: [24.6, 56], scale: [0.758, 0.7364], skew: [-47.1596, 130.8936] },
    { part: pelko.longFeeler, x: 60.7, y: 100.35, pin: [11.3, 49.6], scale: [0.7312, 0.7631], skew: [14.3992, -166.3535] },
    ...pelko.looking({ x: 126.75, y: 127.7, pin: [109, 111.8], scale: [0.6845, 0.7576], skew: [-7.9561, 170.0253] }, [
      { x: 159.9, y: 94.35, pin: [34.5, 37.1], scale: [0.6454, 0.7533], skew: [-19.3372, 160.0451] },
      { x: 101.75, y: 105.1, pin: [34, 37.1], scale: [0.7805, 0.8532], skew: [-11.9263, 170.0256] },
    ], [
      { x: 116.4, y: 103.25, pin: [13.7, 20.9], scale: [0.7451, 0.7918], skew: [-17.1485, 162.768] },
      { x: 171.35, y: 95.2, pin: [13.6, 20.9], scale: [0.6978, 0.7415], skew: [-16.94, 162.9758] },
    ]),
    ...pelko.mouth('talking', 143.7, 151.4, 60, 32, -8),
    ...ball(yellow, 97.05, 242.85, 94.1),
    [pelko.green, near.skin], ['#64A231', near.lines], ['#909579', near.sleeve],
  ];
});
/**
 * Only the shut lids, in a small box of their own, to be laid over Pelko1 for a few frames. They
 * are 5 to 7 percent larger than the eyes they cover, so that no rim shows: 0.8201 here against
 * 0.7805 there.
 */
export const PelkoBlink = drawing([0, 0, 115.6, 70.6], () => [
  ...closed(roundEye, '#7BAA54', { x: 27.75, y: 39.85, pin: [34, 37.1], scale: [0.8201, 0.8965], skew: [-11.925, 170.0251] }, true),
  ...closed(roundEye, '#7BAA54', { x: 85.45, y: 29.1, pin: [34.5, 37.1], scale: [0.693, 0.8088], skew: [-19.3374, 160.0458] }, true),
]);

/**
 * Ken without his glasses, which are a drawing of their own so that the lids can go beneath them.
 * The violet ball comes before the blue one, which overlaps it, and the near arm comes after both
 * to hold them. The gripping fingers are painted again after the wires, since the arm they belong
 * to lies at the very back.
 */
export const Kid1 = drawing([-26, -46.3, 294, 378.7], () => [
  shadow(62.25, 303.8, 156.5, 28.6),
  ...arm([[134, 152, 15.4], [100, 214, 14.8], [56, 214, 13.6]], 'grip', 1),
  { part: ken.farLeg, x: 127, y: 266.2, pin: [33, 52.4], scale: 1.0435, skew: [0, 180] },
  { part: ken.nearLeg, x: 148.65, y: 271.15, pin: [33.3, 52.6], scale: 1.0435, skew: [0, 180] },
  { part: ken.body, x: 157, y: 196.7, pin: [26.7, 46.5], scale: 1.2579 },
  ...toTheLeft({
    face: { x: 156.9, y: 49.9, pin: [156.7, 132.8], scale: 0.6997, skew: [0, 180] }, look: ken.look('turned', 'calm'),
    ear: [
      [ken.wire, limb([[176, 43, 5.6], [221, 54, 5.6]]) + limb([[95, 48, 4.4], [101, 45, 5], [107, 48, 4.4]])],
      { part: childEar, x: 223.6, y: 62.25, pin: [18, 25.8], scale: [0.6997, 0.7034], skew: [-5.8335, 0], tint: ken.tint },
      inEar(223.3, 66.9),
    ],
    near: { x: 140.7, y: 44.3, pin: [35.1, 36.2], scale: 0.9563, turn: -4.2003 },
    far: { x: 66.45, y: 44.8, pin: [35.1, 36.7], scale: [0.8471, 0.9562], skew: [-1.0231, 178.9782] },
    pupils: [
      { x: 101.55, y: 28.5, scale: [0.9973, 1.2371], skew: [-3.2237, -1.6956] },
      { x: 72.4, y: 28.25, scale: [0.8896, 1.237], skew: [5.6207, -175.906] },
    ],
  }),
  ...ball(violet, 146, 180, 60),
  ...ball(blue, 184, 206, 77.1),
  ['rgba(162,227,255,0.447)', limb([[188, 174, 2], [206, 184, 7], [214, 202, 2]])],
  ...arm([[186, 157, 15.4], [214, 174, 15], [236, 200, 14.8], [232, 232, 14.4], [214, 244, 13.6], [200, 242, 13]], 'relaxed', -1),
  wire([-8.7, 133.4], [82.8, 283.7], 1), wire([-24, 135.3], [92.1, 269.2], -1),
  [ken.skin, fingers(43, 205, 112)], ['#B79B6D', between(43, 205, 112)],
  cheek(161.3, 84.7, [11.9, 9.2], 20.3965),
]);
/**
 * The far lens is 59.7 wide against 73.4 for the near one, because the head is turned. Together
 * they fill the box: 104.3 + 36.7 is 141.
 */
export const kidGlasses = drawing([0, 0, 141, 74.5], () => {
  const near = ken.lens(104.3, 37.1, 73.4, 73.9, 1), far = ken.lens(29.9, 37.3, 59.7, 74.1, 1);
  return [near.rim, near.glare, far.rim, far.glare];
});
/**
 * The far lid is made from farEye and the near one from roundEye, so each has the outline of the
 * eye it shuts.
 */
export const kidBlink = drawing([0, 0, 121.4, 61.3], () => [
  ...closed(farEye, lidded, { x: 20.1, y: 28.55, pin: [35.1, 36.6], scale: [0.8849, 0.9988], skew: [-1.0233, 178.9783] }, true),
  ...closed(roundEye, lidded, { x: 92.9, y: 28.25, pin: [35.1, 36.2], scale: 0.9761, turn: -4.2 }, true),
]);

/**
 * A pin is the point of a part that lands on x and y, so Pelko1 is shifted by 221.2 - 161.2 = 60.
 * His eye at 101.75 comes to 161.75, and the lid at 27.75 comes to 162.1, right over it. Moving a
 * figure means moving its lids too, and for Ken the glasses. Ken's lids come before his glasses,
 * and the two blinks are set far apart in time. The space is the box round both figures: Ken's
 * right edge, 395.6 - 26 + 294 = 663.6, is also 18.1 + 645.5.
 */
export const Anim1 = clip({ frames: 223, space: [18.1, -75.3, 645.5, 475], rows: [
  { part: Pelko1, x: 221.2, y: 173.8, pin: [161.2, 173.8] },
  { part: Kid1, x: 529.6, y: 217.8, pin: [134, 163.2] },
  { part: kidBlink, on: '95-99', x: 503.55, y: 101, pin: [60.6, 30.6] },
  { part: kidGlasses, x: 502.8, y: 98.15, pin: [70.5, 37.2] },
  { part: PelkoBlink, on: '10-14', x: 192.15, y: 100.15, pin: [57.8, 35.2] },
] });
/**
 * The sentence is already in page coordinates and needs no placing, while the group is shifted by
 * 158.95 and 296.15.
 */
export const Page0 = clip({ space: [114.8, 31.9, 808.7, 664], rows: [{ part: Anim1, x: 320.15, y: 469.95, pin: [161.2, 173.8] }, ['#555245', fourHands]] });
