/** The panel for parents and educators, laid over a running story. */
import { HA_CloseInfo } from '../../bridge/index.ts';
import { clip, drawing } from '../../stage/index.ts';
import { tapBox } from '../ModuleHud/tapBox.ts';
import { brown, textPanel } from '../ModuleHud/textPanel.ts';
import { logo, paragraphs } from '../ModuleHud/words.ts';

export const vantola = drawing([0, 0, 196.7, 41.5], () => [[brown, logo]]);
export const panelBG = textPanel(paragraphs.join(''), { part: vantola, x: 388.55, y: 80.7, pin: [98.4, 20.7] });

/** The close mark itself is painted in the panel's picture. */
export const btnClose = tapBox('rgba(114,84,0,0.008)', [0, 0, 88, 124], () => {
  console.log('close info');
  HA_CloseInfo();
});

export const ModuleHudInfo = clip({
  labels: { info: 0 },
  rows: [
    { part: panelBG, x: 427.9, y: 340.2, pin: [339.9, 270.2], scale: 1.134 },
    { part: btnClose, x: 907.65, y: 65.05 },
  ],
});
