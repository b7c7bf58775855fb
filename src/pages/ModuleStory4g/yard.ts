/** What stands in the yard at the end of the day: the ship with its dome, the school with its door, one cloud. */
import { runningShadow } from '../../cast/pelko/index.ts';
import { block, limb, oval, shape } from '../../cast/kit.ts';
import { dome } from '../../cast/places/dome.ts';
import { door, openDoor, school } from '../../cast/places/school.ts';
import { gliding, shutShip } from '../../cast/places/ship.ts';
import { type Box, type Clip, clip, drawing, flipBook, inPlace, mounted, picture } from '../../stage/index.ts';
import { pelkoBounce1 } from './run.ts';
import { shaded } from './shade.ts';
import { wavesBack } from './wavingBack.ts';

export const Pelko_Ship_New = inPlace(shutShip, 97.2, 70.4);
export const Ship1 = drawing([-28.3, -87.8, 194.5, 147.7], () => [{ part: Pelko_Ship_New, x: 68.9, y: -10.45, pin: [97.2, 70.4] }]);
const hovering = gliding(Pelko_Ship_New);
export const spaceship: Clip = { ...hovering, rows: () => [...hovering.rows(), { ...wavesBack, x: 2.2, y: 26.05, moves: {
  '0-9': { x: 67.2, ease: 'in' }, '9-19': { x: 132.2, ease: 'out' }, '19-29': { x: 67.4, ease: 'in' }, '29-39': { x: 4.4, ease: 'out' },
} }] };

const glass: Box = [-66.8, -64, 126, 134];
export const GlassOpen = clip({ frames: 23, space: glass, rows: flipBook(23, dome) });
export const GlassClose = clip({ frames: 22, space: glass, rows: flipBook(22, [...dome].reverse()) });
/** Shut for good: no seam is left. */
export const GlassClose2 = drawing(glass, () => dome[0]!.slice(0, -1));

/** Open or shut, it is as dark as the front that it belongs to. */
export const Door_Open = drawing([0, 0, 54.1, 93.7], () => [{ part: openDoor, x: 27, y: 46.9, pin: [27, 46.9] }, ['rgba(0,0,0,0.155)', door()]]);
export const runShadow = inPlace(runningShadow, 21.8, 4);
/** Inside the lamps are lit: through the open door somebody is seen coming. */
const doorway = drawing([0, 0, 54.1, 93.7], () => [[{ line: [0, 0, 0, 93.7], stops: [[0, '#FFD98A'], [1, '#FFF1C4']] }, door()]]);
const behindTheFrame = shape([[0, 0, 16], [50, 0, 0], [50, 93.7, 0], [0, 93.7, 0]]);
export const lamplight = clip({ frames: 43, space: [0, 0, 54.1, 93.7], rows: [
  { part: doorway },
  { part: pelkoBounce1, on: '2-8', inside: behindTheFrame, tint: ['#C98F3C', 0.3], x: 58, y: 50, pin: [49.9, 56.9], skew: [0, 180], scale: 0.8, moves: {
    '2-9': { x: 4.2, y: 46.4, scale: 1 },
  } },
] });
/** One of the windows stands open: the room shines through its wing, and above and below it. The clock is lit, too: it is five. */
export const litWindows = drawing([104, 66, 144, 133], () => {
  const panes = [104, 125.5, 156, 177.5, 229.5].map((x) => block(x, 140, x + 18.5, 168, 2) + block(x, 171, x + 18.5, 199, 2)).join('');
  const open = shape([[211, 146, 0], [223, 150, 0], [223, 186.3, 0], [211, 190.3, 0]])
    + shape([[208, 140, 0], [226.5, 140, 2], [226.5, 146, 0]]) + shape([[208, 196.3, 0], [226.5, 190.3, 0], [226.5, 199, 2], [208, 199, 2]]);
  return [
    [{ line: [0, 140, 0, 199], stops: [[0, '#FFE9AE'], [1, '#FFD27D']] }, panes + open + oval(157, 66, 38.2, 38.2)],
    ['#A1977E', limb([[176.1, 72, 3.6], [176.1, 85.1, 3.6]]) + limb([[176.1, 85.1, 3.6], [180.6, 92.9, 3.6]])],
  ];
});
export const schoolAfternoon = drawing([0, 0, 417.1, 332.6], () => [{ part: school, name: 'ikNode_1', x: 208.6, y: 166.3, pin: [208.6, 166.3] }]);

export const cloudMedium = picture('cloudMedium.png', 165, 92);
export const cloudCache = mounted(cloudMedium);
export const Cloud = drawing([-85.5, -47, 165, 92], () => [{ part: cloudCache, x: -3, y: -1, pin: [82.5, 46] }]);

export const AfternoonBG = picture('AfternoonBG.jpg', 1024, 768);
export const Background = drawing([0, 0, 1024, 768], () => [{ part: AfternoonBG }, { part: schoolAfternoon, x: 752.05, y: 406.4, pin: [208.6, 166.3], tint: shaded }]);
