/*
 * Builds the title page from three pictures and the waving hero. His blink lies inside ShipAnim
 * and his bobbing around it in PelkoBob, each with its own length, 105 and 80 frames, so that the
 * blink isn't tied to one height. Page0 joins him with the tap area and the start button, whose
 * tap calls HA_ModuleStory1a.
 */
import { HA_ModuleStory1a } from '../../bridge/index.ts';
import { shape } from '../../cast/kit.ts';
import { wavingBlink, wavingFromShip } from '../../cast/pelko/index.ts';
import { guide } from '../../cast/things/guide.ts';
import { type Clip, clip, mounted, picture } from '../../stage/index.ts';

export const stars = picture('stars.png', 1024, 768);
export const startBtn = picture('startBtn.png', 255, 116);
export const title = picture('title.png', 548, 430);

/** Round Pelko. */
export const HitAreaClip = guide([0, 0, 223, 359.8]);

/** He blinks every three and a half seconds. */
export const ShipAnim = clip({
  frames: 105,
  space: [0, -7, 395.6, 410.6],
  rows: [
    { part: wavingFromShip, x: 0, y: 0 },
    { part: wavingBlink, on: '74-77', x: 195.65, y: 129.05, pin: [38.4, 22.4] },
  ],
});

/**
 * He rises 20 units and sinks again, slow at both ends and quickest halfway. The last move ends on
 * the first y, 688.15, so the loop closes without a jump.
 */
export const PelkoBob = clip({
  frames: 80,
  space: [688.4, 459.4, 395.6, 430.6],
  labels: { alien: 0 },
  rows: [{ part: ShipAnim, x: 803.2, y: 688.15, pin: [114.8, 201.8], moves: {
    '0-19': { y: 678.4, ease: 'in' }, '19-39': { y: 668.15, ease: 'out' },
    '39-59': { y: 678.15, ease: 'in' }, '59-79': { y: 688.15, ease: 'out' },
  } }],
});

export const startButton: Clip = { ...mounted(startBtn, -132, -57.55), scripts: { 0: (button) => { button.whenTapped = HA_ModuleStory1a; } } };

export const Page0 = clip({
  space: [384.9, 461.4, 643.9, 410.6],
  rows: [
    { part: PelkoBob, x: -23.15, y: -8, pin: [32, 10] },
    { part: HitAreaClip, x: 633.25, y: 468.3, scale: [1.7599, 0.9382] },
    { part: startButton, x: 516.9, y: 595.7 },
  ],
});

// The ship stands behind a hill: an upright window goes on below, and would show it cut off.
const hill = shape([[500, 769, 0], [610, 761], [730, 752], [835, 749], [940, 752], [1030, 761], [1120, 769, 0]]);
const dusk = { line: [0, 749, 0, 768], stops: [[0, '#35427F'], [1, '#1D2551']] } as const;
/**
 * The hill must stay the last row to cover the ship. The stars' shift of 5 is matched in
 * ModuleTitleBg, which starts at -393 instead of -388: change both together.
 */
export const ModuleTitle = clip({
  frames: 2,
  rows: [
    { part: stars, x: 5, y: 0 }, { part: title, x: 259, y: 87 }, { part: Page0, x: 0, y: 0 },
    [dusk, hill],
  ],
});
