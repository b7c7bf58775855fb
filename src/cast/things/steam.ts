/** Steam that shoots out of an angry head: a wisp, a tall cloud, a flat one, the last dot. */
import { type Clip, clip, type Cue, drawing, type Pair } from '../../stage/index.ts';
import { at, fitTogether, limb, oval } from '../kit.ts';

/** How the page squeezes the clouds across and draws them out: they are shaped like that first, so that their bulges are round there. */
const squeezed = 0.7313, drawnOut = 1.3291;
/** Where the bulges of a cloud lie about its middle, and how large they are, measured by the cloud. */
const heap = [[0, 0, 0.6], [-0.3, 0.1, 0.4], [0.3, 0.12, 0.4], [-0.19, -0.26, 0.44], [0.16, -0.28, 0.42], [-0.14, 0.27, 0.42], [0.17, 0.28, 0.4]];

/** A cloud that blows upward out of a thin stem, and its paler middle. The uppermost part of its box may stay free. */
function cloud(width: number, height: number, free: number): string[] {
  const h = height - free, w = (width * h) / height, wide = w * squeezed, long = h * drawnOut;
  const high = Math.min(long, wide * 0.9), middle = (high - long) / 2; // the stem is what is left below
  const bulges = (grown: number, ahead = 0) => heap
    .map(([x, y, size]) => at(oval(0, 0, size! * wide * grown, size! * high * grown), x! * wide * grown, middle + (y! * grown - ahead) * high)).join('');
  const stem = long > high ? limb([[0, long / 2 - 1.5, 3], [0, high / 2, wide * 0.3], [0, middle, wide * 0.5]]) : '';
  return fitTogether([bulges(1) + stem, bulges(0.68, 0.09)], (width - w) / 2, free, w, h);
}

/** Where the middle of each drawing lies, in the clip and in the drawing, and its size; it shows for two frames. */
const drawings: readonly (readonly [x: number, y: number, pin: Pair, w: number, h: number])[] = [
  [-36.45, -81.1, [3.2, 19.1], 6.6, 38.2], [-31.45, -105.6, [20.2, 43.3], 40.5, 86.7], [-32.95, -109.25, [31.9, 46.6], 63.9, 93.4], [-32.7, -113.5, [39.2, 48.9], 78.5, 97.8],
  [-31.95, -119.25, [49.5, 53.4], 99, 106.8], [-32.55, -128, [57.6, 49.6], 115.2, 99.2], [-33.9, -148, [60.5, 34.5], 120.9, 69], [-34.25, -157.35, [63, 28.5], 126, 57.1],
  [-34.7, -161.45, [66, 28.9], 132.1, 57.8], [-34.65, -163, [67.8, 29.1], 135.6, 58.2], [-33.8, -167.85, [64.7, 26.7], 129.5, 53.4], [-39.5, -173.9, [58.4, 20.9], 116.9, 42],
  [-26.95, -177.85, [41.1, 17.2], 82.3, 34.6], [-33.6, -185.25, [33.9, 10.9], 67.8, 21.9], [-18.05, -184.65, [18.9, 8.4], 37.7, 16.8], [-17.95, -186.5, [15.5, 7.7], 31, 15.4],
  [-18.3, -191.45, [15, 4], 30, 8.2], [-15.8, -196, [0.6, 0.6], 1.2, 1.1],
];
const highest = -177; // there the stage ends
export const steamClouds: readonly Clip[] = drawings.map(([, y, pin, w, h]) =>
  drawing([0, 0, w, h], () => {
    const [puff, middle] = cloud(w, h, Math.min(h - 1, Math.max(0, highest - y + pin[1])));
    return [['#FF9966', puff!], ['#FFB088', middle!]];
  }));
export const steam = clip({ frames: 36, space: [-102.4, -196.6, 135.6, 134.6], rows: drawings.map(([x, y, pin], i): Cue =>
  ({ part: steamClouds[i]!, on: `${2 * i}-${2 * i + 1}`, x, y, pin })) });
