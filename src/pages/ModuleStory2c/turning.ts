/** The friends turn round to show what they feel: each crouches, and comes up facing us. */
import { type Clip, clip, type Move, type Pair, type Place } from '../../stage/index.ts';
import { Kid2Back, Kid3Back, Kid4Back } from './behind.ts';
import { Kid2Angry } from './greta.ts';
import { Kid3Excited, Kid3Frustrated } from './ken.ts';
import { Kid4Disappointed } from './mina.ts';
import { Kid1Back, Kid1Scared, Kid2Proud } from './omar.ts';

/** One of the two views: where it stands, and how tall it is, of its full height, in the crouch. */
type View = Pick<Place, 'x' | 'y' | 'pin'> & { part: Clip; low: number };
interface Turn { frames: number; crouch: number; round: number; rise: 'out' | 0; space: readonly [number, number, number, number] }

/** On `crouch` it begins to bend its knees, on `round` it faces us, and four frames later it stands upright again. */
const turn = ({ frames, crouch, round, rise, space }: Turn, { low, ...behind }: View, { low: bent, ...front }: View): Clip => clip({
  frames, space,
  rows: [
    { ...behind, on: `0-${round - 1}`, still: true, moves: { [`${crouch}-${round - 1}`]: { scale: [1, low], ease: 'in' } satisfies Move } },
    { ...front, on: `${round}-${frames - 1}`, scale: [1, bent], moves: { [`${round}-${round + 4}`]: { scale: 1, ease: rise } satisfies Move } },
  ],
  scripts: { [frames - 1]: (friend) => friend.stop() },
});
const at = (part: Clip, [x, y]: Pair, pin: Pair, low: number): View => ({ part, x, y, pin, low });

export const Kid_Frustrated = turn({ frames: 21, crouch: 4, round: 8, rise: 0, space: [-135.3, -306.4, 252.2, 340.8] },
  at(Kid3Back, [2.15, 3.35], [88, 287.9], 0.9178), at(Kid3Frustrated, [-1.25, -0.05], [134.1, 306.4], 0.9021));
export const Kid_Disappointed = turn({ frames: 25, crouch: 4, round: 8, rise: 'out', space: [-133.9, -328, 247.4, 358.4] },
  at(Kid4Back, [-0.6, 2.3], [112.2, 302.7], 0.9009), at(Kid4Disappointed, [1, -2.2], [134.9, 325.8], 0.8895));
export const Kid_Excited = turn({ frames: 25, crouch: 3, round: 8, rise: 'out', space: [-177.6, -300.4, 353.5, 334.2] },
  at(Kid3Back, [1.1, -1.2], [90, 283.9], 0.8854), at(Kid3Excited, [-0.45, 1.35], [177.2, 301.8], 0.9205));
export const Kid_Scared = turn({ frames: 30, crouch: 4, round: 9, rise: 'out', space: [-118.5, -312.1, 240.9, 345.5] },
  at(Kid1Back, [0.5, 2.45], [0.5, -0.5], 0.911), at(Kid1Scared, [0.5, 0.25], [105.5, 290.7], 0.9307));
export const Kid_Proud = turn({ frames: 22, crouch: 4, round: 9, rise: 'out', space: [-133.2, -328.1, 255.6, 358] },
  at(Kid1Back, [1.5, -0.55], [1.5, -0.5], 0.911), at(Kid2Proud, [0.95, 1.15], [134.2, 347.2], 0.8998));

const angry = turn({ frames: 23, crouch: 4, round: 9, rise: 'out', space: [-109.3, -273.8, 225, 310.1] },
  at(Kid2Back, [2.1, 11.5], [0, 0], 0.8808), at(Kid2Angry, [2.2, -1.15], [19, 241], 0.9112));
/** She sees to it herself that she stands on the podium, not in it. */
export const Kid_Angry: Clip = { ...angry, scripts: { ...angry.scripts, 0: (greta) => { greta.own = { ...greta.own, pin: [0, -142.7] }; } } };
