/** The name of the book. Its letters jump for joy, and out of the “k” grows a feeler with a star. */
import { star } from '../../../cast/star.ts';
import { title } from '../../../manuscript.json';
import { sheet } from '../../../pictures/sheet.ts';
import { sticker } from '../../../pictures/sticker.ts';
import { word } from '../../../words/lettering.ts';

const [hello, pelko] = title.split(' ') as [string, string];
const on = sheet(548, 430);

/** Where each letter's left foot stands, and how it leans. */
const set = (text: string, size: number, places: readonly (readonly [x: number, y: number, turn: number])[]) =>
  places.map(([x, y, turn], i) => `<path transform="translate(${x} ${y}) rotate(${turn})" d="${word('title', text[i]!, 0, 0, { size })}"/>`).join('');
const above = set(hello, 188, [[34, 162, -6], [146, 158, 3], [250, 156, -3], [296, 153, 4], [341, 156, 3], [451, 154, 6]]);
const below = set(pelko, 190, [[28, 376, -5], [132, 370, 2], [238, 367, -4], [283, 366, 2], [378, 365, -3], [487, 361, 5]])
  + '<path d="M286.2 275L287.4 241C288.1 220 318 203.2 356 203.2V217C336 217 320.1 229 319.6 243L318.5 275Z"/>'; // as wide as the stem, and in line with it
const tip = `<path d="${star(374, 205, 33)}"/>`;

sticker(on, 29, [above, '#3C93D0', '#2E7CB6'], [below, '#88BC5D', '#6FA344'], [tip, '#FEDE00', '#F2B90F']);
export default on.svg();
