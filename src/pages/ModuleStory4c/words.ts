/*
 * Sets the tower page's sentence on four lines, 41.5 units apart.
 */
import { sentence } from '../../words/lettering.ts';

export const sentences = sentence('ModuleStory4c', 'Page0/TextActual', [[11.475, 683.175, 34], [8.875, 677.5, 75.5], [10.875, 648.575, 117], [11.9, 458.8, 158.5]]);
