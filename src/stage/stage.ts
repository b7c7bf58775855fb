/** The canvas with the main clip on it, its clock and its taps. */
import type { Actor } from './actor.ts';
import { prepare } from './ahead.ts';
import { repaint } from './canvas.ts';
import type { Pair } from './clip.ts';
import { whenLeft } from './leaving.ts';
import { differences, type Mark } from './mark.ts';
import type { Matrix } from './matrix.ts';
import { see } from './painter.ts';
import { Album } from './photo.ts';
import { clearAway } from './sheet.ts';
import { everyTick, startTicker } from './ticker.ts';
import { under } from './touch.ts';

const steady = 24; // a finger that moved less than this has kept still
const work = 12; // milliseconds of a tick's thirty-three; what is left of them goes into what will be seen later

export class Stage {
  private readonly c: CanvasRenderingContext2D;
  private readonly pressed = new Map<number, { path: Actor[]; x: number; y: number }>(); // by finger
  private at: Matrix = [1, 0, 0, 1, 0, 0];
  private shown: readonly Mark[] = [];
  private readonly album = new Album();

  constructor(readonly canvas: HTMLCanvasElement, readonly main: Actor, readonly width: number, readonly height: number) {
    this.c = canvas.getContext('2d')!;
  }

  /** From now on the main clip plays and listens. */
  open(): void {
    this.open = () => {}; // the app can call it, too
    let start = 0;
    everyTick(() => {
      start = performance.now();
      this.main.tick();
    });
    startTicker(() => {
      this.draw();
      this.prepare(start + work - performance.now());
    });
    this.canvas.addEventListener('pointerdown', (event) => this.press(event));
    this.canvas.addEventListener('pointerup', (event) => this.release(event));
    this.canvas.addEventListener('pointercancel', ({ pointerId }) => this.pressed.delete(pointerId));
    whenLeft(() => {
      this.canvas.width = 0;
      clearAway();
    });
  }

  /** Over what can be pressed, the mouse becomes a hand. */
  followMouse(): void {
    this.canvas.addEventListener('pointermove', (event) => {
      this.canvas.style.cursor = this.find(event).some(({ pressable }) => pressable) ? 'pointer' : '';
    });
  }

  /** Sets the size in which the stage is seen, sharp at this many screen pixels to each of the page's. */
  resize(scale: number, density: number): void {
    this.canvas.width = Math.round(this.width * scale * density);
    this.canvas.height = Math.round(this.height * scale * density);
    this.at = [this.canvas.width / this.width, 0, 0, this.canvas.height / this.height, 0, 0];
    const begun = this.shown.length > 0;
    this.shown = []; // a canvas of another size is empty
    if (begun) this.draw();
  }

  /** Paints anew only where something has changed. */
  draw(): void {
    this.album.turn();
    const marks = see(this.main, this.at, { tints: [], album: this.album });
    repaint(this.c, marks, this.shown.length ? differences(this.shown, marks) : undefined);
    this.shown = marks;
  }

  /** Uses so many milliseconds between two ticks for what will be seen later. */
  prepare(ms: number): void {
    this.album.work();
    prepare(this.main.clip, ms);
  }

  /** Who is under a finger: the innermost first, then those who hold him. */
  find({ clientX, clientY }: MouseEvent): Actor[] {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    const finger: Pair = [((clientX - left) / width) * this.canvas.width, ((clientY - top) / height) * this.canvas.height];
    return under(this.main, this.at, finger) ?? [];
  }

  private press(event: PointerEvent): void {
    if (event.button) return; // the right one opens the browser's own menu
    this.pressed.set(event.pointerId, { path: this.find(event), x: event.clientX, y: event.clientY });
  }

  /** A tap goes down and up on the same thing. Where the finger kept still, the thing may have moved on beneath it. */
  private release(event: PointerEvent): void {
    const from = this.pressed.get(event.pointerId);
    this.pressed.delete(event.pointerId);
    if (!from?.path.length) return;
    const { path, x, y } = from, kept = Math.hypot(event.clientX - x, event.clientY - y) < steady;
    const listeners = present(path).filter(({ whenTapped }) => whenTapped);
    if (!listeners.length || (!kept && this.find(event)[0] !== path[0])) return;
    this.pressed.clear(); // the rest of the hand taps nothing more
    for (const actor of listeners) actor.whenTapped?.();
  }
}

/** Who has not left the stage under the finger. Whoever leaves takes along all that he holds. */
function present(path: readonly Actor[]): Actor[] {
  const found: Actor[] = [];
  for (const actor of [...path].reverse()) {
    if (found[0] && !found[0].shows(actor)) break;
    found.unshift(actor);
  }
  return found;
}
