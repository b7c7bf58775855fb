/** Pelko looks on: his eyes go over to the others and back, and one hand is on its way already. */
import { halo } from '../../cast/eyes.ts';
import { at, oval } from '../../cast/kit.ts';
import {
  arm, badge, barePupil, blink, collar, crease, face, green, helmet, leg, longFeeler, openMouth, roundEye, shortFeeler, sleeve, slimSuit,
} from '../../cast/pelko/index.ts';
import { clip, drawing } from '../../stage/index.ts';

/**
 * Painted from back to front: the reaching arm goes under the suit, the near arm over it. A second
 * skew angle near 180 mirrors a part left to right, as with the suit, the collar and the face. The
 * eyeballs are left without pupils here, because those move on their own.
 */
export const PelkoBody = drawing([-8, -7, 195, 286], () => {
  // The hand goes out to the right and ends higher than the bend, at 156, 186 after 144, 190.
  const reaching = arm([[129, 175, 13], [144, 190, 12.4], [156, 186, 10.6]], 'open', -1);
  // This arm hangs down to 49, 196 and turns in to 60, 198, across the suit.
  const near = arm([[55, 174, 14], [47.4, 187, 14], [49, 196, 12.8], [60, 198, 10]], 'flat', -1);
  return [
    ['rgba(0,0,0,0.078)', at(oval(0, 0, 150, 24), 93.3, 263.2)],
    ...helmet(
      { x: 89.9, y: 104.2, pin: [163.8, 152.1], scale: [0.4159, 0.4865], skew: [-26.0852, 146.3694] },
      { x: 89.9, y: 104.8, pin: [165.1, 152.1], scale: [0.3993, 0.4671], skew: [-26.0829, 146.3652] },
      [88.3, 74.8],
    ),
    [green, reaching.skin], [crease, reaching.lines], [sleeve, reaching.sleeve],
    [green, at(leg([[0, 0, 24], [1, 13, 21], [0, 25, 19]], 30), 113.8, 239.4)],
    [green, at(leg([[2, -6, 22], [0, 18, 20], [0, 34, 19]], 28), 70.6, 245.9)],
    { part: slimSuit, x: 94.7, y: 169.4, pin: [100.5, 55.6], scale: [0.4452, 0.506], skew: [-10.6726, 177.2987] },
    { part: collar, x: 96.4, y: 155.6, pin: [109.4, 44], scale: [0.4452, 0.4576], skew: [-5.714, 172.2612] },
    { part: face, x: 91.35, y: 118.8, pin: [108.8, 111.9], scale: [0.4135, 0.4576], skew: [-4.9656, 173.0195] },
    { part: badge, x: 114.95, y: 180.2, pin: [13.3, 14.3], scale: [0.5131, 0.6041], skew: [16.5897, 27.0939] },
    { part: shortFeeler, x: 53.85, y: 73.5, pin: [24.4, 55.4], scale: [0.4579, 0.4449], skew: [8.1101, 10.0618] },
    { part: longFeeler, x: 112.85, y: 82.7, pin: [10.9, 49.3], scale: [0.4417, 0.461], skew: [-48.4567, -47.7023] },
    { part: roundEye, x: 121.9, y: 104.8, pin: [34.5, 36.8], scale: [0.3799, 0.4433], skew: [1.0178, -179.5927] },
    { part: roundEye, x: 87.35, y: 105, pin: [34.3, 37.1], scale: [0.4715, 0.5154], skew: [8.4326, -169.6109] },
    { part: openMouth, frame: 0, x: 110.1, y: 132.35, pin: [30.2, 15], scale: 0.6041, skew: [0, 180] },
    [green, near.skin], [sleeve, near.sleeve], [crease, near.lines],
  ];
});

/**
 * Both pupils are in one drawing, so that one move carries them together and he cannot squint.
 */
export const PelkoEyes = drawing([-7.6, -6.5, 60, 32.1], () => [
  { part: barePupil, x: 16.05, y: -4.85, scale: [0.5154, 0.6807], skew: [1.5504, 176.2161], shadow: halo },
  { part: barePupil, x: 47.7, y: -4.45, scale: [0.4702, 0.621], skew: [1.7601, 176.4277], shadow: halo },
]);
/**
 * The look goes 4 to the right and 1.5 up, to 25.9, 3.9 at frame 19, and is back on its first
 * place at frame 39, so the next round starts without a jump.
 */
export const PelkoEyesAnim = clip({ frames: 40, space: [-9.6, -8, 64.2, 33.9], rows: [{ part: PelkoEyes, x: 21.9, y: 5.4, pin: [23.9, 5.4], moves: {
  '0-9': { x: 23.8, y: 4.7, ease: 'in' }, '9-19': { x: 25.9, y: 3.9, ease: 'out' },
  '19-29': { x: 23.9, y: 4.65, ease: 'in' }, '29-39': { x: 21.9, y: 5.4, ease: 'out' },
} }] });
/**
 * Its two places follow the eyeballs of the body, and the lids are a little larger than those. The
 * last argument gives this blink a colour of its own.
 */
export const PelkoEyeBlink = blink([-0.7, -0.7, 62.7, 36.4], [
  { x: 48.45, y: 16.3, pin: [34.5, 36.8], scale: [0.394, 0.4597], skew: [1.0175, -179.5917] },
  { x: 15.15, y: 16.45, pin: [34.2, 37.1], scale: [0.4916, 0.5373], skew: [8.4325, -169.6116] },
], '#7BAB4E');

/**
 * The pupils leave after frame 74 and the lids come at 75, to the end at 78. Keep the two ranges
 * side by side: a gap would show eyeballs without pupils, an overlap pupils on closed lids.
 */
export const Pelko = clip({ frames: 79, space: [-3.2, -7, 195, 286], rows: [
  { part: PelkoBody, x: 97.15, y: 139.5, pin: [92.4, 139.5] },
  { part: PelkoEyesAnim, on: '0-74', x: 95.85, y: 100.6 },
  { part: PelkoEyeBlink, on: '75-78', x: 108.3, y: 106.2, pin: [31.4, 17.4], scale: 1.0318 },
] });
