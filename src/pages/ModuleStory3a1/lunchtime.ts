/** Lunchtime! Omar, Ken, Greta and Pelko stand in line, each with an empty bowl, and wait for the grapes. */
import { HA_Next, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { Girl_Blink } from '../../cast/lunch/greta.ts';
import { Glasses_Boy_Blink } from '../../cast/lunch/ken.ts';
import { Boy01_Stand_Blink } from '../../cast/lunch/omar.ts';
import { Pelko1 } from '../../cast/lunch/pelkoWithBowl.ts';
import { Shad2 } from '../../cast/lunch/shadows.ts';
import { tableInRoom } from '../../cast/lunch/table.ts';
import { bowlOnTable } from '../../cast/things/grapes.ts';
import { clip } from '../../stage/index.ts';
import { sentences } from './words.ts';

/**
 * Shad2 comes before Pelko1 so that he stands on his shadow, and the bowl comes last, in front of
 * everyone. The space reaches to x = 78.8 + 985.9 = 1064.7, the same right edge as Page1's.
 */
export const Anim1 = clip({ space: [78.8, 207, 985.9, 444.3], rows: [
  { part: Boy01_Stand_Blink, x: 427.7, y: 445.35, pin: [115.5, 189.2] },
  { part: Glasses_Boy_Blink, x: 570.5, y: 449.35, pin: [121.4, 191.2] },
  { part: Girl_Blink, x: 710.45, y: 463.15, pin: [121.4, 191.5] },
  { part: Shad2, x: 890.3, y: 632.9, pin: [106.8, 18.4] },
  { part: Pelko1, x: 880.65, y: 464.2, pin: [104.2, 159] },
  { part: bowlOnTable, x: 253.45, y: 511.5, pin: [86.5, 65.7] },
] });

/**
 * Anim1's place equals its pin, so it is not shifted (275.8 - 275.8 = 0) and the places inside it
 * are page places too. The words come last, over the room and the cast.
 */
export const Page1 = clip({ space: [40.3, 31.9, 1024.4, 646.3], rows: [
  ...tableInRoom,
  { part: Anim1, x: 275.8, y: 170.1, pin: [275.8, 170.1] },
  ['#545145', sentences],
] });

export const ModuleStory3a1 = clip({
  rows: [{ part: Page1, x: 574.1, y: 523.6, pin: [574.1, 523.6] }],
  scripts: { 0: () => PG_ReadOrHighlight(HA_Next, -1500) },
});
