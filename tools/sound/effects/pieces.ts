/** Ready pieces of effects. A new effect is three or four lines of them. */
import { rate, treat } from '../finish/channels.ts';
import { air, type Line, line, mix, type Part, scatter, struck, tone } from './synth.ts';

/** A touch of the room it happens in. */
export const room = (sound: Float64Array, size = 12) => treat([sound], rate, `pad 0 0.4 reverb ${size} 50 ${size * 2} 100 0 -2 channels 1`);

/**
 * With the defaults the pitch climbs from 350 to 2600 at 0.3 seconds and ends at 455. A low above
 * high turns the sweep round.
 */
export const whoosh = ({ last = 0.6, low = 350, high = 2600, top = 0.5 }) => air({
  last,
  focus: 1.6,
  pitch: `0:${low} ${last * top}:${high} ${last}:${low * 1.3}`,
  // The exponent bends time so that the loudest moment falls on top: for 0.8 it is about 3.1, and
  // 0.8 to that power is 0.5, the crest of the sine. So top must lie between 0 and 1, both
  // excluded.
  level: (t) => Math.sin(Math.PI * (t / last) ** (Math.log(0.5) / Math.log(top))) ** 2,
});

/**
 * The pitch drops to its resting place within 0.05 seconds, so last must be longer than that. With
 * the defaults it goes 165, 75, 60. The noise on top is over after 0.07 seconds, however long the
 * tone is.
 */
export const thump = ({ pitch = 75, last = 0.4, seed = 1 } = {}) => mix(
  [0, tone({ last, pitch: `0:${pitch * 2.2} 0.05:${pitch} ${last}:${pitch * 0.8}`, level: (t) => Math.exp((-t * 5) / last) * Math.min(1, t * 700), tint: [1, 0.3, 0.12] })],
  [0, air({ last: 0.07, pitch: 420, focus: 0.6, level: '0:0.8 0.07:0', seed })],
);

/** Boing: a wobble that calms down while the pitch climbs or falls. */
export function spring({ last = 0.6, from = 170, to = 420, wobble = 0.3, speed = 17 }) {
  // Read once here rather than at each call of pitch below.
  const climb = line(`0:${from} ${last}:${to}`);
  return tone({
    last,
    tint: [1, 0.55, 0.3, 0.22, 0.12, 0.08],
    // The wobble starts at its full share and has shrunk to about a twentieth at the end, as
    // exp(-3) is 0.05: from 30 percent to 1.5.
    pitch: (t) => climb(t) * (1 + wobble * Math.exp((-3 * t) / last) * Math.sin(2 * Math.PI * speed * t)),
    // Three factors: a rise within 5 milliseconds, the decay, and a fade over the last 0.04
    // seconds. The decay alone would still leave 7 percent at the end, and the sound would break
    // off with a click.
    level: (t) => Math.min(1, t * 200) * Math.exp((-2.6 * t) / last) * Math.min(1, (last - t) * 25),
  });
}

/**
 * The level may be a number, a text of points or a function; line() makes a function of it, read
 * once for each grain. A grain keeps that level for its 6 milliseconds, so the curve shapes the
 * whole fan, not the single grain.
 */
export const grains = ({ last, often, level, seed }: { last: number; often: Line; level: Line; seed: number }) => scatter({ last, often, seed, each: (random, t) =>
  air({ last: 0.006, pitch: 2500 + 5000 * random(), focus: 2, level: line(level)(t), seed: 1 + random() * 1e6 }) });

/** Sand: a soft blow, a fan of grains, a trickle. */
export const sand = ({ last = 1.4, seed = 3 }) => mix(
  [0, thump({ pitch: 62, last: 0.3 }), 0.9],
  [0, air({ last: 0.5, pitch: '0:900 0.08:3200 0.5:1800', focus: 0.6, level: '0:0 0.02:0.8 0.15:0.35 0.5:0', seed })],
  [0.03, grains({ last: last - 0.1, often: `0:900 0.25:500 ${last}:25`, level: (t) => 0.9 * Math.exp((-2.4 * t) / last), seed }), 0.8],
);

/** A cork leaves its bottle. */
export const pop = ({ pitch = 420 }) => tone({ last: 0.14, pitch: `0:${pitch} 0.06:${pitch * 2.2}`, level: (t) => Math.min(1, t * 250) * Math.exp(-t * 38), tint: [1, 0.35, 0.1] });

const glass = '1:1:0.35 2.76:0.5:0.2 5.4:0.28:0.1 8.9:0.1:0.05';
/**
 * Each note starts a little after the last and somewhat louder: with seven pitches the gains go
 * from 0.5 to about 0.84.
 */
export const sparkle = ({ pitches = [1568, 1760, 2093, 2349, 2637, 3136, 3520], every = 0.055 } = {}) =>
  mix(...pitches.map((pitch, n): Part => [n * every, struck({ pitch, modes: glass, click: 0.05 }), 0.5 + 0.4 * (n / pitches.length)]));

const wood = '1:1:0.035 2.57:0.6:0.022 4.95:0.35:0.012 7.9:0.15:0.006';
/**
 * The thump gives the knock a body, a fifth of the pitch: 152 under a tap of 760.
 */
export const block = ({ pitch = 620, seed = 1 }) => mix([0, struck({ pitch, modes: wood, click: 0.6, seed })], [0, thump({ pitch: pitch / 5, last: 0.08, seed }), 0.25]);

const metal = '1:0.7:0.5 1.47:0.6:0.4 2.09:0.6:0.45 2.56:0.5:0.3 3.39:0.45:0.3 4.71:0.35:0.2 6.3:0.25:0.15';
export const clang = ({ pitch = 420, seed = 1 }) => struck({ pitch, modes: metal, click: 0.8, seed });

/**
 * The points of both texts stay in order of time only while last is above 0.1.
 */
export const steam = ({ last = 1.2 }) => mix(
  [0, air({ last, pitch: `0:2500 0.1:6500 ${last}:4200`, focus: 0.6, level: `0:0 0.03:1 ${last * 0.4}:0.55 ${last}:0`, seed: 2 })],
  [0, air({ last, pitch: 900, level: `0:0 0.05:0.35 ${last}:0`, seed: 3 })],
);

/** One bite: a crunch, then a wet chew. */
export const bite = ({ seed = 1 }) => mix(
  [0, scatter({ last: 0.09, often: 260, seed, each: (random) => air({ last: 0.012, pitch: 900 + 2600 * random(), focus: 2.5, level: '0:1.2 0.012:0', seed: 1 + random() * 1e6 }) })],
  [0.1, air({ last: 0.13, pitch: '0:500 0.06:1250 0.13:600', focus: 4, level: (t) => Math.sin((Math.PI * t) / 0.13) ** 2 * 0.8, seed: seed + 9 })],
);

/** Things come down: wood and metal at once. */
export const crash = (seed: number) => mix(
  [0, thump({ pitch: 95, last: 0.4 }), 0.8],
  [0, clang({ pitch: 310, seed }), 0.35],
  [0.04, clang({ pitch: 520, seed: seed + 1 }), 0.25],
  [0.01, block({ pitch: 210 })],
  [0.09, block({ pitch: 290 }), 0.8],
  [0, air({ last: 0.5, pitch: 2400, focus: 0.5, level: (t) => 0.9 * Math.exp(-t * 11), seed })],
);
