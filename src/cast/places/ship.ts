/** The ship in which Pelko comes and goes: open, and with its dome shut. He himself sits in `pelko/cockpit.ts`. */
import { type Clip, clip, type Cue, drawing, type Paint } from '../../stage/index.ts';
import { at, fit, hole, oval, shape } from '../kit.ts';
import { glow, higherHalfBubble } from '../pelko/helmet.ts';
import { floorShadow } from '../things/shadows.ts';
import { carry, dome } from './dome.ts';

const hull = (): Paint[] => [
  ['#BAB6A0', at(oval(0, 0, 30, 14, 0.3), 60, 133.8) + at(oval(0, 0, 30, 14, 0.3), 146, 133.8)],
  ['#6F797F', shape([[21, 105, 2], [174, 105, 2], [172, 113], [152, 129.5], [101, 135], [50, 129.5], [23, 113]])],
  ['#C2D4DE', fit(shape([[2, 113], [12, 104], [38, 94], [68, 88.5], [101, 87], [136, 88.5], [160, 94], [184, 104], [192, 113], [182, 121], [150, 125], [98, 127],
    [46, 125], [12, 121]]), 0, 88.5, 194.5, 38) + hole([[30, 109, -16], [62, 113.6, -6], [97.2, 115, 0], [132.4, 113.6, 6], [164.4, 109, 16]]
    .map(([x, y, turn]) => at(oval(0, 0, 13, 6.6), x!, y!, turn)).join(''))],
];
/** The open ship: there is room for one. */
export const openShip = drawing([0, 88.5, 194.5, 52.3], () => [...hull(), ['#ABBAC3', oval(65, 89, 73, 8.6, 0.1)]]);

const closed = (...glass: Cue[]): Clip => drawing([0, -7, 194.5, 147.8], () => [...hull(), ...glass]);
const [inner, sheen, rim, pane] = carry(dome[0]!, 102.15, 57) as [Cue, Cue, Cue, Cue];
export const shutShip = closed(inner, sheen, rim, pane);
/** As Pelko painted it in his book, with a dome that glows twice. */
export const paintedShip = closed(inner, sheen, rim,
  { part: higherHalfBubble, x: 101.35, y: 71.5, pin: [164.2, 151.3], scale: [0.2736, 0.3755], skew: [-13.14, -16.4103], shadow: glow });

/** A ship in flight glides from side to side. */
export const gliding = (ship: Clip): Clip => clip({
  frames: 40,
  space: [-98.6, -77.4, 324.4, 147.7],
  rows: [{ part: ship, x: -1.45, y: -0.05, pin: [97.2, 70.4], moves: {
    '0-9': { x: 63.55, ease: 'in' }, '9-19': { x: 128.55, ease: 'out' },
    '19-29': { x: 63.75, ease: 'in' }, '29-39': { x: 0.75, ease: 'out' },
  } }],
});
/** What lies on the ground under the landed ship. */
export const shipShadow = floorShadow(182.7, 17.4);
