/** Crash! Ken squeezes his eyes shut and holds his cheeks. */
import { lidded, red, toTheLeft } from '../../cast/children/atModel.ts';
import { cheek, childEar, inEar } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { arms, towards } from '../../cast/hands.ts';
import { type Joint, limb } from '../../cast/kit.ts';
import { drawing, type Row, type Tint } from '../../stage/index.ts';
import { standing } from './ken.ts';

/**
 * Two pens for the same kind of arm. The first paints skin and creases alike in the crease colour,
 * which gives a plain dark shape; the second has the real colours and a red sleeve.
 */
const fold = '#B79B6D', edge = arms(fold, fold), arm = arms(ken.skin, fold, red);
/** A hand on his cheek; an edge sets it off from the skin behind it. */
const holding = (shoulder: Joint, hem: Joint, elbow: Joint, wrist: Joint, thumb: 1 | -1): Row[] => {
  // The edge is the same hand with the wrist 1.4 wider, 14.4 for 13, painted first so that only a
  // rim of it shows. It needs just a short piece towards the elbow, as the rest of the arm does
  // not lie on the face.
  const [x, y, width] = wrist, wider: Joint = [x, y, width + 1.4];
  return [...edge([towards(wider, elbow, 0.2), wider], 'flat', thumb), ...arm([shoulder, hem, elbow, wrist], 'flat', thumb)];
};

/** Two creases that meet at the inner end of the eye. */
const squeezed = (x: number, y: number, out: number) => limb([[x, y, 5.4], [x + out, y - 8, 3]]) + limb([[x, y, 5.4], [x + out, y + 8, 3]]);

/**
 * One drawing without moves. The hands come last, over cheeks and glasses. Its body has to stand
 * where Kid2 left it, or he would jump at the change: in Anim the body lies at 912.7 + 92.7 - 90.5
 * = 914.9 across, against 914.4 for Kid2.
 */
export const Kid3 = drawing([-6.7, -49.4, 209, 330.2], () => {
  // Both eyes share one tint, so they close alike, and the creases drawn over them do the rest.
  const near = ken.lens(85.9, 35.15, 64.2, 64.3, 1), far = ken.lens(21.25, 29.25, 52.3, 64.3, 1), tint: Tint = [lidded, 1];
  return [
    ...standing(38.15, 103.1),
    ...toTheLeft({
      face: { x: 99.65, y: 40.3, pin: [156.1, 132.6], scale: 0.6109, skew: [5.4753, -174.5247] }, hair: ken.hairAtEdge, look: ken.look('turned', 'shocked'),
      ear: [
        [ken.wire, limb([[117, 36, 5], [155, 49, 5]]) + limb([[46, 33, 4], [51, 30, 4.6], [57, 35, 4]])],
        { part: childEar, x: 156.35, y: 56.65, pin: [17.7, 25.4], scale: [0.6109, 0.6141], skew: [-0.3574, 5.4753], tint: ken.tint },
        inEar(156, 61),
      ],
      near: { x: 86.25, y: 34.5, pin: [35.4, 36.6], scale: 0.8348, turn: 1.2747, tint },
      far: { x: 21.5, y: 28.35, pin: [35.1, 36.6], scale: [0.7396, 0.8348], skew: [4.4514, -175.5474], tint },
    }),
    ['#433A30', squeezed(73, 31, 27) + squeezed(33, 30, -22)],
    near.rim, near.glare, far.rim, far.glare,
    cheek(106.7, 70.3, [11.9, 9.2], -31.5689),
    ...holding([116, 135, 13.4], [142, 150, 13], [156, 141, 13], [146, 118, 13], 1),
    ...holding([69, 135, 13.4], [42, 150, 13], [23, 143, 13], [18, 119, 13], -1),
  ];
});
