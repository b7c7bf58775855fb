/** On the way to the next page. */
import { figure } from '../../../cast/figure.ts';
import { sparkle, stars } from '../../../cast/nightSky.ts';
import { sheet } from '../../../cast/sheet.ts';
import { Ship } from '../../../cast/waving.ts';
import { centred, inscription } from '../../../words/lettering.ts';

const on = sheet();
on.draw(on.down(0, 768, [0, '#141B45'], [0.55, '#2F3F80'], [1, '#7C78AE']), on.everywhere);
stars(on, [0, 0, 1024, 768], 260);
for (const [x, y, size] of [[170, 140, 15], [860, 220, 12], [250, 520, 10], [800, 610, 14]] as const) sparkle(on, x, y, size);
figure(on, Ship, { x: 512, y: 320, pin: [197, 200], turn: -6 });
on.draw('#FFFFFF', centred('title', inscription('ModuleHud', 'loading.jpg'), 512, 660, { size: 60 }));
export default on.svg();
