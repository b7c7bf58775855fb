/** The glass round the hero's head. Half of it is the shut dome of his ship; `dome.ts` opens it. */
import { drawing, type Fill, type Part, type Place, type Shadow, type Tint } from '../stage/index.ts';
import { fit, oval, shape } from './kit.ts';

export const glow: Shadow = ['#33FFFF', 0, 2, 2];
export const glassTint: Tint = ['#00CCCC', 0.3];
/** The light on all glass, and its bright edge. */
export const shine = 'rgba(255,255,255,0.459)', edge = '#AFECFF';

/** Light cyan, deepest at (x, y), turning white at seven tenths of the radius. */
export const glass = (radius: number, x: number, y: number): Fill =>
  ({ ring: [x, y, radius], stops: [[0, 'rgba(152,233,255,0.69)'], [0.702, 'rgba(255,255,255,0.671)'], [1, 'rgba(255,255,255,0.671)']] });
const clear = glass(232.6, 219.1, 120.25);

export const Alien_Bubble = drawing([0, 0, 329.4, 304.1], () => [[clear, oval(0, 0, 329.4, 304.1, 0.08)]]);

// The upper part of the same bubble. The ship leans it: the base slants here, so that it stands level there.
const half = (height: number) => drawing([0, 0, 329.4, height], () => [[clear, fit(shape([
  [212, 3], [262, 26], [305, 69], [328, 123], [326, 173], [285, 240, 18], [210, 233], [140, 221], [73, 204], [4, 181, 18], [9, 106], [37, 62], [90, 23], [153, 3],
]), 0, 0, 329.4, height)]]);
export const Alien_Bubble_Half = half(240.5);
export const Alien_BubbleHalf = half(246.4); // a little higher

/** The helmet is the bubble twice: a tinted one that shows as a rim, and a glowing one. */
export const helmet = (rim: Partial<Place>, pane: Partial<Place>): [Part, Part] => [
  { part: Alien_Bubble, ...rim, shadow: glow, tint: glassTint },
  { part: Alien_Bubble, ...pane, shadow: glow },
];
