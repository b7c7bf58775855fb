/** Everybody's eyes: a white with its pupil on top. The landing and the farewell have larger ones: `landingEyes.ts`. */
import { type Box, type Clip, drawing, type Part, type Place, type Row, type Shadow } from '../stage/index.ts';
import { fit, limb, oval, put, shape } from './kit.ts';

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

export const Alien_Eyeball = drawing([0.8, 9.4, 61.2, 58.2], () => white([0.8, 9.4, 61.2, 58.2]));

/** The hero's pupil as his poses place it: its core grown, leaning, with a shadow. */
export const leaning = (core: Clip, bounds: Box, x: number, y: number): Clip =>
  drawing(bounds, () => [{ part: core, x, y, scale: [1.1438, 1.4232], skew: [1.7683, 6.504], shadow: halo }]);
export const AlienPupil_Black = drawing([11.4, 7.4, 18, 21.3], () => pupil(11.4, 7.4, 0.78));
export const Alien_Pupil_Colored = leaning(AlienPupil_Black, [-6.8, 0.1, 38, 50], -10.5, -4.9);

/** The children's pupil. */
export const Alien_Pupil_Black = drawing([6.2, 1, 18.8, 22.2], () => pupil(6.2, 1, 0.813));

/** The far eye of a child's head turned three-quarters. */
export const Kid_Eyeball34 = drawing([10.4, 8.4, 46.9, 58.4], () => white([10.4, 8.4, 46.9, 58.4]));

/** Girl02's eyes are wide almonds, longer toward the temple. */
export const almond = (x: number, y: number, w: number, h: number) =>
  fit(shape([[9, 40], [22, 18], [46, 10], [70, 21], [78, 37, 9], [64, 54], [42, 59], [20, 54]]), x, y, w, h);
export const Girl02_Eyeball = drawing([8.3, 9.6, 69.9, 49.4], () => [
  ['rgba(104,102,95,0.298)', almond(8.3, 9.6, 69.9, 46)], ['#FFFFFF', almond(9, 13, 66.5, 46)], // the rim looks out above
]);

/** A shut eye: the eyeball painted flat in the colour of the lid. Lay it a few hundredths larger than the eye. */
export const shut = (eyeball: Clip, color: string, place: Partial<Place>): Part => ({ part: eyeball, ...place, tint: [color, 1] });

/** A girl's three lashes; they point right (1) or left (-1). */
export const lashes = (side: 1 | -1) =>
  limb([[0, 0, 2.4], [side * 9, -5, 1.6]]) + limb([[side * 1.5, 6, 2.4], [side * 11, 3, 1.6]]) + limb([[side * 2, 12, 2.4], [side * 10, 12, 1.6]]);
