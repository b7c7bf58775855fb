/*
 * Sets this page's sentence in three lines, 41.5 apart.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a2', 'Page2/textGuide', [[126.2, 905.7, 66.4], [123.9, 900.7, 107.9], [121.8, 487.3, 149.4]]);
