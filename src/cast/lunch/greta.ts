/** Greta at the lunch table. She waits with her bowl; then she speaks to Pelko, her palm open. */
import { type Clip, type Cue, clip, drawing, type Row } from '../../stage/index.ts';
import { cheek, childEar, childFace, farEye, gaze, inEar, roundEye } from '../children/face.ts';
import * as greta from '../children/greta.ts';
import { closed, white } from '../eyes.ts';
import { oval } from '../kit.ts';
import { bowl } from '../things/bowl.ts';
import { Shad, shadow } from './shadows.ts';
import { pupil } from './wanderingEyes.ts';

/** Her head, to the left, its cheek still pale; `x` moves it. */
const head = (x: number, look: Clip, ...pupils: readonly Cue[]): Row[] => {
  // The locks, the face, the fringe and the look share this placing, so they stay together when
  // one number changes. The pin is the point in a part's own coordinates that lands on x, y. The
  // two skew angles lie 180 degrees apart, which flips the part left to right.
  const face = { x: 121.55 + x, y: 93.9, scale: 0.7037, skew: [0.0025, -179.9975], pin: [155.2, 132.4] } as const;
  // Rows are painted in order, the first at the back: locks, face, fringe over it, then ear, eyes,
  // pupils and the look on top. Any row added here needs its own `+ x`, or it stays behind when
  // the head moves: with x = -9.1 the ear goes from 196.7 to 187.6. The pupils are handed in
  // already placed, so x does not touch them.
  return [
    { part: greta.locks.turned, ...face }, { part: greta.farLock, ...face },
    { part: childFace, ...face },
    { part: greta.fringe.turned, ...face },
    { part: childEar, x: 196.7 + x, y: 105.6, scale: [0.7037, 0.7073], skew: [-5.8292, 0.0025], pin: [17.3, 25.7] },
    inEar(196.7 + x, 107.7),
    { part: roundEye, x: 104.85 + x, y: 92.2, scale: 0.9615, turn: -4.1963, pin: [35.1, 36.9] },
    ...white([11.1 + x, 65.3, 45, 54.7]),
    ...pupils,
    { part: look, ...face },
  ];
};
/**
 * No pupils are handed to the head here; they follow it instead, so they lie over the look and the
 * cheek.
 */
export const kid1Head1 = drawing([0, 0, 240.1, 194.1], () => [
  ...head(0, greta.look('turned', 'calm')),
  cheek(132.45, 129.5),
  { part: pupil, x: 85.9, y: 93.45, pin: [9.8, 14.5] }, { part: pupil, x: 18.9, y: 93.45, pin: [9.8, 14.5] },
]);
/**
 * The gaze positions already allow for the shift of -9.1; if that number changes, they must be
 * moved by hand.
 */
const speaking = () => head(-9.1, greta.look('turned', 'sad', 'singing'),
  gaze({ x: 58.95, y: 77.1, scale: [1.0028, 1.2441], skew: [-3.2181, -1.6917] }),
  gaze({ x: 30.6, y: 76.55, scale: [0.8945, 1.1531], skew: [5.6251, -175.8993] }));
/**
 * The cheek of the waiting head moved by the same shift: 132.45 - 9.1 = 123.35. It stays out of
 * the speaking rows so that Girl_Main can paint it last, after her body.
 */
const blushing = cheek(123.35, 129.5);
export const Girl_Concerned_Head = drawing([-2.3, 0, 233.3, 194.1], () => [...speaking(), blushing]);

/** It reaches under the bowl. */
export const Girl_Arm = drawing([0, 0, 126.6, 82], () => greta.arm([[116, 13, 16], [82, 46, 14], [33, 59, 12]], 'grip', 1));
/**
 * The bowl comes as an object of named layers, and flattening its values makes one list of rows.
 * The order of the object's keys therefore decides which layer lies on which.
 */
const emptyBowl = () => Object.values(bowl([0, 33.4, 106.5, 50.5])).flat();
/**
 * The arm starts near (146, 10), close to the pin of about (146.5, 14) by which the drawing is
 * placed, so a turn swings it from the shoulder. It ends at (104, 72), where it overlaps the right
 * end of the bowl; that is why it matters which of the two is painted first.
 */
const hold = () => greta.arm([[146, 10, 16], [138, 58, 14], [104, 72, 11.6]], 'grip', 1);
export const Girl_Top_Hand = drawing([0, 0, 155.4, 88.8], () => [...emptyBowl(), ...hold()]);
/** Her hand is behind the bowl. */
export const Girl_Top_Hand02 = drawing([0, 0, 155.4, 88.8], () => [...hold(), ...emptyBowl()]);
export const Girl_Arm_Explain = drawing([0, 0, 110.1, 66.3], () => greta.arm([[102, 9, 16], [72, 43, 14], [38, 46, 11.6]], 'open', 1));

/**
 * Girl_Arm comes before the body and the bowl last. Its hand point (33, 59) lands at about (36,
 * 253), within the bowl's box, so the bowl covers it. Moving Girl_Arm further down the list would
 * bring that hand out in front.
 */
export const Girl_Stand = drawing([2.1, -0.1, 240, 372.2], () => [
  { part: shadow, x: 110.6, y: 357.65, scale: [0.9234, 1], pin: [78.3, 14.3] },
  { part: greta.farLeg, x: 94.8, y: 310.6, scale: 1.0638, skew: [0, 180], pin: [33.4, 52.3] },
  { part: greta.nearLeg, x: 115.55, y: 315.65, scale: 1.0638, skew: [0, 180], pin: [33.1, 52.1] },
  { part: Girl_Arm, x: 117.75, y: 219.15, pin: [114.5, 24.9] },
  { part: greta.body, x: 126.1, y: 242.2, scale: 1.2095, skew: [0, 180], pin: [37.4, 48] },
  { part: kid1Head1, x: 125.15, y: 181.9, pin: [123.1, 182] },
  { part: pupil, x: 86.75, y: 92.3, pin: [9.8, 14.5] },
  { part: pupil, x: 19.75, y: 92.3, pin: [9.8, 14.5] },
  { part: Girl_Top_Hand, x: 153.95, y: 208.25, pin: [146.5, 14] },
]);
/**
 * The lids are placed to match the eyes of Girl_Stand. The round one sits at 97.8 here and moves
 * by 72.6 - 63.4 = 9.2 in Girl_Blink, to 107; the eye itself stands at about 106.9. Moving the eye
 * means moving the lid.
 */
export const Girl_Eyelids = drawing([1.8, 1.4, 122.9, 59.6], () => [
  ...closed(roundEye, '#E9C991', { x: 97.8, y: 29.45, scale: [1.0038, 1.0118], skew: [-4.2007, -4.0282], pin: [35.4, 36.7] }),
  ...closed(farEye, '#E9C991', { x: 24.65, y: 28.9, scale: [1.051, 0.9714], skew: [-3.1147, 178.9767], pin: [35.2, 36.8] }),
]);
/** These fit wherever the page moves her head. */
export const Blink_Eyeball = drawing([0, 0, 49.2, 54.9], () => white([0, 0, 49.2, 54.9]));
export const Girl_Walk_Blink = drawing([0, 0, 125, 62.5], () => [
  ['#E9CC97', oval(-4.6, 0, 53.4, 55)], // when her head is tilted, her far eye reaches out there
  ...closed(roundEye, '#E9CC97', { x: 96.45, y: 29.55, scale: [0.9794, 1], turn: -4.1959, pin: [35.1, 37] }),
  ...closed(Blink_Eyeball, '#E9CC97', { x: 24.6, y: 30, scale: [1, 1.0182], pin: [24.6, 27.4] }),
]);
/**
 * The standing figure has no frame range and so shows throughout; the lids come over it on frames
 * 91 to 94 alone.
 */
export const Girl_Blink = clip({ frames: 100, space: [2.1, -0.1, 240, 372.2], rows: [
  { part: Girl_Stand, x: 121.4, y: 191.5, pin: [121.4, 191.5] },
  { part: Girl_Eyelids, on: '91-94', x: 72.6, y: 94.45, pin: [63.4, 31.5] },
] });

/** Her arms and her bowl are laid round her: they move. */
export const Girl_Main = drawing([-9.1, 0, 240.1, 372.9], () => [
  ...speaking(),
  { part: Shad, x: 101.4, y: 353.95, scale: [0.9183, 1], pin: [78.3, 14.3] },
  { part: greta.farLeg, x: 87.15, y: 309.9, scale: 1.0649, skew: [0, 180], pin: [31.8, 52.4] },
  { part: greta.nearLeg, x: 111.5, y: 316.95, scale: 1.0649, skew: [0, 180], pin: [29.2, 52.6] },
  { part: greta.body, x: 115.4, y: 237.5, scale: 1.2095, skew: [0, 180], pin: [37.4, 48] },
  blushing,
]);
/**
 * Here the head is painted last, over the body, while Girl_Main paints it first. The explaining
 * arm lies behind the body and the bowl in front; a turn of -26.8 about the shoulder lifts the
 * bowl.
 */
export const GirlTogether = drawing([-2.3, 0, 233.3, 372.9], () => [
  { part: greta.farLeg, x: 94.05, y: 287.8, scale: 1.0649, skew: [0, 180], pin: [25.6, 31.3] },
  { part: Girl_Arm_Explain, x: 110.65, y: 200.65, scale: 0.9993, turn: 3.2818, pin: [106.2, 9.2] },
  { part: greta.nearLeg, x: 117.9, y: 294.9, scale: 1.0649, skew: [0, 180], pin: [23.2, 31.9] },
  { part: greta.body, x: 115.4, y: 237.5, scale: 1.2095, skew: [0, 180], pin: [37.4, 48] },
  { part: Girl_Top_Hand, x: 140.05, y: 205.5, turn: -26.7875, pin: [146.4, 14] },
  { part: Girl_Concerned_Head, x: 115.5, y: 97, pin: [115.5, 97] },
]);
