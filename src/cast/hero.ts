/** Pelko's parts. Every pose of his is built from them; his eyes are in `eyes.ts`, his glass in `helmet.ts`. */
import { drawing } from '../stage/index.ts';
import { fit, type Joint, limb, mirror, onWrist, oval, shape } from './kit.ts';
import { star } from './star.ts';

export const green = '#88BC5D', shade = '#729E4E', cloth = '#9E9677', sleeve = '#91957B';

// A pebble, broadest at the eyes, with a soft wide chin.
export const Alien_Face01 = drawing([-5.6, -0.8, 215.3, 214.9], () => [
  [green, fit(shape(mirror([[102, 0], [160, 9], [202, 48], [209, 98], [193, 156], [154, 200], [102, 214]], 102)), -5.6, -0.8, 215.3, 214.9)],
]);

// Feelers, a short and a long one: a stalk that starts inside the head and ends in a ball.
export const Alien_Feeler01 = drawing([-22.6, 75, 66.8, 32.3], () => [
  [green, fit(limb([[-8, 89, 11], [14, 89, 12], [42, 98, 16]]) + oval(-22, 76, 27, 27), -22.6, 75, 66.8, 32.3)],
]);
export const Alien_Feeler02 = drawing([-23.1, 17.4, 94.3, 36.4], () => [
  [green, fit(limb([[-18, 46, 16], [18, 44, 12], [58, 30, 14]]) + oval(42, 17, 29, 29), -23.1, 17.4, 94.3, 36.4)],
]);

export const AlienCollar = drawing([5.9, -1.8, 214.6, 84.6], () => [['#FFFFFF', oval(5.9, -1.8, 214.6, 84.6, 0.3)]]);

// A soft star: its tips are the edge pieces, the disc on top is the face.
export const Alien_Badge = drawing([4.7, -2, 29.2, 29], () => {
  const outline = star(19.3, 12.5, 14.6, 9.6, 3.4);
  return [
    ['rgba(51,51,51,0.098)', fit(outline, 4.9, 0, 27.4, 27)],
    ['#FEDE00', fit(outline, 4.7, -2, 29.2, 28)],
    [{ line: [28, 21, 10, 3], stops: [[0.592, '#FDE000'], [0.831, '#FDCE1E']] }, oval(9, 3, 20.5, 20.5)],
    ['rgba(255,255,255,0.357)', shape([[12, 9], [19, 4.4], [26.5, 9], [19, 11.5]])],
  ];
});

// The suit: a soft bell.
export const Alien_Body = drawing([0, 5.3, 208.5, 153.6], () => [
  [cloth, fit(shape([[40, 22], [100, 6], [164, 20], [190, 70], [208, 132, 14], [104, 158], [0, 134, 14], [18, 70]]), 0, 5.3, 208.5, 153.6)],
]);

// Legs: a soft column that runs into one big flat foot. The first has its toes to the left, the other to the right.
export const Alien_Leg04 = drawing([-16.5, -26.9, 116, 115.1], () => [
  [green, fit(shape([[30, -20], [56, -27], [80, -16], [85, 18], [99, 62], [92, 88, 12], [-14, 88, 14], [-14, 62], [14, 47], [27, 20]]),
    -16.5, -26.9, 116, 115.1)],
]);
export const Alien_Leg03 = drawing([1, -32.7, 120.1, 110.1], () => [
  [green, 'M74 -7.7L54 20', 50],
  [green, shape([[45, -10, 0], [85, 20, 0], [82, 30], [89, 40], [106, 46], [119, 60], [120.9, 77.4, 14], [0, 77.4, 14], [4, 56], [16, 32], [31, 9]])],
]);

/** His arm, from the shoulder or (`cut`) out of a sleeve to the wrist, with a round mitten; its thumb as in a child's arm. */
export function heroArm(line: readonly Joint[], thumb: 1 | -1, cut = false): { skin: string; crease: string } {
  const hand = onWrist(line, 11, thumb);
  const paw = shape([[-5.4, -4], [5.4, -4], [8, 3], [16, 11], [15.6, 19.6], [9.4, 17, 1], [8.6, 24], [0, 30], [-8.6, 26.5], [-10.6, 15], [-7.2, 3]]);
  const crease = limb([[-1.5, 19, 1.2], [-1, 27, 2]]);
  return { skin: limb(line, cut) + hand(paw), crease: hand(crease) };
}
