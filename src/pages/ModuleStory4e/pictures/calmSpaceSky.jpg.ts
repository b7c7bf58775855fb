/** The sky that opens when the room fades: as wide as the room, with clouds for Pelko to float on. */
import { block, oval } from '../../../cast/kit.ts';
import { stars } from '../../../pictures/nightSky.ts';
import { sheet } from '../../../pictures/sheet.ts';
import { fadeAbove } from '../../../pictures/upright.ts';

const on = sheet(1800, 768, -388), { draw, down, glow, everywhere } = on;
const night = '#4A4684'; // below the clouds' light; an upright window goes on in it
draw(down(0, 768, [0, '#111A45'], [0.5, '#33408A'], [0.82, '#7C6FB4'], [1, '#C497B8']), everywhere);
stars(on, [-388, 0, 1800, 540], 480);
fadeAbove(on, '#111A45', 90); // the stars come out little by little
glow(530, 360, 420, '#B9C8FF', 0.34, everywhere);

/** A bank of cloud. Its heaps stand closer than they are wide, so that no gap shows between them. */
const bank = (width: number, ...tops: [x: number, y: number][]) =>
  tops.map(([x, y]) => oval(x - width / 2, y, width, 400)).join('') + block(-400, 740, 1424, 780);
draw(down(580, 768, [0, '#8E7DBB'], [1, '#6F5F9E']), bank(300, [-340, 604], [-160, 640], [40, 596], [230, 630], [800, 604], [1000, 636], [1180, 590], [1370, 620]), 0.75);
draw(down(570, 766, [0, '#D3BCDF'], [0.3, '#B39CCB'], [1, night]), bank(330, [-270, 672], [-80, 700], [110, 668], [310, 646], [400, 612], [530, 568], [660, 608], [750, 650], [950, 676], [1130, 702], [1320, 664]));
export default on.svg();
