/** Mina on the podium: disappointed, her head and her arms hanging. */
import { childEar, childFace, gaze, inEar, lashes } from '../../cast/children/face.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as mina from '../../cast/children/mina.ts';
import { at, limb, put } from '../../cast/kit.ts';
import { drawing } from '../../stage/index.ts';
import { shade } from './standing.ts';

export const Kid4Disappointed = drawing([0, 0, 237.9, 357.5], () => {
  // Skews 180 degrees apart flip the head as well as tilt it. Bunches, hair and ribbons use the
  // same place; the bunches override x and y because they hang behind.
  const face = { x: 119.05, y: 105.95, scale: 0.6626, skew: [-11.0175, 168.9825], pin: [155.2, 132.7] } as const;
  // The constant type keeps scale a pair, which lets inEye spread it into two arguments. The lid
  // spreads this place too but is scaled [1, 0.9], larger than the eye, so it covers the edge.
  const near = { x: 99.1, y: 151.4, scale: [0.9152, 0.8131], skew: [-1.6432, -2.0161], pin: [35.2, 36.8] } as const;
  const far = { x: 46, y: 148, scale: [0.8, 0.8], skew: [-1, 179], pin: [33.7, 39.9] } as const;
  // Outline that keeps the near pupil within the eye. The inner put moves the eye's pin, 35.2,
  // 36.8, to 0, 0; the outer one scales, turns by -1.8, close to both skews, and moves it to near.
  // It follows near's x, y and scale, but a new pin or skew must be entered by hand.
  const inEye = put(put(mina.almond(9, 13, 66.5, 46), -35.2, -36.8), near.x, near.y, -1.8, ...near.scale);
  // One arm is painted before the body and hangs behind it, the other near the end and hangs in
  // front. The pupils come before the lids, which can then droop over them.
  return [
    shade(134.1408, 328.55),
    { part: mina.bunchesBehind.turned, ...face, x: 98, y: 66 },
    ...mina.arm([[118, 194, 13], [102, 226, 12], [98, 250, 10.6]], 'resting', 1),
    { part: mina.farLeg, x: 117.3, y: 285.5, scale: 0.9774, skew: [0, 180], pin: [33.8, 52.1] },
    { part: mina.nearLeg, x: 136.55, y: 290.25, scale: 0.9774, skew: [0, 180], pin: [33.2, 52.5] },
    { part: mina.body, x: 144.2, y: 222.25, scale: 0.9774, skew: [0, 180], pin: [43.8, 49.1] },
    { part: childFace, ...face },
    { part: mina.hair.turned, ...face },
    { part: mina.ribbons.turned, ...face },
    { part: childEar, x: 190.35, y: 127.2, scale: [0.6626, 0.666], skew: [-16.8491, -11.0175], pin: [17.4, 25.5] },
    { part: mina.farEye, ...far },
    gaze({ x: 51.5, y: 139.35, scale: [0.6216, 0.8646], skew: [-12.9601, 165.5142] }),
    inEar(190, 129),
    { part: mina.eye, ...near },
    { ...gaze({ x: 73.85, y: 140.1, scale: [0.9445, 1.1715], skew: [-0.8493, 0.6757] }), inside: inEye },
    { part: mina.lid('sad', mina.eye), ...near, scale: [1, 0.9] },
    { part: mina.lid('sad', mina.farEye), ...far, scale: 0.88 },
    [mina.skin, limb([[75, 147, 2], [78, 139, 5], [88, 134.5, 5]]) + limb([[131, 142, 3], [137, 147, 4]]) + limb([[57, 132, 4], [62, 139, 5]])],
    [mina.lash, at(lashes(), 144, 147)],
    ['rgba(0,0,0,0.667)', limb([[84, 112, 3.4], [104, 113, 6], [126, 122, 2.6]]) + limb([[62, 114, 3.4], [50, 119, 5.4], [38, 131, 2.6]])],
    ['#D0B27F', at(limb([[-5, -2, 2], [0, 2.6, 4], [5, -2, 2]]), 70, 164)],
    ...mina.arm([[161, 193, 12], [179, 224, 12.4], [184, 253, 10.6]], 'relaxed', -1),
    { part: mouth('drooping'), x: 89, y: 176.5, scale: 0.56, turn: -8 },
  ];
});
