/** What the hero runs into: the dark doorway, and the strip of wall beside it behind which he vanishes. */
import { block, fit } from '../../cast/kit.ts';
import { door, wall } from '../../cast/places/school.ts';
import { drawing } from '../../stage/index.ts';

/** The dark of the hall, right of the jamb. */
const hall = (x: number, y: number) => fit(door(), x + 5.8, y + 0.8, 47.5, 92.1);
// A hair smaller than the door, or it would show as a dark line round the closed one.
export const Door_Back = drawing([0, 0, 54.1, 93.7], () => [['#A1997C', fit(door(), 0.8, 0.8, 52.5, 92.1)], ['#71684F', hall(0, 0)]]);

// Its own point 177.8, 0 lies at 209.45, 207.9 of the school: there it continues the wall without a seam.
export const Door_Cover = drawing([177.8, 0, 38.8, 114.2], () => [
  // it swallows him with every step; before the hall itself it can't be seen
  [{ line: [123.7, 0, 177.8, 0], stops: [[0.1, 'rgba(117,107,81,0)'], [0.45, 'rgba(117,107,81,0.85)'], [0.6, '#756B51']] }, hall(123.7, 20.4)],
  [wall(209.45 - 177.8, 207.9), block(177.8, 0, 216.6, 114.2)],
]);
