/** What closes the menu: a tab that the page shows, and a button for the panels that it does without. */
import { HA_Close } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { clip } from '../../stage/index.ts';
import { tapBox } from '../ModuleHud/tapBox.ts';

const close = () => {
  console.log('close');
  HA_Close();
};
export const btnClose1 = tapBox('rgba(220,220,220,0.008)', [0.1, 0.075, 98.9, 143.9], close, [-1, -1, 101, 146]);

export const btnClose = guide([0, 0, 85.9, 83.3]);
export const CloseButton = clip({
  space: [-1.7, -0.8, 85.9, 83.3],
  rows: [{ part: btnClose, name: 'btnClose', x: 41.25, y: 40.8, pin: [43, 41.6] }],
  scripts: { 0: (button) => {
    console.log('btnclose');
    button.find('btnClose').pressable = true;
    button.whenTapped = close;
  } },
});
