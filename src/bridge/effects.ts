/** Movements that pages ask for by name. */
import { type Actor, during, glide, inOut, perSecond, wave } from '../stage/index.ts';

/** A button gives way and comes back. */
export function PG_ButtonBounceAnimation(button: Actor): void {
  glide(button, 'scale', 0.8, 150, inOut(2), () => glide(button, 'scale', 1, 50, inOut(4)));
}

const queues = new WeakMap<HTMLElement, Promise<void>>();

/** Fades a layer of the page, frame by frame like what stands on the stage; one fade of a layer begins when the one before has ended. */
function fade(id: string, to: number, frames: number): void {
  const layer = document.getElementById(id);
  if (!layer) return;
  const before = queues.get(layer) ?? Promise.resolve();
  queues.set(layer, before.then(() => new Promise((done) => {
    const from = Number(getComputedStyle(layer).opacity);
    during((1000 * frames) / perSecond, wave, (way) => { layer.style.opacity = String(from + (to - from) * way); }, done);
  })));
}

/** The room gives way to the night sky, as slowly as the stars on the canvas come out. */
export function PG_CalmSpaceBackgroundStart(): void {
  console.log('CALM SPACE STARTING');
  fade('bgImage', 1, 65);
  fade('bgImageOriginal', 0, 65);
}
export function PG_CalmSpaceBackgroundEnd(): void {
  console.log('CALM SPACE ENDING');
  fade('bgImage', 0, 50);
  fade('bgImageOriginal', 1, 50);
}
