/** The four friends from behind, hand in hand: they look up, and wave until the ship is out of sight. */
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { arm } from '../../cast/hands.ts';
import { block, type Joint, limb, oval, shape } from '../../cast/kit.ts';
import { type Clip, drawing, type Row } from '../../stage/index.ts';

interface Child { skin: string; head: Clip; top: string; below: string; shoes: string; skirt?: boolean }

/** So far apart they stand: their hands meet in the middle. */
export const apart = 112;
const held = (side: 1 | -1): Joint[] => [[14 * side, -60, 10], [34 * side, -48, 8.8], [(apart / 2 - 5) * side, -34, 8]];
const raised = (side: 1 | -1): Joint[] => [[14 * side, -60, 10], [46 * side, -72, 8.8], [66 * side, -104, 8]];

/** A head by its nape. It leans back to the left, where the ship flies; moonlight runs along the hair. */
const upturned = (skin: string, hair: Clip) => drawing([-60, -90, 120, 100], () => [
  [skin, oval(-49, -37, 13, 17) + oval(36, -37, 13, 17) + oval(-26, -44, 52, 45)],
  { part: hair, x: -46, y: -75, scale: 0.295 },
  ['rgba(255,240,205,0.5)', limb([[4, -74, 1], [28, -67, 4], [40, -50, 4.4], [42, -32, 1]])],
]);

/** Standing on (0, 0), 150 high. `waves` says which arm is up, if any: left (-1) or right (1). */
const waving = ({ skin, head, top, below, shoes, skirt }: Child, waves?: 1 | -1): Clip => drawing([-90, -170, 180, 180], (): Row[] => [
  ['rgba(20,27,69,0.3)', oval(-58, -8, 96, 16)],
  [skin, block(-12, -34, -4, -8) + block(4, -34, 12, -8) + oval(-9, -86, 18, 30)],
  [skin, ([-1, 1] as const).map((side) => (side === waves ? arm(raised(side), 'open', side) : arm(held(side), 'resting', side)).skin).join('')],
  ['#FFFFFF', oval(-15, -18, 13, 9) + oval(2, -18, 13, 9)],
  [shoes, oval(-19, -13, 18, 14, 0.3) + oval(1, -13, 18, 14, 0.3)],
  [below, shape(skirt ? [[-14, -46, 2], [14, -46, 2], [23, -22, 5], [-23, -22, 5]]
    : [[-16, -42, 2], [16, -42, 2], [17, -24, 3], [1, -24, 1], [0, -30, 1], [-1, -24, 1], [-17, -24, 3]])],
  [top, shape([[-9, -68, 4], [9, -68, 4], [20, -60, 4], [16, -38, 3], [-16, -38, 3], [-20, -60, 4]])],
  { part: upturned(skin, head), y: -74, turn: -7 },
]);

export const wavingOmar = waving({ skin: omar.skin, head: omar.curlsBehind, top: '#FFE02F', below: '#96CBDC', shoes: '#A29685' }, -1);
export const wavingGreta = waving({ skin: greta.skin, head: greta.hairBehind, top: '#96CBDC', below: '#96CBDC', shoes: '#EEAAA9', skirt: true });
export const wavingKen = waving({ skin: ken.skin, head: ken.hairBehind, top: '#E2706E', below: '#A29685', shoes: '#A29685' });
export const wavingMina = waving({ skin: mina.skin, head: mina.hairBehind, top: '#FFFFFF', below: '#83C241', shoes: '#A29685', skirt: true }, 1);
