/*
 * Draws the menu's button: three level bars above a word.
 */
import { limb } from '../../../cast/kit.ts';
import { button } from './button.ts';

export default button('optionsBtn.png', 84, 93, [42, 70, 21], [21, 33, 45].map((y) => limb([[26, y, 7], [58, y, 7]])).join(''));
