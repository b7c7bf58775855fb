/** Round and round he goes, on a world like a spinning top, and Ken's planets fly. */

import { limb, oval } from '../../../cast/kit.ts';
import { ball, blue, greenPlanet, sun } from '../../../cast/things/planets.ts';
import { chapterCard } from '../../../pictures/cards/chapterCard.ts';
import { world } from '../../../pictures/cards/smallWorld.ts';
import { figure } from '../../../pictures/figure.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { wound } from '../../../pictures/pelko/wound.ts';
import { drawing } from '../../../stage/index.ts';
import { inscription } from '../../../words/lettering.ts';

/**
 * The tilt is in radians, about 41 degrees. Its sine flattens the rings and its cosine lifts them.
 */
const stripes = ['#E2706E', '#FCF1DB', '#5FA9C4', '#FCF1DB'], tilt = 0.72; // we see it a little from above

/** Where each flies, and the tail that it draws behind it. */
const planets = [
  { part: sun, x: 190, y: 398, scale: 0.94, from: [[86, 520, 2], [104, 462, 8]] },
  { part: greenPlanet, x: 846, y: 404, scale: 0.84, turn: -20, from: [[722, 330, 2], [776, 342, 7]] },
  { part: drawing([-38, -38, 76, 76], () => ball(blue, 0, 0, 76)), x: 908, y: 560, from: [[934, 420, 2], [944, 474, 7]] },
] as const;

export default chapterCard(inscription('ModuleStory4a', 'Chapter4Bg.png'), {
  ground({ draw, line, everywhere }) {
    // Goes from the widest ring to the smallest, since each is a filled oval: counting upwards,
    // the big ones would bury the small ones.
    for (let i = 9; i >= 0; i--) {
      // The angle from the pole runs from 0.096 at i = 0 to 1.536 at i = 9, just short of a
      // quarter turn (1.571), so no ring passes the equator.
      const from = (i + 0.6) * 0.16, wide = world.radius * Math.sin(from), high = wide * Math.sin(tilt);
      const middle = world.y - world.radius * Math.cos(from) * Math.cos(tilt);
      // The oval starts at its top left corner, hence centre minus half size, then the doubled
      // halves.
      draw(stripes[i % 4]!, oval(world.x - wide, middle - high, 2 * wide, 2 * high));
    }
    draw(line(180, 880, 560, 640, [0, '#2C174C', 0.3], [1, '#2C174C', 0]), everywhere);
  },
  near(on) {
    for (const { part, from, ...place } of planets) {
      // The tail widens from 2 to 14 and ends at the planet's own place, so the planet, drawn
      // next, covers its blunt end.
      on.draw('#FFFFFF', limb([...from, [place.x, place.y, 14]]), 0.55);
      figure(on, part, place);
    }
    // Drawn after the loop, so he lies over planets and tails.
    figure(on, wound, { x: 528, y: 462, pin: neck, scale: 0.76, turn: -5 });
  },
});
