/** There is only one green pen, and Greta takes it: Pelko boils over, and everything on the table takes off, the table too. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { greenPen, laidTable, looseCup, loosePencil, sturdyTable } from '../../cast/things/desk.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue, type Move, type When } from '../../stage/index.ts';
import { Kid2, Kid2b } from './gretaFreaks.ts';
import { Kid1b, Kid4 } from './gretaReaches.ts';
import { Pelko5 } from './pelkoFurious.ts';
import { Pelko2, Pelko3 } from './pelkoWithPaper.ts';
import { sentences } from './words.ts';

/**
 * Anim1 pins it at 104.8, 36.4, half of each size, so the row's x and y give the middle of the
 * shadow.
 */
export const Shad = floorShadow(209.6, 72.7);
/** He boils over twice. */
export const Pelko4 = { ...Pelko5 };

/** Cup and pencils go together: they tip over, bounce up and down, and shoot off to the right. */
const thrown = (thing: Cue, tipped: Move, up: Move, down: Move, gone: Move): Cue => ({ ...thing, on: '56-124', moves: {
  '108-111': { ...tipped, ease: 'in' }, '111-113': { ...up, ease: 'out' }, '113-115': { ...down, ease: 'in' }, '115-124': { ...gone, ease: 'in' },
} });

/** It rattles to the right, lifts off and turns over, faster and faster. */
const takeOff: Readonly<Record<When, Move>> = {
  '113-114': { x: 551.15, y: 642.2, ease: 'in' },
  115: { x: 556.15, y: 651.2 }, 116: { x: 564.5, y: 642.2 }, 117: { x: 576.15, y: 651.2 }, 118: { x: 591.15, y: 643.2 }, 119: { x: 609.5, y: 651.2 },
  120: { x: 586.65, y: 595.6, pin: [145.8, 115.8], turn: 0.4098, alpha: 0.9844 },
  121: { x: 606.55, y: 590.5, turn: 1.6392, alpha: 0.9375 },
  122: { x: 639.6, y: 582.1, turn: 3.6881, alpha: 0.8594 },
  123: { x: 686, y: 570.45, turn: 6.5567, alpha: 0.75 },
  124: { x: 745.65, y: 555.7, turn: 10.2449, alpha: 0.6094 },
  125: { x: 818.75, y: 538.05, turn: 14.7526, alpha: 0.4375 },
  126: { x: 905.25, y: 517.5, turn: 20.0799, alpha: 0.2344 },
  127: { x: 1007.65, y: 555.9, pin: [175.3, 169.7], turn: 26.2268, alpha: 0 }, // once gone, it stays gone
  128: { x: 1118.15, y: 469.25, pin: [145.8, 115.8], turn: 33.1937 },
  129: { x: 1231.5, y: 502.2, pin: [175.2, 169.7], turn: 40.9802 },
};

/**
 * Plays the whole quarrel on one timeline of 212 frames. It waits at 49 for a tap; from 56 the
 * laid table is replaced by a separate table, cup, pencils and pen, so that each can fly by
 * itself. Pelko's and Greta's rows take turns without a gap, for example 0-78, 79-106, 107-183 and
 * 184-211 for him. Labels, row ranges and scripts repeat the same frame numbers, so a change of
 * timing must be made in all of them.
 */
export const Anim1 = clip({
  frames: 212,
  space: [75.5, 178.9, 1355.2, 548.2],
  labels: { state1: 0, state2: 49, state3: 55, state4: 107, sound_horn: 108, sound_angry: 114, sound_table: 118, sound_pens: 141, state5: 184, safetyState: 200 },
  rows: [
    // the table, at first in one piece
    { part: sturdyTable, on: '56-129', x: 549.5, y: 651.2, pin: [175.2, 169.7], moves: takeOff },
    thrown({ part: loosePencil, x: 478.55, y: 435.35, pin: [34, 9.5], turn: 99.9884 },
      { x: 569.15, y: 478.4, turn: 178.7094 }, { x: 579.15, y: 469.9 }, { x: 594.65, y: 474.9 }, { x: 1235.75, y: 253.85 }),
    thrown({ part: loosePencil, x: 455.7, y: 437.5, pin: [34, 9.4], turn: 88.726 },
      { x: 566, y: 474.85, scale: 0.9999, turn: 167.4475 }, { x: 576, y: 466.35 }, { x: 591.5, y: 471.35 }, { x: 1154.65, y: 199.15 }),
    thrown({ part: looseCup, x: 480.8, y: 476.8, turn: 173.4901 },
      { x: 518.95, y: 488.75, turn: 252.212 }, { x: 533.95, y: 480.25 }, { x: 543.95, y: 485.25 }, { x: 1058.05, y: 266.2 }),
    { part: greenPen, on: '56-127', x: 577.6, y: 504.7, pin: [41, 28.2], turn: -3.036, moves: {
      '110-118': { x: 617.6, ease: 'in' }, '118-127': { x: 1065.45, y: 433.05, alpha: 0, ease: 'in' },
    } },
    { part: laidTable, on: '0-48', x: 520.1, y: 558, pin: [145.8, 155.1] },
    { part: laidTable, name: 'tableClip', on: '49-55', x: 520.1, y: 558, pin: [145.8, 155.1] },

    // Greta stands there, takes the pen, and starts back
    { part: Kid1b, on: '0-55', x: 760.65, y: 473.3, pin: [150, 174.3] },
    { part: Kid4, on: '56-113', x: 760.65, y: 473.3, pin: [150, 174.3] },
    { part: Kid2, on: '114-183', x: 794.8, y: 441.5, pin: [120.8, 175] },
    { part: Kid2b, on: '184-211', x: 794.8, y: 441.5, pin: [120.8, 175] },

    // Pelko draws, sees it, shrinks, and boils over
    { part: Shad, x: 235.05, y: 690.75, pin: [104.8, 36.4] },
    { part: Pelko2, on: '0-78', x: 303.1, y: 479.6, pin: [205.1, 206.6] },
    { part: Pelko3, on: '79-106', x: 213.25, y: 489.35, pin: [136.9, 210.3], moves: {
      '103-106': { y: 497.95, pin: [136.9, 210.2], scale: [1, 0.9626], ease: 'out' },
    } },
    { part: Pelko4, on: '107-183', x: 256.1, y: 500.7, pin: [136.9, 210.3] },
    { part: Pelko5, on: '184-211', x: 246.1, y: 500.7, pin: [136.9, 210.3] },
  ],
  scripts: {
    49: (scene) => {
      // Only the row for frames 49 to 55 bears this name; the same table before it has none. That
      // is why the table is looked up here, on the first frame of that row.
      const table = scene.find('tableClip');
      // Holds the scene here, otherwise it would run on into the outburst before the child has
      // tapped.
      scene.stop();
      // The highlight is handed over as a function, so it starts when the bridge calls it and not
      // while this line runs.
      PG_ReadOrHighlight(() => highlight(table, 0), -6000);
      // The label state3 is frame 55, the last one with the laid table; on the next frame the
      // loose things and the reaching Greta take over.
      inviteTap(scene, 'state3', { tap: table, again: true });
    },
    // The same frame on which cup and pencils begin to tip over.
    108: () => playSound('hornwav'),
    // Greta's start falls on this frame too: Kid2 replaces Kid4 at 114.
    114: () => playSound('angry'),
    // The table is still rattling here, up and down between 642.2 and 651.2; its turning begins at
    // 120.
    118: () => playSound('table'),
    // By now the rows of the cup, pencils, pen and table have all ended, the last at 129, so this
    // is heard when none of them is on the stage.
    141: () => playSound('pens'),
    200: endPage,
  },
});

/**
 * The pin's y is 221.9 but it is put at 159.9, so the whole scene sits 62 higher than its own
 * coordinates say, while x stays as it is. The sentences come second and lie over the scene.
 */
export const Page0 = clip({ space: [91.1, 31.9, 855.2, 633.2], rows: [
  { part: Anim1, x: 404.2, y: 159.9, pin: [404.2, 221.9] },
  ['#555245', sentences],
] });
