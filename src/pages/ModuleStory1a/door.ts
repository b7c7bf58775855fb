/** What the hero runs into: the dark doorway, and the strip of wall beside it behind which he vanishes. */
import { block, fit } from '../../cast/kit.ts';
import { door, wall } from '../../cast/places/school.ts';
import { drawing } from '../../stage/index.ts';

// A hair smaller than the door, or it would show as a dark line round the closed one.
export const Door_Back = drawing([0, 0, 54.1, 93.7], () => [['#A1997C', fit(door(), 0.8, 0.8, 52.5, 92.1)]]);

// Its own point 177.8, 0 lies at 209.45, 207.9 of the school: there it continues the wall without a seam.
export const Door_Cover = drawing([177.8, 0, 38.8, 114.2], () => [[wall(209.45 - 177.8, 207.9), block(177.8, 0, 216.6, 114.2)]]);
