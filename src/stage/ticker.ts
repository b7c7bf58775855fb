/**
 * The book's clock: thirty ticks a second, for as long as the page is seen and not at rest.
 *
 * Tests turn it by hand, in Node as in a browser; from the first turn on, no screen moves it any more:
 *
 *   everyTick(() => scene.tick()); // where there is no stage, a scene plays along like this
 *   turnClock(1000);               // a second passes at once, tick by tick; turnClock(0) only stops the clock
 */
export const perSecond = 30;
const beat = 1000 / perSecond, nap = 1000, slack = 2; // milliseconds; after a nap nobody was looking, and no screen is exact

interface Alarm { due: number; call: () => void } // in ticks
const listeners = new Set<() => void>(), alarms = new Set<Alarm>();
let resting = false, rested = false, byHand = false, show = () => {}; // rested: since the last look
let ticks = 0; // the book's own time: it stands still while it rests

/** The same in milliseconds. */
export const now = (): number => ticks * beat;

/** Calls at every tick with the time that has passed since, in the order of asking; returns how to end it. */
export function everyTick(call: (passed: number) => void): () => void {
  const begun = ticks, listener = () => call((ticks - begun) * beat);
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Calls once, when so much of the book's time has passed; what is no number is over at once. Returns how to prevent it. */
export function later(ms: number, call: () => void): () => void {
  const alarm = { due: ticks + Math.max(0, (ms || 0) - slack) / beat, call };
  alarms.add(alarm);
  return () => void alarms.delete(alarm);
}

/** Nobody waits any longer. */
export function forgetAlarms(): void {
  alarms.clear();
}

export function holdClock(yes: boolean): void {
  resting = yes;
  rested ||= yes;
}
export const isHeld = (): boolean => resting;

/** Whoever waited long enough is called, and then all who keep time. */
function tick(): void {
  ticks++;
  for (const alarm of [...alarms].filter(({ due }) => due <= ticks).sort((a, b) => a.due - b.due)) if (alarms.delete(alarm)) alarm.call();
  for (const call of listeners) call(); // whoever is stopped by one before is not called any more
}

/** From now on the screen moves the clock. A slow one gets fewer pictures, but no less of the story: what is sung stays with its words. */
export function startTicker(picture: () => void): void {
  let before = Number.NEGATIVE_INFINITY, owed = beat;
  show = picture;
  const look = (now: number) => {
    if (byHand) return;
    requestAnimationFrame(look);
    const passed = now - before;
    if (passed === Number.POSITIVE_INFINITY) ticks--; // the first tick comes at once, however long the page took to load, and is the book's moment 0
    before = now;
    if (resting) return;
    if (passed < nap && !rested) owed += passed; // what sounds has rested, too
    rested = false;
    if (owed < beat - slack) return;
    for (; owed >= beat - slack && !resting; owed -= beat) tick();
    show();
  };
  requestAnimationFrame(look);
}

export function turnClock(ms: number): void {
  byHand = true;
  for (let ticks = Math.round(ms / beat); ticks > 0 && !resting; ticks--) {
    tick();
    show();
  }
}
