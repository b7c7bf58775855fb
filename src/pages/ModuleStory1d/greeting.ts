/** He is there. Out of breath, one arm stretched out to them, he says hello. */
import { at, oval } from '../../cast/kit.ts';
import {
  arm, badge, collar, crease, face, flatPupil, green, helmet, leg, longFeeler, mouth, roundEye, shortFeeler, sleeve, slimSuit,
} from '../../cast/pelko/index.ts';
import { speechBubble as bubble } from '../../cast/things/bubbles.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';
import { hello } from './words.ts';

/**
 * Painted from back to front: the stretched arm goes behind the suit, the other one over suit,
 * badge and collar, but still under the helmet. Suit, collar, helmet and face have the same scales
 * as in pelkoPose1, where a second skew angle near 180 turns them round. So he faces the other way
 * once he has landed, and a change to his build belongs in both drawings.
 */
export const pelkuPos2 = drawing([8.5, -19.3, 225, 363.3], () => {
  // One hand goes from the shoulder at 104, 170 out to 44, 205 and is open. The other drops from
  // 170, 180 to 171, 199 and bends back to 145, 214, flat on his chest.
  const greeting = arm([[104, 170, 16], [72, 194, 16], [44, 205, 14]], 'open', -1), onHeart = arm([[170, 180, 17], [171, 199, 16.4], [163, 213, 15], [145, 214, 13]], 'flat', 1);
  return [
    [shadeOnSand, at(oval(0, 0, 117.3, 23.7), 124.125, 332.175)],
    [green, greeting.skin], [crease, greeting.lines], [sleeve, greeting.sleeve],
    [green, at(leg([[36, -14, 26], [14, 0, 24], [-10, 17, 20]], -30, 20), 79.9717, 249.85)],
    [green, at(leg([[0, 0, 27], [4, 26, 25], [2, 48, 21]], -32, -16), 148.5523, 274.733)],
    { part: slimSuit, x: 139.9, y: 176.6, pin: [101.3, 55.8], scale: [0.5122, 0.6405], skew: [17.0104, 6.8744] },
    { part: badge, x: 124, y: 190, pin: [12.8, 14.4], scale: [0.6086, 0.7286] },
    { part: collar, x: 143.3, y: 159.85, pin: [110, 44.8], scale: [0.5074, 0.5662], skew: [0.6888, 8.1606] },
    [green, onHeart.skin], [sleeve, onHeart.sleeve], [crease, onHeart.lines],
    ...helmet(
      { x: 137.15, y: 82.25, pin: [164.1, 152.6], scale: [0.5255, 0.5859], skew: [-1.0461, 3.4677] },
      { x: 137.6, y: 82.9, pin: [165.9, 151.7], scale: [0.5046, 0.5625], skew: [-1.043, 3.4797] },
      [134.2599, 64.6557],
    ),
    { part: shortFeeler, x: 122.45, y: 55.85, pin: [24.2, 56], scale: [0.5665, 0.5502], skew: [30.1059, 32.0551] },
    { part: face, x: 139.7311, y: 111.8212, pin: [102, 106.6], scale: [0.49, 0.54], skew: [0, 6] },
    { part: longFeeler, x: 181.35, y: 82.7, pin: [11, 49.2], scale: [0.5463, 0.5702], skew: [-20.7513, -20.0039] },
    { part: roundEye, x: 106.85, y: 98.65, pin: [34.8, 37.4], scale: [0.4163, 0.4858], skew: [5.0346, 5.6542] },
    { part: roundEye, x: 145.6962, y: 99.5292, pin: [31.4, 38.5], scale: [0.5345, 0.5841], skew: [0.3622, -1.595] },
    { part: flatPupil, x: 139.65, y: 99.65, pin: [14.1, 21.8], scale: [0.5103, 0.5422], skew: [5.5944, 5.675] },
    { part: flatPupil, x: 101.6, y: 98.5, pin: [14.2, 21.9], scale: [0.4501, 0.4782], skew: [2.6356, 2.7302] },
    ...mouth('talking', 125.1, 137.4, 46, 27, -4),
  ];
});

/**
 * The box ends at 97.05, and the tail goes down to 215.7, 118.6, the full height of the drawing.
 * In speechBubble that tip lands at 215.7 - 82.95 - 126.2 = 6.55 and 118.6 - 47.95 - 59.3 = 11.35,
 * close to zero, so a new tail needs new numbers there. The words come second, to lie on the
 * bubble.
 */
export const bubble1 = drawing([-16.2, 0, 289.6, 118.6], () => [bubble(-16.2, 0, 273.4, 97.05, [215.7, 118.6, -1]), ['#666666', hello]]);
/** It is placed by its tail. */
export const speechBubble = drawing([-225.3, -107.2, 289.5, 118.6], () => [{ part: bubble1, x: -82.95, y: -47.95, pin: [126.2, 59.3] }]);
