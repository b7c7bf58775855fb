/** The tallest tower in the world. Tap Pelko: it falls, and he puffs up. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { shape } from '../../cast/kit.ts';
import { fallenTower, fourBlocks, tumblingTower } from '../../cast/things/blocks.ts';
import { floorShadow } from '../../cast/things/shadows.ts';
import { drawingTable, stepBox } from '../../cast/things/tables.ts';
import { playSound } from '../../sound/index.ts';
import { clip, drawing, inPlace } from '../../stage/index.ts';
import { Pelko1 } from './building.ts';
import { Girl, Girl2 } from './omarPlays.ts';
import { Girl3b, Girl3b2 } from './omarStepsBack.ts';
import { SpikeyPelko } from './spikyBall.ts';
import { Pelko2 } from './startled.ts';
import { sentences } from './words.ts';

export const Shad = floorShadow(156.6, 28.7);
/**
 * The point is the middle of the shadow, half of 156.6 by 28.7.
 */
export const Shad2 = inPlace(Shad, 78.3, 14.3);

/**
 * The timeline halts at 59 until Pelko is tapped and goes on from state3. Figures change by range,
 * and the ranges have to meet: 58 and 59, 70 and 71, 141 and 142, 198 and 199. The startled Pelko
 * fills his 71 frames exactly. The scripts go by frame number, so moving a sound's label means
 * moving its script too. The loose blocks join at 71, where Omar's new clip no longer has them:
 * his old one put them at 483.4, 517.6, and here they lie at 483.6, 517.5.
 */
export const Anim1 = clip({
  frames: 240,
  space: [104.6, 14.9, 948.9, 740],
  labels: { state1: 0, state2: 59, state3: 71, sound_blocksFall: 77, sound_frustrated: 142, state4: 214, safetyState: 228 },
  rows: [
    { part: Shad2, x: 307.95, y: 654.9, pin: [78.3, 14.3], moves: { 142: { x: 307.75 } } },
    { part: drawingTable, x: 535.95, y: 616.9, pin: [175.2, 133.6] },
    ['rgba(59,65,84,0.22)', shape([[702, 610, 6], [812, 650, 0], [815, 687, 5], [662, 653, 8]])],
    { part: stepBox, x: 785.75, y: 603.75, pin: [89.2, 63] },

    // Pelko: building, startled, beside himself
    { part: Pelko1, on: '0-58', x: 545.9, y: 476.4, pin: [0.9, 254.9] },
    { part: Pelko1, name: 'pelkoClip', on: '59-70', x: 545.9, y: 476.4, pin: [0.9, 254.9] },
    { part: Pelko2, on: '71-141', x: 804.2, y: 566.25, pin: [287.5, 399.8], turn: 4.166 },
    { part: SpikeyPelko, on: '142-239', x: 811.4, y: 361.7, pin: [214, 208.9], turn: -19.2384, moves: { '142-199': { x: 828, y: 240.9, turn: 0, ease: 'out' } } },

    // Omar: playing, looking up, stepping back
    { part: Girl, on: '0-70', x: 365, y: 471.4, pin: [167.8, 180.6] },
    { part: Girl2, on: '71-141', x: 365.05, y: 471.45, pin: [167.8, 180.6] },
    { part: Girl3b, on: '142-198', x: 309.3, y: 470.05, pin: [136, 190.6] },
    { part: Girl3b2, on: '199-239', x: 309.3, y: 470.05, pin: [136, 190.6] },

    { part: tumblingTower, on: '71-198', x: 609.4, y: 670.6, pin: [132, 38.4] },
    { part: fallenTower, on: '199-239', x: 609.4, y: 670.6, pin: [132, 38.4] },
    { part: fourBlocks, on: '71-239', x: 483.6, y: 517.5, pin: [35.1, 31.4] },
  ],
  scripts: {
    59: (scene) => {
      // The name is only on the row for 59 to 70. It shows the same Pelko in the same place as the
      // row before, so the change is not seen, but on an earlier frame there would be nothing of
      // that name to find.
      const pelko = scene.find('pelkoClip');
      // Without this the scene would run on into the fall before anyone has tapped.
      scene.stop();
      // The highlight is handed over as a function and does not run on this line.
      PG_ReadOrHighlight(() => highlight(pelko, -11), -8000);
      // The name must match a label above: state3 is frame 71, where the tower starts to fall.
      inviteTap(scene, 'state3', { tap: pelko, again: true });
    },
    // Six frames after the tower begins to tumble.
    77: () => playSound('blocksFall'),
    // The same frame on which the ball of spikes appears and Omar starts to flinch.
    142: () => playSound('frustrated'),
    228: endPage,
  },
});

export const TextActual = drawing([0, 0, 712.2, 211.5], () => [['#555245', sentences]]);
/**
 * The scene is shifted 30 to the left. The text's corner lands on 115, 32, which is also where the
 * page's box starts.
 */
export const Page0 = clip({ space: [115, 32, 897.4, 682.9], rows: [
  { part: Anim1, x: 374.2, y: 221.9, pin: [404.2, 221.9] },
  { part: TextActual, x: 534.7, y: 139, pin: [419.7, 107] },
] });
