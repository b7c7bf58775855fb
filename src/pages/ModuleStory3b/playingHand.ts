/** A hand that plays: three fingers side by side on strings or keys. It fills its box; the fingers point clockwise from the right, by degrees. */
import { fingers } from '../../cast/hands.ts';
import { fitTogether, limb, put } from '../../cast/kit.ts';
import { type Box, type Clip, drawing } from '../../stage/index.ts';

export const playingHand = (box: Box, turn: number, skin: string, creases: string): Clip => drawing(box, () => {
  const palm = limb([[-13, 0, 15], [-3, 0, 22]]), between = [-4, 4].map((y) => limb([[1, y, 1], [13, y, 2]])).join('');
  const [hand, lines] = fitTogether([put(palm + fingers(0, 0, 0), 0, 0, turn), put(between, 0, 0, turn)], ...box);
  return [[skin, hand!], [creases, lines!]];
});
