/** The panel for parents and educators. The library lists the menu's drawings, too. */
export {
  BackContent, backButton, forwardButton, NextContent, OpenTab, readMoreButton, transition, Tween1,
} from '../ModuleHud/buttons.ts';
export * from '../ModuleHud/images.ts';
export { PanelBg2 } from '../ModuleHud/sidePanel.ts';
export * from './menu.ts';
export * from './panel.ts';
