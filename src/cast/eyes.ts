/** Everybody's eyes: a white with its pupil on top. */
import { type Box, type Clip, type Cue, drawing, type Pair, type Place, type Row, type Shadow } from '../stage/index.ts';
import { limb, oval, put, shape } from './kit.ts';

/** What sets a pupil off from the white. */
export const halo: Shadow = ['#000000', -1, 1, 6];

const crescent = () => shape([[42, 0.6, 0], [28, 5], [10.8, 19], [0, 50], [10.8, 81], [28, 95], [42, 99.4, 0], [16, 77], [8.5, 50], [16, 23]]);

/** The white of an eye that fills the box; a faint crescent lies along its left edge. */
export const white = ([x, y, w, h]: Box, shade = 'rgba(0,0,0,0.086)'): Row[] => [
  ['#FFFFFF', oval(x, y, w, h)],
  [shade, put(crescent(), x, y, 0, w / 100, h / 100)],
];

/** A pupil: two dark ovals that lean into each other, a dim light low, a bright dot high. At size 1 it is 23.1 wide and 27.3 high. */
export const pupil = (x: number, y: number, size: number): Row[] => {
  const spot = (u: number, v: number, w: number, h: number) => oval(x + u * size, y + v * size, w * size, h * size);
  return [
    ['#222222', spot(0, 2, 19.9, 25.3)], ['#222222', spot(3.3, 0, 19.8, 22.4)],
    ['rgba(255,255,255,0.2)', spot(2.6, 15.6, 9, 7.7)], ['#FFFFFF', spot(11.8, 3.3, 7, 7.7)],
  ];
};

/** The eye that most of them have. */
export const roundEye = drawing([0.8, 9.4, 61.2, 58.2], () => white([0.8, 9.4, 61.2, 58.2]));

/**
 * A lid over an open eye, in the eye's own units: lay it with the eye's place. It says how far the lid is down at the left
 * and at the right: 0 = open, 1 = shut.
 */
export const lidOver = (eye: Clip, color: string, left: number, right: number): Clip => drawing(eye.space!, () => {
  // round the eye, a little larger than it is, from where the lid's edge begins to where it ends
  const [x, y, w, h] = eye.space!, from = Math.PI - Math.asin(2 * left - 1), to = 2 * Math.PI + Math.asin(2 * right - 1);
  const round = Array.from({ length: 9 }, (_, i): Pair => {
    const turn = from + ((to - from) * i) / 8;
    return [x + w / 2 + (w / 2 + 2) * Math.cos(turn), y + h / 2 + (h / 2 + 2) * Math.sin(turn)];
  });
  const [a, b] = [round[0]!, round[8]!], hangs = 2;
  return [[color, shape([[...a, 0], ...round.slice(1, 8), [...b, 0], [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + hangs]])]];
});

/**
 * A shut eye: the eyeball painted flat in the colour of the lid, and where the lids meet, a fine line; a `merry` eye is shut
 * by the cheek below it, and the line is an arch. Lay it a few hundredths larger than the eye.
 */
export const closed = (eyeball: Clip, color: string, place: Partial<Place>, merry = false): Cue[] => {
  const [x, y, w, h] = eyeball.space!, [ends, middle, thick] = merry ? [0.68, 0.42, 5] : [0.62, 0.8, 3.2];
  const meeting = limb([[x + 0.14 * w, y + ends * h, 1], [x + w / 2, y + middle * h, thick], [x + 0.86 * w, y + ends * h, 1]]);
  return [{ part: eyeball, ...place, tint: [color, 1] }, { part: drawing(eyeball.space!, () => [['rgba(58,44,34,0.5)', meeting]]), ...place }];
};
