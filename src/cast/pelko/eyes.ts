/** Everything that his eyes do: look, blink, droop, frown, and stay shut. */
import { type Box, type Clip, drawing, type Place } from '../../stage/index.ts';
import { closed, halo, lidOver, pupil, roundEye, white } from '../eyes.ts';
import { limb } from '../kit.ts';
import { lidGreen } from './colours.ts';

export { roundEye };

export const barePupil = drawing([11.4, 7.4, 18, 21.3], () => pupil(11.4, 7.4, 0.78));
// As his poses place it: grown, leaning, and set off from the white.
const leaning = (core: Clip, space: Box, x: number, y: number, shadow = true): Clip =>
  drawing(space, () => [{ part: core, x, y, scale: [1.1438, 1.4232], skew: [1.7683, 6.504], ...(shadow && { shadow: halo }) }]);
export const heroPupil = leaning(barePupil, [-6.8, 0.1, 38, 50], -10.5, -4.9);
export const flatPupil = leaning(barePupil, [1.6, 8.3, 20.6, 30.3], -10.5, -4.9, false);

/** Larger ones: with them he comes in his ship, and goes. */
export const largeEye = drawing([0, 2.1, 69.3, 69.7], () => white([0, 2.1, 69.3, 69.7], 'rgba(0,0,0,0.098)'));
export const largeBarePupil = drawing([6.3, 1.4, 23.1, 27.3], () => pupil(6.3, 1.4, 1));
export const largePupil = leaning(largeBarePupil, [-9.6, -10.1, 44, 59], -7.45, -5.95);

/** Both lids down, for the few frames of a blink: each place is that of its eye, a few hundredths larger. */
export const blink = (space: Box, eyes: readonly Partial<Place>[], color = lidGreen, eye = roundEye): Clip =>
  drawing(space, () => eyes.flatMap((place) => closed(eye, color, place)));
/** While he laughs, his eyes laugh, too. */
export const merryBlink = (space: Box, eyes: readonly Partial<Place>[], color = lidGreen): Clip =>
  drawing(space, () => eyes.flatMap((place) => closed(roundEye, color, place, true)));

/** A lid of his, lowered so far at the left and at the right. */
export const lid = (left: number, right: number): Clip => lidOver(roundEye, lidGreen, left, right);

/** A shut eye without a lid, about its middle: an arc that dips in peace and rises for joy. */
export const arc = (mood: 'peace' | 'joy', width: number, thick = width * 0.17): string => {
  const rise = (mood === 'joy' ? 0.16 : -0.14) * width;
  return limb([[-width / 2, rise, thick * 0.4], [0, -rise, thick], [width / 2, rise, thick * 0.4]]);
};

/** Both brows about the middle between them: how high the outer and the inner ends lie, and how far the middles rise. */
export const brows = (outer: number, inner: number, rise: number, thick: number): string => [-1, 1].map((side) =>
  limb([[side * 69, outer, thick * 0.5], [side * 43, (outer + inner) / 2 - rise, thick], [side * 15, inner, thick * 0.6]])).join('');
