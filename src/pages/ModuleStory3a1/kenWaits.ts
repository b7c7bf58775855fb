/** Ken waits for the grapes. When he blinks, the lids close behind his glasses. */
import { farEye, roundEye } from '../../cast/children/face.ts';
import { shut } from '../../cast/eyes.ts';
import { clip, drawing } from '../../stage/index.ts';
import { Glasses_Boy, kid2Glasses, kid2Head1 } from './ken.ts';

export const Glasses_Kid_Plain = drawing([0, 0, 224.7, 190.2], () => [{ part: kid2Head1, x: 112.3, y: 95.1 }]);
export const Glasses_Boy_Glasses = drawing([0, 0, 143.7, 75.9], () => [{ part: kid2Glasses, x: 71.8, y: 37.9 }]);
export const Glasses_Boy_Eyelid = drawing([0.6, 2.2, 121.6, 59.4], () => [
  shut(roundEye, '#D2BA81', { x: 95.35, y: 29.7, scale: [0.9954, 1.0206], turn: -4.2002, pin: [35.2, 36.6] }),
  shut(farEye, '#D2BA81', { x: 20.65, y: 29.65, scale: [0.9153, 0.9149], skew: [-1.0235, 178.9769], pin: [35.2, 36.6] }),
]);
/**
 * Rows may also be colour and shape pairs without a part, hence the test before the comparison.
 * The glasses are found by identity, so this must be the same kid2Glasses object that Glasses_Boy
 * draws.
 */
const withoutGlasses = drawing(Glasses_Boy.space!, () => Glasses_Boy.rows().filter((row) => !('part' in row && row.part === kid2Glasses)));
/**
 * The lids show on four frames of the 90, between the boy and his glasses, which are put back
 * last.
 */
export const Glasses_Boy_Blink = clip({ frames: 90, space: [-19.7, 0, 262.6, 384.7], rows: [
  { part: withoutGlasses },
  { part: Glasses_Boy_Eyelid, on: '75-78', x: 79.85, y: 95.2, pin: [62.1, 31.9] },
  { part: Glasses_Boy_Glasses, x: 77.05, y: 90.65, pin: [71.8, 37.9] },
] });
