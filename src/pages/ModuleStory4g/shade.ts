/** The sun stands behind the school: little of its light falls on the front. */
import type { Tint } from '../../stage/index.ts';

export const shaded: Tint = ['#000000', 0.18];
