/** The ship in which Pelko comes and goes: its hull, the ship with its dome shut, and he himself as he sits in it. */
import { type Clip, clip, drawing, type Paint, type Part } from '../stage/index.ts';
import { carry, dome } from './dome.ts';
import { shut } from './eyes.ts';
import { Alien_BubbleHalf, glow, helmet, shine } from './helmet.ts';
import { Alien_Face01, Alien_Feeler01, Alien_Feeler02, AlienCollar, cloth } from './hero.ts';
import { at, fit, limb, oval, shape } from './kit.ts';
import { Alien_Eyeball, Alien_Pupil_Colored } from './landingEyes.ts';
import { smallStar } from './star.ts';

/**
 * Feet, dark underside, then the pale body over both. The body is fitted to end at 126.5 while the
 * underside reaches 135, so a dark strip shows below it. The feet end at 133.8 + 7 = 140.8, which
 * is also the bottom of the boxes of the open and the shut ship; lower them and both boxes must
 * grow.
 */
const hull = (): Paint[] => [
  ['#BAB6A0', at(oval(0, 0, 30, 14, 0.3), 60, 133.8) + at(oval(0, 0, 30, 14, 0.3), 146, 133.8)],
  ['#6F797F', shape([[30, 112, 2], [172, 112, 2], [152, 129.5], [101, 135], [50, 129.5]])],
  ['#C2D4DE', fit(shape([[0, 112, 7], [28, 97], [66, 88.5], [101, 87], [137, 88.5], [168, 97], [194.5, 112, 7], [153, 122.5], [98, 126.5],
    [42, 122.5]]), 0, 88.5, 194.5, 38)],
];
/** The open ship: there is room for one. */
export const Pelko_Ship_Base = drawing([0, 88.5, 194.5, 52.3], () => [...hull(), ['#ABBAC3', oval(65, 89, 73, 8.6, 0.1)]]);

/**
 * The glass goes over the hull in the order given, back to front. The box has the width and bottom
 * of the open ship's but begins 95.5 higher, at -7 instead of 88.5, to make room for the dome.
 */
const closed = (...glass: Part[]): Clip => drawing([0, -7, 194.5, 147.8], () => [...hull(), ...glass]);
/**
 * Taken by position, and the cast keeps the compiler from checking it: if the order within
 * `dome[0]` changes, these names silently hold other pieces. Anything after the fourth piece is
 * left out. The shift brings the dome from its own coordinates to the hull's.
 */
const [inner, sheen, rim, pane] = carry(dome[0]!, 102.15, 57) as [Part, Part, Part, Part];
/**
 * The pane is last because it is the outer glass; `paintedShip` shares the other three pieces and
 * puts a glowing half bubble in its place.
 */
export const Pelko_Ship_New = closed(inner, sheen, rim, pane);
/** As Pelko painted it in his book, with a dome that glows twice. */
export const paintedShip = closed(inner, sheen, rim,
  { part: Alien_BubbleHalf, x: 101.35, y: 71.5, pin: [164.2, 151.3], scale: [0.2736, 0.3755], skew: [-13.14, -16.4103], shadow: glow });

/** A ship in flight glides from side to side. */
export const gliding = (ship: Clip): Clip => clip({
  frames: 40,
  bounds: [-98.6, -77.4, 324.4, 147.7],
  rows: [{ part: ship, x: -1.45, y: -0.05, pin: [97.2, 70.4], moves: {
    '0-9': { x: 63.55, ease: 'in' }, '9-19': { x: 128.55, ease: 'out' },
    '19-29': { x: 63.75, ease: 'in' }, '29-39': { x: 0.75, ease: 'out' },
  } }],
});

/** Pelko in the cockpit, from the shoulders up. */
export const Pelko_Ship = drawing([-8, -7, 94, 102], () => {
  // Shared by both eyeballs, so they differ in place alone. It is spread after `x` and `y`, so a
  // position added here would override both. The lids in `PelkoBlink` are scaled slightly larger,
  // 0.2171 and 0.2095 against 0.2038, and must grow with it.
  const eye = { scale: [0.2038, 0.2543], skew: [-1.5986, -3.1846], pin: [33.9, 36.7] } as const;
  // Each pupil has the `x` and `y` of its eyeball, so this pin decides where it sits in the white.
  // Changing it moves the gaze of both eyes together.
  const pupil = { scale: [0.1945, 0.2067], skew: [-1.0234, -0.9348], pin: [14, 20.8] } as const;
  // The helmet and its shine come before collar, feelers and face, so his head covers them. Each
  // pupil must follow its eyeball, or the white would hide it, and the mouth must follow the face.
  return [
    [cloth, shape([[41, 68.7], [56, 70], [62, 84.4, 1], [41, 85.3], [20, 84.4, 1], [26, 70]])],
    ['#FEDE00', at(smallStar(), 51.6, 77.5, 12, 0.32)],
    [{ line: [54, 80, 49, 75], stops: [[0.592, '#FDE000'], [0.831, '#FDCE1E']] }, at(oval(0, 0, 5.6, 5.6), 51.6, 77.5)],
    ['rgba(255,255,255,0.357)', at(oval(0, 0, 3.6, 1.8), 52.2, 76)],
    ...helmet(
      { x: 39.4, y: 43.15, scale: [0.1814, 0.1911], skew: [33.9438, 39.5027], pin: [165.3, 151.8] },
      { x: 39.45, y: 43.55, scale: [0.1742, 0.1835], skew: [33.9332, 39.5563], pin: [166.6, 149.6] },
    ),
    [shine, at(limb([[0, 28, 1], [4, 11, 3], [23, 0, 4.5], [43, 8, 3], [49, 27, 1]]), 39.8, 32.1)],
    { part: AlienCollar, x: 41.3, y: 68.9, scale: [0.1846, 0.1898], skew: [-2.7005, 175.2639], pin: [110.1, 45.5] },
    { part: Alien_Feeler01, x: 51.1, y: 35.25, scale: [0.1899, 0.1845], skew: [-41.9118, 136.1459], pin: [24.3, 55.4] },
    { part: Alien_Feeler02, x: 25.15, y: 45.1, scale: [0.1832, 0.1912], skew: [19.644, -161.0911], pin: [10.1, 51.4] },
    { part: Alien_Face01, x: 39.4, y: 52.85, scale: [0.1715, 0.1898], skew: [-2.7005, 175.3037], pin: [110.5, 110.2] },
    { part: Alien_Eyeball, x: 34.5, y: 49, ...eye },
    { part: Alien_Pupil_Colored, x: 34.5, y: 49, ...pupil },
    { part: Alien_Eyeball, x: 49.9, y: 49.8, ...eye },
    { part: Alien_Pupil_Colored, x: 49.9, y: 49.8, ...pupil },
    ['#698F39', at(limb([[0, 0, 0.8], [5, 2.6, 1.4], [11, 0, 0.8]]), 42.7, 64.4)],
  ];
});
/** His shut eyes: laid over him at 26.85, 39.5, the lids just cover the open ones. */
export const PelkoBlink = drawing([0, 0, 30.7, 19.8], () => [
  shut(Alien_Eyeball, '#7AAA4D', { x: 7.65, y: 9.85, scale: [0.2171, 0.2709], skew: [-1.598, -3.1876], pin: [34, 36.8] }),
  shut(Alien_Eyeball, '#7AAA4D', { x: 23.05, y: 10.15, scale: [0.2095, 0.2615], skew: [-1.5986, -3.1854], pin: [33.9, 36.5] }),
]);
