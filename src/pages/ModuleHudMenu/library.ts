/** The menu, laid over a running story. */
import { unseen } from '../../stage/index.ts';

export * from '../ModuleHud/both.ts';
export * from './menu.ts';

export const ParentsPanel = unseen([0, 0, 848, 628]);
export const panelBG = unseen([0, 0, 848, 628]);
export const btnClose = unseen([0, 0, 85.9, 83.3]);
