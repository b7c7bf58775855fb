/** Steam that shoots out of an angry head: a wisp, a tall cloud, a flat one, the last dot. */
import { type Clip, clip, type Cue, drawing } from '../../stage/index.ts';
import { fit, limb, oval } from '../kit.ts';

/** A cloud at a moment between 0 and 1, about 100 wide: first a wisp, then all bulges, at last only a few of them. */
function cloud(moment: number): string {
  if (moment === 0) return limb([[0, 40, 2], [2, 20, 7], [0, 0, 3]]);
  const bulges = [[0, 0, 62], [-36, 8, 40], [35, 10, 44], [-19, -20, 42], [18, -22, 46], [-14, 24, 40], [17, 24, 38], [-54, 16, 20], [54, 2, 22]];
  const left = Math.ceil(bulges.length * Math.min(1, 1.9 - 1.8 * moment));
  return bulges.slice(0, left).map(([x, y, size]) => oval(x! - size! / 2, y! - size! / 2, size!, size!)).join('');
}

/** The middle and the size of each drawing; it shows for two frames. */
const drawings: readonly (readonly [x: number, y: number, w: number, h: number])[] = [
  [-36.45, -81.1, 6.6, 38.2], [-31.45, -105.6, 40.5, 86.7], [-32.95, -109.25, 63.9, 93.4], [-32.7, -113.5, 78.5, 97.8],
  [-31.95, -119.25, 99, 106.8], [-32.55, -128, 115.2, 99.2], [-33.9, -148, 120.9, 69], [-34.25, -157.35, 126, 57.1],
  [-34.7, -161.45, 132.1, 57.8], [-34.65, -163, 135.6, 58.2], [-33.8, -167.85, 129.5, 53.4], [-39.5, -173.9, 116.9, 42],
  [-26.95, -177.85, 82.3, 34.6], [-33.6, -185.25, 67.8, 21.9], [-18.05, -184.65, 37.7, 16.8], [-17.95, -186.5, 31, 15.4],
  [-18.3, -191.45, 30, 8.2], [-15.8, -196, 1.2, 1.1],
];
export const steamClouds: readonly Clip[] = drawings.map(([, , w, h], i) =>
  drawing([0, 0, w, h], () => [['#FF9966', fit(cloud(i / (drawings.length - 1)), 0, 0, w, h)]]));
export const steam = clip({ frames: 36, space: [-102.4, -196.6, 135.6, 134.6], rows: drawings.map(([x, y, w, h], i): Cue =>
  ({ part: steamClouds[i]!, on: `${2 * i}-${2 * i + 1}`, x, y, pin: [w / 2, h / 2] })) });
