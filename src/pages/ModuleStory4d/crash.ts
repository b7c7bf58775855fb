/** Pelko cannot stop: he spins to the right, back, and right into the planets. They roll all over the room, and he goes on spinning. */
import { endPage } from '../../bridge/index.ts';
import { burst } from '../../cast/things/bursts.ts';
import { planetModel } from '../../cast/things/planetModel.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue, type Pair } from '../../stage/index.ts';
import { Kid1 } from './ken.ts';
import { Kid3 } from './kenFlinches.ts';
import { Kid2 } from './kenSaysNo.ts';
import { pieces } from './pieces.ts';
import { Pelko3 } from './spinningPelko.ts';

/**
 * Laid once under all three drawings of the boy, with no frame range, so it stays put while Kid1,
 * Kid2 and Kid3 take over from one another. Its pin in Anim, 78.3 by 14.3, is half of this size,
 * so a new size needs a new pin.
 */
export const Shad = floorShadow(156.6, 28.7);

/** A white flash that is there in two frames. */
const bang = (start: number, end: number, [x, y]: Pair, scale: number, [toX, toY]: Pair, turn = 0, toTurn = turn): Cue =>
  ({ part: burst, on: `${start}-${end}`, x, y, scale, turn, moves: { [`${start}-${start + 2}`]: { x: toX, y: toY, scale: 1, turn: toTurn } } });

/**
 * Frame numbers tie the rows, labels and scripts together, so a shift in one has to be made in the
 * others. The whole model is there up to frame 74, when the first flash and the cymbal come. Later
 * rows paint over earlier ones: the first two flashes lie behind Pelko3, the last before him.
 */
export const Anim = clip({
  frames: 276,
  space: [30.3, -180.7, 1226.5, 936.1],
  labels: { state2: 0, state3: 1, sound_spin: 6, state4: 74, sound_cymbal: 74, sound_crash2: 77, state5: 194, safetyState: 272 },
  rows: [
    { part: planetModel, on: '0-74', x: 681.8, y: 435.9, pin: [228.3, 195.7] },
    ...pieces,

    { part: Shad, x: 897.75, y: 633.2, pin: [78.3, 14.3] },
    { part: Kid1, on: 0, x: 882.75, y: 491.3, pin: [96.5, 139.1] },
    { part: Kid2, on: '1-80', x: 894.05, y: 494.45, pin: [90.5, 139.1], still: true },
    { part: Kid3, on: '81-275', x: 912.7, y: 501.65, pin: [90.5, 139.1] },

    bang(74, 77, [608.75, 218.35], 0.4377, [612.7, 214.35]),
    bang(78, 81, [440.7, 267.75], 0.4104, [441.55, 270.95], -57.7376, -57.7359),
    { part: Pelko3, on: '1-275', x: 232.1, y: 493.1, pin: [152.2, 142.5], moves: {
      '1-16': { x: 339.35, y: 496, ease: 'in' }, '16-31': { x: 472.15, y: 499.55, ease: 'out' },
      '31-48': { x: 436.15, ease: 'in' }, '48-61': { x: 400.1, ease: 'out' },
      '61-77': { x: 689, y: 520.25, ease: 'in' }, '77-103': { x: 544.1, y: 527.1, ease: 'in' }, '103-131': { x: 350.95, y: 536.25, ease: 'out' },
      '131-163': { x: 450.85, ease: 'in' }, '163-194': { x: 565, ease: 'out' }, '194-212': { x: 539.3, ease: 'in' }, '212-231': { x: 505, ease: 'out' },
      '231-252': { x: 537, ease: 'in' }, '252-272': { x: 565, ease: 'out' },
    } },
    bang(82, 86, [676.75, 399.95], 0.5054, [674, 416.3], -131.4652, -131.4628),
  ],
  scripts: {
    // The same frame as the label sound_spin, five frames into his first run to the right.
    6: () => playSound('spin'),
    // Falls on the last frame of the whole model and the first of the flash at 608.75, 218.35.
    74: () => playSound('cymbal'),
    // Here his run ends at x 689 and he is thrown back towards 544.1; the second flash follows one
    // frame later.
    77: () => playSound('crash2'),
    272: endPage,
  },
});
