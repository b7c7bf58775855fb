/** Takes small pictures of a page while a child reads it, at the frames that matter. Runs in the browser. */
import { type Clip, later } from '../src/stage/index.ts';
import { everyone, read, type Spot } from './child.ts';

const small = 0.25, finger = 32;
const long = 15; // ticks: a shorter stretch of a scene needs no picture of its own

/** A scene is told in stretches, from label to label and script to script. The middle of each shows what happens there. */
function telling({ frames, labels, scripts }: Clip): number[] {
  if (!Object.keys(labels).length) return [];
  const cuts = [...new Set([...Object.values(labels), ...Object.keys(scripts).map(Number), frames - 1])].sort((a, b) => a - b);
  return cuts.slice(1).flatMap((cut, i) => (cut - cuts[i]! < long ? [] : Math.floor((cuts[i]! + cut) / 2)));
}

/** Whom a finger meets, wherever it goes; and a real tap there. */
function spots(): Spot[] {
  const { left, top, right, bottom } = stage.canvas.getBoundingClientRect(), found: Spot[] = [];
  for (let clientY = top + finger / 2; clientY < bottom; clientY += finger) for (let clientX = left + finger / 2; clientX < right; clientX += finger) {
    const met = stage['find'](new MouseEvent('click', { clientX, clientY }));
    const touch = (type: string) => stage.canvas.dispatchEvent(new PointerEvent(type, { clientX, clientY }));
    if (met.length) found.push({ met, tap: () => { touch('pointerdown'); touch('pointerup'); } });
  }
  return found;
}

/** Reads the page that is open; then its pictures are all that is left of it. */
export async function film(heard: readonly string[]): Promise<void> {
  HTMLMediaElement.prototype.play = async function () { later(1000, () => this.dispatchEvent(new Event('ended'))); };
  const draw = stage.draw.bind(stage), album = document.createElement('main'), ahead = new Map<Clip, number[]>();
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
    let tells = tapping;
    for (const [one] of everyone(exportRoot)) {
      const { clip, frame } = one!, frames = ahead.get(clip) ?? telling(clip);
      tells ||= frames.includes(frame);
      ahead.set(clip, frames.filter((other) => other !== frame));
    }
    if (tells) shoot();
  };
  await read({ heard, spots, look });
  shoot();
  document.head.innerHTML = '<style>body { margin: 0 } main { display: flex; flex-wrap: wrap; width: 1024px }</style>';
  document.body.replaceChildren(album);
}
