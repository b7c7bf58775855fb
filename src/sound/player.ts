/** Plays one file, as often as is wished. Nobody waits for it in vain: what can't be heard is over. */
import { isHeld, later, now, whenLeft } from '../stage/index.ts';

const patience = 2000; // milliseconds in which nothing is heard
const playable = 3; // how much of a file must be there: HTMLMediaElement.HAVE_FUTURE_DATA

declare global {
  var players: HTMLAudioElement[] | undefined; // a host's, to be lent
}

/** A browser lets sound in where a finger has been: the host's window stays while pages come and go, so it lends them its players. */
function borrow(file: string): HTMLAudioElement {
  try {
    const { Audio, players } = window.parent as Window & typeof globalThis, element = players?.pop() ?? new Audio();
    element.src = new URL(file, document.baseURI).href;
    whenLeft(() => { element.src = ''; });
    return element;
  } catch {
    return new Audio(file); // the two are kept apart
  }
}

export class Player {
  readonly element: HTMLAudioElement;
  /** Called once when the sound is over, also where it could not be heard; never when it was stopped. */
  whenOver?: (() => void) | undefined;
  /** Called once when it comes on, or when nobody should wait for that any longer. */
  whenHeard?: (() => void) | undefined;
  private begun = 0;
  private late = false;
  private rounds = 0;
  private endWatch?: (() => void) | undefined;

  constructor(file: string) {
    this.element = borrow(file);
    this.element.addEventListener('ended', () => {
      if (this.sounding && this.rounds-- > 0) this.resume();
      else this.end();
    });
    this.element.addEventListener('playing', () => this.comeOn());
  }

  get sounding(): boolean { return this.endWatch !== undefined; }

  /** Plays the sound so many times more (below 0: without end), from so many milliseconds on. */
  play(volume: number, rounds: number, offset: number): void {
    if (this.sounding) this.stop();
    this.rounds = rounds;
    this.element.loop = rounds < 0;
    this.element.volume = Math.min(1, Math.max(0, volume)) || 0;
    if (offset) this.element.currentTime = offset / 1000;
    this.begun = now() - offset;
    this.late = false;
    this.watch();
    this.resume();
  }
  /** While the page rests, it waits: whoever ends the rest lets it go on. */
  resume(): void {
    if (isHeld()) return;
    this.element.play().catch(({ name }: Error) => { if (name !== 'AbortError') this.fail(); }); // aborted: it was paused
  }
  stop(): void {
    this.endWatch?.();
    this.endWatch = this.whenOver = this.whenHeard = undefined;
    this.element.pause();
    this.element.currentTime = 0;
  }

  /** Looks every now and then whether it has come on. What still loads goes on trying where nobody waits for its end. */
  private watch(): void {
    const { currentTime } = this.element;
    this.endWatch = later(patience, () => {
      const stands = this.element.currentTime === currentTime, loads = this.element.readyState < playable;
      if (stands && (this.whenOver || !loads)) return this.fail();
      this.late ||= stands;
      this.watch();
      this.heard();
    });
  }
  /** What comes too late joins in where the others are by now. */
  private comeOn(): void {
    if (this.late) this.element.currentTime = (now() - this.begun) / 1000;
    this.late = false;
    this.heard();
  }
  private heard(): void {
    const { whenHeard } = this;
    if (!whenHeard) return;
    this.begun = now(); // the others have waited, and begin now
    this.whenHeard = undefined;
    whenHeard();
  }
  private fail(): void {
    this.element.load(); // perhaps it can be heard the next time
    this.end();
  }
  private end(): void {
    const { whenOver } = this;
    this.heard();
    this.stop();
    whenOver?.();
  }
}
