/** Guides mark a place on a page: where its sentences stand, or what is there to tap. Nobody sees them, and no finger feels them. */
import { type Box, type Clip, drawing } from '../../stage/index.ts';

export const rectangle = ([x, y, w, h]: Box) => `M${x} ${y}L${x + w} ${y}L${x + w} ${y + h}L${x} ${y + h}Z`;

export const guide = (space: Box): Clip => drawing(space, () => [['rgba(0,0,0,0)', rectangle(space)]]);
