/** Pelko at the edge of the sandpit, both hands at his heart: how it shines! And how he crouches before he jumps. */
import {
  arm, armBehind, badge, collar, foldedArm, foldedSleeve, green, handBehind, helmet, keptOn, leg, longFeeler, looking, mouth, rightLeg, shortFeeler, shortSuit, standingLeg,
} from '../../cast/pelko/index.ts';
import { drawing, mounted, type Paint, type Row } from '../../stage/index.ts';

const deep = '#64A231', cuff = '#909579';

export const pelko_mouth = keptOn(1, () => mouth('talking', 30, 15.5, 49, 28.6));
export const Alien_Leg02 = standingLeg([0, -45.3, 105.8, 119.3]);

/** From the suit up, so far to the right; his arms and legs change with what he does. */
const suited = (right: number): readonly [glass: Row[], suit: Row[], head: Row[]] => [[
  ...helmet(
    { x: 83.5 + right, y: 96.55, pin: [164.2, 152.3], scale: [0.5241, 0.586], skew: [-2.8031, 175.0746] },
    { x: 83.3 + right, y: 96.9, pin: [165.4, 151.2], scale: [0.5032, 0.5625], skew: [-2.8065, 175.0579] },
    [85.19 + right, 78.21],
  ),
  { part: badge, x: 63.15 + right, y: 194.45, pin: [13.2, 14.3], scale: 0.5128, skew: [-21.985, 158.015] },
], [
  { part: shortSuit, x: 92.4 + right, y: 185.85, pin: [100.6, 55.6], scale: [0.4951, 0.5674], skew: [-7.1846, 175.9796] },
  { part: badge, x: 60.8 + right, y: 183.1, scale: [0.5753, 0.6773], skew: [16.5887, 27.0924] },
  { part: collar, x: 91.8 + right, y: 169.55, pin: [109.6, 44.6], scale: [0.4992, 0.5131], skew: [-7.1616, 170.8167] },
], [
  { part: shortFeeler, x: 50.4 + right, y: 83.3, pin: [24.8, 55.8], scale: [0.5134, 0.4988], skew: [13.6251, 15.5744] },
  { part: longFeeler, x: 121.3 + right, y: 94.05, pin: [11.1, 49.5], scale: [0.4952, 0.5168], skew: [-42.9457, -42.1901] },
  ...looking({ x: 90.3 + right, y: 127.8, pin: [108.8, 112.3], scale: [0.4636, 0.5131], skew: [0.5453, 178.5307] }, [
    { x: 129.1 + right, y: 113.65, pin: [35, 37.1], scale: [0.4332, 0.5055], skew: [1.0239, -179.5944] },
    { x: 90.2 + right, y: 116.6, pin: [34.5, 37], scale: [0.5286, 0.5779], skew: [8.4316, -169.6099] },
  ], [
    { x: 97.65 + right, y: 121.85, pin: [14.2, 20.6], scale: [0.5046, 0.5363], skew: [10.6475, -169.4348] },
    { x: 132.05 + right, y: 118.95, pin: [14, 21.1], scale: [0.4683, 0.4976], skew: [14.9617, -165.1265] },
  ]),
  { part: pelko_mouth, frame: 1, x: 105.1 + right, y: 150.1, pin: [30.4, 14.8], skew: [8.9992, -171.0008] },
]];

/**
 * Two things pass through each other here. One arm is in two pieces: armBehind goes first, behind
 * the helmet, and handBehind comes after the head, so the hand lies on his front. The legs go
 * between glass and suit, so that the suit covers their upper ends.
 */
export const Pelko_Default = drawing([-15, -7, 196, 295.3], () => {
  // Both pieces of the arm behind must use the same placing, or the hand would come off the arm.
  // Likewise arm and sleeve in front share scale and skew, though they have pins of their own.
  const other = { x: 180.6, y: 39.9, skew: [0, 180] } as const, held = { scale: [0.4987, 0.5289], skew: [11.4425, -162.6196] } as const;
  // suited gives three groups instead of one list just so that limbs can be put between them. The
  // crouching body has none, and joins the groups in the same order, moved right by 7.05: the
  // first glass piece goes from 83.5 to 90.55.
  const [glass, suit, head] = suited(0);
  return [
    { part: armBehind, ...other },
    ...glass,
    { part: Alien_Leg02, x: 129, y: 252, scale: 0.4478, skew: [0, 180] },
    { part: rightLeg, x: 39.85, y: 261.15, pin: [50, 25.2], scale: [0.4568, 0.521] },
    ...suit,
    ...head,
    { part: handBehind, ...other },
    { part: foldedArm, x: 95, y: 176.45, pin: [85.1, 85.8], ...held },
    { part: foldedSleeve, x: 85.9, y: 165.45, pin: [83.9, 85.7], ...held, tint: ['#ABAF93', 0.3] },
  ];
});

// He crouches: body, legs and arms move apart from each other.
export const pelkoJumpBody = drawing([-8, -7, 196, 255.7], () => suited(7.05).flat());
/**
 * This is the body without limbs. Legs and arms are mounted separately below, so one can move
 * while the others stay.
 */
export const lien_Jump_Body = mounted(pelkoJumpBody);

/**
 * The two legs are nearly mirror images about x 56. The knees stand out at 24 and 90, wider than
 * the hips at 38 and 74, and that makes the crouch. Both outlines are joined and take one fill.
 */
export const pelkoLegs = drawing([0, 0, 110.8, 57.4], () => [[green, leg([[38, 8, 26], [24, 22, 25], [30, 40, 21]], -28) + leg([[74, 8, 26], [90, 22, 25], [80, 40, 21]], 30)]]);
export const PelkoLegsCrouch = mounted(pelkoLegs);

/**
 * Takes the type of the line from arm itself, so the two stay in step. The sleeve is painted last
 * and covers the upper end of the skin; thumb picks the side of the hand on which the thumb sits.
 */
const swinging = (line: Parameters<typeof arm>[0], thumb: 1 | -1): Paint[] => {
  const { skin, lines, sleeve } = arm(line, 'relaxed', thumb);
  return [[green, skin], [deep, lines], [cuff, sleeve]];
};
/**
 * The points run from shoulder to hand, and the third number shrinks from 17 to 13, so the arm
 * tapers.
 */
export const pelkoArm = drawing([0, 0, 65.1, 101.2], () => swinging([[50, 12, 17], [34, 25, 16.6], [20, 43, 15.6], [24, 70, 13]], 1));
export const Arm_Anticipation01 = mounted(pelkoArm);
/**
 * The same thicknesses as in pelkoArm, but the line runs to the right instead of the left, and the
 * thumb changes sides with it.
 */
export const pelkoArmBack = drawing([0, 0, 71.8, 81.8], () => swinging([[18, 12, 17], [34, 21, 16.6], [49, 34, 15.6], [54, 52, 13]], -1));
export const Arm_Anticipation03 = mounted(pelkoArmBack);
