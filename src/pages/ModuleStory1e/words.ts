/*
 * Sets the words of both pages: a guide sentence in two lines for each, and the speech of three
 * bubbles, the last in three lines instead of two.
 */
import { sentence, speech } from '../../words/lettering.ts';

export const heIsSad = sentence('ModuleStory1e', 'Page0/textGuide', [[116.7, 576.4, 66], [116.7, 619.4, 107]], 'edges');
export const tapMina = sentence('ModuleStory1e', 'Page1/textGuide', [[116.7, 538, 66], [116.7, 558.4, 107]], 'edges');
export const whyAlone = speech('ModuleStory1e', 'bubble2/Layer_2', 174, [38.7, 73.7]);
export const iWantToPlay = speech('ModuleStory1e', 'bubble3/Layer_2', 140, [38.7, 73.7]);
export const justAsk = speech('ModuleStory1e', 'bubble4/Layer_2', 200.5, [6, 41, 76]);
