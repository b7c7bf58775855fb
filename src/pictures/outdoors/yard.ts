/** The school yard. There is only one: every page sees it from where the story stands, at its own hour. */
import { type Point, shape } from '../../cast/kit.ts';
import { school } from '../../cast/places/school.ts';
import { shutShip } from '../../cast/places/ship.ts';
import { figure } from '../figure.ts';
import type { Sheet } from '../sheet.ts';
import { fadeBelow } from '../upright.ts';
import { floor, lying } from './ground.ts';
import { type Hour, morning } from './hours.ts';
import { fence, slide } from './playground.ts';
import { bush, daySky, farHills, hopscotch, lawn, poplars, sand, tree, village } from './scenery.ts';

type Thing = (on: Sheet) => void;
/** How far we stand to the right of where the ship lands, and how far behind it. There, school and ship come on stage themselves. */
interface View { right?: number; back?: number; hour?: Hour; without?: Thing }

const oak = (size: number): Thing => (on) => tree(on, 0, 0, size, 'near');
const shrub = (size: number): Thing => (on) => bush(on, 0, 0, size);
const schoolhouse: Thing = (on) => figure(on, school, { x: 0, y: 0, pin: [208.6, 326], scale: 1.45 });
const ship: Thing = (on) => figure(on, shutShip, { x: 0, y: 0, pin: [97, 136], scale: 1.5 });

/** What stands on the lawn and on the sand, farthest first: how far to the right, how far away, and what it is. */
const onLawn: readonly [number, number, Thing][] = [
  [5.6, 3.9, poplars], [-3.8, 3.5, poplars], [-0.07, 3.23, oak(1.16)], [-0.61, 2.86, oak(1.43)], [7.2, 2.6, oak(1.5)],
  [3.2, 2.2, shrub(0.8)], [3.7, 2.2, shrub(0.6)], [8.4, 2.2, shrub(0.9)],
];
const onSand: readonly [number, number, Thing][] = [[1.86, 1.7, oak(1.78)], [-1.89, 1.67, shrub(1.67)], [6.55, -0.8, slide]];

/** The farther away something is, the higher it stands, the smaller and paler it is, and the less it moves when we walk. */
export function yard(on: Sheet, { right = 0, back = 0, hour = morning, without }: View = {}): void {
  const passed = (distance: number) => floor(right, distance)[0] - floor(0, distance)[0];
  const stand = ([x, distance, thing]: readonly [number, number, Thing]) => {
    const away = distance + back, [left, foot] = floor(x - right, away), haze = 0.6 * Math.max(0, 1 - 1.6 / away);
    if (away < 1.2 || left < -300 || left > 1324) return; // behind us, or beside the page
    on.place(left, foot, 1 / away, () => on.tinted([hour.air, haze], () => on.tinted(hour.light ?? [hour.air, 0], () => thing(on))));
  };

  daySky(on, hour);
  farHills(on, hour, passed(30), passed(14));
  village(on, 250 - passed(12), hour);
  lawn(on, hour, passed(4.8));
  fence(on, passed(4.2));
  onLawn.forEach(stand);
  sand(on, hour, passed(2.35));
  path(on, right, back);
  fadeBelow(on, hour.sand[1], 670);
  if (back) for (const thing of [[0.644, 1.45, schoolhouse], [-0.95, 1.5, ship]] as const) stand(thing);
  else hopscotch(on, -0.3 - right, 0.72);
  onSand.filter(([, , thing]) => thing !== without).forEach(stand);
}

/** From the school door to where everybody comes in, and the shadow that ties the school to the ground. */
function path(on: Sheet, right: number, back: number): void {
  const end = (x: number, distance: number) => floor(x - right, distance + back);
  const bend = (x: number, distance: number): Point => [end(x, distance)[0], end(x, distance)[1]];
  on.draw('#FFF6DE', shape([end(0.42, 1.44), end(0.68, 1.44), bend(0.36, 0.98), end(0.05, 0.55), end(-0.14, 0.55), bend(0.14, 0.98)]), 0.5);
  const [x, y] = end(0.58, 1.4);
  lying(on, x, y, 780 / (1.45 + back), '#5B4A2B', 0.24, 0.09);
}
