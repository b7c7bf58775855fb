import { sentence } from '../../words/lettering.ts';

export const fourHands = sentence('ModuleStory4f', 'Page0/textGuide', [[116.9, 837.2, 67.8], [116.8, 824.4, 109.3], [116.8, 847, 150.8], [116.8, 805, 192.3]], 'edges');
export const together = sentence('ModuleStory4f', 'Page1/textGuide', [[116.9, 880, 67.8], [116.8, 853.6, 109.3], [116.8, 425.6, 150.8]], 'edges');
