/** What flies where something breaks out of the sand: grains and dust; and the mound under which somebody comes up. */
import { clip, type Cue, drawing } from '../../stage/index.ts';
import { fit, oval, shape } from '../kit.ts';

export const grain = drawing([0, 0, 17, 17], () => [['#FFEFAD', oval(0, 0, 17, 17)]]);
type Flight = readonly (readonly [x: number, y: number, size: number])[];
/** Where the four grains at the left fly, frame by frame; the four at the right are their mirror images. */
const flights: readonly { turn: number; path: Flight }[] = [
  { turn: 5.2306, path: [
    [85.8, 136.7, 0.8871], [85.1, 134.65, 0.8779], [82.6, 128.85, 0.8512], [77.55, 120, 0.809], [69.45, 109.85, 0.7538], [57.9, 99.6, 0.6885],
    [42.75, 91.55, 0.6163], [25.6, 87.75, 0.5409], [8.55, 90.9, 0.4662], [-3.7, 101.95, 0.3962], [-10.45, 114.75, 0.335], [-14.05, 125.85, 0.2864],
    [-15.65, 133.25, 0.2542], [-15.65, 134.9, 0.2542], [-15.65, 136.55, 0.2542],
  ] },
  { turn: 0, path: [
    [165.1, 85, 1], [164.15, 82.8, 0.9896], [160.7, 76.45, 0.9595], [154.2, 67.2, 0.912], [143.9, 56.55, 0.8498], [129.95, 46.15, 0.7761],
    [112.15, 38.8, 0.6947], [92.5, 36.25, 0.6097], [73.6, 41.5, 0.5255], [61.05, 55.3, 0.4466], [54.75, 70.3, 0.3776], [51.85, 83, 0.3229],
    [50.85, 91.55, 0.2865], [43.8, 93.2, 0.2865], [41.7, 95.4, 0.2865],
  ] },
  { turn: 3.482, path: [
    [110.1, 95.6, 0.8871], [109.35, 93.6, 0.8778], [106.65, 87.85, 0.8512], [101.35, 79.25, 0.809], [92.8, 69.2, 0.7538], [81, 59.35, 0.6885],
    [65.7, 51.9, 0.6163], [48.35, 48.7, 0.5409], [31.35, 52.3, 0.4662], [19.5, 63.7, 0.3962], [13.2, 76.7, 0.335], [9.85, 87.8, 0.2864],
    [8.5, 95.3, 0.2542], [1.45, 96.95, 0.2542], [-0.65, 99.15, 0.2542],
  ] },
  { turn: 19.7305, path: [
    [103.25, 108.9, 0.5122], [103.2, 107.65, 0.5068], [102.65, 104, 0.4914], [101.1, 98.4, 0.4671], [98, 91.5, 0.4352], [93, 84, 0.3975],
    [85.75, 77.5, 0.3558], [76.75, 72.85, 0.3123], [66.7, 72.15, 0.2691], [58.25, 76.55, 0.2287], [52.65, 82.8, 0.1934], [49, 88.35, 0.1654],
    [41.95, 90, 0.1654], [39.85, 92.2, 0.1654],
  ] },
];
/** Grains thrown up and out to both sides, where something breaks out of the sand. */
export const flyingGrains = clip({ frames: 15, space: [-17.8, 31.2, 399.9, 113.1], rows: [true, false].flatMap((mirrored) => flights.map(({ turn, path }): Cue => {
  const late = 15 - path.length; // the smallest comes a frame later
  const keys = path.map(([x, y, scale], i) => [late + i, { x: mirrored ? 364.3 - x : x, y, scale }] as const);
  return { part: grain, on: `${late}-14`, pin: [8.5, 8.5], ...(mirrored ? { skew: [-turn, 180 - turn] } : { turn }), ...keys[0]![1], moves: Object.fromEntries(keys) };
})) });

/** A handful of the finest: sand trickles off whoever comes up, it doesn't hang before him like a cloud. */
const fine = [[0, 16, 6], [8, 3, 5], [11, 25, 9], [17, 12, 7], [22, 36, 6], [27, 1, 4], [28, 20, 8], [37, 11, 5], [39, 31, 4]] as const;
export const dust = drawing([0, 0, 41.4, 43.9], () => [[
  { ring: [20.7, 22, 22], stops: [[0, '#FFFECD'], [0.45, 'rgba(255,254,205,0.86)'], [0.8, 'rgba(255,250,205,0.34)'], [1, 'rgba(255,246,205,0)']] },
  fit(fine.map(([x, y, size]) => oval(x, y, size, size)).join(''), 0, 0, 41.4, 43.9),
]]);
/** The mound under which somebody comes up. */
export const mound = drawing([0, 0, 185.8, 52.1], () => [
  ['#F2E272', fit(shape([[40, 16, 0], [62, 5], [92, 0], [122, 5], [146, 16, 0], [92, 12]]), 40, 0, 106, 14)],
  [{ line: [0, 4.8, 0, 52.1], stops: [[0.263, '#FEEB88'], [0.792, 'rgba(254,235,136,0)'], [1, 'rgba(254,235,136,0)']] },
    fit(shape([[0, 52, 0], [12, 28], [40, 10], [92, 5], [146, 10], [174, 28], [186, 52, 0]]), 0, 4.7, 185.8, 47.4)],
]);
