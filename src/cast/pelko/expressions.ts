/**
 * His whole head with a feeling on it, for pictures and whenever no page says where each eye goes:
 *
 *     { part: head({ eyes: [14, 6, 1], brows: [28, 24, 8], mouth: ['laughing', 92, 56], feelers: upright }), x: 300, y: 200, pin: middle }
 */
import { type Clip, drawing, type Pair, type Row } from '../../stage/index.ts';
import { at, type Joint, put } from '../kit.ts';
import { crease, green, ink } from './colours.ts';
import { arc, brows, lid } from './eyes.ts';
import { face, feeler, looking } from './heads.ts';
import { type Mouth, mouth } from './mouths.ts';

export interface Expression {
  /** Open eyes: where they look, how large the pupils are, how far they squint; or shut ones. */
  eyes: readonly [dx: number, dy: number, size: number, squint?: number] | 'peace' | 'joy';
  /** How far the lids are down, at the outer and the inner end. */
  lids?: Pair;
  brows?: readonly [outer: number, inner: number, rise: number, thick?: number];
  mouth: readonly [kind: Mouth, w: number, h: number, turn?: number];
  /** The right feeler from its root to its tip; the left one mirrors it, unless it goes its own way. */
  feelers: readonly Pair[];
  leftFeeler?: readonly Pair[];
}
export const upright: readonly Pair[] = [[178, -8], [178, -34]], hanging: readonly Pair[] = [[194, 14], [214, 36]];

/** The middle of his face. */
export const middle: Pair = [104, 130];
const mirrored = ([x, y]: Pair): Pair => [208 - x, y];

/** Where he is seen small, his eyes and feelers are larger, and lines are thick and dark. */
export const head = (feeling: Expression, small = false): Clip => drawing([-72, -92, 352, 326], () => {
  const { eyes, lids, brows: frowning, mouth: [kind, w, h, turn = 0], feelers, leftFeeler = feelers.map(mirrored) } = feeling;
  const [size, thick, pen] = small ? [1.18, 1.5, ink] : [1, 1, crease];
  const grown = (root: Pair, tips: readonly Pair[]) => feeler([...root, 14 * size], ...tips.map(([x, y]): Joint => [x, y, 11 * size]));
  const whites = [
    { x: 62, y: 88, pin: [31.4, 38.5], scale: [size, 1.16 * size] }, { x: 142, y: 88, pin: [31.4, 38.5], scale: [1.08 * size, 1.25 * size] },
  ] as const;
  const open = (dx: number, dy: number, pupils: number, squint = 0): Row[] => [
    ...looking({}, whites, [62 + squint, 138 - squint].map((x) =>
      ({ x: x + dx, y: 90 + dy, pin: [13.8, 20.9], scale: [1.02 * size * pupils, 0.92 * size * pupils] }))),
    ...(lids ? [{ part: lid(...lids), ...whites[0] }, { part: lid(lids[1], lids[0]), ...whites[1] }] : []),
  ];
  const shut = (mood: 'peace' | 'joy'): Row[] => [{ part: face }, [pen, [62, 142].map((x) => at(arc(mood, 56, 9.5 * thick), x, 90)).join('')]];
  const frown = (outer: number, inner: number, rise: number, width = 9): Row => [pen, put(brows(outer, inner, rise, width * thick), 103, 0)];
  return [
    [green, grown([158, 24], feelers) + grown([50, 24], leftFeeler)],
    ...(typeof eyes === 'string' ? shut(eyes) : open(...eyes)),
    ...(frowning ? [frown(...frowning)] : []),
    ...mouth(kind, 103, 158, w, h, turn, thick),
  ];
});
