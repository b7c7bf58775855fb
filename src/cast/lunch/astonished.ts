/** Pelko flies over their heads! The three look up after him. Their pupils are laid over them: they follow him. */
import { drawing } from '../../stage/index.ts';
import { cheek, childEar, childFace, inEar, roundEye } from '../children/face.ts';
import * as greta from '../children/greta.ts';
import * as ken from '../children/ken.ts';
import { mouth } from '../children/mouths.ts';
import * as omar from '../children/omar.ts';
import { closed, white } from '../eyes.ts';
import { limb } from '../kit.ts';

/** Heads that are tilted back have a face, ears and eyes of their own, drawn like everybody's: Greta's, then Omar's. */
export const _Kid_Face_Front = { ...childFace }, _Kid_Ear = { ...childEar }, _Alien_Eyeball = { ...roundEye };
/**
 * Omar's set. A spread makes a new object with an identity of its own, but whatever its fields
 * refer to is still shared with the original, so a change to something nested would show on the
 * other heads too.
 */
export const __Kid_Face_Front = { ...childFace }, __Kid_Ear = { ...childEar }, __Alien_Eyeball = { ...roundEye };

/**
 * What is drawn in the face's units shares one `face`, so locks, fringe and look stay in register
 * when it moves. Its two skews lie 180 degrees apart (18.6993 + 161.3007), which mirrors the head.
 * The ear and the eyes have places of their own and must be moved separately.
 */
export const GirlLookHead = drawing([0, 0, 270.8, 248.4], () => {
  const face = { x: 135.35, y: 125, scale: 0.7124, skew: [18.6993, -161.3007], pin: [155.9, 132.3] } as const;
  return [
    { part: greta.locks.turned, ...face }, { part: greta.farLock, ...face },
    { part: _Kid_Face_Front, ...face },
    { part: greta.fringe.turned, ...face },
    { part: _Kid_Ear, x: 204.25, y: 160.5, scale: [0.7124, 0.7161], skew: [12.8683, 18.6993], pin: [17.9, 25.6] },
    inEar(203, 164),
    { part: _Alien_Eyeball, x: 120.15, y: 118, scale: 0.9734, turn: 14.5033, pin: [35, 36.7] },
    ...white([24.6, 64, 49.7, 55.9]),
    { part: greta.look('turned', 'startled', 'gaping'), ...face },
  ];
});

/**
 * Mirrored like Greta's head. The ears come after face and hair and so lie over them; they need
 * the face's tint, or they would differ from it in colour.
 */
export const Glasses_Lookup = drawing([0, 0, 246.3, 187.3], () => {
  const face = { x: 124.9, y: 95, scale: 0.6853, skew: [2.0289, -177.9711], pin: [155.8, 133.2] } as const;
  return [
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.up, ...face },
    [ken.wire, limb([[15, 84, 4.6], [52, 76, 4.6]]) + limb([[197, 80, 4.6], [232, 90, 4.6]])],
    { part: roundEye, x: 85.2, y: 74.35, scale: 0.9365, skew: [6.2279, -173.7721], pin: [35.2, 36.5] },
    { part: roundEye, x: 165.15, y: 76.85, scale: 0.9366, turn: -2.1709, pin: [35.2, 36.5] },
    { part: childEar, x: 235.9, y: 112.35, scale: 0.6853, turn: 2.0289, pin: [17.4, 24.7], tint: ken.tint },
    { part: childEar, x: 10.1, y: 105.6, scale: 0.6853, skew: [2.0289, -177.9711], pin: [17.9, 25.6], tint: ken.tint },
    { part: ken.look('up', 'startled', 'gaping'), ...face },
    cheek(72.45, 129.15),
    cheek(180.6, 128.1),
  ];
});
/**
 * The bridge comes first, so that the rims cover its ends: it runs from x = 70 to 80, while the
 * left lens ends at 36 + 36 = 72 and the right one begins at 114.6 - 36 = 78.6.
 */
export const Glasses_Lookup_Frames = drawing([0, 0, 150.7, 76.2], () => {
  const left = ken.lens(36, 36.4, 72, 72.8, -1), right = ken.lens(114.6, 39.9, 72, 72.8, 1);
  return [[ken.wire, limb([[70, 40, 4], [75, 37.6, 4], [80, 41, 4]])], left.rim, left.glare, right.rim, right.glare];
});
/**
 * These follow the eyes of `Glasses_Lookup`: 80.15 apart here, 79.95 there, at a scale about 5 per
 * cent larger. Whoever moves an eye there has to move its lid here.
 */
export const Look_Up_Blink = drawing([0, 0, 137.3, 63.3], () => [
  ...closed(roundEye, '#D5BB8A', { x: 29.5, y: 29.35, scale: 0.9809, skew: [6.2283, -173.7717], pin: [35.1, 36.5] }),
  ...closed(roundEye, '#D5BB8A', { x: 109.65, y: 30.4, scale: 0.9865, turn: -2.1711, pin: [35.2, 36.5] }),
]);

/**
 * The look is asked for without a mouth, because the mouth is placed by hand below; its turn of
 * -11 repeats the tilt of the face and must change with it.
 */
export const Boy01_Watch_Flight = drawing([0, 0, 258.2, 230.1], () => {
  const face = { x: 128.95, y: 116.25, scale: [0.7243, 0.7236], skew: [-10.9682, -11.1196], pin: [155.7, 132.8] } as const;
  return [
    { part: __Kid_Face_Front, ...face, tint: omar.tint },
    { part: omar.curls.up, ...face },
    { part: __Alien_Eyeball, x: 169.05, y: 91.8, scale: [0.9902, 0.9887], skew: [-15.1704, -15.3135], pin: [35.4, 37] },
    { part: __Kid_Ear, x: 15.15, y: 153, scale: [0.7243, 0.7236], skew: [-10.9682, 168.8804], pin: [17.5, 25.8], tint: omar.tint },
    { part: __Kid_Ear, x: 244.65, y: 108.9, scale: [0.7243, 0.7236], skew: [-10.9682, -11.1196], pin: [18.2, 25.8], tint: omar.tint },
    { part: __Alien_Eyeball, x: 86.25, y: 108.95, scale: [0.9898, 0.989], skew: [-6.7624, 173.0769], pin: [35.1, 36.6] },
    { part: omar.look('up', 'startled', 'none'), ...face },
    { part: mouth('gaping'), x: 114, y: 154, scale: 0.62, turn: -11 }, // left of Ken's ear
  ];
});
/**
 * The patch of skin is laid first, so the lids cover it where they meet.
 */
export const Boy01_LidsFront = drawing([0, 0, 148, 84.6], () => [
  [omar.skin, limb([[82, 26, 4], [88, 16, 4]])], // a pupil reaches out there
  ...closed(__Alien_Eyeball, '#AB8F6B', { x: 113.15, y: 34.8, scale: [1.0317, 1.0301], skew: [-15.1701, -15.3135], pin: [35.3, 37] }),
  ...closed(__Alien_Eyeball, '#AB8F6B', { x: 30.65, y: 49.7, scale: [1.0207, 1.0199], skew: [-6.7629, 173.0772], pin: [35, 36.5] }),
]);
