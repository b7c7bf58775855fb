/** Mina in the sandpit looks down at the rocket, then sees it go. */
import { minasEye, minasHead } from '../../cast/children/capped.ts';
import { cheek } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import { closed } from '../../cast/eyes.ts';
import { type Clip, clip, drawing, type Pair } from '../../stage/index.ts';

/**
 * Draws Mina's head looking down and drawing back in shock, and lays timed lids over two of the
 * heads. lookingDown holds the places that two looks have in common, while the shocked head has
 * its own. A pair of lids is fitted to the eyes of one head, so moving an eye means moving its lid
 * too. Skews 180 apart, such as -5.6073 and 174.3927 here, flip a part left to right as well as
 * tilting it.
 */
const leaning = { scale: 1.6989, skew: [-5.6073, 174.3927] } as const, down = { scale: [0.7767, 1.0802], skew: [-9.2074, 169.2781] } as const;
/** She looks down to the left. */
const lookingDown = (look: Clip, pupil: Pair): Clip => drawing([0, 5.2, 251, 243.5], () => minasHead({
  look,
  face: { x: 115.35, y: 148.7, pin: [156.2, 132.5], scale: [0.6916, 0.6917], skew: [-4.823, 175.1725] },
  flaps: [{ x: 198.8, y: 119.95, pin: [23.7, 28.8], scale: 1.6989, skew: [-8.7989, 171.2029] }, { x: 205.35, y: 123.75, pin: [24.1, 29], ...leaning }],
  cap: { x: 110.45, y: 50.05, pin: [49.5, 23.5], ...leaning },
  ear: { x: 187.4, y: 155.35, pin: [17.5, 26.8], scale: [0.6916, 0.6951], skew: [-10.6612, -4.8275] },
  inside: [187, 160.4],
  eyes: [
    { x: 83.4, y: 154.3, pin: [34.5, 35.5], scale: [0.8314, 0.8688], skew: [-11.0303, -11.4073] },
    { x: 20.8, y: 158.1, pin: [35.7, 37.2], scale: [0.7882, 0.9987], skew: [1.4244, 179.5719] },
  ],
  pupils: [{ x: pupil[0], y: pupil[1], ...down }, { x: 31.35, y: 150.5, ...down }],
}));
export const girlHeadWait = lookingDown(mina.bareLook('turned', 'calm', 'talking'), [85.15, 141.55]);
/**
 * The near pupil sits 1 further right and 2 lower than in girlHeadWait; the far one stays at
 * 31.35, 150.5 in both.
 */
export const Girl_Surprised = lookingDown(mina.bareLook('turned', 'startled'), [86.15, 143.55]);

/** She draws back, her eyes wide open. */
export const GirlShockFace = drawing([-0.8, 0, 252.1, 241.8], () => [
  ...minasHead({
    look: mina.bareLook('turned', 'shocked'),
    face: { x: 114.05, y: 144.75, pin: [156.2, 132.6], scale: 0.6917, skew: [3.9795, -176.0203] },
    flaps: [
      { x: 200.75, y: 129.2, pin: [24.5, 29.2], scale: [1.699, 1.6989], skew: [0, 180] },
      { x: 206.65, y: 133.8, pin: [24.7, 29.1], scale: [1.6991, 1.699], skew: [3.1962, -176.8039] },
    ],
    cap: { x: 124.35, y: 46.65, pin: [49.6, 23.6], scale: [1.6991, 1.699], skew: [3.1962, -176.8039] },
    ear: { x: 184.35, y: 161.85, pin: [17.6, 25.9], scale: [0.6917, 0.6952], skew: [-1.8526, 3.9797] },
    inside: [183.45, 167.5],
    eyes: [
      { x: 85.65, y: 144.75, pin: [35.1, 36.5], scale: [0.9553, 0.9984], skew: [-0.0368, -0.41] },
      { x: 19.2, y: 139.55, pin: [35, 36.8], scale: [0.7883, 0.9989], skew: [10.2275, -171.6307] },
    ],
    pupils: [
      { x: 58.85, y: 129.7, scale: [0.9859, 1.2229], skew: [0.7586, 2.2831] },
      { x: 31.85, y: 130.5, scale: [0.8794, 1.223], skew: [5.6093, -175.9152] },
    ],
  }),
  cheek(117.1, 181.25),
]);

const shade = '#E7C890';
/**
 * The lids have the tilt of the eyes in lookingDown but are larger, the far one by 12 percent
 * (0.7882 to 0.8836) and the near one by 7 (0.8314 to 0.8877), so that they reach past the rims.
 */
export const girlBlink2 = drawing([0, 0, 118.3, 59.3], () => [
  ...closed(mina.farEye, shade, { x: 15.65, y: 34.85, pin: [35.6, 37.2], scale: [0.8836, 1.1196], skew: [1.4237, 179.5716] }),
  ...closed(minasEye, shade, { x: 77.8, y: 31.15, pin: [34.5, 35.4], scale: [0.8877, 0.9277], skew: [-11.0305, -11.4077] }),
]);
/**
 * Fitted to GirlShockFace, where the far eye tilts by about 10 degrees instead of 1.4; the two
 * pairs of lids cannot stand in for each other.
 */
export const GirlBlink3 = drawing([0, 0, 127.4, 49.4], () => [
  ...closed(mina.farEye, shade, { x: 18.45, y: 23.7, pin: [35, 36.8], scale: [0.8231, 1.0691], skew: [9.9107, -171.9477] }),
  ...closed(minasEye, shade, { x: 84.25, y: 28.4, pin: [35.1, 36.5], scale: [0.9998, 1.0449], skew: [-0.0368, -0.4101] }),
]);
/**
 * Place minus pin gives the shift of the lids: 66.2 - 60 = 6.2 and 152.9 - 29.7 = 123.2. It
 * carries the far lid from 15.65, 34.85 to 21.85, 158.05, onto the eye at 20.8, 158.1.
 */
export const Girl_normal = clip({ frames: 92, space: [0, 5.2, 251, 243.5], rows: [
  { part: girlHeadWait },
  { part: girlBlink2, on: '12-16', x: 66.2, y: 152.9, pin: [60, 29.7] },
] });
/**
 * The face is moved 0.25 to the right, so its left edge goes from -0.8 to -0.55, which space
 * rounds to -0.6.
 */
export const girlshock = clip({ frames: 97, space: [-0.6, 0, 252.2, 241.8], rows: [
  { part: GirlShockFace, x: 0.25 },
  { part: GirlBlink3, on: '49-52', x: 65.1, y: 141.4, pin: [63.6, 26] },
] });
