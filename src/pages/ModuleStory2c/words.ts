/*
 * Sets the seven captions of the sign, each on a single line between a left and a right edge, for
 * sign.ts to paint in white.
 */
import { sentence } from '../../words/lettering.ts';

const caption = (where: string, from: number, to: number, baseline = 53.5) => sentence('ModuleStory2c', where, [[from, to, baseline]]);

export const title = caption('iGetTheFeelingTitle (Title)', 96.78, 422.18);
export const frustrated = caption('whoIsFrustrated (Questions frame 0)', 91.35, 432.54);
/**
 * Its baseline is 2.1 higher than the others', and whoIsDis is drawn 72.1 high to go with it.
 */
export const disappointed = caption('whoIsDis (Questions frame 1)', 81.2, 442.59, 51.4);
export const angry = caption('whoIsAng (Questions frame 2)', 136.3, 387.59);
export const excited = caption('whoIsExcited (Questions frame 3)', 125.5, 398.44);
export const scared = caption('whoIsScared (Questions frame 4)', 126.9, 396.99);
export const proud = caption('whoIsProud (Questions frame 5)', 136.05, 387.89);
