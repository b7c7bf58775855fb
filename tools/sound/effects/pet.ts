/** The pet with six legs barks. */
import { room } from './pieces.ts';
import { air, mix, throat } from './synth.ts';

/** A small dog's: it starts at once, rough and high, and is over before the mouth has closed. */
const woof = (higher: number) => mix(
  [0, throat({
    last: 0.15,
    rough: 0.65,
    level: (t) => Math.min(1, t * 120) * Math.exp(-t * 9) * Math.min(1, (0.15 - t) * 40),
    pitch: `0:${420 * higher} 0.03:${640 * higher} 0.15:${300 * higher}`,
    first: '0:800 0.03:1250 0.15:700',
    second: '0:1900 0.03:2500 0.15:1700',
  })],
  [0, air({ last: 0.06, pitch: 1900, focus: 0.8, level: '0:0.5 0.06:0' }), 0.4],
);
const squeak = () => throat({ last: 0.26, pitch: (t) => 520 + 130 * Math.sin(38 * t), first: 800, second: 2100, level: (t) => Math.sin((Math.PI * t) / 0.26) * 0.5 });

export const barks = () => room(mix([0, woof(1)], [0.26, woof(1.2)], [0.54, squeak()]));
export const oneBark = () => room(woof(1.1));
