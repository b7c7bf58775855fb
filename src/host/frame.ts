/** A page in its frame. */

/** Its own window. There is none where the browser shows a page of its own. */
export const inside = (frame: Element | null) => (frame as HTMLIFrameElement | null)?.contentDocument?.defaultView;

/** Opens a page, and holds its clock before it begins to tick. Where there is no connection, it asks until there is one. */
export async function open(frame: HTMLIFrameElement, address: string): Promise<void> {
  if (await fetch(address).then(({ ok }) => ok, () => false)) {
    let loaded = false;
    frame.onload = () => { loaded = true; };
    frame.src = address;
    while (!loaded && !inside(frame)?.pelko) await new Promise(requestAnimationFrame); // this window's turn comes before the page's
    if (inside(frame)?.pelko) return inside(frame)!.pelko.rest(true);
  }
  await new Promise((again) => setTimeout(again, 1000));
  return open(frame, address);
}
