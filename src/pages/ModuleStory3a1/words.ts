/*
 * Sets the lunchtime words by two triples; Page1 colours them.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a1', 'Page1/textGuide', [[118.625, 680.2, 66.5], [123.2, 634.35, 107.9]]);
