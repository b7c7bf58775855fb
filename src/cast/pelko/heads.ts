/** His head: a green pebble, broadest at the eyes, with two feelers. Eyes and mouths have files of their own. */
import { type Box, type Clip, type Cue, drawing, type Place } from '../../stage/index.ts';
import { at, fit, type Joint, limb, mirror, oval, type Point, shape } from '../kit.ts';
import { green } from './colours.ts';
import { heroPupil, roundEye } from './eyes.ts';

const pebble = mirror([[102, 0], [160, 9], [202, 48], [209, 98], [193, 156], [154, 200], [102, 214]], 102);
const head = (box: Box, outline: readonly Point[] = pebble): Clip => drawing(box, () => [[green, fit(shape(outline), ...box)]]);

export const face = head([-5.6, -0.8, 215.3, 214.9]);
/** Turned to the side, with a rounder back. */
export const turnedFace = head([-4.8, -0.7, 231.1, 219.1], [
  [102, 0], [166, 6], [214, 46], [226, 102], [206, 160], [160, 204], [100, 219], [46, 200], [10, 152], [-4, 96], [6, 44], [48, 8],
]);
/** Taller and narrower: he strains, or he is at peace. */
export const longFace = head([11.6, -0.8, 201.2, 241.7]), slimFace = head([6, -0.8, 204.9, 221.4]);

/** A feeler from its root inside the head to the ball at its tip. */
export const feeler = (...line: readonly Joint[]): string => {
  const [x, y, width] = line[line.length - 1]!, ball = 2.45 * width;
  return limb(line) + at(oval(0, 0, ball, ball), x, y);
};

/** The two that most poses lay on his head, turned and stretched. */
export const shortFeeler = drawing([-22.6, 75, 66.8, 32.3], () => [
  [green, fit(limb([[-8, 89, 11], [14, 89, 12], [42, 98, 16]]) + oval(-22, 76, 27, 27), -22.6, 75, 66.8, 32.3)],
]);
export const longFeeler = drawing([-23.1, 17.4, 94.3, 36.4], () => [
  [green, fit(limb([[-18, 46, 16], [18, 44, 12], [58, 30, 14]]) + oval(42, 17, 29, 29), -23.1, 17.4, 94.3, 36.4)],
]);

/** A face with eyes that look at something: its own place, those of the eyes and those of the pupils. */
export const looking = (place: Partial<Place>, eyes: readonly Partial<Place>[], pupils: readonly Partial<Place>[], part = face, white = roundEye): Cue[] => [
  { part, ...place },
  ...eyes.map((eye) => ({ part: white, ...eye })),
  ...pupils.map((pupil) => ({ part: heroPupil, ...pupil })),
];
