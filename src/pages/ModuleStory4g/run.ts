/** Pelko runs to his ship: the twelve poses of his run, each a drawing of its own, and the flip book that shows them. */
import { runningPoses } from '../../cast/pelko/index.ts';
import { type Box, type Clip, clip, drawing, flipBook, type Pair } from '../../stage/index.ts';

/** Where each drawing lies in the book, by which of its points, and what it fills. */
const places: readonly (readonly [Pair, pin: Pair, space: Box])[] = [
  [[42.9, 56.9], [49.9, 56.9], [4, -7, 93.5, 120.7]], [[41.5, 44.3], [50.2, 56.3], [4, -7, 95.2, 119.6]],
  [[41.1, 43.4], [47.9, 56.4], [4, -7, 93.3, 118.5]], [[43.05, 52.1], [45.9, 59.1], [1.3, -7, 92, 125.3]],
  [[45.7, 59.8], [38.9, 54.4], [-8, -7, 91, 115.8]], [[45.7, 59.2], [38.9, 55], [-8, -7, 91, 117]],
  [[45.7, 56.4], [51.1, 56.4], [3.9, -7, 94.2, 119.7]], [[47.5, 44.1], [50.6, 56.1], [1.6, -7, 95.5, 119.2]],
  [[48.6, 43.4], [48.6, 56.4], [-1.5, -7, 94.8, 118.5]], [[48.65, 51.9], [42.3, 58.9], [-7.9, -7, 91, 124.8]],
  [[44.8, 59.8], [38, 54.4], [-8, -7, 91, 115.8]], [[44.8, 59.2], [38, 55], [-8, -7, 91, 117]],
];
const leaves = Object.entries(runningPoses).map(([frame, pose], i) => {
  const [[x, y], pin, space] = places[i]!;
  const part = drawing(space, () => pose.map((cue) => ({ ...cue, x: cue.x! - x + pin[0], y: cue.y! - y + pin[1] })));
  return [frame, { part, x, y, pin }] as const;
});
type Twelve = [Clip, Clip, Clip, Clip, Clip, Clip, Clip, Clip, Clip, Clip, Clip, Clip];
export const [
  pelkoBounce1, pelkoBounce2, pelkoBounce3, pelkoBounce4, pelkoBounce5, pelkoBounce6,
  pelkoBounce7, pelkoBounce8, pelkoBounce9, pelkoBounce10, pelkoBounce11, pelkoBounce12,
] = leaves.map(([, { part }]) => part) as Twelve;

export const Pelko_Bounce_run = clip({ frames: 20, space: [-8.7, -20, 106.9, 134.2], rows: flipBook(20, Object.fromEntries(leaves.map(([frame, leaf]) => [frame, [leaf]]))) });
