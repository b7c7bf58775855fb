/** The rope lies on the ground. Nobody answers: they stand where they skipped, and look at him. */
import { blush, childEar, childFace, farEye, gaze, inEar } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as omar from '../../cast/children/omar.ts';
import { roundEye } from '../../cast/eyes.ts';
import { at, limb, put, shape } from '../../cast/kit.ts';
import { kenStands, kenTurning } from '../../cast/skipping/boys.ts';
import { groupShadows, jumperShadow } from '../../cast/skipping/game.ts';
import { clip, drawing } from '../../stage/index.ts';

/**
 * A shallow copy, so this eyeball is an object of its own and not the same reference as roundEye.
 * Greta has it in both eyes, Omar in his one visible eye and Ken in his near eye; a changed
 * placement below therefore never touches the shared part.
 */
export const Alien_Eyeball_1 = { ...roundEye };
export const Girl01_Hat = greta.sunHat(109.7);

/**
 * The rows run from back to front. One arm comes before the legs and the body and so is partly
 * covered by them, while the other comes after the body and lies on it. Eyeball, gaze and lid must
 * keep that order, or the white of the eye would cover the pupil and the lid.
 */
export const girlStop = drawing([2.7, 5.7, 227.4, 284.9], () => {
  // One placement for the locks, the face, the fringe, the strands and the look, so that they stay
  // together when the head is moved. The two skew angles lie 180 degrees apart (-7.2077 + 180 =
  // 172.7923), which mirrors the part as well as tilting it. Ears, eyes, hat and blushes have
  // numbers of their own and must be moved by hand.
  const face = { x: 118.9, y: 115.5, pin: [156.2, 132.7], scale: 0.4771, skew: [-7.2077, 172.7923] } as const;
  const left = { x: 91.6, y: 117.2, pin: [34.5, 35.5], scale: 0.6519, skew: [-3.0055, 176.9945] } as const;
  // This eye is merely turned, whereas the left one is mirrored, so a single eyeball serves both
  // sides. The lid spreads the same placement as the eyeball and therefore fits it.
  const right = { x: 146.95, y: 111.35, pin: [35.1, 36.8], scale: 0.6519, turn: -11.4091 } as const;
  // Angles of 0 and 180 mirror a part without tilting it. Legs and body spread this after their
  // own scale, which it leaves alone.
  const mirrored = { skew: [0, 180] } as const;
  return [
    ...greta.arm([[102, 190, 10.6], [94, 212, 9.6], [91, 230, 8.6]], 'relaxed', 1),
    { part: greta.farLeg, x: 101.75, y: 253.25, pin: [31.5, 52.4], scale: 0.6335, ...mirrored },
    { part: greta.nearLeg, x: 116.15, y: 257.3, pin: [29.4, 52.6], scale: 0.6335, ...mirrored },
    { part: greta.body, x: 118.5, y: 210.1, pin: [37.3, 48.1], scale: 0.7195, ...mirrored },
    ...greta.arm([[136, 188, 10.6], [148, 210, 9.6], [153, 228, 8.6]], 'relaxed', -1),
    { part: Girl01_Hat, x: 115.1, y: 82.8, pin: [83.9, 54.8], scale: 1.2757, skew: [-7.208, 172.792] },
    { part: greta.locks.front, ...face },
    { part: childFace, ...face, tint: greta.rosy },
    { part: Alien_Eyeball_1, ...left },
    gaze({ x: 117.55, y: 107.4, scale: [0.68, 0.8435], skew: [5.5318, -175.9919] }),
    { part: greta.fringe.front, ...face },
    { part: childEar, x: 198.2, y: 115, pin: [17.6, 25.4], scale: 0.4771, turn: -7.2077 },
    { part: childEar, x: 43.95, y: 133.7, pin: [17.6, 25.4], scale: 0.4771, skew: [-7.2077, 172.7923] },
    { part: Alien_Eyeball_1, ...right },
    gaze({ x: 148.3, y: 96.2, scale: [0.68, 0.8435], skew: [6.3518, 7.8777] }),
    { part: greta.strands, ...face },
    { part: greta.lid('worried'), ...left },
    { part: greta.lid('worried'), ...right },
    { part: greta.look('front', 'worried'), ...face },
    { part: blush, x: 81.9, y: 150, pin: [12, 9.2], scale: 0.858, turn: 15.7607, alpha: 0.5898 },
    { part: blush, x: 159.95, y: 143.05, pin: [12, 9.2], scale: 0.858, turn: 15.7607, alpha: 0.5898 },
  ];
});

/**
 * Seen from the side, so there is one eye and one ear. The cap's pieces come late, over curls, ear
 * and lid. Face and ear both need omar.tint, or the ear would stand out in another colour.
 */
export const boy01HeadStop = drawing([0, 0, 158.9, 168.4], () => {
  const face = { x: 81.8, y: 104.35, pin: [156.1, 132.5], scale: 0.4931 } as const;
  const eye = { x: 125.5, y: 100.7, pin: [35, 36.5], scale: [0.599, 0.6739], skew: [4.2008, -175.7985] } as const;
  return [
    { part: childFace, ...face, tint: omar.tint },
    { part: omar.curls.side, ...face },
    { part: Alien_Eyeball_1, ...eye },
    gaze({ x: 150, y: 92.85, scale: [0.6466, 0.8021], skew: [3.2214, -178.3043] }),
    { part: omar.look('side', 'worried', 'pressed'), ...face },
    { part: childEar, x: 56.3, y: 112.35, pin: [17.7, 25.9], scale: [0.4931, 0.4957], skew: [0.5926, 174.7593], tint: omar.tint },
    inEar(57, 116),
    { part: omar.lid('worried'), ...eye },
    ...omar.sideCap({ x: 75.9, y: 45.6, pin: [54.6, 28.2], scale: 1.3185, turn: 6.952 }),
    { part: blush, x: 109.9, y: 139.05, pin: [12, 9.2], scale: 0.858, turn: 15.7607, alpha: 0.5898 },
  ];
});
/** His arms are crossed: one lies on the other, its hand on his sleeve. */
export const boy01BodyStopped = drawing([0, 0, 94.8, 118.4], () => {
  // One outline gives both sleeves: the factor -1 turns it over for the opposite side, so a change
  // here alters both. The order crosses the arms: first forearm, the turned sleeve over its end,
  // then the second forearm with its hand on that sleeve, the dark lines, and the plain sleeve
  // last. The skin colour is written out here and does not follow omar.tint.
  const sleeve = shape([[13, 8], [3.4, 10.4], [-3.6, 21.6, 4], [6, 26.4], [14.4, 27, 3], [16.2, 16]]), skin = '#B79B6D';
  return [
    { part: omar.farLeg, x: 41.85, y: 83, pin: [33.4, 52.4], scale: 0.617 },
    { part: omar.nearLeg, x: 29.65, y: 86.05, pin: [32.9, 52.7], scale: 0.617 },
    { part: omar.body, x: 25, y: 39.9, pin: [26.9, 45.2], scale: 0.7437 },
    [skin, shape([[42, 16], [51.4, 20], [53, 30], [47, 38.6], [30, 39.4], [12, 38], [6, 33], [20, 28], [38, 26]])],
    ['#F2D500', put(sleeve, 50.6, 0, 0, -1)],
    [skin, shape([[10, 18], [-0.6, 20], [-2.6, 30], [4, 37], [16, 36], [31, 31.4], [43, 30], [50.4, 27.6], [51, 22.4], [45, 20.2], [34, 21.6], [20, 26], [12, 26]])],
    ['#73664C', limb([[8, 36.9, 0.5], [18, 35.4, 1.3], [31, 31.4, 1.3], [42, 30, 0.5]]) + limb([[43, 23.6, 0.9], [49.4, 23, 1.5]]) + limb([[43.4, 26.6, 0.9], [49.4, 26.2, 1.5]])],
    ['#F2D500', sleeve],
  ];
});

/**
 * Hair, look and glasses share the face's placement. The glasses have to come after eyes, gazes
 * and lids, since they lie in front of them.
 */
export const boy02HeadStop = drawing([0, 0.3, 160.4, 161.9], () => {
  const face = { x: 77, y: 98.55, pin: [156.1, 132.4], scale: 0.4852, turn: 0.4469 } as const;
  const near = { x: 87.25, y: 95.1, pin: [35.4, 36.4], scale: [0.6123, 0.6627], skew: [4.2903, -174.9674] } as const;
  // The far eye is a different part from the near one, which is why its lid is made with farEye as
  // second argument: a lid made without it would be meant for the other eye.
  const far = { x: 140.95, y: 95.5, pin: [35.1, 36.3], scale: [0.5423, 0.6631], skew: [1.3555, 1.5932] } as const;
  return [
    { part: childFace, ...face, tint: ken.tint },
    { part: ken.hair.turned, ...face },
    { part: childEar, x: 31.1, y: 107.35, pin: [17.3, 26.2], scale: [0.4852, 0.4878], skew: [6.2806, -179.5531], tint: ken.tint },
    { part: Alien_Eyeball_1, ...near },
    gaze({ x: 107.2, y: 83.8, scale: [0.5964, 0.7397], skew: [3.6678, -177.8578] }),
    { part: farEye, ...far },
    gaze({ x: 127.5, y: 85.9, scale: [0.5039, 0.7007], skew: [-5.1748, -3.6495] }),
    { part: ken.look('turned', 'worried', 'drooping'), ...face },
    inEar(31, 110),
    { part: ken.cap, x: 71.85, y: 27.3, pin: [43.5, 20.7], scale: 1.2974, skew: [0.4468, -179.5532] },
    { part: ken.lid('worried'), ...near },
    { part: ken.lid('worried', farEye), ...far },
    { part: ken.glasses.turned, ...face },
    { part: blush, x: 77.95, y: 126.25, pin: [12, 9.2], scale: 0.858, turn: 15.7607, alpha: 0.5898 },
  ];
});

/** Omar has dropped his end; Ken still holds the other. */
export const ropestop = drawing([0, -1.5, 410.5, 91.4], () => [
  ['#FFFFFF', 'M28 66C70 80 96 92 140 86C196 78 214 48 262 56C310 64 320 88 352 78C380 69 392 40 404 2', 3],
  ['#DA7370', at(limb([[0, 0, 7], [24, 0, 7]]), 16, 71, -28)],
]);

export const boyShadows = groupShadows(0);
/**
 * No row here has moves or a range of frames, so these placements hold for the whole 29 frames.
 * The rope lies above the group's shadows but under the jumper's shadow and everybody's feet. Omar
 * is put together from a body and a head of this page; for Ken just the head is new, set between
 * kenStands and kenTurning, so his arm passes in front of it. Greta comes last and stands before
 * them all.
 */
export const skippingStop = clip({ frames: 29, space: [0, 71.6, 628.1, 357.3], rows: [
  { part: boyShadows, x: 314, y: 363.45, pin: [314, 65.4] },
  { part: ropestop, x: 278.7, y: 331.35, pin: [205.2, 44.1] },
  { part: jumperShadow, x: 311.05, y: 361.15, pin: [58.6, 11.8] },
  { part: boy01BodyStopped, x: 148.25, y: 336.15, pin: [47.4, 59.2] },
  kenStands,
  { part: boy01HeadStop, x: 124.55, y: 199.05, pin: [79.5, 84.2] },
  { part: boy02HeadStop, x: 509.6, y: 152.35, pin: [80.2, 81.1] },
  { part: kenTurning, x: 523.65, y: 242.35, scale: [0.7435, 1], turn: -10.4406 },
  { part: girlStop, x: 314.3, y: 224.3, pin: [115, 145.3] },
] });
