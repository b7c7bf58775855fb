/** Pelko cannot wait: he flies over everybody's heads to the table, and eats the grapes. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { PelkoEatBody } from '../../cast/lunch/pelkoEats.ts';
import { PelkuLanded } from '../../cast/lunch/pelkoLands.ts';
import { Pelko_Eyelids, Pelko1 } from '../../cast/lunch/pelkoWithBowl.ts';
import { Shad2 } from '../../cast/lunch/shadows.ts';
import { flyingBowl } from '../../cast/things/bowl.ts';
import { bowlOnTable, rollingGrape } from '../../cast/things/grapes.ts';
import { playSound } from '../../sound/index.ts';
import { type Clip, type Cue, clip, type Pair } from '../../stage/index.ts';
import { gretaWatches } from './greta.ts';
import { kenWatches } from './ken.ts';
import { omarWatches } from './omar.ts';

/**
 * One grape that jumps out as he starts to eat. It appears on frame 156, just after the full
 * bowl's last frame, 155, rolls until 169 while its turn runs down to 0, then lies still to the
 * end. The first one goes from x 385.45 to 423, 37.55 to the right, turning from -67.7 to 0. The
 * pin moves too, always ending at 8.2: the grape that starts with 8.3 is eased over with the rest.
 * If the eating is moved to another frame, both ranges here must move with it.
 */
const rolling = ([x, y]: Pair, turn: number, [toX, toY]: Pair, pinX = 8.2): Cue =>
  ({ part: rollingGrape, on: '156-256', x, y, pin: [pinX, 9.1], turn, moves: { '156-169': { x: toX, y: toY, pin: [8.2, 9.1], turn: 0, ease: 'out' } } });

/** Each page of this lunch has its own way to show how he flies and eats. */
export const flight = (flying: Clip, eating: Clip) => clip({
  frames: 257,
  labels: { state1: 0, state2: 70, state3: 77, sound_oh: 90, sound_wow: 95, sound_gasp: 101, sound_munching1: 156, state4: 236, safetyState: 247 },
  rows: [
    { part: Shad2, x: 890.3, y: 632.9, pin: [106.8, 18.4], still: true, moves: {
      '82-93': { x: 736.3, scale: 0.5805 }, '93-130': { x: 318.3, y: 632.85, scale: 0.4796 }, '130-141': { x: 342.5, y: 632.9, scale: 1 },
    } },
    ...omarWatches, ...kenWatches, ...gretaWatches,
    { part: bowlOnTable, on: '0-155', x: 253.45, y: 511.5, pin: [86.5, 65.7], still: true },

    // Pelko waits and crouches, flies, lands, eats
    { part: Pelko1, name: 'pelkoClip', on: '0-81', x: 884.65, y: 650.4, pin: [108.2, 345.2], still: true, moves: {
      '77-81': { x: 874.7, y: 650.45, scale: [1.0865, 0.9219], ease: 'out' },
    } },
    { part: flying, on: '82-140', x: 907.7, y: 439.85, pin: [195.2, 104.5], turn: 82.4242, moves: {
      '82-88': { x: 750.15, y: 122.85, turn: 0, ease: 'out' },
      '88-107': { x: 501.35, y: 148.35, ease: 'in' },
      '107-130': { x: 270.35, y: 141.15, ease: 'out' },
      134: { x: 270.05, y: 146.25, turn: 0.8018 },
      '134-140': { x: 318.65, y: 386.9, turn: 46.9168, ease: 'in' },
    } },
    { part: PelkuLanded, on: '141-155', x: 355.35, y: 661.4, pin: [177, 465.9], scale: [1.0355, 0.9613], moves: {
      '141-148': { scale: [0.9661, 1.0428], ease: 'out' },
    } },
    { part: Pelko_Eyelids, on: '34-36', x: 886.65, y: 386.05, pin: [58.6, 37.2], scale: 1.0256, still: true },
    { part: PelkoEatBody, on: '156-256', x: 351.25, y: 540.25, pin: [99.7, 105.5], still: true },
    { part: eating, on: '156-256', x: 312.05, y: 529.6, pin: [139.6, 347.1], scale: [1.0428, 0.9661], moves: {
      '156-159': { y: 529.55, scale: [1, 1.0084], ease: 'out' },
    } },

    rolling([385.45, 607.95], -67.7242, [423, 611.25]),
    rolling([268.25, 636.55], 85.4595, [232.2, 637.05]),
    rolling([297.7, 662.35], 67.994, [260.65, 684.1]),
    rolling([355.75, 647.65], -53.9659, [308.1, 647.65], 8.3),
    rolling([394.75, 638.35], -59.2375, [438.35, 652.8]),

    // his own bowl: up, down, once more up and down, and away
    { part: flyingBowl, on: '82-109', x: 852.05, y: 472.9, pin: [49.9, 26.4], turn: -29.9992, moves: {
      '82-88': { x: 858.95, y: 331.8, turn: 127.7862, ease: 'out' },
      '88-94': { x: 869.8, y: 587.4, turn: 296.445, ease: 'in' },
      '94-96': { x: 869.85, y: 597.4, scale: [0.8837, 1] },
      '96-99': { x: 924.9, y: 564.85, turn: 362.1041, ease: 'out' },
      '99-103': { x: 958.95, y: 616.3, turn: 418.5614, ease: 'in' },
      '103-106': { x: 1024.8, y: 611.4, turn: 537.4872, alpha: 0, ease: 'out' },
      107: { x: 1028.15, y: 609.2 }, 108: { x: 1038.2, y: 602.5 }, 109: { x: 1054.8, y: 591.4 },
    } },
  ],
  scripts: {
    // The scene halts here and waits for the child. Pelko is looked up by the name given in his
    // row, and that row runs from 0 to 81, so he is there to be found on frame 70; rename him in
    // both places. The highlight is wrapped in a function because PG_ReadOrHighlight is to get
    // something to call, not a result. The tap is tied to the label state3, frame 77, where his
    // crouch of 77 to 81 begins, so that label and the crouch belong together.
    70: (scene) => {
      const pelko = scene.find('pelkoClip');
      scene.stop();
      PG_ReadOrHighlight(() => highlight(pelko, -30.75), -4000);
      inviteTap(scene, 'state3', { tap: pelko, again: true });
    },
    // One frame after the flying clip has taken the place of the standing Pelko on 82.
    83: () => playSound('hover3wav'),
    // The frame on which Ken's upturned head takes over. The label sound_oh names the same frame
    // but is not read here, so the number stands twice; the other sounds with a label are written
    // the same way.
    90: () => playSound('oh'),
    95: () => playSound('wow'),
    101: () => playSound('gasp'),
    // On this frame the seated body, the eating clip and the rolling grapes all appear.
    156: () => playSound('munching1'),
    247: endPage,
  },
});
