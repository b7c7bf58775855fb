/** Omar, his bowl in his hands: he waits, he has the answer, he holds out his bowl, and there are grapes in it. */
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { rectangle, shape } from '../../cast/kit.ts';
import { Boy01_Arms_top, Boy01_Back_Arm } from '../../cast/lunch/omar.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { type Cue, drawing, type Place, type Row } from '../../stage/index.ts';
import { heldOut, inHisShade, reaching, shared } from './bowls.ts';

/**
 * The view chooses the curls only. The look comes in with the features, so the caller has to name
 * the same view twice, or the hair and the features will not match.
 */
const head = (view: 'front' | 'turned', face: Partial<Place>, ...features: readonly Row[]): Row[] =>
  [{ part: childFace, ...face, tint: omar.tint }, { part: omar.curls[view], ...face }, ...features];
/**
 * It takes anything a cue may have, not only a place: omarHasGrapes also hands over an `inside`,
 * to cut the ear.
 */
const ear = (place: Partial<Cue>): Cue => ({ part: childEar, tint: omar.tint, ...place });

/** Below his head, to the right: his legs, his shirt, and the bowl at his waist. */
const waiting = (far: Partial<Place>, near: Partial<Place>, shirt: Partial<Place> & { x: number; y: number }): Row[] => [
  { part: omar.farLeg, ...far }, { part: omar.nearLeg, ...near }, { part: omar.body, ...shirt },
  { part: Boy01_Arms_top, x: shirt.x - 44.6, y: shirt.y - 53.7, skew: [0, 180], pin: [141.9, 0] },
];
/**
 * Counted from the place of the shirt: 137.45, 261.5 puts the arm at 172.75, 260. It has to be
 * drawn before `waiting`, so that the shirt covers where it begins.
 */
const armBehind = (x: number, y: number): Cue => ({ part: Boy01_Back_Arm, x: x + 35.3, y: y - 1.5, scale: [0.9194, 1], skew: [0, -168.0886], pin: [26.4, 42.9] });

/**
 * The eyes stay open here; the lids are a drawing of their own, which Kids5 lays over them for
 * three frames.
 */
export const boy01Figure1 = drawing([0, 0, 259.4, 403.7], () => {
  const face = { x: 128.5, y: 114.85, scale: 0.7267, turn: -9.7068, pin: [156.5, 133.7] } as const;
  // The head comes before the shirt, which therefore covers the lower end of the face. The cheek
  // is last, over everything.
  return [
    shadow(76, 375.1, 156.5, 28.6),
    armBehind(137.45, 261.5),
    ...head('turned', face,
      ear({ x: 56.35, y: 139.85, scale: [0.7267, 0.7304], skew: [-3.8787, 170.2932], pin: [17.9, 25.2] }), inEar(57, 143),
      { part: roundEye, x: 144.35, y: 109.8, scale: 0.9929, skew: [-5.5075, 174.4925], pin: [35.1, 36.4] },
      gaze({ x: 169.6, y: 80.9, scale: [1.0357, 1.2847], skew: [-6.4829, 171.9921] }),
      { part: farEye, x: 221.2, y: 96.45, scale: [0.8441, 0.9999], skew: [-7.2197, -13.8988], pin: [34, 36.2] },
      gaze({ x: 204, y: 70.95, scale: [0.9239, 1.2847], skew: [-15.3251, -13.8012] }),
      { part: omar.look('turned', 'calm'), ...face }),
    ...waiting({ x: 166.85, y: 336.8, scale: 1.0796, pin: [33, 52.6] }, { x: 145.85, y: 341.9, scale: 1.0796, pin: [33.2, 52.5] },
      { x: 137.45, y: 261.5, scale: 1.3013, pin: [26.8, 45.6] }),
    cheek(140.8, 168.7),
  ];
});
/**
 * In Kids5 the near lid and the near eye meet at about 130.6, 87.4: the lids are moved by 100.4,
 * 39.85 and the figure by -13.8, -22.25. Move one of them and the other has to follow. The lids
 * are 3 to 6% larger than the eyes, to cover them to the edge.
 */
export const boy01Lids = drawing([0, 0, 129.7, 82], () => [
  ...closed(roundEye, '#A78C69', { x: 30.3, y: 47.4, scale: 1.0266, skew: [-5.5076, 174.4925], pin: [35, 36.4] }),
  ...closed(farEye, '#A78C69', { x: 105.5, y: 34, scale: [0.8923, 1.057], skew: [-7.2187, -13.8994], pin: [34, 36.1] }),
]);

/** We share! */
export const omarAnswers = (): Row[] => {
  // No eyes and no gaze are laid on in this pose: the merry look and the ear are all that the head
  // gets.
  const face = { x: 110.15, y: 92.35, scale: 0.7304, turn: -9.7059, pin: [156.1, 133.8] } as const;
  // Kids4 puts the shadow under him and the cheek over him.
  return [
    armBehind(119.2, 239.7),
    ...head('turned', face, ear({ x: 38, y: 117.35, scale: [0.7304, 0.7341], skew: [-3.8796, 170.2941], pin: [17.9, 24.9] }), inEar(38.6, 120.5),
      { part: omar.look('turned', 'merry', 'laughing'), ...face }),
    ...waiting({ x: 148.9, y: 315.1, scale: 1.0851, pin: [33, 52.6] }, { x: 127.65, y: 320.1, scale: 1.0851, pin: [33.1, 52.5] },
      { x: 119.2, y: 239.7, scale: 1.308, pin: [26.9, 45.8] }),
  ];
};

/** To the left, to Pelko. */
export const omarAsks = (): Row[] => {
  // Mirrored, and at the same scale as Ken's face in kenAsks, beside whom he stands.
  const face = { x: 81.9, y: 87.75, scale: 0.7129, skew: [0, 180], pin: [155.8, 132.7] } as const;
  // The shade comes right after the bowl and takes the same corner, as it is painted over the
  // bowl. The shadow has to come before the legs, or it would lie on his feet.
  return [
    ...reaching(omar, -32.9, 210.2),
    ...head('turned', face, { part: omar.sideburn, ...face }, ear({ x: 155.15, y: 100.4, scale: [0.7129, 0.7166], skew: [-5.8332, 0], pin: [17.4, 25.8] }),
      { part: roundEye, x: 65.15, y: 85.6, scale: 0.9742, turn: -4.2003, pin: [35.2, 36.6] },
      gaze({ x: 27.7, y: 69.3, scale: [1.016, 1.2604], skew: [-3.2215, -1.6971] }),
      { part: farEye, x: -11.5, y: 85.5, scale: [0.8282, 0.9808], skew: [-2.4814, -175.801], pin: [35.2, 36.1] },
      gaze({ x: -3.05, y: 69.1, scale: [0.9063, 1.2603], skew: [5.6216, -175.9045] }),
      { part: omar.look('turned', 'calm'), ...face }),
    shadow(-6, 348.4, 156.5, 28.6),
    { part: omar.farLeg, x: 58.05, y: 306.55, scale: 1.0591, skew: [0, 180], pin: [33.4, 52.6] },
    { part: omar.nearLeg, x: 78.6, y: 311.7, scale: 1.0591, skew: [0, 180], pin: [33.3, 52.6] },
    { part: omar.body, x: 87.05, y: 232.65, scale: 1.2766, skew: [0, 180], pin: [26.8, 45.6] },
    ...heldOut(omar, -32.9, 210.2), inHisShade(-32.9, 210.2),
  ];
};

/** Grapes! He beams at us. */
export const omarHasGrapes = (): Row[] => {
  // Only a slight turn and no mirroring: this is the one pose that is seen from the front.
  const face = { x: 129.35, y: 106.8, scale: [0.7236, 0.723], turn: -2.7195, pin: [156.1, 132.8] } as const;
  // The head comes last here, over the shirt and the bowl, while in the other poses the shirt is
  // drawn after it. The far ear is cut to a strip from x -10 to 10, and a patch of skin then goes
  // over its inner edge. In the look, x is written after the face's place and wins: 123 instead of
  // 129.35, so brows and all sit 6.35 further left.
  return [
    ...reaching(omar, 20.8, 229.65),
    { part: omar.farLeg, x: 111.9, y: 325.35, scale: 1.0564, skew: [0, -179.8783], pin: [33, 52.6] },
    { part: omar.nearLeg, x: 132.25, y: 330.7, scale: 1.0564, skew: [0, -179.8783], pin: [33.2, 52.6] },
    { part: omar.body, x: 140.75, y: 252.1, scale: 1.2733, skew: [0, -179.8785], pin: [26.6, 46] },
    ...heldOut(omar, 20.8, 229.65, shared({ scale: 1.4306, skew: [0, 0.121] },
      [88.75, 226.4, [11.7, 11.7]], [61.5, 218.2, [11.6, 11.8]], [70.9, 240.9, [11.4, 11.8]], [101.2, 241, [11.7, 11.5]], [44.9, 235.05, [11.8, 11.7]])),
    inHisShade(20.8, 229.65),
    ...head('front', face,
      { part: roundEye, x: 162.7, y: 113.35, scale: [0.9888, 0.9879], turn: -6.9223, pin: [35, 37] },
      gaze({ x: 131.1, y: 112.65, scale: [1.0314, 1.2782], skew: [-5.9436, -4.4429] }),
      ear({ x: 11.05, y: 126.75, scale: [0.7236, 0.723], skew: [-2.7195, 177.2501], pin: [17.5, 25.1], inside: rectangle([-10, 100, 20, 60]) }),
      [omar.skin, shape([[31.4, 76.2, 0], [24.3, 70.2], [17, 61, 0], [17, 121, 0], [31, 121, 0]])], // and no sideburn: only slivers of both would show beside Pelko's helmet
      ear({ x: 244.85, y: 116.85, scale: [0.7236, 0.723], turn: -2.7195, pin: [18.1, 25.1] }),
      { part: roundEye, x: 75.6, y: 116.3, scale: [0.9887, 0.988], skew: [1.4842, -178.5532], pin: [35.6, 36.4] },
      gaze({ x: 92.75, y: 115.4, scale: [1.0314, 1.2783], skew: [0.5041, 178.9497] }),
      { part: omar.look('front', 'excited', 'none'), ...face, x: 123 },
      { part: mouth('shouting'), x: 114.5, y: 166, scale: [0.57, 0.68], turn: -2.7 }), // left of Ken's glasses
  ];
};
/**
 * Every row that `closed` returns gets the window, not just the first. It ends at x 116.5 and the
 * lid has its middle at 115.4, so hardly more than the left half is left. Each lid has its own
 * skin colour.
 */
export const boy01SurpriseLids = drawing([0, 0, 116.5, 64.6], () => [
  ...closed(roundEye, '#9C8361', { x: 115.4, y: 28.05, scale: 1.04, turn: -6.9223, pin: [35, 37] }).map((row) => ({ ...row, inside: rectangle([80, -6, 36.5, 76]) })), // Ken's head is before the rest
  ...closed(roundEye, '#A28865', { x: 28.5, y: 31.05, scale: [1.0473, 1.0465], skew: [1.4839, -178.5532], pin: [35.6, 36.4] }),
]);
