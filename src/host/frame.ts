/** A page in its frame. */

/** Its own window. There is none where the browser shows a page of its own. */
export const inside = (frame: Element | null) => (frame as HTMLIFrameElement | null)?.contentDocument?.defaultView;

const again = 1000; // milliseconds until it asks again
let patience = 20_000; // for a file that never comes; on a slow line it grows
const pause = (ms: number) => new Promise<void>((go) => setTimeout(go, ms));

/** Opens a page, and holds its clock before it begins to tick. Where something of it does not come, it asks until all is there, or the frame is gone. */
export async function open(frame: HTMLIFrameElement, address: string): Promise<void> {
  while (frame.isConnected && !(await comes(frame, address))) await pause(again);
  if (frame.isConnected) showHand(inside(frame)!);
}

/** Over whatever can be clicked, a mouse becomes a hand, also where it rests and somebody begins to listen. */
function showHand({ stage, pelko }: typeof globalThis): void {
  const { style } = stage.canvas.parentElement!; // the menu's page minds the canvas itself
  let mouse: MouseEvent | undefined;
  stage.canvas.addEventListener('pointermove', (event) => { if (event.pointerType === 'mouse') mouse = event; });
  pelko.everyTick(() => { if (mouse) style.cursor = stage.find(mouse).length ? 'pointer' : ''; });
}

async function comes(frame: HTMLIFrameElement, address: string): Promise<boolean> {
  const end = performance.now() + patience, isThere = fetch(address).then(({ ok }) => ok, () => false);
  if (!(await Promise.race([isThere, pause(patience)]))) return false;
  let loaded = false;
  frame.onload = () => { loaded = true; };
  if (frame.src) frame.contentWindow!.location.replace(address); // a second try is nothing to go back to
  else frame.src = address;
  while (frame.isConnected && performance.now() < end) {
    await new Promise(requestAnimationFrame); // this window's turn comes before the page's
    const page = inside(frame);
    page?.pelko?.rest(true);
    if (page?.exportRoot) return true;
    if (loaded && !page?.compositions) return false; // its script is missing or broken
  }
  if (!frame.isConnected) return false;
  patience *= 2;
  frame.contentWindow!.location.replace('about:blank'); // what came now would play unheld
  return false;
}
