/*
 * Letters two sentences for the pages of ModuleStory4d, each in four lines about 41.5 units apart.
 */
import { sentence } from '../../words/lettering.ts';

export const woundUp = sentence('ModuleStory4d', 'Page0/NeededText', [[2.1, 819.05, 35.9], [2.1, 728.45, 77.4], [2.1, 800.7, 118.9], [2.1, 218, 160.4]], 'edges');
export const sorry = sentence('ModuleStory4d', 'Page1/textGuide', [[116.8, 854.5, 67.9], [116.9, 831.1, 109.4], [116.8, 795.1, 150.8], [116.9, 660.8, 192.3]], 'edges');
