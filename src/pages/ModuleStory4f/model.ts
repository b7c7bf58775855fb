/** The mended model. Each planet and each wire hangs in a clip of its own; two of the wires are drawn from their left end. */
import { arm, longArmLeft, longArmRight, planetModel, shortArmLeft, shortArmRight } from '../../cast/things/planetModel.ts';
import { hangingBlue, hangingGreen, hangingPurple, hangingSage } from '../../cast/things/planets.ts';
import { type Clip, clip, type Cue, drawing, type Pair } from '../../stage/index.ts';

export const planet1Cache = arm([-2, -2, 176.1, 63.5], [172, 25.6], [95, -9.3], [2.1, 3.6], [0.1, 4.6], [0.1, 59.5]);
export const planet2Cache = arm([-2, -2, 79.3, 161.8], [75.2, 39.5], [42.5, -2.2], [0.7, 0.2], [1.1, 1.6], [0.1, 157.8]);

const hung = (part: Clip, x: number, y: number, pin: Pair = [x, y], space = part.space!) => drawing(space, () => [{ part, x, y, pin }]);
export const planet1 = hung(planet1Cache, 162.55, 29.8, [86, 29.8], longArmLeft.space);
export const planet2 = hung(planet2Cache, 103, 78.9, [37.6, 78.9], shortArmLeft.space);
export const planet3 = hung(shortArmRight, 33.6, 78.7), planet4 = hung(longArmRight, 76.8, 29.8);
export const planetNode1 = hung(hangingPurple, 63.8, 31.1), PlanetNode2 = hung(hangingGreen, 78, 45.4);
export const planetNode3 = hung(hangingBlue, 55, 38.6), planetNode4 = hung(hangingSage, 56.1, 33.3);

const inItsClip = new Map<Clip, Clip>([
  [longArmLeft, planet1], [shortArmLeft, planet2], [shortArmRight, planet3], [longArmRight, planet4],
  [hangingPurple, planetNode1], [hangingGreen, PlanetNode2], [hangingBlue, planetNode3], [hangingSage, planetNode4],
]);
export const Model = clip({ ...planetModel, rows: (planetModel.rows() as readonly Cue[]).map((row) => ({ ...row, part: inItsClip.get(row.part) ?? row.part })) });
