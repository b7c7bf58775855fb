/** Pelko sits under the tree by himself, his arms round his knees. */
import { at, fitTogether, limb, oval, put, shape } from '../../cast/kit.ts';
import { arc, arm, badge, brows, collar, green, helmet, hunchedSuit, leg, shade, shortFeeler } from '../../cast/pelko/index.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { clip, drawing } from '../../stage/index.ts';
import { edge } from './edge.ts';

const sleeve = '#979D7D', line = '#4F7436'; // dark enough to be read on a small screen

/**
 * Goes under the suit in pelko_FR14_sad, so the inner ends of these limbs are covered there. The
 * arm that lies over the knees is not part of it but is made there as hug.
 */
export const arms_curled = drawing([0, -1.4, 135, 71], () => [
  [sleeve, shape([[22, 4, 6], [44, -1.4], [52, 18], [40, 34, 5], [14, 26, 5]]) + shape([[108, 12], [126, 18], [135, 40, 8], [112, 46, 6]])],
  [green, limb([[34, 22, 26], [24.5, 42, 22], [34, 60, 17]]) + limb([[122, 40, 18], [110, 60, 18]])],
]);
/**
 * Both legs, each with an oval added to its outline, are fitted as a pair into the box that
 * pelko_leg_curled has for its space. They come back as paths and not as a finished drawing,
 * because the edges need the same outlines to be cut to. The order far, near is relied on by the
 * destructuring below.
 */
const bothLegs = () => fitTogether([
  leg([[50, 60, 36], [26, 20, 34], [24, 66, 30]], -34) + oval(20, 16, 34, 48), leg([[84, 62, 38], [60, 18, 36], [62, 70, 33]], -44) + oval(54, 14, 34, 52),
], 0, 0, 91.8, 80.5) as [far: string, near: string];
export const pelko_leg_curled = drawing([0, 0, 91.8, 80.5], () => {
  // A copy of the near leg, moved 3.4 left and 1.6 up, gives the dark rim on the far one; then the
  // near leg covers the rest of that copy.
  const [far, near] = bothLegs();
  return [[green, far], edge(put(near, -3.4, -1.6), far), [green, near]];
});

/** Its first frame is empty. */
export const Alien_Body03 = clip({ frames: 2, space: [7, -45.6, 245, 192.3], rows: [{ part: hunchedSuit, on: 1 }] });

/**
 * The suit must be asked for frame 1, since it shows nothing at frame 0.
 */
export const pelko_FR14_sad = drawing([220.9, 33, 259, 341.4], () => {
  // Skin, lines and sleeve are painted one by one, so that the edge can go under the skin. The
  // edge is the skin's outline twice, moved 4 down and 2.6 up, for a rim on both sides of the arm.
  // It is cut to the legs at (293, 290), which is where pelko_leg_curled lands: 339 - 46 and 330.2
  // - 40.2. If the legs move, both places have to change.
  const hug = arm([[394, 279, 26], [383, 308, 22], [365, 316, 17.6], [341, 316, 15]], 'flat', -1, true);
  const eye = arc('peace', 44), brow = brows(16, -18, 2, 18);
  return [
    [shadeOnSand, at(oval(0, 0, 176, 34), 368.45, 349)],
    ...helmet(
      { x: 349.3, y: 165, pin: [163.7, 152.6], scale: [0.6923, 0.7183], skew: [4.3105, 7.9681] },
      { x: 349.6, y: 165.7, pin: [165, 152.3], scale: [0.6646, 0.6897], skew: [4.3125, 7.9722] },
      [347.7734, 139.969],
    ),
    { part: arms_curled, x: 480.2, y: 340.5, pin: [201.4, 90.9] },
    { part: Alien_Body03, frame: 1, x: 350.65, y: 258.95, pin: [100.5, 55.6], scale: [0.569, 0.8579], skew: [12.0409, 17.1668] },
    { part: collar, x: 373.3, y: 242.95, pin: [109.7, 44.1], scale: [0.715, 0.7686], skew: [-3.4453, -5.0307] },
    { part: shortFeeler, x: 300.3, y: 154.4, pin: [51.2, 86.5], scale: [0.758, 0.7364], skew: [-57.0449, -55.0949] },
    // his head hangs: the chin is sunk into the collar
    [green, at(shape([[74, 0], [112, 8], [136, 44], [139, 92], [120, 138], [78, 162], [38, 144], [14, 104], [10, 60], [30, 16]]), 356, 192)],
    ['#5E8745', at(brow, 338, 178, -6, 0.56)],
    { part: badge, x: 389.75, y: 291.4, pin: [13.3, 14.5], scale: [0.8666, 0.9782], skew: [-16.6999, 149.2108] },
    [line, at(limb([[0, 12, 3.4], [20, 0, 7.6], [40, 12, 3.4]]), 338, 237) + at(limb([[0, 0, 1.4], [7, 2, 3.4], [14, 0, 1.4]]), 336, 252)],
    [line, at(eye, 364, 207, 15) + at(eye, 319, 211, -21, 0.84)],
    { part: shortFeeler, x: 387, y: 148.65, pin: [51.8, 91.3], scale: [0.758, 0.8957], skew: [32.6218, -149.3292] },
    { part: pelko_leg_curled, x: 339, y: 330.2, pin: [46, 40.2] },
    edge(put(hug.skin, -1, 4) + put(hug.skin, 0, -2.6), put(bothLegs().join(''), 293, 290)),
    [green, hug.skin],
    [shade, hug.lines],
    [sleeve, hug.sleeve],
  ];
});

/**
 * Turns and enlarges the whole drawing, shadow included, about its point (342.7, 223.6), which
 * lands on (139, 210.3).
 */
export const PelkoSad = drawing([21.4, 23.4, 264, 350.3], () => [
  { part: pelko_FR14_sad, x: 139, y: 210.3, pin: [342.7, 223.6], scale: 1.0842, turn: 5.6986 },
]);
