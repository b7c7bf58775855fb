/*
 * Draws the arrow that points straight right, with the default settings.
 */
import { straightRight } from '../../../pictures/arrows.ts';

export default straightRight();
