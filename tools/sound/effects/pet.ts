/** The pet with six legs barks. */
import { room } from './pieces.ts';
import { mix, throat } from './synth.ts';

const woof = (higher: number) => throat({
  last: 0.18,
  rough: 0.3,
  level: (t) => Math.sin((Math.PI * t) / 0.18) ** 0.6,
  pitch: `0:${230 * higher} 0.05:${380 * higher} 0.18:${180 * higher}`,
  first: '0:450 0.06:1000 0.18:460',
  second: '0:1100 0.06:2000 0.18:1000',
});
const squeak = () => throat({ last: 0.26, pitch: (t) => 520 + 130 * Math.sin(38 * t), first: 800, second: 2100, level: (t) => Math.sin((Math.PI * t) / 0.26) * 0.5 });

export const barks = () => room(mix([0, woof(1)], [0.26, woof(1.2)], [0.54, squeak()]));
export const oneBark = () => room(woof(1.1));
