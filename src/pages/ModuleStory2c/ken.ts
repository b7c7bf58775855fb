/** Ken on the podium: excited, his arms flung out, or frustrated, tearing his hair. */
import { childEar, childFace, farEye, gaze, inEar, onFace, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { looks } from '../../cast/children/looks.ts';
import { lidOver } from '../../cast/eyes.ts';
import { arms } from '../../cast/hands.ts';
import { at, fit, limb, mirror, oval, put, shape } from '../../cast/kit.ts';
import { drawing, type Tint } from '../../stage/index.ts';
import { foot, shade } from './standing.ts';

/**
 * The arms are listed before the body, so their shoulder ends lie under it. They spread evenly
 * about x 177, the middle of the body: shoulders at 158 and 196, hands at 34 and 320.
 */
export const Kid3Excited = drawing([0, 0, 353.6, 334.3], () => {
  const face = { x: 176.35, y: 88.9, scale: 0.6187, turn: 1.3468, pin: [156.4, 132.6] } as const;
  // A lens is told by its middle and its size. The left one ends at 141.45 - 32.45 = 109, which is
  // where the side wire, 26 long and centred on 94.2, runs into it. Moving a lens means moving its
  // wire.
  const left = ken.lens(141.45, 87.3, 64.9, 64.9, -1), right = ken.lens(212.49, 88.23, 64.9, 64.9, 1);
  // The brow rises and thickens in the middle and is even from side to side, so the same path
  // serves for both eyes without a flip.
  const arm = arms(ken.skin, '#C7A871', '#E46F6B'), brow = limb([[-15, 3, 2.6], [0, -5, 6.4], [15, 3, 2.6]]);
  // The eyes lie under the lenses, but the pupils come after them, so no glare covers his gaze.
  // The ears follow the side wires and hide their outer ends. at() centres a path on its point:
  // the mouth, 52 wide and centred on 178.2, runs from 152.2 to 204.2.
  return [
    shade(178.34, 305.35),
    { part: ken.farLeg, x: 151.4, y: 270.7, scale: 0.8321, skew: [0, 180], pin: [33.3, 52.6] },
    { part: ken.nearLeg, x: 205.3, y: 271.85, scale: 0.8321, pin: [33.4, 52.5] },
    ...arm([[196, 174, 14], [264, 168, 12.6], [320, 126, 11]], 'open', -1),
    ...arm([[158, 174, 14], [90, 170, 12.6], [34, 128, 11]], 'open', 1),
    { part: ken.body, x: 177.2, y: 215.1, scale: 1.003, pin: [26.8, 46.3] },
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.front, ...face },
    ['rgba(140,127,93,0.706)', at(limb([[0, 0, 2], [5, 4, 4], [10, 0, 2]]), 178.4, 111.7)],
    [ken.wire, at(limb([[0, 0, 4.4], [26, 3, 4.4]]), 94.2, 84.85) + at(limb([[0, 3, 4.4], [26, 0, 4.4]]), 259.9, 88.65)],
    { part: roundEye, x: 212.85, y: 89.4, scale: 0.8454, turn: -2.8533, pin: [35.2, 36.5] },
    { part: roundEye, x: 140.7, y: 87.5, scale: 0.8455, skew: [5.5462, -174.4538], pin: [35.1, 36.6] },
    left.glare, left.rim, right.rim, right.glare,
    [ken.wire, at(limb([[0, 2, 4], [4, 0, 4], [8, 2, 4]]), 176.9, 88.25)],
    { part: childEar, x: 278.55, y: 103.6, scale: 0.6187, turn: 1.3468, pin: [17.5, 25.4], tint: ken.tint },
    ['rgba(51,51,51,0.4)', at(brow, 146, 46) + at(brow, 211, 47.5)],
    ['#6C1713', at(shape([[0, 0, 6], [26, 5], [52, 0, 6], [47, 24], [26, 38], [5, 24]]), 178.2, 137)],
    ['#FFFFFF', at(shape([[0, 0, 1.6], [22, 4.4], [44, 0, 1.6], [41, 8, 3], [22, 12], [3, 8, 3]]), 178.2, 127.4)],
    gaze({ x: 155.75, y: 93.65, scale: [0.8677, 1.1933], skew: [-3.1727, -0.7698], pin: [19.4, 15.1] }),
    gaze({ x: 203.35, y: 95.3, scale: [0.755, 1.1009], turn: 3.0915, pin: [19.6, 15.3] }),
    { part: childEar, x: 75.1, y: 98.45, scale: 0.6187, skew: [1.3468, -178.6532], pin: [17.5, 25.7], tint: ken.tint },
  ];
});

/** His brows are darker when they are knitted. */
const look = looks({ brow: 'rgba(51,51,51,0.698)', skin: ken.skin, nose: ['rgba(140,127,93,0.914)', [[-8, -4, 3], [1, 4, 6], [9, -4, 3]]] });

/** His eyes, seen through the lenses. */
export const kid02_glasses = drawing([0, 0, 99.7, 39.8], () => {
  // Colours a third of the way towards the glass. Only the two eyeballs get it; pupils and lids
  // keep their own colours.
  const through: Tint = ['#66FFFF', 0.33];
  // Used for the eyeball and again for its lid, so the lid cannot slip off the eye. The same holds
  // for far.
  const near = { x: 55.95, y: 19.05, scale: 0.5111, turn: -4.1999, pin: [35.5, 35.9] } as const;
  const far = { x: 16.05, y: 19.45, scale: [0.4528, 0.5111], skew: [-1.0231, 178.9766], pin: [35.2, 36.6] } as const;
  // The head is turned, so the far lens is narrower, 31.9 against 39.3, but just as high. Their
  // facing edges are at about 31.9 and 36.05, and the bridge from 31 to 37.6 spans that gap.
  const nearLens = ken.lens(55.7, 19.82, 39.3, 39.3, 1), farLens = ken.lens(15.98, 19.97, 31.9, 39.3, 1);
  // The order goes from the eye outwards: eyeball, pupil, lid, then rim and glare on top. The
  // wires come first, so the rims cover the ends that reach under them.
  return [
    [ken.wire, limb([[74, 20.6, 2.8], [99, 21.6, 2.8]]) + limb([[31, 21, 2.6], [34.4, 19.6, 2.6], [37.6, 21, 2.6]])],
    { part: roundEye, ...near, tint: through },
    { part: farEye, ...far, tint: through },
    gaze({ x: 37.45, y: 12.45, scale: [0.5331, 0.6612], skew: [-3.2212, -1.6961] }),
    gaze({ x: 29.4, y: 11.95, scale: [0.4755, 0.6612], skew: [5.6217, -175.9036] }),
    { part: lidOver(roundEye, ken.skin, 0.32, 0.2), ...near },
    { part: lidOver(farEye, ken.skin, 0.32, 0.2), ...far },
    nearLens.rim, nearLens.glare, farLens.rim, farLens.glare,
  ];
});

export const Kid3Frustrated = drawing([0.4, 0, 251.9, 340.9], () => {
  // The two skews differ by 180 degrees, which flips the head left to right while tilting it. The
  // glasses are not flipped, only turned by nearly the same angle, -12.2242, so they sit straight
  // on the tilted face.
  const face = { x: 113.8, y: 102.15, scale: 0.6303, skew: [-12.2219, 167.7781], pin: [156.8, 131.9] } as const;
  const leather = { shoe: '#A29685', laces: '#766D61' };
  // what sticks out of his fists, and what stands on end
  const ends = (x: number, y: number, side: 1 | -1) => put(limb([[0, 0, 13], [2, -15, 9], [9, -30, 1.4]]) + limb([[1, 0, 13], [13, -9, 8], [25, -14, 1.4]]), x, y, 0, side);
  // Drawn in the face's own coordinates and placed with the face's spread, so it is flipped and
  // tilted along with the head. Each of the four locks narrows to a thickness of 2, and their tips
  // have a negative y, above the top of the face.
  const onEnd = onFace(() => ['#333333', limb([[66, 36, 60], [42, 0, 30], [10, -26, 2]]) + limb([[88, 16, 46], [92, -18, 29], [104, -46, 2]])
    + limb([[162, 10, 48], [158, -22, 28], [138, -48, 2]]) + limb([[236, 12, 28], [254, -2, 24], [284, -20, 2]])]);
  const torn = limb([[176, 74, 60], [206, 86, 30], [226, 98, 12]], true) + ends(228, 98, 1); // a whole handful, from the temple to the fist
  // Unlike the hair on end, both handfuls are in the coordinates of the whole drawing, because
  // they must meet the fists. Each ends 18 above its hand: 84 against 102 here, 98 against 116 on
  // the other side. Move a hand and its handful must move too.
  const tornBehind = limb([[70, 62, 56], [36, 72, 30], [12, 84, 12]], true) + ends(8, 84, -1);
  // Two sets of colours for one boy: the far arm has the darker skin, which sets it back behind
  // the body.
  const far = arms('#E1BF6F', '#C79829', '#DE7272'), near = arms('#E8CD8F', '#C79829', '#DA7370');
  // Depth comes from the order alone. The far handful and far arm go down before the body; the
  // near handful and near arm come after face and hair. Each handful precedes its own arm, so the
  // fist closes over the hair. The glasses bring his eyes with them and go on last.
  return [
    shade(138.19, 311.95),
    ['#333333', tornBehind],
    ...far([[117, 190, 14], [78, 189, 13.6], [26, 168, 13], [10, 102, 11]], 'grip', 1),
    ['#E8CD8F', at(oval(0, 0, 15, 60, 0.5), 121, 268) + at(oval(0, 0, 15, 60, 0.5), 154, 268)],
    ...foot([120.15, 284], [109.92, 303.23], -1, 0.78, leather),
    ...foot([154.28, 284.45], [164.53, 303.6], 1, 0.78, leather),
    ['#DE7272', fit(shape(mirror([[26.8, 4], [40, 2], [47, 10], [51, 38], [53.6, 70, 4], [26.8, 73]], 26.8)), 109, 183, 54, 69)],
    ['#A39586', at(shape([[2, 0, 0], [52, 0, 0], [54, 23, 4], [30, 24, 4], [27, 17, 2], [24, 24, 4], [0, 23, 4]]), 137, 258.56)],
    ['#E8CD8F', at(oval(0, 0, 22, 18, 0.4), 135.8, 177.2)],
    ['#C25E5C', at(shape(mirror([[16, 4], [26, 0, 3], [32, 8], [16, 16]], 16)), 135.88, 188.05)],
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    { part: onEnd, ...face },
    ['#333333', torn],
    ...near([[157, 184, 14], [190, 178, 13.6], [222, 160, 13], [226, 116, 11]], 'grip', -1),
    { part: childEar, x: 174.75, y: 100.55, scale: [0.6303, 0.6336], skew: [-18.0527, -12.2219], pin: [17.4, 25.4], tint: ken.tint },
    { part: look('turned', 'frustrated'), ...face, x: 113, y: 93 },
    inEar(175.9, 103.95),
    { part: kid02_glasses, x: 88.55, y: 103.2, scale: 1.6854, turn: -12.2242, pin: [49.6, 19.2] },
  ];
});
