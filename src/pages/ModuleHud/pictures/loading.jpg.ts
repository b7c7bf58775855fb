/** On the way to the next page. */

import { figure } from '../../../pictures/figure.ts';
import { sparkle, stars } from '../../../pictures/nightSky.ts';
import { arriving } from '../../../pictures/pelko/arriving.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { centred, inscription } from '../../../words/lettering.ts';

const on = sheet();
// The order makes the depth: the sky over the whole sheet, the stars, four larger sparkles, and
// then Pelko, so that no star shines through him. The words come last, centred at x 512, which is
// half of 1024.
on.draw(on.down(0, 768, [0, '#141B45'], [0.55, '#2F3F80'], [1, '#7C78AE']), on.everywhere);
stars(on, [0, 0, 1024, 768], 260);
for (const [x, y, size] of [[170, 140, 15], [860, 220, 12], [250, 520, 10], [800, 610, 14]] as const) sparkle(on, x, y, size);
figure(on, arriving, { x: 512, y: 330, pin: neck, scale: 0.9, turn: 8 });
on.draw('#FFFFFF', centred('title', inscription('ModuleHud', 'loading.jpg'), 512, 660, { size: 60 }));
export default on.svg();
