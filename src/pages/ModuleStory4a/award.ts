/** The award: Miss Rosa holds it out, Pelko takes it, turns round and holds it up. His friends are glad for him, until he speaks. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { shape } from '../../cast/kit.ts';
import { awardByCorner, awardHeldUp } from '../../cast/things/award.ts';
import { speechBubble } from '../../cast/things/bubbles.ts';
import { playSound } from '../../sound/index.ts';
import { clip, drawing, inPlace } from '../../stage/index.ts';
import { boyGlasses, Glasses_Kid_Half_Blinks, Glasses_Kid_Head } from './ken.ts';
import { Girl02_Half_Blink, Girl02_Head } from './mina.ts';
import {
  Body_Turn02, Pelko_Head_Turn01, Pelko_Head_Turn02, Pelko_Leg01, Pelko_Leg02, Pelko_Leg03, Pelko_Leg04, Pelko1, pelkoShadow,
} from './pelko.ts';
import { Pelko_Arm01, Pelko_Arm02, Pelko_Arm03, Pelko_Arms_Top, proudLoop } from './pelkoArms.ts';
import { Award_gone, Teacher4, teacherArm } from './rosa.ts';
import { Kid_Body } from './seated.ts';
import { boast, sentences } from './words.ts';

/**
 * The bubble's body is 97 high, but the space is 118.6 high because the point at 300.7, 118.6
 * reaches that far below it. The boast comes second, so it is painted over the bubble.
 */
export const bubble16 = drawing([0, 0, 348, 118.6], () => [speechBubble(0, 0, 348, 97, [300.7, 118.6, -1]), ['#565345', boast]]);
export const SpeetchBubble1 = inPlace(bubble16, 126.2, 59.3);

/** All that lies to the left of Miss Rosa's dress. */
const beforeHerDress = shape([
  [0, -9, 0], [957, -9, 0], [946, 63], [945, 139], [941, 209], [930, 309], [921, 384, 0], [916, 436, 0], [916, 768, 0], [0, 768, 0],
]);

/**
 * Two frames carry the handovers. On 45 the award leaves Miss Rosa: her arm and the card held by
 * its corner end on 44, and awardHeldUp and Award_gone begin. On 55 the one-piece Pelko gives way
 * to separate body, head and legs. Halfway through the turn, on 59, head and arm are mirrored: the
 * arm goes from turn -23.2182 to turn 0 with skew 23.2182 and -156.7818. The turn must be set to 0
 * there, or it would be added to the skew.
 */
export const Anim = clip({
  frames: 216,
  space: [34.9, -112.2, 1119.5, 852.3],
  labels: { state1: 0, state2: 21, state3: 40, speech_speech1: 71, state4: 198, safetyState: 210 },
  rows: [
    // Mina and Ken sit on the floor and look up at him
    { part: Kid_Body, x: 233.5, y: 640.8, pin: [177.5, 99.3] },
    { part: Glasses_Kid_Head, on: '0-70', x: 306.35, y: 547.3, pin: [105.2, 178.3], still: true },
    { part: Glasses_Kid_Half_Blinks, on: '71-215', x: 311.95, y: 546.6, pin: [105.2, 178.4], turn: -3.7103, still: true },
    { part: boyGlasses, x: 358.05, y: 456.55, pin: [66.7, 37.2], moves: { 71: { y: 453.55 } } },
    { part: Girl02_Head, on: '0-70', x: 140.8, y: 642.5, pin: [101.1, 194.2], still: true },
    { part: Girl02_Half_Blink, on: '71-215', x: 140.75, y: 642.5, pin: [101, 194.2], turn: -1.9509 },

    { part: Teacher4, x: 873.7, y: 295.7, pin: [158.2, 372.7] },

    // Pelko: he waits in one piece, and turns round in several
    { part: pelkoShadow, x: 675.15, y: 630.15, pin: [101.3, 31.1], moves: { '55-64': { x: 653.15, y: 661.15, ease: 'out' } } },
    { part: Pelko_Arm02, on: ['0-54', '59-70'], x: 720.6, y: 477.7, pin: [25.4, 31.7], moves: {
      '41-44': { turn: -29.7007, ease: 'in' },
      45: { x: 750.6, y: 427.7 },
      '45-49': { x: 751.6, y: 421.7 },
      '49-54': { x: 758, y: 438.5, pin: [25.4, 31.6], turn: -23.2182, ease: 'in' },
      59: { x: 636.95, y: 507.85, turn: 0, skew: [23.2182, -156.7818] },
      '59-64': { x: 585.95, y: 511.85, ease: 'out' },
    } },
    { part: Pelko_Leg03, on: '55-57', x: 679.75, y: 550.45, pin: [6.9, 6.5], moves: { '55-57': { x: 694.65, y: 519.85, turn: 23.7011, ease: 'out' } } },
    { part: Pelko_Leg04, on: '58-215', x: 674.05, y: 578.65, pin: [11.1, 10.1], scale: [1, 0.8536], skew: [8.2141, 0], moves: {
      '58-60': { y: 593.7, pin: [11.1, 10.2], scale: 1, skew: [0, 0], ease: 'in' },
    } },
    { part: Pelko_Leg01, on: '55-58', x: 634.85, y: 649.55, pin: [35.1, 108.2], scale: [1.0003, 1], moves: { 58: { x: 634.9, scale: [0.622, 1] } } },
    { part: Pelko_Leg02, on: '59-215', x: 648.2, y: 564, pin: [62.9, 3.2], moves: { '59-61': { y: 554, ease: 'out' }, '61-64': { y: 594, ease: 'in' } } },
    { part: Pelko1, on: '0-54', x: 577.65, y: 321, pin: [95.3, 145.5], still: true },
    { part: Body_Turn02, on: '55-215', x: 644, y: 480.45, pin: [85.5, 66.8], turn: 16.4772, moves: {
      '55-64': { x: 639.95, y: 520.4, pin: [85.5, 66.7], turn: 10.4761, ease: 'out' },
    } },
    { part: Pelko_Head_Turn01, on: '55-73', x: 645.4, y: 354.15, pin: [153.2, 170.3], moves: {
      '55-58': { x: 645.35, y: 356.15, turn: 1.9509, ease: 'in' },
      59: { turn: 0, skew: [-1.9509, 178.0491] },
      '59-64': { x: 651.1, y: 387.15, ease: 'out' },
      '71-73': { x: 649.1, y: 380.15, ease: 'in' },
    } },
    { part: Pelko_Head_Turn02, on: '74-215', x: 649.25, y: 393.55, pin: [146.8, 171.2], moves: {
      '74-77': { x: 644.4, y: 388.85, ease: 'out' }, '77-78': { x: 644.1, y: 388.55 },
    } },

    // the award goes from hand to hand
    { part: awardHeldUp, on: '45-70', x: 791.15, y: 434.65, pin: [69.9, 86.5], scale: [0.7558, 0.961], turn: -16.9714, moves: {
      '45-49': { y: 423.6 },
      '49-54': { x: 797.1, y: 444.95, pin: [70, 86.6], scale: [0.7557, 0.961], turn: -10.4896, ease: 'in' },
      55: { x: 739.2, y: 490.2, pin: [69.9, 86.5], scale: [0.9141, 0.961], turn: 0 },
      '55-64': { x: 561.65, y: 530.55, pin: [69.9, 86.6], scale: [1.1816, 1.0554], skew: [0, 32.8922], ease: 'out' },
    } },
    { part: Award_gone, on: '45-51', x: 994.65, y: 30.4, pin: [242.2, -274.5], moves: { '45-51': { turn: -22.9436, ease: 'out' } }, inside: beforeHerDress },
    { part: awardByCorner, on: '0-20', x: 737.3, y: 290.7, turn: 3.2435 },
    { part: awardByCorner, name: 'awardClip', on: '21-44', x: 737.3, y: 290.7, turn: 3.2435 },
    { part: teacherArm, on: '0-44', x: 894.3, y: 160.25, pin: [83.3, 192.7] },

    // Pelko's near arm
    { part: Pelko_Arm01, on: ['0-44', '55-56'], x: 608.35, y: 489.1, pin: [15.1, 13.9], moves: {
      '41-44': { y: 489.15, pin: [15.1, 14], turn: -19.7104, ease: 'in' },
      55: { x: 597.85, y: 475.55, pin: [15, 13.9], scale: [1.101, 1], turn: 0 },
      56: { y: 475.5, pin: [14.9, 13.9], scale: [0.6745, 1], turn: 9.1938 },
    } },
    { part: Pelko_Arm03, on: '45-54', x: 608.4, y: 489.15, pin: [15.1, 14], scale: [0.9239, 1], turn: -19.7104, moves: {
      '45-49': { x: 608.3, pin: [15, 14], scale: 1, turn: -26.9467 },
      '49-54': { x: 608, y: 489.25, pin: [15, 13.9], turn: -20.4642, ease: 'in' },
    } },
    { part: Pelko_Arms_Top, on: '59-70', x: 721.9, y: 492.75, pin: [220, 63.1], scale: [0.4294, 1], moves: {
      '59-64': { x: 703.75, y: 548.1, scale: [1.0488, 1], ease: 'out' },
    } },
    { part: proudLoop, on: '71-215', x: 589.45, y: 530.5, pin: [114.2, 136.2], still: true },

    { part: SpeetchBubble1, on: '71-197', x: 224.85, y: 228.25, alpha: 0, moves: {
      '71-75': { x: 212.85, y: 216.25, alpha: 1, ease: 'out' }, '187-197': { alpha: 0 },
    } },
  ],
  scripts: {
    // The award hangs in two rows at the same place, 0-20 without a name and 21-44 with one, so it
    // can be found from this frame on and does not shift when the rows change.
    21: (scene) => {
      const award = scene.find('awardClip');
      scene.stop();
      // The award is looked up before the function is made, so the highlight still has its target
      // if it runs later.
      PG_ReadOrHighlight(() => highlight(award, 0), -3000);
      // The label state3 is frame 40, just before both of Pelko's arms start to reach out on 41.
      inviteTap(scene, 'state3', { tap: award, again: true });
    },
    // This is the frame of the label state3, so the sound belongs to the step that follows the
    // tap. Moving the label without this key would separate the two.
    40: () => playSound('fanfare'),
    // Much changes along with the voice. The bubble starts to appear, both children swap their
    // glad heads for the half-lidded ones, and proudLoop replaces the arms and the award, whose
    // rows end on 70. Pelko's head lifts during 71-73 and gives way to the open-mouthed one on 74.
    // Shift one of these and the others have to follow. The bubble has faded out by 197, one frame
    // before the label state4.
    71: () => playSound('speech1'),
    210: endPage,
  },
});

/**
 * The animation has no x, y or pin, so it keeps its own coordinates. The sentences come after it
 * and are painted on top, the other way round from the grape page. library.ts shows this clip on
 * the second frame of its book.
 */
export const Page1 = clip({ space: [39.7, -3, 984.8, 743.1], rows: [{ part: Anim }, ['#555245', sentences]] });
