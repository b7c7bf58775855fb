/*
 * Sets the menu's heading and caption, placed as in ModuleHud's own words.
 */
import { sentence } from '../../words/lettering.ts';

export const heading = sentence('ModuleHudMenu', 'PanelBg2/heading', [[173.7, 239.7, 59.2]], 'edges');
export const caption = sentence('ModuleHudMenu', 'PanelBg2/caption', [[87.9, 324.4, 296.7]], 'edges');
