/** The mended model. Each planet and each wire hangs in a clip of its own; two of the wires are drawn from their left end. */
import { longArmLeft, longArmRight, planetModel, shortArmLeft, shortArmRight, wire } from '../../cast/things/planetModel.ts';
import { hangingBlue, hangingGreen, hangingPurple, hangingSage } from '../../cast/things/planets.ts';
import { type Clip, clip, type Cue, drawing, inPlace } from '../../stage/index.ts';

/**
 * The first four numbers are the box, which leaves a margin of 2 round the ends of the wire: the
 * lowest point is at 59.5, and the box ends at -2 + 63.5 = 61.5.
 */
export const planet1Cache = wire([-2, -2, 176.1, 63.5], [172, 25.6], [95, -9.3], [2.1, 3.6], [0.1, 4.6], [0.1, 59.5]);
export const planet2Cache = wire([-2, -2, 79.3, 161.8], [75.2, 39.5], [42.5, -2.2], [0.7, 0.2], [1.1, 1.6], [0.1, 157.8]);

/**
 * Takes over the box of the arm it stands in for, so the model can swap one for the other without
 * moving anything. The wire itself is shifted right by 162.55 - 86 = 76.55.
 */
export const planet1 = drawing(longArmLeft.space!, () => [{ part: planet1Cache, x: 162.55, y: 29.8, pin: [86, 29.8] }]);
export const planet2 = drawing(shortArmLeft.space!, () => [{ part: planet2Cache, x: 103, y: 78.9, pin: [37.6, 78.9] }]);
export const planet3 = inPlace(shortArmRight, 33.6, 78.7), planet4 = inPlace(longArmRight, 76.8, 29.8);
export const planetNode1 = inPlace(hangingPurple, 63.8, 31.1), PlanetNode2 = inPlace(hangingGreen, 78, 45.4);
export const planetNode3 = inPlace(hangingBlue, 55, 38.6), planetNode4 = inPlace(hangingSage, 56.1, 33.3);

/**
 * Looks a part up by identity: the keys must be the same objects that planetModel uses in its
 * rows, for a copy wouldn't be found.
 */
const inItsClip = new Map<Clip, Clip>([
  [longArmLeft, planet1], [shortArmLeft, planet2], [shortArmRight, planet3], [longArmRight, planet4],
  [hangingPurple, planetNode1], [hangingGreen, PlanetNode2], [hangingBlue, planetNode3], [hangingSage, planetNode4],
]);
/**
 * Each row keeps its place and movement, and only its part is exchanged; a part that isn't in the
 * map stays as it is. The cast matters: spreading a bare paint, which is an array, would spoil it,
 * so planetModel may hold nothing but cues.
 */
export const Model = clip({ ...planetModel, rows: (planetModel.rows() as readonly Cue[]).map((row) => ({ ...row, part: inItsClip.get(row.part) ?? row.part })) });
