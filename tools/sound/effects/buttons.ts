/** Fingers on the book itself: buttons, pages, the menu. */
import { block } from './pieces.ts';
import { air, mix, scatter } from './synth.ts';

export const tap = () => [block({ pitch: 760 })];

const slide = (pitch: string, seed: number) => [air({ last: 0.42, pitch, focus: 1.5, level: (t) => Math.sin((Math.PI * t) / 0.42) ** 2, seed })];
export const menuOpens = () => slide('0:500 0.42:2600', 1);
export const menuCloses = () => slide('0:2600 0.42:500', 2);

/** Paper crackles as it bends, pushes the air and falls flat. */
export const pageTurns = () => [mix(
  [0, scatter({ last: 0.34, often: '0:250 0.14:900 0.34:200', seed: 3, each: (random, t) => air({ last: 0.004, pitch: 2200 + 5000 * random(), level: 0.2 + 1.4 * Math.sin((Math.PI * t) / 0.34) ** 3, seed: 1 + random() * 1e6 }) })],
  [0, air({ last: 0.36, pitch: '0:500 0.2:1100 0.36:450', focus: 0.8, level: (t) => Math.sin((Math.PI * t) / 0.36) ** 2 * 0.5 })],
  [0.29, air({ last: 0.1, pitch: 700, focus: 0.8, level: '0:0 0.008:1 0.1:0', seed: 4 }), 2.5],
)];
