/** The heart that beats over somebody who is very fond of something. */
import { clip, drawing, mounted } from '../../stage/index.ts';
import { fit, mirror, shape } from '../kit.ts';

/** Its outline about (0, 0), 21 wide. */
export const heartShape = () => shape(mirror([[0, -5.6, 0], [5.6, -9.4], [10.6, -4.4], [7.4, 4], [0, 10.6, 1]], 0));

export const heart = drawing([0, 0, 38.9, 40.8], () => [
  ['#FF6670', fit(heartShape(), 0, 0, 38.9, 40.8)],
  ['rgba(230,231,231,0.2)', 'M11 8.5C5.5 10.5 5 18 9.6 27', 4],
]);
export const growingHeart = mounted(heart);
/**
 * The space just holds the heart at its largest, in frame 10: 38.9 × 1.3457 is about 52.3 wide,
 * 40.8 × 1.3457 about 54.9 high, and its left edge is 114.5 - 19.4 × 1.3457, about 88.4. A
 * stronger beat needs a larger space. The pin near the heart's middle lets it swell evenly to all
 * sides.
 */
export const beatingHeart = clip({ frames: 20, space: [88.4, 30.3, 52.3, 54.9], rows: [
  { part: growingHeart, x: 114.5, y: 57.65, pin: [19.4, 20.4], scale: 1, moves: {
    '0-5': { x: 114.45, y: 57.7, scale: 1.2121, ease: 'in' }, '5-10': { x: 114.5, y: 57.6, pin: [19.4, 20.3], scale: 1.3457, ease: 'out' },
    '10-15': { y: 57.7, pin: [19.4, 20.4], scale: 1.2121, ease: 'in' }, '15-19': { y: 57.65, scale: 1.0085, ease: 'out' },
  } },
] });
