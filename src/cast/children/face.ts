/**
 * What the four classmates have in common. They share one face, and everything that lies on it – hair, brows, mouth – is drawn
 * in the face's own units (312 × 262) and laid with the face's own place. So it follows when a head is tilted or mirrored:
 *
 *     const face = { x: 122, y: 94, pin: [156, 132], scale: 0.7, skew: [0, 180] } as const;   // mirrored: she looks to the left
 *     { part: greta.locks.turned, ...face }, { part: childFace, ...face }, { part: greta.fringe.turned, ...face },
 *     { part: greta.look('turned', 'worried'), ...face },
 *
 * The views are told for a head that looks to the right. Eyes have places of their own, and a lid is laid with its eye's place.
 */
import { type Clip, type Cue, drawing, type Paint, type Pair, type Place, type Row } from '../../stage/index.ts';
import { halo, pupil, white } from '../eyes.ts';
import { at, fit, limb, mirror, oval, shape } from '../kit.ts';

export { roundEye } from '../eyes.ts';

export const fairSkin = '#F8D6A2';

/** Something drawn on a face, in the face's own units. */
export const onFace = (...rows: readonly (() => Row)[]): Clip => drawing([0, 0, 312.5, 262.4], () => rows.map((row) => row()));

// A wide river pebble, its cheeks full and low.
export const childFace = drawing([0, 0, 312.5, 262.4], () => [
  [fairSkin, fit(shape(mirror([[156, 0], [224, 9], [281, 50], [310, 122], [302, 186], [246, 242], [156, 262]], 156)), 0, 0, 312.5, 262.4)],
]);
export const childEar = drawing([0, 4.9, 31.8, 42.3], () => [
  ['#F7D79B', fit(shape([[6, 12], [20, 4], [31, 16], [28, 34], [16, 47], [4, 42], [0, 26]]), 0, 4.9, 31.8, 42.3)],
]);
/** The shade inside an ear, seen from the side. */
export const inEar = (x: number, y: number): Paint => ['rgba(0,0,0,0.298)', at(limb([[0, 0, 1.6], [-3, 5, 3], [-0.6, 11, 1.6]]), x, y)];

export const blush = drawing([-7.3, -5.5, 40.3, 30.2], () => [[
  { ring: [12.85, 9.6, 20.9], stops: [[0, 'rgba(255,67,67,0.302)'], [0.875, 'rgba(255,67,67,0)'], [1, 'rgba(255,67,67,0)']] },
  oval(-7.3, -5.5, 40.3, 30.2),
]]);

/** As most poses have it. */
export const cheek = (x: number, y: number, pin: Pair = [12, 9.2], turn = -18.248): Cue => ({ part: blush, x, y, pin, scale: 1.0707, turn, alpha: 0.5898 });

/** The far eye of a head turned three-quarters. */
export const farEye = drawing([10.4, 8.4, 46.9, 58.4], () => white([10.4, 8.4, 46.9, 58.4]));
export const childPupil = drawing([6.2, 1, 18.8, 22.2], () => pupil(6.2, 1, 0.813));
/** A pupil on its eye, with the soft shade that sets it off from the white. */
export const gaze = (place: Partial<Place>): Cue => ({ part: childPupil, ...place, shadow: halo });

/** A girl's three lashes, pointing to the right. */
export const lashes = () => limb([[0, 0, 2.4], [9, -5, 1.6]]) + limb([[1.5, 6, 2.4], [11, 3, 1.6]]) + limb([[2, 12, 2.4], [10, 12, 1.6]]);
