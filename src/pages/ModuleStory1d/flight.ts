/** A tap sends Pelko off: he flies right into the game. It stops, and nobody says a word. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { skippingGame } from '../../cast/skipping/game.ts';
import { playSound } from '../../sound/index.ts';
import { clip, picture } from '../../stage/index.ts';
import { pelkuPos2, speechBubble } from './greeting.ts';
import { pelkoAnimation1 } from './pelko.ts';
import { boyShadows, skippingStop } from './silence.ts';
import { sentences } from './words.ts';

export const skippingAnimation = skippingGame(boyShadows);

/**
 * Up to frame 110 he is the bobbing clip, from 111 the greeting figure. The running game and the
 * stopped one share place and pin, so that they can fade into each other from 138 to 144 without a
 * shift.
 */
export const Anim = clip({
  frames: 193,
  labels: { state1: 0, state2: 82, state3: 97, speech_speech1: 132, state4: 184, state5: 192 },
  rows: [
    // he comes from behind the others, and stays behind them
    { part: pelkuPos2, on: '111-192', x: 480.2, y: 232.45, pin: [117.8, 174], moves: { '111-127': { x: 758.3, y: 342.5, ease: 'out' } } },
    { part: pelkoAnimation1, name: 'pelkoClip', on: '0-110', x: -44.95, y: 328.7, pin: [-4.5, -159.8], moves: { '97-110': { x: 334.3, y: 248.8, ease: 'in' } } },

    { part: skippingAnimation, on: '0-144', x: 266.5, y: 280.1, pin: [210.9, 140.5], moves: { '138-144': { alpha: 0 } } },
    { part: skippingStop, on: '138-192', x: 266.5, y: 280.1, pin: [210.9, 140.5], alpha: 0, blends: 'at once', moves: { '138-144': { alpha: 1 } } },

    { part: speechBubble, on: '132-183', x: 723.3, y: 193.55, alpha: 0, moves: {
      '132-136': { x: 703.3, y: 179.55, alpha: 1, ease: 'out' }, '178-183': { alpha: 0, ease: 'out' },
    } },
  ],
  scripts: {
    // The tap is open from the first frame. It leads to state3, frame 97, where the flight begins,
    // so an early tap passes over the stop at 82. The name has to match the row above.
    0: (scene) => inviteTap(scene, 'state3', { pulsing: scene.find('pelkoClip') }),
    // Nobody has tapped yet: the scene stands here until somebody does.
    82: (scene) => {
      const hero = scene.find('pelkoClip');
      scene.stop();
      // The negative number counts back from the end of the recording, in milliseconds: he is
      // highlighted four seconds before it is over.
      PG_ReadOrHighlight(() => highlight(hero, -67), -4000);
    },
    100: () => playSound('hover1'),
    127: (scene) => inviteTap(scene, 'state5'), // whoever has seen enough may turn the page
    132: () => playSound('speech1'),
    192: (scene) => {
      // Cleared first, so that a late tap does not lead here again while the page is ending.
      scene.whenTapped = undefined;
      endPage(scene);
    },
  },
});

/**
 * One guide serves three places. The pin 122, 178.9 is its middle; without a pin, the last one
 * starts at its corner and is about 832 wide and 180 high.
 */
export const hitter = guide([0, 0, 243.9, 357.9]);
export const Page0 = clip({ space: [8.8, 31, 1007.9, 695.5], rows: [
  { part: Anim, x: 519.6, y: 425.1, pin: [372.2, 267.1] },
  { part: hitter, x: 882.75, y: 440.5, pin: [122, 178.9], scale: [1.0984, 1.235] },
  { part: hitter, x: 142.75, y: 440.5, pin: [122, 178.9], scale: [1.0984, 1.235] },
  ['#FFFFFF', sentences],
  { part: hitter, x: 115, y: 32, scale: [3.4116, 0.5025] },
] });

export const ModuleStory1dBg = picture('ModuleStory1dBg.jpg', 1024, 768);
/**
 * Page0 moves by 558.65 - 567.4 = -8.75, which brings its left edge from 8.8 to the edge of the
 * stage.
 */
export const ModuleStory1d = clip({ rows: [
  { part: ModuleStory1dBg, y: -810 }, // above the stage, out of sight
  { part: Page0, x: 558.65, y: 494.9, pin: [567.4, 494.9] },
] });
