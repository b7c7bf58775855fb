import { sentence, speech } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a1', 'Page1/textGuide', [[118.625, 680.2, 66.5], [123.2, 634.35, 107.9]]);

/** What they say on the pages that follow. */
export const gretaSays = speech('ModuleStory3a1', 'bubble9', 173.9, [41, 77]);
export const rosaAsks = speech('ModuleStory3a1', 'bubble10', 132.5, [46, 81, 116]);
export const pelkoSays = speech('ModuleStory3a1', 'bubble11', 211.6, [57.5]);
export const rosaSuggests = speech('ModuleStory3a1', 'bubble12', 132.5, [51, 86]);
