/** Omar builds with blocks of his own, his tongue between his lips. */
import { childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as omar from '../../cast/children/omar.ts';
import { shape } from '../../cast/kit.ts';
import { drawing, inPlace } from '../../stage/index.ts';

export const BoyHead = drawing([0, 0, 227.6, 186.9], () => {
  // Face, curls and features share this one placement, which keeps them fitted together; moving
  // only one of them would pull the head apart.
  const face = { x: 110.95, y: 95, scale: 0.7103, pin: [156.2, 133.1] } as const;
  // This eye is shown mirrored, since its skew numbers are half a turn apart.
  const near = { x: 127.25, y: 92.65, scale: 0.9707, skew: [4.1991, -175.8009], pin: [35.8, 36.5] } as const;
  const far = { x: 204.15, y: 92.65, scale: [0.8251, 0.9773], skew: [2.4815, -4.1985], pin: [35.4, 36.4] } as const;
  // Each pupil follows its eye so that it is painted on top. Only the face and the ear are tinted;
  // the curls and eyes keep their own colours.
  return [
    { part: childFace, ...face, tint: omar.tint },
    { part: omar.curls.turned, ...face },
    { part: childEar, x: 37.7, y: 107.2, scale: [0.7103, 0.714], skew: [5.8337, 180], pin: [17.8, 25.2], tint: omar.tint },
    { part: roundEye, ...near },
    gaze({ x: 161.65, y: 88.35, scale: [1.0123, 1.2559], skew: [3.222, -178.3027] }),
    { part: farEye, ...far },
    gaze({ x: 191.9, y: 90.4, scale: [0.9031, 1.2559], skew: [-5.6214, -4.0947] }),
    { part: omar.look('turned', 'calm', 'none'), ...face },
    inEar(37.65, 113.35),
  ];
});
export const armFront = drawing([0, 0, 126.4, 62], () => omar.arm([[12, 14, 15], [52, 44, 13.6], [104, 43, 11.8]], 'grip', -1));
export const armBack = drawing([0, 0, 146.9, 35.9], () => omar.arm([[12, 18, 15], [62, 26, 13.6], [118, 16, 11.4]], 'grip', -1));
/**
 * The numbers are about half of each drawing's width and height, such as 126.4 / 2 = 63.2.
 */
export const boy_playing_arm_front = inPlace(armFront, 63.2, 30.9), boy_playing_arm_back = inPlace(armBack, 73.4, 17.9);
/** His shirt alone: each leg of the shorts goes with its own leg. */
export const Boy01_Body_Front = drawing([0, -8.4, 53.6, 80.8], () => omar.body.rows().slice(0, -1));
/**
 * These stand in for the last row of omar.body, which Boy01_Body_Front cuts off, so that row must
 * remain the last one. The legs of the shorts widen from 34 at the top to 37 below.
 */
const shorts = (x: number) => ['#96CBDC', shape([[x, -4.8, 6], [x + 34, -4.8, 6], [x + 36, 34, 4], [x - 1, 35, 4]])] as const;
/**
 * The shorts come after the leg and cover its top.
 */
export const Boy01_Leg_Front = drawing([-3.1, -4.8, 141.5, 109.9], () => [{ part: omar.nearLeg }, shorts(0)]);
export const Boy01_Leg = drawing([-2.2, 0, 66.3, 105.1], () => [{ part: omar.farLeg }, shorts(2)]);
/**
 * The shirt is last and falls over the waist of the shorts. Its pin and scale put its left edge at
 * zero: 34.1 - 26.8 × 1.272 is about 0.
 */
export const boy_playing_body = drawing([0, 0, 153.2, 202.8], () => [
  { part: Boy01_Leg, x: 62.8, y: 142.35, scale: [1.0552, 1.0553], pin: [33.4, 52.6] },
  { part: Boy01_Leg_Front, x: 42.45, y: 147.55, scale: [1.0552, 1.0553], pin: [33.5, 52.8] },
  { part: Boy01_Body_Front, x: 34.1, y: 68.75, scale: 1.272, pin: [26.8, 45.6] },
]);
