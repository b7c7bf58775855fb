/** Omar and Mina side by side in the sand: he bends down to the rocket, reaches for it, and at last both are cross. Their heads are laid over them. */
import { minasEye, minasHead, omarsHead } from '../../cast/children/capped.ts';
import { farEye, onFace, roundEye } from '../../cast/children/face.ts';
import { browsOf, lids } from '../../cast/children/looks.ts';
import * as mina from '../../cast/children/mina.ts';
import { mouth } from '../../cast/children/mouths.ts';
import * as omar from '../../cast/children/omar.ts';
import { closed } from '../../cast/eyes.ts';
import { at, oval, shape } from '../../cast/kit.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, type Cue, drawing } from '../../stage/index.ts';
import { boyWaitFace } from './omar.ts';

/**
 * Turns a part left to right while it stays upright. It is spread into rows, so a skew written
 * after it would replace it.
 */
const mirrored = { skew: [0, 180] } as const;
/**
 * The shadow is centred on 75.3, and half its width is 84.9: that gives -9.6, the left edge of the
 * box.
 */
export const Shad = drawing([-9.6, 0, 169.8, 36.5], () => [[shadeOnSand, at(oval(0, 0, 169.8, 36.5), 75.3, 18.25)]]);
/**
 * The pin is the middle of Shad, so callers give the point on which the shadow is centred.
 */
const shadow = (x: number, y: number): Cue => ({ part: Shad, x, y, pin: [75.2, 18.2] });

/**
 * Mina without her head. Her arms are listed first and last, so the body lies between them. The
 * box begins at y 237, and those who place her have to take that off again.
 */
export const Kid1 = drawing([87.4, 237, 103.7, 174.9], () => [
  ...mina.arm([[122, 260, 14], [108, 288, 13], [112, 312, 11]], 'relaxed', 1),
  { part: mina.farLeg, x: 118.7, y: 353.25, pin: [33.4, 52.4], scale: 1.0202, ...mirrored },
  { part: mina.nearLeg, x: 138.3, y: 358.15, pin: [33.5, 52.4], scale: 1.0202, ...mirrored },
  { part: mina.body, x: 146, y: 287.15, pin: [44.2, 49.2], scale: 1.0202, ...mirrored },
  ...mina.arm([[162, 256, 15], [178, 286, 14], [174, 314, 11.4]], 'relaxed', -1),
]);

/** Omar bends down, his legs apart. */
const bentForward = drawing([0, 0, 220, 170], () => [
  ...omar.arm([[195, 50, 16], [207.5, 74, 14], [207, 86, 13], [194, 99, 12]], 'resting', 1), // on his knee
  { part: omar.shortFarLeg, x: 138, y: 118, pin: [18, 70], scale: 1.0552, ...mirrored },
  { part: omar.shortNearLeg, x: 180, y: 119, pin: [18, 70], scale: 1.0552, ...mirrored },
  { part: omar.body, x: 170, y: 62, pin: [26.8, 45.6], scale: [1.5, 1.02], skew: [8, 188] },
  ...omar.arm([[146, 50, 16], [96, 86, 14], [44, 92, 12]], 'open', -1),
]);
/**
 * Kid1 is moved up by 61.95 + 175 = 236.95, so its top edge at 237 comes to about 0. The box is
 * set by Mina's shadow: 272.1 + 84.9 = 357 across and 163.55 + 18.25 = 181.8 down. The shadows
 * come first, beneath both children.
 */
export const Kid_Bodies = drawing([0, 0, 357.1, 181.8], () => [
  shadow(272.1, 163.55), shadow(138.9, 151.85),
  { part: bentForward },
  { part: Kid1, x: 227.7, y: -61.95, pin: [84.2, 175] },
]);

/**
 * The same bent body as in Kid_Bodies, lowered by 177.4 to leave room above it for the face, which
 * is laid on top.
 */
export const KidBody1 = drawing([0, 0, 263.6, 334.8], () => [{ part: bentForward, y: 177.4 }, { part: boyWaitFace, x: 12.1 }]);

/** He stands up; his arms are laid on. */
export const bodiesStand3 = drawing([0, 0, 303, 218.1], () => [
  shadow(84.8, 188.15), shadow(218, 199.85),
  { part: omar.farLeg, x: 74, y: 131, pin: [33.4, 52.6], scale: 1.0552, ...mirrored },
  { part: omar.nearLeg, x: 94, y: 136, pin: [33.5, 52.8], scale: 1.0552, ...mirrored },
  { part: omar.body, x: 100.85, y: 68.75, pin: [26.8, 45.6], scale: 1.272, ...mirrored },
  { part: Kid1, x: 173.6, y: -25.65, pin: [84.2, 175] },
]);
/**
 * Shoulder first, hand last: from 12.8 down to 54.8, so this arm hangs lower than the next one,
 * whose hand at 16 is a little above its shoulder at 24.
 */
export const boyArm04 = drawing([0, 0, 150, 78.6], () => omar.arm([[140, 12.8, 16], [88, 40.8, 14], [40, 54.8, 12]], 'open', -1));
export const boyArm03 = drawing([0, 0, 152.9, 40.2], () => omar.arm([[142, 24, 16], [90, 26, 14], [40, 16, 12]], 'open', -1));
/**
 * The pin is the middle of the drawing, so the clip shifts it by -13.95, -2.8 and the shoulder
 * comes to about 126, 10. Kid_Bodies_Stand pins the clip near that point, which makes the arm
 * swing from the shoulder.
 */
export const Boy_Arm04 = clip({ space: [-13.9, -2.8, 150, 78.6], rows: [{ part: boyArm04, x: 61.05, y: 36.4, pin: [75, 39.2] }] });
export const Boy_Arm03 = clip({ space: [-30.1, -7.9, 152.9, 40.2], rows: [{ part: boyArm03, x: 46.35, y: 12.2, pin: [76.5, 20.1] }] });
/**
 * Its shoulder is drawn at 126, 10, so it can be pinned at about the same point as Boy_Arm04. Kid5
 * uses it twice, once mirrored, for both of Omar's arms.
 */
export const Boy_Arm06 = drawing([100.7, -4.1, 57.9, 101.7], () => omar.arm([[126, 10, 16], [141, 42, 14], [140, 66, 12]], 'grip', -1));

/** Both hands go up and down, one after the other: he wants it so much. */
export const Kid_Bodies_Stand = clip({ frames: 20, space: [-6.8, -46, 363.9, 227.8], rows: [
  { part: Boy_Arm03, x: 138.15, y: 0.25, pin: [114.4, 22.2], scale: 0.9992, turn: 4.8033, moves: {
    '0-4': { x: 138.1, y: 0.35, pin: [114.5, 22.2], scale: 0.9996, turn: 6.5623, ease: 'out' },
    '4-9': { y: 0.2, pin: [114.5, 22.1], scale: 0.9995, turn: 3.2707, ease: 'in' },
    '9-14': { x: 138.15, y: 0.35, pin: [114.5, 22.2], scale: 0.9996, turn: 0.0883, ease: 'out' },
    '14-19': { x: 138.1, y: 0.25, pin: [114.4, 22.2], scale: 0.9994, turn: 4.5512, ease: 'in' },
  } },
  { part: bodiesStand3, x: 205.6, y: 59.9, pin: [151.5, 96.2] },
  { part: Boy_Arm04, x: 171.75, y: 1.1, pin: [128.1, 13.6], moves: {
    '0-4': { x: 171.8, scale: 0.9998, turn: 2.7791, ease: 'in' }, '4-9': { x: 171.85, y: 1.05, pin: [128.2, 13.5], scale: 1, turn: 6.4429, ease: 'out' },
    '9-14': { x: 171.75, y: 1.15, pin: [128.1, 13.6], scale: 0.9998, turn: 2.52, ease: 'in' }, '14-19': { y: 1.1, scale: 1, turn: 0, ease: 'out' },
  } },
] });
/**
 * The bodies stand at the same place as in Kid_Bodies_Stand, but without Omar's arms, so that Kid5
 * can give him other ones.
 */
export const Kid_Bodies_Stand2 = clip({ frames: 20, space: [54.1, -36.3, 303, 218.1], rows: [{ part: bodiesStand3, x: 205.6, y: 59.9, pin: [151.5, 96.2] }] });

/**
 * One colour for the tint of his head and for the neck beneath it, so no border shows between
 * them.
 */
const flushed = '#C28462';
/**
 * Used for the head in Kid5 and for the brows in angryBlink, which keeps pin, scale and skew and
 * replaces x and y.
 */
const omarsFace = { x: 126.8, y: 160.1, pin: [156.3, 133.3], scale: [0.7152, 0.7103], skew: [-5.4362, 174.4762] } as const;
const minasBrows = { x: 239, y: 232, pin: [180, 130], scale: [0.64, 0.5], skew: [-4, 176] } as const; // her head is lowered: they lie closer together
/**
 * One arm goes behind the bodies, the other in front of everything. The neck is painted on the
 * bodies before the heads, so the chin covers its upper end. Mina's look is asked for with 'none',
 * and her pressed mouth is laid on as a row of its own after her head.
 */
export const Kid5 = drawing([6.7, 7.8, 393, 446.1], () => [
  { part: Boy_Arm06, x: 99.2, y: 272.3, pin: [128, 13.6], scale: [0.862, 0.9391], ...mirrored },
  { part: Kid_Bodies_Stand2, x: 147.9, y: 331.95, pin: [173.7, 59.9] },
  [flushed, shape([[117, 240], [141, 240], [142, 248, 1], [129.2, 256.6], [116.4, 248, 1]])], // his neck, too
  ...omarsHead({
    look: omar.look('turned', 'cross'),
    // Called with an eye, it gives the lowered lid for that eye. The colour is the one angryBlink
    // uses, so the lids do not change colour when he blinks.
    lid: (eye) => lids('#C58367')('cross', eye),
    tint: [flushed, 1],
    face: omarsFace,
    cap: { x: 128.6, y: 73.9, pin: [54.6, 28.2], scale: [1.909, 1.8956], skew: [-7.1218, 172.8159] },
    ear: { x: 198.9, y: 160.85, scale: [0.7152, 0.7139], skew: [-11.3054, -5.5238] },
    inside: [214.05, 180.5],
    eyes: [
      { x: 106.5, y: 157.15, pin: [35.4, 36.1], scale: [1.0318, 1.0867], skew: [-3.9873, -2.3714] },
      { x: 32.75, y: 166.55, pin: [35.8, 36.6], scale: [0.8307, 0.9772], skew: [-7.9334, 178.6559] },
    ],
    pupils: [
      { x: 64.4, y: 154.8, scale: [0.9446, 1.2351], skew: [-12.7616, -11.4945] },
      { x: 42, y: 149.25, scale: [0.9092, 1.2561], skew: [0.2283, 178.5382] },
    ],
  }),
  ...minasHead({
    look: mina.bareLook('turned', 'cross', 'none'),
    peak: [ // pulled down to her brows
      ['#E6C291', shape([[200, 160, 0], [280, 150, 0], [276, 178], [250, 191], [212, 200], [168, 200], [152, 184, 0]])],
      ['#A3D06B', shape([[171, 129], [188, 115], [212, 110.4], [238, 114], [264, 126], [291, 140, 4], [281, 164], [256, 180], [212, 191], [164, 192], [145, 178], [149, 149]])],
    ],
    features: minasBrows,
    // Her lids come from mina.lid and not from a colour given here; the blink below names its
    // colour itself, so the two have to be kept alike by hand.
    lid: (eye) => mina.lid('cross', eye),
    face: { x: 252.4, y: 186.85, pin: [155.2, 131.5], scale: 0.6863, skew: [-11.0171, 168.9829] },
    flaps: [{ x: 349.6, y: 168.5, pin: [24.9, 29.1], scale: 1.6487, skew: [-11.7968, 168.2032] }],
    cap: { x: 250.3, y: 102, pin: [49.5, 23.5], scale: 1.6989, skew: [-5.6073, 174.3927] },
    ear: { x: 326.15, y: 209.45, pin: [17.1, 25.9], scale: [0.6863, 0.69], skew: [-16.8497, -11.0171] },
    inside: [328.8, 212.35],
    eyes: [
      { x: 231.65, y: 234.75, pin: [35.1, 37.5], scale: [0.948, 0.8423], skew: [-1.6423, -2.0156] },
      { x: 172, y: 228, pin: [33.6, 40], scale: [0.7882, 0.9], skew: [-4.8, 173] },
    ],
    pupils: [
      { x: 205.25, y: 222.75, scale: [0.9783, 1.2135], skew: [-0.8494, 0.6756] },
      { x: 182.65, y: 222.15, scale: [0.6439, 0.8953], skew: [-12.959, 165.5146] },
    ],
  }),
  { part: mouth('pressed'), x: 221, y: 263, scale: 0.5, turn: -8 },
  { part: Boy_Arm06, x: 149.6, y: 273.4, pin: [128.1, 13.6] },
]);

/** Their lids, each over both eyes. The brows are so low that they lie on them. */
export const angryBlink = drawing([0, -3, 126, 67.8], () => [
  ...closed(farEye, '#C58367', { x: 18.25, y: 31.75, pin: [35.8, 36.6], scale: [0.86, 1], skew: [-7.9334, 178.6559] }),
  ...closed(roundEye, '#C58367', { x: 93.5, y: 23.6, pin: [35.4, 36.1], scale: [1.15, 1.09], skew: [-3.9873, -2.3714] }),
  { part: onFace(() => ['#333333', browsOf('turned', 'cross')]), ...omarsFace, x: 112.3, y: 25.3 },
]);
/**
 * The brows follow the lids, or a closing lid would hide them. Brows and far lid are shifted from
 * their places in Kid5 by the same amount: 239 - 82.35 and 172 - 15.35 both give 156.65, and 232 -
 * 24.1 and 228 - 20.1 both give 207.9. The lids are larger than the eyes, 0.86 against 0.7882 for
 * the far one, so they cover them fully.
 */
export const girlDisBlink = drawing([0, 0, 118.9, 38.2], () => [
  ...closed(mina.farEye, '#E6C694', { x: 15.35, y: 20.1, pin: [33.6, 39], scale: [0.86, 1.02], skew: [-4.8, 173] }),
  ...closed(minasEye, '#E6C694', { x: 75.45, y: 26.25, pin: [35.1, 37.4], scale: [1.05, 1.02], skew: [-1.6421, -2.0153] }),
  { part: onFace(() => ['#71614D', browsOf('turned', 'cross')]), ...minasBrows, x: 82.35, y: 24.1 },
]);
