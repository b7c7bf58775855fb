/** He does not hear her. Tap Greta: she shuts her eyes, turns away and goes. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import * as greta from '../../cast/children/greta.ts';
import { Girl_Arm_Explain, Girl_Concerned_Head, Girl_Top_Hand, Girl_Top_Hand02, Girl_Walk_Blink, GirlTogether } from '../../cast/lunch/greta.ts';
import { Girl_Arm02, Girl_Sad_Walk_Head, Girl_Walk } from '../../cast/lunch/gretaLeaves.ts';
import { Glasses_Kid_Concerned_Blink } from '../../cast/lunch/kenWorried.ts';
import { Boy01_Concerned_Blink } from '../../cast/lunch/omarWorried.ts';
import { Shad } from '../../cast/lunch/shadows.ts';
import { type Cue, clip } from '../../stage/index.ts';
import { eating } from '../ModuleStory3a3/gretaSpeaks.ts';

/**
 * Greta's two sets of pieces. The first ends at 28 and the second begins at 29, so head and arms
 * change over without a gap or a doubled frame; a piece that belongs to one set should take its
 * range from here. The legs keep ranges of their own, because the step needs single frames: both
 * legs on 29, then Girl_Walk from 30.
 */
const turning: Cue['on'] = '23-28', away: Cue['on'] = '29-32';
const mirrored = { skew: [0, 180] } as const;

/**
 * Until 22 Greta is one picture, GirlTogether; from 23 she is made of pieces, of which only the
 * body runs through to 32. What sits on her face has to move with it: on 25-28 the head goes from
 * 886.45 to 898.45 and the closed lids from 832.45 to 844.45, both 12 to the right with the same
 * ease. Pelko and his grapes are taken over from ModuleStory3a3, so he sits just where that page
 * left him, and being last in the rows they lie over everyone else. The last frame, 32, ends the
 * page.
 */
export const Anim4 = clip({
  frames: 33,
  space: [58.7, 123.5, 983.2, 569.7],
  labels: { state1: 0, state2: 16, state3: 23 },
  rows: [
    eating.shadow,
    { part: Glasses_Kid_Concerned_Blink, x: 649.9, y: 453.3, pin: [116.8, 189.5], still: true },
    { part: Boy01_Concerned_Blink, x: 521, y: 454.05, pin: [117.8, 188.8], still: true },
    { part: Shad, x: 842.35, y: 628.45, pin: [78.3, 14.3], scale: [0.9183, 1] },

    // Greta, piece by piece: she turns, and takes one step
    { part: greta.farLeg, on: turning, x: 864.7, y: 561.95, pin: [25.6, 31.3], scale: 1.0649, ...mirrored },
    { part: greta.nearLeg, on: '23-29', x: 888.85, y: 569.4, pin: [23.2, 31.9], scale: 1.0649, ...mirrored, moves: {
      25: { y: 555.4 }, '25-28': { x: 903.85, ease: 'in' }, 29: { x: 897.15, y: 565.55, turn: -35.0135, skew: [0, 0] },
    } },
    { part: greta.farLeg, on: 29, x: 862.55, y: 566.9, pin: [25.7, 31.4], scale: 1.065, turn: 9.9073 },
    { part: Girl_Walk, on: '30-32', x: 872.7, y: 587.25, pin: [-66.5, 39.8] },
    { part: Girl_Arm_Explain, on: turning, x: 881.6, y: 475.15, pin: [106.2, 9.2], scale: 0.9993, turn: 3.2818, moves: { '25-28': { x: 891.8, y: 481.9, scale: [0.68, 0.9993], ease: 'in' } } },
    { part: Girl_Top_Hand02, on: away, x: 887.15, y: 484.65, pin: [146.2, 14], scale: [1.0093, 0.9999], skew: [15.7671, -164.2325], moves: { 30: { x: 887.2 } } },
    { part: greta.body, on: '23-32', x: 886.35, y: 512, pin: [37.4, 48], scale: 1.2095, ...mirrored, moves: { '25-29': { x: 874.3, y: 512.35, skew: [9.4326, 189.4326], ease: 'in' }, 30: { x: 874.35 } } },
    { part: Girl_Concerned_Head, on: turning, x: 886.45, y: 371.5, pin: [115.5, 97], moves: { '25-28': { x: 898.45, ease: 'in' } } },
    { part: Girl_Arm02, on: away, x: 858.3, y: 467.8, pin: [118.7, 8.8], skew: [46.9415, -133.0585], moves: { 30: { x: 858.35 } } },
    { part: Girl_Top_Hand, on: turning, x: 911, y: 480, pin: [146.4, 14], turn: -26.7875, moves: { '25-28': { x: 921, ease: 'in' } } },
    { part: GirlTogether, on: '0-15', x: 770.95, y: 274.5 },
    { part: GirlTogether, name: 'girlClip', on: '16-22', x: 770.95, y: 274.5 },
    { part: Girl_Sad_Walk_Head, on: away, x: 911.2, y: 377.1, pin: [136, 123], scale: 0.941, turn: 2.6859, moves: { 30: { x: 911.25 } } },
    { part: Girl_Walk_Blink, on: '25-28', x: 832.45, y: 368.05, pin: [62.5, 31.2], moves: { '25-28': { x: 844.45, ease: 'in' } } },

    eating.body, eating.himself, eating.grapes,
  ],
  scripts: {
    // The picture carries the name girlClip only on 16-22, so it is looked up here, while it is
    // shown.
    16: (scene) => {
      const girl = scene.find('girlClip');
      scene.stop();
      // Handed over as a function and not called here, so PG_ReadOrHighlight settles when the
      // highlight starts.
      PG_ReadOrHighlight(() => highlight(girl, 0), -6000);
      // state3 is frame 23, where the single picture gives way to the pieces and the turn begins.
      inviteTap(scene, 'state3', { tap: girl, again: true });
    },
    32: endPage,
  },
});
