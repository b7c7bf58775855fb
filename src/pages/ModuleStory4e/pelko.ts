/** Pelko sits in the air, legs crossed, eyes shut, and breathes. */
import { at, hole, limb, mirror, oval, put, shape } from '../../cast/kit.ts';
import { arc, arm, badge, brows, cloth, collar, crease, green, helmet, longFeeler, mouth, shortFeeler, slimFace, slimSuit } from '../../cast/pelko/index.ts';
import { type Clip, clip, type Cue, drawing, inPlace, type Move, type Pair } from '../../stage/index.ts';

const fold = '#64A231', sleeve = '#919578';

/** One breath, in frames: he begins, is full, blows, is empty. Then he rests until the next one. */
type Breath = readonly [begins: number, full: number, blows: number, empty: number];
/** He breathes as he floats up and down. Twice he is heard, from 497 and from 809 on: then he breathes as long as that lasts. */
const breaths = (rows: (breath: Breath) => readonly Cue[]): Cue => ({ part: clip({ frames: 2240, rows: [
  { part: clip({ frames: 160, rows: rows([0, 79, 88, 159]) }), on: ['0-479', '1120-2239'] },
  { part: clip({ frames: 320, rows: rows([17, 115, 129, 237]) }), on: '480-799' },
  { part: clip({ frames: 320, rows: rows([9, 82, 91, 212]) }), on: '800-1119' },
] }) });

/**
 * One state of a part: its size about the pin and, if given, how opaque it is. Without alpha it
 * counts as 1.
 */
interface Air { scale: Pair; alpha?: number }
/** A part of him that fills with air, and empties. */
function breathing(part: Clip, pin: Pair, empty: Air, full: Air): Cue {
  // The defaults serve a missing alpha only; a frame number 0 is not missing and stays 0.
  const mean = (a = 1, b = 1) => (a + b) / 2;
  // The way in and the way out both pass through this middle state, easing in before it and out
  // after it, so he is fastest halfway and stops softly. The chest goes from 0.94, 0.9 through
  // 1.04, 0.99 to 1.14, 1.08. In the quiet breath that is frame 0 to 39 to 79, then he holds until
  // 88, and empties by way of 123 at 159.
  const half: Air = { scale: [mean(empty.scale[0], full.scale[0]), mean(empty.scale[1], full.scale[1])], alpha: mean(empty.alpha, full.alpha) };
  return breaths(([begins, filled, blows, emptied]) => {
    const rising = Math.floor(mean(begins, filled)), falling = Math.floor(mean(blows, emptied));
    return [{ part, x: pin[0], y: pin[1], pin, ...empty, sheer: true, moves: Object.fromEntries<Move>([
      [`${begins}-${rising}`, { ...half, ease: 'in' }], [`${rising}-${filled}`, { ...full, ease: 'out' }],
      [`${blows}-${falling}`, { ...half, ease: 'in' }], [`${falling}-${emptied}`, { ...empty, ease: 'out' }],
    ]) }];
  });
}

// What fills with air, in the units of his whole figure.
const chest = drawing([96, 306, 164, 70], () => [[cloth, shape([[116, 312], [178, 304], [238, 312], [256, 340], [258, 376, 0], [98, 376, 0], [100, 340]])]]);
/**
 * Drawn in the units of the whole figure and scaled about 166, 414, below the hands. The shoulders
 * at 308 therefore rise from about 311 to 297 as he fills, while the hands at 368 move only from
 * about 369 to 363.
 */
const arms = drawing([50, 290, 232, 130], () => {
  // The right arm is the left one mirrored about 166: each pair of x values adds up to 332, as 96
  // and 236 do. Change both lists together.
  const left = arm([[96, 308, 26], [74, 330, 25], [62, 350, 22], [74, 368, 20]], 'relaxed', 1), right = arm([[236, 308, 26], [258, 330, 25], [270, 350, 22], [258, 368, 20]], 'relaxed', -1);
  const under = limb([[68, 382, 1], [74, 402, 3.4], [90, 413, 3.6], [106, 404, 1]]); // sets each hand off from its knee
  return [[green, left.skin + right.skin], [sleeve, left.sleeve + right.sleeve], [fold, left.lines + right.lines + under + put(under, 332, 0, 0, -1)]];
});
/**
 * Mirrored about 162, which is also the pin. The edge at 223 is 61 from there, so it goes from
 * about 48 when he is empty to 66 when he is full.
 */
const cheeks = drawing([94, 212, 138, 104], () => [
  [green, shape(mirror([[162, 210], [206, 214], [222, 240], [223, 264], [207, 290], [184, 305], [162, 308]], 162))],
  ['rgba(255,255,255,0.13)', oval(110, 252, 22, 17) + oval(192, 252, 22, 17)],
]);
const smile = drawing([138, 262, 46, 20], () => mouth('smiling', 161, 272, 44, 14, 3));
/**
 * Both ovals have their middle at 161, 273, the pin that lips uses, so the mouth opens and closes
 * evenly about it. In the quiet breath it shows from 88 to 155, and the smile has the frames
 * before and after.
 */
const blowing = drawing([150, 264, 22, 20], () => [['#6E6452', oval(152, 265, 18, 16)], ['#4A4536', oval(154.4, 267.4, 13.2, 11.2)]]);
/** In through the nose, out through the mouth. */
const lips = breaths(([, , blows, emptied]) => [
  { part: smile, on: [`0-${blows - 1}`, `${emptied - 3}-319`] },
  { part: blowing, on: `${blows}-${emptied - 4}`, x: 161, y: 273, pin: [161, 273], scale: 0.6, moves: Object.fromEntries<Move>([
    [`${blows}-${blows + 10}`, { scale: 1, ease: 'out' }], [`${emptied - 19}-${emptied - 4}`, { scale: 0.6, ease: 'in' }],
  ]) },
]);
/** The light of his helmet, round about it. */
const light = drawing([-46, -30, 420, 420], () => [
  [{ ring: [164, 180, 210], stops: [[0.55, 'rgba(190,246,255,0.46)'], [0.68, 'rgba(190,246,255,0.2)'], [0.84, 'rgba(190,246,255,0.06)'], [1, 'rgba(190,246,255,0)']] },
    oval(-46, -30, 420, 420) + hole(oval(54, 70, 220, 220))],
]);

/**
 * The order of the rows gives the depth: the light lies behind everything, the chest over the
 * suit, the arms over the shins so that the hands rest on the knees, and the cheeks over the face.
 * Light, chest, arms, cheeks and lips each run a timeline of their own, but all get it from
 * breaths, and that keeps them in step. Its 2240 frames outlast the 2149 of the page, so it does
 * not start again in between.
 */
export const pelkoCache = drawing([-8, -7, 343, 436.1], () => {
  // Only the right half is listed; mirror adds the left about 166, so the knee at 302 has its
  // partner at 30.
  const shins = shape(mirror([[166, 374], [222, 362], [276, 374], [302, 400], [276, 421], [214, 424], [166, 416]], 166));
  const eye = arc('peace', 40);
  return [
    breathing(light, [164, 180], { scale: [0.84, 0.84], alpha: 0.3 }, { scale: [1.12, 1.12], alpha: 1 }),
    { part: badge, x: 147.8, y: 336.25, pin: [13.3, 14.1], scale: 0.8118, skew: [-21.982, 158.018] },
    { part: slimSuit, x: 171.45, y: 321.55, pin: [100.8, 56.1], scale: [0.7903, 0.8984], skew: [-21.9037, 166.0721] },
    breathing(chest, [178, 376], { scale: [0.94, 0.9] }, { scale: [1.14, 1.08] }),
    { part: badge, x: 200.55, y: 339, pin: [12.6, 14.1], scale: [0.9108, 1.0722], skew: [16.5897, 27.0905] },
    { part: collar, x: 167.1, y: 290, pin: [109.7, 44.5], scale: [0.7791, 0.9526], skew: [-14.0837, 165.5272] },
    ...helmet(
      { x: 164.35, y: 180.35, pin: [163.8, 151.2], scale: [0.8145, 0.842], skew: [-20.4297, 152.7754] },
      { x: 164.9, y: 182.55, pin: [165.5, 151.7], scale: [0.7818, 0.8085], skew: [-20.4399, 152.7593] },
      [164, 132],
    ),
    [green, shins],
    [fold, limb([[118, 396, 1.4], [166, 404, 4], [218, 418, 1.4]]) + limb([[140, 417, 1.4], [150, 410, 3], [166, 405, 1.4]])],
    breathing(arms, [166, 414], { scale: [0.99, 0.97] }, { scale: [1.05, 1.1] }),
    { part: slimFace, x: 162.05, y: 240.2, pin: [108.4, 111.8], scale: [0.6025, 0.6675], skew: [-0.0576, 3.5517] },
    breathing(cheeks, [162, 256], { scale: [0.78, 0.84] }, { scale: [1.08, 1.02] }),
    { part: shortFeeler, x: 196.25, y: 167.55, pin: [24.6, 55.5], scale: [0.7568, 0.6931], skew: [-23.2599, 160.2141] },
    { part: longFeeler, x: 115.1, y: 197.6, pin: [12.1, 49.5], scale: [0.7283, 0.7235], skew: [42.6728, -143.7957] },
    [crease, at(brows(6, -4, 2, 8), 161, 206, 3, 0.62)],
    [crease, at(eye, 134, 234, 2) + at(eye, 188, 237, 4)],
    lips,
  ];
});
/**
 * PelkoSit pins him at this same point, so change both together. His floating takes 160 frames,
 * like the quiet breath, and he is highest at 79, just when he is full. The stretches in breaths
 * start at multiples of 160 (480, 800, 1120), so the two agree again after the heard breaths.
 */
export const PelkoMeditateLoop = inPlace(pelkoCache, 164, 214.5);
export const pelkoShadowCache = drawing([0, 0, 82.6, 21], () => [['rgba(102,102,102,0.2)', oval(0, 0, 82.6, 21)]]);
/**
 * The point is about the middle of the 82.6 by 21 oval, so the shadow shrinks evenly. It goes from
 * 1.85 to 1.6667 while he rises 20 units, from 141 to 121.
 */
export const PelkoShaddow = inPlace(pelkoShadowCache, 41.2, 10.5);

/** He floats up and down, as slowly as one breathes. */
export const PelkoSit = clip({ frames: 160, space: [-44.9, -100.5, 343, 476.5], rows: [
  { part: PelkoShaddow, x: 125.5, y: 356.35, pin: [41.3, 10.4], scale: 1.85, moves: {
    '0-39': { scale: 1.7596, ease: 'in' }, '39-79': { scale: 1.6667, x: 125.55, y: 356.4, ease: 'out' },
    '79-120': { scale: 1.7607, x: 125.45, y: 356.3, ease: 'in' }, '120-159': { scale: 1.85, x: 125.5, y: 356.35, ease: 'out' },
  } },
  { part: PelkoMeditateLoop, x: 127.05, y: 141, pin: [164, 214.5], moves: {
    '0-39': { y: 131.25, ease: 'in' }, '39-79': { y: 121, ease: 'out' }, '79-120': { y: 131, ease: 'in' }, '120-159': { y: 141, ease: 'out' },
  } },
] });
