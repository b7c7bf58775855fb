/** Pelko boils over, swells and spins, and things fall down. */
import { play } from '../music/play.ts';
import { rate, treat } from '../finish/channels.ts';
import { block, clang, crash, room, spring, steam, thump, whoosh } from './pieces.ts';
import { air, mix, type Part, scatter, struck, throat, tone } from './synth.ts';

/** A steam whistle: three pipes and the steam that blows them. */
export const whistle = () => room(mix(
  ...[587, 740, 932].map((pitch, n): Part => [0, tone({
    last: 0.95,
    pitch: `0:${pitch * 0.8} 0.09:${pitch} 0.8:${pitch} 0.95:${pitch * 0.82}`,
    level: '0:0 0.05:0.5 0.8:0.45 0.95:0',
    tint: [1, 0.25, 0.3, 0.1],
  }), 1 - n * 0.2]),
  [0, steam({ last: 1.05 }), 0.5],
));

/** A kettle boils over. */
export const kettle = () => room(mix(
  [0, air({ last: 2.6, pitch: (t) => 190 + 60 * Math.sin(40 * t), focus: 2, level: '0:0 0.3:1 1.9:1.4 2.6:0' }), 1.6],
  [0, throat({ last: 2.2, pitch: '0:70 1.6:125 2.2:90', first: '0:350 1.6:680 2.2:420', second: 1200, level: '0:0 0.3:0.4 1.7:0.8 2.2:0', rough: 0.7 })],
  [0.1, scatter({ last: 2.1, often: '0:8 1.6:24 2.1:10', seed: 12, each: (random) => struck({ pitch: 950 + 250 * random(), modes: '1:1:0.03 1.6:0.6:0.03 2.9:0.4:0.02', click: 0.6 }) }), 0.3],
  [0.9, steam({ last: 1.7 }), 0.7],
));

/** A growl squeezed into a balloon that will not burst: the rubber squeals under the fingers, higher each time. */
export const swelling = () => room(mix(
  [0, throat({ last: 2, pitch: (t) => (95 + 60 * t + 25 * t * t) * (1 + 0.1 * Math.sin(80 * t)), first: (t) => 380 + 220 * t, second: (t) => 1300 + 300 * t, level: '0:0 0.1:0.7 1.8:1 2:0', rough: 0.5 })],
  ...[0.35, 0.8, 1.2, 1.55].map((at, n): Part => [at, squeal(620 + 190 * n), 0.3]),
  [1.95, spring({ last: 0.6, from: 420, to: 150, wobble: 0.35 }), 0.45],
));
const squeal = (pitch: number) => tone({
  last: 0.3,
  pitch: (t) => pitch * (1 + 1.4 * t + 0.05 * Math.sin(2 * Math.PI * 31 * t)),
  level: (t) => Math.sin((Math.PI * t) / 0.3) ** 0.5 * (0.7 + 0.3 * Math.sin(2 * Math.PI * 47 * t)),
  tint: [1, 0.7, 0.55, 0.4, 0.25, 0.15],
});

export const flyingTable = () => room(mix(
  [0, thump({ pitch: 130 }), 0.8],
  [0.01, block({ pitch: 300 })],
  [0.05, whoosh({ last: 0.75, low: 300, high: 1900, top: 0.3 }), 0.8],
  [0.95, treat([mix([0, thump({ pitch: 110, last: 0.4 }), 0.7], ...bounces(0.01, 310, 0.16, 5), ...bounces(0.06, 420, 0.12, 4))], rate, 'lowpass 2200')[0]!, 0.8],
), 30);

/** Something hard comes down and hops, lower and quicker each time. */
const bounces = (at: number, pitch: number, first: number, count: number) => Array.from({ length: count }, (_, n): Part =>
  [at + (first * (1 - 0.6 ** n)) / 0.4, block({ pitch: pitch * (1 + 0.03 * (n % 3)), seed: n + 1 }), 0.55 ** n]);

/** Seven pencils, each light and hard, on a floor some way off. */
export const pencils = () => room(mix(...[1500, 2100, 1700, 2500, 1350, 1900, 2300].flatMap((pitch, n) => bounces(n * 0.1 + (n % 3) * 0.05, pitch, 0.13 - n * 0.006, 7))), 40);

/** Two on the table, three on the floor; each hops once. */
export const blocks = () => room(mix(...[[0, 690], [0.13, 610], [0.42, 430], [0.53, 470], [0.68, 400]].flatMap(([at, pitch], n): Part[] => [
  [at!, block({ pitch: pitch!, seed: n + 1 })],
  [at!, thump({ pitch: pitch! / 5, last: 0.12 }), 0.35],
  [at! + 0.11 + n * 0.012, block({ pitch: pitch! * 1.04, seed: n + 9 }), 0.4],
  [at! + 0.19 + n * 0.015, block({ pitch: pitch! * 0.98, seed: n + 17 }), 0.15],
])));

/** Clockwork lets go: the ratchet turns into a whirl. */
export function spin() {
  const round = (t: number) => Math.sin(2 * Math.PI * (2 * t + 2.2 * t * t));
  return room(mix(
    [0, scatter({ last: 2.1, often: '0:12 1:40 2.1:110', seed: 6, each: (random) => struck({ pitch: 1500 + 200 * random(), modes: '1:1:0.012 2.3:0.6:0.008', click: 0.5 }) }), 0.35],
    [0, air({ last: 2.25, focus: 3, pitch: (t) => (450 + 800 * t) * (1 + 0.4 * round(t)), level: '0:0 0.5:0.5 2.1:1 2.25:0' })],
    [0, tone({ last: 2.25, pitch: (t) => (160 + 200 * t) * (1 + 0.06 * round(t)), level: '0:0 0.5:0.3 2.1:0.5 2.25:0', tint: [1, 0.4, 0.2] })],
  ));
}

export const cymbal = () => play({ bpm: 120, parts: [{ instrument: 'drums', notes: '!crash/4', volume: 120 }] });

/** Wood, wire and rolling balls. */
export const planetsFall = () => room(mix(
  [0, crash(3)],
  [0.12, clang({ pitch: 640, seed: 5 }), 0.25],
  [0.3, clang({ pitch: 880, seed: 6 }), 0.18],
  ...[0, 1, 2].map((n): Part => [0.4 + n * 0.22, rolling(1.9 - n * 0.2, 300 + n * 140, n + 2), 1.6]),
  ...[0.5, 0.74, 0.95, 1.3, 1.75].map((at, n): Part => [at, block({ pitch: 380 + 130 * (n % 3), seed: n + 3 }), 0.45 - n * 0.06]),
), 18);
/** A wooden ball: each turn is heard, and the turns get slower. */
const rolling = (last: number, pitch: number, seed: number) => air({
  last,
  pitch,
  focus: 2,
  level: (t) => Math.min(1, t * 12) * Math.exp(-t * 1.3) * Math.min(1, (last - t) * 8) * (0.55 + 0.45 * Math.sin(2 * Math.PI * (13 - 3 * t) * t)),
  seed,
});
