/*
 * Builds the page's sentence and three bubble speeches, each from the page name, a text key and
 * layout numbers.
 */
import { sentence, speech } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3c', 'Page0/textGuide', [[125.4, 631.8, 66.4], [121.75, 622.3, 107.9]]);
export const rosaAsks = speech('ModuleStory3c', 'bubble13', 107.5, [62, 97, 132]);
export const theyAnswer = speech('ModuleStory3c', 'bubble14', 102, [96, 130]);
export const pelkoSays = speech('ModuleStory3c', 'bubble15', 254.1, [32, 67]);
