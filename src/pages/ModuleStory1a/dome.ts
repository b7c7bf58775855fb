/** The dome as a flip book of nine sheets, and the same book leafed through from the back. */
import { carry, dome } from '../../cast/places/dome.ts';
import { type Box, clip, type Cue, drawing, flipBook, type Pair } from '../../stage/index.ts';

/** A sheet, and how it lies in the book: its pieces come to lie where the dome has them. */
const sheet = (stage: number, x: number, y: number, pin: Pair, space: Box): Cue =>
  ({ part: drawing(space, () => carry(dome[stage]!, pin[0] - x, pin[1] - y)), x, y, pin });
const sheets = [
  sheet(0, -3.2, 2.1, [55.6, 59.1], [-8, -7, 127, 134]),
  sheet(1, -0.8, -3.4, [46.4, 45.5], [-8, -5.8, 108, 105]),
  sheet(2, -0.8, -2, [46.4, 44.1], [-8, -6.5, 108, 103]),
  sheet(3, -0.8, 0.05, [46.4, 42], [-8, -6.6, 108, 99]),
  sheet(4, -0.8, 12.15, [46.4, 29.9], [-8, -4.9, 108, 73]),
  sheet(5, -0.6, 30.85, [46.1, 11.2], [-7.9, -5.3, 106, 36]),
  sheet(6, -0.65, 34.7, [45, 7.2], [-7.9, -5.6, 104, 28]),
  sheet(7, -0.65, 37, [44, 4.6], [-8, -6.5, 103, 23]),
  sheet(8, -0.85, 37.95, [43.4, 3.6], [-7.8, -6.4, 101, 20]),
] as const;
export const glassOpen1 = sheets[0].part, glassOpen2 = sheets[1].part, glassOpen3 = sheets[2].part;
export const glassOpen4 = sheets[3].part, glassOpen5 = sheets[4].part, glassOpen6 = sheets[5].part;
export const glassOpen7 = sheets[6].part, glassOpen8 = sheets[7].part, glassOpen9 = sheets[8].part;

const book = { frames: 9, space: [-66.8, -64, 126, 134] } as const;
export const GlassOpen = clip({ ...book, rows: flipBook(9, sheets.map((page) => [page])) });
export const GlassClose = clip({ ...book, rows: flipBook(9, [...dome].reverse()) });
