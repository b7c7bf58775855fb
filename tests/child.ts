/** A child reads a page: looks on, taps what pulses, and where nothing ever does, one thing after the other. Plays in Node and in a browser. */
import type { Page } from '../src/book.ts';
import { type Actor, perSecond } from '../src/stage/index.ts';

export const narration = 10; // seconds
const patience = 150, admiring = 1, curiosity = 12, next = 2; // seconds: for the whole page, for a pulse, until a first tap on what does not pulse, until the next one
const finger = 48; // units

/** What the host says when it opens a page. */
export const opening = ({ lull = 0, game }: Page, page: number) => `?goto=${page}&narration=1&duration=${narration + lull}${game ? '&game=-1' : ''}`;

const isOver = (action: string) => /^(NEXT|MODULE|CLOSE)/.test(action);

/** All who are seen, each with those who hold him. */
export function everyone(actor: Actor, holders: readonly Actor[] = []): Actor[][] {
  const all = [[actor, ...holders]];
  for (const child of actor.children) if ((child.actor.own?.alpha ?? child.alpha) > 0) all.push(...everyone(child.actor, all[0]!));
  return all;
}

/** Whom a finger meets: the innermost first, then those who hold him. */
interface Touch { met: readonly Actor[]; tap: () => void }
export type Feel = (x: number, y: number) => Touch | undefined;

/** Wherever a finger meets somebody who listens. */
export function touches(feel: Feel): Touch[] {
  if (!everyone(exportRoot).some(([one]) => one!.whenTapped)) return [];
  const found: (Touch | undefined)[] = [];
  for (let y = finger / 2; y < 768; y += finger) for (let x = finger / 2; x < 1024; x += finger) found.push(feel(x, y));
  return found.filter((touch) => touch !== undefined);
}

const listener = ({ met }: Touch) => met.find(({ whenTapped }) => whenTapped)!;

/** The middle of what was tapped longest ago. */
function choose(all: readonly Touch[], tapped: readonly Actor[]): Touch | undefined {
  const [first] = all.toSorted((a, b) => tapped.lastIndexOf(listener(a)) - tapped.lastIndexOf(listener(b)));
  const same = all.filter((touch) => listener(touch) === listener(first!));
  return same[Math.floor(same.length / 2)];
}

interface Open {
  turnClock: (ms: number) => void;
  actions: readonly string[]; // what the host is told
  feel: Feel;
  look?: (aboutToTap: boolean) => void;
}

/** Reads until the page is over; tells how often it had to be tapped, and how many seconds it took. */
export async function read({ turnClock, actions, feel, look }: Open): Promise<{ taps: number; seconds: number }> {
  const tapped: Actor[] = [];
  let pulsing: Actor | undefined, since = 0, invited = false; // before he had tapped anything: then he knows that he need only wait
  for (let tick = 1; tick <= patience * perSecond; tick++) {
    turnClock(1000 / perSecond);
    await undefined; // promises are kept between two ticks
    look?.(false);
    if (actions.some(isOver)) return { taps: tapped.length, seconds: tick / perSecond };

    if (pulsing?.wash === 0) pulsing = undefined; // it was no invitation
    const lit = pulsing ?? everyone(exportRoot).find(([one]) => one!.wash)?.[0];
    if (lit !== pulsing) [pulsing, since, invited] = [lit, tick, invited || !tapped.length];
    const seconds = (tick - since) / perSecond, ownColours = (pulsing?.wash ?? 0) < 0.05;
    const looksOn = pulsing ? seconds < admiring || !ownColours : invited || seconds < (tapped.length ? next : curiosity);
    if (looksOn) continue;

    const touch = choose(touches(feel).filter(({ met }) => !pulsing || met.includes(pulsing)), tapped);
    if (pulsing && !touch) throw new Error('Something pulses, but feels no tap');
    [pulsing, since] = [undefined, tick];
    if (!touch) continue;
    look?.(true);
    tapped.push(listener(touch));
    touch.tap();
  }
  throw new Error(`After ${tapped.length} taps and ${patience} seconds it is not over`);
}
