/** The menu at the left of the window: seven rows to press, and a tab to close it. */
import {
  HA_Close, HA_Info, HA_ModuleStory1a, HA_ModuleStory2a, HA_ModuleStory3a, HA_ModuleStory4a, HA_ModuleTitle, HA_ReadOff, HA_ReadOn, HA_Start,
} from '../../bridge/index.ts';
import { type Actor, type Clip, clip, picture } from '../../stage/index.ts';
import { tapBox } from '../ModuleHud/tapBox.ts';
import { caption, heading } from './words.ts';

export const optionsPanel = picture('optionsPanel.png', 539, 768);
export const infoBtn = picture('infoBtn.png', 398, 86);
export const readTome = picture('readTome.png', 398, 87);
export const onSwitch = picture('onSwitch.png', 109, 77);
export const ofSwitch = picture('ofSwitch.png', 109, 77);
export const titleBtn = picture('titleBtn.png', 398, 86);
export const chapter1Btn = picture('chapter1Btn.png', 398, 86);
export const chapter2Btn = picture('chapter2Btn.png', 398, 87);
export const chapter3Btn = picture('chapter3Btn.png', 398, 87);
export const chapter4Btn = picture('chapter4Btn.png', 398, 86);

/** A row to press. Its picture is all there is of it; its middle is its origin. */
function button(look: Clip, action: () => void): Clip {
  const [, , width, height] = look.space!;
  return clip({
    space: [-width / 2, -height / 2, width, height],
    rows: [{ part: look, x: -width / 2, y: -height / 2 }],
    scripts: { 0: (me) => { me.whenTapped = action; } },
  });
}
export const buttonInfo = button(infoBtn, HA_Info);
export const buttonGotoTitle = button(titleBtn, HA_ModuleTitle);
export const buttonGotoStory1 = button(chapter1Btn, HA_ModuleStory1a);
export const buttonGotoStory2 = button(chapter2Btn, HA_ModuleStory2a);
export const buttonGotoStory3 = button(chapter3Btn, HA_ModuleStory3a);
export const buttonGotoStory4 = button(chapter4Btn, HA_ModuleStory4a);

// Each picture of the switch is named after what a tap on it does.
export const gotoReadOffBtn = clip({ space: [0, 0, 109, 77], rows: [{ part: onSwitch }] });
export const gotoReadOnBtn = clip({ space: [0, 0, 109, 77], rows: [{ part: ofSwitch }] });

const show = (look: Actor, yes: boolean) => { look.own = { alpha: yes ? 1 : 0 }; };

/** Read to me: on when the menu opens, and turned by every tap on the row. */
export const readToMeButton = clip({
  space: [0, 0, 398, 87],
  rows: [
    { part: readTome },
    { part: gotoReadOffBtn, name: 'btnReadOn', x: 311, y: 40.5, pin: [54.5, 38.5] },
    { part: gotoReadOnBtn, name: 'btnReadOff', x: 311, y: 40.5, pin: [54.5, 38.5] },
  ],
  scripts: { 0: (row) => {
    const on = row.find('btnReadOn'), off = row.find('btnReadOff');
    let reads = true;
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

export const PanelBg2 = clip({ space: [0, 0, 539, 768], rows: [{ part: optionsPanel }, ['#725400', heading], ['#725400', caption]] });

export const SidePanelContent = clip({
  space: [0, 0, 539, 768],
  rows: [
    { part: PanelBg2, x: 269.5, y: 384, pin: [269.5, 384] },
    { part: readToMeButton, x: 169.4, y: 187, pin: [158.3, 25.4] },
    { part: buttonGotoStory4, x: 210.1, y: 714.75 },
    { part: buttonGotoStory3, x: 210.1, y: 627.05 },
    { part: buttonGotoStory2, x: 210.1, y: 539.4 },
    { part: buttonGotoStory1, x: 210.1, y: 451.75 },
    { part: buttonGotoTitle, x: 210.1, y: 364.1 },
    { part: buttonInfo, x: 210.1, y: 118.6 },
  ],
});

export const btnClose1 = tapBox('rgba(220,220,220,0.008)', [0.1, 0.075, 98.9, 143.9], () => {
  console.log('close');
  HA_Close();
}, [-1, -1, 101, 146]);

export const ModuleHudMenu = clip({
  space: [269.5, 384, 269.5, 384],
  rows: [
    { part: SidePanelContent, name: 'menuContent', x: 256.9, y: 406.9, pin: [256.9, 406.9] },
    { part: btnClose1, x: 476.5, y: 80.05, pin: [49.5, 72] },
  ],
  scripts: { 0: (menu) => {
    menu.stop();
    setTimeout(HA_Start, 1500);
  } },
});
