/** Miss Rosa asks what friends do with something nice, Greta at her hand. When all have grapes she steps back. */
import { atHand, farArm, ownBowl, raisedArm, upturned } from '../../cast/children/atHand.ts';
import { childEar, childFace, farEye, gaze, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { handInHand, sideways } from '../../cast/rosa.ts';
import { rectangle } from '../../cast/things/guide.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

export const Teacher1 = handInHand([0, 107, 224, 688.7], shadow(75.85, 747.6, 140.6, 47.9));
/** Still sideways, so that no wide window cuts her in half; her hands lie behind her back. */
export const Teacher2 = drawing([-18.8, 0, 224.7, 792.7], () => [shadow(-34, 742.9, 136, 47.9), ...sideways(1.5, 109.5, 10)]);

export const GirlTeacher1 = drawing([-114.6, -52.2, 291.3, 413.2], () => [
  shadow(-44.1, 332.3, 156.5, 28.6),
  ...atHand(-4.4, -3.85, { part: upturned('calm', 'talking', { x: 73.12, y: 72.88, scale: 0.9994 }), x: 27.85, y: 75.1, pin: [33.9, 84.25], scale: 1.0466 }),
]);
/** We share! */
export const GirlTeacher2 = drawing([-112.4, -48.1, 290.9, 413.3], () => [
  shadow(-43.7, 336.5, 156.5, 28.6),
  ...atHand(-2.4, 0, { part: upturned('merry', 'laughing'), x: 30.3, y: 80, pin: [33.9, 84.25], scale: 1.0446 }),
]);
/** She turns to Pelko. */
export const GirlTeacher3 = drawing([-78.4, -25.4, 242.9, 390.4], () => {
  const face = { x: 42.8, y: 77.05, scale: 0.7127, skew: [0.0025, -179.9975], pin: [155.8, 132.4] } as const;
  return [
    { part: farArm, x: -16.6, y: -5.9 },
    { part: greta.locks.turned, ...face }, { part: greta.farLock, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: roundEye, x: 26.05, y: 75.2, scale: 0.9739, turn: -4.1961, pin: [35.1, 36.8] },
    gaze({ x: -12, y: 59, scale: [1.0158, 1.2601], skew: [-3.2183, -1.6906] }),
    { part: farEye, x: -46, y: 75.7, scale: [0.977, 0.95], skew: [0, 180], pin: [33.9, 37.6] },
    gaze({ x: -43.85, y: 58.65, scale: [0.9061, 1.26], skew: [5.6239, -175.9005] }),
    { part: greta.look('turned', 'calm'), ...face },
    shadow(-48.4, 336.3, 156.5, 28.6),
    { part: greta.farLeg, x: 17.5, y: 296.15, scale: 1.0786, skew: [0, 180], pin: [31.6, 52.5] },
    { part: greta.nearLeg, x: 42.15, y: 303, scale: 1.0786, skew: [0, 180], pin: [29.3, 52.6] },
    { part: greta.body, x: 46.05, y: 222.7, scale: 1.2251, skew: [0, 180], pin: [37.4, 48.1] },
    { part: ownBowl, x: -15.8, y: -6.5 },
    { part: childEar, x: 128.7, y: 87.8, scale: [0.5809, 0.5839], skew: [-5.8286, 0.003], pin: [17.7, 25.7], inside: rectangle([124, 70, 10, 36]) }, // behind her arm
    { part: raisedArm, x: -7.1, y: -8.8 },
  ];
});
