/**
 * The children's feelings. A look is brows, nose and mouth in one clip, for a face seen from the front, turned three-quarters,
 * from the side or tilted back. All four make their looks from the same few pieces, each in their own colours:
 *
 *     { part: omar.look('turned', 'scared'), ...face }
 *     { part: omar.look('turned', 'calm', 'talking'), ...face }   // calm, but he speaks
 *     { part: omar.lid('worried'), ...eye }                       // where a feeling lowers the lids
 */
import { type Clip, drawing, type Pair, type Row } from '../../stage/index.ts';
import { lidOver } from '../eyes.ts';
import { type Joint, limb, oval, put } from '../kit.ts';
import { lashes as fan, roundEye } from './face.ts';
import { type Mouth, mouth } from './mouths.ts';

/** How a head is seen. It looks at us or to the right; a mirrored face looks to the left. */
export type View = 'front' | 'turned' | 'side' | 'up';

interface Features {
  eyes: readonly Pair[]; // the second one is the far one
  brows: readonly Pair[];
  nose: Pair;
  mouth: Pair;
  wide: number; // how much of the mouth is seen
  far: number; // and how much of the far eye
}
/** Where things lie on a face. */
export const views: Record<View, Features> = {
  front: { eyes: [[100, 138], [213, 138]], brows: [[92, 82], [221, 82]], nose: [157, 174], mouth: [157, 212], wide: 1, far: 1 },
  turned: { eyes: [[180, 130], [286, 130]], brows: [[168, 76], [285, 74]], nose: [241, 168], mouth: [230, 204], wide: 0.84, far: 0.6 },
  side: { eyes: [[245, 126]], brows: [[235, 70]], nose: [308, 167], mouth: [248, 204], wide: 0.7, far: 1 },
  up: { eyes: [[98, 108], [215, 108]], brows: [[88, 59], [226, 59]], nose: [158, 138], mouth: [158, 176], wide: 1, far: 1 },
};

/** How high a brow lies, and how thick it is: at its inner end, in the middle, and at the outer end. */
type Brow = readonly [inner: Pair, middle: Pair, outer: Pair];
const brows = {
  arched: [[3, 4], [-4, 9], [5, 4]],
  raised: [[-5, 4], [-15, 10], [-2, 4]],
  troubled: [[-11, 5], [-5, 9.5], [8, 4]],
  pleading: [[-16, 6], [-4, 10.5], [13, 4]],
  lowered: [[25, 11], [10, 12], [0, 5]],
  knitted: [[17, 9], [7, 11], [10, 5]],
} satisfies Record<string, Brow>;

interface Feeling {
  brows: keyof typeof brows;
  mouth: Mouth;
  shut?: 'joyful' | 'peaceful'; // arcs instead of eyes: they rise for joy and dip in peace
  pupils?: number; // larger than usual, or smaller
}
export const feelings = {
  calm: { brows: 'arched', mouth: 'smile' },
  merry: { brows: 'raised', mouth: 'smile', shut: 'joyful' },
  laughing: { brows: 'raised', mouth: 'laughing' },
  worried: { brows: 'troubled', mouth: 'crooked' },
  sad: { brows: 'pleading', mouth: 'drooping' },
  cross: { brows: 'lowered', mouth: 'pressed', pupils: 0.8 },
  startled: { brows: 'raised', mouth: 'round', pupils: 0.66 },
  wanting: { brows: 'pleading', mouth: 'pouting', pupils: 1.16 },
  shocked: { brows: 'pleading', mouth: 'gaping', pupils: 0.84 },
  proud: { brows: 'raised', mouth: 'smirk' },
  scared: { brows: 'pleading', mouth: 'trembling', pupils: 0.6 },
  frustrated: { brows: 'knitted', mouth: 'gritted', pupils: 0.86 },
  excited: { brows: 'raised', mouth: 'shouting', pupils: 1.12 },
  asleep: { brows: 'arched', mouth: 'smile', shut: 'peaceful' },
  singing: { brows: 'raised', mouth: 'singing', shut: 'joyful' },
} satisfies Record<string, Feeling>;
export type Mood = keyof typeof feelings;

/** How far the lid is down at the inner end of the eye and at the outer one: 0 = open, 1 = shut. */
const lowered = { worried: [0.06, 0.22], sad: [0.16, 0.5], cross: [0.52, 0.16], proud: [0.36, 0.36], frustrated: [0.42, 0.3] } satisfies Record<string, Pair>;
type Heavy = keyof typeof lowered;
export const isHeavy = (mood: Mood): mood is Heavy => mood in lowered;

/** Lids in somebody's skin. They are drawn in the units of the eye that they cover: lay them with its place. */
export const lids = (skin: string) => (mood: Heavy, eye: Clip = roundEye): Clip => lidOver(eye, skin, ...lowered[mood]);

// the first eye and brow have their inner end on the right, the far ones on the left
const sidesOf = ({ eyes, brows, far }: Features) => eyes.map((eye, i) => ({ eye, brow: brows[i]!, inner: i ? -1 : 1, wide: i ? far : 1 }));

/** Only the brows: for a blink, where they are so low that they lie on the lids. */
export const browsOf = (view: View, mood: Mood): string => sidesOf(views[view]).map(({ brow: [x, y], inner, wide }) =>
  limb(brows[feelings[mood].brows].map(([dy, thick], i): Joint => [x + (1 - i) * 25 * inner * wide, y + dy, thick]))).join('');

/** What one child's looks are drawn with: colours, and the line of the nose. */
interface Pen {
  brow: string;
  nose: readonly [color: string, line: readonly Joint[]];
  skin: string; // from the side the nose stands out
  lashes?: string;
  shut?: string;
}

/** The lashes of a sleeping eye about (0, 0): they hang out from under the lid. */
const drooping = () => limb([[-24, -5, 4], [-40, -5, 2.6]]) + limb([[-18, 1, 4], [-32, 8, 2.6]]) + limb([[-10, 6, 4], [-19, 18, 2.6]]);

/** A child's looks. Another mouth than that of the mood can be asked for, or none, and another colour for its line. */
export const looks = ({ brow, nose, skin, lashes, shut = '#433A30' }: Pen) => (view: View, mood: Mood, speaks?: Mouth | 'none', line?: string): Clip =>
  drawing([0, 0, 312.5, 262.4], () => {
    const at = views[view], feeling: Feeling = feelings[mood], [x, y] = at.nose;
    const sides = sidesOf(at);
    const both = (draw: (side: (typeof sides)[number]) => string) => sides.map(draw).join('');
    const rows: Row[] = [
      [brow, browsOf(view, mood)],
      view === 'side' ? [skin, oval(x - 13, y - 12, 26, 24)] : [nose[0], put(limb(nose[1]), x, y)],
    ];
    if (speaks !== 'none') rows.push({ part: mouth(speaks ?? feeling.mouth, line), x: at.mouth[0], y: at.mouth[1], scale: [at.wide, 1] });
    if (feeling.shut) {
      const rise = feeling.shut === 'joyful' ? 11 : -8;
      rows.push([shut, both(({ eye: [x, y], wide }) => limb([[x - 27 * wide, y + rise, 4], [x, y - rise, 10], [x + 27 * wide, y + rise, 4]]))]);
    }
    if (lashes && feeling.shut === 'peaceful') rows.unshift([lashes, both(({ eye: [x, y], inner, wide }) => put(drooping(), x, y, 0, inner * wide, 1))]);
    else if (lashes) rows.push([lashes, both(({ eye: [x, y], inner, wide }) => // at the outer end of the eye
      put(fan(), x - (feeling.shut ? 28 : 44) * inner * wide, y - (feeling.shut ? 4 : 28), 0, -1.6 * inner))]);
    return rows;
  });
