/** What stands and shines on the show's stage: podiums, and two spotlights that circle. */
import { clip, drawing } from '../../stage/index.ts';
import { block, oval } from '../kit.ts';
import { shadow } from './shadows.ts';

/** Light on the floor round a podium. It is painted with it: so it stays there, however wide the window is. */
const pool = drawing([-190, -190, 380, 380], () => [[{ ring: [0, 0, 190], stops: [
  [0, 'rgba(255,221,160,0.8)'], [0.6, 'rgba(255,221,160,0.66)'], [0.73, 'rgba(255,217,160,0.32)'], [0.87, 'rgba(255,213,160,0.09)'], [1, 'rgba(255,213,160,0)'],
] }, oval(-190, -190, 380, 380)]]);
export const podium = drawing([-3.6, 0, 239.9, 154.6], () => {
  const top = (y: number) => oval(0, y, 236.3, 93.5);
  return [
    { part: pool, x: 118, y: 108, scale: [1, 0.42] },
    shadow(-3.6, 54, 239.9, 100.6),
    [{ line: [0, 0, 236, 0], stops: [[0, '#666666'], [1, '#333333']] }, top(55) + block(0, 46.7, 236.3, 101.7)],
    [{ line: [0, 0, 0, 93.5], stops: [[0, '#333333'], [1, '#666666']] }, top(0)],
  ];
});

/** White light on a plum curtain: any yellow in it would look like dust. */
export const spotlight = drawing([0, 0, 435, 435], () => [[{ ring: [217.5, 217.5, 219.3], stops: [
  [0, 'rgba(255,255,255,0.4)'], [0.5, 'rgba(255,255,255,0.38)'], [0.66, 'rgba(255,255,255,0.2)'], [0.8, 'rgba(255,255,255,0.03)'], [1, 'rgba(255,255,255,0)'],
] }, oval(0, 0, 435, 435)]]);
export const aimedSpotlight = drawing([-217.5, -217.5, 435, 435], () => [{ part: spotlight, pin: [217.5, 217.5] }]);
/** Both circle clockwise. */
export const spotlights = clip({ frames: 37, space: [-17.3, -65.2, 1041.3, 613.1], rows: [
  { part: aimedSpotlight, x: 721.3, y: 237.45, pin: [-85.2, 4.3], turn: 0, moves: { '0-36': { turn: 360 } } },
  { part: aimedSpotlight, x: 280.85, y: 249.7, pin: [80.7, -0.1], skew: [0, 180], turn: 0, moves: { '0-36': { turn: -360 } } },
] });
