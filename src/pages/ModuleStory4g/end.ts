/** The end. The little ship flies home across the evening sky, and any tap begins the book again. */
import { HA_ModuleTitle } from '../../bridge/index.ts';
import { oval } from '../../cast/kit.ts';
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Pelko_Ship_New, spaceship } from './yard.ts';

export const TheEnd = picture('TheEnd.png', 1024, 768);
export const TheEnd_1 = mounted(TheEnd);
export const readAgainBtn = picture('readAgainBtn.png', 260, 87);
export const readAgainBtn_1 = mounted(readAgainBtn);
export const TitleButton = clip({
  frames: 2, space: [-129.3, -42.6, 260, 87], labels: { normal: 0, press: 1 }, rows: [{ part: readAgainBtn_1, x: 0.7, y: 0.9, pin: [130, 43.5] }],
});

/** A light on the edge of his planet, as warm as the one in the school. */
const lamp = drawing([-30, -30, 60, 60], () => [
  [{ ring: [0, 0, 30], stops: [[0, 'rgba(255,227,160,0.95)'], [0.2, 'rgba(255,217,138,0.5)'], [0.5, 'rgba(255,217,138,0.16)'], [1, 'rgba(255,217,138,0)']] },
    oval(-30, -30, 60, 60)],
  ['#FFF6DC', oval(-3.6, -3.6, 7.2, 7.2)],
]);
/** Far away, and very small, he comes home; and there, too, a light goes on. */
const homecoming = clip({ frames: 84, rows: [
  { part: Pelko_Ship_New, on: '6-57', x: 318, y: -16, pin: [97.2, 70.4], scale: 0.24, turn: -8, moves: {
    '6-32': { x: 250, y: 26, scale: 0.17, turn: -14, ease: 'out' }, '32-58': { x: 173, y: 61, scale: 0.04, turn: 0, ease: 'in' },
  } },
  { part: lamp, on: '58-83', x: 173, y: 61, scale: 0, moves: { '58-65': { scale: 1.6, ease: 'out' }, '65-83': { scale: 1.15 } } },
] });

export const Page1 = clip({
  frames: 89,
  space: [0, -144.2, 1024, 1049.6],
  rows: [
    { part: TheEnd_1, x: 215.3, y: 89, pin: [215.3, 89] },
    { part: spaceship, x: 168.45, y: 836.75, scale: 0.9757, moves: { '0-88': { x: 308.5, y: -68.6 } } },
    { part: homecoming, on: 88, once: true },
    { part: TitleButton, name: 'titleBtn', x: 515.15, y: 431.95 },
  ],
  scripts: {
    0: (page) => { page.whenTapped = HA_ModuleTitle; },
    88: (page) => page.stop(),
  },
});
