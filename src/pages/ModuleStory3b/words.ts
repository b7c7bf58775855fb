/*
 * Each lyric is one sentence of the module on a single span: only the two ends of the span differ,
 * its third number is always 34.5.
 */
import { sentence } from '../../words/lettering.ts';

const sung = (where: string, from: number, to: number) => sentence('ModuleStory3b', where, [[from, to, 34.5]]);

export const grapesAlone = sung('Lyrics1', 268.85, 730.9);
export const halfTheFun = sung('Lyrics2', 235.15, 764.6);
export const passTheBowl = sung('Lyrics3', 157.525, 835.875);
export const everyone = sung('Lyrics3b', 373.925, 619.9);
export const refrain = sung('Lyrics4', 267.075, 727.15);
export const theLastGrape = sung('Lyrics5', 189.525, 791.25);
