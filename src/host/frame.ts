/** A page in its frame. */

/** Its own window. There is none where the browser shows a page of its own. */
export const inside = (frame: Element | null) => (frame as HTMLIFrameElement | null)?.contentDocument?.defaultView;

const again = 1000, patience = 10_000; // milliseconds until it asks again, and for a file that never comes
const pause = (ms: number) => new Promise<void>((go) => setTimeout(go, ms));

/** Opens a page, and holds its clock before it begins to tick. Where something of it does not come, it asks until all is there, or the frame is gone. */
export async function open(frame: HTMLIFrameElement, address: string): Promise<void> {
  while (frame.isConnected && !(await comes(frame, address))) await pause(again);
}

async function comes(frame: HTMLIFrameElement, address: string): Promise<boolean> {
  const end = performance.now() + patience, isThere = fetch(address).then(({ ok }) => ok, () => false);
  if (!(await Promise.race([isThere, pause(patience)]))) return false;
  let loaded = false;
  frame.onload = () => { loaded = true; };
  if (frame.src) frame.contentWindow!.location.replace(address); // a second try is nothing to go back to
  else frame.src = address;
  while (performance.now() < end && frame.isConnected) {
    await new Promise(requestAnimationFrame); // this window's turn comes before the page's
    const page = inside(frame);
    page?.pelko?.rest(true);
    if (page?.exportRoot) return true;
    if (loaded && !page?.compositions) return false; // its script is missing or broken
  }
  return false;
}
