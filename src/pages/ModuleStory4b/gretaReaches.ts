/** Greta stands at the table, then leans over it and takes Pelko's pen. */
import * as greta from '../../cast/children/greta.ts';
import { at, limb, oval } from '../../cast/kit.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { clip, type Cue, drawing, inPlace, type Move } from '../../stage/index.ts';
import { girl_leaning_front_arm, girlhead, hand_grab_pen } from './greta.ts';

/**
 * gretaFreaks.ts uses this shadow too, with the same pin of half its size, so a new size here
 * changes both.
 */
export const shadow1 = floorShadow(156.6, 28.7), girl_leaning_shadow = inPlace(shadow1, 78.3, 14.3);
/**
 * The arm starts at the right, at [139, 70]. Its row pins it at [139.7, 70.5], so it swings from
 * that end.
 */
export const armback1 = drawing([0, 0, 149.4, 79], () => greta.arm([[139, 70, 16], [84, 58, 13.6], [38, 34, 11.6]], 'open', 1));
export const girl_leaning_back_arm = inPlace(armback1, 74.7, 39.5);
export const girl_leaning_front_leg = drawing([0, 0.5, 99.5, 105.1], () => [
  { part: greta.nearLeg, x: 36.55, y: 10.75, scale: 1.0393, skew: [-30.9454, 149.0546], pin: [20.4, 23.7] },
]);
/**
 * The second skew of 180 flips the leg sideways, so one drawing serves for either direction.
 */
export const girl_leaning_back_leg = drawing([0, 0, 67.5, 109.2], () => [{ part: greta.farLeg, x: 33.5, y: 54.55, scale: 1.0392, skew: [0, 180], pin: [31.8, 52.5] }]);
/**
 * The scale of 1.1804 is the same as for the body in gretaFreaks.ts, so she does not change size
 * when she starts back.
 */
export const girl_leaning_body = drawing([-0.6, -0.1, 105.4, 127.1], () => [
  { part: greta.body, x: 51.55, y: 63.75, scale: 1.1804, skew: [-9.4473, 170.5527], pin: [37.2, 48] },
]);

/** Her lids reach beyond the eyes: the pupils are at their very edge. */
export const girl_blink2 = drawing([0, 0, 117.4, 74.9], () => [
  ['#E2C394', at(oval(0, 0, 64, 58), 86.4, 46.6) + at(oval(0, 0, 48, 61, 0.1), 20, 32.6, 7)],
  ['rgba(58,44,34,0.5)', limb([[63, 52, 1], [86, 63, 3.2], [109, 54, 1]]) + limb([[3, 38, 1], [18, 50, 3.2], [36, 43, 1]])],
]);
/**
 * The head has its own 57 frames, and the lids cover the eyes for four of them, 6 to 9. They are
 * the second row because they must lie over the face.
 */
export const girl_leaning_head = clip({ frames: 57, space: [0, 0, 246.8, 220.8], rows: [
  { part: girlhead, x: 123.4, y: 110.4, pin: [123.4, 110.4] },
  { part: girl_blink2, on: '6-9', x: 74.95, y: 97.65, pin: [58.7, 37.4] },
] });

/**
 * This and the next two cues are shared by Kid4 and idleGirl, so that she sets out from exactly
 * the pose in which she stood.
 */
const shadowUnderHer: Cue = { part: girl_leaning_shadow, x: 173.35, y: 382.5, pin: [78.3, 14.3] };
/**
 * The arm is drawn stretched out to the left; the turn of nearly -112 lets it hang at her side.
 * Kid4 swings it up until it needs no turn at all.
 */
const armAtHerSide: Cue = { part: girl_leaning_back_arm, x: 183.35, y: 205, pin: [139.7, 70.5], turn: -111.7832 };
/**
 * Kept apart from the other parts because it moves by its own timing: in Kid4 it waits until frame
 * 3 and then takes a step.
 */
const farLeg: Cue = { part: girl_leaning_back_leg, x: 183.1, y: 287.5, pin: [47.8, 13.7], turn: 1.9509 };
/** The rest of her, from back to front: how each part stands, draws back a little, leans over, and settles. */
const figure: readonly (readonly [stands: Cue, back: Move, over: Move, settled: Move])[] = [
  [{ part: girl_leaning_front_leg, x: 208.05, y: 302.15, pin: [42.8, 5.8], turn: 33.4505 }, {},
    { x: 182, y: 287.1, turn: 0 }, { x: 183.95, y: 288.25, pin: [42.7, 5.8], scale: [0.9998, 1.006], skew: [-3.8215, 2.5191] }],
  [{ part: girl_leaning_body, x: 196.1, y: 282.4, pin: [58.1, 95.4], turn: 4.4878 }, { x: 196.85, y: 282.1, scale: [1.01, 0.9873], turn: 0, skew: [1.5898, 1.3834] },
    { x: 168.35, y: 282.25, scale: 1, skew: [0, 0] }, { x: 170.55, pin: [58, 95.4], scale: [1.0007, 0.999], turn: 0.0306 }],
  [{ part: girl_leaning_head, x: 189.8, y: 198.75, pin: [115.4, 199.3], turn: -3.7113 },
    { x: 186.05, y: 201.95, scale: [1.0086, 0.9887], turn: 0, skew: [-13.5421, -12.8833] },
    { x: 155.55, y: 199.3, scale: 1, skew: [0, 0] }, { x: 157.95, y: 199.6, pin: [115.5, 199.3], scale: [1.0006, 0.9991], turn: -1.29 }],
  [{ part: girl_leaning_front_arm, x: 204.65, y: 203.6, pin: [2.8, 1.1], turn: 35.2113 },
    { x: 201.35, y: 203.9, scale: [1.0026, 0.9948], turn: 0, skew: [32.8335, 31.5883] },
    { x: 170.85, y: 202.95, scale: 1, skew: [0, 0] }, { x: 173.2, y: 203.1, pin: [2.8, 1.2], scale: [1.0001, 0.9995], skew: [7.4987, 7.286] }],
];

/**
 * She draws back until frame 3, leans over until 16, settles by 21 and then holds still. At frame
 * 12 the open arm gives way to the hand that grabs the pen; the shoulders lie close together
 * there, 139.7, 206.9 and 138.15, 205.1, so the change hardly shows. Both arms come first in the
 * rows and stay behind her body.
 */
export const Kid4 = clip({ frames: 78, space: [-17.4, 0, 328.2, 396.9], rows: [
  { ...armAtHerSide, on: '0-11', moves: {
    '0-3': { x: 180, y: 206.45, scale: [0.9903, 1.007], turn: 0, skew: [-114.3343, -115.2447], ease: 'out' },
    '3-11': { x: 139.7, y: 206.9, scale: 1, skew: [0, 0], ease: 'out' },
  } },
  { part: hand_grab_pen, on: '12-77', x: 138.15, y: 205.1, pin: [154.7, 29.9], turn: 4.4773, moves: {
    '12-16': { x: 142.4, y: 206.35, scale: [1.0002, 1], turn: 0, skew: [0, 1.0927], ease: 'out' },
  } },
  shadowUnderHer,
  { ...farLeg, moves: {
    '3-8': { x: 159.9, y: 283.4, pin: [47.6, 13.7], turn: 5.7661 }, // she takes a step
    '8-16': { x: 153.1, y: 287.4, pin: [47.8, 13.6], turn: 0, ease: 'out' },
    '16-21': { x: 153.95, y: 286.9, pin: [47.7, 13.7], scale: 0.9999, turn: 0.5561, ease: 'out' },
  } },
  ...figure.map(([stands, back, over, settled]): Cue => ({ ...stands, moves: {
    '0-3': { ...back, ease: 'out' }, '3-16': { ...over, ease: 'out' }, '16-21': { ...settled, ease: 'out' },
  } })),
] });

/** She stands as she will when she sets out. */
export const idleGirl = clip({ space: [11.5, 13.6, 237.6, 392], rows: [armAtHerSide, shadowUnderHer, farLeg, ...figure.map(([stands]) => stands)]
  .map((cue) => ({ ...cue, x: cue.x! - 61.75, y: cue.y! + 8.65 })) });
/**
 * Undoes the shift made in idleGirl: 191.95 - 130.2 gives back the 61.75, and 204.05 - 212.7 takes
 * off the 8.65. She therefore stands in the same coordinates as in Kid4, and since Anim1 gives
 * both clips the same place and pin, she does not jump when one replaces the other. The lids are
 * tilted by about as much as her head, which stands at -3.7113.
 */
export const Kid1b = clip({ frames: 78, space: [73.2, 4.9, 237.6, 392], rows: [
  { part: idleGirl, x: 191.95, y: 204.05, pin: [130.2, 212.7] },
  { part: girl_blink2, on: '26-29', x: 143, y: 100.05, pin: [58.7, 37.4], turn: -3.2435 },
] });
