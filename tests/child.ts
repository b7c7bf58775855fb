/** A child reads a page: looks on, taps what pulses, and where nothing ever does, one thing after the other. Plays in Node and in a browser. */
import type { Page } from '../src/book.ts';
import { type Actor, type Pair, perSecond } from '../src/stage/index.ts';

/** Somewhere to tap, and whom a finger meets there: the innermost first, then those who hold him. */
export interface Spot { met: readonly Actor[]; tap: () => void }

export const isOver = (action: string) => /^(NEXT|MODULE|CLOSE)/.test(action);
export const narration = 10;
const patience = 150, curiosity = 12, next = 2; // seconds: for the whole page, until a first tap on something that does not pulse, and between two of them
const broad = 32; // units
const admired = 43; // ticks of a pulse, until it shows its own colours for the second time

/** What the host says when it opens a page. */
export const opening = ({ lull = 0 }: Page, page: number) => `?goto=${page}&narration=1&duration=${narration + lull}&game=-1`;

/** All who are seen, each with those who hold him. */
export function everyone(actor: Actor, holders: readonly Actor[] = []): Actor[][] {
  const all = [[actor, ...holders]];
  for (const child of actor.children) if ((child.actor.own?.alpha ?? child.alpha) > 0) all.push(...everyone(child.actor, all[0]!));
  return all;
}

/** Where a finger goes on a stage of that size: everywhere. */
export const finger = (width: number, height: number): Pair[] =>
  Array.from({ length: Math.ceil(height / broad) }, (_, y) => Array.from({ length: Math.ceil(width / broad) }, (_, x): Pair => [(x + 0.5) * broad, (y + 0.5) * broad])).flat();

const listener = ({ met }: Spot) => met.find(({ whenTapped }) => whenTapped)!;

/** Where to tap: in the middle of what was tapped longest ago. */
function choose(spots: readonly Spot[], tapped: readonly Actor[]): Spot | undefined {
  const [first] = spots.toSorted((a, b) => tapped.lastIndexOf(listener(a)) - tapped.lastIndexOf(listener(b)));
  const same = spots.filter((spot) => listener(spot) === listener(first!));
  return same[Math.floor(same.length / 2)];
}

interface Open {
  turnClock: (ms: number) => void;
  actions: readonly string[]; // what the host is told
  spots: () => readonly Spot[]; // wherever somebody listens
  look?: (aboutToTap: boolean) => void;
}

/** Reads until the page is over; tells how often it had to be tapped, and how many seconds it took. */
export async function read({ turnClock, actions, spots, look }: Open): Promise<{ taps: number; seconds: number }> {
  const tapped: Actor[] = [];
  let pulsing: Actor | undefined, since = 0, invited = false;
  for (let tick = 1; tick <= patience * perSecond; tick++) {
    turnClock(1000 / perSecond);
    await undefined; // promises are kept between two ticks
    look?.(false);
    if (actions.some(isOver)) return { taps: tapped.length, seconds: tick / perSecond };

    const [lit] = everyone(exportRoot).find(([one]) => one!.wash) ?? [];
    if (lit && !pulsing) [pulsing, since, invited] = [lit, tick, true];
    const wait = pulsing ? admired : (tapped.length ? next : curiosity) * perSecond;
    if (tick - since < wait || (invited && !pulsing)) continue;

    const spot = choose(spots().filter(({ met }) => !pulsing || met.includes(pulsing)), tapped);
    if (pulsing && !spot) throw new Error('Something pulses, but feels no tap');
    [pulsing, since] = [undefined, tick];
    if (!spot) continue;
    look?.(true);
    tapped.push(listener(spot));
    spot.tap();
  }
  throw new Error(`After ${tapped.length} taps and ${patience} seconds it is not over`);
}
