/** The book's clock: thirty ticks a second, for as long as the page is seen and not at rest. */
export const perSecond = 30;
const beat = 1000 / perSecond;

const listeners = new Set<(now: number) => void>();
let resting = false, due = 0;

/** Calls at every tick, in the order of asking; returns how to end it. */
export function everyTick(call: (now: number) => void): () => void {
  listeners.add(call);
  return () => void listeners.delete(call);
}

export function rest(yes: boolean): void {
  resting = yes;
}

export function startTicker(): void {
  const look = (now: number) => {
    requestAnimationFrame(look);
    if (resting || now < due - 2) return; // screens are not exact to the millisecond
    due = Math.max(due + beat, now - beat); // late ticks are made up for, long sleeps are not
    for (const call of [...listeners]) call(now);
  };
  requestAnimationFrame(look);
}
