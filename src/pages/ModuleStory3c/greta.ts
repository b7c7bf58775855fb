/** Greta has grapes! */
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { closed } from '../../cast/eyes.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing } from '../../stage/index.ts';
import { heldOut, reaching, shared } from './bowls.ts';

/**
 * The pin and the slant of each eye, used for the open eye and again for its lid, so that the two
 * cannot drift apart. The two skews of the far eye are 180 apart, which mirrors it.
 */
const near = { pin: [35.3, 37], turn: -13.138 } as const, far = { pin: [33.9, 37.6], skew: [-8.94, 171.06] } as const;

export const GirlSurprise = drawing([0, 0, 255.4, 397], () => {
  // Hair, face, fringe and look all hang on this one place. The eyes, the gazes and the ear have
  // numbers of their own and must be moved by hand along with it.
  const face = { x: 125.2, y: 110.55, scale: 0.7135, skew: [-8.94, 171.06], pin: [155.7, 132.4] } as const;
  // From back to front. The far arm and the bowl are given the same corner, 14 and 241.4, or the
  // hand would miss the rim. The grapes are not counted from that corner: whoever moves the bowl
  // moves them too.
  return [
    shadow(43.75, 368.3, 156.5, 28.6),
    ...reaching(greta, 14, 241.4),
    { part: greta.locks.turned, ...face }, { part: greta.farLock, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 202.55, y: 110.05, scale: [0.7135, 0.7173], skew: [-14.7741, -8.94], pin: [17.9, 24.8] },
    { part: roundEye, x: 108.25, y: 111.35, scale: 0.975, ...near },
    gaze({ x: 80.75, y: 114.3, scale: [1.017, 1.2615], skew: [-12.1621, -10.635] }),
    { part: farEye, x: 38.4, y: 129, scale: [0.98, 0.95], ...far },
    gaze({ x: 54.95, y: 122.6, scale: [0.9071, 1.2614], skew: [-3.319, 175.155] }),
    inEar(203, 115),
    { part: greta.look('turned', 'excited'), ...face },
    { part: greta.farLeg, x: 109.05, y: 328.75, scale: 1.0798, skew: [0, 180], pin: [31.4, 52.8] },
    { part: greta.nearLeg, x: 133.45, y: 335.1, scale: 1.0798, skew: [0, 180], pin: [29.2, 52.6] },
    { part: greta.body, x: 137.45, y: 254.6, scale: 1.2266, skew: [0, 180], pin: [37.1, 47.9] },
    ...heldOut(greta, 14, 241.4, shared({ scale: 1.4358 },
      [81.95, 238.15, [11.7, 12.1]], [54.7, 229.85, [11.8, 11.9]], [64.45, 252.35, [11.7, 11.7]], [94.2, 252.85, [11.6, 12]], [37.8, 246.65, [11.5, 11.7]])),
    cheek(120.8, 153.1, [0, 0]),
  ];
});
/**
 * The lids are a little larger than the eyes, 1.03 against 0.975, but just as far apart: 94.3 -
 * 24.45 and 108.25 - 38.4 are both 69.85.
 */
export const girlsurpBlink = drawing([0, 0, 121.6, 73.9], () => [
  ...closed(farEye, '#ECCB98', { x: 24.45, y: 44.6, scale: [1.02, 0.99], ...far }),
  ...closed(roundEye, '#ECCB98', { x: 94.3, y: 26.95, scale: 1.03, ...near }),
]);
/**
 * The blink is moved by 13.95 and 84.4, which brings the near lid from 94.3, 26.95 to 108.25,
 * 111.35, exactly onto the eye.
 */
export const girl3 = clip({ frames: 102, space: [0, 0, 255.4, 397], rows: [
  { part: GirlSurprise, x: 127.7, y: 198.5, pin: [127.7, 198.5] },
  { part: girlsurpBlink, on: '14-17', x: 74.75, y: 121.4, pin: [60.8, 37] },
] });

/** She looks up at Miss Rosa, and blinks. */
export const girlBlink1 = drawing([0, 0, 157.1, 97.2], () => [
  ...closed(roundEye, '#E5C496', { x: 30.75, y: 61.1, scale: [1.0813, 1.0812], skew: [-10.7854, 169.1972], pin: [38.5, 38.1] }),
  ...closed(roundEye, '#E5C496', { x: 118.25, y: 38.15, scale: 1.1161, turn: -19.2081, pin: [36, 36.5] }),
]);
