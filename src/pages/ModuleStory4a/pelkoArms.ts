/** Pelko's arms: they hang back, reach for the card, and hold it up for everybody to see. */
import type { Hand } from '../../cast/hands.ts';
import type { Joint } from '../../cast/kit.ts';
import { arm, crease, green, sleeve } from '../../cast/pelko/index.ts';
import { awardHeldUp } from '../../cast/things/award.ts';
import { type Box, type Clip, clip, drawing } from '../../stage/index.ts';

/**
 * Makes one arm as a clip. The joints run along the arm as x, y and width, and arm() turns them
 * into three outlines that are then painted from back to front: bare skin, the sleeve over it, and
 * the crease lines on top.
 */
const single = (space: Box, line: readonly Joint[], hand: Hand, thumb: 1 | -1): Clip => drawing(space, () => {
  // The sleeve outline is renamed to cap because the imported sleeve paint is needed in the same
  // function; without the new name the outline would hide the paint.
  const { skin, lines, sleeve: cap } = arm(line, hand, thumb);
  return [[green, skin], [sleeve, cap], [crease, lines]];
});
export const Pelko_Arm01 = single([0, 0, 104.2, 79.9], [[18, 17, 25], [36, 58, 22], [64, 54, 15]], 'relaxed', 1);
/**
 * In proudLoop this arm is pinned at about [25.4, 31.6], close to its first joint [22, 25], so it
 * tilts from the shoulder. Move that joint and the pin has to follow.
 */
export const Pelko_Arm02 = single([0, 0, 125.8, 78.4], [[22, 25, 25], [52, 56, 22], [86, 58, 15]], 'relaxed', 1);
/**
 * The box begins at y -0.9 and is 65.2 high, so it ends at 64.3.
 */
export const Pelko_Arm03 = single([0, -0.9, 181.3, 65.2], [[20, 16, 25], [76, 44, 22], [142, 36, 16]], 'grip', -1);
/** This one lies over the card: its sleeve is behind. */
export const Pelko_Arms_Top = drawing([116.5, 37.3, 101.3, 72.9], () => {
  // The joints use the same coordinates as the box, which starts at 116.5, 37.3 and not at zero.
  // They run from right to left, 205 down to 152.
  const { skin, lines, sleeve: cap } = arm([[205, 52, 22], [184, 84, 21], [152, 88, 16]], 'grip', 1, true);
  // Here the sleeve comes first in the list, so the skin covers it, the reverse of single().
  return [[sleeve, cap], [green, skin], [crease, lines]];
});

/** He rocks it a little: one arm lifts while the other sinks. */
export const proudLoop = clip({ frames: 30, space: [0, 0, 230.8, 272.5], rows: [
  { part: Pelko_Arm02, x: 110.7, y: 117.55, pin: [25.4, 31.6], skew: [23.2182, -156.7818], moves: {
    '0-6': { y: 129.4, scale: 0.9988, skew: [23.0837, -156.9163], ease: 'in' },
    '6-13': { y: 142.55, scale: 1, skew: [23.2182, -156.7818], ease: 'out' },
    '13-20': { x: 110.65, y: 131.3, pin: [25.4, 31.7], scale: 0.9988, skew: [23.0837, -156.9163], ease: 'in' },
    '20-29': { x: 110.7, y: 117.55, pin: [25.4, 31.6], scale: 1, skew: [23.2182, -156.7818], ease: 'out' },
  } },
  { part: awardHeldUp, x: 86.4, y: 136.25, pin: [69.9, 86.6], scale: [1.1816, 1.0554], skew: [0, 32.8922], moves: {
    '0-6': { x: 86.35, y: 136.1, pin: [69.9, 86.5], scale: [1.1348, 1.0554], skew: [0, 28.5906], ease: 'in' },
    '6-13': { x: 86.4, y: 136.25, pin: [69.9, 86.6], scale: [1.0863, 1.0554], skew: [0, 24.0223], ease: 'out' },
    '13-20': { y: 136.3, pin: [69.9, 86.7], scale: [1.128, 1.0554], skew: [0, 28.0563], ease: 'in' },
    '20-29': { y: 136.25, pin: [69.9, 86.6], scale: [1.1816, 1.0554], skew: [0, 32.8922], ease: 'out' },
  } },
  { part: Pelko_Arms_Top, x: 228.5, y: 153.8, pin: [220, 63.1], scale: [1.0488, 1], moves: {
    '0-6': { y: 153.85, scale: [1.0485, 0.9997], turn: 4.5575, ease: 'in' },
    '6-13': { y: 153.8, scale: [1.0488, 1], turn: 9.9714, ease: 'out' },
    '13-20': { x: 228.55, y: 153.7, scale: [1.0485, 0.9997], turn: 5.3, ease: 'in' },
    '20-29': { x: 228.5, y: 153.8, scale: [1.0488, 1], turn: 0, ease: 'out' },
  } },
] });
