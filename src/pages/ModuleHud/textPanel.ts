/** The panel for parents and educators, and the same with buttons on it. */
import { type Clip, clip, type Row } from '../../stage/index.ts';
import { readMoreButton } from './buttons.ts';
import { ParentsPanel } from './images.ts';
import { heading } from './words.ts';

export const brown = '#745600';

export const textPanel = (body: string, logo: Row): Clip =>
  clip({ space: [0, 0, 848, 628], rows: [{ part: ParentsPanel }, ['#725400', heading], [brown, body], logo] });

/**
 * The panel fills this space exactly: its pin lands at (462.05, 335.9), so its corner lies at
 * 462.05 - 339.9 = 122.15 and 335.9 - 270.2 = 65.7. The button and the cross are painted over it.
 */
export const aboutPanel = (panel: Clip, close: Clip): Clip => clip({
  space: [122.2, 65.7, 848, 628],
  rows: [
    { part: panel, x: 462.05, y: 335.9, pin: [339.9, 270.2] },
    { part: readMoreButton, x: 521.65, y: 606.9 },
    { part: close, x: 874.1, y: 108.45 },
  ],
});
