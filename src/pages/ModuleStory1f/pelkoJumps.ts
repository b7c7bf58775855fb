/** Pelko in the rope! He throws himself about more than Greta does, but he keeps to her beat. */
import { fit, put } from '../../cast/kit.ts';
import {
  arc, arm, badge, bubble, collar, crease, face, green, hangingLeg, helmet, leg, longFeeler, mouth, shortFeeler, slimSuit,
} from '../../cast/pelko/index.ts';
import { jumping, legs } from '../../cast/skipping/beat.ts';
import { clip, drawing } from '../../stage/index.ts';

// In the rope all that he is made of has names of its own.
export const PelkoJump_Badge = { ...badge }, PelkoJump_Body02 = { ...slimSuit }, PelkoJump_Bubble = { ...bubble };
/**
 * The spread makes new objects, so PelkoJumpCollar is not the same object as collar, though it
 * holds the same values. The copy is shallow and is taken once, when the module loads.
 */
export const PelkoJumpCollar = { ...collar }, PelkoJump_Feeler01 = { ...shortFeeler }, PelkoJump_Feeler02 = { ...longFeeler };

/**
 * Face, mouth and both eye arcs are turned by 6, so a new tilt has to go into all of them. He
 * laughs with his eyes shut: two arcs, joined into one outline by the plus sign, are painted last,
 * and there are no rows for round eyes or pupils. The helmet gets the renamed bubble as its fourth
 * argument.
 */
export const PelkoJumphead = drawing([18, -11.3, 188, 206.1], () => [
  ...helmet(
    { x: 110.55, y: 90.85, pin: [162.8, 153], scale: [0.4968, 0.5539], skew: [3.0034, 7.5094] },
    { x: 111.2, y: 90.9, pin: [166.6, 150.3], scale: [0.477, 0.5318], skew: [3.0002, 7.5261] },
    [110, 72], PelkoJump_Bubble,
  ),
  { part: PelkoJumpCollar, x: 101.6, y: 156.85, pin: [110, 44.9], scale: [0.5074, 0.5661], skew: [9.9894, 17.459] },
  { part: PelkoJump_Feeler01, x: 82.4, y: 62.15, pin: [24.2, 58.3], scale: [0.5354, 0.5202], skew: [34.1478, 36.0874] },
  { part: face, x: 103, y: 116, pin: [102, 106.6], scale: [0.49, 0.54], turn: 6 },
  { part: PelkoJump_Feeler02, x: 144.7, y: 93.1, pin: [11.3, 49], scale: [0.5165, 0.539], skew: [-16.707, -15.96] },
  ...mouth('laughing', 94, 138, 52, 34, 6),
  ['#486431', put(arc('joy', 30), 76, 100, 6) + put(arc('joy', 34), 118, 104, 6)],
]);
/**
 * The badge has to follow the suit, or it would vanish beneath it.
 */
export const PelkoJumpBody = drawing([-40.9, -14.6, 140.9, 115.8], () => [
  { part: PelkoJump_Body02, x: 33.25, y: 26.8, pin: [101, 56.1], scale: [0.5123, 0.6403], skew: [24.2392, 14.0929] },
  { part: PelkoJump_Badge, x: 62.25, y: 46.35, pin: [13.7, 14.6], scale: [0.6297, 0.7285], skew: [-12.7043, 151.3289] },
]);
/**
 * A colour for the two arms in this file only; it is not the sleeve that waiting.ts takes from the
 * cast.
 */
const sleeve = '#979D80';
export const PelkoJumpArm1 = drawing([-3.7, -1.4, 102, 46.9], () => {
  // The outline is renamed to cap because a local called sleeve would hide the colour above, and
  // the last pair would then have no colour. The points run from the shoulder to the hand, x, y
  // and thickness, thinning from 16 to 12.
  const { skin, lines, sleeve: cap } = arm([[90, 26, 16], [75, 31.5, 15.6], [59, 31, 14.4], [46, 18, 12]], 'open', 1);
  return [[green, skin], [crease, lines], [sleeve, cap]];
});
export const PelkoJumpArm2 = drawing([8.5, -3, 91, 69.5], () => {
  // This arm runs the other way, from x 18 to x 50, and the last argument changes its sign with
  // it.
  const { skin, lines, sleeve: cap } = arm([[18, 8, 16], [31, 17.6, 15.6], [45, 18, 14], [50, 3, 11.8]], 'open', -1);
  return [[green, skin], [crease, lines], [sleeve, cap]];
});
/**
 * The box is written twice, once for the drawing and once for fit, and both must stay equal.
 */
export const PelkoJumplLeg2 = drawing([9.4, -1.9, 41.2, 101], () => [[green, fit(leg([[34, 10, 26], [32, 40, 24], [30, 70, 21]], -24, -10), 9.4, -1.9, 41.2, 101)]]);
export const PelkoJumplLeg1 = drawing([-18.9, -1.2, 63.4, 84.3], () => [
  { part: hangingLeg, x: 19.3, y: 14.1, pin: [33.2, -18.9], scale: [0.4548, 0.5165], skew: [19.9013, 26.9364] },
]);

/**
 * The pin travels with the drawing, so a leg can change from bent to long at the same x and y
 * without slipping from its joint.
 */
const bent = { part: PelkoJumplLeg1, pin: [33.7, 5.6] } as const, long = { part: PelkoJumplLeg2, pin: [26.4, -1.6] } as const;
/**
 * Legs and arms come first, then body and head, which cover the places where they join. The two
 * calls of legs pass the pair in opposite order, so one leg's part is the reverse of the other's.
 * The rows must rise together or he comes apart: in the first leap the body goes from 244 to 164
 * and the head from 200 to 120, both 80 up, and legs and arms keep within a tenth of that.
 */
export const PelkoJump = clip({ frames: 34, space: [-43, -47.2, 297.1, 397.6], rows: [
  ...legs(bent, long, [{ x: 88, y: 235.3 }, { y: 155.3 }, { x: 95.1, y: 247.35, turn: 1.4983, scale: [1, 1.0522] }, { x: 90.6, y: 249.7 }, { y: 163.7 }], { x: 129.8, y: 241.3 }),
  ...legs(long, bent, [
    { x: 113.2, y: 247.7 }, { y: 167.7 }, { y: 247.7, turn: -20.4392 }, { x: 130.8, y: 239.25, skew: [-14.9983, 165.0017] }, { x: 127.8, y: 160.25 },
  ], { x: 87.6, y: 243.7 }),
  jumping(PelkoJumpArm2, { pin: [3.4, 1.2] }, [
    { x: 143.8, y: 206.55, turn: 18.2431 }, { y: 126.5, turn: 0 }, { x: 143.75, y: 206.6, turn: -52.4719 },
    { x: 133.75, y: 186.6 }, { x: 127.7, y: 118.6, turn: -29.0064 }, { x: 142.95, y: 200.75, turn: -10.7612 },
  ]),
  jumping(PelkoJumpArm1, { pin: [103.5, 26.1] }, [
    { x: 78.5, y: 196, turn: -6.5101 }, { y: 115.9, turn: 0 }, { x: 78.55, y: 205.85, turn: 20.9926 },
    { x: 68.55, y: 213.85 }, { x: 67.5, y: 132.85, turn: -11.6985 }, { x: 65.05, y: 196.9, turn: -38.9692 },
  ]),
  jumping(PelkoJumpBody, { pin: [31, 63.1] }, [
    { x: 106.35, y: 244, turn: 0 }, { y: 164 }, { x: 111.35, y: 244.05, turn: -13.9788 },
    { x: 109.45, y: 245, turn: -23.2491 }, { x: 111.35, y: 164, turn: -32.4361 }, { x: 106.35, y: 244, turn: -7.4973 },
  ]),
  jumping(PelkoJumphead, { pin: [100.1, 160] }, [
    { x: 111.35, y: 200, turn: -3.9794 }, { x: 117.35, y: 120 }, { x: 100.35, y: 195 },
    { x: 89.75, y: 196.95, turn: -16.211 }, { x: 86.35, y: 126.5, turn: -18.978 }, { x: 101.3, y: 200, turn: -3.9794 },
  ]),
] });
