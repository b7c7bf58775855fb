/** A world of grapes, and one who means to eat it all. */

import { closeGrapes } from '../../../cast/things/grapes.ts';
import { chapterCard } from '../../../pictures/cards/chapterCard.ts';
import { gretas, kens, omars } from '../../../pictures/cards/emptyBowls.ts';
import { stand, world } from '../../../pictures/cards/smallWorld.ts';
import { figure } from '../../../pictures/figure.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { feasting } from '../../../pictures/pelko/feasting.ts';
import type { Sheet } from '../../../pictures/sheet.ts';
import { drawing } from '../../../stage/index.ts';
import { inscription } from '../../../words/lettering.ts';

export default chapterCard(inscription('ModuleStory3a', 'Chapter3bg.png'), {
  horizon(on) {
    for (const [bowl, angle, turn] of [[omars, -46, 34], [kens, -32, 22], [gretas, 38, -28]] as const)
      stand(on, angle, () => figure(on, bowl, { x: 0, y: -60, scale: 0.62, turn }));
    ring(on, 452, 31, 0);
  },
  ground: ({ draw, everywhere }) => draw('#573A85', everywhere),
  near(on) {
    ring(on, 440, 32, 0.5);
    ring(on, 400, 33, 0);
    figure(on, feasting, { x: 512, y: 490, pin: neck, scale: 0.84 });
    ring(on, 350, 35, 0.5);
    ring(on, 306, 37, 0);
    ring(on, 258, 40, 0.5);
  },
});

/** The grapes are heaped up in rings round the middle of the world: the widest is the farthest. Every other grape lies behind its neighbours. */
function ring(on: Sheet, radius: number, size: number, shift: number): void {
  const all = Array.from({ length: 27 }, (_, i) => {
    const turn = ((i - 13 + shift) * 1.82 * size) / radius, out = radius + (i % 5) * 2;
    return [world.x + out * Math.sin(turn), world.y - out * Math.cos(turn), size + (i % 3)] as const;
  });
  figure(on, drawing([0, 0, 1024, 768], () => closeGrapes([...all.filter((_, i) => i % 2), ...all.filter((_, i) => i % 2 === 0)])));
}
