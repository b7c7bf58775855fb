/*
 * Prepares this page's guide sentence from three triples of layout numbers.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory4b', 'Page0/textGuide', [[126.2, 906.6, 66], [124.8, 899.2, 107], [118.9, 694.8, 149]]);
