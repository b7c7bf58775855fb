/*
 * Sets the page's guide sentence from three line entries and one bubble's speech from one.
 */
import { sentence, speech } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory1d', 'Page0/textGuide', [[104.8, 786.8, 63], [104.8, 754, 104], [104.8, 793.8, 145]], 'edges');
export const hello = speech('ModuleStory1d', 'bubble1/Layer_2', 128.6, [56.5]);
