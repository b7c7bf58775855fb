/** Miss Rosa has come to the lunch table, Greta at her hand. */
import { drawing } from '../../stage/index.ts';
import { atHand } from '../children/atHand.ts';
import { handInHand } from '../rosa.ts';
import { shadow } from '../things/shadows.ts';

/**
 * The shadow is given by left, top, width and height, and it ends where the box does: 742.9 + 47.9
 * = 107.5 + 683.3 = 790.8. Lower it and the box must grow.
 */
export const Teacher4 = handInHand([0, 107.5, 224, 683.3], shadow(76, 742.9, 140.6, 47.9));
/**
 * The shadow comes first, under her feet. Face and ears share one tilt of about 15 degrees; where
 * the two skew angles lie 180 apart, as for the face and the second ear, the part is mirrored as
 * well.
 */
export const GirlTeacher1 = drawing([-102.2, -37.4, 283.3, 395.7], () => [
  shadow(-39.15, 329.6, 156.5, 28.6),
  ...atHand('worried', 'pleading', {
    legs: [{ x: 25.3, y: 297.25, scale: [1.0164, 1.0163], pin: [32.6, 52.6] }, { x: 50.55, y: 304.3, scale: [1.0164, 1.0163], pin: [25.7, 52] }],
    dress: { x: 50.6, y: 228.65, scale: [1.155, 1.1543], pin: [37.4, 48.4] },
    face: { x: 33.9, y: 84.25, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [154.8, 130.8] },
    ears: [{ x: 151.7, y: 67.95, scale: 0.7313, turn: -14.9989, pin: [16.5, 25] }, { x: -78.25, y: 129.2, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [18.2, 26.7] }],
    eyes: [{ x: -10.45, y: 94.75, scale: 0.9991, skew: [-10.785, 169.1979], pin: [38.4, 38] }, { x: 73.3, y: 67.05, scale: 1.046, turn: -19.2081, pin: [36, 36.5] }],
    pupils: [{ x: 16.95, y: 59.8, scale: [1.0424, 1.293], skew: [-17.2687, 161.2149] }, { x: 54.25, y: 50.35, scale: [1.0422, 1.2931], skew: [-16.4318, -14.9127] }],
    cheeks: [[92.2, 107.95], [-14.75, 135.95]],
  }),
]);
