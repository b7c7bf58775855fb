import { sentence, speech } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory3c', 'Page0/textGuide', [[125.4, 631.8, 66.4], [121.75, 622.3, 107.9]]);
export const rosaAsks = speech('ModuleStory3c', 'bubble13', 107.5, [58.2, 91.4, 124.6]);
export const theyAnswer = speech('ModuleStory3c', 'bubble14', 107.5, [95.1, 128.4]);
export const pelkoSays = speech('ModuleStory3c', 'bubble15', 254.1, [30.6, 63.8]);
