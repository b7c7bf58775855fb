/** What lies on the ground under the landed ship, and under the hero as he runs. */
import { drawing } from '../stage/index.ts';
import { oval } from './kit.ts';

const shadow = (w: number, h: number) => drawing([0, 0, w, h], () => [['rgba(0,0,0,0.078)', oval(0, 0, w, h)]]);
export const ShipShadow = shadow(182.7, 17.4);
export const runShadow = shadow(43.6, 8);
