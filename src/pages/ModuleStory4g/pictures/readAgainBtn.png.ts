/** Back to the cover: the last button looks like the first. */
import { put } from '../../../cast/kit.ts';
import { round } from '../../../pictures/arrows.ts';
import { button } from '../../../pictures/button.ts';
import { inscription, word } from '../../../words/lettering.ts';

export default button(260, 87, put(round(14, 6.4), 43, 41) + word('title', inscription('ModuleStory4g', 'readAgainBtn.png'), 68, 53, { size: 33 }), 0.37);
