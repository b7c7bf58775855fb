/** A page in its frame. */

/** Its own window. There is none where the browser shows a page of its own. */
export const inside = (frame: Element | null) => (frame as HTMLIFrameElement | null)?.contentDocument?.defaultView;

/** Opens a page, and holds its clock before it begins to tick. Where there is no connection, it asks until there is one. */
export async function open(frame: HTMLIFrameElement, address: string): Promise<void> {
  if (await fetch(address).then(({ ok }) => ok, () => false)) {
    frame.src = address;
    await new Promise((loaded) => { frame.onload = loaded; });
    if (inside(frame)?.pelko) return inside(frame)!.pelko.rest(true);
  }
  await new Promise((again) => setTimeout(again, 1000));
  return open(frame, address);
}
