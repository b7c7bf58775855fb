/** Buttons of the overlays. The round ones that turn the pages grow and shrink to be noticed. */
import { type Clip, clip, mounted } from '../../stage/index.ts';
import { backBtn, loading, nextBtn, optionsBtn, readMoreBtn } from './images.ts';

/** A row of the menu; its middle is its origin. */
export const centred = (look: Clip): Clip => mounted(look, -look.space![2] / 2, -look.space![3] / 2);

export const OpenTab = mounted(optionsBtn);
export const readMoreButton = mounted(readMoreBtn, -111.1, -28.75);
export const transition = mounted(loading);

const labels = { normal: 0, press: 1, highlight: 2 };

export const Tween1 = mounted(nextBtn, -51.5, -55);
export const NextContent = clip({ space: [0, 0, 103, 110], rows: [{ part: Tween1, x: 100, y: 53.2, pin: [48.5, -1.8] }] });
export const forwardButton = clip({
  frames: 19,
  space: [-107.1, -2.4, 107.6, 114.7],
  labels,
  rows: [{ part: NextContent, x: -103, y: 0, moves: {
    1: { x: 2, y: 53, pin: [105, 53], scale: 0.7547 },
    2: { x: -4.6, y: 54.8, pin: [98.4, 54.8], scale: 0.7661 },
    '2-10': { x: -4.55, scale: 1.0427, ease: 'out' },
    '10-18': { x: -4.6, scale: 0.7661, ease: 'in' },
  } }],
});

export const BackContent = mounted(backBtn);
export const backButton = clip({
  frames: 60,
  space: [0, 0, 104, 110],
  labels,
  rows: [{ part: BackContent, x: 52, y: 55, pin: [52, 55], moves: {
    1: { x: 0, y: 0, pin: [0, 0], scale: 0.9118 },
    2: { x: 52, y: 55, pin: [52, 55], scale: 1 },
  } }],
});
