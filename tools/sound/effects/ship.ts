/** Pelko's ship and the planet it comes from. */
import { room, sparkle, spring, steam, thump, whoosh } from './pieces.ts';
import { air, type Line, line, mix, struck, tone } from './synth.ts';

/** A soft hum with a slow throb, never a roar. */
const engine = (last: number, pitch: Line, level: Line) => mix(
  [0, tone({ last, pitch, level, tint: [1, 0.5, 0.35, 0.15, 0.12, 0.06] })],
  [0, tone({ last, pitch: (t) => 1.007 * line(pitch)(t), level, tint: [0.8, 0.5, 0.3, 0.15] })],
  [0, air({ last, pitch: (t) => 5 * line(pitch)(t), focus: 1.2, level: (t) => line(level)(t) * (0.8 + 0.16 * Math.sin(2 * Math.PI * 9 * t)) })],
);

export function landing() {
  // A function instead of a text, so that the throb of 7 percent can be laid over it. The engine
  // takes either, as it passes its pitch through line().
  const sinking = line('0:420 1.3:330 3:190 3.7:120 3.9:80');
  // The thump comes at 3.78, while the hum is dying away until 3.9, so that no gap opens before
  // the ship touches down.
  return room(mix(
    [0, engine(3.9, (t) => sinking(t) * (1 + 0.07 * Math.sin(2 * Math.PI * 1.9 * t)), '0:0 1.3:0.25 3.2:0.7 3.75:0.5 3.9:0')],
    [3.78, thump({ pitch: 68, last: 0.45 }), 1.6],
    [3.82, steam({ last: 0.6 }), 0.3],
    [3.98, spring({ last: 0.38, from: 130, to: 185, wobble: 0.2 }), 0.3],
  ));
}

/**
 * The whoosh is loudest at 0.3 + 2 * 0.35, one second in, when the engine has passed 190 and
 * begins its long climb to 620.
 */
export const takeOff = () => room(mix(
  [0, thump({ pitch: 85 }), 0.8],
  [0, steam({ last: 0.7 }), 0.4],
  [0.05, engine(3, '0:90 0.8:190 3:620', '0:0 0.15:0.8 1.4:0.6 3:0')],
  [0.3, whoosh({ last: 2, low: 400, high: 3200, top: 0.35 }), 0.5],
));

/**
 * Pitch and loudness of the engine peak together at 0.7, and the whoosh follows at 0.75: this is
 * the moment of passing.
 */
export const flyPast = () => room(mix([0, engine(1.6, '0:300 0.7:420 1.6:190', '0:0 0.7:0.8 1.6:0')], [0.1, whoosh({ last: 1.3, low: 500, high: 2800 }), 0.6]));

/**
 * The click and the thump fall at 0.42, before the rising air has quite faded at 0.45, so they
 * sound like its end.
 */
export const dome = () => room(mix(
  [0, air({ last: 0.45, pitch: '0:700 0.45:2600', focus: 5, level: '0:0 0.3:1 0.45:0' }), 1.6],
  [0.42, struck({ pitch: 1180, modes: '1:1:0.09 2.3:0.5:0.05 4.1:0.3:0.03', click: 0.1 }), 0.5],
  [0.42, thump({ pitch: 140, last: 0.15 }), 0.35],
));

/**
 * The pitch sways by 2 percent about three times a second, as 20 is in radians. The room is 30
 * instead of the usual 12.
 */
export const planet = () => room(mix(
  [0, tone({ last: 1.7, pitch: (t) => 220 * (1 + 0.02 * Math.sin(20 * t)), level: '0:0 0.3:0.4 1.7:0', tint: [1, 0.3, 0.5, 0.1] })],
  [0.1, sparkle({ pitches: [1047, 1319, 1568, 2093, 2489], every: 0.13 }), 0.4],
), 30);
