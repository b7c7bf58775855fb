/** What Pelko does: he floats, leaps, dives and eats. */
import { bite, grains, pop, room, sand, sparkle, spring, whoosh } from './pieces.ts';
import { air, mix, type Part, throat, tone } from './synth.ts';

const floating = (last: number) => mix(
  [0, tone({
    last,
    // The pitch rises from 410 to about 566 halfway and sinks back, while a tremble of 3.5 percent
    // runs over it eight times a second.
    pitch: (t) => 410 * (1 + 0.38 * Math.sin((Math.PI * t) / last)) * (1 + 0.035 * Math.sin(2 * Math.PI * 8 * t)),
    // The power of 0.6 widens the arch: the sound is up sooner and stays longer than with a plain
    // sine.
    level: (t) => Math.sin((Math.PI * t) / last) ** 0.6 * 0.5,
    tint: [1, 0.2, 0.12],
  })],
  [0, whoosh({ last, low: 480, high: 2100 }), 0.5],
);
export const hover = () => room(floating(1));
export const longHover = () => room(floating(1.9));

export const jump = () => room(mix([0, spring({ last: 0.5, from: 190, to: 560 })], [0.06, whoosh({ last: 0.4, low: 600, high: 2400 }), 0.25]));
export const hop = () => room(spring({ last: 0.32, from: 260, to: 620, wobble: 0.2, speed: 22 }));
/**
 * Here low is above high, so the whoosh falls first. It is loudest at 0.28 * 0.8, about 0.22
 * seconds, just when the sand sets in.
 */
export const dive = () => room(mix([0, whoosh({ last: 0.28, low: 2400, high: 900, top: 0.8 }), 0.4], [0.22, sand({ last: 1.3 })]), 6);
export const popUp = () => room(mix([0, sand({ last: 1 }), 0.8], [0.05, spring({ last: 0.45, from: 150, to: 480 }), 0.6]), 6);
export const swipe = () => [whoosh({ last: 0.34, low: 500, high: 4200, top: 0.6 })];

/** He pulls with all his might: dry sand gives way under something smooth, a little more each time. */
const tug = (n: number) => mix(
  [0, air({ last: 0.34, pitch: `0:${380 + 90 * n} 0.24:${900 + 260 * n} 0.34:${600 + 90 * n}`, focus: 2.5, level: '0:0 0.07:0.5 0.22:1 0.34:0', seed: n + 2 })],
  [0.04, grains({ last: 0.28, often: '0:150 0.2:700 0.28:100', level: 0.3, seed: n + 5 })],
);
/**
 * A tug lasts 0.34 seconds and the next begins after 0.42, so they stay apart. Their gains grow
 * from 0.7 to 1, and the last is over at 1.18, before the pop at 1.3.
 */
export const rocketPull = () => room(mix(
  ...[0, 0.42, 0.84].map((at, n): Part => [at, tug(n), 0.7 + 0.15 * n]),
  [1.3, pop({ pitch: 420 }), 0.9],
  [1.38, sparkle({ pitches: [1568, 2093, 2637, 3136], every: 0.05 }), 0.3],
));

/**
 * Seeds lie 13 apart because a bite also uses its seed plus 9: no two noises get the same one. The
 * swallow waits until the last bite has ended, at about 2.33.
 */
export const munch = () => room(mix(
  ...[0, 0.3, 0.58, 0.9, 1.2, 1.52, 1.8, 2.1].map((at, n): Part => [at, bite({ seed: n * 13 + 1 }), n % 3 ? 0.8 : 1]),
  [2.45, throat({ last: 0.16, pitch: '0:170 0.16:110', first: '0:500 0.16:280', second: 900, level: (t) => Math.sin((Math.PI * t) / 0.16) }), 0.5],
), 6);

/** Three bursts, from left to right. */
export function sharing() {
  const bursts = [1, 1.122, 1.335].map((up) => sparkle({ pitches: [2093, 2637, 3136].map((pitch) => pitch * up), every: 0.045 }));
  // One row of gains for each side. Two channels are returned as they are, since room() takes a
  // single sound and gives back one channel.
  return [[1, 0.7, 0.3], [0.3, 0.7, 1]].map((gains) => mix(...bursts.map((burst, n): Part => [n * 0.28, burst, gains[n]])));
}
