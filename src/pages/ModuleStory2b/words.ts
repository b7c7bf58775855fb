/*
 * Sets the sentences of three pages; each line runs from 107 to its own right edge on its
 * baseline, so [753, 82] becomes [107, 753, 82].
 */
import { sentence } from '../../words/lettering.ts';

const at = (...lines: readonly (readonly [to: number, baseline: number])[]) => lines.map(([to, baseline]) => [107, to, baseline] as const);
export const whatIsThat = sentence('ModuleStory2b', 'Page0/narrationGuild', at([753, 82], [736, 121], [325, 160]), 'edges');
export const itFliesOff = sentence('ModuleStory2b', 'Page1/narrationGuild', at([755, 82], [560, 121]), 'edges');
export const itsMine = sentence('ModuleStory2b', 'Page2/textGuide', at([729, 89], [882, 128], [624, 167]), 'edges');
