/** An upright window goes on above and below a picture in the colour of its edges: whatever is painted there ends in it softly. */
import type { Sheet } from './sheet.ts';

export const fadeAbove = ({ draw, down, everywhere }: Sheet, color: string, to: number): void => draw(down(0, to, [0, color], [1, color, 0]), everywhere);
export const fadeBelow = ({ draw, down, everywhere }: Sheet, color: string, from = 690): void => draw(down(from, 766, [0, color, 0], [1, color]), everywhere);
