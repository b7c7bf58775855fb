/** Clapping hands: a flip book of four pages, from apart to together. */
import type { arms } from '../../cast/hands.ts';
import { limb } from '../../cast/kit.ts';
import { type Clip, drawing, type Pair, type Row } from '../../stage/index.ts';

/** Whose arms they are: the colour between the palms, where the shoulder is, seen from the middle, and how wide the wrist. */
interface Arms { arm: ReturnType<typeof arms>; line: string; shoulder: Pair; wrist: number }

/** The hands on one page, of this size; `apart` is the way from each wrist to the middle. */
export const hands = (w: number, h: number, apart: number, { arm, line, shoulder: [x, y], wrist }: Arms): Clip => drawing([0, 0, w, h], () => {
  const middle = w / 2;
  const both = ([-1, 1] as const).flatMap((side) => arm([
    [middle + side * x, y, 1.2 * wrist], [middle + side * (middle - 7), h - 18, 1.16 * wrist],
    [middle + side * (apart + 0.5), h - 7, 1.12 * wrist], [middle + side * apart, h - 1.5 * wrist, wrist], // the fingers point up
  ], 'flat', side === 1 ? -1 : 1));
  const touching: Row[] = apart < 10 ? [[line, limb([[middle, h - 3.8 * wrist, 1], [middle + 0.6, h - 2.9 * wrist, 2], [middle, h - 1.9 * wrist, 1]])]] : [];
  return [...both, ...touching];
});

/** A page of the flip book: where it lies, and by which of its points. */
export const page = (part: Clip, [x, y]: Pair, pin: Pair) => [{ part, x, y, pin, still: true }] as const;
