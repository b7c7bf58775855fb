/*
 * Builds this page's lettering from its name, a path and number rows.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory1b', 'Page0/textGuide', [[121, 69], [122.6, 828, 109], [122.9, 147]]);
