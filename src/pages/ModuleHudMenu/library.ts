/** The menu, laid over a running story. The library lists the parents' panel, too. */
export {
  BackContent, backButton, forwardButton, NextContent, OpenTab, readMoreButton, transition, Tween1,
} from '../ModuleHud/buttons.ts';
export * from '../ModuleHud/images.ts';
export { PanelBg2 } from '../ModuleHud/sidePanel.ts';
export * from './closing.ts';
export * from './menu.ts';
export * from './panels.ts';
