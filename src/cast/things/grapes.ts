/** Grapes: one, some that rolled away, the bowl with its heap of them, and heaps seen close. */
import { type Box, type Cue, drawing, type Paint, type Tint } from '../../stage/index.ts';
import { fit, oval, put, shape } from '../kit.ts';
import { bowl } from './bowl.ts';

const round = (color = '#666699'): Paint[] => [
  [color, oval(0, 0, 23.3, 23.7, 0.06)],
  ['rgba(255,255,255,0.298)', fit(shape([[9, 7, 0], [4, 9.6], [2.4, 14], [6, 19.4, 0], [5.4, 13]]), 2.4, 7, 7.4, 12.6)],
];
export const grape = drawing([0, 0, 23.3, 23.7], () => round());
/** One that is only painted, its box at x, y: where a part of that name is not expected. */
const painted = (x: number, y: number, size: number, color?: string) => round(color).map(([fill, outline]): Paint => [fill, put(outline, x, y, 0, size)]);

/** Some of them, all of one size and leaning alike: where each of them lies, and by which point of its own. */
export const grapes = (place: Partial<Cue>, ...all: readonly (readonly [x: number, y: number, pinX: number, pinY: number])[]): Cue[] =>
  all.map(([x, y, ...pin]): Cue => ({ part: grape, x, y, pin, ...place }));

/** A grape that rolls over the floor. */
export const rollingGrape = drawing([1.7, 2.2, 12.9, 13.8], () => [
  { part: grape, x: 8.35, y: 8.95, pin: [11.9, 11.7], scale: [0.5806, 0.5478], skew: [-19.4226, -25.8135] },
]);
/** Where five of them came to rest. */
export const grapesOnFloor = drawing([0, 0, 222.7, 91], () => ([[199, 9.1], [8.2, 34.9], [36.65, 81.95], [84.1, 45.5], [214.35, 50.65]] as const)
  .map(([x, y]): Cue => ({ part: rollingGrape, x, y, pin: [8.2, 9.1] })));
/** The last two, on the table. */
export const lastGrapes = drawing([1.6, 2, 53.9, 44.3], () => ([[1.6, 2], [42.8, 33.4]] as const)
  .flatMap(([x, y]) => painted(x, y, 0.545)));

/** Where a grape lies, and the point of its own by which it does, where that is not its middle. */
type Lying = readonly [x: number, y: number, pinX?: number, pinY?: number];
/** The whole heap in his hands and on the table, and what is left for everybody: from the farthest grape to the nearest. */
const whole: readonly Lying[] = [
  [55.85, -6.05], [90.25, -10.45], [77.25, -3.45], [100.15, -2.05], [119.65, -8.05, 11.6], [140.45, -1.85, 11.6], [154.65, -1.25, 11.6], [112.95, 7.35],
  [129.35, 12.35], [145.25, 6.95, 11.6], [111.65, 10.15, 11.6], [131.05, 10.35, 11.6], [159.35, 6.55], [87, 11.95], [102.3, 17.75, 11.6], [40.9, 20.25],
  [60.3, 20.45], [16.15, 22.05], [55.2, 26.25, 11.6], [74.6, 26.45, 11.6], [30.55, 28.05], [46.5, 3.85], [65.9, 4.05], [21.65, 5.65, 11.6],
];
const onTable: readonly Lying[] = [
  [-25.55, -85.9, 11.6], [9.1, -82.65], [-5.15, -78.65], [16.85, -72.2, 11.7, 11.9], [37.25, -73.85, 11.6], [56.1, -63.25, 11.6], [69.85, -59.55, 11.6], [27.3, -60.3],
  [42.2, -51.8], [58.9, -53.55, 11.6], [25.45, -57.75, 11.6, 11.9], [44.3, -53.4, 11.6], [72.65, -50.8, 11.6, 11.9], [0.9, -61.5, 11.6], [14.65, -52.45, 11.6], [-45.8, -63.5],
  [-26.95, -59.05], [-70.45, -67.15, 11.6, 11.9], [-33.15, -54.5, 11.6], [-14.25, -50.05, 11.6], [-57.65, -58.15, 11.7, 11.9], [-36.8, -78.3], [-17.85, -73.85], [-61.4, -81.9, 11.6, 11.9],
];
const flat: readonly Lying[] = [
  [145.45, 10.15, 11.6], [112.95, 7.35], [129.35, 12.35], [111.65, 10.15, 11.6], [131.05, 10.35, 11.6], [87, 11.95], [102.3, 17.75, 11.6], [33.05, 35.05],
  [60.3, 20.45], [55.2, 26.25, 11.6], [74.6, 26.45, 11.6],
];

/** In the bowls each grape is a copy, known by a name of its own. */
export const grapeInHeap = { ...grape };
const shade: Tint = ['#000000', 0.08];
/** The farthest grapes are `shaded`. */
const heap = (all: readonly Lying[], shaded: number, turn = 0) =>
  all.map(([x, y, pinX = 11.7, pinY = 11.8], i): Cue => ({ part: grapeInHeap, x, y, pin: [pinX, pinY], scale: 1.1688, turn, ...(i < shaded && { tint: shade }) }));
/** Pelko's bowl, its opening a little toward him; the wider that is, the more is seen of what is in it. */
const hisBowl = (opening = 0.128, down = 0) => bowl([0, down, 174.9, 88.4], -9.3, 0.41, opening);
const held = (space: Box, grapes: readonly Lying[], shaded: number, opening?: number) => drawing(space, () => {
  const { back, front } = hisBowl(opening);
  return [...back, ...heap(grapes, shaded), ...front];
});
export const heapedBowl = held([0, -24.2, 174.9, 112.6], whole, 10);
export const filledBowl = held([0, -6.4, 174.9, 94.8], flat, 3, 0.17);
export const emptyBowl = held([0, 0, 174.9, 88.4], [], 0, 0.17);
/** So full that the nearest grapes hang over its edge. */
export const overfullBowl = drawing([0, 0, 174.9, 112.6], () => {
  const down = 24.25, { back, front } = hisBowl(0.128, down), [farthest, ...others] = heap(whole.map(([x, y, ...pin]) => [x, y + down, ...pin]), 10);
  return [...front, farthest!, ...back, ...others];
});
/** The heaped bowl on the table. */
export const bowlOnTable = drawing([-88.2, -99.7, 176.8, 114.8], () => {
  const box = [0, 0, 174.9, 88.4] as const, { back, front } = hisBowl(), turn = 12.6885;
  const standing = (rows: Paint[]): Cue => ({ part: drawing(box, () => rows), x: -81.3, y: -92.2, turn });
  return [standing(back), ...heap(onTable, 10, turn), standing(front)];
});

// Seen close, a grape is round and shiny.
const skins = [['#5F418F', '#7E5AB5'], ['#6A4A9B', '#8D69C4'], ['#573A85', '#7450AA']] as const;
/** Grapes seen close, each about its middle; no two neighbours are equally ripe. */
export const closeGrapes = (places: readonly (readonly [x: number, y: number, radius: number])[]): Paint[] => places.flatMap(([x, y, r], i): Paint[] => [
  [skins[i % 3]![0], oval(x - r, y - r, 2 * r, 2 * r)],
  [skins[i % 3]![1], oval(x - r * 0.8, y - r, r * 1.8, r * 1.8)],
  ['#C3A6E6', oval(x + r * 0.18, y - r * 0.62, r * 0.44, r * 0.36)],
]);
