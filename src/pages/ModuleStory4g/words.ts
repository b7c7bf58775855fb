/*
 * Sets the goodbye's sentences as outlines, which Page0 fills with white.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory4g', 'Page0/textGuide', [[116.8, 67.8], [116.8, 837, 109.3], [116.8, 150.8], [116.8, 215.8]], 'edges');
