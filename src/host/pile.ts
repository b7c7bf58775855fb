/** The pages lie on each other, each in its frame. While one is read, the next one waits beneath it with all its files. */
import { inside, open } from './frame.ts';
import { rustle } from './sounds.ts';

const pile = document.getElementById('pages')!;
let next: { address: string; frame: HTMLIFrameElement; there: Promise<void>; drawn?: Promise<void> } | undefined;

/** The one that is seen. */
export const page = () => inside(pile.lastElementChild);

/** Opens a page beneath the one that is seen. Its clock stands still. */
export function lay(address: string): void {
  if (next?.address === address) return;
  next?.frame.remove();
  const frame = Object.assign(document.createElement('iframe'), { title: 'Page' });
  pile.prepend(frame);
  next = { address, frame, there: open(frame, address) };
}

/** Lets the page beneath draw its first picture, so that nobody waits for it later. */
export async function draw(): Promise<void> {
  if (next) await (next.drawn ??= firstTick(next.frame, next.there));
}
async function firstTick(frame: HTMLIFrameElement, there: Promise<void>): Promise<void> {
  await there;
  const { everyTick, rest } = inside(frame)!.pelko;
  await new Promise<void>((drawn) => {
    const stop = everyTick(() => {
      stop();
      setTimeout(drawn); // the page itself comes after us
    });
    rest(false);
  });
  rest(true);
}

/** Turns to the page beneath, about the back of the book: the one on top goes over, or an earlier page comes back. */
export async function turn(back: boolean): Promise<void> {
  await draw();
  const { frame } = next!, old = frame.nextElementSibling;
  next = undefined;
  if (!old) return;
  rustle('pageTurn');
  const ways = { transform: ['perspective(500vw) rotateY(0)', 'perspective(500vw) rotateY(-92deg)'], zIndex: [1, 1] };
  await (back ? frame : old).animate(ways, { duration: 550, easing: 'cubic-bezier(0.3, 0.2, 0.6, 1)', direction: back ? 'reverse' : 'normal' }).finished;
  old.remove();
}
