/** The end. The little ship flies home across the evening sky, and any tap begins the book again. */
import { HA_ModuleTitle } from '../../bridge/index.ts';
import { clip, mounted, picture } from '../../stage/index.ts';
import { spaceship } from './yard.ts';

export const TheEnd = picture('TheEnd.png', 1024, 768);
export const TheEnd_1 = mounted(TheEnd);
export const readAgainBtn = picture('readAgainBtn.png', 260, 87);
export const readAgainBtn_1 = mounted(readAgainBtn);
/**
 * Its origin is its middle, 130 and 43.5 being half of 260 and 87, so a page places it by its
 * centre. Both labelled frames show the same picture.
 */
export const TitleButton = clip({
  frames: 2, space: [-129.3, -42.6, 260, 87], labels: { normal: 0, press: 1 }, rows: [{ part: readAgainBtn_1, x: 0.7, y: 0.9, pin: [130, 43.5] }],
});

/**
 * The ship starts at 836.75, below the 768 of the picture, and ends at -68.6, above its top, so it
 * comes in and leaves out of sight.
 */
export const Page1 = clip({
  frames: 89,
  space: [0, -144.2, 1024, 1049.6],
  rows: [
    { part: TheEnd_1, x: 215.3, y: 89, pin: [215.3, 89] },
    { part: spaceship, x: 168.45, y: 836.75, scale: 0.9757, moves: { '0-88': { x: 308.5, y: -68.6 } } },
    { part: TitleButton, name: 'titleBtn', x: 515.15, y: 431.95 },
  ],
  scripts: {
    // Set on the first frame, so a tap counts during the whole flight.
    0: (page) => { page.whenTapped = HA_ModuleTitle; },
    // Holds the last frame; otherwise the flight would start over.
    88: (page) => page.stop(),
  },
});
