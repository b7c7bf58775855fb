/** Mina has seen that Pelko is sad. Tap her: she asks, he answers, and she knows what to do. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { playSound } from '../../sound/index.ts';
import { clip, type Cue } from '../../stage/index.ts';
import { speech1_1, speech2_1, speech3_1 } from './bubbles.ts';
import { GirlSpeak1, girl } from './mina.ts';
import { PelkoListen1, PelkoSpeak } from './pelkoTalks.ts';

/**
 * Frames count from 0 to 429. At any of them one drawing of Mina and one of Pelko is shown: girl
 * fills the gaps of minaSpeaks, PelkoListen1 those of pelkoSpeaks. A changed border must be
 * changed in the bubbles, labels, moves and sounds as well, or somebody is missing or doubled.
 */
const minaSpeaks: Cue['on'] = ['26-128', '204-429'], pelkoSpeaks: Cue['on'] = '129-203';

export const SpeechSequence = clip({
  frames: 430,
  labels: { state1: 0, state2: 10, state3: 26, speech_speech1: 31, speech_speech2: 129, speech_speech3: 204, state4: 404, safetyState: 421 },
  rows: [
    { part: PelkoListen1, on: ['0-128', '204-429'], x: 549.45, y: 260.75, pin: [113.4, 155.6] },
    { part: PelkoSpeak, on: pelkoSpeaks, x: 539.05, y: 237.1, pin: [162.8, 215.6] },
    { part: girl, name: 'girlClip', on: ['0-25', pelkoSpeaks], x: 193.5, y: 161.2, pin: [135.5, 161.2] },
    { part: GirlSpeak1, on: minaSpeaks, x: 178.95, y: 178, pin: [129.6, 201.3] },

    { part: speech1_1, on: '26-128', x: 493.75, y: 29.4, pin: [239.6, 102.6], alpha: 0, moves: { '26-30': { x: 508.75, y: 14.4, alpha: 1, ease: 'out' } } },
    { part: speech2_1, on: pelkoSpeaks, x: 409.95, y: 43.05, pin: [157.5, 90.7], alpha: 0, moves: { '129-133': { x: 399.95, y: 33.05, alpha: 1, ease: 'out' } } },
    { part: speech3_1, on: '204-429', x: 397.75, y: -22.4, alpha: 0, moves: { '204-208': { x: 407.75, y: -32.4, alpha: 1, ease: 'out' } } },
  ],
  scripts: {
    0: (scene) => inviteTap(scene, 'state3', { pulsing: scene.find('girlClip') }),
    // Holds the scene on the last frame before Mina speaks; state3, given to inviteTap at frame 0,
    // is the very next one.
    25: (scene) => {
      const mina = scene.find('girlClip');
      scene.stop();
      PG_ReadOrHighlight(() => highlight(mina, -24.45), -2000);
    },
    // The bubble begins at 26 and has arrived by 30, so her voice starts once it is fully there.
    // The other two sounds start together with their bubbles.
    31: () => playSound('speech1'),
    129: () => playSound('speech2'),
    204: () => playSound('speech3'),
    421: endPage,
  },
});
