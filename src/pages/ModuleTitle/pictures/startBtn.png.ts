/** The button that starts the book. */
import { shape } from '../../../cast/kit.ts';
import { button } from '../../../pictures/button.ts';
import { inscription, word } from '../../../words/lettering.ts';

/**
 * Its tip at 53 is level with the middle of the button's yellow face, which runs from 8 to 97.
 */
const play = shape([[40, 29, 8], [80, 53, 8], [40, 77, 8]]);
export default button(255, 116, play + word('title', inscription('ModuleTitle', 'startBtn.png'), 94, 73, { size: 59 }), 0.37);
