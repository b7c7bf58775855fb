/** Panels with a cross of their own, which the page does without. */
import { sidePanel } from '../ModuleHud/sidePanel.ts';
import { aboutPanel, brown, textPanel } from '../ModuleHud/textPanel.ts';
import { logoOnPanel, paragraphs } from '../ModuleHud/words.ts';
import { CloseButton } from './closing.ts';
import { SidePanelContent } from './menu.ts';

export const SidePanel = sidePanel(SidePanelContent, CloseButton);

export const panelBG = textPanel(paragraphs.slice(0, 3).join(''), [brown, logoOnPanel]);
export const AboutPanel = aboutPanel(panelBG, CloseButton);
