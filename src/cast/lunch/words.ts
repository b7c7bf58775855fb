/*
 * Makes the lettering for four speeches at the lunch, from bubbles 9 to 12 of one story module.
 */
import { speech } from '../../words/lettering.ts';

export const gretaSays = speech('ModuleStory3a1', 'bubble9', 173.9, [41, 77]);
export const rosaAsks = speech('ModuleStory3a1', 'bubble10', 132.5, [46, 81, 116]);
export const pelkoSays = speech('ModuleStory3a1', 'bubble11', 211.6, [57.5]);
export const rosaSuggests = speech('ModuleStory3a1', 'bubble12', 132.5, [51, 86]);
