/**
 * Whole heads with everything in its usual place, for pictures and small figures, in the face's own units:
 *
 *     { part: ken.head('turned', 'proud', [1, 0]), x: 300, y: 200, pin: [156, 132], scale: 0.5 }   // he looks ahead
 *
 * Most pages place each eye themselves: they lay hair, face and look one by one.
 */
import { type Clip, type Cue, drawing, type Pair, type Row, type Tint } from '../../stage/index.ts';
import { blush, childEar, childFace, farEye, gaze, inEar, roundEye } from './face.ts';
import { feelings, isHeavy, type lids, type looks, type Mood, type View, views } from './looks.ts';
import type { Mouth } from './mouths.ts';

type Worn = Partial<Record<View, Clip>>;
interface Head {
  hair: Record<View, Clip>;
  behind?: Worn; // what hangs behind the face
  before?: Worn; // and before the ears
  tint?: Tint;
  look: ReturnType<typeof looks>;
  lid: ReturnType<typeof lids>;
  eyes?: readonly [near: Clip, far: Clip];
  glasses?: Record<View, Clip>;
}

// Where the ears and the cheeks are; whose head is turned shows one of each.
const ears: Record<View, readonly Pair[]> = { front: [[-9, 152], [321, 152]], up: [[-8, 154], [320, 154]], turned: [[53, 150]], side: [[104, 149]] };
const cheeks: Record<View, readonly Pair[]> = { front: [[66, 192], [247, 192]], up: [[66, 172], [247, 172]], turned: [[142, 192]], side: [[190, 196]] };
const mirrored = { skew: [0, 180] } as const;

/**
 * `toward` is where the eyes look: 1 = as far ahead or down as they can. Unless told, they look at us or a little ahead.
 * Another mouth than that of the mood can be asked for.
 */
export const heads = ({ hair, behind, before, tint, look, lid, eyes = [roundEye, farEye], glasses }: Head) =>
  (view: View, mood: Mood, toward?: Pair, speaks?: Mouth): Clip => drawing([-20, -30, 352, 300], () => {
    const facesUs = ears[view].length === 2, skin = tint && { tint }, feeling = feelings[mood], shocked = mood === 'shocked';
    const worn = (what?: Worn): Row[] => (what?.[view] ? [{ part: what[view] }] : []);
    const pupils = 'pupils' in feeling ? feeling.pupils : 1, [ahead, down] = toward ?? [facesUs ? 0 : 0.35, 0];
    const open = views[view].eyes.flatMap(([x, y], i): Row[] => {
      const eye = eyes[i && !facesUs ? 1 : 0]!, [u, v, w, h] = eye.space!, side = i ? {} : mirrored;
      const place = { x, y, pin: [u + w / 2, v + h / 2], scale: 1.34, ...side } as const;
      const inward = facesUs ? 0.16 - 0.32 * i : 0; // two eyes that look at us squint a little
      return [
        { part: eye, ...place },
        gaze({ x: x + (ahead + inward) * w * 0.36, y: y + down * h * 0.3, pin: [15.6, 12.1], scale: [1.4 * pupils, 1.7 * pupils], ...side }),
        ...(isHeavy(mood) ? [{ part: lid(mood, eye), ...place }] : []),
      ];
    });
    return [
      ...worn(behind),
      { part: childFace, ...skin },
      ...worn(hair),
      ...ears[view].map(([x, y], i): Cue => ({ part: childEar, x, y, pin: [17.6, 25.5], ...skin, ...(i ? {} : mirrored) })),
      ...(facesUs ? [] : [inEar(ears[view][0]![0], 150)]),
      ...cheeks[view].map(([x, y]): Cue => ({ part: blush, x, y, pin: [12.85, 9.6], scale: shocked ? 2.1 : 1.5, alpha: shocked ? 1 : 0.59 })),
      ...('shut' in feeling ? [] : open),
      { part: look(view, mood, speaks) },
      ...worn(before),
      ...worn(glasses),
    ];
  });
