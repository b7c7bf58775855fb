/** Pelko in his ship, seen through the glass: it is he whom everybody waves to, and he waves back. */
import { limb } from '../../cast/kit.ts';
import { arm, crease, green, inCockpit, mouth, sleeve } from '../../cast/pelko/index.ts';
import { clip, type Cue, drawing } from '../../stage/index.ts';

const hand = drawing([54, 34, 36, 46], () => {
  const { skin, lines } = arm([[58, 76, 7], [71, 73, 6.6], [74.4, 59, 6]], 'open', -1);
  return [[green, skin], [crease, lines], [sleeve, limb([[57, 74, 8], [64, 76, 9]])]];
});
const laughing = drawing([38, 58, 18, 12], () => mouth('laughing', 46.6, 64, 15.6, 9.4, 2));
const atShoulder: Cue = { part: hand, x: 58, y: 76, pin: [58, 76] };
const inShip = (part: Cue['part']): Cue => ({ part, pin: [40.1, 86.3], scale: 0.94, alpha: 0.8 });

/** While the dome shuts, up goes his hand. */
export const raisesHand = inShip(clip({ frames: 15, rows: [
  { ...atShoulder, scale: 0.2, turn: 70, moves: { '0-6': { scale: 1, turn: -6, ease: 'out' }, '9-14': { turn: 3 } } }, { part: inCockpit }, { part: laughing },
] }));
/** There and back, as they wave to him. */
export const wavesBack = inShip(clip({ frames: 20, rows: [
  { ...atShoulder, turn: 3, moves: { '0-4': { turn: -5, ease: 'in' }, '4-9': { turn: -14, ease: 'out' }, '9-14': { turn: -5, ease: 'in' }, '14-19': { turn: 3, ease: 'out' } } },
  { part: inCockpit }, { part: laughing },
] }));
