/*
 * Builds the lettering that Page0 fills with white.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory1c', 'Page0/textGuilde', [[118.5, 783.3, 66], [118.5, 738.8, 107], [118.5, 304.8, 148]], 'edges');
