/*
 * Calls sentence once, at load, and shares its result as one constant.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3a5', 'Page5/textGuide', [[125.425, 434.35, 66], [126.65, 359.4, 107.5]]);
