/** What lies on the floor under somebody's feet. It takes a tap like the rest of them. */
import { drawing } from '../../stage/index.ts';
import { oval } from '../kit.ts';

export const floorShadow = (w: number, h: number) => drawing([0, 0, w, h], () => [['rgba(0,0,0,0.078)', oval(0, 0, w, h)]]);
