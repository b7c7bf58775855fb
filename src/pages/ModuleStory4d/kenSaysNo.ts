/** No, no, not that way! Ken waves with both hands. */
import { toTheLeft } from '../../cast/children/atModel.ts';
import { childEar, inEar } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { arms } from '../../cast/hands.ts';
import { limb } from '../../cast/kit.ts';
import { clip, drawing } from '../../stage/index.ts';
import { bareArm, standing } from './ken.ts';

/**
 * No sleeve colour is given, since a hand made with this ends at the wrist; the sleeve comes with
 * bareArm.
 */
const hand = arms(ken.skin, '#B79B6D');

/** Tilted back, to keep out of Pelko's way. */
export const Boyheadblinking_Kid2 = clip({ frames: 36, space: [-90.6, -88.6, 208.9, 182.2], rows: [
  ...toTheLeft({
    face: { x: 13.75, y: 3.35, pin: [156.2, 132.7], scale: 0.6109, skew: [6.9454, -173.0546] }, hair: ken.hairAtEdge, look: ken.look('turned', 'startled'),
    near: { x: 0.55, y: -2.9, pin: [35.4, 36.5], scale: 0.8348, turn: 2.7449 },
    far: { x: -64.05, y: -10.6, pin: [35.1, 36.6], scale: [0.7396, 0.8348], skew: [5.9226, -174.0779] },
    pupils: [
      { x: -27.65, y: -18.3, scale: [0.8707, 1.08], skew: [3.7238, 5.248] },
      { x: -51.95, y: -23.3, scale: [0.7766, 1.0801], skew: [12.5652, -168.9594] },
    ],
  }),
  { part: drawing([-90.6, -41, 172, 78], () => {
    // The lenses use the coordinates of the head itself, so they can be checked against the eyes:
    // the near one at 0.15, -2.15 lies on the eye at 0.55, -2.9. The far one sits 7.65 higher
    // because the head is tilted.
    const near = ken.lens(0.15, -2.15, 65.3, 64.4, 1), far = ken.lens(-64.25, -9.8, 53.9, 64.4, 1);
    // The long wire ends at 68, 14, where the ear in the next row covers it. The short one bridges
    // the gap between the lenses, and the rims hide its ends.
    return [[ken.wire, limb([[31, 0, 5], [68, 14, 5]]) + limb([[-40, -5, 4], [-34.5, -7.4, 4.6], [-29, -3.6, 4]])], near.rim, near.glare, far.rim, far.glare];
  }) },
  { part: childEar, x: 70.05, y: 21.15, pin: [17.7, 25.5], scale: [0.6109, 0.6141], skew: [1.112, 6.9454], tint: ken.tint },
  inEar(70, 26),
] });
/**
 * No arms here, as both of them move. The pin in Kid2 is the middle of this box.
 */
export const Boybody2 = drawing([0, 0, 84, 177.7], () => standing(0, 0));

// the arm before him, and its hand
export const ArmWave4 = drawing([0, 0, 48.9, 73.4], () =>
  bareArm([[29, 8, 12.6], [33, 36, 12.6], [27, 60, 12], [5, 49, 11]], [[32, 29, 18], [29, 9, 15]]));
/**
 * The second joint, 7.4, 23, is the wrist and also the pin in Hadwave2, so the hand swings about
 * it.
 */
export const handwave2 = drawing([-23.1, -29.3, 46.3, 58.6], () => hand([[10.4, 26.6, 14], [7.4, 23, 14]], 'open', 1));
/**
 * Kept apart because the arm returns to them at frame 9. The turn of 0 matters there: it clears
 * the -15.9857 left from frame 8.
 */
const over = { x: -1.3, y: -8.95, pin: [28.4, 4.8], turn: 0 } as const, mirrored = { skew: [1.2696, 181.2696] } as const;
/**
 * The arm is mirrored up to frame 2, plain from 3 to 8, and mirrored again from 9. Frames 3 and 9
 * are single keys, so it flips at once instead of folding through itself. The hand has its own
 * path, from 27.8 across to -23.7 at frame 5 and back. Arm and hand both end as they began, which
 * lets the wave repeat without a jerk.
 */
export const Hadwave2 = clip({ frames: 12, space: [-54.8, -23.5, 137.3, 88.4], rows: [
  { part: ArmWave4, ...over, skew: [-6.9606, 173.0394], moves: {
    '0-2': mirrored,
    3: { x: -1.25, y: -9, pin: [28.4, 4.7], turn: -15.9857, skew: [0, 360] },
    '3-5': { x: -1.2, y: -8.95, pin: [28.4, 4.8], turn: -1.2696 },
    '6-8': { x: -1.25, y: -9, pin: [28.4, 4.7], turn: -15.9857 },
    9: { ...over, ...mirrored },
    '9-11': { skew: [-6.9606, 173.0394] },
  } },
  { part: handwave2, x: 27.8, y: 33.1, pin: [7.4, 23], turn: 74.2585, moves: {
    '0-2': { x: 7.3, y: 35.05, pin: [7.4, 22.9], scale: 0.9984, turn: 49.1529, ease: 'in' },
    '2-5': { x: -23.7, y: 38.15, pin: [7.4, 23.1], scale: 1, turn: 11.5661, ease: 'out' },
    '5-8': { x: 2.1, y: 35.7, pin: [7.5, 23.1], scale: 0.9984, turn: 42.8775, ease: 'in' },
    '8-11': { x: 27.8, y: 33.1, pin: [7.4, 23], scale: 1, turn: 74.2585, ease: 'out' },
  } },
] });

// the arm behind him, stretched out, then bent
export const ArmShake1 = drawing([0, 0, 92.5, 40.1], () => bareArm([[84, 13, 12.6], [46, 25, 12.6], [11, 24, 11]], [[67, 18, 19], [86, 12, 16]]));
/**
 * The bent arm, for frames 5 to 10; it takes over from ArmShake1 when the hand has come closest to
 * him.
 */
export const ArmShake2 = drawing([0, 0, 77, 56.2], () => bareArm([[69, 14, 12.6], [46, 36, 12.6], [22, 44, 12.4], [6, 24, 11]], [[55, 27, 19], [70, 12, 16]]));
/**
 * Passes -1 where handwave2 passes 1, so the thumb is on the other side. The wrist at 7.2, 24.5 is
 * again the pin.
 */
export const Handwave = drawing([-27.9, -29.7, 55.4, 57.6], () => hand([[9.4, 29, 14], [7.2, 24.5, 14]], 'open', -1));
/**
 * The arms are stretched to keep up with the hand. ArmShake1 has its wrist 78.7 left of the pin,
 * at 55.3 - 78.7 = -23.4 on frame 0, beside the hand at -22.95. Narrowed to 0.7603 it ends at 54.8
 * - 59.8 = -5, and the hand reaches -5.45 on frame 5.
 */
export const BoyhandsaidNO_Kid2 = clip({ frames: 11, space: [-76.1, -39.5, 137.5, 93.1], rows: [
  { part: ArmShake2, on: '5-10', x: 53.85, y: 0, pin: [71.5, 2.6], moves: { '5-10': { scale: [1.3767, 0.8022], skew: [0, 7.9578] } } },
  { part: ArmShake1, on: '0-4', x: 55.3, y: 9.3, pin: [89.7, 14.1], moves: { '0-4': { x: 54.8, y: 10.35, scale: [0.7603, 1.3647] } } },
  { part: Handwave, x: -22.95, y: 18.95, pin: [7.2, 24.5], turn: -22.493, moves: {
    '0-3': { x: -14.25, y: 22.65, pin: [7.1, 24.4], scale: 0.9992, turn: 15.0651, ease: 'in' },
    '3-5': { x: -5.45, y: 26.45, pin: [7.2, 24.5], scale: 1, turn: 52.9184, ease: 'out' },
    '5-7': { x: -12, y: 24.25, scale: 0.9984, turn: 41.3522, ease: 'in' },
    '7-10': { x: -22.95, y: 18.95, scale: 1, turn: -22.493, ease: 'out' },
  } },
] });
/**
 * The outstretched arm goes behind the body, the waving one before it, and the head over both. The
 * 36 frames hold three rounds of Hadwave2 with its 12; BoyhandsaidNO_Kid2 has 11, so its rounds do
 * not end together with the others.
 */
export const Kid2 = clip({ frames: 36, space: [-35.2, -45.9, 261.3, 333.1], rows: [
  { part: BoyhandsaidNO_Kid2, x: 40.9, y: 130.6 },
  { part: Boybody2, x: 98.3, y: 198.4, pin: [42, 88.9] },
  { part: Hadwave2, x: 135.35, y: 142.2 },
  { part: Boyheadblinking_Kid2, x: 107.8, y: 124.2, pin: [0, 81.5] },
] });
