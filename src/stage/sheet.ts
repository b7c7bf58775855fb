/** Canvases that nobody sees: what is painted there is laid on the stage as one picture. */
const sheets: WeakRef<HTMLCanvasElement>[] = [];

export function sheet(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  sheets.push(new WeakRef(canvas));
  return canvas;
}

/** Gives back what they take up: a tablet has little room for canvases, and some browsers find out only ten pages later that a page is gone. */
export function clearAway(): void {
  for (const one of sheets) Object.assign(one.deref() ?? {}, { width: 0 });
}
