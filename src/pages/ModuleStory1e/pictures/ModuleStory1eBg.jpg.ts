/** Clouds before the sun. One bright patch is left on the sand, and for a while nobody stands in it. */
import { shape } from '../../../cast/kit.ts';
import { cloud } from '../../../pictures/outdoors/clouds.ts';
import { lying } from '../../../pictures/outdoors/ground.ts';
import { grey } from '../../../pictures/outdoors/hours.ts';
import { slide } from '../../../pictures/outdoors/playground.ts';
import { yard } from '../../../pictures/outdoors/yard.ts';
import { sheet } from '../../../pictures/sheet.ts';

const on = sheet(), dull = ['#D5DEDF', '#8FA7B2'] as const;
yard(on, { right: 5.6, back: 4.6, hour: grey, without: slide }); // on a phone it would look out from behind Pelko
// a beam of sunlight, fainter towards its edges
for (const [wide, strength] of [[0, 0.1], [26, 0.08], [52, 0.06]] as const) {
  const light = on.down(250, 664, [0, '#FFF6D8', 0], [0.35, '#FFF6D8', strength], [1, '#FFF6D8', strength]);
  on.draw(light, shape([[290 - wide / 3, 250, 0], [352 + wide / 3, 250, 0], [470 + wide, 664, 0], [112 - wide, 664, 0]]));
}
cloud(on, 40, 226, 2.1, dull, 0.45);
cloud(on, 330, 262, 1.5, dull, 0.4);
cloud(on, 640, 214, 2.3, dull, 0.45);
cloud(on, 980, 250, 1.9, dull, 0.5);
// where the sun comes through, and where it cannot come through the tree
lying(on, 296, 664, 540, '#FFF3CC', 0.85); // wide enough for Mina to stand in it in a phone's window, too
lying(on, 690, 652, 700, '#3F4C48', 0.26);
export default on.svg();
