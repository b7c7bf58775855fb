/** A toy rocket sticks in the sand. Pelko pulls once, twice, three times, and holds it up. */
import { endPage, highlight, inviteTap, PG_ReadOrHighlight } from '../../bridge/index.ts';
import { at, oval } from '../../cast/kit.ts';
import { flyingGrains } from '../../cast/things/grains.ts';
import { guide } from '../../cast/things/guide.ts';
import { rocketInSand } from '../../cast/things/rocket.ts';
import { shadeOnSand } from '../../cast/things/shadows.ts';
import { playSound } from '../../sound/index.ts';
import { clip, drawing, mounted, picture } from '../../stage/index.ts';
import { Pelko_GotIT } from './holding.ts';
import { Alien_Body01, grippingFingers, Legs, pelko_arm01, pelko_grab_arm02, pelko_grab_arm03, reachingArm } from './pulling.ts';
import { whatIsThat } from './words.ts';

/**
 * 97.55 and 18.25 are half the width and half the height, which puts the oval in the middle of its
 * box; PelkoAnim pins it at nearly the same point.
 */
export const Shad2 = drawing([0, 0, 195.1, 36.5], () => [[shadeOnSand, at(oval(0, 0, 195.1, 36.5), 97.55, 18.25)]]);
export const RocketSand = mounted(rocketInSand);

/**
 * The size is that of the sheet on which the picture is drawn, 210 by 216; the two have to agree.
 */
export const Menu_Rollover_Rays = picture('Menu_Rollover_Rays.png', 210, 216);
/**
 * The space follows from the scale: 210 * 2.0741 = 435.6 and 216 * 2.0741 = 448.
 */
export const rays = clip({ space: [0, 0, 435.6, 448], rows: [{ part: Menu_Rollover_Rays, scale: 2.0741 }] });
/**
 * The paleness sits on a level of its own, so that PelkoAnim can fade the turning rays from 0 to 1
 * and they still end at 0.4883.
 */
export const Shine = clip({ space: [0, 0, 435.6, 448], rows: [{ part: rays, alpha: 0.4883 }] });
/** It turns slowly. */
export const ShineClip = clip({ frames: 321, space: [-94.7, -88.4, 625, 624.9], rows: [{ part: Shine, x: 217.8, y: 224, pin: [217.8, 224], moves: {
  '0-79': { x: 217.75, y: 224.05, turn: 90 }, '79-160': { x: 217.7, y: 224, turn: 180 },
  '160-240': { x: 217.75, y: 223.95, turn: 270 }, '240-320': { x: 217.8, y: 224, turn: 360 },
} }] });

/** Pelko and the rocket, as long as they wait for a tap. */
export const Hilight = clip({ space: [10.5, 7.5, 412.3, 490.9], rows: [
  { part: Legs, x: 175.1, y: 505, pin: [101, 112] },
  { part: RocketSand, x: 361.75, y: 435.55, pin: [61.1, 62.9] },
  { part: Alien_Body01, x: 144.2, y: 397.05, pin: [72.9, 358.9], turn: -11.701 },
  { part: pelko_arm01, x: 123.55, y: 312.95, pin: [-19.4, -8], turn: 6.0506 },
  { part: pelko_grab_arm02, x: 225.6, y: 321, pin: [-8.2, -6.1] },
] });

// While it gives way it leans back about its foot; in between it sinks in again.
const stuck = { x: 297.3, y: 422.55, pin: [61.1, 62.9], turn: 0 } as const, loose = { x: 293.25, y: 479.55, pin: [57.1, 119.9], turn: -6.2054 } as const;
/**
 * The arm changes in step with the rocket: held goes with stuck at frames 44 and 51, pulled with
 * loose at 48 and 54. From stuck to loose the rocket's y and its pin both grow by 57 (422.55 to
 * 479.55, 62.9 to 119.9), so it doesn't jump but only leans about a lower point.
 */
const held = { x: 192.8, y: 344.7, pin: [-8.2, -6.2], turn: 8.7238 } as const, pulled = { x: 192.9, y: 344.85, pin: [-8.1, -6.1], turn: 6.508 } as const;
/**
 * Two rows use this, one behind the rocket and one before it, with the same drawing. They must
 * keep the same moves, or the arm would be seen double. It ends at 192.75, 344.7, almost exactly
 * where held takes over.
 */
const reach = { on: '25-33', x: 159.15, y: 308, pin: [-8.2, -6.1], moves: {
  '26-28': { x: 168.8, y: 318.5, pin: [-8.1, -6.1], scale: [1.1104, 0.9999], skew: [1.7936, 3.3009], ease: 'in' },
  '28-33': { x: 192.75, y: 344.7, pin: [-8.3, -6.2], scale: [1.387, 1], skew: [6.7325, 12.0853], ease: 'out' },
} } as const;
/**
 * Shared by the gripping arm behind the rocket and the fingers before it, so that they stay one
 * hand. The y and turn set after held apply until frame 44, during the first pull, when the rocket
 * leans too.
 */
const grip = { on: '34-61', ...held, y: 344.75, turn: 11.4272, moves: {
  44: held, 48: pulled, 51: held, 54: pulled, '57-61': { x: 195.9, scale: [0.9977, 1.0026], turn: 0, skew: [7.6864, 6.5234] },
} } as const;

/**
 * Hilight stands alone up to frame 24, its parts take over at 25, and Pelko_GotIT replaces them at
 * 62. The first change is unseen because the places agree: the group is shifted by 144.85 - 211.3
 * = -66.45 and 239.5 - 252.5 = -13, so the legs at 175.1, 505 come to 108.65, 492. RocketSand has
 * to stay between the two arm rows, for what follows it lies in front. In frames 57 to 61 body,
 * arms and rocket stretch together, just before it comes free.
 */
export const PelkoAnim = clip({
  frames: 105,
  space: [-56, -134.4, 622.2, 625.9],
  labels: { state1: 0, state2: 25, state3: 82, safetyState: 94 },
  rows: [
    { part: Shad2, x: 104.2, y: 458.85, pin: [97.5, 18.2] },

    // he leans over, reaches for it, and pulls
    { part: Legs, on: '25-104', x: 108.65, y: 492, pin: [101, 112], moves: {
      '26-28': { y: 491.95, pin: [101, 111.9], scale: [1, 1.0015], skew: [1.561, 0], ease: 'in' },
      '28-33': { y: 492, pin: [101, 112], scale: [1, 1.0057], skew: [6.1002, 0], ease: 'out' },
    } },
    { part: Alien_Body01, still: true, on: '25-61', x: 77.75, y: 384.05, pin: [72.9, 358.9], turn: -11.701, moves: {
      '26-28': { x: 81.25, y: 382.65, scale: 0.9997, turn: -5.2993, ease: 'in' },
      '28-33': { x: 90.1, y: 378.9, scale: 1, turn: 10.2058, ease: 'out' },
      '57-61': { x: 92.5, scale: [0.9964, 1.0038], turn: 0, skew: [11.3605, 10.2436] },
    } },
    { part: pelko_grab_arm02, ...reach },
    { part: pelko_grab_arm03, ...grip },
    { part: pelko_arm01, on: '25-61', x: 57.1, y: 299.95, pin: [-19.4, -8], turn: 6.0506, moves: {
      '26-28': { x: 68.6, y: 297.7, pin: [-19.4, -8.1], scale: 0.9991, turn: 17.5364, ease: 'in' },
      '28-33': { x: 97.35, y: 292.35, pin: [-19.4, -8], scale: 1, turn: 46.3886, ease: 'out' },
      '57-61': { x: 101.5, scale: [0.9896, 1.0105], turn: 0, skew: [46.952, 47.0219] },
    } },
    { part: ShineClip, on: '62-104', x: 293.55, y: 137.55, pin: [217.8, 224], scale: [0.6564, 0.648], skew: [15.961, 15.5111], alpha: 0, moves: {
      '62-73': { x: 286.5, y: 145.55, scale: [1.0335, 1.0203], skew: [15.9613, 15.5103], alpha: 1 },
    } },
    { part: RocketSand, on: '25-61', x: 295.3, y: 422.55, pin: [61.1, 62.9], moves: {
      34: { x: 298.25, y: 476.55, pin: [62.1, 116.9], turn: -4.9554 },
      44: stuck, 48: loose, 51: stuck, 54: loose, '57-61': { x: 293.5, scale: [1.0022, 0.998], turn: 0, skew: [-5.02, -6.1915] },
    } },
    { part: reachingArm, ...reach },
    { part: grippingFingers, ...grip },
    { part: Hilight, name: 'pelkoClip', on: '0-24', x: 144.85, y: 239.5, pin: [211.3, 252.5] },

    // out it comes
    { part: Pelko_GotIT, on: '62-104', x: 251.5, y: 134.25, pin: [311.4, 285.2], scale: [0.964, 1.0345], moves: {
      '62-67': { x: 254.7, y: 143.85, scale: 1, ease: 'out' },
    } },
    { part: flyingGrains, on: '62-76', x: 440.85, y: 343.05, scale: [0.7781, 1], skew: [0, 180] },
  ],
  scripts: {
    0: (scene) => {
      // Finds the group by the name on its row, so the two must be spelled alike.
      const both = scene.find('pelkoClip');
      // Without this the scene would run on into the pulling before anyone has tapped.
      scene.stop();
      PG_ReadOrHighlight(() => highlight(both, 0), -2000);
      // state2 is frame 25, the first one on which the separate parts can move. The group itself
      // is given as what to tap.
      inviteTap(scene, 'state2', { tap: both });
    },
    // Starts with the first frame after the tap, as he begins to lean over.
    25: () => playSound('soundPelkoRocket'),
    94: endPage,
  },
});

/** Round what is there to tap, and round the sentences. */
export const HitAreaClip = guide([0, 0, 231.4, 316.3]);
/**
 * HitAreaClip is also used twice by Page1, so a change to its box shifts the guides on both pages.
 * Here the first one starts at 431.9 - 68.2 * 2.1237 = 287.1 and is 231.4 * 2.1237 = 491.4 wide.
 * The clip has to be declared above this line, because the rows read it as soon as the module
 * loads.
 */
export const Page0 = clip({ space: [104.1, 32, 1087.3, 652.4], rows: [
  { part: PelkoAnim, x: 324.6, y: 168.9 },
  { part: HitAreaClip, x: 431.9, y: 441.5, pin: [68.2, 151.1], scale: [2.1237, 1.4701] },
  ['#FFFFFF', whatIsThat],
  { part: HitAreaClip, x: 115, y: 32, scale: [4.6516, 1.1267] },
] });
