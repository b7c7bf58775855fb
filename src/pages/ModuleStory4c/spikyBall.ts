/** So frustrated that he puffs up: nothing is left of Pelko but a ball of spikes, a head on top, and whatever sticks out. */
import { limb, oval, put, shape } from '../../cast/kit.ts';
import {
  arm, badge, collar, crease, green, heroPupil, helmet, keptOn, leftLeg, lid, longFeeler, mouth, roundEye, shortFeeler, slimFace, sleeve,
} from '../../cast/pelko/index.ts';
import { type Clip, clip, type Cue, drawing, type Move, type Pair } from '../../stage/index.ts';

/** A ring with room for so many quills, which point away from the middle of the ball: their sides in the light, and those in the shade. */
function quills(count: number, distance: number, length: number, wide: number, from = 0, drawn = count): [lit: string, shaded: string] {
  // Called once for each light, so the two halves of a quill land in different paths and can have
  // different colours. The angle is divided by count, not by drawn: drawing fewer leaves a gap and
  // does not spread the others out.
  const sides = (light: 1 | -1) => Array.from({ length: drawn }, (_, i) => {
    // Angle 0 points up and grows clockwise. A quill's right side faces the upper right while the
    // cosine is greater than the sine. Straight up, 1 > 0 and the right side is lit; pointing
    // right, 0 > 1 fails, and the left side, now on top, is lit.
    const angle = ((i + from) * 2 * Math.PI) / count, right = Math.cos(angle) > Math.sin(angle) ? light : -light; // it comes from the upper right
    // Half a quill, from its middle line to one side. The base reaches 5 units inward, so that it
    // is rooted in what lies beneath.
    const side = shape([[0, 5, 2], [0, -length, 2.4], [right * wide, 5, 3]]);
    // The ball's middle is 151.3, half the width of its box, and the distance is where a quill
    // stands. On the rim 126 + 26 puts the tip at 152, about the edge of the box, so longer quills
    // need a larger box.
    return put(side, 151.3 + Math.sin(angle) * distance, 151.3 - Math.cos(angle) * distance, (angle * 180) / Math.PI);
  }).join('');
  return [sides(1), sides(-1)];
}

/**
 * Painted from the outside in: collar, badge and rim first, then the disc over the roots of the
 * rim, then its shade and light, and last the quills that stand on it.
 */
export const spikeBallInside = drawing([0, 0, 302.6, 302.7], () => {
  // Eighteen places are 20 degrees apart. The first quill stands at 3.2 x 20 = 64 degrees, the
  // fourteenth at 324, which leaves 100 degrees free around the top.
  const rim = quills(18, 126, 26, 19, 3.2, 14); // none at the top, where his face looks out and the words are near
  // Two smaller rings on the disc, whose radius is 134: their tips reach 116 and 63, so they stay
  // within it. The 0.3 turns the inner ring by about 15 degrees.
  const outer = quills(13, 90, 26, 12), inner = quills(7, 46, 17, 11, 0.3);
  return [
    { part: collar, x: 211, y: 77.85, pin: [109.4, 44.4], scale: [0.7246, 0.794], skew: [20.709, -159.6784] },
    { part: badge, x: 229.5, y: 93.15, pin: [12.7, 13.9], scale: [0.9108, 1.0722], skew: [48.8538, 59.3564] },
    ['#BDB48B', rim[0]], ['#706A52', rim[1]],
    ['#9E9677', oval(17.3, 17.3, 268, 268)],
    ['#888163', limb([[42.8, 75.3, 2], [25.4, 162.3, 15], [65.7, 236.9, 26], [140.3, 277.2, 15], [227.3, 259.8, 2]])],
    ['#BDB48B', limb([[196, 33, 2], [246, 70, 8], [274, 124, 2]]) + outer[0] + inner[0]], ['#706A52', outer[1] + inner[1]],
  ];
});

/** Gritted teeth. */
export const pelko_mouth = keptOn(8, () => mouth('gritted', 30, 14.8, 56, 25), 9);
export const spikeHeadBall = drawing([0, -7, 302.4, 293.9], () => {
  // Each eye shares its placement with its lid, which is drawn after the pupils. Move an eye here
  // and the lid stays fitted to it; the pupils have numbers of their own. The lids get the same
  // two values in opposite order, so they slope towards each other.
  const left = { x: 138.7, y: 98, pin: [34.8, 37.4], scale: [0.4955, 0.5782], skew: [28.776, 29.3943] } as const;
  const right = { x: 178.9, y: 117.35, pin: [33.9, 37.1], scale: [0.5568, 0.6085], skew: [24.1002, 22.1446] } as const;
  return [
    ...helmet(
      { x: 170.9, y: 106.95, pin: [162.6, 151.4], scale: [0.6373, 0.6587], skew: [11.8256, -174.9601] },
      { x: 169.35, y: 108.15, pin: [166.3, 150.5], scale: [0.6116, 0.6325], skew: [11.8115, -174.9771] },
      [176, 68],
    ),
    { part: longFeeler, x: 141.85, y: 81.4, pin: [11.8, 49.2], scale: [0.6667, 0.6959], skew: [72.8699, -107.8851] },
    { part: slimFace, x: 143, y: 143.35, pin: [108.4, 112], scale: [0.6221, 0.7338], skew: [32.8649, 36.2254] },
    [green, oval(70, 92, 62, 62) + oval(142, 128, 60, 60)], ['rgba(226,120,84,0.85)', oval(80, 106, 34, 34) + oval(160, 146, 32, 32)], // he holds his breath
    { part: roundEye, ...left }, { part: roundEye, ...right },
    { part: heroPupil, x: 173.9, y: 109.4, pin: [14, 21.8], scale: [0.5316, 0.5648], skew: [29.3379, 29.4153] },
    { part: heroPupil, x: 147.55, y: 94.85, pin: [14.1, 21.8], scale: [0.5357, 0.5692], skew: [26.3761, 26.4731] },
    { part: pelko_mouth, frame: 8, x: 134.35, y: 129.75, pin: [30.2, 14.8], scale: 0.945, turn: 29.738 },
    { part: shortFeeler, x: 212.85, y: 104.95, pin: [24.2, 55.9], scale: [0.6913, 0.6716], skew: [12.6152, -169.3375] },
    [green, oval(149, 78, 14, 23)], // his own green over what the pupil throws on his brow
    { part: lid(0.1, 0.62), ...left }, { part: lid(0.62, 0.1), ...right },
    [crease, limb([[124, 74, 4], [140, 84, 8], [155, 99, 5]]) + limb([[166, 104, 5], [184, 100, 8], [200, 106, 4]])],
  ];
});
export const spikeBallArmLeft = drawing([0, 0, 139.1, 105.3], () => {
  // The outline is renamed because sleeve is already the colour. Without that the last row would
  // pair the outline with itself. Here the cuff is painted last, over the skin.
  const { skin, lines, sleeve: cuff } = arm([[112, 104, 18], [74, 97, 18], [38, 90, 16.4]], 'grip', -1);
  return [[green, skin], [crease, lines], [sleeve, cuff]];
});
export const spikeBallLegRight = drawing([0, 0, 69.3, 70.8], () => [
  { part: leftLeg, x: 38.3, y: 38.35, pin: [49.7, 24.9], scale: [0.4684, 0.5498], skew: [74.3499, 81.149] },
]);

/** A part that its holder moves as one picture. */
const whole = (part: Clip, space: NonNullable<Clip['space']>, [x, y]: Pair, pin: Pair = [x, y]) => drawing(space, () => [{ part, x, y, pin }]);
/**
 * With no pin given, place and pin are the same point and the part is not shifted.
 */
export const spike_ball_inside = whole(spikeBallInside, [0, 0, 302.6, 302.7], [151.2, 151.3]);
/**
 * Moved by 102.8 - 147.2 = -44.4 and 133.35 - 143.4 = -10.05. The head's own box starts at -7, so
 * this one starts at -17.
 */
export const SPIKE_BALL_HEAD = whole(spikeHeadBall, [-44.4, -17, 302.4, 293.8], [102.8, 133.35], [147.2, 143.4]);
/**
 * Moved by 20.6 and 22.6, which are also the corner of the box.
 */
export const SPIKE_BALL_ARM_LEFT = whole(spikeBallArmLeft, [20.6, 22.6, 139.1, 105.3], [90.05, 75.2], [69.5, 52.6]);
export const SPIKE_BALL_LEG_RIGHT = whole(spikeBallLegRight, [0, 0, 69.3, 70.8], [34.6, 35.4]);

/** Everything swells at once, and comes back. */
const puffing = (cue: Cue, out: Move, back: Move, ease: Move['ease'] = 0): Cue => ({ ...cue, moves: { '0-19': { ...out, ease: 'out' }, '19-39': { ...back, ease } } });
/**
 * One arm and one leg serve for both sides. Each row adds its own place and turn, and the pin is
 * the joint on which the limb swings.
 */
const shoulder = { part: SPIKE_BALL_ARM_LEFT, pin: [116, 109.4] } as const, hip = { part: SPIKE_BALL_LEG_RIGHT, pin: [54.6, 45.7] } as const;

/**
 * The ball comes last and covers the roots of head and limbs. It grows to 1.0433 by frame 19,
 * which takes its edge from about 151 to 158 units from the middle, and everything is back at its
 * first values on 39, so a repeat does not jump. The mirrored limbs swing as far as the others but
 * the opposite way: one leg's turn rises by 8.97 while the other's skews fall by 8.97.
 */
export const SpikeyPelko = clip({ frames: 40, space: [-8.3, -17, 452.3, 457.2], rows: [
  puffing({ part: SPIKE_BALL_HEAD, x: 292.75, y: 119, pin: [120, 119] }, { x: 290.2, y: 121.15 }, { x: 292.75, y: 119 }),
  puffing({ ...hip, x: 52.2, y: 260.75, turn: -16.7438 }, { x: 53.45, y: 259.9, scale: 0.9996, turn: -7.776 }, { x: 52.2, y: 260.75, scale: 1, turn: -16.7438 }),
  puffing({ ...hip, x: 225.25, y: 389.45, scale: 0.9999, skew: [76.7446, -103.2554] },
    { y: 387.9, pin: [54.7, 45.8], scale: 0.9995, skew: [67.7768, -112.2232] }, { y: 389.45, pin: [54.6, 45.7], scale: 0.9999, skew: [76.7446, -103.2554] }),
  puffing({ ...shoulder, x: 157.3, y: 126.65, turn: -8.9559 }, { x: 157.2, scale: 0.9998, turn: -4.0487 }, { x: 157.3, scale: 1, turn: -8.9559 }),
  puffing({ ...shoulder, x: 324.25, y: 222.25, skew: [68.9542, -111.0458] },
    { y: 222.3, pin: [115.9, 109.4], scale: 0.9997, skew: [64.0478, -115.9522] }, { y: 222.25, pin: [116, 109.4], scale: 1, skew: [68.9542, -111.0458] }),
  puffing({ part: spike_ball_inside, x: 184.75, y: 258.1, pin: [151.2, 151.3] }, { scale: 1.0433 }, { scale: 1 }, 'out'),
] });
