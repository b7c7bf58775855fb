/** The menu at the left of the window: seven rows to press, and a tab to close it. */
import {
  HA_Info, HA_ModuleStory1a, HA_ModuleStory2a, HA_ModuleStory3a, HA_ModuleStory4a, HA_ModuleTitle, HA_ReadOff, HA_ReadOn, HA_Start, PG_HasNarration,
} from '../../bridge/index.ts';
import { type Actor, type Clip, clip, later, mounted } from '../../stage/index.ts';
import { centred } from '../ModuleHud/buttons.ts';
import { chapter1Btn, chapter2Btn, chapter3Btn, chapter4Btn, infoBtn, ofSwitch, onSwitch, readTome, titleBtn } from '../ModuleHud/images.ts';
import { sidePanelContent } from '../ModuleHud/sidePanel.ts';
import { btnClose1 } from './closing.ts';

/** A row to press. Its picture is all there is of it. */
const button = (look: Clip, action: () => void): Clip => ({ ...centred(look), scripts: { 0: (me) => { me.whenTapped = action; } } });

export const buttonInfo = button(infoBtn, HA_Info);
export const buttonGotoTitle = button(titleBtn, HA_ModuleTitle);
export const buttonGotoStory1 = button(chapter1Btn, HA_ModuleStory1a);
export const buttonGotoStory2 = button(chapter2Btn, HA_ModuleStory2a);
export const buttonGotoStory3 = button(chapter3Btn, HA_ModuleStory3a);
export const buttonGotoStory4 = button(chapter4Btn, HA_ModuleStory4a);

// Each picture of the switch is named after what a tap on it does.
export const gotoReadOffBtn = mounted(onSwitch);
export const gotoReadOnBtn = mounted(ofSwitch);

const show = (look: Actor, yes: boolean) => { look.own = { alpha: yes ? 1 : 0 }; };

/** Read to me: on when the menu opens, unless the host has said otherwise, and turned by every tap on the row. */
export const readToMeButton = clip({
  space: [0, 0, 398, 87],
  rows: [
    { part: readTome },
    { part: gotoReadOffBtn, name: 'btnReadOn', x: 311, y: 40.5, pin: [54.5, 38.5] },
    { part: gotoReadOnBtn, name: 'btnReadOff', x: 311, y: 40.5, pin: [54.5, 38.5] },
  ],
  scripts: { 0: (row) => {
    const on = row.find('btnReadOn'), off = row.find('btnReadOff');
    let reads = PG_HasNarration();
    const turn = () => { show(on, reads); show(off, !reads); };
    on.pressable = true;
    turn();
    row.whenTapped = () => {
      reads = !reads;
      turn();
      if (reads) HA_ReadOn();
      else HA_ReadOff();
    };
  } },
});

export const SidePanelContent = sidePanelContent({
  info: { part: buttonInfo },
  readToMe: readToMeButton,
  title: buttonGotoTitle,
  stories: [buttonGotoStory1, buttonGotoStory2, buttonGotoStory3, buttonGotoStory4],
});

export const ModuleHudMenu = clip({
  space: [269.5, 384, 269.5, 384],
  rows: [
    { part: SidePanelContent, name: 'menuContent', x: 256.9, y: 406.9, pin: [256.9, 406.9] },
    { part: btnClose1, x: 476.5, y: 80.05, pin: [49.5, 72] },
  ],
  scripts: { 0: (menu) => {
    menu.stop();
    later(1500, HA_Start);
  } },
});
