/*
 * Draws the arrow button that points right, its word below.
 */
import { put } from '../../../cast/kit.ts';
import { arrow, button } from './button.ts';

export default button('nextBtn.png', 103, 110, [51.5, 83, 27], put(arrow(), 51.5, 40));
