/** What the children have drawn on the ground, in coloured chalk: themselves, hand in hand. Since he has come, there is one more. */
import { hole, limb, oval, shape } from '../../cast/kit.ts';
import type { Sheet } from '../sheet.ts';

const white = '#FFFFFF', colors = ['#F0B43C', '#5FA9C4', '#DE6F6B', '#79AF3E'] as const; // Omar, Greta, Ken, Mina
const apart = 72;

const circle = (x: number, y: number, r: number, line = 5) => oval(x - r, y - r, 2 * r, 2 * r) + hole(oval(x - r + line, y - r + line, 2 * r - 2 * line, 2 * r - 2 * line));
const dress = (x: number) => shape([[x - 10, 0, 2], [x + 10, 0, 2], [x + 20, 42, 3], [x - 20, 42, 3]]);
const legs = (x: number) => limb([[x - 8, 42, 5], [x - 9, 70, 5]]) + limb([[x + 8, 42, 5], [x + 9, 70, 5]]);
const hands = (x: number) => limb([[x + 9, 8, 5], [x + apart / 2, 26, 5], [x + apart - 9, 8, 5]]);
const face = (x: number) => oval(x - 9, -26, 5, 6) + oval(x + 4, -26, 5, 6) + limb([[x - 9, -13, 2], [x, -8, 4], [x + 9, -13, 2]]);

/** By the first one's collar, as they lie on the ground before us. */
export function chalkFriends({ group, draw }: Sheet, x: number, y: number, size: number, five: boolean, strength = 0.62): void {
  const all = colors.map((color, i) => [i * apart, color] as const), pelko = 4 * apart;
  group(`transform="translate(${x} ${y}) skewX(-18) scale(${size} ${size * 0.56})" opacity="${strength}"`, () => {
    draw(white, all.map(([u], i) => circle(u, -20, 21) + face(u) + legs(u) + (i < 3 || five ? hands(u) : limb([[u + 9, 8, 5], [u + 34, 20, 5]]))).join(''));
    for (const [u, color] of all) draw(color, dress(u));
    if (!five) return;
    draw(white, circle(pelko, -26, 34, 4.4));
    draw('#79AF3E', oval(pelko - 18, -43, 36, 38) + legs(pelko) + limb([[pelko - 10, -40, 4], [pelko - 16, -52, 4]]) + limb([[pelko + 10, -40, 4], [pelko + 16, -52, 4]])
      + oval(pelko - 20, -58, 8, 8) + oval(pelko + 12, -58, 8, 8));
    draw(white, face(pelko));
    draw('#A58E62', dress(pelko));
  });
}
