/** The pointer, bobbing over what wants to be tapped. */
import { clip, drawing, picture } from '../../stage/index.ts';

export const Arrow_touch = picture('Arrow_touch.png', 145, 95);
export const arrowSymbol = drawing([0, 0, 173.3, 156.2], () => [{ part: Arrow_touch, x: 0, y: 74.8, turn: -31.0461 }]);
/**
 * The pin is half of 173.3 by 156.2, the arrow's middle, so the lean stays inside arrowSymbol.
 */
export const TouchArrowSprite = drawing([-23.1, -1.6, 173.3, 156.2], () => [{ part: arrowSymbol, x: 63.5, y: 76.45, pin: [86.6, 78.1] }]);

/**
 * Frame 9 is the far end, 27 to the right and 13 up; frame 19 is back at the start, so the bobbing
 * repeats without a jump.
 */
export const TouchHere = clip({
  frames: 20,
  space: [-107.2, 4.3, 200.3, 169.2],
  rows: [{ part: TouchArrowSprite, x: 11.9, y: 88.95, pin: [96, 70], moves: {
    '0-4': { x: 23.9, y: 83.15, ease: 'in' }, '4-9': { x: 38.9, y: 75.95, ease: 'out' },
    '9-14': { x: 25.4, y: 82.45, ease: 'in' }, '14-19': { x: 11.9, y: 88.95, ease: 'out' },
  } }],
});
