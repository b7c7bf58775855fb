/** What lies on the floor under somebody's feet. It takes a tap like the rest of them. */
import { type Box, drawing, type Paint } from '../../stage/index.ts';
import { oval } from '../kit.ts';

export const shadow = (...box: Box): Paint => ['rgba(0,0,0,0.078)', oval(...box)];
export const floorShadow = (w: number, h: number) => drawing([0, 0, w, h], () => [shadow(0, 0, w, h)]);
/** Out in the yard it is a little darker. */
export const shadeOnSand = 'rgba(0,0,0,0.09)';
