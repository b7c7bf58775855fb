/** Omar waits at the lunch table, his bowl in both hands. */
import { clip, drawing } from '../../stage/index.ts';
import { cheek, childEar, childFace, farEye, inEar, roundEye } from '../children/face.ts';
import * as omar from '../children/omar.ts';
import { closed } from '../eyes.ts';
import { fingers } from '../hands.ts';
import { oval } from '../kit.ts';
import { childsBowl } from '../things/bowl.ts';
import { Shad } from './shadows.ts';
import { pupil } from './wanderingEyes.ts';

/**
 * Drawn around a middle origin and without pupils, which Boy01_Stand_Body adds. The sideburn lies
 * over curls and cheek, and the ear over the sideburn.
 */
export const kid3Head1 = drawing([-110.9, -93.9, 223, 187.8], () => {
  const face = { x: 0.75, y: 1.45, scale: 0.7129, skew: [0, 180], pin: [155.8, 132.7] } as const;
  return [
    { part: childFace, ...face, tint: omar.tint },
    cheek(14, 45.3),
    { part: omar.curls.turned, ...face }, { part: omar.sideburn, ...face },
    { part: childEar, x: 74, y: 14.1, scale: [0.7129, 0.7166], skew: [-5.8332, 0], pin: [17.4, 25.8], tint: omar.tint },
    inEar(74, 19),
    { part: roundEye, x: -16.1, y: -0.7, scale: 0.9742, turn: -4.2003, pin: [35.1, 36.6] },
    { part: farEye, x: -92.65, y: -0.75, scale: [0.8282, 0.8802], skew: [-2.4809, -175.801], pin: [35.2, 36.1] },
    { part: omar.look('turned', 'calm'), ...face },
  ];
});

/**
 * The bowl's tilt of -16.5 is almost undone by the turn of 15.963 that Boy01_Stand_Body gives this
 * drawing, which leaves it about half a degree from level. The two angles belong together.
 */
export const Boy01_Arms_top = drawing([0, 0, 141.9, 118.6], () => [
  // the other hand comes round the far end: its palm behind the bowl, the fingers before it
  [omar.skin, oval(-4, 78, 24, 25)],
  { part: childsBowl, x: 52.5, y: 71.5, pin: [42, 5], scale: 1.3, turn: -16.5 },
  [omar.skin, fingers(2, 92, 14)],
  ...omar.arm([[127, 11, 15], [134, 62, 14], [118, 92, 13], [98, 91, 11.4]], 'grip', 1),
]);
/**
 * Pinned near the middle of its box when used, so a turn moves both of its ends.
 */
export const Boy01_Back_Arm = drawing([0, 0, 52.8, 85.9], () => omar.arm([[42, 10, 15], [30, 44, 13], [11, 66, 11.4]], 'flat', 1));

/**
 * Head and pupils come first here, so the body and arms are painted over them; Ken's standing
 * figure does it the other way round. The back arm comes before the body and is partly hidden by
 * it, while the arms with the bowl are in front.
 */
export const Boy01_Stand_Body = drawing([-3.8, 0, 234.9, 386.7], () => [
  { part: kid3Head1, x: 119, y: 93.9 },
  { part: pupil, x: 20.15, y: 94.65, pin: [9.8, 14.5] },
  { part: pupil, x: 81.2, y: 94.65, pin: [9.8, 14.5] },
  { part: Shad, x: 110.4, y: 372.25, scale: [0.8672, 1], pin: [78.3, 14.3] },
  { part: omar.shortFarLeg, x: 97.7, y: 324.2, scale: 1.0638, skew: [0, 180], pin: [33.4, 52.3] },
  { part: omar.shortNearLeg, x: 118.45, y: 329.25, scale: 1.0638, skew: [0, 180], pin: [33.1, 52.1] },
  { part: Boy01_Back_Arm, x: 86.5, y: 237.15, turn: 16.7051, pin: [26.4, 43] },
  { part: omar.body, x: 126.6, y: 250.25, scale: 1.2825, skew: [0, 180], pin: [26.8, 45.7] },
  { part: Boy01_Arms_top, x: 164.15, y: 196.45, turn: 15.963, pin: [141.9, -0.1] },
]);
/**
 * Slightly larger than the eyes they cover, 1.0109 against 0.9742 for the near one, so no white
 * shows at the rim. The blink shifts them by 6.8 across, which takes the far lid from 19.55 to
 * 26.35, the place of the far eye.
 */
export const boy01Lids = drawing([1.3, 2.2, 122.7, 59.2], () => [
  ...closed(roundEye, '#AA9065', { x: 96.65, y: 29.5, scale: [1.0109, 1.0168], turn: -4.2008, pin: [35.1, 36.5] }),
  ...closed(farEye, '#AA9065', { x: 19.55, y: 28.8, scale: [0.8415, 0.8944], skew: [-2.4807, -175.801], pin: [35.2, 36] }),
]);
/**
 * The lids cover the eyes on frames 66 to 69 of 80; on the others the figure shows alone, eyes
 * open.
 */
export const Boy01_Stand_Blink = clip({ frames: 80, space: [-3.8, 0, 234.9, 386.7], rows: [
  { part: Boy01_Stand_Body, x: 115.5, y: 189.2, pin: [115.5, 189.2] },
  { part: boy01Lids, on: '66-69', x: 69.9, y: 96, pin: [63.1, 31.8] },
] });
