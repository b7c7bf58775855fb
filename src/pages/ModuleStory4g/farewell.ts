/** Goodbye! Tap the ship: Pelko runs out of the school and climbs in, his friends wave, and off he flies. */
import { endPage, highlight, inviteTap } from '../../bridge/index.ts';
import { inCockpit } from '../../cast/pelko/index.ts';
import { openShip, shipShadow } from '../../cast/places/ship.ts';
import { playSound } from '../../sound/index.ts';
import { clip } from '../../stage/index.ts';
import { Wave_Goodbye } from './friends.ts';
import { Pelko_Bounce_run } from './run.ts';
import { raisesHand, wavesBack } from './wavingBack.ts';
import { Cloud, Door_Open, GlassClose, GlassClose2, GlassOpen, lamplight, runShadow, Ship1, spaceship } from './yard.ts';

/**
 * Several rows take turns at being the same thing, and each must start where the last one leaves
 * off. The ship is Ship1 up to 104, openShip from 105 to 155, Ship1 again to 160 and spaceship
 * from 161. Pelko runs until 115, sits from 116, raises his hand at 126 and waves until 160.
 * Change one range and its neighbour must change too, or the ship vanishes or shows double. The
 * runner covers 695.95 - 311.95 = 384 in 51 frames, then leaps up to 403.05 and drops into his
 * seat.
 */
export const Anim1 = clip({
  frames: 259,
  space: [-15.5, -156.7, 768.6, 733.6],
  labels: { state1: 0, state2: 24, state3: 46, sound_init: 129, sound_spaceShipUp: 154, state4: 237, safetyState: 254 },
  rows: [
    { part: lamplight, on: '46-88', x: 699, y: 468.4 },
    { part: shipShadow, on: '0-165', x: 166.6, y: 566.1, pin: [91.3, 8.7], moves: { '161-165': { y: 566.05, pin: [91.4, 8.7], scale: 0.2644 } } },

    // the ship: waiting, open, crouching before it jumps, gone
    { part: Ship1, on: '0-23', x: 117.3, y: 563.3, pin: [23.9, 59.4] },
    { part: Ship1, name: 'pelkoClip', on: ['24-104', '156-160'], x: 117.3, y: 563.3, pin: [23.9, 59.4], moves: {
      156: { x: 162.2, pin: [68.8, 59.4], scale: [0.9261, 1.0285] }, '156-160': { x: 162.1, pin: [68.7, 59.4], scale: [0.9836, 0.9603], ease: 'out' },
    } },
    { part: openShip, on: '105-155', x: 163.9, y: 493.35, pin: [98.7, 70.4] },
    { part: spaceship, on: '161-258', x: 163.55, y: 494.9, scale: 0.9757, moves: { '161-233': { y: -81.1, ease: 'in' } } },
    { part: Cloud, x: 119.75, y: 349.65, pin: [49.8, 21.9] },

    // Pelko: from the door to his seat
    { part: runShadow, on: '55-106', x: 697.6, y: 570.6, pin: [21.8, 4], moves: { '55-102': { x: 340.75, y: 570.75 }, '102-106': { x: 310.4 } } },
    { part: inCockpit, on: '116-127', x: 166.05, y: 522, pin: [40.1, 86.3], scale: [1, 0.7868], moves: { '116-120': { scale: 1, ease: 'out' } } },
    { part: Pelko_Bounce_run, on: '55-115', x: 695.95, y: 511.85, pin: [50.1, 53.9], skew: [0, 180], moves: {
      '55-106': { x: 311.95 }, '107-111': { x: 240.75, y: 403.05, ease: 'out' }, '111-115': { x: 183.95, y: 450.65, ease: 'in' },
    } },
    { part: Wave_Goodbye, on: '96-258', x: 688.35, y: 520.55, pin: [386.2, 215.2], alpha: 0, sheer: true, moves: { '96-102': { alpha: 1 } } },

    { part: GlassClose, on: '122-130', x: 167.1, y: 483.25 },
    { part: GlassOpen, on: '105-112', x: 167.45, y: 480.05 },
    { part: GlassClose2, on: '131-155', x: 167.1, y: 483.25 },
    { ...raisesHand, on: '126-140', x: 166.05, y: 522, scale: 1, alpha: 1, moves: { '126-131': { y: 519.45, scale: 0.94, alpha: 0.8 } } },
    { ...wavesBack, on: '141-160', x: 166.05, y: 519.45, moves: { 156: { y: 518.2 }, '156-160': { y: 521.2, ease: 'out' } } },
    { part: Door_Open, on: '46-258', x: 753.1, y: 515.3, pin: [54.1, 46.9], tint: ['#000000', 0.03], moves: {
      '46-55': { x: 753.05, scale: [0.4136, 1], skew: [0, -41.1165], ease: 'out' }, '81-89': { x: 753.1, scale: 1, skew: [0, 0], ease: 'in' },
    } },
  ],
  scripts: {
    // The search has to wait for this frame: the cue named pelkoClip begins at 24, and the same
    // ship in frames 0 to 23 bears no name.
    24: (scene) => {
      const ship = scene.find('pelkoClip');
      // The scene waits here for the tap, with nothing new due before frame 46.
      scene.stop();
      highlight(ship, -28.3);
      // The label state3 stands for frame 46, where the door and the lamplight begin. It has to
      // stay among the labels above.
      inviteTap(scene, 'state3', { tap: ship, again: true });
    },
    // The same frame as the label sound_init. The scripts go by number, so moving the label alone
    // would leave the sound behind.
    129: () => playSound('init'),
    // Seven frames before the ship lifts off at 161, so the sound leads the crouch and the jump.
    154: () => playSound('spaceShipUp'),
    254: endPage,
  },
});
