/** The start page has a frame in which the host can show one page after the other. */

/** For the host: shows another address there, from the start page itself or from within the frame. */
export function PG_Navigate(url: string): void {
  const frame = document.getElementById('frame') ?? outside()?.getElementById('frame');
  if (frame) (frame as HTMLIFrameElement).src = url;
}
function outside(): Document | undefined {
  try {
    return window.parent.document;
  } catch {
    return undefined; // a browser may keep local pages apart
  }
}
