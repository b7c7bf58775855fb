/** Mina, Omar, Greta and Ken stand before the school, their eyes shut with laughing. Three of them wave behind each other's backs. */
import { childEar, childFace, farEye, onFace } from '../../cast/children/face.ts';
import * as greta from '../../cast/children/greta.ts';
import * as ken from '../../cast/children/ken.ts';
import * as mina from '../../cast/children/mina.ts';
import * as omar from '../../cast/children/omar.ts';
import { arm, arms } from '../../cast/hands.ts';
import { fit, limb, oval, shape } from '../../cast/kit.ts';
import { largeEye } from '../../cast/pelko/index.ts';
import { clip, type Cue, drawing, inPlace, type Move, type Paint, type Pair, type Tint } from '../../stage/index.ts';

/** The school throws its shade on all of them; their arms move, and bring it along. */
const shade: Tint = ['#000000', 0.09];
/**
 * Lays one more paint over the others, made of all their outlines joined, in black at 0.09. As a
 * single paint it can't darken a spot twice where sleeve and arm overlap; two layers would come to
 * about 0.17. It reads only the colour and outline of a paint, so give it plain filled shapes.
 */
const inShade = (paints: readonly Paint[]): Paint[] => [...paints, [`rgba(0,0,0,${shade[1]})`, paints.map(([, outline]) => outline).join('')]];

// Their arms, from the shoulder to the open hand.
export const girlArmCache = drawing([0, 0, 63.6, 32.7], () => inShade([
  ['#F7D79B', fit(arm([[4.4, 28, 7], [26, 26, 6.6], [46, 15, 6]], 'open', -1).skin, 2, 0, 61.6, 32)], ['#FFFFFF', limb([[3.6, 28.8, 7.4], [7, 28.6, 7.6]])],
]));
/**
 * The box stays 84.2 high though the arm fills only the upper 58. The arm turns about a point at
 * height 80, below what is painted, and that point must keep its place.
 */
export const boy01ArmCache = drawing([0, 0, 27.2, 84.2], () => inShade([
  ['#B79B6D', fit(arm([[21, 54, 7], [17.6, 41, 6.8], [14.6, 26, 6.4]], 'open', 1).skin, 0, 0, 27.2, 58)], // no longer than is seen: it would shine through his head
]));
export const boy02MovingArmCache = drawing([0, 0, 53, 51.4], () => inShade([
  ['#E8CD8F', fit(arm([[48, 46, 7], [36, 34, 6.6], [24, 20, 6.2]], 'open', 1).skin, 0, 0, 51, 50)],
  ['#D66560', shape([[37, 41, 2], [45, 32, 2], [53, 41], [51, 50], [44, 50]])],
]));
export const boywave2 = inPlace(boy02MovingArmCache, 26.4, 25.7);
/**
 * Half of 27.2 and half of 84.2, so the arm keeps its coordinates and the pin in Wave_Goodbye can
 * be read straight from the drawing above.
 */
export const boy01Arm = inPlace(boy01ArmCache, 13.6, 42.1);
/**
 * Shifts the arm down by 103.9 - 16.4 = 87.5, which is why the box starts there.
 */
export const Girl1Wave = drawing([0, 87.5, 63.6, 32.7], () => [{ part: girlArmCache, x: 31.8, y: 103.9, pin: [31.8, 16.4] }]);

/**
 * Turns the x axis half round and leaves the y axis alone, which flips a part left to right about
 * its pin. The pairs such as -0.5223 and 179.4777 are the same flip with a slight tilt.
 */
const mirrored = { skew: [0, 180] } as const;
const shadow = (x: number, y: number): Paint => ['rgba(0,0,0,0.078)', oval(x - 21.75, y - 3.95, 43.5, 7.9)];
/**
 * The strength is the second number. At 1 the tint replaces the colour altogether, so Greta's
 * locks match the hair in gretasTemple, which is painted in the same #DFC05C.
 */
const cyan: Tint = ['#66FFFF', 0.33], golden: Tint = ['#DFC05C', 1];

/** Half of a face is hidden by the next one: what laughs in it lies closer together, in the half that is seen. `face` is a mirrored one. */
const inSight = <Face extends { x: number; scale: number; pin: Pair }>(face: Face, part: number) => {
  // Finds where the far cheek, 312 in face coordinates, lands; it falls left of x because the face
  // is mirrored. For Ken that is 30.95 - 0.1794 × 155.9, about 2.98.
  const { x, scale, pin: [middle] } = face, edge = x - scale * (312 - middle);
  // Squeezes the width towards that cheek, which stays put, and leaves the height alone. With a
  // part of 0.78, Ken's x goes from 30.95 to about 24.8 and his width scale from 0.1794 to 0.14,
  // and the cheek still lands on 2.98. For a face that isn't mirrored the edge would come out on
  // the wrong side.
  return { ...face, x: edge + (x - edge) * part, scale: [scale * part, scale] as const };
};
// Hair beyond the far cheek parts each face from the one behind it.
const gretasTemple = onFace(() => ['#DFC05C', limb([[256, 34, 40], [308, 96, 40], [322, 150, 40], [312, 206, 34], [330, 266, 3]])]);
/**
 * Drawn in face coordinates, so it takes the same placement as the face. It reaches to 320, past
 * the cheek at 312, and is painted before the face, so only a rim of hair shows.
 */
const omarsTemple = onFace(() => ['#333333', limb([[276, 34, 30], [304, 72, 36], [317, 112, 34], [320, 146, 24], [314, 186, 3]])]);
const minasTemple = onFace(() => [mina.brown, limb([[262, 30, 30], [300, 74, 30], [317, 130, 26], [312, 190, 34], [292, 216, 40]])]);

/**
 * The children are painted from left to right, each over the one before, so Ken is at the back and
 * Mina in front. The features of the first three are drawn together with inSight, to 0.78, 0.75
 * and 0.68; Mina has nobody before her and keeps her whole face.
 */
export const wavetint = drawing([0, 0, 140.2, 105.1], () => {
  // One placement for everything on a head, so that face, hair and look move as one. Ears, bodies
  // and legs carry places of their own and have to be moved separately.
  const kens = { x: 30.95, y: 27.9, scale: 0.1794, ...mirrored, pin: [156.1, 133.6] } as const;
  const gretas = { x: 57.35, y: 25.7, scale: 0.1946, skew: [0.0135, -179.9865], pin: [158, 130.8] } as const;
  const omars = { x: 84.9, y: 27.8, scale: 0.1902, ...mirrored, pin: [153.5, 134.6] } as const;
  const minas = { x: 106.8, y: 30.8, scale: 0.1891, skew: [-0.5223, 179.4777], pin: [157.8, 134.2] } as const;
  // All four ground shadows come before the first leg, so that no shadow falls across a
  // neighbour's feet.
  return [
    // Ken
    { part: childFace, ...kens, tint: ken.tint },
    { part: ken.hair.turned, ...kens },
    { part: largeEye, x: 26.65, y: 26.25, scale: 0.2451, turn: -4.1812, pin: [32.9, 34.7], tint: cyan },
    { part: farEye, x: 8.1, y: 26.25, scale: [0.2171, 0.245], skew: [-1.0422, 178.9811], pin: [35.2, 35], tint: cyan },
    shadow(27.5, 97.4), shadow(55.5, 101.05), shadow(79.4, 100.05), shadow(107.05, 99.8),
    { part: ken.farLeg, x: 23.3, y: 83, scale: 0.2674, ...mirrored, pin: [33.1, 52.6] },
    { part: ken.nearLeg, x: 28.9, y: 84.7, scale: 0.2674, ...mirrored, pin: [32.1, 52.8] },
    { part: ken.body, x: 30.95, y: 65.1, scale: 0.3223, pin: [26.9, 45.9] },
    { part: ken.look('turned', 'merry'), ...inSight(kens, 0.78) }, { part: ken.glasses.turned, ...inSight(kens, 0.78) },
    ...ken.arm([[37, 58, 4.2], [41, 66, 4], [41, 74, 3.6]], 'relaxed', -1),
    // Greta
    ...greta.arm([[51, 58, 3.8], [46, 66, 3.6], [45.4, 74, 3.2]], 'relaxed', 1),
    { part: greta.locks.turned, ...gretas, tint: golden }, { part: gretasTemple, ...gretas },
    { part: childFace, ...gretas },
    { part: greta.fringe.turned, ...gretas, tint: golden },
    { part: childEar, x: 78.7, y: 29.1, scale: [0.1946, 0.1956], skew: [-5.8244, 0.0135], pin: [17.2, 25.4] },
    { part: greta.farLeg, x: 50.65, y: 85.55, scale: 0.2944, ...mirrored, pin: [32.5, 51.5] },
    { part: greta.nearLeg, x: 57.35, y: 87.7, scale: 0.2944, ...mirrored, pin: [29.4, 54] },
    { part: greta.body, x: 58.25, y: 65.2, scale: 0.3345, ...mirrored, pin: [38.1, 46.5] },
    ...greta.arm([[65, 58, 3.8], [69, 66, 3.6], [69, 74, 3.2]], 'relaxed', -1),
    { part: greta.bareLook('turned', 'merry'), ...inSight(gretas, 0.75) },
    // Omar
    { part: omarsTemple, ...omars },
    { part: childFace, ...omars, tint: omar.tint },
    { part: omar.curls.turned, ...omars },
    { part: childEar, x: 104, y: 31.15, scale: [0.1902, 0.1912], skew: [-5.8571, 0], pin: [16.2, 26], tint: omar.tint },
    { part: omar.farLeg, x: 78.2, y: 85.9, scale: 0.2825, ...mirrored, pin: [34.1, 51.9] },
    { part: omar.nearLeg, x: 83.75, y: 87.7, scale: 0.2825, ...mirrored, pin: [33.2, 54.4] },
    { part: omar.body, x: 85.85, y: 66.6, scale: 0.3407, ...mirrored, pin: [28.1, 46.6] },
    { part: omar.look('turned', 'merry', 'laughing'), ...inSight(omars, 0.68) },
    ...arms('#B79B6D', '#CCB588', '#DFBA00')([[79, 58, 4.2], [75, 66, 4], [74.6, 74, 3.6]], 'relaxed', 1),
    // Mina
    { part: mina.bunchesBehind.turned, ...minas }, { part: minasTemple, ...minas },
    { part: mina.farLeg, x: 104.2, y: 85.55, scale: 0.2791, ...mirrored, pin: [34.2, 51.2] },
    { part: mina.nearLeg, x: 110.15, y: 87, scale: 0.2791, ...mirrored, pin: [32, 53.6] },
    { part: mina.body, x: 111.75, y: 67.7, scale: 0.2791, ...mirrored, pin: [44.1, 49.6] },
    { part: childFace, ...minas },
    { part: mina.hair.turned, ...minas }, { part: mina.ribbons.turned, ...minas },
    { part: childEar, x: 126.8, y: 33.55, scale: [0.1891, 0.1902], skew: [-6.3321, -0.5223], pin: [17.4, 23.9] },
    { part: mina.bareLook('turned', 'merry', 'laughing'), ...minas },
  ];
});
/**
 * The shade is laid on the finished group at once. The arms can't share it, since they move in
 * rows of their own, and so they carry the same shade in their paint.
 */
export const KidsWaveBody = drawing([0, 0, 140.2, 105.1], () => [{ part: wavetint, x: 70, y: 52.5, pin: [70, 52.5], tint: shade }]);

/** To one side and back. */
const waving = (part: Cue['part'], start: Move, ...moves: readonly [Move, Move, Move]): Cue => ({ part, x: 0, ...start, moves: {
  '0-4': { ...moves[0], ease: 'in' }, '4-9': { ...moves[1], ease: 'out' }, '9-14': { ...moves[2], ease: 'in' }, '14-19': { ...start, ease: 'out' },
} });
/**
 * The point the arm turns about. Less the 87.5 that Girl1Wave adds, it is (4.4, 28.6) in
 * girlArmCache, inside the white cuff where the arm begins.
 */
const shoulder: Pair = [4.4, 116.1];

/**
 * The arms come before the bodies and so swing behind them. Each goes over to the other side by
 * frame 9 and is back in its starting pose at 19, the last frame, so a new round joins on without
 * a jump. The first arm, for instance, turns from -27.2 through -15 to 0 and back through -13.5. A
 * step names only what changes, but the way back takes the whole starting pose, pin included.
 */
export const Wave_Goodbye = clip({ frames: 20, space: [160.6, 120.8, 220.3, 145], rows: [
  waving(boywave2, { x: 226.95, y: 214.8, pin: [49.9, 48.1], scale: 1, turn: -27.2274 },
    { x: 227, y: 214.9, pin: [49.9, 48.2], scale: 0.9992, turn: -15.0435 }, { x: 227.05, y: 214.85, pin: [50, 48.1], scale: 1, turn: 0 },
    { x: 227, y: 214.9, scale: 0.9993, turn: -13.5391 }),
  waving(Girl1Wave, { x: 315.15, y: 221.75, pin: shoulder, scale: 1, turn: -22.2433 },
    { x: 315.2, turn: 0.0175 }, { turn: 27.9563 }, { x: 315.3, scale: 0.9998, turn: 2.7773 }),
  waving(boy01Arm, { x: 281.2, y: 201.6, pin: [14.2, 80], scale: 1, turn: 17.9987 },
    { x: 281.05, pin: [14.1, 80.1], scale: 0.9998, turn: 3.3055 }, { scale: 1, turn: -14.693 }, { x: 281.15, turn: 1.5381 }),
  { part: KidsWaveBody, x: 270.85, y: 213.2, pin: [70, 52.5] },
] });
