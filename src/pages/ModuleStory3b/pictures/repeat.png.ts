/** Sing it again! */
import { put } from '../../../cast/kit.ts';
import { round } from '../../../pictures/arrows.ts';
import { button } from '../../../pictures/button.ts';

/**
 * The arrow is put at half of 118 across, and 3.5 above half of 115.
 */
export default button(118, 115, put(round(27, 11), 59, 54));
