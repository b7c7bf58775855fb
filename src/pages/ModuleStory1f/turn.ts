/** Pelko's turn: a tap, and he is in the rope. Greta stands by with Mina, and everybody laughs. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { clip } from '../../stage/index.ts';
import { skippingAnimationHappy, skippingAnimationPelko } from './game.ts';
import { Girl, GirlStand, girlArm } from './girls.ts';
import { Pelko2 } from './pelko.ts';
import { HitAreaClip } from './question.ts';
import { hisTurn } from './words.ts';

/**
 * Both games take this one place, so the rope stays where it is while one fades into the other.
 */
const game = { x: 43.95, y: 626.7, pin: [4.9, 360.4], scale: 0.8784, skew: [0, 0.1712] } as const;
/**
 * The two fades must cover the same frames. What comes also needs alpha 0 in its row, or it would
 * be seen in full at frame 25.
 */
const leaves = { '25-40': { alpha: 0 } } as const, comes = { '25-40': { alpha: 1 } } as const;

/**
 * The scene waits at frame 10. The label state3, frame 20, leads into the exchange: Pelko, the
 * held-out arm and the old game fade while Greta and the new game appear, and Mina stays
 * throughout.
 */
export const Anim2 = clip({
  frames: 93,
  space: [39.7, 279.1, 960.2, 409.4],
  labels: { state1: 0, state2: 10, state3: 20, state4: 64, safetyState: 79 },
  rows: [
    { part: girlArm, x: 863.7, y: 510.65, pin: [40.8, 12.1], moves: leaves },
    { part: Pelko2, name: 'pelkoClip', x: 764.6, y: 487.8, pin: [75.2, 115.3], moves: leaves },
    { part: GirlStand, on: '25-92', x: 819.3, y: 510.15, pin: [75.3, 120.6], alpha: 0, blends: 'slowly', moves: comes },
    { part: Girl, x: 901.8, y: 483.15, pin: [124.8, 119.4] },
    { part: skippingAnimationHappy, on: '0-40', ...game, moves: leaves },
    { part: skippingAnimationPelko, on: '25-92', ...game, alpha: 0, blends: 'slowly', moves: comes },
  ],
  scripts: {
    0: (scene) => inviteTap(scene, 'state3', { tap: scene.find('pelkoClip') }),
    10: (scene) => {
      const hero = scene.find('pelkoClip');
      scene.stop();
      PG_ReadOrHighlight(() => highlight(hero, 14.05));
    },
    92: endPage,
  },
});

/**
 * The guide measures 30.1 each way, so the first becomes about 196 by 318, round Pelko, and the
 * second 855 by 226, round the sentences.
 */
export const Page1 = clip({ space: [39.7, 31.9, 960.2, 656.6], rows: [
  { part: Anim2, x: 372.2, y: 267.1, pin: [372.2, 267.1] },
  { part: HitAreaClip, x: 692.85, y: 332.85, scale: [6.5238, 10.5535] },
  ['#FFFFFF', hisTurn],
  { part: HitAreaClip, x: 110.7, y: 32.8, scale: [28.4122, 7.4973] },
] });
