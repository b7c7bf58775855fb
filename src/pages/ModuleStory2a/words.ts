/*
 * Hands one narration text and its three rows of numbers to sentence.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory2a', 'Page1/narrationGuild', [[107, 827, 66.5], [107, 890, 105.5], [107, 785.5, 144.2]], 'edges');
