/** Fingers on the book itself: buttons, pages, the menu. */
import { block } from './pieces.ts';
import { air, mix } from './synth.ts';

export const tap = () => [block({ pitch: 760 })];

const slide = (pitch: string, seed: number) => [air({ last: 0.42, pitch, focus: 1.5, level: (t) => Math.sin((Math.PI * t) / 0.42) ** 2, seed })];
export const menuOpens = () => slide('0:500 0.42:2600', 1);
export const menuCloses = () => slide('0:2600 0.42:500', 2);

export const pageTurns = () => [mix(
  [0, air({ last: 0.3, pitch: '0:1800 0.18:5200 0.3:2600', focus: 0.8, level: (t) => Math.sin(Math.PI * (t / 0.3) ** 0.8) ** 2 * (0.7 + 0.3 * Math.sin(420 * t)) })],
  [0.25, air({ last: 0.07, pitch: 900, focus: 0.8, level: '0:0.9 0.07:0', seed: 4 })],
)];
