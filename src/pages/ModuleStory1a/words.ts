/*
 * Supplies the landing page's lettering, which opening.ts paints white.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory1a', 'Page1/textGuide', [[125.8, 720.5, 66], [126.2, 796.2, 107]]);
