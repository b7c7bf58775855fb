/** Miss Rosa asks, Pelko answers, and the others look from one to the other. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { gaze } from '../../cast/children/face.ts';
import { SpeetchBubble1, SpeetchBubble2, SpeetchBubble3 } from '../../cast/lunch/bubbles.ts';
import { Glasses_Kid_Concerned_Blink_Up, Glasses_Kid_Concerned_Blink_Up_Broken, Glasses_Kid_Concerned_Glasses } from '../../cast/lunch/kenWorried.ts';
import { Boy01_Concerned_BlinkUP } from '../../cast/lunch/omarWorried.ts';
import { Pelko6, pelko_mouth7 } from '../../cast/lunch/pelkoWithGrapes.ts';
import { GirlTeacher1, Teacher4 } from '../../cast/lunch/rosa.ts';
import { Boy01_Blink, Boy01_Eyes, Girl_Eyes, Girl_Eyes_Blink, Glasses_Kid_Blinks, Glasses_Kid_Eyes, gretasLids } from '../../cast/lunch/wanderingEyes.ts';
import { grapesOnFloor, lastGrapes } from '../../cast/things/grapes.ts';
import { playSound } from '../../sound/index.ts';
import { type Cue, clip, type Pair } from '../../stage/index.ts';

/**
 * The pupils move by themselves from 193, the frame of state4, to the last frame. The lids are
 * down on 213-215 and 334-336, and looks moves the pupils on 216 and 337, the first frames after
 * each blink. The eyes therefore open on a new direction without any glide; shift a blink and its
 * jump has to go with it.
 */
const eyesMove: Cue['on'] = '193-483', lids: Cue['on'] = ['213-215', '334-336'];
/** A pupil that looks up at Miss Rosa, then at Pelko, then up again. */
const looks = ([x, y]: Pair, [u, v]: Pair, scale: Pair, skew: Pair): Cue => ({ ...gaze({ x, y, scale, skew }), on: eyesMove, moves: { 216: { x: u, y: v }, 337: { x, y } } });

/**
 * Shown twice in Anim5, unnamed on 0-16 and as teacherClip from 17, always from this one place so
 * that she does not jump.
 */
const rosa: Cue = { part: Teacher4, x: 965.8, y: 259.25, pin: [158.2, 372.7] };
/**
 * Where each child's eyes sit. The whites and the lids both spread these values, so the lids cover
 * the eyes exactly; the pupils get points of their own through looks.
 */
const omars = { x: 465.95, y: 359.85, pin: [96.9, 51.1] } as const, kens = { x: 638.65, y: 348.35, pin: [61.1, 34.3] } as const, gretas = { x: 779.45, y: 359.55, pin: [74.3, 48.5] } as const;

/**
 * Three turns of speech follow one another: bubbles on 24-192, 206-306 and 321-454, with the
 * voices starting at 25, 194 and 308. At 216 the pupils go to Pelko and at 337 back to Miss Rosa;
 * Omar's left one goes from 492.85 to 463.85 and returns. For each child the rows run whites,
 * pupils, lids, as later rows cover earlier ones, and Ken's glasses come after his lids. At 193
 * his whole picture gives way to one with separate eyes and glasses.
 */
export const Anim5 = clip({
  frames: 484,
  space: [131.6, -6, 900, 699.2],
  labels: { state1: 0, state2: 17, state3: 24, state4: 193, speech_speech2: 194, state5: 307, speech_speech3: 308, state6: 457, safetyState: 473 },
  rows: [
    { part: grapesOnFloor, x: 335.3, y: 647.65, pin: [111.3, 45.5] },
    { part: lastGrapes, x: 140.9, y: 416.25 },

    { part: GirlTeacher1, x: 826.9, y: 439.05, pin: [82.8, 159.3] },
    { part: Girl_Eyes, on: eyesMove, ...gretas },
    looks([761.05, 339.55], [734.55, 350.1], [1.0424, 1.293], [-17.2687, 161.2149]),
    looks([798.35, 330.1], [773.9, 341.85], [1.0422, 1.2931], [-16.4318, -14.9127]),
    { part: Girl_Eyes_Blink, on: lids, ...gretas, tint: ['#F5CA94', 1] },
    { part: gretasLids, on: lids, ...gretas },

    { part: Glasses_Kid_Concerned_Blink_Up, on: '0-192', x: 595.9, y: 453.3, pin: [116.8, 189.5], still: true },
    { part: Glasses_Kid_Concerned_Blink_Up_Broken, on: eyesMove, x: 479.1, y: 263.8, still: true },
    { part: Glasses_Kid_Eyes, on: eyesMove, ...kens },
    looks([634.3, 325.6], [606.25, 337.5], [0.997, 1.2369], [-5.0095, 173.4662]),
    looks([665.6, 318.9], [649.6, 331.75], [0.8894, 1.2367], [-13.8519, -12.3263]),
    { part: Glasses_Kid_Blinks, on: lids, ...kens },
    { part: Glasses_Kid_Concerned_Glasses, on: eyesMove, x: 615.7, y: 352.35, pin: [92.5, 39.1], turn: -11.2167 },

    { part: Boy01_Concerned_BlinkUP, x: 467, y: 454.05, pin: [117.8, 188.8], still: true },
    { part: Boy01_Eyes, on: eyesMove, ...omars },
    looks([492.85, 329.9], [463.85, 343.4], [1.0207, 1.266], [-10.7557, 167.7189]),
    looks([526.15, 318.9], [512.15, 331.4], [0.9104, 1.2661], [-15.1222, -13.5974]),
    { part: Boy01_Blink, on: lids, ...omars, scale: 0.998, moves: { 334: { scale: 1 } } },

    { part: Pelko6, x: 311, y: 467.55, pin: [135.8, 160.1] },
    { ...rosa, on: '0-16' }, { ...rosa, name: 'teacherClip', on: '17-483' },
    { part: pelko_mouth7, on: '206-301', x: 328.05, y: 395.45, pin: [30.4, 15], scale: [1.1698, 1.4524], skew: [-5.9993, 174.0012] },

    { part: SpeetchBubble1, on: '24-192', x: 479.6, y: 16.15, alpha: 0, moves: { '24-29': { x: 469.6, y: 26.15, alpha: 1, ease: 'out' }, '189-192': { alpha: 0 } } },
    { part: SpeetchBubble2, on: '206-306', x: 280.55, y: 329.05, pin: [48, 168], alpha: 0, moves: { '206-210': { x: 300.55, y: 309.05, alpha: 1, ease: 'out' }, '302-306': { alpha: 0 } } },
    { part: SpeetchBubble3, on: '321-454', x: 882.9, y: 23.7, pin: [339.4, 7.6], alpha: 0, moves: { '321-325': { x: 872.9, y: 33.7, alpha: 1, ease: 'out' }, '449-454': { alpha: 0 } } },
  ],
  scripts: {
    // The page waits here for a tap on Miss Rosa, which leads to state3 at 24, where her first
    // bubble appears. teacherClip bears its name only from 17 on, so no earlier script could ask
    // for it.
    17: (scene) => {
      const teacher = scene.find('teacherClip');
      scene.stop();
      PG_ReadOrHighlight(() => highlight(teacher, 0));
      inviteTap(scene, 'state3', { tap: teacher, says: 'goto' });
    },
    25: () => playSound('speech1'),
    // Twelve frames ahead of Pelko's bubble and mouth, which both begin at 206. The label
    // speech_speech2 marks this same frame.
    194: () => playSound('speech2'),
    // Thirteen frames before the third bubble, and on the frame of speech_speech3; keep label and
    // script together.
    308: () => playSound('speech3'),
    473: endPage,
  },
});
