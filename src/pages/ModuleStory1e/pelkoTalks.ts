/** Pelko sits under the tree and looks up at Mina: he listens, then he tells her. But for his mouth and one arm it is the same drawing. */
import { at, limb, oval, put } from '../../cast/kit.ts';
import {
  arm, badge, brows, collar, crease, face, green, helmet, heroPupil, leaningSuit, leg, longFeeler, mouth, roundEye, shade, sleeve,
} from '../../cast/pelko/index.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { type Cue, drawing, type Paint, type Row } from '../../stage/index.ts';
import { edge } from './edge.ts';

/** What both have in common, moved to where the drawing has it. */
function sitting(dx: number, dy: number) {
  // Shifts a placed part and leaves its pin, scale and skew alone. A cue handed in must have both
  // x and y: the exclamation marks silence the compiler, and a missing number would turn into NaN.
  // Bare outlines have no x and y, so they get the offset in their points or through put.
  const moved = (cue: Cue): Cue => ({ ...cue, x: cue.x! + dx, y: cue.y! + dy });
  const hanging = arm([[178 + dx, 216 + dy, 24], [210 + dx, 250 + dy, 22], [226 + dx, 284 + dy, 19]], 'relaxed', 1, true);
  // Both legs are put at the same spot, so the edge cut to the far one still fits after any shift.
  // With the offset of PelkoSpeak that spot is (35.8, 366.65).
  const far = put(leg([[84, 2, 36], [44, 2, 34], [0, 7, 30]], -44, 90), -24 + dx, 283 + dy);
  const near = put(leg([[80, 20, 38], [50, 29, 36], [22, 33, 32]], -46, 86), -24 + dx, 283 + dy);
  return {
    glass: helmet(
      { x: 111.2 + dx, y: 87.45 + dy, pin: [164, 151.7], scale: [0.7287, 0.8139], skew: [23.4449, 28.9404] },
      { x: 110.7 + dx, y: 88.85 + dy, pin: [165.5, 151.8], scale: [0.6995, 0.7816], skew: [23.4477, 28.9524] },
      [113.2298 + dx, 41.4129 + dy],
    ),
    suit: moved({ part: leaningSuit, x: 90.95, y: 226.35, pin: [100.5, 55.9], scale: [0.7024, 0.8428], skew: [21.0189, 9.9661] }),
    legs: [[green, far], edge(put(near, -2.6, -2.4) + put(near, 2, -3.2), far), [green, near]] as Row[],
    top: [
      moved({ part: collar, x: 104.6, y: 196.65, pin: [109.6, 44.3], scale: [0.6891, 0.755], skew: [11.554, 11.942] }),
      moved({ part: badge, x: 137.85, y: 240.15, pin: [13.2, 14.3], scale: [0.8513, 0.961], skew: [-16.6999, 149.2106] }),
    ],
    arm: [[green, hanging.skin], [crease, hanging.lines]] as Paint[],
    sleeve: [sleeve, hanging.sleeve] as Paint,
    head: [
      moved({ part: longFeeler, x: 175.55, y: 117.05, pin: [11.4, 49.5], scale: [0.6847, 0.7146], skew: [-10.4473, -9.6934] }),
      moved({ part: face, x: 116.9, y: 139.05, pin: [109.1, 112.2], scale: [0.641, 0.7094], skew: [11.9113, 13.9277] }),
      moved({ part: roundEye, x: 81.85, y: 111.45, pin: [34.5, 36.9], scale: [0.6991, 0.8087], skew: [19.9044, 23.8934] }),
      moved({ part: roundEye, x: 140.7, y: 121.65, pin: [34.1, 37], scale: [0.8376, 0.9242], skew: [12.5066, 13.9168] }),
      moved({ part: heroPupil, x: 126.65, y: 118.15, pin: [13.8, 20.9], scale: [0.8057, 0.8531], skew: [7.1531, 10.6345] }),
      moved({ part: heroPupil, x: 69.95, y: 107.75, pin: [13.8, 21.1], scale: [0.7535, 0.7981], skew: [14.269, 17.7572] }),
    ],
    brows: [shade, put(brows(12, -15, 2, 15), 109 + dx, 81 + dy, 11, 0.6)] as Paint, // he is still sad
    feeler: [green, put(oval(-9, -9, 18, 18) + limb([[0, 0, 9], [10, 22, 10]]), 74 + dx, 56 + dy)] as Paint,
  };
}

/**
 * The pieces of sitting come back in groups, not as one list, because the two drawings layer them
 * differently: here the hanging arm goes under its sleeve, in PelkoSpeak over it.
 */
export const PelkoListen1 = drawing([-59.8, -90.6, 332.1, 438.2], () => {
  // Painted before legs and suit, so that they cover the shoulder end of this arm. The arm, the
  // shadow and the mouth do not pass through sitting: a new offset would leave them where they
  // are.
  const pelko = sitting(0, 0), behind = arm([[46, 212, 24], [28, 240, 22], [34, 262, 19]], 'relaxed', -1, true);
  return [
    [shadeOnSand, at(oval(0, 0, 190, 36), 93, 295)],
    ...pelko.glass,
    [sleeve, behind.sleeve], [green, behind.skin], [crease, behind.lines],
    ...pelko.legs, pelko.suit, ...pelko.top, ...pelko.arm, pelko.sleeve, ...pelko.head,
    ...mouth('drooping', 92.125, 167.7, 34, 9, 10),
    pelko.feeler, pelko.brows,
  ];
});

export const PelkoSpeak = drawing([-29, -7, 362.1, 438.3], () => {
  // The offset makes up for the two cues in talk.ts, so that he sits still when the drawings
  // change. PelkoListen1 is shifted there by 549.45 - 113.4 = 436.05 and this one by 539.05 -
  // 162.8 = 376.25, which is 59.8 less. Downwards it is 105.15 against 21.5, which is 83.65 less.
  // Change one of these numbers alone and he jumps whenever the speaker changes.
  const pelko = sitting(59.8, 83.65), towardsHer = arm([[96, 291, 22], [48, 304, 21], [2, 299, 18]], 'open', 1, true);
  return [
    ...pelko.glass,
    [sleeve, towardsHer.sleeve], [green, towardsHer.skin], [crease, towardsHer.lines],
    [shadeOnSand, at(oval(0, 0, 190, 36), 152.85, 378)],
    ...pelko.legs, pelko.suit, ...pelko.top, pelko.sleeve, ...pelko.arm, ...pelko.head,
    pelko.feeler, pelko.brows,
    ...mouth('gasping', 153, 250, 40, 24, 10),
  ];
});
