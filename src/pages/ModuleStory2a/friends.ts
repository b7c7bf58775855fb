/** Ken, Omar and Mina sit in the sand with their things and watch. Ken swings his spade, and each of them blinks. */
import { omarsHead } from '../../cast/children/capped.ts';
import { childEar, childFace, farEye, gaze, inEar, lashes, onFace, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import * as mina from '../../cast/children/mina.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed, halo } from '../../cast/eyes.ts';
import { at, limb, oval, put, rectangle, shape } from '../../cast/kit.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, drawing, mounted, type Paint, type Row } from '../../stage/index.ts';

export { farLeg as Boy02_Leg, nearLeg as Boy02_Leg_Front } from '../../cast/children/ken.ts';

/**
 * Later paints cover earlier ones, so the white glint comes last. The box starts at 13.1, 14.6 and
 * not at zero: a row without a pin, like Mina's, places the origin and not this corner.
 */
export const Alien_Pupil_Black34 = drawing([13.1, 14.6, 7.4, 14.1], () => [
  ['#222222', oval(13.1, 14.6, 7.4, 14.1)], ['rgba(255,255,255,0.2)', oval(16, 22, 4, 5)], ['#FFFFFF', oval(14.6, 18.6, 3, 4.4)],
]);

/** His lenses, the far one narrower: from back to front. */
const lenses = (x: number, y: number): Row[] =>
  [ken.lens(x + 26.08, y + 30, 52.16, 52.2, -1), ken.lens(x + 78.4, y + 26.13, 42.4, 52.26, 1)].flatMap(({ rim, glare }) => [rim, glare]);
/**
 * A lens is given by its middle: 26.08 with a width of 52.16 starts at 0, and 78.4 with a width of
 * 42.4 ends at 99.6, the width of this box.
 */
export const GlassesSprite = drawing([0, 0, 99.6, 56.1], () => lenses(0, 0));

/**
 * x and y are the middle of the shadow, not its corner: ground(86.05, 238.1) reaches from 27.4 to
 * 144.7 across.
 */
const ground = (x: number, y: number, w = 117.3, h = 23.7): Paint => [shadeOnSand, at(oval(0, 0, w, h), x, y)];
const stretched = { scale: 0.5645, turn: -90 } as const; // his legs lie in the sand, the toes up

/**
 * Ken's cap and glasses are not among these rows. kidsSprite lays them on after the other
 * children, with positions of their own, so whoever moves his head must move them there, too, and
 * his blink and second pair of glasses in KidsMovie.
 */
const kenSits = (): Row[] => {
  // One placing for the face, the hair and the look. They are drawn in the same coordinates, so
  // they fit together just as long as they share it; the eyes and the ear have their own numbers
  // and do not follow.
  const face = { x: 84.8, y: 119.5, pin: [156.1, 132.7], scale: 0.494, turn: -4.4516 } as const;
  return [
    { part: ken.farLeg, x: 103.65, y: 214.75, pin: [33.4, 52.6], ...stretched },
    { part: ken.nearLeg, x: 105.8, y: 221.1, pin: [33.3, 52.6], ...stretched },
    { part: ken.body, x: 77.5, y: 200, pin: [26.8, 45.2], scale: [0.86, 0.66] },
    ['#A39586', shape([[55.4, 217, 1], [101, 214, 4], [105.6, 223], [103, 234, 4], [80, 236], [56, 232, 5]])], // trousers reach over the thighs of those who sit
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    { part: childEar, x: 38.7, y: 132, pin: [17.6, 25.6], scale: [0.494, 0.4966], skew: [1.3804, 175.5484], tint: ken.tint },
    inEar(39.1, 135.25),
    { part: roundEye, x: 95.75, y: 115, pin: [35.2, 36.5], scale: 0.6751, skew: [-0.2512, 179.7488] },
    gaze({ x: 119.6, y: 105.4, scale: [0.6962, 0.8636], skew: [-1.2291, 177.2439] }),
    { part: farEye, x: 148.05, y: 110.95, pin: [35.1, 36.5], scale: [0.5981, 0.6751], turn: -3.4287 },
    gaze({ x: 134.2, y: 103.7, scale: [0.621, 0.8636], skew: [-10.0731, -8.5504] }),
    ...ken.arm([[62, 188, 12], [50, 212, 11], [52, 228, 9.4]], 'resting', -1),
    { part: ken.look('turned', 'laughing'), ...face },
  ];
};

/**
 * These are coordinates of the whole group, not of the bucket. The yellow oval comes last and
 * reaches from 292 down to 310, so it covers the upper edge of the darker band, which begins at
 * 303.
 */
const bucket = (): Row[] => [
  ['#E46F6B', shape([[30, 304, 3], [86, 304, 3], [79, 362, 7], [37, 362, 7]])],
  ['#C45D5A', shape([[30, 303, 3], [86, 303, 3], [84, 318, 2], [32, 318, 2]])],
  ['#FFCD5D', oval(28, 292, 60, 18)],
];

/**
 * Used twice: plainly for the face, and with a clipping rectangle for the features. That rectangle
 * begins at y 90, so whatever of the features lies higher is cut away.
 */
const omarsFace = { x: 356.05, y: 103.4, pin: [155.8, 134.2], scale: 0.5186, skew: [2.7152, -177.285] } as const;
const omarSits = (): Row[] => [
  { part: omar.farLeg, x: 299, y: 197, pin: [33.3, 52.6], scale: 0.5645, skew: [90, -90] },
  { part: omar.nearLeg, x: 301, y: 199, pin: [33.3, 52.6], scale: 0.5645, skew: [90, -90] },
  ['#96CBDC', shape([[366, 204], [367, 215, 4], [344, 218.6], [317, 217.8, 4], [312.6, 208], [316, 199, 4], [340, 200]])],
  { part: omar.body, x: 344, y: 186, pin: [26.8, 45.2], scale: [0.9, 0.66] },
  ...omar.arm([[362, 172, 12.4], [376, 194, 11.4], [370, 210, 9.6]], 'resting', 1),
  ...omarsHead({
    look: omar.look('turned', 'laughing'),
    face: omarsFace,
    features: { ...omarsFace, inside: rectangle([260, 90, 160, 100]) }, // under the cap there is no room for brows
    cap: { x: 365.55, y: 41.75, pin: [54.5, 28.3], scale: 1.4301, skew: [-0.9696, 179.0304] },
    ear: { x: 408.8, y: 115.25, pin: [17.9, 26.1], scale: [0.5186, 0.5213], skew: [-3.1095, 2.715] },
    inside: [406.15, 114.1],
    eyes: [
      { x: 341.55, y: 102.35, pin: [36, 36], scale: [0.593, 0.6527], turn: -12.2369 },
      { x: 287.9, y: 98.3, pin: [34.6, 36.5], scale: [0.6024, 0.5952], skew: [0.2336, -173.0953] },
    ],
    pupils: [
      { x: 322.45, y: 94.35, scale: [0.6269, 0.7778], skew: [-0.5115, 1.0168] },
      { x: 297.35, y: 92.75, scale: [0.5592, 0.7778], skew: [9.2731, -172.2488] },
    ],
  }),
];

// Mina is seen from behind: her one eye is at the edge of her face, and her hair comes round to her ear.
const farBunch = onFace(() => [mina.brown, mina.bunches([-14, 176])]);
/**
 * The outlines are joined into one string and so filled in one go, without a seam between hair and
 * bunch. The skin-coloured strip has to follow, or the hair would cover it. The tie at 14, 158
 * sits by the far bunch, which itself is drawn before the face; here it comes out on top of the
 * hair.
 */
const hair = onFace(() => [mina.brown, shape([
  [290, 56, 3], [262, 68], [246, 94], [238, 124], [214, 140], [206, 176], [200, 212], [172, 250], [138, 258], [114, 234, 2], [86, 261], [34, 238], [2, 184],
  [-9, 124], [6, 50], [66, 2], [154, -11], [240, 2],
]) + mina.bunches([186, 226])], () => [mina.skin, limb([[72, 118, 3], [88, 180, 4.6], [114, 238, 6]])], () => [mina.ribbon, mina.tie(178, 188, -30) + mina.tie(14, 158, 40)]);
/**
 * The face is mirrored when it is placed, so what lies far to the right here comes out on the
 * left: the oval at 292 to 316 ends up at the front edge of her face.
 */
const profile = onFace(
  () => [mina.skin, oval(292, 165, 24, 20)],
  () => [mina.lash, put(lashes(), 264, 112, 0, -1.2)],
  () => ({ part: mouth('laughing'), x: 270, y: 198, scale: [0.6, 0.9] }),
);
/**
 * Her body is listed between her two arms, so one is partly behind it and the other in front. In
 * the same way the far bunch comes before the face and the hair after it. The pupil is clipped to
 * an oval laid over the eye, so it cannot stick out beyond it.
 */
const minaSits = (): Row[] => {
  // The far bunch, the face, the hair and the profile share this placing. Flap, ear, eye and cap
  // carry their own numbers and must be moved along with it.
  const face = { x: 226.65, y: 236, pin: [156.3, 132.2], scale: 0.4946, skew: [11.2299, -168.7701] } as const;
  return [
    { part: mina.farLeg, x: 178, y: 327, pin: [33.3, 52.6], scale: 0.5645, skew: [70, -110] },
    { part: mina.nearLeg, x: 188, y: 334, pin: [33.3, 52.6], scale: 0.5645, skew: [70, -110] },
    ...mina.arm([[238, 304, 12], [258, 322, 11], [262, 338, 9.4]], 'resting', -1),
    { part: mina.body, x: 220, y: 322, pin: [44, 49], scale: [0.82, 0.62], skew: [0, 180] },
    ...mina.arm([[204, 304, 12], [188, 326, 11], [190, 342, 9.4]], 'resting', 1),
    { part: farBunch, ...face },
    { part: childFace, ...face },
    { part: hair, ...face },
    { part: mina.flap, x: 276, y: 216, pin: [24.7, 29.1], scale: 1.16, skew: [11.23, -168.77] },
    { part: childEar, x: 193.35, y: 239.95, pin: [17.2, 25.6], scale: [0.4946, 0.4972], skew: [5.3993, 11.2299] },
    inEar(192.45, 243.95),
    { part: mina.farEye, x: 158.7, y: 223.25, pin: [34.6, 36.6], scale: [0.4739, 0.7143], skew: [17.2892, -164.3797] },
    { part: Alien_Pupil_Black34, x: 167.9, y: 202.85, scale: [0.6289, 0.8744], skew: [12.8596, -168.6661], shadow: halo, inside: at(oval(0, 0, 17, 25.6), 158.4, 226.4, 18.5) },
    { part: profile, ...face },
    { part: mina.cap, x: 226, y: 176, pin: [49.7, 23.6], scale: 1.18, skew: [11.23, -168.77] },
  ];
};

/**
 * The shadows come first, so that nobody's shadow falls on a neighbour. The fourth, smaller one
 * belongs to the bucket: its middle is 60.05, 363.1, just under the bucket's lower edge. After
 * that the order of the children decides who covers whom, with Mina in front.
 */
export const kidsSprite = drawing([0, 0, 444.2, 378.9], () => [
  ground(86.05, 238.1), ground(188.2, 345.75), ground(321.15, 216.95), ground(60.05, 363.1, 86, 18),
  ...kenSits(), ...bucket(), ...omarSits(), ...minaSits(),
  { part: ken.cap, x: 80.6, y: 46.2, pin: [43.6, 20.9], scale: 1.2675, skew: [0.449, -179.551] },
  ...lenses(69.9, 85.5752),
]);

/**
 * The arm follows the spade, so the gripping hand closes over the handle. Its first point, 8, 118,
 * is the shoulder; KidsMovie pins the drawing at 8.3, 118.5, and so the whole arm swings from
 * there.
 */
export const boy02MovingArm = drawing([0, 0, 138.8, 127], () => [
  ['#FFCC66', shape([[94, 14, 6], [124, 0, 8], [138, 26], [128, 52, 8], [102, 58, 8], [90, 38]])],
  ['#FFCC66', limb([[70, 120, 8], [106, 48, 8]])],
  ...ken.arm([[8, 118, 12], [44, 116, 11], [66, 104, 9.4]], 'grip', -1),
]);
export const Glasses_Arm = mounted(boy02MovingArm);

/**
 * The lids are placed for the eyes in kenSits and are about one percent larger (0.6818 against
 * 0.6751), so no rim of the eye shows. KidsMovie moves this drawing by 120.05 - 42.6 = 77.45,
 * which brings the first lid to 95.7, on his round eye at 95.75.
 */
export const Blink1 = drawing([0, 0, 85.2, 45.3], () => [
  ...closed(roundEye, '#D5BC83', { x: 18.25, y: 23.95, pin: [35.3, 36.5], scale: 0.6818, skew: [-0.2513, 179.7487] }, true),
  ...closed(farEye, '#D5BC83', { x: 70.7, y: 19.95, pin: [35.2, 36.5], scale: [0.6041, 0.6818], turn: -3.4282 }, true),
]);
/**
 * Omar's lids follow the same rule: 317.7 - 43.7 = 274, and 67.55 + 274 = 341.55, the x of his
 * nearer eye in omarSits.
 */
export const Blink2 = drawing([0, 0, 87.4, 48], () => [
  ...closed(roundEye, '#9F875F', { x: 67.55, y: 22.8, pin: [36, 35.9], scale: [0.6049, 0.6659], turn: -12.238 }, true),
  ...closed(farEye, '#9F875F', { x: 13.9, y: 18.75, pin: [34.6, 36.5], scale: [0.6145, 0.6071], skew: [0.2347, -173.0959] }, true),
]);
/**
 * One lid is enough, as her face shows a single eye. It lands on it: 158.35 - 12.8 + 13.15 =
 * 158.7.
 */
export const Blink3 = drawing([0, 0, 25.7, 31.2], () => [
  ...closed(mina.farEye, '#E4C58E', { x: 13.15, y: 13.3, pin: [34.5, 36.7], scale: [0.4787, 0.7214], skew: [17.289, -164.379] }, true),
]);

/**
 * The arm lies behind the group, so its shoulder end is hidden by Ken's body. A span of moves
 * names the pose reached at its end: the spade swings out and back from 18 to 34, again from 34 to
 * 50, and then rests. The three blinks come at different times. The glasses are already in
 * kidsSprite, but are repeated as the last row, at the same place, because Ken's lids would
 * otherwise cover them.
 */
export const KidsMovie = clip({ frames: 116, space: [0, 0, 444.2, 378.9], rows: [
  { part: Glasses_Arm, x: 94.5, y: 192.35, pin: [8.3, 118.5], moves: {
    '18-22': { turn: -5.7573, scale: 0.9997, ease: 'in' }, '22-26': { turn: -12.9889, scale: 1, ease: 'out' },
    '26-30': { turn: -6.3131, scale: 0.9997, x: 94.45, ease: 'in' }, '30-34': { turn: 0, scale: 1, x: 94.5, ease: 'out' },
    '34-38': { turn: -5.7573, scale: 0.9997, ease: 'in' }, '38-42': { turn: -12.9889, scale: 1, ease: 'out' },
    '42-46': { turn: -6.3131, scale: 0.9997, x: 94.45, ease: 'in' }, '46-50': { turn: 0, scale: 1, x: 94.5, ease: 'out' },
  } },
  { part: kidsSprite, x: 222.1, y: 189.5, pin: [222.1, 189.5] },
  { part: Blink1, on: '34-37', x: 120.05, y: 113.65, pin: [42.6, 22.6] },
  { part: Blink2, on: '65-68', x: 317.7, y: 103.45, pin: [43.7, 23.9] },
  { part: Blink3, on: '110-113', x: 158.35, y: 225.6, pin: [12.8, 15.6] },
  { part: GlassesSprite, x: 119.7, y: 113.65, pin: [49.8, 28.1] },
] });
