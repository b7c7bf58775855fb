/** The yard, seen from where the ship lands in the morning and leaves in the evening. Close to us something flowers. */
import { limb, oval, put, shape } from '../../cast/kit.ts';
import { type Sheet, sheet } from '../sheet.ts';
import { chalkFriends } from './chalk.ts';
import { birds } from './clouds.ts';
import { type Hour, morning } from './hours.ts';
import { yard } from './yard.ts';

/** A clump of daisies and tulips by its foot, 120 high at size 1. */
function flowers({ place, draw, tinted }: Sheet, x: number, y: number, size: number, { light, air }: Hour): void {
  const stalks = [[-46, 70, -15], [-24, 104, -7], [2, 82, 1], [24, 116, 7], [48, 78, 15]] as const;
  place(x, y, size, () => tinted(light ?? [air, 0], () => {
    draw('#465A32', oval(-86, -10, 150, 24), 0.15);
    draw('#74AE7E', stalks.map(([u, high, turn]) => limb([[u * 0.5, 2, 4], [u * 0.8, -high * 0.5, 3.6], [u + turn, -high, 3]])).join(''));
    draw('#86BD87', [-62, -38, -16, 8, 30, 56].map((turn, i) => put(shape([[-7, 0, 2], [-9, -26], [0, i % 2 ? -62 : -48, 1], [9, -26], [7, 0, 2]]), turn * 0.5, 2, turn * 0.8)).join(''));
    for (const [i, [u, high, turn]] of stalks.entries()) {
      const [left, top] = [u + turn, -high];
      if (i % 2) {
        draw('#E8857F', put(shape([[-15, -15, 2], [-6, -4, 1], [6, -4, 1], [15, -15, 2], [16, 4], [0, 15], [-16, 4]]), left, top, turn));
        draw('#D66560', put(shape([[0, -19, 2], [9, -4], [7, 9], [0, 14], [-7, 9], [-9, -4]]), left, top, turn));
      } else {
        draw('#FFFDF6', Array.from({ length: 8 }, (_, n) => put(oval(-3.8, -15, 7.6, 14), left, top, n * 45)).join(''));
        draw('#F2C14E', oval(left - 5, top - 5, 10, 10));
      }
    }
  }));
}

/** In the evening the children have drawn him, too. `light` falls on the yard, not on what flowers close to us. */
export function landingPlace(evening: boolean, hour: Hour = morning, light?: (on: Sheet) => void): string {
  const on = sheet();
  yard(on, { hour });
  light?.(on);
  if (!evening) birds(on, 500, 262);
  chalkFriends(on, 700, 672, 0.76, evening);
  flowers(on, 70, 744, 0.92, hour);
  flowers(on, 1000, 754, 0.7, hour);
  return on.svg();
}
