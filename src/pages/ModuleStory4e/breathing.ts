/** Seventy quiet seconds: Pelko breathes, the room melts into a night sky, stars fall, and the room comes back. */
import { endPage, PG_CalmSpaceBackgroundEnd, PG_CalmSpaceBackgroundStart } from '../../bridge/index.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue, type Move } from '../../stage/index.ts';
import { Kid1, Kid2, Kid3, Kid4 } from './friends.ts';
import { PelkoSit } from './pelko.ts';
import { ModuleStory4eBgStars, Shooting_Star, Shooting_Star2 } from './sky.ts';

/** A friend is there as long as the room is. */
const friend = (part: Cue['part'], x: number, y: number): Cue =>
  ({ part, on: '0-2116', x, y, pin: [75.6, 96.2], moves: { '878-943': { alpha: 0 }, '1949-1999': { alpha: 1 } } });

/** A star swings along an arc: it gathers speed, slows down and goes out. */
const falling = (at: number, star: Cue, faster: Move, slower: Move, goesOut: Move['ease'] = 0): Cue => ({ ...star, on: `${at}-${at + 31}`, moves: Object.fromEntries<Move>([
  [`${at}-${at + 7}`, { ...faster, ease: 'in' }], [`${at + 7}-${at + 27}`, { ...slower, ease: 'out' }], [`${at + 27}-${at + 31}`, { alpha: 0, ease: goesOut }],
]) });

/**
 * The same frames stand in several places and must move together: labels, scripts, and the fades
 * of friends and sky. From 878 to 943 the friends go as the stars come, and from 1949 to 1999 it
 * is the other way round. The falling stars, from 1333 to 1612, stay within the full night. Their
 * rows are not in order of time, which does no harm, since each has its own span; they come before
 * PelkoSit and so pass behind him. The page ends at 2104, before he and his friends leave the
 * stage after 2116.
 */
export const anim = clip({
  frames: 2149,
  space: [-64.1, -2.9, 1249.4, 770.9],
  labels: { state1: 0, sound_instructor1: 8, in1: 497, out1: 609, sound_instructor4: 729, in2: 809, out2: 891, state3: 2087, safetyState: 2104 },
  rows: [
    friend(Kid4, 690.3, 446.9), friend(Kid3, 330, 436.1), friend(Kid2, 795.15, 554.6), friend(Kid1, 235.6, 544.35),

    { part: ModuleStory4eBgStars, on: '878-1999', x: 512, y: 384, pin: [512, 384], alpha: 0, moves: { '878-943': { alpha: 1 }, '1949-1999': { alpha: 0 } } },
    falling(1522, { part: Shooting_Star2, x: 841.5, y: 823.05, pin: [11.8, 159.9], scale: 1.9019, turn: -51.2226 },
      { turn: -31.1601 }, { turn: 0.2501, x: 841.45, y: 822.9, scale: [1.9019, 1.902], pin: [11.8, 159.8] }, 'out'),
    falling(1442, { part: Shooting_Star, x: 848.7, y: 562.9, pin: [11.8, 160], scale: 1.9045, turn: 61.9154 },
      { turn: 40.082, x: 848.8, y: 562.85, scale: 1.9019, pin: [11.8, 159.9] }, { turn: -30.1251, x: 866.15, y: 484.65, scale: 1.9045, pin: [11.8, 160] }),
    falling(1333, { part: Shooting_Star, x: 516.05, y: 381.65, pin: [11.8, 160], scale: 1.9045, turn: 49.3824 },
      { turn: 27.5504, x: 516.15, y: 381.6, scale: 1.902, pin: [11.8, 159.9] }, { turn: -42.6574, y: 301.5, scale: 1.9045, pin: [11.8, 160] }),
    falling(1380, { part: Shooting_Star2, x: 607.75, y: 421.7, pin: [11.8, 159.9], scale: [1.9018, 1.9019], turn: -43.7273 },
      { turn: -23.6646 }, { turn: 7.7456, y: 421.55, scale: 1.9019, pin: [11.8, 159.8] }, 'out'),
    falling(1581, { part: Shooting_Star2, x: 168.5, y: 811.15, pin: [11.8, 159.9], scale: 1.9019, turn: -28.5336 },
      { turn: -8.4708, x: 168.6 }, { turn: 22.939, x: 168.5, y: 811.05, pin: [11.8, 159.8] }, 'out'),

    { part: PelkoSit, on: '0-2116', x: 530, y: 418.7, pin: [126, 158.7] },
  ],
  scripts: {
    8: () => playSound('instructor1'),
    // Tied to the breaths in pelko.ts: the first heard breath begins 17 frames into the stretch
    // that starts at 480, and 480 + 17 = 497.
    497: () => playSound('cs_pelko_breathein_1'),
    // He starts to blow at 480 + 129 = 609. Move the sound and the breath together.
    609: () => playSound('cs_pelko_breatheout_1'),
    // He is empty at 480 + 237 = 717, so the voice comes 12 frames later, in the rest before the
    // next breath.
    729: () => playSound('instructor4'),
    // The second stretch starts at 800 and its breath 9 frames later.
    809: () => playSound('cs_pelko_breathein_2'),
    878: PG_CalmSpaceBackgroundStart,
    // 800 + 91, when he starts to blow again; the sky has been coming in for 13 frames by then.
    891: () => playSound('cs_pelko_breatheout_2'),
    1949: PG_CalmSpaceBackgroundEnd,
    2104: endPage,
  },
});
