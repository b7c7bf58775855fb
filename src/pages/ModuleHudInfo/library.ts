/** The panel for parents and educators, and the menu's drawings as this library lists them. */
import { unseen } from '../../stage/index.ts';

export * from '../ModuleHud/both.ts';
export * from './panel.ts';

const row = (height: number) => [0, 0, 398, height] as const, centred = (height: number) => [-199, -height / 2, 398, height] as const;
export const infoBtn = unseen(row(86));
export const titleBtn = unseen(row(86));
export const readTome = unseen(row(87));
export const onSwitch = unseen([0, 0, 109, 77]);
export const ofSwitch = unseen([0, 0, 109, 77]);
export const chapter1Btn = unseen(row(86));
export const chapter2Btn = unseen(row(87));
export const chapter3Btn = unseen(row(87));
export const chapter4Btn = unseen(row(86));
export const optionsPanel = unseen([0, 0, 539, 768]);

export const infoBtn_1 = unseen(row(86));
export const buttonInfo = unseen(centred(86));
export const buttonGotoTitle = unseen(centred(86));
export const buttonGotoStory1 = unseen(centred(86));
export const buttonGotoStory2 = unseen(centred(87));
export const buttonGotoStory3 = unseen(centred(87));
export const buttonGotoStory4 = unseen(centred(86));
export const readToMeButton = unseen(row(87), 4, { readon: 0, readoff: 2 });
export const PanelBg2 = unseen([0, 0, 539, 768]);
export const SidePanelContent = unseen([0, 0, 539, 768]);
