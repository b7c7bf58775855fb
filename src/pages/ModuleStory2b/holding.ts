/** Got it! Pelko holds the rocket up high and laughs. */
import { fingers } from '../../cast/hands.ts';
import { limb, oval } from '../../cast/kit.ts';
import {
  arm, badge, collar, green, helmet, longFeeler, looking, merryBlink, mouth, shortFeeler, sleeve, suit,
} from '../../cast/pelko/index.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { clip, drawing } from '../../stage/index.ts';

/**
 * Builds Pelko standing with the rocket held high, from single parts up to a 97-frame clip. Body,
 * head and the hand with the rocket are drawings of their own; one sprite sets them round two arms
 * made from joints, and the clip adds a blink. Rows paint in order, later over earlier, so moving
 * a row changes what covers what.
 */
const crease = '#5E8745';

export const Rocket_Hold = drawing([0, 0, 115.1, 152.7], () => [
  ...rocket([10, 0, 95, 152.7]),
  [green, oval(1, 70, 37, 47, 0.08) + fingers(24, 93, -8, 1.7) + limb([[19, 98, 30], [29.4, 126, 20], [28.4, 151, 20]])], // hand and wrist go before the fin
  [crease, limb([[27, 86.4, 1.6], [40, 84.6, 2.6], [51, 83, 1.6]]) + limb([[29, 100, 1.6], [42, 98, 2.6], [53, 96.4, 1.6]])],
]);

export const Alien_Body_Stand = drawing([0, 0, 197.2, 156.4], () => [
  { part: suit, x: 92.9, y: 57.1, pin: [100.7, 55.8], scale: [0.737, 0.8378], skew: [-21.9049, 166.0702] },
  { part: badge, x: 100.2, y: 82.8, pin: [13.3, 14.3], skew: [-30.0611, 149.9389] },
]);

/**
 * The eyes and the pupils are listed in opposite order: the first pupil, at x 152.35, lies in the
 * second eye, at x 139.9.
 */
export const Pelko_Head = drawing([-8, -7, 326, 347], () => [
  ...helmet(
    { x: 155.25, y: 165.6, pin: [164.7, 152], scale: [0.6977, 0.7891], skew: [-28.5889, 148.3851] },
    { x: 155.65, y: 166.45, pin: [164.6, 152.1], scale: [0.67, 0.7578], skew: [-28.5885, 148.3857] },
    [152.9273, 118.6015],
  ),
  { part: collar, x: 177.55, y: 257.9, pin: [109.5, 44.1], scale: [0.737, 0.7576], skew: [-11.9111, 166.0702] },
  { part: shortFeeler, x: 179.4, y: 110.05, pin: [24.2, 55.6], scale: [0.7581, 0.7364], skew: [-51.1127, 126.9391] },
  { part: longFeeler, x: 91.9, y: 173.95, pin: [11.4, 49.4], scale: [0.7312, 0.7631], skew: [10.4471, -170.3073] },
  ...looking({ x: 161.2, y: 197.15, pin: [108.9, 111.7], scale: [0.6845, 0.7576], skew: [-11.9111, 166.0713] }, [
    { x: 197.5, y: 161.95, pin: [34.7, 36.8], scale: [0.6348, 0.7409], skew: [-23.2917, 156.0918] },
    { x: 139.9, y: 176.1, pin: [34, 37.1], scale: [0.7805, 0.8532], skew: [-15.8801, 166.0724] },
  ], [
    { x: 152.35, y: 171.5, pin: [13.8, 20.9], scale: [0.803, 0.8533], skew: [-21.1033, 158.8142] },
    { x: 206.1, y: 156.35, pin: [13.6, 20.9], scale: [0.7396, 0.786], skew: [-20.8958, 159.0235] },
  ]),
  ...mouth('laughing', 181, 217, 72, 46, -13),
]);

export const PelkoGotitBodySprite = drawing([23.5, 23, 390.1, 378.5], () => {
  const hanging = arm([[106, 286, 24], [82, 322, 23], [94, 350, 19]], 'resting', -1);
  // Of this arm the sprite takes skin and sleeve; Rocket_Hold is painted over its end and brings a
  // hand with creases. The wrist there, at [28.4, 151], lands near 318, 207, on the forearm
  // between [312, 242] and [322, 176].
  const raised = arm([[256, 276, 25], [312, 242, 24], [322, 176, 20]], 'grip', 1);
  // Body and head share this tilt of nearly 9 degrees. The arms and the rocket have coordinates of
  // their own and do not follow a change here.
  const slant = { scale: [0.9873, 1.0122], skew: [8.4914, 8.9371] } as const;
  return [
    { part: Alien_Body_Stand, x: 182.55, y: 331, pin: [98.5, 78.2], ...slant },
    [green, hanging.skin],
    [crease, hanging.lines],
    [sleeve, hanging.sleeve],
    [green, raised.skin],
    [sleeve, raised.sleeve],
    { part: Rocket_Hold, x: 349.65, y: 127.3, pin: [57.5, 76.5], scale: [1.0819, 1.0673], skew: [-1.1575, 2.7543] },
    { part: Pelko_Head, x: 176.1, y: 189.7, pin: [155.2, 165.7], ...slant },
  ];
});
export const PelkoBlink2 = merryBlink([0, 0, 111.9, 61.5], [
  { x: 84.1, y: 26.35, pin: [34.8, 36.7], scale: [0.659, 0.7691], skew: [-15.106, 164.2786] },
  { x: 26.5, y: 31.85, pin: [34, 37.2], scale: [0.8297, 0.9069], skew: [-7.6947, 174.259] },
]);
/**
 * The sprite sits 358.15 - 212.2 = 145.95 lower here, which turns its top edge of 23 into the 169
 * of space. The first lid falls at 189.35 + 84.1 - 56 = 217.45, over the eye that the slant
 * carries to about 218.
 */
export const Pelko_GotIT = clip({ frames: 97, space: [23.5, 169, 390.1, 378.5], rows: [
  { part: PelkoGotitBodySprite, x: 206.8, y: 358.15, pin: [206.8, 212.2] },
  { part: PelkoBlink2, on: '16-20', x: 189.35, y: 343.1, pin: [56, 30.8] },
] });
