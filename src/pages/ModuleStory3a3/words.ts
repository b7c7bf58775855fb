/*
 * Sets this page's sentence in two lines, 41.5 apart.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a3', 'Page3/textGuide', [[126, 515, 66], [122, 546, 107.5]]);
