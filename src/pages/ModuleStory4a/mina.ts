/** Mina's head, almost from the side. She smiles at Pelko, until he boasts: then a lid comes down, and a brow. */
import { cheek, childEar, childFace, gaze, inEar, lashes } from '../../cast/children/face.ts';
import * as mina from '../../cast/children/mina.ts';
import { closed, lidOver } from '../../cast/eyes.ts';
import { limb, put } from '../../cast/kit.ts';
import { clip, drawing, type Row } from '../../stage/index.ts';

const face = { x: 124, y: 112.05, pin: [156.6, 132.7], scale: 0.6758, turn: -13.6515 } as const;
const eye = { x: 187.2, y: 96.8, pin: [34.9, 36.4], scale: [0.9335, 0.9756], skew: [-9.6407, 170.7366] } as const;
const pupil = { x: 200.25, y: 73.85, pin: [5.9, 1.1], scale: [0.9632, 1.195], skew: [-20.9513, 157.53] } as const;
/** She looks so far up to him that her pupil reaches under the rim of her eye. */
const inEye = put(mina.almond(9 - 34.9, 13 - 36.4, 66.5, 46), eye.x, eye.y, -9.45, -0.9335, 0.9756);

const behind: readonly Row[] = [
  ['#CDAC78', limb([[213, 46, 2], [223, 66, 8], [230, 92, 8], [231, 112, 2]])], // her shade on Ken's cheek: it parts the two faces
  { part: childFace, ...face },
  { part: mina.hair.side, ...face },
  { part: childEar, x: 92.35, y: 130.45, pin: [17.7, 26.4], scale: [0.6759, 0.6791], skew: [-13.0583, 161.1012] },
];
const rosy = cheek(161, 137.55);

export const girlHeadSmile = drawing([0, 0, 247, 222.2], () => [
  ...behind,
  inEar(93, 131),
  { part: mina.eye, ...eye },
  { ...gaze(pupil), inside: inEye },
  { part: mina.look('side', 'calm'), ...face },
  { part: mina.ribbons.side, ...face },
  rosy,
]);
export const GirlBlink = drawing([0, 0, 75.8, 60.4], () =>
  closed(mina.eye, '#E6C78F', { x: 46.25, y: 31.15, pin: [35, 36.4], scale: [0.984, 1.0283], skew: [-8.8876, 171.4909] }));
export const Girl02_Head = clip({ frames: 94, space: [0, 0, 247, 222.2], rows: [
  { part: girlHeadSmile, x: 123.5, y: 111, pin: [123.5, 111] },
  { part: GirlBlink, on: '53-56', x: 177.65, y: 96.35, pin: [37.9, 30.2], turn: -0.9495 },
] });

/** A lid that sinks toward her nose; its edge and the lashes are dark. */
const heavyLid = drawing(mina.eye.space!, () => {
  const [x, y, w, h] = mina.eye.space!;
  return [
    ...lidOver(mina.eye, mina.skin, 0.52, 0.22).rows(),
    [mina.brown, limb([[x - 3, y + 0.52 * h, 1.6], [x + w / 2, y + 0.4 * h, 4.6], [x + w + 1, y + 0.22 * h, 2]])],
    [mina.lash, put(lashes(), x + w - 2, y + 0.08 * h, 0, 1.25)],
  ];
});
export const Girl02_Half_Blink = drawing([0, 0, 247, 222.2], () => [
  ...behind,
  inEar(93, 131),
  { part: mina.eye, ...eye },
  { ...gaze(pupil), inside: inEye },
  { part: mina.eye, ...eye, x: 187.55, y: 97.25 },
  { ...gaze({ ...pupil, x: 200.6, y: 74.3 }), inside: inEye },
  { part: heavyLid, ...eye, x: 187.55, y: 97.25 },
  { part: mina.bareLook('side', 'cross'), ...face },
  { part: mina.ribbons.side, ...face },
  rosy,
]);
