/** Hold out your bowls! One hand is at the far end, the other one comes from the shoulder and carries. */
import { fingers } from '../../cast/hands.ts';
import { type Joint, oval, put, shape } from '../../cast/kit.ts';
import { bowl } from '../../cast/things/bowl.ts';
import { grape } from '../../cast/things/grapes.ts';
import type { Cue, Paint, Pair, Place, Row } from '../../stage/index.ts';

interface Child { skin: string; arm: (line: readonly [Joint, Joint, ...Joint[]], hand: 'grip', thumb: 1 | -1) => readonly Row[] }

/** The far arm, behind the body. */
export const reaching = ({ arm }: Child, x: number, y: number): readonly Row[] =>
  arm([[x + 98, y - 24, 15], [x + 70, y + 14, 13.6], [x + 42, y + 24, 11.6]], 'grip', 1);
/** A bowl to the left of somebody, by its upper left corner, and what is in it. */
export const heldOut = ({ skin, arm }: Child, x: number, y: number, grapes: readonly Cue[] = []): Row[] => {
  const { back, front } = bowl([x, y, 108, 51.5]);
  return [
    [skin, oval(x - 7, y + 12, 24, 25)], ...back, ...grapes, ...front, [skin, fingers(x - 1, y + 26, 14)],
    ...arm([[x + 140, y - 24, 16], [x + 140, y + 28, 14.6], [x + 118, y + 50, 13.4], [x + 92, y + 42, 11.6]], 'grip', 1),
  ];
};

/** Pelko's bowl lies before this one, and throws its shade on it: or the two would look like one. */
export const inHisShade = (x: number, y: number): Paint => ['rgba(0,0,0,0.16)', put(shape([
  [20, 13.4, 0], [46.4, 15.3, 0], [44.4, 22], [39, 32], [32, 42], [27, 47.2, 0], [22.7, 45.3], [12, 36], [10, 20],
]), x, y)];

/** Five grapes for everybody, from the farthest to the nearest: where they are, and by which points of their own. */
export const shared = (place: Partial<Place>, ...grapes: readonly (readonly [x: number, y: number, pin: Pair])[]): Cue[] =>
  grapes.map(([x, y, pin], i) => ({ part: grape, x, y, pin, ...place, ...(i < 2 && { tint: ['#000000', 0.08] }) }));
