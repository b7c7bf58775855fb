/** His head spins: the face slides round it from right to left, dizzy, with the tongue out, and the feelers change places. */
import { fit, limb, mirror, oval, put, shape } from '../../cast/kit.ts';
import { green, heroPupil, lips, mouth, roundEye, shortFeeler, tongueOut } from '../../cast/pelko/index.ts';
import { type Box, type Clip, clip, type Cue, drawing, flipBook, type Pair, type Row } from '../../stage/index.ts';

const head = fit(shape(mirror([[59, 0], [98, 5], [118, 38], [116, 74], [103, 110], [80, 132], [59, 136]], 59)), 0, 0, 118.7, 136.1);
export const SpinHead = drawing([0, 0, 118.7, 136.1], () => [[green, head]]);
export const spinEar1 = drawing([0, 0, 45.9, 39.3], () => [
  { part: shortFeeler, x: 18.65, y: 40.55, pin: [25.2, 58.6], scale: [0.6224, 0.6047], skew: [-143.5236, 34.488] },
]);

const leaning = { skew: [-6, 172] } as const; // mirrored, like his face
const rollsBy = { alpha: 0.4805 } as const;
const veil = 'rgba(136,188,93,0.7)'; // over whatever rolls by, pupil and all: he has two eyes, not four
/** An eye by its middle on the head. Towards the edge it is narrower, and the pupil runs ahead; the white of one that comes or goes is faint. */
const eye = (x: number, width = 0.6): Cue[] => [
  { part: roundEye, x, y: -7, pin: [31.4, 38.5], scale: [width, 0.7], ...leaning },
  { part: heroPupil, x: x + (x - 4) / 16, y: -5, pin: [13.8, 21], scale: [width, 0.67], ...leaning },
];
const faint = (x: number, width = 0.29): Cue[] => [
  { part: roundEye, x, y: -7, pin: [31.4, 38.5], scale: [width, 0.54], ...leaning, ...rollsBy },
  { part: heroPupil, x: x + (x - 4) / 16, y: -5, pin: [13.8, 21], scale: [0.4, 0.5], ...leaning },
];
const grin = (x: number, width: number): Row[] => [
  ...tongueOut([x - width * 0.26, 39, 12], [x - width * 0.28, 45, 15], [x - width * 0.29, 50, 14]),
  ...mouth('smiling', x, 33, width, 17),
];

/** Ten views of it: each with its box, its place and the point that lies there, and the eyes and the mouth that are seen then. */
type View = readonly [box: Box, x: number, y: number, pin: Pair, eyes: readonly Cue[], mouth: () => readonly Row[]];
const views: readonly View[] = [
  [[-6.4, -0.8, 140.4, 78.3], 6.25, 1.7, [66.1, 38.4], [], () => grin(5, 61)], // he faces us: his eyes are below
  [[-2.6, 0, 112.2, 71.6], -6.75, 1.8, [53.1, 35.8], [...eye(-5), ...eye(-48.1, 0.4581), ...faint(31.6)], () => grin(-20, 51)],
  [[-4.1, 0, 69.7, 66], -22.05, -1.75, [31.4, 33], [...eye(-38, 0.5), ...faint(-3.4)], () => [[lips, limb([[-49, 32, 2], [-38, 40, 4.6], [-25, 33, 2.4]])]]],
  [[-4, 0.3, 28, 55.2], -43.05, -1.3, [10.2, 27.7], faint(-45.8), () => [[lips, limb([[-49, 30, 2], [-46, 33, 3.6], [-42, 29, 2]])]]],
  [[-5.9, -3.2, 27, 35], -55.55, -19.35, [8.8, 13.2], faint(-49, 0.2442), () => []],
  [[-5.9, -3.2, 27, 35], -62.05, -19.35, [8.8, 13.2], faint(-52, 0.2442), () => []],
  [[-3.1, -0.7, 30, 36.8], 60.4, -17.9, [12.1, 18.8], faint(57.6), () => []],
  [[-4.3, -0.8, 29, 35], 39.35, -15.2, [10.2, 14.3], faint(36.1), () => []],
  [[-4.9, 0, 84.2, 67.9], 25.05, -0.8, [40.9, 33.9], [...faint(-8), ...eye(28.5)], () => grin(40, 30)],
  [[-3.5, 0, 115.5, 70.8], 6.45, 2.45, [55.8, 35.4], [...eye(-3.2), ...eye(39.9, 0.4581), ...faint(-41.1)], () => grin(26, 56)],
];
const facingUs: readonly Cue[] = [
  { part: roundEye, x: 86.25, y: 23.3, pin: [34.7, 36.9], scale: [0.5879, 0.6802], skew: [-9.426, 166.5834] },
  { part: roundEye, x: 41.95, y: 25.4, pin: [34.1, 37.1], scale: [0.6257, 0.727], skew: [-1.9257, 176.3772] },
  { part: heroPupil, x: 42.25, y: 25.95, pin: [13.4, 21], scale: [0.6029, 0.6691], skew: [-5.6804, 172.1199] },
  { part: heroPupil, x: 84.3, y: 24.9, pin: [13.7, 21.2], scale: [0.6337, 0.6712], skew: [-6.314, 170.2038] },
  { part: roundEye, x: 119.2, y: 18.45, pin: [34.4, 37.1], scale: [0.2839, 0.5862], skew: [-12.4842, 164.5461], ...rollsBy },
  { part: roundEye, x: 8.7, y: 17.45, pin: [34.6, 37.1], scale: [0.312, 0.4779], skew: [0.816, -172.996], ...rollsBy },
  { part: heroPupil, x: 5.95, y: 14.15, pin: [13.7, 21.4], scale: [0.4731, 0.5335], skew: [4.0646, -167.9018] },
  { part: heroPupil, x: 117.75, y: 13.9, pin: [13.7, 21.2], scale: [0.3835, 0.5169], skew: [-12.5547, 172.1362] },
];
const flip = { x: 4.2, y: 12.5, pin: [6.9, 7] } as const;
/** Each is told as it lies on the head, then moved to its own place. */
export const faces: readonly Clip[] = views.map(([box, x, y, pin, eyes, mouth]) => drawing(box, () => {
  const dx = pin[0] - x - flip.x + flip.pin[0], dy = pin[1] - y - flip.y + flip.pin[1];
  const seen = eyes.length ? eyes.map((eye) => ({ ...eye, x: eye.x! + dx, y: eye.y! + dy })) : facingUs;
  const rollingBy = seen.filter(({ alpha }) => alpha).map(({ x, y }) => oval(x! - dx - 13, y! - dy - 24, 26, 48)).join('');
  return [...seen, { part: drawing([-80, -40, 160, 100], () => [[veil, rollingBy], ...mouth()]), x: dx, y: dy }];
}));
export const faceFlip = clip({ frames: 10, space: [-76.7, -37.5, 150.9, 78.3],
  rows: flipBook(10, views.map(([, x, y, pin], i) => [{ part: faces[i]!, x, y, pin }])) });

const left = { x: -34.7, y: -44.6, turn: 0 }, right = { x: 37.15, y: -42.4, turn: 89.9607 };
export const Headspin = clip({ frames: 10, space: [-73.3, -86, 145.4, 162], rows: [
  { part: SpinHead, x: 4.15, y: 7.85, pin: [59.4, 68] },
  { part: faceFlip, ...flip, inside: put(head, -55.25, -60.15) },
  { part: spinEar1, pin: [38.6, 35], ...right, moves: { '0-9': left } },
  { part: spinEar1, pin: [38.6, 35], ...left, moves: { '0-9': right } },
] });
