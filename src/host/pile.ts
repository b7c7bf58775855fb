/** The pages lie on each other, each in its frame. While one is read, the next one waits beneath it with all its files. */
import { inside, open } from './frame.ts';
import { rustle } from './sounds.ts';

interface Leaf {
  address: string;
  frame: HTMLIFrameElement;
  there: Promise<void>;
  drawn?: 'soon' | 'yes'; // its first picture
}
const pile = document.getElementById('pages')!;
let next: Leaf | undefined;

/** The one that is seen. */
export const page = () => (pile.lastElementChild === next?.frame ? undefined : inside(pile.lastElementChild));

/** Opens a page beneath the one that is seen. Its clock stands still. */
export function lay(address: string): void {
  if (next?.address === address) return;
  next?.frame.remove();
  const frame = Object.assign(document.createElement('iframe'), { title: 'Page', tabIndex: -1 }); // the keyboard finds the buttons at once
  pile.prepend(frame);
  next = { address, frame, there: open(frame, address) };
}

/** Lets the page beneath draw its first picture, so that nobody waits for it later. */
export function draw(): void {
  if (next && !next.drawn) void firstTick(next);
}
async function firstTick(leaf: Leaf): Promise<void> {
  leaf.drawn = 'soon';
  await leaf.there;
  const room = inside(leaf.frame)?.pelko;
  if (!room) return; // it was taken away
  await new Promise<void>((drawn) => {
    const stop = room.everyTick(() => {
      stop();
      room.rest(true); // however many ticks a slow device owes
      setTimeout(drawn); // the picture itself comes after us
    });
    room.rest(false);
  });
  leaf.drawn = 'yes';
}

/** Whether that page lies beneath, and can be turned to. */
export const isReady = (address: string): boolean => next?.address === address && next.drawn === 'yes';

/** Turns to the page beneath, about the back of the book: the one on top goes over, or an earlier page comes back. */
export async function turn(back: boolean): Promise<void> {
  const { frame } = next!, old = frame.nextElementSibling;
  next = undefined;
  if (!old) return;
  rustle('pageTurn');
  const ways = { transform: ['perspective(500vw) rotateY(0)', 'perspective(500vw) rotateY(-92deg)'], zIndex: [1, 1] };
  await (back ? frame : old).animate(ways, { duration: 550, easing: 'cubic-bezier(0.3, 0.2, 0.6, 1)', direction: back ? 'reverse' : 'normal' }).finished;
  old.remove();
}
