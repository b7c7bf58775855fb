/** Takes small pictures of a page while a child reads it, at the frames that matter. Runs in the browser. */
import type { Clip } from '../src/stage/index.ts';
import { picturesIn } from '../tools/reach.ts';
import { everyone, type Feel, read } from './child.ts';

const small = 0.25;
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

/** A real finger on the canvas. */
const feel: Feel = (x, y) => {
  const { left, top } = stage.canvas.getBoundingClientRect(), place = { clientX: left + x, clientY: top + y }, met = stage['find'](new MouseEvent('click', place));
  const touch = (type: string) => stage.canvas.dispatchEvent(new PointerEvent(type, place));
  return met.length ? { met, tap: () => { touch('pointerdown'); touch('pointerup'); } } : undefined;
};

/** Reads the page that is open; then its pictures are all that is left of it. */
export async function film(actions: readonly string[], backgrounds: readonly string[]): Promise<void> {
  await Promise.all([...picturesIn(exportRoot.clip), ...backgrounds].map(pelko.loadImage)); // a page does not wait for them all
  HTMLMediaElement.prototype.play = async () => {}; // nothing comes on: the page gives it up, and goes on
  const draw = stage.draw.bind(stage), album = document.createElement('main'), ahead = new Map<Clip, number[]>();
  let ticks = 0;
  stage.draw = () => {};
  stage.resize(small, 1);
  const shoot = () => {
    draw();
    const { width, height } = stage.canvas, picture = Object.assign(document.createElement('canvas'), { width, height });
    picture.getContext('2d')!.drawImage(stage.canvas, 0, 0);
    Object.assign(picture.style, { backgroundImage: getComputedStyle(document.body).backgroundImage, backgroundSize: '100% 100%' });
    album.append(picture);
  };
  const look = (tapping: boolean) => {
    let tells = tapping || ++ticks === first;
    for (const [one] of everyone(exportRoot)) {
      const { clip, frame } = one!, frames = ahead.get(clip) ?? telling(clip);
      tells ||= frames.includes(frame);
      ahead.set(clip, frames.filter((other) => other !== frame));
    }
    if (tells) shoot();
  };
  await read({ turnClock: pelko.turnClock, actions, feel, look });
  shoot();
  document.head.innerHTML = '<style>body { margin: 0 } main { display: flex; flex-wrap: wrap; width: 1024px }</style>';
  document.body.replaceChildren(album);
}
