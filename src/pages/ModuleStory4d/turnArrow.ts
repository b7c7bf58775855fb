/** An arrow that rocks about the key: wind him up! */
import { clip, mounted, picture } from '../../stage/index.ts';

export const Arrow_turn = picture('Arrow_turn.png', 218, 204);
/**
 * The offsets put the origin near the middle of the 218 by 204 picture, so the arrow rocks about
 * that point and not about a corner.
 */
export const TurnArrowContent = mounted(Arrow_turn, -115.15, -104.1);
/**
 * It leans to 7.6939 by frame 9 and is back at 0 by 19, ready to begin again.
 */
export const Instructions = clip({
  frames: 20,
  space: [-135.4, -114.5, 243.3, 231.3],
  rows: [{ part: TurnArrowContent, x: -8, y: 4, moves: {
    '0-4': { turn: 3.2931, scale: 0.9998, ease: 'in' }, '4-9': { turn: 7.6939, scale: 1, ease: 'out' },
    '9-14': { turn: 3.7751, scale: 0.9998, y: 4.05, ease: 'in' }, '14-19': { turn: 0, scale: 1, y: 4, ease: 'out' },
  } }],
});
