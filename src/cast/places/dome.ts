/**
 * The glass dome of the ship. It opens in the middle, and its halves fold down onto the rim. One light falls on it
 * that stays where it is while the glass moves. Places are told from a point near the middle of the whole dome.
 */
import { type Box, type Clip, type Cue, drawing, type Fill, type Paint, type Pair, type Place } from '../../stage/index.ts';
import { fit, limb, mirror, type Point, put, shape } from '../kit.ts';
import { edge, glass, glassTint, glow, halfBubble, shine } from '../pelko/helmet.ts';

/** How far out and how high the glass bulges at an angle from straight up: round, a little pointed at the top. */
const bulge = (degrees: number): Pair => [Math.sin((degrees * Math.PI) / 180) ** 1.1, Math.cos((degrees * Math.PI) / 180) ** 1.1];

/** What the dome is drawn of when it fills a box and each of its halves begins at an angle from straight up. */
function outlines(open: number, [x, y, w, h]: Box) {
  const middle = x + w / 2, foot = y + h, size = h / (bulge(open)[1] + 0.6);
  /** On the right half, from its upper end (0) to where it is widest (1); or part of the way there from the middle of the foot. */
  const on = (part: number, way = 1): Pair => {
    const [out, up] = bulge(open + (90 - open) * part);
    return [middle + (w / 2) * out * way, foot - size * (up + 0.6) * way];
  };
  const side: Point[] = [on(0.25), on(0.5), on(0.75), on(1),
    [middle + w * 0.443, foot - 0.08 * size, 0.1 * size], [middle + w * 0.22, foot - 0.02 * size]];
  const both = (half: string) => half + put(half, 2 * middle, 0, 0, -1);
  const whole = () => shape(mirror([on(0), ...side, [middle, foot]], middle));
  return { // each is computed when it is asked for
    get pane() { return fit(open ? both(shape([[...on(0), 0.04 * size], ...side, [middle, foot, 0]])) : whole(), x, y, w, h); },
    get rim() { return limb([[middle - w * 0.41, foot - 0.13 * size, 1], [middle, foot - 0.06 * size, 0.12 * size], [middle + w * 0.41, foot - 0.13 * size, 1]]); },
    get sheen() { return limb([[...on(0.2, 0.86), 1], [...on(0.6, 0.86), 0.6 + 0.1 * size], [...on(1, 0.86), 1]]); },
    get seam() { return both(limb([[...on(0, 0.97), 0.6], [...on(0, 0.5), 1.6], [...on(0, 0.05), 0.6]])); },
  };
}

/** The stages from closed to folded away: how far open, the box of the inner glass, and where it lies by its pin. */
const stages: readonly { open: number; box: Box; lies: Partial<Place> & { x: number; y: number; pin: Pair } }[] = [
  { open: 0, box: [117.85, 90.9, 92.6, 89], lies: { x: -0.35, y: 14.05, pin: [164.6, 151.8], scale: [0.2848, 0.3911], skew: [-13.135, -16.3999] } },
  { open: 5, box: [0, 2.1, 92.8, 89.8], lies: { x: -0.8, y: -3.55, pin: [46.4, 46.2] } },
  { open: 12, box: [0, 2.4, 92.8, 87.7], lies: { x: -0.8, y: -2.6, pin: [46.4, 45.4] } },
  { open: 24, box: [0, 2.5, 92.8, 83.7], lies: { x: -0.8, y: -0.65, pin: [46.4, 43.4] } },
  { open: 60, box: [0, 0, 92.8, 57.7], lies: { x: -0.8, y: 13.95, pin: [46.4, 29.6] } },
  { open: 64, box: [0.9, 3.4, 91.7, 20.6], lies: { x: 0.7, y: 30.25, pin: [48.2, 12.3] } },
  { open: 64, box: [0.6, 2, 89.5, 12.9], lies: { x: 0.6, y: 34.7, pin: [46.8, 7.8] } },
  { open: 64, box: [1.1, 1.2, 87.3, 7.9], lies: { x: 0.5, y: 36.9, pin: [46.2, 5.2] } },
  { open: 64, box: [1.9, 0.1, 86, 5], lies: { x: 0.05, y: 38.3, pin: [46, 3.5] } },
];

/** The inner glass of an open stage. */
function inner(stage: number): Clip {
  const { open, box, lies: { x, y, pin } } = stages[stage]!;
  return drawing(box, () => {
    const { pane, rim } = outlines(open, box), rows: Paint[] = [[glass(66.2, 11.8 - x + pin[0], -2.2 - y + pin[1]), pane], [edge, rim]];
    return stage === 1 ? rows.reverse() : rows;
  });
}
export const Open01 = inner(1), Open02 = inner(2), Open03 = inner(3), Open04 = inner(4);
export const Open05 = inner(5), Open06 = inner(6), Open07 = inner(7), Open08 = inner(8);

/** Each stage from back to front: the inner glass, two lights, the outer glass, and last the edges where its halves meet. */
export const dome: readonly Cue[][] = [halfBubble, Open01, Open02, Open03, Open04, Open05, Open06, Open07, Open08].map((part, stage) => {
  const { open, box: [left, top, w, h], lies } = stages[stage]!;
  const outer: Box = [left + lies.x - lies.pin[0] + w * 0.02, top + lies.y - lies.pin[1] + h * 0.02, w * 0.96, h * 0.96];
  const piece = (fill: Fill, name: keyof ReturnType<typeof outlines>): Cue =>
    ({ part: drawing(outer, () => [[fill, outlines(open, outer)[name]]]), x: 0, y: 0 });
  const lights = [piece(shine, 'sheen'), piece(edge, 'rim')];
  return [
    { part, ...lies, shadow: glow, tint: glassTint },
    ...(stage < 4 ? lights : lights.reverse()),
    piece(glass(63.6, 11, -1), 'pane'),
    piece('#A1D5E9', 'seam'),
  ];
});

/** Pieces carried to another place, as they lie. */
export const carry = (parts: readonly Cue[], dx: number, dy: number): Cue[] => parts.map((part) => ({ ...part, x: part.x! + dx, y: part.y! + dy }));
