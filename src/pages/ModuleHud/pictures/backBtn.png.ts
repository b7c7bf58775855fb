/*
 * Draws the arrow button that points left, its word below.
 */
import { put } from '../../../cast/kit.ts';
import { arrow, button } from './button.ts';

export default button('backBtn.png', 104, 110, [52, 83, 27], put(arrow(), 52, 40, 180));
