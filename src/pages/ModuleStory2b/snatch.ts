/** The rocket lies in front of Omar and Mina. A green arm shoots out of the sand and snatches it, and Pelko hugs it and laughs. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { dust, flyingGrains, mound } from '../../cast/things/grains.ts';
import { beatingHeart } from '../../cast/things/hearts.ts';
import { rocketLying } from '../../cast/things/rocket.ts';
import { risingSplash, smallSplash } from '../../cast/things/splashes.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue } from '../../stage/index.ts';
import { Kid_Bodies, Kid_Bodies_Stand, Shad } from './friends.ts';
import { Pelko1b, Pelko_Arm_Loop, Pelko_Body_Spring, Pelko_Sit } from './hugging.ts';
import { Girl_normal, Girl_Surprised, girlBlink2, girlshock } from './mina.ts';
import { Boy_Normal, Boy_surprised, BoyWants, boyBlink1 } from './omar.ts';
import { HitAreaClip } from './tug.ts';
import { itFliesOff } from './words.ts';

/** The two and the rocket, as long as they wait for a tap. */
export const Hilight2 = clip({ space: [0, 5.2, 588.4, 413.7], rows: [
  { part: rocketLying, x: 111, y: 350.05, pin: [61.6, 52.5] },
  { part: Kid_Bodies, x: 350.6, y: 294.25, pin: [173.7, 59.9] },
  { part: Boy_Normal, x: 314.7, y: 185.15, pin: [125.7, 128.2] },
  { part: Girl_normal, x: 462.95, y: 124.3, pin: [125.5, 124.3] },
] });

/**
 * These places repeat those inside Hilight2, so nothing jumps when the group gives way to its
 * separate parts at frame 59. Page1Anim shifts the group by 717.2 - 294.2 = 423 and 495.55 - 209.4
 * = 286.15, and 350.6 + 423 = 773.6, 294.25 + 286.15 = 580.4. Whoever moves one must move the
 * other.
 */
const bodies = { x: 773.6, y: 580.4, pin: [173.7, 59.9] } as const;
/**
 * The heads follow the same sum: 314.7 + 423 = 737.7 for his, 462.95 + 423 = 885.95 for hers. They
 * serve both as the starting place and as the place to which the heads return in frames 63 to 66.
 */
const omarsHead = { x: 737.7, y: 471.3, pin: [125.7, 128.2] } as const, minasHead = { x: 885.95, y: 410.45, pin: [125.5, 124.3] } as const;
/**
 * Both children blink on these frames. The lids are placed on the page and not inside the heads,
 * so they fit only while the heads rest, from frame 66 until they tilt at 102.
 */
const twice = ['87-89', '92-94'] as const;
// sitting down, he leans back a little at first
const landing = { scale: [0.9838, 1], skew: [6.6244, 6.7617] } as const, seated = { scale: [1, 0.9759], skew: [0, 0], ease: 'in' } as const;
/**
 * The three hearts share part, frames and size, and appear with state3. Each row spreads this
 * first and sets its own x after it; the other way round, the 0 would win.
 */
const heart: Cue = { part: beatingHeart, on: '152-208', x: 0, scale: 0.8438 };
/** Dust flies to one side, first where the arm went down, then where he comes up. */
const flying = (from: number, to: number, again: number, there: number): Cue => ({
  part: dust, on: ['103-112', '124-135'], x: from, y: 656.65, pin: [20.7, 21.9], alpha: 0.5, moves: {
    '103-112': { x: to, y: 644.95, alpha: 0.2891, ease: 'out' },
    124: { x: again, y: 656.65, alpha: 0.5 }, '124-135': { x: there, y: 644.95, alpha: 0.2891, ease: 'in' },
  },
});

/**
 * Rows run from back to front, and their ranges must join without a gap: the group ends at 58 and
 * the separate parts begin at 59, the surprised heads follow at 61, and the standing bodies and
 * the seated Pelko at 124. The dust is absent from 113 to 123, so its jump from one place to the
 * other isn't seen. Pelko_Arm_Loop gets its frames one by one while he drops, and runs by itself
 * from 132. The sound labels and safetyState name the same frames as the scripts below, so shift
 * both together.
 */
export const Page1Anim = clip({
  frames: 209,
  space: [53, 233, 970.1, 490.9],
  labels: { state1: 0, state2: 59, sound_swipe: 96, sound_diveIn1: 117, sound_pelkoLaugh1: 139, state3: 152, safetyState: 195 },
  rows: [
    // Omar and Mina: at last he stands up and reaches for it
    { part: Kid_Bodies, on: '59-123', ...bodies, moves: { '121-123': { y: 585.4, scale: [1, 0.9591], ease: 'out' } } },
    { part: Kid_Bodies_Stand, on: '124-208', ...bodies },

    // Pelko springs up, sits down and hugs it
    { part: Shad, on: '124-208', x: 230.6, y: 669, pin: [75.3, 18.2], scale: 0.5533, moves: { '124-130': { x: 230.45, y: 669.05, pin: [75.2, 18.2], scale: 1.2356 } } },
    { part: Pelko_Sit, on: '124-208', x: 231.75, y: 638.3, pin: [161.9, 385.8], ...landing, moves: {
      '124-128': { y: 630.3, ease: 'out' }, '128-132': { x: 245.6, y: 672.8, pin: [161.8, 385.8], ...seated }, '132-135': { y: 672.05, scale: 1, ease: 'out' },
    } },
    { part: Pelko_Body_Spring, on: '121-123', x: 233.8, y: 689.15, pin: [82.2, 175.8], scale: [0.8816, 0.7013], moves: {
      '121-123': { y: 697.15, scale: [0.8816, 0.9388], ease: 'in' },
    } },
    { part: Pelko_Arm_Loop, on: '124-208', x: 182.1, y: 498.65, pin: [181, 534.5], ...landing, frame: 0, moves: {
      '124-128': { y: 490.65, ease: 'out' }, '128-132': { x: 179.2, y: 543.15, ...seated }, '132-135': { y: 539.2, scale: 1, ease: 'out' },
      125: { frame: 2 }, 126: { frame: 4 }, 127: { frame: 5 }, 128: { frame: 3 }, 129: { frame: 4 }, 130: { frame: 5 }, 131: { frame: 6 }, 132: { frame: 'runs' },
    } },
    { part: mound, on: '114-126', x: 231.7, y: 697.85, pin: [92.9, 26], alpha: 0, moves: { '114-121': { alpha: 1 }, '123-126': { alpha: 0 } } },
    { part: risingSplash, still: true, on: '120-126', x: 277.5, y: 714.25, pin: [40.5, 23.8] },
    { ...heart, x: 219.25, y: 296.35, pin: [67.2, 39], turn: -20.64 },
    { ...heart, x: 285.35, y: 294.95, pin: [67, 39.1], turn: -6.4428 },
    { ...heart, x: 325.9, y: 329.25, pin: [67, 39] },

    { part: rocketLying, on: '59-60', x: 534, y: 636.2, pin: [61.6, 52.5] },

    // their heads: they start, lean after the rocket, duck, and can't believe it
    { part: Boy_Normal, still: true, on: '59-60', ...omarsHead },
    { part: Boy_surprised, on: '61-123', ...omarsHead, moves: {
      '61-63': { x: 725.6, y: 475.3, ease: 'in' }, '63-66': { ...omarsHead, ease: 'out' }, 102: { x: 740.3, y: 470.65, turn: -5.9909 },
      '121-123': { y: 479, scale: [0.9993, 0.9637], turn: 0, skew: [-6.0567, -5.7586], ease: 'out' },
    } },
    { part: BoyWants, on: '124-208', x: 760.15, y: 380.05, pin: [123.4, 124.6] },
    { part: Girl_normal, still: true, on: '59-60', ...minasHead },
    { part: Girl_Surprised, on: '61-123', ...minasHead, moves: {
      '61-63': { x: 876.95, y: 417.45, ease: 'in' }, '63-66': { ...minasHead, ease: 'out' }, 102: { x: 888.5, y: 409.8, turn: -6.4817 },
      '121-123': { x: 888.45, y: 420.45, pin: [125.5, 124.4], scale: [0.9992, 0.9638], turn: 0, skew: [-6.5585, -6.0644], ease: 'out' },
    } },
    { part: girlshock, on: '124-208', x: 897.25, y: 410.25, pin: [125.7, 120.9] },

    // the green arm
    { part: Pelko1b, on: '61-102', x: 550.05, y: 687.3, pin: [126, 296.1], scale: [1, 1.3177], moves: {
      '61-66': { scale: 1, ease: 'out' }, '97-100': { scale: [1, 1.1047], ease: 'out' }, '100-102': { y: 687.25, scale: [1, 0.5879], ease: 'in' },
    } },
    { part: Hilight2, name: 'hlightClip', on: '0-58', x: 717.2, y: 495.55, pin: [294.2, 209.4] },
    { part: boyBlink1, on: twice, x: 681.7, y: 483.7, pin: [56.1, 35.3], scale: 1.0178 },
    { part: girlBlink2, on: twice, x: 826.75, y: 438.65, pin: [60, 29.7] },
    { part: flyingGrains, on: '59-74', x: 656.35, y: 548.35, scale: [0.7781, 1], skew: [0, 180] },
    { part: smallSplash, on: '103-111', x: 554.25, y: 692.15, pin: [34, 33.5] },
    flying(479.7, 415.4, 199.7, 125.4),
    flying(543.6, 612.5, 263.6, 322.5),
  ],
  scripts: {
    0: (scene) => {
      // The name has to match the one on the Hilight2 row, which is there on frame 0.
      const group = scene.find('hlightClip');
      // Holds the scene on frame 0. The tap leads to state2, which is frame 59, so the frames
      // between only keep the group's place.
      scene.stop();
      // The highlight is handed over as a function, not called here: PG_ReadOrHighlight decides
      // about running it.
      PG_ReadOrHighlight(() => highlight(group, 0), -2000);
      inviteTap(scene, 'state2', { pulsing: group });
    },
    // One frame before the arm stretches and then sinks, from 97 to 102.
    96: () => playSound('swipe'),
    // Sounds while the mound is still fading in, four frames before Pelko springs up at 121.
    117: () => playSound('diveIn1'),
    // Waits until he has settled; his last move as he sits down ends at 135.
    139: () => playSound('pelkoLaugh1'),
    195: endPage,
  },
});

/**
 * The animation is raised by 40, since its y is 285.1 and its pin 325.1. The first guide is 231.4
 * * 2.5618 = 592.8 wide and starts at 419.95, so it just spans Hilight2, which reaches from 423 to
 * 1011.4. The second lies round the sentence.
 */
export const Page1 = clip({ rows: [
  { part: Page1Anim, x: 315.3, y: 285.1, pin: [315.3, 325.1] },
  { part: HitAreaClip, x: 419.95, y: 250.4, scale: [2.5618, 1.3677] },
  ['#FFFFFF', itFliesOff],
  { part: HitAreaClip, x: 115, y: 32, scale: [3.904, 0.8208] },
] });
