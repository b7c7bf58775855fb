/** The start button: as yellow as the hero's star, and thick enough to press. */
import { block, shape } from '../../../cast/kit.ts';
import { sheet } from '../../../cast/sheet.ts';
import { inscription, word } from '../../../words/lettering.ts';

const { draw, svg } = sheet(255, 116);
draw('#FFFFFF', block(0, 0, 255, 116, 50));
draw('#E39A00', block(8, 8, 247, 108, 43));
draw('#FEDE00', block(8, 8, 247, 97, 43));
draw('#FFF08A', block(46, 15, 209, 21, 3));
draw('#6B3F00', shape([[40, 29, 8], [80, 53, 8], [40, 77, 8]]) + word('title', inscription('ModuleTitle', 'startBtn.png'), 94, 73, { size: 59 }));
export default svg();
