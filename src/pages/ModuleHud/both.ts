/** What the menu and the parents' panel have in common: one folder of pictures, and drawings that neither of them shows any more. */
import { unseen } from '../../stage/index.ts';

export const backBtn = unseen([0, 0, 104, 110]);
export const loading = unseen([0, 0, 1024, 768]);
export const nextBtn = unseen([0, 0, 103, 110]);
export const optionsBtn = unseen([0, 0, 84, 93]);
export const readMoreBtn = unseen([0, 0, 224, 61]);

export const Tween1 = unseen([-51.5, -55, 103, 110]);
export const NextContent = unseen([0, 0, 103, 110]);
export const BackContent = unseen([0, 0, 104, 110]);
export const forwardButton = unseen([-107.1, -2.4, 107.6, 114.7], 19, { normal: 0, press: 1, highlight: 2 });
export const backButton = unseen([0, 0, 104, 110], 60, { normal: 0, press: 1, highlight: 2 });
export const transition = unseen([0, 0, 1024, 768]);
export const readMoreButton = unseen([-111.1, -28.7, 224, 61]);
export const OpenTab = unseen([0, 0, 84, 93]);
export const SidePanel = unseen([0, 0, 539, 768]);
export const AboutPanel = unseen([122.2, 65.7, 848, 628]);
export const CloseButton = unseen([-1.7, -0.8, 85.9, 83.3]);
