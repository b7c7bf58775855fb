/** The pages lie on each other, each in its frame: the next one opens beneath, and when it has drawn, the one on top turns over. */
import { rustle } from './sounds.ts';

const pile = document.getElementById('pages')!;
const patience = 5000; // milliseconds

/** A page's own window. */
export const inside = (frame: Element | null) => (frame as HTMLIFrameElement | null)?.contentWindow as (Window & typeof globalThis) | null | undefined;
export const page = () => inside(pile.lastElementChild);

/** Opens a page beneath the one that is seen. False where there is no such page, or where it never draws. */
export async function lay(address: string): Promise<boolean> {
  if (!(await exists(address))) return false;
  const frame = document.createElement('iframe');
  frame.title = 'Page';
  frame.src = address;
  pile.prepend(frame);
  const there = await drawn(frame);
  if (!there) frame.remove();
  return there;
}

/** Where there is no connection, it asks until there is one. */
const exists = (address: string): Promise<boolean> => fetch(address).then(({ ok }) => ok, async () => {
  await new Promise((again) => setTimeout(again, 1000));
  return exists(address);
});

const drawn = (frame: HTMLIFrameElement) => new Promise<boolean>((answer) => {
  frame.onload = () => {
    const there = inside(frame)?.pelko;
    if (!there) return answer(false);
    setTimeout(() => answer(document.hidden), patience); // a page that nobody sees does not draw
    const stop = there.everyTick(() => {
      stop();
      requestAnimationFrame(() => answer(true));
    });
  };
});

/** Turns the page on top over, about the back of the book. */
export async function turn(): Promise<void> {
  const old = pile.lastElementChild!;
  if (old === pile.firstElementChild) return;
  rustle('pageTurn');
  await old.animate({ transform: ['perspective(500vw) rotateY(0)', 'perspective(500vw) rotateY(-92deg)'] }, { duration: 550, easing: 'cubic-bezier(0.3, 0.2, 0.6, 1)' }).finished;
  old.remove();
}
