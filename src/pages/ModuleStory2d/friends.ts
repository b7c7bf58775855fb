/** Omar and Mina can hardly believe it. He reaches for the rocket with both hands. */
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { arms } from '../../cast/hands.ts';
import { at, oval, rectangle } from '../../cast/kit.ts';
import { toyRocket } from '../../cast/things/rocket.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, type Cue, drawing, inPlace, type Paint, type Row } from '../../stage/index.ts';

/**
 * Half a turn on one axis alone flips a part from left to right and keeps it upright. Where a part
 * also leans, both angles carry the lean: 6.4662 and 6.4662 - 180 = -173.5338.
 */
const mirrored = { skew: [0, 180] } as const;
const shadow = (x: number, y: number): Paint => [shadeOnSand, at(oval(0, 0, 150, 34), x, y)];

/**
 * Later rows lie over earlier ones: the gaze follows its eyeball, the body covers the tops of the
 * legs, and the cap comes last to sit over the forehead. His arms are left out, because they are
 * clips of their own that can swing.
 */
const omarLooks = (): Row[] => {
  // Face, hair under the cap and expression share this one placement, so they stay fitted to each
  // other. Move the face here, and then the ear, eyes and cap by hand, for those have their own
  // numbers.
  const face = { x: 120.35, y: 145.55, pin: [156.6, 133.3], scale: 0.7103, skew: [6.4662, -173.5338] } as const;
  return [
    { part: childFace, ...face, tint: omar.tint },
    { part: omar.underCap, ...face },
    { part: childEar, x: 191.9, y: 166.1, pin: [17.7, 25.4], scale: [0.7103, 0.714], skew: [0.6306, 6.4662], tint: omar.tint },
    { part: roundEye, x: 104.6, y: 141.2, pin: [35.8, 36.1], scale: 0.9707, turn: 2.2668 },
    gaze({ x: 68.25, y: 132.15, scale: [1.0123, 1.2559], skew: [3.2416, 4.7711] }),
    { part: farEye, x: 28.15, y: 132.6, pin: [35.6, 36.6], scale: [0.8251, 0.9772], skew: [3.9862, -169.3351] },
    gaze({ x: 34.75, y: 128.75, scale: [0.903, 1.2558], skew: [-3.6489, 174.822] }),
    { part: omar.look('turned', 'laughing'), ...face, inside: rectangle([0, 118, 240, 180]) }, // under the cap there is no room for brows
    inEar(191, 170),
    { part: omar.farLeg, x: 91.7, y: 363.45, pin: [33.4, 52.6], scale: [1.0552, 1.0553], ...mirrored },
    { part: omar.nearLeg, x: 112.05, y: 368.65, pin: [33.5, 52.8], scale: [1.0552, 1.0553], ...mirrored },
    { part: omar.body, x: 120.4, y: 289.85, pin: [26.8, 45.6], scale: 1.272, ...mirrored },
    { part: omar.cap, x: 139.6, y: 61.15, pin: [54.6, 28.2], scale: 1.8956, skew: [4.3442, -175.6558] },
  ];
};
/**
 * The bunches go down before the face, and hair and ribbons after it. One arm is painted before
 * the body, which overlaps its shoulder, and the other after it, so that it hangs in front.
 */
const minaLooks = (): Row[] => {
  const face = { x: 267.25, y: 166.55, pin: [156.2, 132.7], scale: 0.678, skew: [3.98, -176.02] } as const;
  return [
    { part: mina.flap, x: 352.2, y: 151.3, pin: [24.7, 29.1], scale: 1.6653, ...mirrored },
    { part: mina.flap, x: 358.2, y: 155.8, pin: [24.7, 29.1], scale: 1.6653, skew: [3.1963, -176.8037] },
    { part: mina.bunchesBehind.turned, ...face },
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 336.25, y: 183.2, pin: [17.6, 25.5], scale: [0.678, 0.6815], skew: [-1.8527, 3.98] },
    { part: mina.farEye, x: 174.55, y: 161.35, pin: [35, 36.6], scale: [0.7727, 0.9792], skew: [10.2284, -171.6304] },
    gaze({ x: 183.85, y: 152.75, scale: [0.862, 1.1987], skew: [5.6096, -175.9152] }),
    inEar(335.6, 188.9),
    { part: mina.eye, x: 239.6, y: 166.55, pin: [35, 36.6], scale: [0.9364, 0.9787], skew: [-0.0366, -0.4099] },
    gaze({ x: 211.7, y: 152.95, scale: [0.9664, 1.1987], skew: [0.7585, 2.2832] }),
    { part: mina.look('turned', 'laughing'), ...face, inside: at(oval(0, 0, 208, 184, 0.2), 267.4, 166.5, 4) }, // neither lash nor brow on Omar's cheek
    { part: mina.cap, x: 277.6, y: 70.35, pin: [49.6, 23.5], scale: 1.6653, skew: [3.1963, -176.8037] },
    { part: mina.farLeg, x: 244.25, y: 365.65, pin: [33.3, 52.6], ...mirrored },
    { part: mina.nearLeg, x: 263.6, y: 370.4, pin: [33.3, 52.6], ...mirrored },
    ...mina.arm([[254, 275, 14], [214, 292, 13], [174, 275, 11]], 'flat', 1), // a hand on Omar's back: go on!
    { part: mina.body, x: 271.2, y: 300.7, pin: [44, 49.1], ...mirrored },
    ...mina.arm([[288, 272, 15], [310, 304, 14], [318, 336, 11.4]], 'relaxed', -1),
    cheek(272.8, 202.8),
  ];
};
/**
 * Both shadows come first, so neither falls across a friend. Omar is painted before Mina; the
 * other way round, her hand would vanish behind his back.
 */
export const kidsSprite = drawing([0, 0, 402, 440.2], () => [shadow(106.3, 411.4), shadow(266.35, 411.4), ...omarLooks(), ...minaLooks()]);

/** His arms: the far one reaches up to the rocket, the near one is there to catch it. */
export const boyArm1Cache = drawing([0, 0, 148, 65.6], () => arms('#B79B6D', '#73664C', '#F2D500')([[138, 52, 16], [84, 44, 14], [32, 20, 12]], 'open', -1));
/**
 * The points run from the shoulder at (114, 16) to the hand at (32, 42), growing thinner on the
 * way from 16 to 12.
 */
export const boyArm2Cache = drawing([0, 0, 126.4, 62], () => arms(omar.skin, '#73664C', '#F2D500')([[114, 16, 16], [74, 44, 14], [32, 42, 12]], 'open', -1));
export const boyArm1 = inPlace(boyArm1Cache, 74, 32.8);
export const boyArm2 = inPlace(boyArm2Cache, 63.2, 30.9);

/**
 * The lids are a little larger than the eyes in omarLooks, 0.983 against 0.9707 for the round one,
 * so that no white shows at the rim. Whoever moves an eye there must move its lid here.
 */
export const eyelids = drawing([0, 0, 123.8, 72.8], () => [
  ...closed(farEye, '#A88D69', { x: 20.5, y: 32.05, pin: [35.6, 36.5], scale: [0.8617, 1.0205], skew: [3.9859, -169.3346] }, true),
  ...closed(roundEye, '#A88D69', { x: 97.05, y: 40.8, pin: [35.9, 36.1], scale: 0.983, turn: 2.2669 }, true),
]);
export const girlBlink = drawing([0, 0, 124.5, 49.7], () => [
  ...closed(mina.eye, '#E6C694', { x: 83.3, y: 27.25, pin: [35, 36.6], scale: [0.9537, 0.9968], skew: [-0.0368, -0.4098] }, true),
  ...closed(mina.farEye, '#E6C694', { x: 18.7, y: 21.6, pin: [35, 36.6], scale: [0.8342, 1.0572], skew: [10.2282, -171.6301] }, true),
]);

/**
 * Each pin lies close to the shoulder, (144, 57.8) beside (138, 52) and (115.2, 16) beside (114,
 * 16), so a turn swings the hand and leaves the shoulder where it is.
 */
const farArm: Cue = { part: boyArm1, x: 144, y: 255.95, pin: [144, 57.8] }, nearArm: Cue = { part: boyArm2, x: 175.1, y: 256.6, pin: [115.2, 16] };
/**
 * Pinned by its middle, the drawing starts at 241.65 - 201 = 40.65. Arms and blinks are placed in
 * the clip, so they count from there: the round eye at 104.6 is at 145.25, and its lid at 110.2 -
 * 61.9 + 97.05 = 145.35.
 */
const both: Cue = { part: kidsSprite, x: 241.65, y: 220.1, pin: [201, 220.1] };
/**
 * Each blink lasts five frames, and the two are far apart, so the friends never shut their eyes
 * together. These rows must follow the drawing, or the open eyes would cover the lids.
 */
const blinks: readonly Cue[] = [
  { part: girlBlink, on: '71-75', x: 259, y: 164.5, pin: [62.2, 24.9] },
  { part: eyelids, on: '33-37', x: 110.2, y: 136.85, pin: [61.9, 36.4] },
];
/**
 * The drawing stands between the arms: the far one passes behind Omar, the near one in front of
 * him.
 */
export const Kids = clip({ frames: 161, space: [-5.1, 0, 447.7, 440.2], rows: [farArm, both, nearArm, ...blinks] });

/** An arm swings out and back, four times; it begins and ends at rest. */
const swinging = (arm: Cue, ...[rising, out, falling]: readonly [number, number, number]): Cue => ({
  ...arm,
  moves: Object.fromEntries([0, 40, 80, 120].flatMap((start) => [
    [`${start}-${start + 9}`, { turn: rising, ease: 'in' }], [`${start + 9}-${start + 19}`, { turn: out, ease: 'out' }],
    [`${start + 19}-${start + 29}`, { turn: falling, ease: 'in' }], [`${start + 29}-${start + 40}`, { turn: 0, ease: 'out' }],
  ])),
});
/**
 * The rocket comes after the arms and so lies in front of the hands; it is gone from frame 145 on.
 * The last swing ends at 120 + 40 = 160, the final frame, so the clip can begin again without a
 * jump.
 */
export const KidsWithRocket = clip({ frames: 161, space: [-35.6, 0, 478.2, 440.2], rows: [
  swinging(farArm, -2.5016, -5.9487, -2.7712), farArm, both, swinging(nearArm, 1.5145, 3.2864, 1.5556), nearArm,
  { part: toyRocket, on: '0-144', x: 30.7, y: 240.55, pin: [66.3, 78] },
  ...blinks,
] });
