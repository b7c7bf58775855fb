/** Ken, like Omar: he waits, he has the answer, he holds out his bowl, and there are grapes in it. */
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../../cast/children/face.ts';
import * as ken from '../../cast/children/ken.ts';
import { mouth } from '../../cast/children/mouths.ts';
import { closed } from '../../cast/eyes.ts';
import { limb, rectangle } from '../../cast/kit.ts';
import { Glasses_Kid_Arms_Top, Glasses_Kid_Back_Arm } from '../../cast/lunch/ken.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { type Cue, drawing, type Pair, type Place, type Row } from '../../stage/index.ts';
import { heldOut, reaching, shared } from './bowls.ts';

/**
 * The features come after the hair and so lie over it. The tint is written after the face's place,
 * so nothing in that place can change it.
 */
const head = (face: Partial<Place>, ...features: readonly Row[]): Row[] =>
  [{ part: childFace, ...face, tint: ken.tint }, { part: ken.hair.turned, ...face }, ...features];
/**
 * Here the place comes last, so a tint given in it would win over Ken's own.
 */
const ear = (place: Partial<Place>): Cue => ({ part: childEar, tint: ken.tint, ...place });

/** Below his head, to the right: his legs, his shirt, and the bowl at his waist. */
const waiting = (far: Partial<Place>, near: Partial<Place>, shirt: Partial<Place> & { x: number; y: number }): Row[] => [
  { part: ken.farLeg, ...far }, { part: ken.nearLeg, ...near }, { part: ken.body, ...shirt, skew: [0, 180] },
  { part: Glasses_Kid_Arms_Top, x: shirt.x - 44.8, y: shirt.y - 55.9, scale: [0.9797, 1], skew: [0, 177.5792], pin: [141.9, 0] },
];
/** His chin, once more over his neck: the neck is a little darker, and the shirt lies before his face. */
const chin = (face: Partial<Place>, x: number, y: number): Cue => ({ part: childFace, ...face, tint: ken.tint, inside: rectangle([x - 18, y - 78, 36, 17.5]) });
/**
 * Takes the place of the shirt, not of the arm: a shirt at 147.1, 264.85 puts the arm at 188.9,
 * 259.45. Give it the same pair as `waiting` and `chin`, and call it before `waiting`, whose shirt
 * has to cover the shoulder.
 */
const armBehind = (x: number, y: number): Cue => ({ part: Glasses_Kid_Back_Arm, x: x + 41.8, y: y - 5.4, scale: [0.8665, 1.024], skew: [-12.4283, 180], pin: [29.2, 43.2] });

/**
 * He has only the empty frame here, under his eyes. The lenses are a drawing of their own,
 * Glasses1, so that Kids5 can put the closing lids between eyes and glass.
 */
export const boy02Figure2 = drawing([0, 0, 257.5, 403.7], () => {
  // A turn alone keeps the face looking to the right, as it is drawn; the poses that look left
  // mirror it with two skews about 180 apart.
  const face = { x: 129, y: 115.65, scale: 0.7199, turn: -11.2347, pin: [156.3, 132.8] } as const;
  // The chin has to come after `waiting`, because the shirt has covered it by then. Its window is
  // cut from the shirt's place: 147.1 and 264.85 give a strip from x 129.1 to 165.1 and from y
  // 186.85 to 204.35.
  return [
    shadow(88, 375.1, 156.5, 28.6),
    armBehind(147.1, 264.85),
    ...head(face,
      ear({ x: 64.5, y: 141.55, scale: [0.7199, 0.7237], skew: [-5.4021, 168.7653], pin: [17.2, 25.6] }), inEar(65, 145),
      { part: ken.emptyFrame, ...face },
      { part: roundEye, x: 144.25, y: 107.15, scale: 0.9837, skew: [-7.0351, 172.9649], pin: [35.1, 36.6] },
      gaze({ x: 166.45, y: 77.2, scale: [1.0261, 1.2729], skew: [-8.0126, 170.4625] }),
      { part: farEye, x: 219.4, y: 92.3, scale: [0.8717, 0.9837], turn: -10.2128, pin: [35.2, 36.5] },
      gaze({ x: 199.3, y: 68.7, scale: [0.9154, 1.2728], skew: [-16.8554, -15.3303] }),
      { part: ken.look('turned', 'calm'), ...face }),
    ...waiting({ x: 178.1, y: 336.45, scale: 1.0737, pin: [32.9, 52.6] }, { x: 155.9, y: 341.8, scale: 1.0737, pin: [33.3, 52.6] },
      { x: 147.1, y: 264.85, scale: 1.2942, pin: [26.8, 46.3] }),
    chin(face, 147.1, 264.85),
    cheek(116.65, 166.7),
  ];
});
/**
 * The large lens is the near one. `outer` is 1 when it stands to the right of the small one and -1
 * when it stands to the left; `wide` narrows the far lens only.
 */
const lenses = (large: Pair, small: Pair, outer: 1 | -1, wide = 62) => {
  // The far lens gets the opposite sign, so the two are mirrored about the nose.
  const near = ken.lens(...large, 75, 76, outer), far = ken.lens(...small, wide, 75.5, outer === 1 ? -1 : 1);
  // Each glare goes before its own rim, which then lies over the edge of it.
  return [near.glare, near.rim, far.glare, far.rim];
};
/**
 * He looks to the right: the large lens is at 38 and the small one at 113, so the sign is -1.
 */
export const Glasses1 = drawing([0, 0, 144.5, 90.2], () => lenses([38.1263, 52.3162], [113.1688, 37.6832], -1));
/** The far lens is narrow: Omar's eye is beside it. */
export const glasses2 = drawing([0, 0, 141.6, 96.1], () => lenses([104.1579, 38.2375], [34.9242, 57.225], 1, 52));
/**
 * Both lids are about 3% larger than the eyes of boy02Figure2, to cover them to the edge. The far
 * lid is pinned at 55.1 and not at the eye's 35.2, so its x lies some 18 further right than the
 * middle of the eye: 19.9 × 0.8989 is 17.9.
 */
export const AsBlink1 = drawing([0, 0, 130.1, 80.3], () => [
  ...closed(roundEye, '#DBC08E', { x: 30.45, y: 45.75, scale: 1.0145, skew: [-7.0352, 172.9647], pin: [35.1, 36.6] }),
  ...closed(farEye, '#DBC08E', { x: 122.85, y: 29.05, scale: [0.8989, 1.0144], turn: -10.2133, pin: [55.1, 37.2] }),
]);

/** We share! */
export const kenAnswers = (): Row[] => {
  // Nobody blinks in this pose, so the glasses are drawn in one piece on the same place as the
  // face.
  const face = { x: 227.15, y: 95.2, scale: 0.7217, turn: -15.0012, pin: [156.7, 132.8] } as const;
  // The head comes first this time, and the arm behind still comes before the shirt. The shadow
  // and the cheek are missing here because Kids4 adds them: the shadow must lie under both boys
  // and the cheek over both.
  return [
    ...head(face,
      { part: childFace, ...face, tint: ken.tint, inside: rectangle([150, 155, 40, 30]) }, // or his hair would show under Omar's chin
      ear({ x: 164.35, y: 125.1, scale: [0.7217, 0.7254], skew: [-9.1651, 164.9988], pin: [16.9, 25.2] }), inEar(165, 128.5),
      { part: roundEye, x: 241.3, y: 85.8, scale: 0.9863, skew: [-10.7971, 169.2029], pin: [35.3, 36.5] },
      { part: farEye, x: 316.2, y: 65.8, scale: [0.8738, 0.9862], turn: -13.9743, pin: [35.6, 36.3] },
      { part: ken.look('turned', 'merry', 'laughing'), ...face },
      { part: ken.glasses.turned, ...face }),
    armBehind(245.6, 242.5),
    ...waiting({ x: 276.85, y: 314.65, scale: 1.079, pin: [33.6, 52.5] }, { x: 254.25, y: 320.05, scale: 1.079, pin: [33.2, 52.7] },
      { x: 245.6, y: 242.5, scale: 1.3005, pin: [26.6, 46.3] }),
    chin(face, 245.6, 242.5),
  ];
};

/** To the left, to Pelko. */
export const kenAsks = (): Row[] => {
  // The skews of 0 and 180 mirror the face, and he looks to the left.
  const face = { x: 222.85, y: 89.75, scale: 0.7129, skew: [0, 180], pin: [156.2, 132.7] } as const;
  // The legs are mirrored like the face, but the shirt is not: it is drawn the other way round,
  // and it is `waiting` that mirrors it. The glasses come last of all, over the bowl and the arm,
  // and the wire between them goes before the lenses. This pose brings its own shadow, unlike the
  // other two that are made by a function.
  return [
    shadow(129, 348.4, 156.5, 28.6),
    ...reaching(ken, 96.7, 216.85),
    ...head(face,
      { part: roundEye, x: 206.65, y: 84.4, scale: 0.9742, turn: -4.2002, pin: [35.3, 36.5] },
      gaze({ x: 168.4, y: 68.2, scale: [1.0161, 1.2604], skew: [-3.2216, -1.697] }),
      { part: farEye, x: 130.7, y: 84.5, scale: [0.8631, 0.9742], skew: [-1.0232, 178.9769], pin: [35.2, 36.6] },
      gaze({ x: 136.7, y: 67.95, scale: [0.9063, 1.2604], skew: [5.6213, -175.9045] }),
      { part: ken.look('turned', 'calm'), ...face }),
    { part: ken.farLeg, x: 192, y: 310.15, scale: 1.0632, skew: [0, 180], pin: [33.3, 52.5] },
    { part: ken.nearLeg, x: 214.2, y: 315.35, scale: 1.0632, skew: [0, 180], pin: [33.4, 52.6] },
    { part: ken.body, x: 223, y: 239.3, scale: 1.2815, pin: [26.8, 46.4] },
    chin(face, 223, 239.3),
    ...heldOut(ken, 96.7, 216.85),
    [ken.wire, limb([[161, 87, 4], [166, 84, 4], [171, 87, 4]])], ...lenses([206.2748, 85.225], [130.5796, 85.5187], 1),
  ];
};

/** Grapes! */
export const kenHasGrapes = (): Row[] => {
  // The skews are 180 apart but for a tenth of a degree: mirrored, and leaning to the left.
  const face = { x: 269.4, y: 109.25, scale: [0.7154, 0.7158], skew: [-7.9549, 172.1628], pin: [155.7, 132.7] } as const;
  // The look is asked for without a mouth, as the shouting one is placed by itself. The grapes lie
  // as in the other children's bowls: the first is 68 to the right of the corner and 3.25 above it
  // (218 - 150 and 232.9 - 236.15). If the corner moves, the far arm, the bowl and all five grapes
  // have to move together.
  return [
    ...reaching(ken, 150, 236.15),
    ...head(face,
      ear({ x: 338.05, y: 112.65, scale: [0.7154, 0.7197], skew: [-13.782, -7.837], pin: [17.3, 25.5] }), inEar(338, 117),
      { part: ken.emptyFrame, ...face },
      { part: roundEye, x: 251.45, y: 109.7, scale: [0.9772, 0.9785], skew: [-19.3363, -19.241], pin: [35.5, 36.5] },
      gaze({ x: 215.05, y: 114.55, scale: [1.0194, 1.266], skew: [-18.3607, -16.7342] }),
      { part: farEye, x: 177.75, y: 129.35, scale: [0.8658, 0.9784], skew: [-16.1624, 163.9395], pin: [35.2, 36.4] },
      gaze({ x: 194.05, y: 122.55, scale: [0.9094, 1.2657], skew: [-9.5234, 169.0626] }),
      { part: ken.look('turned', 'excited', 'none'), ...face, inside: rectangle([164, 40, 180, 160]) }, // the far brow ends at his hair
      { part: mouth('shouting'), x: 231, y: 169, scale: [0.6, 0.68], turn: -8 }), // right of his glasses
    { part: ken.farLeg, x: 245.5, y: 329.45, scale: 1.0672, skew: [0, -179.8788], pin: [33.2, 52.4] },
    { part: ken.nearLeg, x: 267.75, y: 335, scale: 1.0672, skew: [0, -179.8788], pin: [33.4, 52.6] },
    { part: ken.body, x: 276.3, y: 258.6, scale: 1.2863, skew: [0, 0.1217], pin: [26.6, 46.6] },
    chin(face, 276.3, 258.6),
    ...heldOut(ken, 150, 236.15, shared({ scale: 1.4396, skew: [0, 0.1215] },
      [218, 232.9, [11.5, 11.9]], [190.85, 224.65, [11.5, 12.1]], [200.6, 247.3, [11.6, 11.8]], [230.8, 247.6, [11.7, 11.8]], [174.25, 241.35, [11.7, 11.6]])),
    cheek(268.95, 146.45, [0, 0]),
  ];
};
