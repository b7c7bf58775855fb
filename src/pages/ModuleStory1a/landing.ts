/** The landing: the ship comes down beside the school and waits for a tap; the hero hops out and runs inside. */
import { endPage, highlight, inviteTap } from '../../bridge/index.ts';
import { cockpitBlink, inCockpit, running, runningShadow } from '../../cast/pelko/index.ts';
import { openDoor } from '../../cast/places/school.ts';
import { gliding, openShip, shipShadow, shutShip } from '../../cast/places/ship.ts';
import { playSound } from '../../sound/index.ts';
import { clip } from '../../stage/index.ts';
import { GlassClose, GlassOpen } from './dome.ts';
import { Door_Back, Door_Cover } from './door.ts';
import { TouchHere } from './pointer.ts';

/**
 * Wrapped once here, so that the descent in the clip and the page's library share one part. Only
 * frames 49-133 use it; from 134 on the rows show the plain shutShip, which gets the squash and
 * rebound of touching down.
 */
export const spaceship = gliding(shutShip);

/** What belongs to the school is as dim as the school. */
export const dimmed = ['#000000', 0.03] as const;

/**
 * Frames count from 0, so 342 frames end at 341, where endPage is called. The rows hand over to
 * each other without a gap: the shut ship leaves after 187, the open one has 188-220, and the shut
 * one is back from 221; the hero changes from sitting to running between 200 and 201. Whoever
 * moves one range must move its neighbour, and the labels too. Between 212 and 290 he shrinks to
 * 0.8305 on his way to the door, which swings back only from 294, when he is gone.
 */
export const spaceshipAnim = clip({
  frames: 342,
  space: [-172.6, -690.3, 736.9, 781.2],
  labels: { state1: 0, sound_shipLand: 19, state2: 148, state3: 158, state4: 188, state5: 319, safetyState: 333 },
  rows: [
    { part: shipShadow, on: '134-341', x: -53.55, y: 80.3, pin: [91.3, 8.7] },

    // the ship: coming down, touching down, waiting, open, closed again
    { part: spaceship, on: '49-133', x: -74, y: -612.85, moves: { '49-133': { x: -50.8, y: 13.45 } } },
    { part: shutShip, on: '134-157', x: -50.5, y: 13.45, pin: [98.7, 70.4], moves: {
      '134-138': { x: -50.45, y: 17.45, scale: [1.03, 0.936] },
      '138-143': { x: -50.4, y: 11.95, pin: [98.7, 69.9], scale: [0.985, 1.028], ease: 'in' },
      '143-148': { y: 13.5, pin: [98.7, 70.4], scale: 1, ease: 'out' },
    } },
    { part: shutShip, name: 'spaceshipClip', on: ['158-187', '221-341'], x: -50.4, y: 13.5, pin: [98.7, 70.4] },
    { part: openShip, on: '188-220', x: -50.4, y: 13.5, pin: [98.7, 70.4] },

    { part: Door_Back, on: '259-341', x: 498.35, y: 28.95, pin: [27, 46.9] },
    { part: runningShadow, on: '212-285', x: 118.05, y: 84.45, pin: [21.8, 4], moves: {
      '212-281': { x: 472.05 }, '281-285': { x: 493.65, alpha: 0.0117 },
    } },

    // the hero: seated and crouching, then hopping and running, last his shut lids
    { part: inCockpit, on: '188-200', x: -48.2, y: -1.5, pin: [39.2, 43.1], moves: { '197-200': { y: 4.25, scale: [1, 0.8666] } } },
    { part: running, on: '201-290', x: -25.95, y: -26.75, pin: [50.1, 53.9], turn: -21.7345, moves: {
      '201-206': { x: 39.6, y: -52.3, pin: [50.1, 53.8], turn: -1.315, ease: 'out' },
      '206-211': { x: 106.6, y: 25.3, pin: [50.1, 53.9], ease: 'in' },
      212: { x: 117.05, y: 23.8, turn: 0 },
      '212-290': { x: 516.95, y: 23.85, pin: [50.1, 53.8], scale: 0.8305 },
    } },
    { part: cockpitBlink, on: '197-200', x: -45.25, y: 4.7, pin: [15.3, 9.8], moves: { '197-200': { y: 9.65, scale: [1, 0.8666] } } },

    { part: Door_Cover, on: '268-292', x: 455.95, y: 18.7, pin: [108.3, 57.1], tint: dimmed },
    { part: GlassClose, on: '212-220', x: -46.9, y: 0.45 },
    { part: GlassOpen, on: '188-196', x: -46.9, y: 0.45 },
    { part: openDoor, on: '259-341', x: 525.9, y: 29.25, pin: [54.1, 46.9], tint: dimmed, moves: {
      '259-268': { x: 525.85, scale: [0.4136, 1], skew: [0, -41.1165], ease: 'out' },
      '294-302': { x: 525.9, scale: 1, skew: [0, 0], ease: 'in' },
    } },
    { part: TouchHere, on: '158-187', x: 149.15, y: -118.3, pin: [72.2, 50.4] },
  ],
  scripts: {
    // The sound starts 30 frames before the ship comes into view at 49, so it is heard before it
    // is seen. The label sound_shipLand carries the same number and has to move with it.
    19: () => playSound('shipLandwav'),
    // The ship can be found by name here because the named row begins on this very frame; the row
    // before it, up to 157, has no name. The scene stands still until the tap, and state4 is frame
    // 188, where the ship is open and the pointer is gone.
    158: (scene) => {
      const ship = scene.find('spaceshipClip');
      scene.stop();
      highlight(ship, 0);
      inviteTap(scene, 'state4', { pulsing: ship });
    },
    341: endPage,
  },
});
