/** The menu as this library lists it: only its looks, nothing here can be pressed. */
import { guide } from '../../cast/things/guide.ts';
import { clip, mounted } from '../../stage/index.ts';
import { centred } from '../ModuleHud/buttons.ts';
import { chapter1Btn, chapter2Btn, chapter3Btn, chapter4Btn, infoBtn, ofSwitch, onSwitch, readTome, titleBtn } from '../ModuleHud/images.ts';
import { sidePanel, sidePanelContent } from '../ModuleHud/sidePanel.ts';
import { aboutPanel } from '../ModuleHud/textPanel.ts';
import { panelBG } from './panel.ts';

export const infoBtn_1 = mounted(infoBtn);
/**
 * The space starts at minus half of 398 by 86 and the pin is the picture's middle, so the clip's
 * own point 0, 0 is the centre of the row.
 */
export const buttonInfo = clip({ space: [-199, -43, 398, 86], rows: [{ part: infoBtn_1, x: 0, y: 0, pin: [199, 43] }] });
export const buttonGotoTitle = centred(titleBtn);
export const buttonGotoStory1 = centred(chapter1Btn);
export const buttonGotoStory2 = centred(chapter2Btn);
export const buttonGotoStory3 = centred(chapter3Btn);
export const buttonGotoStory4 = centred(chapter4Btn);

/**
 * Frames 0 and 1 show the switch on, 2 and 3 show it off, and the labels mark where each pair
 * begins. The row beneath has no frames named and stays throughout.
 */
export const readToMeButton = clip({
  frames: 4,
  space: [0, 0, 398, 87],
  labels: { readon: 0, readoff: 2 },
  rows: [{ part: readTome }, { part: onSwitch, on: '0-1', x: 256.3, y: 1.1 }, { part: ofSwitch, on: '2-3', x: 256.25, y: 0.7 }],
});

/**
 * The info row is the bare mounted picture, so it brings its own pin at the middle; the title and
 * the stories are centred already.
 */
export const SidePanelContent = sidePanelContent({
  info: { part: infoBtn_1, name: 'buttonInfo', pin: [199, 43] },
  readToMe: readToMeButton,
  title: buttonGotoTitle,
  stories: [buttonGotoStory1, buttonGotoStory2, buttonGotoStory3, buttonGotoStory4],
});

export const CloseButton = guide([-1.7, -0.8, 85.9, 83.3]);
export const SidePanel = sidePanel(SidePanelContent, CloseButton);
export const AboutPanel = aboutPanel(panelBG, CloseButton);
