/** Pelko holds the rocket out to the others. It is not his alone any more, and that feels good. */
import { fingers } from '../../cast/hands.ts';
import { at, limb, oval } from '../../cast/kit.ts';
import {
  arm, badge, brows, collar, green, helmet, longFeeler, looking, merryBlink, mouth, shortFeeler, sleeve, stridingLeg, suit,
} from '../../cast/pelko/index.ts';
import { toyRocket } from '../../cast/things/rocket.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { type Clip, clip, drawing, type Row } from '../../stage/index.ts';

const crease = '#5E8745';

/** What else is on this clip is empty. */
export const Alien_Leg05 = clip({ frames: 3, space: [-52.4, -25.2, 165, 150.7], rows: [{ part: stridingLeg, on: 0 }] });

/** All of him but the arm that gives; his shadow is behind that arm. */
const ground: Row = [shadeOnSand, at(oval(0, 0, 202, 37), 177.35, 436.2)];
/**
 * The order is from back to front: helmet, legs, suit, collar, the hanging arm, then feelers,
 * eyes, mouth and brows. All three drawings of Pelko are built on these rows, so a change here
 * shows in each pose.
 */
const standing = (): Row[] => {
  // The arm comes as separate outlines for skin, lines and sleeve, each with its own colour. They
  // are made here but painted after suit and collar, so that the arm hangs in front of them.
  const hanging = arm([[88, 274, 23], [68, 306, 21], [66, 334, 18]], 'relaxed', 1);
  return [
    ...helmet(
      { x: 149.95, y: 160.75, pin: [164.7, 152.1], scale: [0.6977, 0.7892], skew: [-22.8551, 154.1186] },
      { x: 150.15, y: 161.45, pin: [164.6, 151.6], scale: [0.6699, 0.7577], skew: [-22.8629, 154.1254] },
      [148.0651, 119.0517],
    ),
    { part: badge, x: 137.2, y: 298.45, pin: [13.2, 14.2], scale: 0.7571, skew: [-16.25, 163.75] },
    { part: Alien_Leg05, frame: 0, x: 125.75, y: 388.6, pin: [49.4, 25], scale: [0.6262, 0.818], skew: [11.6118, 180] },
    { part: Alien_Leg05, frame: 0, x: 177.7, y: 372.6, pin: [49.5, 25], scale: [0.6262, 0.8179], skew: [-11.572, 180] },
    [crease, limb([[164, 422.4, 0.6], [172.4, 425.4, 2.2], [177.6, 431, 2.2], [179, 437.6, 0.6]])], // sets one foot off from the other
    { part: suit, x: 158.6, y: 280.45, pin: [100.5, 55.8], scale: [0.737, 0.8378], skew: [-16.17, 171.8038] },
    { part: collar, x: 163.65, y: 256.5, pin: [109.6, 44.1], scale: [0.737, 0.7576], skew: [-6.1768, 171.8038] },
    { part: badge, x: 164.55, y: 304.55, pin: [13.6, 14.1], skew: [-24.3264, 155.6736] },
    [green, hanging.skin], [crease, hanging.lines], [sleeve, hanging.sleeve],
    { part: shortFeeler, x: 197.55, y: 114.85, pin: [24.2, 55.6], scale: [0.7581, 0.7364], skew: [-36.8789, 141.173] },
    { part: longFeeler, x: 94.75, y: 153.4, pin: [11.2, 49.2], scale: [0.7312, 0.7631], skew: [33.1467, -147.6073] },
    ...looking({ x: 158.45, y: 193.05, pin: [108.5, 112], scale: [0.6845, 0.7576], skew: [2.3237, -179.6947] }, [
      { x: 211.35, y: 180.75, pin: [34.5, 37], scale: [0.6515, 0.7604], skew: [-9.0565, 170.325] },
      { x: 152.5, y: 181.05, pin: [34, 37], scale: [0.7805, 0.8532], skew: [-1.6449, -179.692] },
    ], [
      { x: 166.8, y: 179.2, pin: [13.8, 21], scale: [0.7451, 0.7918], skew: [-6.8675, 173.0473] },
      { x: 221.2, y: 178.05, pin: [13.7, 21], scale: [0.7044, 0.7485], skew: [-6.6597, 173.256] },
    ]),
    ...mouth('smiling', 182, 226, 66, 22),
    [crease, at(brows(8, -12, 9, 11), 181, 143, 0, 0.62)], // will they have it?
  ];
};

/** The arm that gives, so far out. */
const giving = (out: number): Row[] => {
  // The distance is added to every x, the shoulder's too, so the arm slides out whole and does not
  // stretch. With 17 the rocket goes from 297.55 to 314.55. It is painted first, and the fingers
  // close over it. The outline is called cuff here because sleeve is already the colour.
  const { skin, sleeve: cuff } = arm([[222 + out, 264, 23], [264 + out, 281, 20], [312 + out, 284, 18]], 'grip', -1);
  return [
    { part: toyRocket, x: 297.55 + out, y: 186.05 },
    [green, skin + fingers(329 + out, 285, 6, 1.4)],
    [crease, limb([[336 + out, 280, 1.6], [346 + out, 281.4, 2.4], [354 + out, 282, 1.6]]) + limb([[334 + out, 291, 1.6], [344 + out, 292.4, 2.4], [352 + out, 293, 1.6]])],
    [sleeve, cuff],
  ];
};
export const pelkoBody1 = drawing([-8, -7, 438.3, 472], () => [ground, ...giving(0), ...standing()]);
/**
 * The arm is 17 farther out, and the space is wider by as much: 438.3 + 17 = 455.3. Giving comes
 * before standing, so the body lies over the arm.
 */
export const pelkoBody = drawing([-8, -7, 455.3, 472], () => [ground, ...giving(17), ...standing()]);
export const pelkoBody3 = drawing([-8, -7, 315, 472], () => [ground, ...standing()]);

/**
 * The lids follow the tilt of the eyes in standing and are slightly larger, 0.8237 against 0.7805,
 * to cover them fully.
 */
export const pelkoBlink = merryBlink([0, 0, 108.8, 53.9], [
  { x: 23.75, y: 26.2, pin: [34, 37], scale: [0.8237, 0.9005], skew: [-1.645, -179.6922] },
  { x: 82.05, y: 25.85, pin: [34.5, 37], scale: [0.6887, 0.8038], skew: [-9.0568, 170.3246] },
], '#7EAE56');

/**
 * The space is taken over from the drawing, so a part without one will not do here. The lids land
 * on the eyes: 183.45 - 54.4 + 23.75 = 152.8, where the eye is at 152.5.
 */
const pose = (part: Clip): Clip => clip({ frames: 122, space: part.space!, rows: [
  { part, x: 223.7, y: 232.5, pin: [223.7, 232.5] },
  { part: pelkoBlink, on: '55-58', x: 183.45, y: 181.5, pin: [54.4, 26.9] },
] });
/**
 * The numbers do not match: Pelko1 has the arm farther out, and Pelko2 has it nearer. That is why
 * anim shows Pelko2 first, then Pelko1, and then Pelko3, who has neither rocket nor giving arm.
 */
export const Pelko1 = pose(pelkoBody), Pelko2 = pose(pelkoBody1), Pelko3 = pose(pelkoBody3);
