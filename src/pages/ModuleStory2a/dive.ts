/** The sandpit, which Pelko takes for a swimming pool. A tap, and he dives in head first. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { at, oval } from '../../cast/kit.ts';
import { guide } from '../../cast/things/guide.ts';
import { restingHeap, sandOnHelmet } from '../../cast/things/sandfall.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { highSplash, wideSplash } from '../../cast/things/splashes.ts';
import { playSound } from '../../sound/index.ts';
import { clip, drawing } from '../../stage/index.ts';
import { emergeArm, PelkoEmerge } from './emerging.ts';
import { KidsMovie } from './friends.ts';
import { Pelko_1, Pelko_Blur01, Pelko_Blur02, Pelko_Blur03 } from './leaping.ts';
import { Arm_Anticipation01, Arm_Anticipation03, lien_Jump_Body, Pelko_Default, PelkoLegsCrouch } from './standing.ts';
import { sentences } from './words.ts';

/**
 * The oval is centred on zero, so it is moved by half its size, 72.5 and 15, to fill a box that
 * starts at 0, 0. The row in Anim pins it at that same centre.
 */
export const Shadow = drawing([0, 0, 145, 30], () => [[shadeOnSand, at(oval(0, 0, 145, 30), 72.5, 15)]]);

/**
 * Pelko is handed from one set of parts to the next, and the ranges must meet without gap or
 * overlap: whole until 15, in four parts from 16 to 26, leaping from 27 to 43, then three blurs of
 * one frame each. From 47 to 59 he is not there at all. As he crouches, the legs shrink to 0.806
 * of their height while the body sinks 12.85. When he comes up he is squashed, then stretched,
 * then settles at scale 1 on frame 67. The sand on his helmet gives way to the resting heap at 77.
 */
export const Anim = clip({
  frames: 110,
  space: [-77.7, -194.1, 961.9, 583.7],
  labels: { state1: 0, state2: 9, state3: 16, sound_pelkoJump2: 18, sound_diveIn1: 44, state4: 88, safetyState: 99 },
  rows: [
    { part: KidsMovie, x: 604.1, y: 192.7, pin: [164.1, 182] },
    { part: Shadow, on: '0-26', x: 17.3, y: 282.35, pin: [72.5, 15] },
    { part: Pelko_Default, name: 'pelkoClip', on: '0-15', x: 35.4, y: 135.75, pin: [89.8, 137] },

    // he crouches
    { part: PelkoLegsCrouch, on: '16-26', x: 15.9, y: 288.15, pin: [52.5, 58.5], moves: { '16-26': { y: 287.4, scale: [1, 0.806], ease: 'out' } } },
    { part: Arm_Anticipation03, on: '16-26', x: 74.65, y: 195.05, pin: [33.5, 21.5], scale: [1, 0.8923], turn: 16.1992, moves: {
      '16-26': { x: 90.35, y: 203.45, scale: [1, 0.9188], turn: -2.4176, ease: 'out' },
    } },
    { part: lien_Jump_Body, on: '16-26', x: 29.2, y: 123, pin: [90.3, 124.3], moves: { '16-26': { y: 135.85, ease: 'out' } } },
    { part: Arm_Anticipation01, on: '16-26', x: -3.8, y: 179.9, pin: [57.3, 11.9], scale: [1, 0.8923], turn: -19.9781, moves: {
      '16-26': { x: -7.7, y: 198.2, pin: [57.4, 11.9], scale: 1, turn: 12.2633, ease: 'out' },
    } },

    // he leaps, and is gone
    { part: Pelko_1, on: '27-43', x: 119.55, y: 8.5, pin: [102, 146], turn: -21.7274, moves: {
      '27-35': { x: 147.5, y: -21.6, turn: -9.7639, ease: 0.6 }, '35-43': { x: 207.5, y: 39.35, turn: -1.4952, ease: -0.6 },
    } },
    { part: Pelko_Blur01, on: 44, x: 263.3, y: 158.15, pin: [150.6, 195.9], scale: [1, 1.0314], skew: [14.167, 0] },
    { part: Pelko_Blur02, on: 45, x: 277.65, y: 208.15, pin: [81.7, 121.9], scale: [1, 1.0264], skew: [13.0314, 0] },
    { part: Pelko_Blur03, on: 46, x: 303.3, y: 264.9, pin: [53.1, 62.2], scale: [1, 1.0504], skew: [17.8243, 0] },

    // up he comes
    { part: PelkoEmerge, on: '60-109', x: 308.55, y: 359.65, pin: [92.4, 229.1], scale: [1.0694, 0.9127], moves: {
      '60-64': { scale: [0.9306, 1.0657], ease: 'in' }, '64-67': { scale: 1, ease: 'out' },
    } },
    { part: emergeArm, on: '60-109', x: 259.9, y: 326.1, pin: [10.1, 144.8], skew: [0, 180], moves: {
      '60-64': { x: 259.85, y: 312.15, pin: [10.2, 144.8], skew: [-10.944, 169.056], ease: 'out' },
    } },
    { part: emergeArm, on: '60-109', x: 351, y: 329.1, pin: [10.1, 144.8], moves: { '60-64': { x: 350.95, y: 315.15, pin: [10, 144.8], turn: 7.6993, ease: 'out' } } },
    { part: sandOnHelmet, on: '60-76', x: 301.5, y: 154 },
    { part: restingHeap, on: '77-109', x: 306.4, y: 138.5, pin: [37.9, 7.5] },

    { part: highSplash, on: '44-53', x: 299, y: 326.95, pin: [304.7, 335.4], scale: [0.6913, 0.6884], skew: [3.3318, 0] },
    { part: wideSplash, on: '60-68', x: 457.05, y: 171.9, scale: [0.7781, 1], skew: [0, 180] },
  ],
  scripts: {
    // The tap is bound to pelkoClip, whose row lasts from frame 0 to 15, so it is there for this
    // script and for the one on frame 9. The label state3 is frame 16, where the crouch begins.
    0: (scene) => inviteTap(scene, 'state3', { tap: scene.find('pelkoClip') }),
    // The scene is held here, before state3; otherwise it would run on into the dive without a
    // tap.
    9: (scene) => {
      const hero = scene.find('pelkoClip');
      scene.stop();
      // The highlight sits in the callback, so it is left to PG_ReadOrHighlight when Pelko is
      // pointed out.
      PG_ReadOrHighlight(() => highlight(hero, -7.05));
    },
    // This falls two frames into the crouch, while he is still on the ground; he leaves it at 27.
    18: () => playSound('pelkoJump1wav'),
    // The same frame brings the first blur and the high splash, so sound and picture strike
    // together. Move one and the others must follow.
    44: () => playSound('diveIn1wav'),
    99: endPage,
  },
});

/** Round Pelko, and round the sentences. */
export const HitAreaClip = guide([0, 0, 188.6, 295.2]);
/**
 * Anim is shifted by 534.1 - 428.4 = 105.7 across and 328.25 down, so Pelko, at 35.4, 135.75 in
 * the scene, stands at 141.1, 464 on the page. The first guide, about 276 by 363 from 83.8, 267.2,
 * takes him in; it does not move with Anim and has to be placed again if Anim is.
 */
export const Page1 = clip({ space: [0, 32, 1007.2, 685.9], rows: [
  { part: Anim, x: 534.1, y: 515.55, pin: [428.4, 187.3] },
  { part: HitAreaClip, x: 83.8, y: 267.2, scale: [1.4617, 1.2303] },
  ['#FFFFFF', sentences],
  { part: HitAreaClip, x: 115, y: 32, scale: [4.7316, 0.6983] },
] });
