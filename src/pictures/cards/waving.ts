/** The four friends from behind: they look up, and wave until the ship is out of sight. */
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { arm } from '../../cast/hands.ts';
import { block, oval, shape } from '../../cast/kit.ts';
import { type Clip, drawing, type Row } from '../../stage/index.ts';

interface Child { skin: string; head: Clip; top: string; below: string; shoes: string; skirt?: boolean }

/** Standing on (0, 0), 150 high. `side` says which arm waves: left (-1) or right (1). */
const waving = ({ skin, head, top, below, shoes, skirt }: Child, side: 1 | -1): Clip => drawing([-80, -170, 160, 180], (): Row[] => [
  ['rgba(0,0,0,0.16)', oval(-44, -7, 76, 14)],
  [skin, block(-12, -34, -4, -8) + block(4, -34, 12, -8) + oval(-9, -86, 18, 30)],
  [skin, arm([[-14 * side, -60, 10], [-25 * side, -48, 8.6], [-28 * side, -38, 7.6]], 'resting', 1).skin],
  [skin, arm([[13 * side, -60, 10], [44 * side, -76, 8.6], [60 * side, -112, 7.6]], 'open', side).skin],
  ['#FFFFFF', oval(-15, -18, 13, 9) + oval(2, -18, 13, 9)],
  [shoes, oval(-19, -13, 18, 14, 0.3) + oval(1, -13, 18, 14, 0.3)],
  [below, shape(skirt ? [[-14, -46, 2], [14, -46, 2], [23, -22, 5], [-23, -22, 5]]
    : [[-16, -42, 2], [16, -42, 2], [17, -24, 3], [1, -24, 1], [0, -30, 1], [-1, -24, 1], [-17, -24, 3]])],
  [top, shape([[-9, -68, 4], [9, -68, 4], [20, -60, 4], [16, -38, 3], [-16, -38, 3], [-20, -60, 4]])],
  [skin, oval(-53, -114, 14, 18) + oval(39, -114, 14, 18)],
  { part: head, x: -50, y: -155, scale: 0.32 },
]);

export const wavingOmar = waving({ skin: omar.skin, head: omar.curlsBehind, top: '#FFE02F', below: '#96CBDC', shoes: '#A29685' }, -1);
export const wavingGreta = waving({ skin: greta.skin, head: greta.hairBehind, top: '#96CBDC', below: '#96CBDC', shoes: '#EEAAA9', skirt: true }, -1);
export const wavingKen = waving({ skin: ken.skin, head: ken.hairBehind, top: '#E2706E', below: '#A29685', shoes: '#A29685' }, 1);
export const wavingMina = waving({ skin: mina.skin, head: mina.hairBehind, top: '#FFFFFF', below: '#83C241', shoes: '#A29685', skirt: true }, 1);
