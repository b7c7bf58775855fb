/*
 * Draws the left arrow once, on import, and exports the result.
 */
import { left } from '../../../pictures/arrows.ts';

export default left();
