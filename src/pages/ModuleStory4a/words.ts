/*
 * Builds the lettering for the page's sentences and for one speech bubble.
 */
import { sentence, speech } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory4a', 'Page1/textGuide', [[125.6, 616.4, 66], [131.4, 684.6, 107], [123.6, 827.4, 149]]);
export const boast = speech('ModuleStory4a', 'bubble16', 174, [42.3, 77.5]);
