/*
 * Sets the lettering for both pages: a sentence takes left edge, right edge and baseline for each
 * line, an answer only its baselines, so [39, 73] gives two lines.
 */
import { sentence, speech } from '../../words/lettering.ts';

const answer = (where: string, baselines: readonly number[]) => speech('ModuleStory1f', where, 184, baselines);

export const sentences = sentence('ModuleStory1f', 'Page0/textGuide', [[116.7, 529.8, 66], [116.7, 631.7, 107]], 'edges');
/**
 * From 48 to 509.8 is 461.8, the width of Text1's box.
 */
export const question = sentence('ModuleStory1f', 'Anim/narraterText2 (Text1)', [[48, 509.8, 61.5]], 'edges');
export const giveMe = answer('bubble5 (Option1)', [39, 73]);
export const canI = answer('bubble6 (Option2)', [39, 73]);
export const makeRoom = answer('bubble7 (Option3)', [57]);
export const mayI = answer('bubble8 (Option4)', [39, 73]);
export const hisTurn = sentence('ModuleStory1f', 'Page1/textGuide', [[116, 602.6, 67], [116, 728.7, 108], [116, 660.4, 149]], 'edges');
