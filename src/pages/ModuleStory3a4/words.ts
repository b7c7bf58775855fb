/*
 * Sets this page's sentence in two lines, 41.5 apart.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a4', 'Page4/textGuide', [[126, 691, 66], [123, 671, 107.5]]);
