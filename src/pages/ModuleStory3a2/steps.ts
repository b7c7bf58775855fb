/** They make room: one after the other they take a step to the right, off the floor, over, and down again. */
import type { Clip, Cue, Move, When } from '../../stage/index.ts';

type Moves = Readonly<Record<When, Move>>;
/** One move after the other, each so many frames long. */
const path = (start: number, ...moves: readonly (readonly [frames: number, ease: 'in' | 'out', to: Move])[]): Moves => {
  let from = start;
  return Object.fromEntries(moves.map(([frames, ease, to]) => {
    const when = `${from}-${from + frames}`;
    from += frames;
    return [when, { ...to, ease }];
  }));
};

export const step = (start: number, up: Move, over: Move, down: Move): Moves => path(start, [5, 'out', up], [6, 'in', over], [6, 'out', down]);

/** Both legs of a child who sets out at that frame; the far one stands here. They touch the floor before the rest of the body has arrived. */
export function legs(far: Clip, near: Clip, x: number, y: number, start: number): Cue[] {
  const common = { scale: 1.0638, skew: [0, 180], still: true } as const, u = x + 20.75, v = y + 5.05;
  return [
    { part: far, x, y, pin: [33.4, 52.3], ...common, moves: path(start,
      [5, 'out', { x: x + 34.9, y: y - 3.5, pin: [33.5, 52.3], scale: [0.8796, 1.1123], skew: [16.9798, 180] }],
      [3, 'in', { x: x + 71.2, y: y - 13.4, scale: [1.0627, 1.0877], skew: [7.7033, 180.1966] }],
      [3, 'out', { x: x + 126.5, y: y + 0.85, pin: [33.4, 52.3], scale: [1.0638, 1.0644], skew: [-49.4456, 132.5917] }],
      [6, 'out', { x: x + 168, y, scale: 1.0638, skew: [0, 180] }]) },
    { part: near, x: u, y: v, pin: [33.1, 52.1], ...common, moves: path(start,
      [5, 'out', { x: u + 54.75, y: v - 15.55, skew: [-19.7337, 160.2663] }],
      [3, 'in', { x: u + 81.3, y: v - 8.25, scale: 1.0633, skew: [-8.0645, 171.9355] }],
      [3, 'out', { x: u + 107.8, y: v - 1.05, scale: 1.0638, skew: [3.2439, 183.2439] }],
      [6, 'out', { x: u + 168, y: v, skew: [0, 180] }]) },
  ];
}
