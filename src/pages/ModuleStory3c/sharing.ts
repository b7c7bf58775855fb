/** Pelko has all the grapes. Miss Rosa asks what friends do, everybody knows the answer, and Pelko shares. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { sparkling } from '../../cast/things/sparkles.ts';
import { lunchTable, lunchTableShadow } from '../../cast/things/tables.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue, type Move } from '../../stage/index.ts';
import { Kids2, Kids3, Kids4, Kids5 } from './boys.ts';
import { SpeetchBubble1, SpeetchBubble2, SpeetchBubble4 } from './bubbles.ts';
import { girl3, girlBlink1 } from './greta.ts';
import { leapingGrapes } from './leap.ts';
import { blink1, Pelko6, Pelko6copy, PelkoEyes, PelkoMouthOpen } from './pelko.ts';
import { GirlTeacher1, GirlTeacher2, GirlTeacher3, Teacher1, Teacher2 } from './rosa.ts';
import { sentences } from './words.ts';

/**
 * Three rows spread this place, and the last step of the hop ends on the same x 256.95 and y
 * 357.5. So Pelko6copy can take over on frame 676 without a jump; if he is moved, change the hop's
 * numbers too.
 */
const pelko = { x: 256.95, y: 357.5, pin: [135.8, 160.1] } as const;
/**
 * Shared by both Teacher1 rows, so nothing shifts on frame 39, when the named row follows the
 * unnamed one.
 */
const rosa = { x: 965.8, y: 259.25, pin: [158.2, 372.7] } as const;

/** Up he stretches, lands on bent knees, and stands: he and all that is laid over him. */
const hop = (up: Move, down: Move, home: Move): Cue['moves'] => ({
  '668-670': { scale: [1, 1.0399], ...up, ease: 'out' },
  '670-672': { scale: [1, 0.9495], skew: [3.6736, 0], ...down, ease: 'in' },
  '672-675': { scale: 1, skew: [0, 0], ...home, ease: 'out' },
});
/** Sparkles rise from a bowl and fade. */
const sparkles = (start: number, x: number, y: number, to: Move): Cue => {
  // Alpha and ease come after the spread, so they win over whatever the caller passes; only the
  // end position is the caller's to choose.
  const rise: Move = { ...to, alpha: 0, ease: 'out' };
  // The rise takes 12 frames, though the row lasts to the end. With start 674 and y 463.4 going to
  // 448.4, the sparkles climb 15 units over frames 674-686 and stay there with alpha 0 until 729.
  return { part: sparkling, on: `${start}-729`, x, y, pin: [210.2, 41.9], moves: { [`${start}-${start + 12}`]: rise } };
};

/**
 * Frame ranges include both ends, so 730 frames run from 0 to 729. Two changes of picture depend
 * on matching ranges. During 455-460 one pair of children fades out while the next fades in at the
 * same spot, so both rows need the same six frames. Between 675 and 676 there is a hard cut: the
 * boys, Greta, Miss Rosa and Pelko all change drawings at once, and moving that border in one row
 * alone would leave a gap or a double figure.
 */
export const Anim0 = clip({
  frames: 730,
  space: [40.3, -113.4, 1083.8, 795.7],
  labels: {
    state1: 0, state2: 39, state3: 49, speech_speech1: 55, state4: 261, speech_speech2: 266, state5: 414,
    state6: 434, speech_speech3: 438, sound_pelkoJump1: 670, sound_bling: 674, state7: 704, safetyState: 717,
  },
  rows: [
    lunchTableShadow,
    // three empty bowls: they look up at Miss Rosa, answer, turn to Pelko
    { part: GirlTeacher1, on: '0-260', x: 826.9, y: 439.05, pin: [82.8, 159.3] },
    { part: GirlTeacher2, on: '261-460', x: 824.9, y: 435.05, pin: [82.8, 159.3], moves: { '455-460': { alpha: 0 } } },
    { part: girlBlink1, on: ['71-73', '209-211'], x: 772.85, y: 353.5, pin: [78.5, 48.6] },
    { part: Kids5, on: '0-260', x: 563.15, y: 439.15, pin: [206.9, 170.1], still: true },
    { part: lunchTable, x: 156.6, y: 543.8, pin: [116.3, 134.3] },
    { part: Kids4, on: '261-460', x: 567.65, y: 438.65, pin: [206.9, 170.1], moves: { '455-460': { alpha: 0 } } },
    { part: Kids3, on: '455-675', x: 633.15, y: 447.15, pin: [206.9, 170.1], alpha: 0, blends: 'at once', moves: { '455-460': { alpha: 1 } } },
    { part: GirlTeacher3, on: '455-675', x: 832.9, y: 439.05, pin: [82.8, 159.3], alpha: 0, blends: 'at once', moves: { '455-460': { alpha: 1 } } },
    { part: Teacher1, on: '0-38', ...rosa },
    { part: Teacher1, name: 'teacher1Clip', on: '39-675', ...rosa },

    // three full ones
    { part: Kids2, on: '676-729', x: 611.55, y: 440.15, pin: [206.9, 170.1], still: true },
    { part: Teacher2, on: '676-729', x: 1021.15, y: 270.65, pin: [102.9, 384.1] },
    { part: girl3, on: '676-729', x: 786.95, y: 443.45, pin: [127.7, 195.9], still: true },

    { part: Pelko6copy, on: '676-729', ...pelko },
    { part: Pelko6, name: 'pelkoClip', on: '414-675', ...pelko, moves: hop({ y: 345.95 }, { x: 274.5, y: 372.65 }, { x: 256.95, y: 357.5 }) },
    { part: Pelko6, on: '0-413', ...pelko },
    { part: PelkoEyes, x: 301.35, y: 346, pin: [38.8, 14.9], moves: {
      266: { x: 304.8, y: 353.5, pin: [38.7, 14.9], turn: -0.9775 },
      636: { x: 296.8, y: 364.5 },
      ...hop({ y: 353.3, pin: [38.7, 15], turn: 0, skew: [-0.94, -1.0168] },
        { x: 313.95, y: 379.25, pin: [38.7, 14.9], scale: [1.001, 0.9484], skew: [2.6457, -0.925] }, { x: 302.8, y: 361.5, turn: -0.9775 }),
    } },
    { part: blink1, on: ['22-24', '53-55', '160-162', '500-503', '636-639', '668-675'], x: 289.7, y: 358.95, pin: [55.9, 38.4],
      moves: hop({ y: 347.5 }, { x: 307.15, y: 374.05 }, { x: 289.7, y: 358.95 }) },
    { part: PelkoMouthOpen, on: ['435-635', '668-729'], x: 305.15, y: 406.65, pin: [30.4, 15.1],
      moves: hop({ y: 397.05 }, { x: 319.75, y: 419.2 }, { x: 305.15, y: 406.65 }) },
    { part: leapingGrapes, on: '668-681' },

    sparkles(674, 559.6, 463.4, { y: 448.4 }),
    sparkles(676, 684.6, 468.4, { x: 679.6, y: 448.4 }),
    { part: SpeetchBubble1, on: '49-253', x: 884.5, y: 58.75, pin: [401.9, 50.6], alpha: 0, moves: {
      '49-54': { x: 871.5, y: 76.75, alpha: 1, ease: 'out' }, '248-253': { alpha: 0 },
    } },
    sparkles(678, 824.6, 473.4, { y: 458.4 }),
    { part: SpeetchBubble4, on: '261-412', x: 598.5, y: 269.6, pin: [206, 205.8], alpha: 0, moves: { '261-266': { alpha: 1 }, '407-412': { alpha: 0 } } },
    { part: SpeetchBubble2, on: '434-634', x: 290.55, y: 319.05, pin: [48, 168], alpha: 0, moves: {
      '434-438': { x: 300.55, y: 309.05, alpha: 1, ease: 'out' }, '630-634': { alpha: 0 },
    } },
  ],
  scripts: {
    // The row named teacher1Clip begins on this very frame, so the name is there to be found;
    // starting the row later would break the lookup.
    39: (scene) => {
      const teacher = scene.find('teacher1Clip');
      scene.stop();
      // The highlight is wrapped in a function and handed over, so it is PG_ReadOrHighlight that
      // decides when it runs. On frame 414 the highlight is called directly.
      PG_ReadOrHighlight(() => highlight(teacher, 0), -3000);
      // The label state3 is frame 49, where Miss Rosa's bubble starts to appear. The label is
      // passed as a string, so renaming it means changing it here as well.
      inviteTap(scene, 'state3', { tap: teacher, again: true });
    },
    // Her bubble reaches full alpha on frame 54, and the voice starts one frame later. The label
    // speech_speech1 holds the same number, so move both together.
    55: () => playSound('speech1'),
    266: () => playSound('speech2'),
    // The children's bubble has faded by 412, so the scene halts with no bubble showing. Pelko is
    // in an unnamed row up to 413 and in the named one from here on, which is why the lookup works
    // on this frame.
    414: (scene) => {
      const hero = scene.find('pelkoClip');
      scene.stop();
      highlight(hero, 6.5);
      // The label state6 is frame 434, the first frame of Pelko's bubble; his open mouth follows
      // on 435.
      inviteTap(scene, 'state6', { tap: hero, again: true });
    },
    // The voice begins as the bubble comes to rest, and the mouth stays open until 635, one frame
    // after the bubble has gone.
    438: () => playSound('speech3'),
    670: () => playSound('pelkoJump1'),
    // The first sparkles start on this same frame, and the others follow on 676 and 678.
    674: () => playSound('bling'),
    717: endPage,
  },
});

/**
 * The sentences come first and so lie beneath the scene. Where x and y equal the pin, as here, the
 * part keeps its own coordinates.
 */
export const Page0 = clip({ space: [40.3, -6.4, 991.3, 688.7], rows: [
  ['#555245', sentences],
  { part: Anim0, x: 275.8, y: 170.1, pin: [275.8, 170.1] },
] });
export const ModuleStory3c = clip({ rows: [{ part: Page0, x: 521.8, y: 329.1, pin: [521.8, 329.1] }] });
