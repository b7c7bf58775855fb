/*
 * Draws a button with words alone, for it passes no sign.
 */
import { button } from './button.ts';

export default button('readMoreBtn.png', 224, 61, [112, 38, 30]);
