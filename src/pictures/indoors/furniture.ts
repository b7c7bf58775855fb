/** What hangs on the walls of the school and lies on its floors. Light comes from the upper right, so shadows fall to the lower left. */
import { block, limb, oval, put, shape } from '../../cast/kit.ts';
import { heartBlock } from '../../cast/things/blocks.ts';
import { drum } from '../../cast/things/drum.ts';
import { rocket } from '../../cast/things/rocket.ts';
import { type Box, type Clip, type Cue, drawing } from '../../stage/index.ts';
import { figure } from '../figure.ts';
import { daySky, farHills, lawn, tree } from '../outdoors/scenery.ts';
import type { Sheet } from '../sheet.ts';

const white = '#FFFDF6';

/** A window to the school yard. The `haze` before it is the weather. */
export function yardWindow(on: Sheet, [x, y, width, height]: Box, shade: string, haze: readonly [color: string, alpha: number]): void {
  const { draw, within, place } = on, right = x + width, bottom = y + height, pane = block(x, y, right, bottom, 6);
  draw(shade, block(x - 22, y - 12, right + 12, bottom + 16, 12));
  draw(white, block(x - 14, y - 14, right + 14, bottom + 14, 12));
  within(pane, () => {
    place(x - 86, bottom - 380, 0.88, () => {
      daySky(on);
      farHills(on);
      lawn(on);
      tree(on, 372, 476, 0.5, 'farther');
    });
    draw(haze[0], pane, haze[1]);
  });
  const middle = x + width / 2, bar = y + height * 0.42;
  draw(white, block(middle - 5, y - 6, middle + 5, bottom + 4) + block(x - 6, bar - 5, right + 6, bar + 5));
  draw(shade, block(x - 26, bottom + 16, right + 26, bottom + 26, 4));
  draw(white, block(x - 32, bottom + 8, right + 32, bottom + 20, 5));
}

type Edge = readonly [y: number, from: number, to: number];

/** The sun on the floor, with the shadow of the window's cross in it, from its edge at the wall's side to the one at ours. */
export function sunPatch({ draw, down }: Sheet, far: Edge, near: Edge, color: string, alpha: number): void {
  const between = (a: number, b: number, part: number) => a + (b - a) * part;
  const spot = (across: number, toUs: number) => {
    const [y, from, to] = far.map((value, i) => between(value, near[i]!, toUs)) as [number, number, number];
    return [between(from, to, across), y, 5] as const;
  };
  const pane = (left: number, right: number, top: number, bottom: number) => shape([spot(left, top), spot(right, top), spot(right, bottom), spot(left, bottom)]);
  const light = pane(0, 0.47, 0, 0.4) + pane(0.53, 1, 0, 0.4) + pane(0, 0.47, 0.46, 1) + pane(0.53, 1, 0.46, 1);
  draw(down(far[0], near[0], [0, color, alpha], [1, color, alpha * 0.6]), light);
}

/**
 * Light or shade that lies on the floor. It has no edge: a wide window stretches the picture but not the stage, so what
 * stands there stands a little beside it.
 */
export function pool({ group, glow }: Sheet, x: number, y: number, radius: number, color: string, alpha: number): void {
  group(`transform="translate(${x} ${y}) scale(1 0.28)"`, () => glow(0, 0, radius, color, alpha));
}

/** A phone stretches the picture. What is drawn like this is a little too narrow on a tablet, and on a phone as much too wide. */
const halfWay = 'scale(0.79 1)';

/** The clock beside the words goes on from page to page. It is a little house, for houses may be narrow or wide. */
export function clock({ draw, group }: Sheet, hour: number, minute: number): void {
  const house = shape([[0, -43, 5], [39, -11, 4], [36, -5, 3], [28, -8, 0], [28, 35, 5], [-28, 35, 5], [-28, -8, 0], [-36, -5, 3], [-39, -11, 4]]);
  const roof = shape([[0, -43, 5], [39, -11, 4], [36, -5, 3], [0, -30, 3], [-36, -5, 3], [-39, -11, 4]]);
  const hand = (turn: number, length: number, width: number) => put(limb([[0, 0, width], [0, -length, width]]), 0, 10, turn);
  group(`transform="translate(980 102) scale(1.13) ${halfWay}"`, () => {
    draw('#B9A377', put(house, -5, 4), 0.5);
    draw('#7F97A3', house);
    draw('#5F7986', roof);
    draw(white, block(-20, -10, 20, 30, 12));
    draw('#9DB0B9', [0, 90, 180, 270].map((turn) => put(oval(-2, -17.5, 4, 4), 0, 10, turn)).join(''));
    draw('#545145', hand(hour * 30 + minute / 2, 7.5, 5) + hand(minute * 6, 12.5, 3.6));
  });
}

/** A shelf with bowls, cups and a jug, hardly lighter than the wall that it hangs on. */
export function bowlShelf({ draw, place }: Sheet, x: number, y: number): void {
  const bowls = (left: number, count: number) => Array.from({ length: count }, (_, i) =>
    shape([[left, -12 - i * 9, 2], [left + 46, -12 - i * 9, 2], [left + 36, -1 - i * 9, 5], [left + 10, -1 - i * 9, 5]])).join('');
  place(x, y, 1, () => {
    draw('#4E6470', block(-8, 6, 318, 18, 4), 0.16);
    draw('#DCE5E8', bowls(14, 3) + bowls(210, 2), 0.9);
    draw('#C9D6DB', shape([[84, -36, 4], [110, -36, 4], [118, -14], [112, 0, 4], [82, 0, 4], [76, -14]]) + oval(112, -28, 16, 18));
    draw('#D3DFE3', block(140, -22, 160, 0, 5) + block(168, -22, 188, 0, 5));
    draw('#EAF0F1', block(0, 0, 326, 10, 4));
  });
}

/** A shelf beside the table where everybody plays. Whatever the day has brought stands there in the end, hardly brighter than the wall. */
export function toyShelf(on: Sheet, toys: readonly Toy[], wall: string): void {
  const { draw, group, tinted } = on, y = 468;
  draw('#4E6470', block(824, y + 4, 1040, y + 17, 4), 0.16);
  tinted([wall, 0.42], () => {
    group(`transform="translate(932 ${y}) ${halfWay} translate(-932 ${-y})"`, () => {
      for (const toy of toys) {
        const [part, place] = shelved[toy];
        figure(on, part, place);
      }
    });
    draw('#F6FAFA', block(832, y - 2, 1040, y + 8, 4));
  });
}
const jar = drawing([-14, -52, 28, 52], () => [
  ['#5E9E22', limb([[4, -8, 6], [11, -46, 6]])], ['#E3CFA9', limb([[11, -46, 5], [12.4, -53, 1]])], ['#A49C86', shape([[-13, -30, 2], [13, -30, 2], [10.6, 0, 3], [-10.6, 0, 3]])],
]);
const shelved = {
  rocket: [drawing([0, 0, 40, 62], () => rocket([0, 0, 40, 62])), { x: 846, y: 406 }],
  block: [heartBlock, { x: 912, y: 446, pin: [44.3, 44.6], scale: 0.6, turn: -36.4 }],
  drum: [drum, { x: 957, y: 467, pin: [44.4, 72.6], scale: 0.46 }],
  pen: [jar, { x: 996, y: 467 }],
} satisfies Record<string, readonly [Clip, Omit<Cue, 'part'>]>;
export type Toy = keyof typeof shelved;

/** A string of paper flags from wall to wall. It sags between its nails. */
export function flags({ draw }: Sheet, y: number, string: string, colors: readonly string[]): void {
  const nails = 216, each = nails / 6, left = -2 * nails, right = 7 * nails;
  const hang = (x: number) => {
    const part = (x - left) % nails / nails;
    return y + 60 * part * (1 - part);
  };
  for (let x = left, i = 0; x < right; x += each, i++)
    draw(colors[i % colors.length]!, shape([[x + 6, hang(x + 6), 1], [x + 30, hang(x + 30), 1], [x + 17, hang(x + 18) + 27, 4]]));
  for (let x = left; x < right; x += nails)
    draw(string, limb([0, 0.25, 0.5, 0.75, 1].map((part) => [x + part * nails, hang(x + part * nails), 2.4])));
}
