/** Arrows that dart ahead and drift back, over and over: one points down at something, one to the left. */
import { type Box, clip, type Cue, drawing, type Move, picture } from '../../stage/index.ts';

export const arrowLeft2 = picture('arrowLeft2.png', 92, 101);
export const arrowStraightRight = picture('arrowStraightRight.png', 98, 108);
export const ArrowContent = drawing([0, 0, 92, 101], () => [{ part: arrowLeft2 }]);
export const ArrowContent3 = drawing([-90.3, -54.2, 98, 108], () => [{ part: arrowStraightRight, x: -90.3, y: -54.25 }]);

const darting = (space: Box, arrow: Cue, ahead: Move, back: Move) =>
  clip({ frames: 40, space, rows: [{ ...arrow, moves: { '0-18': { ...ahead, ease: 'out' }, '18-39': { ...back, ease: 'in' } } }] });
export const Arrow = darting([-62, -156.8, 135.7, 169], { part: ArrowContent, y: 0.6, turn: -40.9592, pin: [4.5, 89.5] }, { y: -31.9 }, { y: 0.6 });
export const Arrow3 = darting([-110.3, -54.2, 118, 108], { part: ArrowContent3 }, { x: -20 }, { x: 0 });
