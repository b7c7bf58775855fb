/** Greta's head, and the arms with which she reaches for Pelko's pen. */
import { cheek, childEar, childFace, farEye, gaze, inEar } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import { drawing, inPlace } from '../../stage/index.ts';
import { Alien_Eyeball } from './eye.ts';

/**
 * Stacks the head from back to front: hair, face, fringe, ear, eyes with their pupils, and last
 * her look and cheek.
 */
export const girlhead = drawing([0, 0, 246.8, 220.8], () => {
  // Hair, face, fringe and look share this one placement, so they stay in register. The ear and
  // eyes have places of their own and must be moved separately.
  const face = { x: 123.8, y: 111.3, scale: 0.6867, skew: [11.7371, -168.2629], pin: [155.3, 132.9] } as const;
  return [
    { part: greta.locks.turned, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 193.7, y: 136.85, scale: [0.6867, 0.6903], skew: [5.9061, 11.7371], pin: [17.8, 25.5] },
    { part: Alien_Eyeball, x: 108.15, y: 105.9, scale: 0.9383, turn: 7.5375, pin: [35, 36.7] },
    gaze({ x: 70.05, y: 98.4, scale: [0.9788, 1.2142], skew: [-5.6855, -4.16] }),
    { part: farEye, x: 38.6, y: 92.4, scale: [0.84, 0.94], skew: [7, -173], pin: [33.9, 37.6] },
    gaze({ x: 38.25, y: 85.85, scale: [0.8731, 1.2141], skew: [-4.8507, 173.6231] }),
    inEar(193.7, 139),
    { part: greta.look('turned', 'calm'), ...face },
    cheek(127.85, 150.55),
  ];
});
export const armfront1 = drawing([0, 0, 107.5, 110.2], () => greta.arm([[10, 10, 16], [52, 52, 14], [62, 84, 11.6]], 'flat', 1));
/**
 * The two numbers are half the arm's width and height, its middle.
 */
export const girl_leaning_front_arm = inPlace(armfront1, 53.8, 55.1);
/**
 * The arm runs from right to left. Kid4 pins it at [154.7, 29.9], near the first joint [150, 24],
 * so it turns at the shoulder.
 */
export const hand_grab_pen = drawing([0, 0, 161.4, 47.1], () => greta.arm([[150, 24, 16], [90, 30, 13.6], [44, 22, 11.6]], 'pinch', 1));
