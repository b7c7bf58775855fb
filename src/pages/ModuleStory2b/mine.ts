/** “It’s mine!” Pelko clutches the rocket and peeps at the others, who frown. */
import { heroPupil } from '../../cast/pelko/index.ts';
import { clip, type Move, type When } from '../../stage/index.ts';
import { angryBlink, girlDisBlink, Kid5 } from './friends.ts';
import { greedyLids, PelkoBlink3 } from './hugging.ts';
import { Pelko_Mouth_Quiver, pelko_fr32_rocket_greed } from './pelko.ts';
import { HitAreaClip } from './tug.ts';
import { itsMine } from './words.ts';

/** Seven times over, every 14 frames. */
const sevenTimes = (...steps: readonly (readonly [from: number, to: number, Move])[]): Record<When, Move> =>
  Object.fromEntries(Array.from({ length: 7 }, (_, i) => steps.map(([from, to, move]) => [`${14 * i + from}-${14 * i + to}`, move])).flat());
/**
 * Going there takes frames 0 to 7 and coming back 7 to 14, so a round ends where the next begins.
 * The seventh runs from 84 to 98, the last of the 99 frames in Page2_Anim; a clip of another
 * length needs another count.
 */
const peeping = (there: Move, back: Move) => sevenTimes([0, 7, { ...there, ease: 'in' }], [7, 14, back]);

/**
 * With no pin, x and y place the pupil's own origin, unlike in the other one: its middle comes to
 * about 92.45 + 13.6 * 0.6806 = 101.7.
 */
const left = { x: 92.45, y: 209.35, scale: [0.6806, 0.7209], skew: [-1.7332, 1.7511] } as const;
const right = { x: 157.5, y: 219.6, pin: [13.6, 20.9], scale: [0.7348, 0.7781], skew: [-1.5249, 1.9551] } as const;
const up = { y: 265.6, ease: 'in' } as const, down = { y: 266.6, ease: 'out' } as const;

/**
 * Skew [0, 180] flips Pelko about his pin: his eye at x 198.25 shows at 147.85 - (198.25 - 151.8)
 * = 101.4. Pupils, mouth and lids are placed for the flipped picture. The lids come after the
 * pupils to cover them, the lowered pair throughout and the shut pair on frames 22 to 25.
 */
export const Page2_Anim = clip({ frames: 99, space: [-12, -21.2, 967.1, 446], rows: [
  { part: Kid5, x: 643.85, y: 145.95, pin: [88.4, 175] },
  { part: angryBlink, on: '53-56', x: 631.45, y: 138.15, pin: [61.5, 32.4] },
  { part: girlDisBlink, on: '36-39', x: 771.7, y: 202.05, pin: [59.6, 23.2] },

  { part: pelko_fr32_rocket_greed, x: 147.85, y: 212.3, pin: [151.8, 204.3], skew: [0, 180] },
  { part: Pelko_Mouth_Quiver, x: 130.75, y: 266.6, pin: [17.3, 2.8], moves: sevenTimes([0, 3, up], [3, 7, down], [7, 11, up], [11, 14, down]) },
  { part: heroPupil, ...right, moves: peeping({ x: 158.15, y: 219.75, pin: [13.5, 21], scale: [0.7347, 0.778], skew: [-1.5037, 1.7829] }, right) },
  { part: heroPupil, ...left, moves: peeping({ x: 93.2, y: 209.25, scale: [0.6805, 0.7209], skew: [-1.5369, 1.7515] }, left) },
  { part: greedyLids, x: 132.25, y: 220.3, pin: [52.8, 27.2] },
  { part: PelkoBlink3, on: '22-25', x: 132.25, y: 220.3, pin: [52.8, 27.2] },
] });

/**
 * The animation is shifted by 204.45 - 134 = 70.45, which brings its left edge from -12 to 58.45,
 * the left edge of space.
 */
export const Page2 = clip({ space: [58.5, 32, 1114.5, 630.7], rows: [
  { part: Page2_Anim, x: 204.45, y: 413.05, pin: [134, 175.2] },
  ['#FFFFFF', itsMine],
  { part: HitAreaClip, x: 115, y: 32, scale: [4.5723, 0.8851] },
] });
