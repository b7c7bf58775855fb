/** White flashes of a crash and of a wild spin: bursts, stars that fly to pieces, dust, streaks; and the shooting star. */
import { type Box, clip, drawing, flipBook, type Paint } from '../../stage/index.ts';
import { fit, hole, limb, oval, shape } from '../kit.ts';
import { star } from '../star.ts';

const white = '#FFFFFF';

/** Four thin tips, the sides between them drawn in. */
export const burst = drawing([-157.8, -175.4, 320.5, 356], () => [[white,
  'M-157.65 56.75Q-13.35 -15.65 -60.45 -175.35Q23.15 -14.55 162.75 -41.15Q34.45 11.55 60.55 180.55Q0.55 44.85 -157.65 56.75Z']]);

/** The tips of a star that has burst: how far out they begin, and how broad they are there. */
const tips = (from: number, broad: number) => Array.from({ length: 5 }, (_, i) => {
  const angle = (i * 2 * Math.PI) / 5, [x, y] = [Math.sin(angle), -Math.cos(angle)];
  return shape([[100 * x, 100 * y, 0], [from * x - broad * y, from * y + broad * x, 0], [from * x + broad * y, from * y - broad * x, 0]]);
}).join('');
const about = (x: number, y: number, w: number, h: number): Box => [x - w / 2, y - h / 2, w, h];
const starPage = (box: Box, outline: () => string) => [{ part: drawing(box, (): Paint[] => [[white, fit(outline(), ...box)]]) }];
export const burstingStar = clip({ frames: 11, space: [-505.1, -88.4, 422.3, 411.7], rows: flipBook(11, {
  0: starPage(about(-292.65, 111.2, 278.7, 247.7), () => star(0, 0, 100, 46, 6)),
  7: starPage(about(-292.65, 111.2, 278.7, 247.7), () => star(0, 0, 100, 46, 6) + hole(star(0, 0, 30, 27, 0))),
  8: starPage(about(-291.3, 110.3, 297.6, 265.7), () => tips(46, 21)),
  9: starPage(about(-294.4, 114.3, 353.7, 341.3), () => tips(62, 10)),
  10: starPage(about(-293.95, 117.4, 422.1, 411.7), () => tips(74, 4)),
}) });
/** The star flies off, turns once and bursts. */
export const thrownStar = clip({ frames: 11, space: [-641.9, 107.1, 398.2, 256.2], rows: [
  { part: burstingStar, x: -300.6, y: 156.75, pin: [-294, 117.4], scale: [0.3817, 0.3826], skew: [-4.0889, 0], turn: 0, moves: {
    '0-10': { x: -589.25, y: 318.35, scale: 0.3817, skew: [0, 0], turn: 360, ease: 'out' },
  } },
] });

/** A round puff, all bulges. */
const puff = () => [[0, 0, 16], [0, -9, 15], [9, -3, 13], [7, 8, 14], [-4, 9, 15], [-10, 1, 13], [-7, -7, 11]]
  .map(([x, y, size]) => oval(x! - size! / 2, y! - size! / 2, size!, size!)).join('');
export const whiteDust = drawing([-15.3, -16.9, 30.6, 33.9], () => [[white, fit(puff(), -15.3, -16.9, 30.6, 33.9)]]);
export const whirlingDust = clip({ frames: 10, space: [-20, -19.5, 39.6, 39.6], rows: [{ part: whiteDust, turn: 0, moves: { '0-9': { turn: -360 } } }] });
export const streak = drawing([0, 0, 34, 15.4], () => [[white, fit(limb([[0, 0, 1.4], [17, 6.6, 2.4], [34, 14, 1.4]]), 0, 0, 34, 15.4)]]);
