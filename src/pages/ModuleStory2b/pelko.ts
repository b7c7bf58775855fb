/** Mine! Pelko clutches the rocket and looks at the others out of the corner of his eye. Pupils and mouth are laid over him: they move. */
import { at, fit, limb, oval } from '../../cast/kit.ts';
import { arm, badge, collar, face, green, helmet, leaningSuit, leg, longFeeler, mouth, roundEye, shade, shortFeeler } from '../../cast/pelko/index.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { drawing } from '../../stage/index.ts';

/**
 * Draws Pelko sitting with the rocket in both arms, and apart from him the mouth that quivers. The
 * arms come from joints and are split into skin, sleeve and lines, so that the pieces can go in at
 * different depths between legs, suit and rocket. Page2_Anim shows the body flipped left to right,
 * so what stands on the right in these coordinates appears on the left there.
 */
const dark = '#5E8745';
/** Stretched out on the sand, the foot up. */
const lap = (x: number, y: number) => at(fit(leg([[10, 22, 44], [70, 26, 40], [104, 24, 38]], 58, -72), 0, 0, 146, 66), x, y);

export const pelko_fr32_rocket_greed = drawing([-8, -7, 319, 421.3], () => {
  // Both hands end inside the rocket's box, which spans 190 to 281 across and 236 to 380 down: the
  // near one at 204, 347.6 and the far one at 250, 322. What tells them apart is the order of
  // painting, the far arm before the rocket and the near arm after it.
  const near = arm([[103, 318, 25], [146, 350.4, 24], [204, 347.6, 21]], 'grip', -1, true), far = arm([[206, 296, 22], [232, 330, 21], [250, 322, 18]], 'grip', 1);
  // The far leg, at x 208.5724, goes in before the suit and the near leg after it, so the body
  // sits between them. The far hand's fingers come last, or the rocket would hide them.
  return [
    [shadeOnSand, at(oval(0, 0, 226, 42), 136.1, 378)],
    ...helmet(
      { x: 152.35, y: 174.1, pin: [163.8, 151.7], scale: [0.7707, 0.8033], skew: [-18.8841, 152.2417] },
      { x: 152.5, y: 175.6, pin: [165.5, 151.8], scale: [0.7398, 0.7715], skew: [-18.8872, 152.231] },
      [150.4756, 127.3049],
    ),
    ['#979D7D', far.sleeve],
    [green, far.skin],
    [green, lap(208.5724, 370.0978)],
    { part: leaningSuit, x: 149.55, y: 313.5, pin: [100.7, 55.8], scale: [0.715, 0.8579], skew: [-21.0183, 170.0323] },
    [green, lap(161.5224, 387.9478)],
    [shade, limb([[228, 366, 1], [224, 384, 3], [214, 410, 1]])], // sets one foot off from the other
    { part: collar, x: 144.6, y: 285, pin: [109.8, 44.2], scale: [0.7328, 0.7686], skew: [-3.5844, 176.0252] },
    { part: badge, x: 185, y: 315.5, pin: [13.2, 14.2], scale: [0.8666, 0.9782], skew: [16.6999, 30.7892] },
    ...rocket([190, 236, 91, 144]),
    { part: face, name: 'ikNode_1', x: 140.7, y: 220.55, pin: [108.9, 111.7], scale: [0.6845, 0.7576], skew: [3.2723, -178.7443] },
    [shade, at(limb([[0, 0, 1], [8, 4, 3], [16, 1, 1]]), 182.2, 268.15)],
    [shade, at(limb([[0, 0, 5], [26, 2, 11], [50, 18, 7]]) + limb([[98, 2, 5], [82, 5, 10], [66, 18, 7]]), 167.35, 182)],
    { part: roundEye, x: 198.25, y: 214.15, pin: [34.8, 36.9], scale: [0.6314, 0.7305], skew: [-0.6726, 175.3385] },
    ['#919578', near.sleeve],
    [shade, limb([[207, 361.6, 1], [216, 369.4, 4], [229, 373, 5], [240.6, 368.4, 4], [247, 358, 1]])], // and his fist from his knee
    [green, near.skin],
    [shade, near.lines],
    { part: roundEye, x: 139.55, y: 210.8, pin: [34.4, 36.6], scale: [0.764, 0.8429], skew: [6.7249, -174.6836] },
    { part: shortFeeler, x: 96.4, y: 136.95, pin: [24.3, 55.6], scale: [0.7225, 0.702], skew: [17.1328, 19.0874] },
    { part: longFeeler, x: 195.7, y: 167.3, pin: [11.6, 49.3], scale: [0.7033, 0.7273], skew: [-56.727, -49.0107] },
    [green, at(oval(0, 0, 34, 42, 0.2), 257, 304)],
    [dark, limb([[241, 298, 1.4], [249, 297, 2.6], [257, 298, 1.4]]) + limb([[241, 310, 1.4], [249, 310, 2.6], [257, 311, 1.4]])], // his fingers lie on the rocket
  ];
});
/**
 * The mouth's middle, 17.3, 2.8, is also the middle of the box and the pin in Page2_Anim, so the
 * three change together. It is laid over the flipped body without being flipped itself, so its
 * tilt is given as it shows.
 */
export const Pelko_Mouth_Quiver = drawing([-1, -1, 36.6, 7.5], () => mouth('quivering', 17.3, 2.8, 42, 10, -6));
