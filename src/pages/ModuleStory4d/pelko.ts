/** Somebody has wound Pelko up: the key turns and turns in his side, he clenches his fist and can hardly hold still. */
import { oval, put, shape } from '../../cast/kit.ts';
import {
  arm, badge, bowlSuit, collar, crease, green, helmet, heroPupil, longFeeler, mouth, roundEye, shortFeeler, sleeve, standingLeg,
} from '../../cast/pelko/index.ts';
import { windUpKey } from '../../cast/things/key.ts';
import { shadow } from '../../cast/things/shadows.ts';
import { clip, drawing, inPlace, type Move } from '../../stage/index.ts';

/** The toes to the right. */
export const Alien_Leg10 = standingLeg([41.8, -49.3, 88.1, 130.8], [
  [43, -30], [67, -49], [91, -30], [92, 10], [94, 34], [116, 46], [130, 64], [127, 81.5, 12], [45, 81.5, 14], [42, 62], [44, 20],
]);
/**
 * What both legs have in common; PelkoWind adds only the place. The second leg is set 62.95 to the
 * left and 9.85 higher, which makes it stand farther back.
 */
const standing = { part: Alien_Leg10, pin: [49.9, 25.1], scale: [0.6262, 0.7334], skew: [-5.5066, 0] } as const;

/**
 * Told about its own middle, not in the box of PelkoWind. Placed at 163.25, 200.77, its points run
 * from 88.25 to 241.25 across, and the eyes and mouth are set by hand to fit there. Moving the
 * head alone would leave them behind.
 */
const head = shape([[0, -82], [42, -76], [71, -42], [78, 4], [62, 48], [30, 79], [-8, 84], [-44, 66], [-68, 28], [-75, -14], [-66, -56], [-38, -76]]);

/**
 * Painted from back to front: the head comes after the feelers and hides their roots, the pupils
 * after the eyes, the mouth last. The key is left out, because it has to move by itself in Pelko1.
 */
export const PelkoWind = drawing([-8, -7, 326, 458.8], () => {
  // The arm comes back as separate outlines, so it can be painted in three rows: skin, sleeve over
  // it, then the creases, which the sleeve would otherwise cover. Four joints lead from the
  // shoulder at 204, 296 to the fist at 263, 336.
  const near = arm([[204, 296, 25], [219, 340, 26], [240, 352, 25], [263, 336, 21]], 'grip', 1);
  return [
    shadow(83.15, 407.1, 156.5, 44.6),
    ...helmet(
      { x: 155.2, y: 165.6, pin: [164.8, 152], scale: [0.6977, 0.7891], skew: [-28.5889, 148.3851] },
      { x: 155.65, y: 166.45, pin: [164.6, 152.1], scale: [0.67, 0.7578], skew: [-28.5885, 148.3857] },
      [152.9273, 118.6015],
    ),
    { part: badge, x: 146.25, y: 307.75, pin: [13.3, 14], scale: 0.7571, skew: [-21.9845, 158.0155] },
    { ...standing, x: 174, y: 394.1 },
    { ...standing, x: 111.05, y: 384.25 },
    { part: bowlSuit, x: 168.95, y: 290.1, pin: [100.2, 55.8], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
    { part: collar, x: 164.75, y: 265.15, pin: [109.6, 44.1], scale: [0.7759, 0.7576], skew: [-11.9111, 166.0709] },
    [green, near.skin],
    [sleeve, near.sleeve],
    [crease, near.lines],
    { part: shortFeeler, x: 195.4, y: 124.45, pin: [24.4, 55.5], scale: [0.758, 0.7364], skew: [-33.8659, 144.188] },
    { part: longFeeler, x: 102.65, y: 158.6, pin: [11.3, 49.5], scale: [0.7312, 0.7631], skew: [33.3774, -147.3791] },
    [green, put(head, 163.25, 200.77)],
    { part: roundEye, x: 213.3, y: 179.9, pin: [34.6, 37], scale: [0.6048, 0.7058], skew: [-4.8551, 174.529] },
    { part: roundEye, x: 152.55, y: 174.75, pin: [34.1, 37.1], scale: [0.7805, 0.8532], skew: [2.5564, -175.4903] },
    { part: heroPupil, x: 149.2, y: 186.7, pin: [13.8, 20.9], scale: [0.7451, 0.7918], skew: [-2.6653, 177.251] },
    { part: heroPupil, x: 207.55, y: 188.65, pin: [13.8, 20.8], scale: [0.6538, 0.6948], skew: [-2.4556, 177.4586] },
    ...mouth('drooping', 190, 232, 42, 9, -8, 1.15),
  ];
});

/**
 * The same point, 40.6, 47.8, is the pin in the poses of the turn, give or take the tremble. The
 * key is flattened towards that line, so it seems to turn on its shaft instead of sliding up or
 * down.
 */
export const Key = inPlace(windUpKey, 40.6, 47.8);
/** How much of the flat key is seen while it makes one turn; it trembles a little. */
const turn: readonly Move[] = [
  [1, 216.9, 47.8], [0.7921, 216.85, 47.8], [0.5843, 216.9, 47.8], [0.3764, 216.85, 47.8], [0.1686, 216.85, 47.8],
  [0.3197, 216.85, 47.7], [0.4709, 216.85, 47.8], [0.6221, 216.9, 47.8], [0.7733, 216.8, 47.7], [0.9244, 216.9, 47.8],
].map(([height, y, middle]) => ({ scale: [1, height!], y: y!, pin: [40.6, middle!] }));
/**
 * Spreading the doubled list into an object makes the positions into frame numbers: the ten poses
 * fill frames 0 to 9 and again 10 to 19. The key is full at frame 0, thinnest at frame 4 with
 * 0.1686, nearly full at 9 with 0.9244, and full again at 10. The number of poses and the 20
 * frames have to agree, or the turn breaks off or halts. The key lies in front of him, being the
 * last row.
 */
export const Pelko1 = clip({ frames: 20, space: [-31.1, -114.5, 326, 458.8], rows: [
  ['rgba(255,255,255,0.005)', oval(-27, 119.7, 186, 186)], // the key is thin: a finger anywhere round it counts, also on the arrow that shows how it turns
  { part: PelkoWind, x: 132.05, y: 110.2, pin: [155.2, 217.7] },
  { part: Key, x: 73.2, moves: { ...[...turn, ...turn] } },
] });
