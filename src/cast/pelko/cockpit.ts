/** Pelko in the cockpit of his ship, from the shoulders up: so he comes and so he goes. */
import { drawing } from '../../stage/index.ts';
import { at, limb, oval, shape } from '../kit.ts';
import { smallStar } from '../star.ts';
import { cloth } from './colours.ts';
import { blink, largeEye, largePupil } from './eyes.ts';
import { face, longFeeler, shortFeeler } from './heads.ts';
import { helmet, shine } from './helmet.ts';
import { collar } from './suits.ts';

/**
 * Suit and star come first, since the helmet and the collar lie over them. The shine follows the
 * helmet but precedes the face, so it gleams behind his head and not across it. Each pupil comes
 * straight after its own eye.
 */
export const inCockpit = drawing([-8, -7, 94, 102], () => {
  // Shared by both eyes, so they differ in place only. The shut eyes have to follow if one is
  // moved: laid at x 26.85, their lids come to 26.85 + 7.65 = 34.5 and 26.85 + 23.05 = 49.9, just
  // where these eyes are.
  const eye = { scale: [0.2038, 0.2543], skew: [-1.5986, -3.1846], pin: [33.9, 36.7] } as const;
  // Each pupil gets the same x and y as its eye, so the two pins meet and he looks straight ahead;
  // a shift of the pupil alone would turn his gaze. The part is already stretched by 1.1438
  // across, so the bare pupil ends at about 0.1945 * 1.1438 = 0.222 of its width.
  const pupil = { scale: [0.1945, 0.2067], skew: [-1.0234, -0.9348], pin: [14, 20.8] } as const;
  return [
    [cloth, shape([[41, 68.7], [56, 70], [62, 84.4, 1], [41, 85.3], [20, 84.4, 1], [26, 70]])],
    ['#FEDE00', at(smallStar(), 51.6, 77.5, 12, 0.32)],
    [{ line: [54, 80, 49, 75], stops: [[0.592, '#FDE000'], [0.831, '#FDCE1E']] }, at(oval(0, 0, 5.6, 5.6), 51.6, 77.5)],
    ['rgba(255,255,255,0.357)', at(oval(0, 0, 3.6, 1.8), 52.2, 76)],
    ...helmet(
      { x: 39.4, y: 43.15, scale: [0.1814, 0.1911], skew: [33.9438, 39.5027], pin: [165.3, 151.8] },
      { x: 39.45, y: 43.55, scale: [0.1742, 0.1835], skew: [33.9332, 39.5563], pin: [166.6, 149.6] },
    ),
    [shine, at(limb([[0, 28, 1], [4, 11, 3], [23, 0, 4.5], [43, 8, 3], [49, 27, 1]]), 39.8, 32.1)],
    { part: collar, x: 41.3, y: 68.9, scale: [0.1846, 0.1898], skew: [-2.7005, 175.2639], pin: [110.1, 45.5] },
    { part: shortFeeler, x: 51.1, y: 35.25, scale: [0.1899, 0.1845], skew: [-41.9118, 136.1459], pin: [24.3, 55.4] },
    { part: longFeeler, x: 25.15, y: 45.1, scale: [0.1832, 0.1912], skew: [19.644, -161.0911], pin: [10.1, 51.4] },
    { part: face, x: 39.4, y: 52.85, scale: [0.1715, 0.1898], skew: [-2.7005, 175.3037], pin: [110.5, 110.2] },
    { part: largeEye, x: 34.5, y: 49, ...eye },
    { part: largePupil, x: 34.5, y: 49, ...pupil },
    { part: largeEye, x: 49.9, y: 49.8, ...eye },
    { part: largePupil, x: 49.9, y: 49.8, ...pupil },
    ['#698F39', at(limb([[0, 0.2, 0.8], [5.4, 3.4, 2.4], [11.4, 0, 0.8]]), 43, 64.2)],
  ];
});
/** His shut eyes: laid over him at 26.85, 39.5, the lids just cover the open ones. */
export const cockpitBlink = blink([0, 0, 30.7, 19.8], [
  { x: 7.65, y: 9.85, scale: [0.2171, 0.2709], skew: [-1.598, -3.1876], pin: [34, 36.8] },
  { x: 23.05, y: 10.15, scale: [0.2095, 0.2615], skew: [-1.5986, -3.1854], pin: [33.9, 36.5] },
], '#7AAA4D', largeEye);
