/*
 * Sets the page's one sentence by three triples of numbers.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory2d', 'Page0/textGuide', [[105.4, 854.8, 90.8], [102.4, 833, 129.6], [105.8, 597.4, 168.3]]);
