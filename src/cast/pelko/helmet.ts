/** The glass round his head. Half of it is the shut dome of his ship; `dome.ts` opens it. */
import { type Cue, drawing, type Fill, type Paint, type Pair, type Place, type Shadow, type Tint } from '../../stage/index.ts';
import { fit, type Joint, limb, oval, put, shape } from '../kit.ts';

export const glow: Shadow = ['#33FFFF', 0, 2, 2];
export const glassTint: Tint = ['#00CCCC', 0.3];
/** The light on all glass, and its bright edge. */
export const shine = 'rgba(255,255,255,0.459)', edge = '#AFECFF';

/** Light cyan, deepest at (x, y), turning white at seven tenths of the radius. */
export const glass = (radius: number, x: number, y: number): Fill =>
  ({ ring: [x, y, radius], stops: [[0, 'rgba(152,233,255,0.69)'], [0.702, 'rgba(255,255,255,0.671)'], [1, 'rgba(255,255,255,0.671)']] });
const clear = glass(232.6, 219.1, 120.25);

export const bubble = drawing([0, 0, 329.4, 304.1], () => [[clear, oval(0, 0, 329.4, 304.1, 0.08)]]);

// The upper part of the same bubble. The ship leans it: the base slants here, so that it stands level there.
const upperPart = (height: number) => drawing([0, 0, 329.4, height], () => [[clear, fit(shape([
  [212, 3], [262, 26], [305, 69], [328, 123], [326, 173], [285, 240, 18], [210, 233], [140, 221], [73, 204], [4, 181, 18], [9, 106], [37, 62], [90, 23], [153, 3],
]), 0, 0, 329.4, height)]]);
export const halfBubble = upperPart(240.5), higherHalfBubble = upperPart(246.4);

/** The front of the bubble, pushed up over his head so that he can eat. Its edge shows how thick the glass is. */
export const visor = drawing([-3.2, 0.1, 331.5, 287.4], () => [
  [glass(170.2, 162.6, 143.5), shape([
    [164, 0.1], [252, 26], [312, 88], [328, 168], [306, 240], [268, 287, 3], [298, 236], [313, 168], [294, 100], [240, 52], [164, 34], [88, 52], [34, 100],
    [15, 168], [30, 236], [60, 287, 3], [20, 240], [-3, 168], [14, 88], [76, 26],
  ])],
  ['#66CCFF', limb([[61, 286, 1], [29, 236, 1.4], [15, 168, 1.6], [34, 100, 1.8], [88, 52, 2], [164, 34, 2], [240, 52, 2], [294, 100, 1.8], [313, 168, 1.6], [299, 236, 1.4], [267, 286, 1]])
    + limb([[12, 150, 0.6], [32, 90, 1.2], [86, 43, 1.4], [164, 25, 1.4], [242, 43, 1.4], [296, 90, 1.2], [316, 150, 0.6]])],
]);

/** Where a bubble lies; it may be turned and mirrored as it likes, for it is round. */
type Round = Partial<Place> & { x: number; y: number };

/**
 * The light on a bubble: a long arc near its rim and a short one across from it. `middle` is where the middle of the two lies:
 * above the middle of the bubble, or beside it where he lies in the air.
 */
function glint({ x, y, scale = 1 }: Round, [toX, toY]: Pair): Paint {
  const [w, h] = typeof scale === 'number' ? [scale, scale] : scale, across = w * 1.647, down = h * 1.52; // a hundredth of its radius
  const u = (toX - x) / across, v = (toY - y) / down, foot = Math.min(76, 94 - 2 * Math.hypot(u, v));
  const beside = (rise: number, width: number): Joint => [-Math.sqrt(83 ** 2 - (foot - rise) ** 2), foot - rise, width];
  const arcs = limb([[10, -92, 3.5], [45, -84, 11.5], [73, -62, 11.5], [87, -30, 3.5]]) + limb([beside(0, 2.6), beside(16, 6), beside(33, 2.6)]);
  return [shine, put(arcs, x, y, (Math.atan2(u, -v) * 180) / Math.PI, across, down)];
}

/**
 * His helmet, behind everything else of him: a tinted bubble that shows as a rim, a plain one on it, and the light.
 * Without a place for the light, whoever draws the pose lays their own.
 */
export const helmet = (rim: Partial<Place>, pane: Round, light?: Pair, part = bubble): (Cue | Paint)[] => [
  { part, ...rim, shadow: glow, tint: glassTint },
  { part, ...pane, shadow: glow },
  ...(light ? [glint(pane, light)] : []),
];
