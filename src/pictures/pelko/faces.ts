/** Pelko's head by itself. */
import { type Expression, hanging, head, upright } from '../../cast/pelko/index.ts';
import { drawing } from '../../stage/index.ts';
import { inHelmet } from './bust.ts';

/**
 * The frame equals the one within inHelmet, which pins the neck to its own spot, so nothing shifts
 * or is cut off. Change both frames together.
 */
const alone = (feeling: Expression) => drawing([-72, -92, 352, 326], () => [inHelmet(head(feeling, true))]);

export const happy = alone({ eyes: [2, 0, 1], mouth: ['laughing', 92, 56], feelers: upright });
export const asleep = alone({ eyes: 'peace', mouth: ['smiling', 40, 16], feelers: hanging });
export const trusting = alone({ eyes: [13, -15, 1.1], mouth: ['smiling', 72, 22], feelers: upright });
