/** Guides mark a place on a page: where its sentences stand, or what is there to tap. Nobody sees them, and no finger feels them. */
import { type Box, type Clip, drawing } from '../../stage/index.ts';
import { rectangle } from '../kit.ts';

export const guide = (space: Box): Clip => drawing(space, () => [['rgba(0,0,0,0)', rectangle(space)]]);
