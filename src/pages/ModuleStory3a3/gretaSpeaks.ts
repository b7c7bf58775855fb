/** Pelko eats and eats. Tap Greta: she tells him that nobody else has any, and the others turn round to her. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { Bubble1 } from '../../cast/lunch/bubbles.ts';
import { eatingLoopGraphic } from '../../cast/lunch/eatingLoop.ts';
import { Girl_Arm, Girl_Arm_Explain, Girl_Main, Girl_Top_Hand } from '../../cast/lunch/greta.ts';
import { PelkoEatBody } from '../../cast/lunch/pelkoEats.ts';
import { Shad2 } from '../../cast/lunch/shadows.ts';
import { grapesOnFloor } from '../../cast/things/grapes.ts';
import { playSound } from '../../sound/index.ts';
import { type Cue, clip } from '../../stage/index.ts';
import { kenTurns, omarLooksRound, omarTurns } from './boysTurn.ts';

/** He sits on the floor before the table and stuffs himself; the next page still finds him there. */
export const eating = {
  shadow: { part: Shad2, x: 342.5, y: 632.9, pin: [106.8, 18.4] },
  body: { part: PelkoEatBody, x: 351.25, y: 540.25, pin: [99.7, 105.5] },
  himself: { part: eatingLoopGraphic, x: 312.05, y: 529.55, pin: [139.6, 347.1], scale: [1, 1.0084] },
  grapes: { part: grapesOnFloor, x: 335.3, y: 647.65, pin: [111.3, 45.5] },
} as const;
/**
 * Greta without a frame range or a name, as Anim3 shows her twice from this one cue: unnamed on
 * 0-13, then as girlClip on 14-178. The shared place keeps her from jumping at the change.
 */
const greta: Cue = { part: Girl_Main, x: 886.45, y: 461, pin: [115.5, 186.5] };

/**
 * From state3 at 23 the bubble fades in, the voice starts at 31, Omar turns from 37 and Ken from
 * 39, and Greta's hand leaves the bowl about 45. The bubble is gone by 155 and the page ends at
 * 171. Later rows cover earlier ones, which is why omarLooksRound follows kenTurns and the grapes
 * come last.
 */
export const Anim3 = clip({
  frames: 179,
  space: [58.7, 106.1, 943.2, 587.1],
  labels: { state1: 0, state2: 14, state3: 23, speech_speech1: 31, state4: 157, safetyState: 171 },
  rows: [
    eating.shadow, eating.body,
    ...omarTurns, ...kenTurns, omarLooksRound,
    eating.himself,

    // Greta: one hand lets go of the bowl to speak
    { part: Girl_Arm_Explain, on: '45-178', x: 881.6, y: 475.1, pin: [106.2, 9.1], turn: -0.0009, moves: {
      '45-49': { x: 881.65, y: 475.05, scale: 0.9993, turn: 4.4989 }, '49-52': { x: 881.6, y: 475.15, turn: 3.2818 },
    } },
    { part: Girl_Arm, on: '0-44', x: 874.85, y: 490.9, pin: [114.5, 24.9], moves: { '41-44': { x: 880.45, y: 490.95, turn: -29.9969 } } },
    { ...greta, on: '0-13' }, { ...greta, name: 'girlClip', on: '14-178' },
    { part: Girl_Top_Hand, x: 911.05, y: 480, pin: [146.5, 14], moves: { '44-48': { x: 911, y: 479.95, turn: -29.9992, ease: 'in' }, '48-52': { y: 480, turn: -26.7875 } } },

    { part: Bubble1, on: '23-178', x: 665.55, y: 209, pin: [191.5, 90.9], alpha: 0, moves: { '23-28': { x: 653.55, y: 197, alpha: 1, ease: 'out' }, '149-155': { alpha: 0 } } },
    eating.grapes,
  ],
  scripts: {
    // The name girlClip exists only from this frame on, so the lookup sits here. The highlight is
    // wrapped in a function, which leaves it to PG_ReadOrHighlight when it runs. The tap leads to
    // state3, frame 23, where the bubble begins.
    14: (scene) => {
      const girl = scene.find('girlClip');
      scene.stop();
      PG_ReadOrHighlight(() => highlight(girl, -9.1), -1500);
      inviteTap(scene, 'state3', { tap: girl, says: 'goto' });
    },
    // Eight frames after the bubble starts to show. The label speech_speech1 stands on the same
    // frame, so move both together.
    31: () => playSound('speech11'),
    171: endPage,
  },
});
