/** Takes pictures of a page while a child reads it, at the frames that matter. Runs in the browser. */
import type { Clip } from '../src/stage/index.ts';
import { everyone, type Feel, read } from './child.ts';

const first = 30, short = 20, long = 100; // ticks

/** A scene is told in stretches, from label to label and script to script. What happens in the middle of each says most; a long one needs more pictures. */
function telling({ frames, labels, scripts }: Clip): number[] {
  if (!Object.keys(labels).length) return [];
  const cuts = [...new Set([...Object.values(labels), ...Object.keys(scripts).map(Number), frames - 1])].sort((a, b) => a - b);
  return cuts.slice(1).flatMap((end, i) => {
    const start = cuts[i]!, length = end - start, count = length < short ? 0 : Math.ceil(length / long);
    return Array.from({ length: count }, (_, n) => Math.round(start + ((n + 0.5) / count) * length));
  });
}

/** A real finger on the canvas; it thinks in the page's units. */
const feel: Feel = (x, y) => {
  const { left, top, width } = stage.canvas.getBoundingClientRect(), unit = width / stage.width;
  const place = { clientX: left + x * unit, clientY: top + y * unit }, met = stage.find(new MouseEvent('click', place));
  const touch = (type: string) => stage.canvas.dispatchEvent(new PointerEvent(type, place));
  return met.length ? { met, tap: () => { touch('pointerdown'); touch('pointerup'); } } : undefined;
};

/** The page as it is seen now: what lies behind the stage, and the stage, in a window as wide as that. */
function picture(width: number): HTMLElement {
  const window = document.createElement('figure'), shown = document.createElement('canvas');
  Object.assign(window.style, { width: `${width}px`, height: `${innerHeight}px` });
  for (const layer of document.querySelectorAll('body, [data-background]')) {
    const { backgroundImage, backgroundSize, backgroundPosition, backgroundRepeat, opacity } = getComputedStyle(layer), copy = document.createElement('div');
    Object.assign(copy.style, { backgroundImage, backgroundSize, backgroundPosition, backgroundRepeat, opacity });
    window.append(copy);
  }
  Object.assign(shown, { width: stage.canvas.width, height: stage.canvas.height }).getContext('2d')!.drawImage(stage.canvas, 0, 0);
  window.append(shown);
  return window;
}

/** The page as it is after a second. */
export async function glance(): Promise<void> {
  await pelko.pictures; // a page does not wait for all of them; a camera does
  pelko.turnClock(1000);
}

/** Reads the page that is open; then its pictures are all that is left of it. Where the child taps and at the end, it is seen in all these widths. */
export async function film(actions: readonly string[], widths: readonly number[]): Promise<void> {
  await pelko.pictures;
  HTMLMediaElement.prototype.play = async () => {}; // nothing comes on: the page gives it up, and goes on
  const draw = stage.draw.bind(stage), album = document.createElement('main'), ahead = new Map<Clip, number[]>();
  let ticks = 0;
  stage.draw = () => {};
  const shoot = (rests: boolean) => {
    draw();
    album.append(...(rests ? widths : widths.slice(0, 1)).map(picture));
  };
  const look = (tapping: boolean) => {
    let tells = tapping || ++ticks === first;
    for (const [one] of everyone(exportRoot)) {
      const { clip, frame } = one!, frames = ahead.get(clip) ?? telling(clip);
      tells ||= frames.includes(frame);
      ahead.set(clip, frames.filter((other) => other !== frame));
    }
    if (tells) shoot(tapping);
  };
  await read({ turnClock: pelko.turnClock, actions, feel, look });
  shoot(true);
  document.head.innerHTML = `<style>
    html, body { margin: 0; } main { display: flex; flex-wrap: wrap; width: ${Math.max(1024, 2 * innerWidth)}px; }
    figure { position: relative; margin: 0; overflow: hidden; } figure * { position: absolute; inset: 0; margin: auto; }
  </style>`;
  document.body.replaceChildren(album);
}
