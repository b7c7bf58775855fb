/** A whole world of sand, and one little rocket that everybody wants. */

import * as mina from '../../../cast/children/mina.ts';
import * as omar from '../../../cast/children/omar.ts';
import { limb, oval, put, shape } from '../../../cast/kit.ts';
import { chapterCard } from '../../../pictures/cards/chapterCard.ts';
import { hills, stand } from '../../../pictures/cards/smallWorld.ts';
import { figure } from '../../../pictures/figure.ts';
import { neck } from '../../../pictures/pelko/bust.ts';
import { hugging } from '../../../pictures/pelko/hugging.ts';
import type { Sheet } from '../../../pictures/sheet.ts';
import { inscription } from '../../../words/lettering.ts';

export default chapterCard(inscription('ModuleStory2a', 'Chapter2bg.png'), {
  // The angle turns each head to its place on the curved horizon, so the figure itself is placed
  // at 0, 0. The third value is the height within the head that rests on the edge: a larger one
  // lifts the head further out.
  horizon(on) {
    // two who would like to play, too: they look over the edge, down to their noses
    for (const [head, angle, seen] of [[mina.head('turned', 'cross', [0.9, -0.2]), -35, 178], [omar.head('front', 'cross', [-0.8, 0]), 35, 192]] as const)
      stand(on, angle, () => figure(on, head, { x: 0, y: 0, pin: [156, seen], scale: 0.6 }));
  },
  ground: (on) => hills(on, ['#EBC67C', '#FCEBB8'], ['#E6BF74', '#F3D592'], ['#F0CE86', '#FBE6AE']),
  // The order does the digging: Pelko is painted whole, then the mound goes over his lower part,
  // then the toys on top. The mound's last colour has opacity 0 at 760, so it melts into the
  // ground before its outline ends at 790.
  near(on) {
    figure(on, hugging, { x: 500, y: 476, pin: neck, scale: 0.82 });
    // he has dug himself in
    on.draw(on.down(616, 760, [0, '#FCEBB8'], [0.4, '#F9E2A6'], [1, '#F3D592', 0]),
      shape([[190, 790, 0], [270, 700], [380, 628], [520, 606], [662, 632], [756, 706], [830, 790, 0]]));
    spade(on, 330, 700);
    bucket(on, 690, 712);
  },
});

/**
 * Everything is drawn around 0, 0 and then moved and tilted by -8 together, shadow included. The
 * handle comes before the body, which hides its lower ends.
 */
function bucket({ draw, place }: Sheet, x: number, y: number): void {
  place(x, y, 1, () => {
    draw('#B98C4A', oval(-74, 26, 130, 24), 0.35);
    draw('#FFFFFF', limb([[-36, -26, 6], [-30, -66, 6], [22, -70, 6], [38, -34, 6]]));
    draw('#5FA9C4', shape([[-42, -30, 3], [44, -34, 3], [32, 38, 8], [-24, 40, 8]]));
    draw('#4A90AC', shape([[-42, -30, 3], [-26, -31, 0], [-8, 39.5, 0], [-24, 40, 8]]));
    draw('#96CBDC', oval(-44, -42, 90, 20));
    draw('#3E7F99', oval(-36, -39, 74, 13));
  }, -8);
}
/**
 * Blade and shaft of the shadow are joined into one outline. Painted separately at 0.35, they
 * would be darker where they overlap. The shadow is shifted by -9, 7 from the spade.
 */
function spade({ draw }: Sheet, x: number, y: number): void {
  const lay = (outline: string) => put(outline, x, y, 24);
  draw('#B98C4A', put(oval(-24, -12, 48, 74) + limb([[0, 0, 12], [0, -96, 12]]), x - 9, y + 7, 24), 0.35);
  draw('#C2A484', lay(limb([[0, 0, 11], [0, -92, 11]])));
  draw('#E8706C', lay(limb([[-17, -98, 13], [17, -98, 13]]) + shape([[-20, -6, 6], [20, -6, 6], [22, 30], [0, 52], [-22, 30]])));
}
