/** Pelko shoots through the air to the grapes, mouth first: his tongue flaps in the wind. */
import { clip, drawing, type Row } from '../../stage/index.ts';
import {
  arm, badge, bentLeg, collar, crease, flyingSuit, green, hangingLeg, helmet, longFeeler, looking, shortFeeler, sleeve, tongueOut,
} from '../pelko/index.ts';
import { pelko_mouth } from './pelkoMouths.ts';

/**
 * The cloth is renamed as it is taken out because `sleeve` is already the imported paint; under
 * its old name it would hide that paint in the last row. Skin comes first, creases over it and the
 * cloth on top.
 */
const reaching = ({ skin, lines, sleeve: cloth }: ReturnType<typeof arm>): Row[] => [[green, skin], [crease, lines], [sleeve, cloth]];
// Each of these is kept on the one frame that shows something.
export const pelko_arm_1 = clip({ frames: 3, space: [202.9, -62.1, 132.7, 112.6], rows: [
  { on: 1, part: drawing([255, -62, 70, 84], () => reaching(arm([[313, 10, 18], [321, -10, 18], [303, -30, 15]], 'open', 1))) },
] });
/**
 * The arm runs to the left, from -27 to -108, so its box starts at a negative x. In the flying
 * picture the last point lands at about x = 112, ahead of his helmet's middle.
 */
export const pelko_arm2 = clip({ frames: 4, space: [-151.4, 0, 207.4, 88.3], rows: [
  { on: 2, part: drawing([-152, 0, 140, 64], () => reaching(arm([[-27, 16, 22], [-68, 32, 22], [-108, 28, 18]], 'open', 1))) },
] });
/**
 * Whoever places this leg has to ask for frame 2, as the flying picture does.
 */
export const Alien_Leg07 = clip({ frames: 3, space: [24.3, -54.1, 122, 136.9], rows: [{ on: 2, part: bentLeg }] });

/**
 * The frame asked of each arm and leg clip must match its `on`, or that limb is missing. One arm
 * is painted first, behind helmet and body, and the other last, in front of everything. The tongue
 * follows the mouth so that it lies over it, and trails back from about 221 to 265. The pupils are
 * listed in the opposite order to the eyes: the one at (177.85, 174.35) belongs to the eye at
 * (186.45, 163.35).
 */
export const pelko_FR39_hovering_toward_grapes = drawing([3.2, 1, 454.7, 303], () => [
  { part: pelko_arm2, frame: 2, x: 275.45, y: 268.4, pin: [27.9, 33.9], scale: 1.2026 },
  ...helmet(
    { x: 169.4, y: 151.05, pin: [165.2, 151.8], scale: [0.6188, 0.7347], skew: [-49.4421, -44.0519] },
    { x: 169.95, y: 151.3, pin: [164.7, 151.2], scale: [0.5941, 0.7057], skew: [-49.4422, -44.0458] },
    [132.4148, 148.1653],
  ),
  { part: Alien_Leg07, frame: 2, x: 372.75, y: 253.95, pin: [49.6, 25.6], scale: [0.5122, 0.5817], skew: [-52.0322, -44.9964] },
  { part: flyingSuit, x: 287.7, y: 200.55, pin: [101, 56.1], scale: [0.5953, 0.8077], skew: [-71.0208, -75.0234] },
  { part: hangingLeg, x: 362.35, y: 182.3, pin: [33.3, -18.9], scale: [0.671, 0.762], skew: [-88.5473, -81.5121] },
  { part: badge, x: 307.45, y: 231.8, pin: [13.2, 14.3], scale: [0.9249, 1.2151], skew: [-68.5108, -43.774] },
  { part: collar, x: 253.85, y: 196.7, pin: [109.7, 44.5], scale: [0.6589, 0.7021], skew: [-63.3793, -62.8166] },
  { part: shortFeeler, x: 137.45, y: 173.35, pin: [24.4, 55.8], scale: [0.6403, 0.626], skew: [-27.6431, -22.0565] },
  { part: longFeeler, x: 193, y: 119.45, pin: [11.5, 49.7], scale: [0.6034, 0.6614], skew: [-86.2231, -87.8291] },
  ...looking({ x: 206.55, y: 177.05, pin: [108.7, 111.6], scale: [0.5607, 0.6054], skew: [-65.1584, -62.7565] }, [
    { x: 168.65, y: 206.5, pin: [34.6, 36.9], scale: [0.4687, 0.6865], skew: [-54.458, -52.1574] },
    { x: 186.45, y: 163.35, pin: [34.1, 37], scale: [0.6394, 0.8415], skew: [-61.4338, -62.7604] },
  ], [
    { x: 177.85, y: 174.35, pin: [13.8, 20.9], scale: [0.6072, 0.6947], skew: [-59.7381, -59.3414] },
    { x: 159.9, y: 212.1, pin: [13.6, 21.3], scale: [0.503, 0.5736], skew: [-59.3732, -58.6899] },
  ]),
  { part: pelko_mouth, frame: 4, x: 214.8, y: 197.75, pin: [30.4, 14.9], scale: 1.1882, turn: -71.5581 },
  ...tongueOut([221, 214, 14], [229, 196, 19], [242, 177, 21], [265, 164, 17]),
  { part: pelko_arm_1, frame: 1, x: 293.95, y: 152.2, pin: [308.2, 16.1], scale: 1.4438, turn: -14.9987 },
]);
/**
 * The same picture enlarged by 1.1269 about its pin, which lands at (205.75, 118.65). A point 100
 * to the right of the pin ends up 112.69 to the right, at 318.44.
 */
export const Pelko2 = drawing([-32.1, -20.8, 446.7, 288], () =>
  [{ part: pelko_FR39_hovering_toward_grapes, x: 205.75, y: 118.65, pin: [266.8, 162.6], scale: 1.1269 }]);
