/** On every beat they sing out: a wider mouth is laid over the one of the head, and sways with it. */
import { type View, views } from '../../cast/children/looks.ts';
import { type Mouth, mouth } from '../../cast/children/mouths.ts';
import { type Clip, type Cue, drawing, type Pair, type Place } from '../../stage/index.ts';

export const onTheBeat = { on: ['0-5', '14-19'], still: true } as const satisfies Partial<Cue>;

/** A child's mouth, by the place of the face on the head and of the head on the body. */
export function loud(kind: Mouth, view: View, [wide, high]: Pair, face: Partial<Place>, head: Partial<Place> = {}): Clip {
  const [x, y] = views[view].mouth, onFace = drawing([0, 0, 312.5, 262.4], () => [{ part: mouth(kind), x, y, scale: [wide, high] }]);
  return drawing([0, 0, 210, 240], () => [{ part: drawing([0, 0, 210, 200], () => [{ part: onFace, ...face }]), ...head }]);
}
