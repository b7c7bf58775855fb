/** Greta leans over the table and takes Pelko's pen. */
import { blush, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { oval } from '../../cast/kit.ts';
import { clip, drawing } from '../../stage/index.ts';

export const girlhead = drawing([0, 0, 246.8, 220.8], () => {
  const face = { x: 123.8, y: 111.3, scale: 0.6867, skew: [11.7371, -168.2629], pin: [155.3, 132.9] } as const;
  return [
    { part: greta.locks.turned, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 193.7, y: 136.85, scale: [0.6867, 0.6903], skew: [5.9061, 11.7371], pin: [17.8, 25.5] },
    { part: roundEye, x: 108.15, y: 105.9, scale: 0.9383, turn: 7.5375, pin: [35, 36.7] },
    gaze({ x: 70.05, y: 98.4, scale: [0.9788, 1.2142], skew: [-5.6855, -4.16] }),
    { part: farEye, x: 38.6, y: 92.4, scale: [0.84, 0.94], skew: [7, -173], pin: [33.9, 37.6] },
    gaze({ x: 38.25, y: 85.85, scale: [0.8731, 1.2141], skew: [-4.8507, 173.6231] }),
    inEar(193.7, 139),
    { part: greta.look('turned', 'calm'), ...face },
    { part: blush, x: 127.85, y: 150.55, scale: 1.0707, turn: -18.248, pin: [12, 9.2], alpha: 0.5898 },
  ];
});
export const armfront1 = drawing([0, 0, 107.5, 110.2], () => greta.arm([[10, 10, 16], [52, 52, 14], [62, 84, 11.6]], 'flat', 1));
export const hand_grab_pen = drawing([0, 0, 161.4, 47.1], () => greta.arm([[150, 24, 16], [90, 30, 13.6], [44, 22, 11.6]], 'pinch', 1));

/** She leans over the table, and her fingers close on the pen. */
export const leaning = clip({ space: [-17.4, 0, 328.2, 396.9], rows: [
  { part: hand_grab_pen, x: 142.4, y: 206.35, skew: [0, 1.0927], pin: [154.7, 29.9] },
  { part: drawing([0, 0, 156.6, 28.7], () => [['rgba(0,0,0,0.078)', oval(0, 0, 156.6, 28.7)]]), x: 173.35, y: 382.5, pin: [78.3, 14.3] },
  { part: clip({ rows: [{ part: greta.farLeg, x: 33.5, y: 54.55, scale: 1.0392, skew: [0, 180], pin: [31.8, 52.5] }] }), x: 153.95, y: 286.9, turn: 0.5561, pin: [47.7, 13.7] },
  { part: clip({ rows: [{ part: greta.nearLeg, x: 36.55, y: 10.75, scale: 1.0393, skew: [-30.9454, 149.0546], pin: [20.4, 23.7] }] }), x: 183.95, y: 288.25, skew: [-3.8215, 2.5191], pin: [42.7, 5.8] },
  { part: clip({ rows: [{ part: greta.body, x: 51.55, y: 63.75, scale: 1.1804, skew: [-9.4473, 170.5527], pin: [37.2, 48] }] }), x: 170.55, y: 282.25, turn: 0.0306, pin: [58, 95.4] },
  { part: girlhead, x: 157.95, y: 199.6, turn: -1.29, pin: [115.5, 199.3] },
  { part: armfront1, x: 173.2, y: 203.1, skew: [7.4987, 7.286], pin: [2.8, 1.2] },
] });
