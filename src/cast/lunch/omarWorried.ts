/** Omar sees Pelko eat, and frowns. Then he worries: to the right, his bowl lowered; at last he looks up. */
import { type Box, type Clip, type Cue, clip, drawing, type Row } from '../../stage/index.ts';
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../children/face.ts';
import * as omar from '../children/omar.ts';
import { closed } from '../eyes.ts';
import { rectangle } from '../kit.ts';
import { Boy01_Arms_top, Boy01_Back_Arm } from './omar.ts';
import { Shad } from './shadows.ts';

/**
 * Flipped to the left without a tilt. The patch and the sideburn use it too, which keeps them in
 * line with the face.
 */
const face = { x: 113.15, y: 95.4, scale: 0.7161, skew: [0, 180], pin: [156.6, 132.5] } as const;
/** Once more over the hair at his nape. */
const chin = { ...childFace };
/** His head, to the left; what changes his hair lies on his curls. */
const head = (space: Box, look: Clip, [pupil, farPupil]: readonly [Cue, Cue], ...onHair: readonly Cue[]) => drawing(space, () => [
  { part: childFace, ...face, tint: omar.tint },
  { part: omar.curls.turned, ...face }, ...onHair,
  { part: childEar, x: 187.25, y: 107.9, scale: [0.7161, 0.7198], skew: [-5.8351, 0], pin: [17.9, 25.2], tint: omar.tint },
  inEar(187.25, 112),
  { part: roundEye, x: 96.65, y: 93.25, scale: 0.9785, turn: -4.2004, pin: [35.3, 36.3] }, pupil,
  { part: farEye, x: 19.75, y: 93.9, scale: [0.8319, 0.8653], skew: [-2.4812, -175.8008], pin: [34.8, 36.9] }, farPupil,
  { part: look, ...face },
  cheek(120.35, 137.75),
]);
/**
 * Size and slant of the near pupil, shared by the three heads; each adds only its own position.
 */
const nearPupil = { scale: [1.0207, 1.266], skew: [-3.2225, -1.6971] } as const;
/**
 * Inside `head` the same name stands for the far cue that was handed in, not for these numbers.
 */
const farPupil = { scale: [0.9104, 1.2661], skew: [1.1436, 179.6188] } as const;
/**
 * The far pupil gets its own slant here. It must follow the spread, or the shared skew would win.
 * The sideburn goes in with what lies on the curls, so the ear is still painted over it.
 */
export const Boy01_Head = head([0, 0, 225.3, 188.4], omar.look('turned', 'frustrated', 'pressed'),
  [gaze({ x: 66.4, y: 77.15, ...nearPupil }), gaze({ x: 33.95, y: 78.95, ...farPupil, skew: [5.6209, -175.9037] })], { part: omar.sideburn, ...face });
/**
 * Drawn to the left like the others; Boy01_Concerned_Stand flips it to the right.
 */
export const Boy01_Head_Concerned = head([-4, 0, 229.3, 188.4], omar.look('turned', 'worried'),
  [gaze({ x: 61.9, y: 78.95, ...nearPupil }), gaze({ x: 27.3, y: 78.55, ...farPupil })]);
/**
 * He looks up by the pupils alone: the near one rises from 78.95 to 73.9, the far one from 78.55
 * to 71.25. The tilt of the head is added where it is placed.
 */
export const Boy01_Head_Concerned_Look_Up = head([-3, 0, 228.3, 188.4], omar.look('turned', 'worried'),
  [gaze({ x: 63.3, y: 73.9, ...nearPupil }), gaze({ x: 28.35, y: 71.25, ...farPupil })],
  { part: chin, ...face, tint: omar.tint, inside: rectangle([150, 128, 80, 70]) }); // or his hair would show beside Pelko's helmet

/** To the right, the bowl lowered. */
const worried = (x: number, y: number): Row[] => [
  { part: Shad, x: 123.4 + x, y: 363.15 + y, scale: [0.8672, 1], pin: [78.3, 14.3] },
  { part: omar.shortFarLeg, x: 135.75 + x, y: 315.1 + y, scale: [0.9804, 1.0638], pin: [33.5, 52.3] },
  { part: omar.shortNearLeg, x: 113.95 + x, y: 320.15 + y, scale: 1.0638, pin: [33.1, 52.1] },
  { part: Boy01_Back_Arm, x: 138.95 + x, y: 239.6 + y, scale: [0.9194, 1], skew: [0, -168.0886], pin: [26.4, 42.9] },
  { part: omar.body, x: 103.7 + x, y: 241.1 + y, scale: 1.2824, skew: [0, 180], pin: [26.8, 45.6] },
  { part: Boy01_Arms_top, x: 59.15 + x, y: 187.45 + y, skew: [0, 180], pin: [141.9, 0] },
];
/**
 * The head is flipped about a pin near its middle, so it stays in place: a point lands at about
 * 225.3 minus its x, and the near eye goes from 96.65 to about 128.65.
 */
export const Boy01_Concerned_Stand = drawing([0, 0, 231.7, 377.6], () =>
  [...worried(0, 0), { part: Boy01_Head_Concerned, x: 112.6, y: 94.2, skew: [0, 180], pin: [112.7, 94.2] }]);
/**
 * The body is moved by 31.4 and 22.35 to leave room for the tilted head. Boy01_Concerned_BlinkUP
 * takes both off again: 100.7 - 132.1 = -31.4 and 177.65 - 200 = -22.35.
 */
export const Boy01_Look_Up = drawing([0.1, 0.9, 262.5, 399], () =>
  [...worried(31.4, 22.35), { part: Boy01_Head_Concerned_Look_Up, x: 132.05, y: 118.6, skew: [-13.9788, 166.0212], pin: [112.7, 94.2] }]);
/**
 * The angles are those of the eyes in `head`, mirrored, because the head is flipped before the
 * lids go on. In the standing blink the near lid lands at 28.85 + 99.8 = 128.65, on its eye.
 */
export const Boy01_Eyelids_Concerned = drawing([0, 0, 125.9, 62.5], () => [
  ...closed(roundEye, '#A98E6A', { x: 28.85, y: 28.8, scale: 0.9981, skew: [4.2006, -175.7994], pin: [35.3, 36.3] }),
  ...closed(farEye, '#A98E6A', { x: 105.8, y: 29.4, scale: [0.8485, 0.8826], skew: [2.4811, -4.1994], pin: [34.8, 36.9] }),
]);
export const Boy01_Concerned_Blink = clip({ frames: 70, space: [0, 0, 231.7, 377.6], rows: [
  { part: Boy01_Concerned_Stand, x: 112.7, y: 188.8, pin: [112.7, 188.8] },
  { part: Boy01_Eyelids_Concerned, on: '59-61', x: 162.8, y: 95.7, pin: [63, 31.2] },
] });
/**
 * The same lids serve the raised head, turned by its angle of -13.9788. Changing the tilt in
 * Boy01_Look_Up means changing it here too, and moving the lids to the new place of the eyes.
 */
export const Boy01_Concerned_BlinkUP = clip({ frames: 70, space: [-31.2, -21.5, 262.5, 399.1], rows: [
  { part: Boy01_Look_Up, x: 100.7, y: 177.65, pin: [132.1, 200] },
  { part: Boy01_Eyelids_Concerned, on: '59-61', x: 149.75, y: 85.65, turn: -13.9788, pin: [63, 31.2] },
] });
