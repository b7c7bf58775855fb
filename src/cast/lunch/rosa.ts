/** Miss Rosa has come to the lunch table, Greta at her hand. */
import { drawing } from '../../stage/index.ts';
import { atHand } from '../children/atHand.ts';
import { shape } from '../kit.ts';
import { handInHand } from '../rosa.ts';
import { shadow } from '../things/shadows.ts';

export const Teacher4 = handInHand([0, 107.5, 224, 683.3], shadow(76, 742.9, 140.6, 47.9));
/** Her shadow, 156.5 wide and 28.6 high. It is painted after her: so it leaves out her shoes. */
const besideHerShoes = () => shape([
  [-2.7, 331.9, 0], [-5.7, 337.2], [-6.6, 342.6], [-6, 346.9], [-2.7, 349.9], [3.9, 350.4, 0], [13.8, 350.4, 0], [14.7, 354.2], [17.1, 356.4], [21.9, 357.9, 0],
  [5.9, 356.8], [-11.1, 354.8], [-28.6, 351], [-36.4, 347.6], [-39.1, 343.9], [-36.4, 340.1], [-28.6, 336.7], [-16.1, 333.6],
]) + shape([
  [77.7, 331.4, 0], [89.4, 332.9], [106.8, 336.7], [114.6, 340.1], [117.3, 343.9], [114.6, 347.6], [106.8, 351], [89.4, 354.8], [73.9, 356.6, 0],
  [76.3, 352.6], [77.5, 346.2], [78, 338.2],
]);
export const GirlTeacher1 = drawing([-102.2, -37.4, 283.3, 395.7], () => [
  ...atHand('worried', 'pleading', {
    legs: [{ x: 25.3, y: 297.25, scale: [1.0164, 1.0163], pin: [32.6, 52.6] }, { x: 50.55, y: 304.3, scale: [1.0164, 1.0163], pin: [25.7, 52] }],
    dress: { x: 50.6, y: 228.65, scale: [1.155, 1.1543], pin: [37.4, 48.4] },
    face: { x: 33.9, y: 84.25, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [154.8, 130.8] },
    ears: [{ x: 151.7, y: 67.95, scale: 0.7313, turn: -14.9989, pin: [16.5, 25] }, { x: -78.25, y: 129.2, scale: 0.7313, skew: [-14.9989, 165.0045], pin: [18.2, 26.7] }],
    eyes: [{ x: -10.45, y: 94.75, scale: 0.9991, skew: [-10.785, 169.1979], pin: [38.4, 38] }, { x: 73.3, y: 67.05, scale: 1.046, turn: -19.2081, pin: [36, 36.5] }],
    pupils: [{ x: 16.95, y: 59.8, scale: [1.0424, 1.293], skew: [-17.2687, 161.2149] }, { x: 54.25, y: 50.35, scale: [1.0422, 1.2931], skew: [-16.4318, -14.9127] }],
    cheeks: [[92.2, 107.95], [-14.75, 135.95]],
  }),
  ['rgba(0,0,0,0.078)', besideHerShoes()],
]);
