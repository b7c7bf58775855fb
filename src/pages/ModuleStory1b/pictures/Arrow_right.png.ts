/*
 * The default export is the shared arrow that right() makes.
 */
import { right } from '../../../pictures/arrows.ts';

export default right();
