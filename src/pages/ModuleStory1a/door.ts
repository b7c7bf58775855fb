/** What the hero runs into: the dark doorway, and the strip of wall beside it behind which he vanishes. */
import { block } from '../../cast/scenery.ts';
import { door, wall } from '../../cast/school.ts';
import { drawing } from '../../stage/clip.ts';

export const Door_Back = drawing([0, 0, 54.1, 93.7], () => [['#A1997C', door()]]);

// Its own point 177.8, 0 lies at 209.45, 207.9 of the school: there it continues the wall without a seam.
export const Door_Cover = drawing([177.8, 0, 38.8, 114.2], () => [[wall(209.45 - 177.8, 207.9), block(177.8, 0, 216.6, 114.2)]]);
